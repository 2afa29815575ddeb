import { culture } from '@/platform/culture';
import { DATES_FORMAT, now, readLocalDay } from '@/platform/dates';
import type { TokenisedCardDetail } from '@/platform/host/BraintreeBridge';
import type { CardDetails } from '@/store/model/cards';
import { readPhone } from '../phone/readPhone';
import type { GuestValues, PaymentValues } from '../savedForm';
import { readBirthday } from './birthday';
import { CARD_NETWORK_NAME_KEYS, UNIFIED_CARD_NETWORKS } from './cardNetworks';
import { dayOfExpiry } from './expiryDate';
import { splitHolderName } from './holderName';
import { lastFourDigits } from './lastFourDigits';

// A card and its billing address in the words of the payment session. The odd spellings are what it is used to.

/** The parts of a booking request that are read here. */
export interface PaidWith {
  specs: {
    your_details?: GuestValues;
    payment?: PaymentValues & { cardDetail?: Partial<TokenisedCardDetail>; cardNumber?: string };
  };
}

interface UnifiedPaymentDate {
  year: number;
  /** 1 to 12 */
  month: number;
  day: number;
}

interface UnifiedPaymentCardDetails {
  firstName?: string;
  lastName?: string;
  last4Digits?: string;
  cardType: string;
  cardNetwork: string;
  countryOfIssue?: string;
  expirationDate: UnifiedPaymentDate;
  commercial?: string;
  partnerCardMetadataKey: '';
  /** Of Korean local cards. */
  dateOfBirth?: UnifiedPaymentDate;
  /** In Brazil. */
  brazilianDocument?: { documentType: string; documentNumber?: string };
}

type Codes = Readonly<Record<string, string>>;

const UNIFIED_CARD_TYPES: Codes = {
  debit: 'CARDTYPE_DEBIT',
  credit: 'CARDTYPE_CREDIT',
  unknown: 'CARDTYPE_UNSET',
};

/** What the tokeniser answers to "is it a debit card?" */
const CARD_TYPE_BY_DEBIT: Codes = { yes: 'debit', no: 'credit' };

const UNIFIED_COMMERCIAL_TYPES: Codes = {
  yes: 'COMMERCIAL_YES',
  no: 'COMMERCIAL_NO',
  unknown: 'COMMERCIAL_UNSET',
};

const KOREAN_LOCAL_CARDS: readonly string[] = [
  'shinhan-individual',
  'samsung-individual',
  'nonghyup-individual',
  'lotte-individual',
  'kookmin-bank-korean',
  'hyundai-individual',
  'hana-individual',
  'bc-individual',
];

/** The separators may be any sign, as travellers type them. */
const BRAZILIAN_DOCUMENT_TYPES: readonly [pattern: RegExp, type: string][] = [
  [/^\d{3}.\d{3}.\d{3}-\d{2}$/, 'CPF'],
  [/^\d{2}.\d{3}.\d{3}\/\d{4}-\d{2}$/, 'CNPJ'],
];

const codeOf = (codes: Codes, word: string | undefined) => codes[word?.toLowerCase() ?? 'unknown'];

/** The expiry of a card, or "YYYY-MM-DD"; any other text counts as today. */
export const getYearAndMonthAndDate = (text = ''): UnifiedPaymentDate => {
  const date = dayOfExpiry(text) ?? readLocalDay(text) ?? now();
  return { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() };
};

/** A single word on the card is no full name: then the first guest's goes out. */
const holderOf = ({ your_details, payment }: PaidWith['specs']) => {
  const holder = splitHolderName(payment?.cardHolderFullName);
  if (holder.lastName) return holder;
  const { firstName = '', lastName = '' } = your_details?.multipleNames?.[0] ?? {};
  return { firstName, lastName };
};

/** Partners ask for it in six or eight digits. A number has lost the zeros that it began with. */
const koreanBirthday = (birthday: string | number = '') => {
  const digits = String(birthday).replace(/\D/g, '').padStart(6, '0');
  const format = digits.length > 6 ? 'YYYYMMDD' : 'YYMMDD';
  return getYearAndMonthAndDate(readBirthday(digits, format).format(DATES_FORMAT));
};

/** What some countries want to know besides. */
const localDetails = ({ cardTypeCode = '', dateOfBirth, CPForCNPJ = '' }: PaymentValues) => {
  const market = culture.market.code.toLowerCase();
  if (market === 'kr' && KOREAN_LOCAL_CARDS.includes(cardTypeCode)) {
    return { cardNetwork: 'CARDNETWORK_KO', dateOfBirth: koreanBirthday(dateOfBirth) };
  }
  if (market !== 'br') return {};
  const [, documentType = 'DOCUMENT_TYPE_UNSET'] =
    BRAZILIAN_DOCUMENT_TYPES.find(([pattern]) => pattern.test(CPForCNPJ)) ?? [];
  return { brazilianDocument: { documentType, documentNumber: CPForCNPJ } };
};

/** The card that was typed for this booking. */
export const getCardDetialWithModel = ({ specs }: PaidWith): UnifiedPaymentCardDetails => {
  const payment = specs.payment ?? {};
  const { debit = '', commercial } = payment.cardDetail?.binData ?? {};
  return {
    ...holderOf(specs),
    last4Digits: lastFourDigits(payment.cardNumber),
    cardType: codeOf(UNIFIED_CARD_TYPES, CARD_TYPE_BY_DEBIT[debit.toLowerCase()]) ?? 'CARDTYPE_UNSET',
    cardNetwork: UNIFIED_CARD_NETWORKS[payment.cardTypeCode ?? ''] ?? 'CARDNETWORK_UNSET',
    countryOfIssue: payment.countryOfIssuance ?? '',
    expirationDate: getYearAndMonthAndDate(payment.cardExpiryDate),
    commercial: codeOf(UNIFIED_COMMERCIAL_TYPES, commercial),
    partnerCardMetadataKey: '',
    ...localDetails(payment),
  };
};

/** A stored card. One made in the app (`isNew`) names its network as people do, one of the back end by its key. */
export const getCardDetials = (card: CardDetails, isNew = false): UnifiedPaymentCardDetails => {
  const { cardNetwork = '' } = card;
  const brand = isNew ? CARD_NETWORK_NAME_KEYS[cardNetwork] : cardNetwork.toLowerCase();
  return {
    firstName: card.firstName,
    lastName: card.lastName,
    cardType: codeOf(UNIFIED_CARD_TYPES, card.cardType) ?? 'CARDTYPE_UNSET',
    cardNetwork: UNIFIED_CARD_NETWORKS[brand ?? ''] ?? 'CARDNETWORK_UNSET',
    commercial: codeOf(UNIFIED_COMMERCIAL_TYPES, card.commercial) ?? 'COMMERCIAL_UNSET',
    countryOfIssue: card.countryOfIssuance,
    partnerCardMetadataKey: '',
    expirationDate: getYearAndMonthAndDate(card.expirationDate),
  };
};

/** Null where the form asked for no address at all. */
export const getBillingAddressForUnifiedPayment = ({ specs }: PaidWith) => {
  const { billAddress, streetNumber, streetName, phone, ...payment } = specs.payment ?? {};
  if (!billAddress && !streetNumber && !phone) return null;
  const payer = phone ? readPhone(phone) : undefined;
  return {
    country: payment.billCountry || 'CN',
    town: payment.billAddressTownCity || 'undifined',
    postCode: payment.billPostCode || 'undifined',
    addressLine1: billAddress ? billAddress.billAddressLine1 : streetNumber || 'undefined',
    addressLine2: billAddress ? billAddress.billAddressLine2 : (streetName ?? ''),
    phoneNumber: payer?.phoneNumber ?? null,
    dialCode: payer?.dialCode ?? null,
    state: payment.billState ?? '',
  };
};

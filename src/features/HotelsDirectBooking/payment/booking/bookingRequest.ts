import { mapValues } from 'es-toolkit/object/mapValues';
import type { CardToTokenise, TokenisedCardDetail } from '@/platform/host/BraintreeBridge';
import type { StoredCard } from '@/store/model/cards';
import type { FormValues } from '@/store/slices/form';
import type { Services } from '@/store/types';
import { readExpiry } from '../cards/expiryDate';
import { getCardType } from '../cards/getCardType';
import { lastFourDigits } from '../cards/lastFourDigits';
import { tokenizeCard, tokenizeCardDetails } from '../cards/tokeniser';
import type { Journey } from '../monitorPayment';
import type { FormOptions } from '../paymentSelectors';
import { readPhone } from '../phone/readPhone';
import type { GuestValues, PaymentValues, PhoneEntry, SavedForm } from '../savedForm';
import { valueAt, withValueAt } from '../valueAt';
import { bookingEvents } from './bookingEvents';

/** The payment step while a request is made of it. */
export type TokenisedPayment = PaymentValues & {
  cardDetail: TokenisedCardDetail;
  /** As typed; never sent. */
  cardNumber?: string;
};

/**
 * What was entered for the card that pays. When it is a stored one, the form may still hold the expiry and the number of
 * a card that was added before.
 */
export const enteredPaymentOf = (
  { expirationDate, ...payment }: PaymentValues,
  storedCards: readonly StoredCard[],
): PaymentValues => {
  const { storedToken, cardExpiryDate = expirationDate, cardToken = '' } = payment;
  if (!storedToken) return { ...payment, cardExpiryDate: expirationDate || cardExpiryDate };
  const { last4Digits } = storedCards.find(({ token }) => token === storedToken)?.cardDetails ?? {};
  const isItsNumber = cardToken !== '' && lastFourDigits(cardToken) === last4Digits;
  return { ...payment, cardExpiryDate, cardToken: isItsNumber ? cardToken : '' };
};

const isHidden = (options: FormOptions, field: string) => options[field]?.hidden === true;

/** Nothing where the form asks for no security code. */
export const securityCodeOf = (options: FormOptions, { cardCVV }: PaymentValues): string | undefined =>
  isHidden(options, 'payment.cardCVV') ? undefined : cardCVV || undefined;

/** The card for the tokeniser. */
export const cardDataOf = (options: FormOptions, payment: PaymentValues): CardToTokenise => {
  const [expirationMonth, expirationYear] = readExpiry(payment.cardExpiryDate)?.split('/') ?? [];
  if (!expirationYear) throw new Error('The payment form has no expiry date');
  const cvv = securityCodeOf(options, payment);
  return { cardNumber: payment.cardToken ?? '', ...(cvv && { cvv }), expirationMonth, expirationYear };
};

const brandOf = (options: FormOptions, { storedToken, cardTypeCode, cardToken }: PaymentValues) =>
  storedToken || (cardTypeCode && !isHidden(options, 'payment.cardTypeCode'))
    ? cardTypeCode
    : (getCardType(cardToken) ?? undefined);

/** The payment step with nonces in place of card number and security code. */
export const generateFormWithToken = async (
  options: FormOptions,
  payment: PaymentValues,
  cardData: CardToTokenise,
  apiToken: string,
  logBackgroundEvent: Services['logBackgroundEvent'],
  journey: Journey,
): Promise<TokenisedPayment> => {
  try {
    const cardDetail = await tokenizeCardDetails(cardData, apiToken);
    const { storedToken } = payment;
    if (storedToken) bookingEvents.storedCardPays(journey);
    return {
      ...payment,
      cardTypeCode: brandOf(options, payment),
      cardDetail,
      cardToken: storedToken ? `token:${storedToken}` : `nonce:${cardDetail.nonce}`,
      countryOfIssuance: storedToken ? payment.countryOfIssuance : cardDetail.binData.countryOfIssuance,
      cardCVV: cardData.cvv ? await tokenizeCard({ ...cardData, apiToken }) : '',
    };
  } catch (failure) {
    bookingEvents.cardNotTokenised(logBackgroundEvent, journey, failure);
    throw new Error('BrainTree - Error tokenizing credit card');
  }
};

const splitPhone = (phone: PhoneEntry | undefined) => (typeof phone === 'string' ? phone : readPhone(phone));

/**
 * Phone numbers as dialling code and national number. Where any contact shows its dialling code, the partner wants them
 * as they are, and so does a partner that asks for the number in one line of text.
 */
export const transformPhoneNumber = (options: FormOptions, specs: SavedForm): SavedForm => {
  const showsDialCode = ([id, step]: [string, FormValues]) =>
    'contact' in step && !isHidden(options, `${id}.contact.phone.dialCode`);
  if (Object.entries(specs).some(showsDialCode)) return specs;
  return mapValues(specs, (step: GuestValues) => ({
    ...step,
    ...(step.contact ? { contact: { ...step.contact, phone: splitPhone(step.contact.phone) } } : {}),
    ...(step.phone ? { phone: splitPhone(step.phone) } : {}),
  }));
};

/** Hidden fields that repeat another one, as the form's schema wants it. */
export const transformTakeValuesFrom = (options: FormOptions, specs: SavedForm): SavedForm =>
  Object.entries(options).reduce(
    (filled, [field, { takeValueFrom = '' } = {}]) =>
      takeValueFrom ? withValueAt(filled, field, valueAt(specs, takeValueFrom) ?? '') : filled,
    specs,
  );

import { invert } from 'es-toolkit/object/invert';
import { requestCulture } from '@/platform/culture';
import type { TokenisedCardDetail } from '@/platform/host/BraintreeBridge';
import type { CardCreateRequest } from '@/services/endpoints/payment';
import type { CardBillingAddress, CardDetails } from '@/store/model/cards';
import type { RootState } from '@/store/rootReducer';
import { getSearchId } from '@/store/slices/searchId';
import { getForm } from '../paymentSelectors';
import type { PaymentValues } from '../savedForm';
import { CARD_NETWORK_NAME_KEYS } from './cardNetworks';
import { readExpiry } from './expiryDate';
import { getCardType } from './getCardType';
import { splitHolderName } from './holderName';
import { tokenizeCard, tokenizeCardDetails } from './tokeniser';

/** The key of a brand → the name that new cards are stored with. Some brands have none. */
const networkNames: Readonly<Record<string, string>> = { ...invert(CARD_NETWORK_NAME_KEYS), elo: 'Elo' };

/** What the tokeniser answers to "is it a debit card?" */
const cardTypes: Readonly<Record<string, string>> = { No: 'Credit', Yes: 'Debit', Unknown: 'Unknown' };

type BankData = Partial<TokenisedCardDetail['binData']>;

/** What may be known of a typed card. Its number isn't part of it. */
const cardDetailsOf = (
  payment: PaymentValues,
  title: string | undefined,
  { debit = '', commercial }: BankData = {},
): CardDetails => ({
  expirationDate: readExpiry(payment.expirationDate || payment.cardExpiryDate),
  ...splitHolderName(payment.cardHolderFullName),
  title,
  cardNetwork: networkNames[getCardType(payment.cardToken) ?? ''],
  cardType: cardTypes[debit],
  commercial,
});

/** Null where the form asks for no address. */
const cardBillingAddressOf = (payment: PaymentValues): CardBillingAddress | null =>
  payment.billAddress
    ? {
        country: payment.billCountry,
        state: payment.billState,
        town: payment.billAddressTownCity,
        postCode: payment.billPostCode,
        addressLine1: payment.billAddress.billAddressLine1,
        addressLine2: payment.billAddress.billAddressLine2 ?? '',
      }
    : null;

interface NewCard {
  payment: PaymentValues;
  /** The card is kept for later bookings. */
  storedPayment: boolean;
  /** Security code, if it was asked for. */
  cvv?: string;
  /** What is to be kept besides. */
  details?: CardDetails;
}

/** What `createCards` asks for. Fails when the host's tokeniser refuses the card. */
export const newCardRequest = async (
  state: RootState,
  { payment, storedPayment, cvv, details }: NewCard,
): Promise<CardCreateRequest> => {
  const apiToken = state.checkoutData.data.braintreeClientToken ?? '';
  const cardNumber = payment.cardToken ?? '';
  const token = await tokenizeCard({ cardNumber, cvv, apiToken });
  // A host may know nothing of the bank.
  const bank = (await tokenizeCardDetails({ cardNumber }, apiToken)) as TokenisedCardDetail | null;
  const title = getForm(state).your_details?.multipleNames?.[0]?.title;
  return {
    ...requestCulture,
    searchId: getSearchId(state),
    storedPayment,
    token,
    cardDetails: { ...cardDetailsOf(payment, title, bank?.binData), ...details },
    billingAddress: cardBillingAddressOf(payment),
  };
};

import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';
import type { PaymentValues } from '../savedForm';

// The card that stands in the payment form: a typed one, or a stored one that was chosen to pay.

const typedFields = ['cardToken', 'cardExpiryDate', 'expirationDate', 'cardCVV'] as const;

/** What is true of this card alone: the next one may be of another brand. */
const cardFields = [...typedFields, 'storedToken', 'cardTypeCode', 'countryOfIssuance'] as const;

export const isCardTyped = (payment: PaymentValues = {}): boolean =>
  !payment.storedToken && typedFields.some(field => payment[field]);

/** The card alone, with the name on it. */
export const cardIn = (payment: PaymentValues): PaymentValues =>
  pick(payment, [...cardFields, 'cardHolderFullName']);

/** Leaves the traveller's own name and address. The name on a stored card goes with it. */
export const withoutCard = (payment: PaymentValues): PaymentValues =>
  omit(payment, payment.storedToken ? [...cardFields, 'cardHolderFullName'] : cardFields);

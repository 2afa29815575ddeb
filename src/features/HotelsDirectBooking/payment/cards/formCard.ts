import { omit } from 'es-toolkit/object/omit';
import type { PaymentValues } from '../savedForm';

// The card that stands in the payment form: a typed one, or a stored one that was chosen to pay.

const typedFields = ['cardToken', 'cardExpiryDate', 'expirationDate', 'cardCVV'] as const;

/** What a stored card brings along. The traveller's own name and address aren't among it. */
const storedFields = ['storedToken', 'cardHolderFullName', 'cardTypeCode', 'countryOfIssuance'] as const;

export const isCardTyped = (payment: PaymentValues = {}): boolean =>
  !payment.storedToken && typedFields.some(field => payment[field]);

export const withoutCard = (payment: PaymentValues): PaymentValues =>
  omit(payment, payment.storedToken ? [...typedFields, ...storedFields] : typedFields);

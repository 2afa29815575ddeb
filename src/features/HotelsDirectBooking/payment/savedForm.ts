import type { FormState } from '@/store/slices/form';

/** What the checkout's steps saved, as far as payment reads it. Type aliases, so that they count as form values. */

type PhoneValue = {
  dialCode?: string;
  /** A record where the field shows a choice of dialling codes. */
  phoneNumber?: string | PhoneRecord;
};

/** A text where the partner asks for the number in one line. */
export type PhoneEntry = string | PhoneValue;

export type PhoneRecord = {
  dialCode?: string;
  phoneNumber?: string;
  /** `dialingCode` begins with "+". */
  dialingCode?: { dialingCode?: string };
};

export type GuestValues = {
  multipleNames?: { firstName?: string; lastName?: string; title?: string }[];
  contact?: { email?: string; phone?: PhoneEntry };
  phone?: PhoneEntry;
};

export type PaymentValues = {
  /** The card number as typed. In a request, "token:" and the payment token. */
  cardToken?: string;
  cardCVV?: string;
  /** As the partner's mask lays it out: "09/29", or "09 / 2029". */
  cardExpiryDate?: string;
  /** The same, where a form or the card modal calls it so. */
  expirationDate?: string;
  cardTypeCode?: string;
  cardHolderFullName?: string;
  /** Names the stored card that pays. Without it, the typed card pays. */
  storedToken?: string;
  countryOfIssuance?: string;
  billAddress?: { billAddressLine1?: string; billAddressLine2?: string };
  billCountry?: string;
  billAddressTownCity?: string;
  billPostCode?: string;
  billState?: string;
  streetNumber?: string;
  streetName?: string;
  phone?: PhoneEntry;
  dateOfBirth?: string | number;
  /** The odd name is the back end's: a Brazilian's document, either kind. */
  CPForCNPJ?: string;
};

/** Step id → its values. */
export type SavedForm = FormState & { your_details?: GuestValues; payment?: PaymentValues };

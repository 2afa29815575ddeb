import { type FormOptions, isAskedFor } from '../../../payment/paymentSelectors';
import { readPhone } from '../../../payment/phone/readPhone';
import type { SavedForm } from '../../../payment/savedForm';

interface GuestContact {
  names: string[];
  email?: string;
  phone?: string;
}

const PHONE = 'your_details.contact.phone';

/** How the traveller filled in the first step. */
export const guestContact = (
  { your_details: details = {} }: SavedForm,
  options: FormOptions = {},
): GuestContact => {
  const { email, phone } = details.contact ?? {};
  const { dialCode, phoneNumber } = readPhone(phone);
  const number = typeof phone === 'string' ? phone : dialCode && phoneNumber && `${dialCode}-${phoneNumber}`;
  // Where this partner's form has no such field, the number was typed for another one.
  const isAsked = [PHONE, `${PHONE}.phoneNumber`].some(field => isAskedFor(options, field));
  return {
    names: (details.multipleNames ?? []).map(({ firstName, lastName }) =>
      [firstName, lastName].filter(Boolean).join(' '),
    ),
    email,
    phone: (isAsked && number) || undefined,
  };
};

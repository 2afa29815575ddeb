import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import type { getFormOptions } from '../../../payment/paymentSelectors';
import { readPhone } from '../../../payment/phone/readPhone';
import type { SavedForm } from '../../../payment/savedForm';

interface GuestContact {
  names: string[];
  email?: string;
  phone?: string;
}

type FormOptions = ReturnType<typeof getFormOptions>;

/** Where the partner's form doesn't, the number was typed for another one. */
const asksForPhone = (options: FormOptions) => {
  const field = options['your_details.contact.phone.phoneNumber'];
  return isEmptyObject(options) || (field !== undefined && !field.hidden);
};

/** How the traveller filled in the first step. */
export const guestContact = (
  { your_details: details = {} }: SavedForm,
  options: FormOptions = {},
): GuestContact => {
  const { email, phone } = details.contact ?? {};
  const { dialCode, phoneNumber } = readPhone(phone);
  return {
    names: (details.multipleNames ?? []).map(({ firstName, lastName }) =>
      [firstName, lastName].filter(Boolean).join(' '),
    ),
    email,
    phone: dialCode && phoneNumber && asksForPhone(options) ? `${dialCode}-${phoneNumber}` : undefined,
  };
};

import { readPhone } from '../../../payment/phone/readPhone';
import type { SavedForm } from '../../../payment/savedForm';

interface GuestContact {
  names: string[];
  email?: string;
  phone?: string;
}

/** How the traveller filled in the first step. */
export const guestContact = ({ your_details: details = {} }: SavedForm): GuestContact => {
  const { email, phone } = details.contact ?? {};
  const { dialCode, phoneNumber } = readPhone(phone);
  return {
    names: (details.multipleNames ?? []).map(({ firstName, lastName }) =>
      [firstName, lastName].filter(Boolean).join(' '),
    ),
    email,
    phone: dialCode && phoneNumber ? `${dialCode}-${phoneNumber}` : undefined,
  };
};

import { useState } from 'react';
import { maskWhileTyping } from '@/shared/kit/PatternMask';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import { type SplitPhone, splitPhoneNumber } from '../../../payment/phone/dialCodes';

const INTERNATIONAL = /^(\+|00)/;

interface TypedPhone extends SplitPhone {
  /** What begins like a dialling code, but is none yet: it has to stay in the entry to become one. */
  openCode: string;
}

/** Reads an entry for the number alone, in which people also type and paste numbers with their dialling code. */
export const readTypedPhone = (text: string): TypedPhone => {
  const typed = withPlainDigits(text).replace(/[^\d+]/g, '');
  const digits = typed.replace(INTERNATIONAL, '').replace(/\D/g, '');
  if (!INTERNATIONAL.test(typed)) return { phoneNumber: digits, openCode: '' };
  const phone = splitPhoneNumber(digits);
  return { ...phone, openCode: digits && phone.dialCode ? '' : typed };
};

/** What such an entry shows. A dialling code leaves it for the place beside it. */
export const useTypedPhone = (phoneNumber: string, isActive: boolean) => {
  const [typed, setTyped] = useState('');
  if (!isActive && typed !== '') setTyped('');
  const shown = typed || phoneNumber;
  return {
    shown,
    read: (text: string) => {
      const phone = readTypedPhone(text);
      // Put in front of 7700 900123, the first half of +44 would be taken for +47.
      setTyped(maskWhileTyping(() => phone.openCode, text, shown));
      return phone;
    },
  };
};

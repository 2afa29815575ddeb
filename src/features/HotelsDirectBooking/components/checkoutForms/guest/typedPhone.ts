import { type SplitPhone, splitPhoneNumber } from './dialCodes';

/** Keyboards for Arabic and Persian write digits of their own, those for Japanese wide ones. */
export const withPlainDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹０-９]/g, digit => String(digit.charCodeAt(0) & 15));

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

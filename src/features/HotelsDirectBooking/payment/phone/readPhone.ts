import type { PhoneRecord, PhoneValue } from '../savedForm';
import { type SplitPhone, splitPhoneNumber } from './dialCodes';

const textOf = (value: unknown) => String(value ?? '').trim();

const isRecord = (value: unknown): value is PhoneRecord => typeof value === 'object' && value !== null;

/**
 * The number that a step holds under `contact.phone`. The form brings it along as a text, with its dialling code in it or
 * beside it. Once the field was touched, it is a record that holds the code, too.
 */
export const readPhone = (phone: PhoneValue | null | undefined): SplitPhone => {
  const { dialCode, phoneNumber } = phone ?? {};
  if (isRecord(phoneNumber)) {
    const code = phoneNumber.dialingCode?.dialingCode || phoneNumber.dialCode;
    return splitPhoneNumber(textOf(code) + textOf(phoneNumber.phoneNumber));
  }
  const number = textOf(phoneNumber);
  return splitPhoneNumber(number.startsWith('+') ? number : textOf(dialCode) + number);
};

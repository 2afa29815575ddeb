import type { PhoneEntry, PhoneRecord } from '../savedForm';
import { type SplitPhone, splitPhoneNumber } from './dialCodes';

const textOf = (value: unknown) => String(value ?? '').trim();

/** "00" is how people dial a "+". */
const numberOf = (value: unknown) => textOf(value).replace(/^00/, '+');

const isRecord = (value: unknown): value is PhoneRecord => typeof value === 'object' && value !== null;

/**
 * The number that a step holds under `contact.phone`. The form brings it along as a text, with its dialling code in it or
 * beside it. Once the field was touched, it is a record that holds the code, too. In one line of text a code is known by
 * what stands before it: 415 555 0132 isn't a Swiss number.
 */
export const readPhone = (phone: PhoneEntry | null | undefined): SplitPhone => {
  if (typeof phone === 'string') {
    const typed = numberOf(phone);
    return typed.startsWith('+') ? splitPhoneNumber(typed) : { phoneNumber: typed };
  }
  const { dialCode, phoneNumber } = phone ?? {};
  if (isRecord(phoneNumber)) {
    const code = phoneNumber.dialingCode?.dialingCode || phoneNumber.dialCode;
    return splitPhoneNumber(textOf(code) + textOf(phoneNumber.phoneNumber));
  }
  const number = numberOf(phoneNumber);
  return splitPhoneNumber(number.startsWith('+') ? number : textOf(dialCode) + number);
};

import { toPlainText } from '@/shared/kit/toPlainText';
import {
  dialingCodeFor,
  type KitPhone,
  marketDialCode,
  phoneParseFunction,
  type SplitPhone,
  splitPhoneNumber,
} from '../../../payment/phone/dialCodes';
import { readPhone } from '../../../payment/phone/readPhone';
import type { FieldTransformer } from '../fields/fieldProperties';

/** A line of text may hold a national number: it has the code of the traveller's market beside it, if not in it. */
const readLine = (text: string): SplitPhone => {
  const phoneNumber = toPlainText(text).trim();
  const dialCode = marketDialCode();
  return readPhone({ dialCode: phoneNumber.startsWith(dialCode) ? '' : dialCode, phoneNumber });
};

/**
 * For the field with a select of codes. It takes its own record and, as another partner may have the other field, that of
 * the kit's input.
 */
export const phoneTransformer: FieldTransformer<SplitPhone> = {
  format: value => {
    if (typeof value === 'string') return readLine(value);
    const { dialCode, phoneNumber } = (value ?? {}) as Partial<SplitPhone>;
    return typeof phoneNumber === 'string' ? { dialCode, phoneNumber } : splitPhoneNumber('');
  },
  parse: phoneParseFunction,
};

/** The same for the kit's phone number input, which takes digits alone. */
export const lumoraCompatiblePhoneTransformer: FieldTransformer<KitPhone> = {
  format: value => {
    if ((value as KitPhone | null | undefined)?.dialingCode) return value as KitPhone;
    const { dialCode, phoneNumber } = phoneTransformer.format(value);
    return { dialCode, phoneNumber: phoneNumber.replace(/\D/g, ''), dialingCode: dialingCodeFor(dialCode) };
  },
  parse: phoneParseFunction,
};

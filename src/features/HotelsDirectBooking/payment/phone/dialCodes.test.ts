/*
 * Checks how a typed phone number is split into a dialling code and a local number, and joined
 * again. The first tests cover the two transformers for the guest form's phone fields, including
 * values handed from one to the other. The next ones cover codes that several markets share and
 * markets without a known code. The last one covers text that is still being typed, where the
 * start of a code has to wait for more digits.
 */
import { markets } from '@/platform/culture';
import { inCulture } from '@/platform/testing/inCulture';
import {
  lumoraCompatiblePhoneTransformer,
  phoneTransformer,
} from '../../components/checkoutForms/guest/phoneTransformers';
import { readTypedPhone } from '../../components/checkoutForms/guest/typedPhone';
import { dialCodes, dialingCodeFor, isSharedCode } from './dialCodes';

// Four-digit codes have to win over shorter ones: "+1 242" is 1242, not 1 followed by 242. The
// invisible direction marks around the French number must not hide its "+". A number without a
// recognised code gets the market's 44 and keeps its leading zero, while an explicit "+964", which
// no market here has, leaves the code undefined.
test.each([
  ['+44 7700 900123', '44', '7700900123'],
  ['447700900123', '44', '7700900123'],
  ['+1 242 555 0100', '1242', '5550100'],
  ['\u202A+33612345678\u202C', '33', '612345678'],
  ['0207 946 0000', '44', '02079460000'],
  // Not of Portugal.
  ['3510 946 000', '44', '3510946000'],
  ['0033 6 12 34 56 78', '33', '612345678'],
  ['+964 770 123 4567', undefined, '9647701234567'],
  ['', '44', ''],
  [null, '44', ''],
])('"%s" is split into %s and %s', (text, dialCode, phoneNumber) => {
  expect(phoneTransformer.format(text)).toEqual({ dialCode, phoneNumber });
});

test('a phone is checked as one text, and without a number it is empty', () => {
  const { format, parse } = lumoraCompatiblePhoneTransformer;
  const phone = format('+86 13800000000');
  expect(phone.dialingCode).toEqual({ id: 'cn', dialingCode: '+86', name: 'China' });
  // A value that is already in the kit's shape comes back as the same object, not as a copy.
  expect(format(phone)).toBe(phone);
  expect(parse(phone)).toBe('+8613800000000');
  expect(parse(format('+86'))).toBe('');
});

test('each phone field takes the number that was typed into the other', () => {
  const split = { dialCode: '33', phoneNumber: '6 12-34 56 78' };
  const kit = { dialCode: '33', phoneNumber: '612345678', dialingCode: dialingCodeFor('33') };
  expect(lumoraCompatiblePhoneTransformer.format(split)).toEqual(kit);
  // The strict comparison also fails on a leftover `dialingCode` key whose value is undefined.
  expect(phoneTransformer.format(kit)).toStrictEqual({ dialCode: '33', phoneNumber: '612345678' });
  expect(phoneTransformer.format({ street: 'Rue' })).toEqual({ dialCode: '44', phoneNumber: '' });
});

test('a shared code belongs to the first market by name', () => {
  expect(isSharedCode('39')).toBe(true);
  expect(isSharedCode('44')).toBe(false);
  // No market has 1702, 170 or 17, so the split ends at 1. Canada then wins by name, although 702
  // is an area code in the United States.
  expect(lumoraCompatiblePhoneTransformer.format('+1 702 555 0100').dialingCode.name).toBe('Canada');
});

test('there is a code to show also where nobody knows that of the market', () => {
  const first = dialCodes()[0]!;
  jest.replaceProperty(markets.currentMarket, 'code', 'xx');
  expect(lumoraCompatiblePhoneTransformer.format('0800').dialingCode.id).toBe(first.code);
  // `recordsOf` caches by the list itself, so this new empty array gets records of its own. With
  // no market left, the code shown is empty and not a lone "+".
  jest.spyOn(markets, 'availableMarkets', 'get').mockReturnValue([]);
  expect(lumoraCompatiblePhoneTransformer.format('0800').dialingCode).toEqual({
    id: '',
    dialingCode: '',
    name: '',
  });
  jest.restoreAllMocks();
});

// The last column is text that may still grow into a code: "003" could become "0033", so it stays
// in the entry. An undefined code means that none was typed. Arabic digits come out as ASCII ones.
test.each([
  ['07700 900-123', undefined, '07700900123', ''],
  ['+44 7700 900123', '44', '7700900123', ''],
  ['0033 6', '33', '6', ''],
  ['+', '971', '', '+'],
  ['00', '971', '', '00'],
  ['003', undefined, '3', '003'],
  ['٠٥٠ ١٢٣', undefined, '050123', ''],
])('typing "%s" gives %s and "%s", and "%s" stays in the entry', (typed, dialCode, phoneNumber, openCode) => {
  inCulture('ar-AE');
  expect(readTypedPhone(typed)).toEqual({ dialCode, phoneNumber, openCode });
  jest.restoreAllMocks();
});

import { memoize } from 'es-toolkit/function/memoize';
import { type Market, markets } from '@/platform/culture';
import type { DialingCode } from '@/shared/kit/dialingCodes';
import { countryAreaCodes, countryDialCodes } from './countryDialCodes';

/** A market with its dialling code, which is written without "+". */
export interface DialCodeRecord extends Market {
  dialCode: string;
  areaCodes: readonly string[] | null;
  /** "United Kingdom +44" */
  fullName: string;
}

export interface SplitPhone {
  /** Without "+". Nothing when no market's code begins the number. */
  dialCode?: string;
  phoneNumber: string;
}

export interface KitPhone extends SplitPhone {
  dialingCode: DialingCode;
}

const emptyRecord: DialCodeRecord = {
  code: '',
  dialCode: '',
  name: '',
  fullName: '',
  areaCodes: null,
  domain: '',
};

const recordOf = (market: Market): DialCodeRecord[] => {
  const country = market.code === 'uk' ? 'gb' : market.code;
  const dialCode = countryDialCodes[country];
  if (!dialCode) return [];
  const areaCodes = countryAreaCodes[country] ?? null;
  return [{ ...market, dialCode, areaCodes, fullName: `${market.name} +${dialCode}` }];
};

/** Kept: each key of a number that is typed with its dialling code asks for them several times. */
const recordsOf = memoize((available: readonly Market[]): readonly DialCodeRecord[] =>
  available.flatMap(recordOf).sort((one, other) => (one.name < other.name ? -1 : 1)),
);

/** All markets whose dialling code is known, by name. */
export const dialCodes = () => recordsOf(markets.availableMarkets);

/** Of markets that share the code, the first by name. */
const getDialCode = (dialCode: string | undefined): DialCodeRecord =>
  dialCodes().find(record => record.dialCode === dialCode) ?? emptyRecord;

export const isSharedCode = (dialCode: string): boolean =>
  dialCodes().filter(record => record.dialCode === dialCode).length > 1;

const recordOfMarket = (code: string | null) =>
  dialCodes().find(record => record.code === code) ?? emptyRecord;

const currentMarketCode = (): DialCodeRecord => recordOfMarket(markets.currentMarket.code);

export const marketDialCode = (): string => currentMarketCode().dialCode;

const firstSupportedMarket = (): string | null => dialCodes()[0]?.code ?? null;

/** The record as the kit knows it. */
export const convertDefaultDialCodeToLumora = ({ code, dialCode, name }: DialCodeRecord): DialingCode => ({
  id: code,
  dialingCode: dialCode && `+${dialCode}`,
  name,
});

/** What a phone field shows for a dialling code. There is always something to show, even for unknown codes. */
export const dialingCodeFor = (dialCode: string | undefined): DialingCode => {
  const candidates = [getDialCode(dialCode), currentMarketCode(), recordOfMarket(firstSupportedMarket())];
  return convertDefaultDialCodeToLumora(candidates.find(({ code }) => code) ?? emptyRecord);
};

const trimPlusSign = (text: string): string => text.replace(/^\++/, '');

export const withDialingCode = (phoneNumber: string, dialingCode: DialingCode): KitPhone => ({
  phoneNumber,
  dialingCode,
  dialCode: trimPlusSign(dialingCode.dialingCode),
});

export const LONGEST_CODE = 4;

/** An empty text counts as a number of the traveller's market that is still to be typed. */
export const splitPhoneNumber = (text: string | null | undefined): SplitPhone => {
  if (!text) return { dialCode: marketDialCode(), phoneNumber: '' };
  const number = text.replace(/^\+/, '').replace(/\s/g, '');
  const known = new Set(dialCodes().map(({ dialCode }) => dialCode));
  for (let length = LONGEST_CODE; length > 0; length -= 1) {
    const dialCode = number.slice(0, length);
    if (known.has(dialCode)) return { dialCode, phoneNumber: number.slice(length) };
  }
  return { phoneNumber: number };
};

/** "+", the dialling code and the number. Without a number the field is empty, whatever code it shows. */
export const phoneParseFunction = (phone: SplitPhone | null | undefined): string =>
  phone?.phoneNumber ? `+${phone.dialCode ?? ''}${phone.phoneNumber}` : '';

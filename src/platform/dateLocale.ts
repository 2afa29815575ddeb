import dayjs from 'dayjs';
import { memoize } from 'es-toolkit/function/memoize';
import { withInflectedMonths } from './monthNames';

/**
 * The languages in which dates can be written, each loaded only when it is chosen. English needs no data.
 * There is no plain "zh": which of the two scripts it meant would be a guess.
 */
const localeData = {
  ar: () => require('dayjs/locale/ar'),
  bg: () => require('dayjs/locale/bg'),
  ca: () => require('dayjs/locale/ca'),
  cs: () => require('dayjs/locale/cs'),
  da: () => require('dayjs/locale/da'),
  de: () => require('dayjs/locale/de'),
  el: () => require('dayjs/locale/el'),
  'en-au': () => require('dayjs/locale/en-au'),
  'en-gb': () => require('dayjs/locale/en-gb'),
  'en-ie': () => require('dayjs/locale/en-ie'),
  'en-nz': () => require('dayjs/locale/en-nz'),
  es: () => require('dayjs/locale/es'),
  fi: () => require('dayjs/locale/fi'),
  fr: () => require('dayjs/locale/fr'),
  hr: () => require('dayjs/locale/hr'),
  hu: () => require('dayjs/locale/hu'),
  id: () => require('dayjs/locale/id'),
  it: () => require('dayjs/locale/it'),
  ja: () => require('dayjs/locale/ja'),
  ko: () => require('dayjs/locale/ko'),
  ms: () => require('dayjs/locale/ms'),
  nb: () => require('dayjs/locale/nb'),
  nl: () => require('dayjs/locale/nl'),
  pl: () => require('dayjs/locale/pl'),
  pt: () => require('dayjs/locale/pt'),
  'pt-br': () => require('dayjs/locale/pt-br'),
  ro: () => require('dayjs/locale/ro'),
  ru: () => require('dayjs/locale/ru'),
  sk: () => require('dayjs/locale/sk'),
  sv: () => require('dayjs/locale/sv'),
  th: () => require('dayjs/locale/th'),
  tr: () => require('dayjs/locale/tr'),
  uk: () => require('dayjs/locale/uk'),
  vi: () => require('dayjs/locale/vi'),
  'zh-cn': () => require('dayjs/locale/zh-cn'),
  'zh-tw': () => require('dayjs/locale/zh-tw'),
} as const;

export type DateLocale = 'en' | keyof typeof localeData;

const isKnown = (name: string): name is DateLocale => name === 'en' || Object.hasOwn(localeData, name);

const exactly = (locale: string): DateLocale | undefined => {
  if (locale === 'zh-Hans') return 'zh-cn';
  if (locale === 'zh-Hant') return 'zh-tw';
  const name = locale.toLowerCase();
  return isKnown(name) ? name : undefined;
};

/** Not every language has two letters: "fil" is Filipino, "fi" Finnish. */
const languageOf = (locale: string) => locale.replace(/[^a-z].*/i, '');

/**
 * The language of dates. The host's full locale comes first, because "en" alone would write British dates the American
 * way; then its short locale, then the language of that, then English.
 */
export const chooseDateLocale = (locale: string | undefined, fullLocale = locale): DateLocale =>
  (fullLocale && exactly(fullLocale)) || (locale && (exactly(locale) ?? exactly(languageOf(locale)))) || 'en';

/** English is built into the date library, which keeps its layouts to itself. */
const ENGLISH_LAYOUTS = { L: 'MM/DD/YYYY', LL: 'MMMM D, YYYY' };

type Layouts = { L: string; LL: string; ll?: string; LLLL?: string; llll?: string };

/** Makes the language known to the date library and gives its layouts of a date. */
export const loadDateLocale = memoize((name: DateLocale): Layouts => {
  if (name === 'en') return ENGLISH_LAYOUTS;
  const locale = withInflectedMonths(localeData[name]());
  dayjs.locale(locale, undefined, true);
  return locale.formats;
});

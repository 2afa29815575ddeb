/*
 * Pins down how a locale becomes a date language, and how that language then writes single dates,
 * stays and times and reads typed dates back. The tables build a formatter of their own for each
 * row, which keeps them independent of the host's culture. The last two tests go through the
 * shared helpers of `format` instead, where the culture at load time matters, so the German one
 * needs a fresh set of modules.
 */
import languages from 'dayjs/locale.json';
import { createDateFormatter } from './dateFormatter';
import { chooseDateLocale, type DateLocale } from './dateLocale';
import { formatDate, formatNumber } from './format';
import { inCulture } from './testing/inCulture';

// A third entry is the full locale; without it the first stands for both. The odd rows guard the
// lookup: script names are matched in their exact case, 'kok' must not be cut to 'ko', and
// 'constructor' must not be found as an inherited property.
test.each([
  ['zh-Hans', 'zh-cn'],
  ['zh-Hant', 'zh-tw'],
  ['ZH-HANS', 'en'],
  ['en-GB', 'en-gb'],
  ['en-US', 'en'],
  ['de-AT', 'de'],
  ['pt-BR', 'pt-br'],
  ['xx-YY', 'en'],
  ['fil-PH', 'en'],
  ['kok', 'en'],
  ['constructor', 'en'],
  ['', 'en'],
  [undefined, 'en'],
  ['en', 'en-gb', 'en-GB'],
  ['en', 'en', 'en-US'],
  ['pt', 'pt-br', 'pt-BR'],
  ['de', 'de', 'de-AT'],
  ['zh-Hant', 'zh-tw', 'zh-HK'],
])('for the locale %s dates are in %s', (locale, chosen, fullLocale = locale) => {
  // An exact match of the full locale wins, so 'en' with 'en-GB' gives 'en-gb'. 'zh-HK' matches
  // nothing, and the short 'zh-Hant' then decides for 'zh-tw'.
  expect(chooseDateLocale(locale, fullLocale)).toBe(chosen);
});

test.each<[DateLocale, string, string, string, string, string]>([
  [
    'en',
    'June 3, 2030',
    'Jun 12 – 15, 2030',
    'Jun 28 – Jul 2, 2030',
    'Dec 30, 2030 – Jan 2, 2031',
    'MM/DD/YYYY',
  ],
  [
    'en-gb',
    '3 June 2030',
    '12 – 15 Jun 2030',
    '28 Jun – 2 Jul 2030',
    '30 Dec 2030 – 2 Jan 2031',
    'DD/MM/YYYY',
  ],
  [
    'de',
    '3. Juni 2030',
    '12. – 15. Juni 2030',
    '28. Juni – 2. Juli 2030',
    '30. Dez. 2030 – 2. Jan. 2031',
    'DD.MM.YYYY',
  ],
  [
    'es',
    '3 de junio de 2030',
    '12 – 15 de jun de 2030',
    '28 de jun – 2 de jul de 2030',
    '30 de dic de 2030 – 2 de ene de 2031',
    'DD/MM/YYYY',
  ],
  [
    'ru',
    '3 июня 2030 г.',
    '12 – 15 июня 2030 г.',
    '28 июня – 2 июля 2030 г.',
    '30 дек. 2030 – 2 янв. 2031 г.',
    'DD.MM.YYYY',
  ],
  [
    'hu',
    '2030. június 3.',
    '2030. jún 12. – 15.',
    '2030. jún 28. – júl 2.',
    '2030. dec 30. – 2031. jan 2.',
    'YYYY.MM.DD.',
  ],
  [
    'ja',
    '2030年6月3日',
    '2030年6月12日 – 15日',
    '2030年6月28日 – 7月2日',
    '2030年12月30日 – 2031年1月2日',
    'YYYY/MM/DD',
  ],
  [
    'ar',
    '3 يونيو 2030',
    '12 – 15 يونيو 2030',
    '28 يونيو – 2 يوليو 2030',
    '30 ديسمبر 2030 – 2 يناير 2031',
    'D/M/YYYY',
  ],
])('in %s', (locale, day, withinMonth, acrossMonths, acrossYears, typed) => {
  // No full locale is given, so plain 'en' counts as the region US and its typed layout keeps the
  // month first.
  const dates = createDateFormatter(locale);
  expect(dates.format('2030-06-03')).toBe(day);
  // Year and month are shared, so only the day is written twice: English splits "MMM D, YYYY" into
  // "MMM D" and "D, YYYY".
  expect(dates.formatRange('2030-06-12', '2030-06-15')).toBe(withinMonth);
  // Only the year is shared now. Month and day are repeated, and the year stays at whichever end
  // the language puts it.
  expect(dates.formatRange('2030-06-28', '2030-07-02')).toBe(acrossMonths);
  expect(dates.formatRange('2030-12-30', '2031-01-02')).toBe(acrossYears);
  expect(dates.getPlaceholder()).toBe(typed);
});

test.each<[DateLocale, string, string, string]>([
  ['cs', '3. června 2030', 'červen 2030', 'út 28. kvě - po 3. čvn'],
  ['hr', '3. lipnja 2030', 'lipanj 2030', 'uto., 28. svi. - pon., 3. lip.'],
  ['ru', '3 июня 2030 г.', 'июнь 2030', 'втр, 28 мая - пнд, 3 июня'],
  ['ca', '3 de juny de 2030', 'juny 2030', 'Dt. 28 maig - Dl. 3 juny'],
])('in %s a month has another form after a day', (locale, day, month, stay) => {
  const dates = createDateFormatter(locale);
  expect(dates.format('2030-06-03')).toBe(day);
  // Without a day in the pattern the month keeps its basic form: "červen", where the line above
  // has "června".
  expect(dates.format('2030-06-03', 'MMMM YYYY')).toBe(month);
  expect(dates.formatDateRange('2030-05-28', '2030-06-03')).toBe(stay);
});

// Keeps the languages that are chosen under their own name; one that falls back to another
// language would be compared with the wrong month names.
test.each(languages.map(({ key }) => key).filter(key => chooseDateLocale(key) === key))(
  'in %s a date names each month as the platform does',
  locale => {
    const dates = createDateFormatter(chooseDateLocale(locale));
    for (let month = 0; month < 12; month++) {
      // The 28th exists in every month, so no date rolls over into the next one.
      const day = new Date(2030, month, 28);
      // The long style includes a day, so the platform gives the month in the form it takes beside
      // one. Only that part is compared, as the rest of the layout may differ.
      const parts = new Intl.DateTimeFormat(locale, { dateStyle: 'long' }).formatToParts(day);
      expect(dates.format(day)).toContain(parts.find(({ type }) => type === 'month')?.value);
    }
  },
);

const english = createDateFormatter('en-gb');

test('missing and unreadable dates show as nothing', () => {
  for (const date of ['', null, undefined, '2030-02-30', 'soon']) expect(english.format(date)).toBe('');
  expect(english.formatRange('', '')).toBe('');
  // With one end missing, the other is shown alone in the medium layout, without a dangling dash.
  expect(english.formatRange('2030-06-12', '')).toBe('12 Jun 2030');
  expect(english.formatDateRange('2030-06-12', '')).toBe('Wed 12th Jun');
});

test.each<[DateLocale, string]>([
  ['en', 'Wed 12th Jun - Sat 15th Jun'],
  ['en-gb', 'Wed 12th Jun - Sat 15th Jun'],
  ['de', 'Mi., 12. Juni - Sa., 15. Juni'],
  ['es', 'mié., 12 de jun - sáb., 15 de jun'],
  ['fr', 'mer. 12 juin - sam. 15 juin'],
  ['hu', 'jún 12., sze - jún 15., szo'],
  ['ja', '6月12日(水) - 6月15日(土)'],
  ['ko', '6월 12일 수 - 6월 15일 토'],
  ['zh-cn', '6月12日周三 - 6月15日周六'],
])('in %s days stand beside their weekdays in the order of the language', (locale, stay) => {
  // Where the year comes first, as in Japanese, the layout is cut from the month to the weekday
  // with its closing bracket; otherwise it runs from the start to the month.
  expect(createDateFormatter(locale).formatDateRange('2030-06-12', '2030-06-15')).toBe(stay);
});

test('another language and UTC can be asked for', () => {
  expect(english.formatWithOptions('2030-06-03', 'D MMMM', { locale: 'fr' })).toBe('3 juin');
  // `withLocale` outranks `locale`, so the formatter's own English is used.
  expect(english.formatWithOptions('2030-06-03', 'D MMMM', { locale: 'fr', withLocale: true })).toBe(
    '3 June',
  );
  // The text's own zone fixes the moment, 08:00 UTC; `withUtc` only decides on which clock it is
  // shown.
  expect(english.formatWithOptions('2030-06-03T10:00:00+02:00', 'HH:mm', { withUtc: true })).toBe('08:00');
});

test('times of day', () => {
  expect(createDateFormatter('en').formatTimeRange('09:05', '15:30')).toBe('9:05 AM – 3:30 PM');
  // An hour of 24 or more is refused before a date is built, which would otherwise roll 25:00 over
  // to one o'clock.
  expect([english.formatTime('15:30'), english.formatTime('25:00'), english.formatTime('')]).toEqual([
    '15:30',
    '',
    '',
  ]);
});

test('a time of the back end is UTC and shows on the local clock', () => {
  // The expected text is worked out from midnight UTC on the device's clock, so the test holds in
  // any time zone.
  const local = english.format(new Date(Date.UTC(2030, 5, 3)), 'D MMMM YYYY HH:mm');
  expect(english.getDateTime('2030-06-03')).toBe(local);
  expect(english.getDateTime('2030-06-03T00:00:00')).toBe(local);
});

test.each([
  ['en-gb', '99/99/9999', '15/06/1990', '1990-06-15'],
  ['en', '99/99/9999', '06/15/1990', '1990-06-15'],
  ['en-IN', '99/99/9999', '05/06/1990', '1990-06-05'],
  ['en-PH', '99/99/9999', '05/06/1990', '1990-05-06'],
  ['bg', '99.99.9999', '15.06.1990', '1990-06-15'],
  ['ar', '99/99/9999', '15/06/1990', '1990-06-15'],
  ['ko', '9999.99.99.', '1990.06.15.', '1990-06-15'],
  ['de', '99.99.9999', '30.02.1990', ''],
  ['de', '99.99.9999', '15.06.19', ''],
])('in %s a date is typed as %s: %s is %j', (fullLocale, mask, typed, day) => {
  // 'en-IN' and 'en-PH' both choose 'en', and only the region tells them apart: "05/06" is 5 June
  // in the first and 6 May in the second.
  const dates = createDateFormatter(chooseDateLocale(fullLocale), fullLocale);
  expect(dates.getMask()).toBe(mask);
  // Numbers are matched to the layout's fields by position, then put in the order year, month,
  // day. "15.06.19" becomes "19-06-15", which fails for want of a four-digit year.
  expect(dates.toISOString(typed, dates.getPlaceholder())).toBe(day);
});

test("screens format in the traveller's culture, also without asking for it", () => {
  expect(formatDate('2030-06-03')).toBe('3 June 2030');
  expect(formatDate('2030-06-03', 'MMM Do', false)).toBe('Jun 3rd');
  expect([formatNumber(1234.5, 2), formatNumber(1234.4)]).toEqual(['1,234.50', '1,234']);
  // Numbers follow the change at once, but `dateFormatter` takes its language as its module loads,
  // hence the isolated modules in the next test.
  inCulture('de-DE');
  expect(formatNumber(1234.5, 2)).toBe('1.234,50');
});

test('a German reads dates in German', () => {
  // The language is chosen once, as the app starts.
  jest.isolateModules(() => {
    // This must run before `format` is required, and within the same isolated registry, or the
    // dates would keep the earlier culture.
    require('./testing/inCulture').inCulture('de-DE');
    expect(require('./format').formatDate('2030-06-03')).toBe('3. Juni 2030');
  });
});

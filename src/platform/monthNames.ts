import type { Dayjs } from 'dayjs';

/** The date library's two forms of the months' names: "červen 2030" and, after a day, "3. června". */
interface InflectedNames {
  s: readonly string[];
  f: readonly string[];
}

/** The second form, for languages of which the library has only the first. */
const monthsAfterDay: Readonly<Record<string, string>> = {
  cs: 'ledna února března dubna května června července srpna září října listopadu prosince',
  el: 'Ιανουαρίου Φεβρουαρίου Μαρτίου Απριλίου Μαΐου Ιουνίου Ιουλίου Αυγούστου Σεπτεμβρίου Οκτωβρίου Νοεμβρίου Δεκεμβρίου',
  sk: 'januára februára marca apríla mája júna júla augusta septembra októbra novembra decembra',
};

/** Languages that write months in lower case, though the library doesn't. */
const lowerCased = ['ca', 'ro'];

/** "de juny", "d’abril" */
const afterCatalanDay = (month: string) => (/^[ao]/.test(month) ? `d’${month}` : `de ${month}`);

/**
 * The library itself overlooks two kinds of days: "D.", with a full stop, and the ordinal "Do", which has become a
 * number in the layout by the time the month is chosen.
 */
const choose = (names: readonly string[] | InflectedNames) =>
  'f' in names
    ? (date: Dayjs, layout: string) => (/D|\d/.test(layout) ? names.f : names.s)[date.month()]
    : names;

/** The library's data of a language, made to write each month as its place in the date asks for. */
export const withInflectedMonths = <Locale extends { name: string; months: string[]; monthsShort: string[] }>(
  locale: Locale,
) => {
  const spelled = (names: string[]) =>
    lowerCased.includes(locale.name) ? names.map(name => name.toLowerCase()) : names;
  const months = spelled(locale.months);
  const afterDay =
    locale.name === 'ca' ? months.map(afterCatalanDay) : monthsAfterDay[locale.name]?.split(' ');
  return {
    ...locale,
    months: choose(afterDay ? { s: months, f: afterDay } : months),
    monthsShort: choose(spelled(locale.monthsShort)),
  };
};

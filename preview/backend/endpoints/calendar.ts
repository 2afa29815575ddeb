/*
 * Fills the date picker with public holidays and with a price level for each day. Holidays come
 * from a table by country, given once by day and once grouped by month. Prices start from the
 * middle nightly price among a city's hotels, which a seasonal factor scales for each day; that
 * factor alone decides whether a day counts as cheap, moderate or expensive.
 */
import { groupBy } from 'es-toolkit/array';
import { mapValues } from 'es-toolkit/object';
import type { HolidayReply } from '@/services/endpoints/search';
import type { DayPrice, PriceBucket } from '@/store/model/calendar';
import { destinationById } from '../data/destinations';
import { hotelsIn } from '../data/hotels';
import { convert, seasonFactor } from '../data/offers';
import { dateOf, day } from '../dates';
import { get } from '../router';

/**
 * Both ends count: 1 to 2 March gives two days. An end before the start gives none, and so does a
 * missing date, because a length of NaN makes an empty array.
 */
const daysBetween = (start: number, end: number) =>
  Array.from({ length: Math.max(0, Math.floor((end - start) / day) + 1) }, (_, index) => start + index * day);

/** Month and day. */
const holidaysEverywhere = [
  ['01-01', 'New Year’s Day'],
  ['12-25', 'Christmas Day'],
] as const;
const nationalHolidays: Record<string, readonly (readonly [string, string])[]> = {
  PT: [
    ['04-25', 'Freedom Day'],
    ['05-01', 'Labour Day'],
    ['06-10', 'Portugal Day'],
    ['10-05', 'Republic Day'],
  ],
  IT: [
    ['04-25', 'Liberation Day'],
    ['05-01', 'Labour Day'],
    ['06-02', 'Republic Day'],
    ['08-15', 'Ferragosto'],
  ],
  JP: [
    ['02-11', 'Foundation Day'],
    ['04-29', 'Showa Day'],
    ['05-05', 'Children’s Day'],
    ['11-03', 'Culture Day'],
  ],
  GB: [
    ['01-02', 'Second of January'],
    ['11-30', 'Saint Andrew’s Day'],
    ['12-26', 'Boxing Day'],
  ],
  FR: [
    ['05-01', 'Labour Day'],
    ['05-08', 'Victory Day'],
    ['07-14', 'Bastille Day'],
    ['11-11', 'Armistice Day'],
  ],
};

/** This year's and next year's: the calendar reaches a year ahead. */
const holidaysOf = (countryCode: string) => {
  const year = new Date().getUTCFullYear();
  // Without a comparator the pairs are compared as text, and "MM-DD" in front puts them in
  // calendar order.
  const yearly = [...holidaysEverywhere, ...(nationalHolidays[countryCode] ?? [])].toSorted();
  return [year, year + 1].flatMap(of => yearly.map(([date, name]) => ({ date: `${of}-${date}`, name })));
};

export const routes = [
  get('/holidays', ({ query, locale }) => {
    const { city } = destinationById(query.get('entityId') ?? '');
    const holidays = holidaysOf(city?.countryCode ?? '');
    // A bare date parses as midnight UTC, so formatting in a zone west of it would show the day
    // before.
    const shown = new Intl.DateTimeFormat(locale, { day: 'numeric', month: 'short', timeZone: 'UTC' });
    const body: HolidayReply = {
      status: 200,
      data: {
        dayrange: Object.fromEntries(holidays.map(({ date, name }) => [date, name])),
        monthrange: mapValues(
          groupBy(holidays, ({ date }) => `${date.slice(0, 7)}-01`),
          month => month.map(({ date, name }) => ({ date: shown.format(Date.parse(date)), name })),
        ),
      },
    };
    return { body };
  }),

  get('/indicativeprices/:entityId', ({ params, query, currency }) => {
    const prices = hotelsIn(destinationById(params.entityId!).city?.id ?? '')
      .map(({ nightlyEuros }) => nightlyEuros)
      .toSorted((one, other) => one - other);
    // With an even number of hotels this is the upper of the middle two: index 2 of four. A place
    // without hotels gives undefined, and then no days.
    const usual = prices[Math.floor(prices.length / 2)];
    const days = usual
      ? daysBetween(Date.parse(query.get('startDate') ?? ''), Date.parse(query.get('endDate') ?? ''))
      : [];
    const priced = days.map((dayOfMonth): DayPrice & { factor: number } => {
      const factor = seasonFactor(dateOf(dayOfMonth));
      return { dayOfMonth, medianPrice: convert(usual! * factor, currency), factor };
    });
    // The lower bound is excluded and the upper included, so a factor of exactly 1 is cheap and
    // 1.2 is moderate. `factor` is dropped again, as the app expects only day and price.
    const within = (low: number, high: number) =>
      priced
        .filter(({ factor }) => factor > low && factor <= high)
        .map(({ dayOfMonth, medianPrice }) => ({ dayOfMonth, medianPrice }));
    const body: PriceBucket = {
      cheap: within(0, 1),
      moderate: within(1, 1.2),
      expensive: within(1.2, Number.POSITIVE_INFINITY),
    };
    return { body };
  }),
];

/*
 * Answers the requests that list, save and delete the hotels a traveller has looked at. They share
 * `views`, a list in memory that starts from invented visits and is replaced, not changed in
 * place, by saving and deleting. New views go to the front, and cities and dates are listed in the
 * order of the views.
 */
import { uniqBy } from 'es-toolkit/array';
import { range } from 'es-toolkit/math';
import type { DeleteViewHistoryRequest, SaveViewHistoryRequest } from '@/services/endpoints/viewHistory';
import type { ViewHistoryReply } from '@/store/model/viewHistory';
import { hotelById } from '../data/hotels';
import { dateOf, day, today } from '../dates';
import { del, get, post } from '../router';

interface View {
  hotelId: string;
  /** Milliseconds since the epoch. */
  at: number;
}

const lisbon = '27544008';
const rome = '27539793';

/**
 * A traveller who has looked around before: enough for three pages, one hotel on two days. How many days ago, and
 * which hotels of a city.
 */
const earlier: [daysAgo: number, city: string, hotels: number[]][] = [
  [0, lisbon, [2, 8]],
  [1, lisbon, [1]],
  [1, rome, [4, 9]],
  [6, lisbon, [14, 2, 17]],
  [9, rome, range(10, 27)],
  [23, lisbon, range(20, 41)],
];

/**
 * Index and place are subtracted as milliseconds, so times differ and fall along the list: Rome's
 * hotel 9 from yesterday gets one day, 200 ms and 1 ms. Deleting tells views apart by these times.
 */
let views: View[] = earlier.flatMap(([daysAgo, city, hotels], index) =>
  hotels.map((hotel, place) => ({
    hotelId: `${city}${String(hotel).padStart(3, '0')}`,
    at: Date.now() - daysAgo * day - index * 100 - place,
  })),
);

const dayInWords = (date: string, locale: string) => {
  const daysAgo = Math.round((Date.parse(today()) - Date.parse(date)) / day);
  if (daysAgo < 2) return daysAgo === 0 ? 'Today' : 'Yesterday';
  // A date without a time is parsed as midnight UTC; in a zone west of it, the day before would be
  // named.
  const format = new Intl.DateTimeFormat(locale, {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });
  return format.format(Date.parse(date));
};

const done: ViewHistoryReply = { isOpen: true, status: { code: 200 } };

export const routes = [
  get('/getHotelsViewHistory', ({ locale }) => {
    // Views whose hotel isn't found drop out here, so the cities and hotels below needn't check.
    const known = views.flatMap(view => {
      const hotel = hotelById(view.hotelId);
      return hotel ? [{ view, hotel }] : [];
    });
    const cities = uniqBy(known, ({ hotel }) => hotel.city.id).map(({ hotel }) => hotel.city);
    const dates = [...new Set(views.map(({ at }) => dateOf(at)))];
    const body: ViewHistoryReply = {
      ...done,
      results: {
        filter: {
          cities: cities.map(({ id, name }) => ({ id, text: name })),
          viewDates: dates.map(date => ({ id: date, text: dayInWords(date, locale) })),
        },
        hotels: known.map(({ view, hotel }) => ({
          hotelId: hotel.id,
          city: hotel.city.id,
          viewDate: dateOf(view.at),
          originalViewDate: String(view.at),
        })),
      },
    };
    return { body };
  }),

  post('/saveHotelsViewHistory', ({ body }) => {
    const { hotelId = '' } = body as SaveViewHistoryRequest;
    const view = { hotelId, at: Date.now() };
    // A hotel counts once a day: seen again, it moves to the front with the new time. Its views on
    // other days stay, as with Lisbon's hotel 2, seen today and six days ago.
    views = [
      view,
      ...views.filter(other => other.hotelId !== hotelId || dateOf(other.at) !== dateOf(view.at)),
    ];
    return { body: done };
  }),

  del('/deleteHotelsViewHistory', ({ body }) => {
    const { all, histories = [] } = body as DeleteViewHistoryRequest;
    // `view_date` must be the milliseconds sent as `originalViewDate`, not the day sent as
    // `viewDate`.
    const isDeleted = (view: View) =>
      histories.some(({ hotel_id, view_date }) => hotel_id === view.hotelId && view_date === String(view.at));
    views = all ? [] : views.filter(view => !isDeleted(view));
    return { body: done };
  }),
];

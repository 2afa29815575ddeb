import { uniqBy } from 'es-toolkit/array';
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

/** A traveller who has looked around before, in two cities. Days ago, then the hotel. */
const earlier = [
  [0, '27544008002'],
  [0, '27544008008'],
  [1, '27544008001'],
  [1, '27539793004'],
  [1, '27539793009'],
  [6, '27544008014'],
] as const;

let views: View[] = earlier.map(([daysAgo, hotelId], index) => ({
  hotelId,
  at: Date.now() - daysAgo * day - index,
}));

const dayInWords = (date: string, locale: string) => {
  const daysAgo = Math.round((Date.parse(today()) - Date.parse(date)) / day);
  if (daysAgo < 2) return daysAgo === 0 ? 'Today' : 'Yesterday';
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
    views = [
      view,
      ...views.filter(other => other.hotelId !== hotelId || dateOf(other.at) !== dateOf(view.at)),
    ];
    return { body: done };
  }),

  del('/deleteHotelsViewHistory', ({ body }) => {
    const { all, histories = [] } = body as DeleteViewHistoryRequest;
    const isDeleted = (view: View) =>
      histories.some(({ hotel_id, view_date }) => hotel_id === view.hotelId && view_date === String(view.at));
    views = all ? [] : views.filter(view => !isDeleted(view));
    return { body: done };
  }),
];

/*
 * Checks the hotel details reducer: what a failure leaves behind, and how scroll anchors are
 * gathered and dropped.
 */
import {
  clearHotelError,
  clearHotelScrollAnchors,
  setHotel,
  setHotelError,
  setHotelScrollAnchor,
  setHotelScrollRef,
} from '../actions/hotel';
import { type HotelStaticState, hotelStatic } from './hotelStatic';

/**
 * Folds the actions from `undefined`, so the first one meets the initial state. Give at least one
 * action, or the result is undefined in spite of the `!`.
 */
const after = (...actions: Parameters<typeof hotelStatic>[1][]) =>
  actions.reduce<HotelStaticState | undefined>(hotelStatic, undefined)!;

test('a failure ends the loading for good and keeps the content', () => {
  const hotel = { general: { name: 'Sea View' } };
  // The message outlives the recovery; only `error` tells whether the failure still stands.
  expect(after(setHotel(hotel), setHotelError('down'), clearHotelError())).toMatchObject({
    hotel,
    error: false,
    errorMessage: 'down',
    finishedLoading: true,
  });
});

test('anchors gather one by one and go together with the scrolling view', () => {
  const view = { measure: jest.fn() };
  // Each action brings one anchor, and merging keeps the earlier ones.
  const marked = after(
    setHotelScrollRef({ scrollTo: jest.fn() }),
    setHotelScrollAnchor({ seeRates: view }),
    setHotelScrollAnchor({ location: view }),
  );
  expect(marked.scrollAnchors).toEqual({ seeRates: view, location: view });
  expect(hotelStatic(marked, clearHotelScrollAnchors())).toMatchObject({
    scrollRef: null,
    scrollAnchors: {},
  });
});

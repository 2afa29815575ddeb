/*
 * Checks how the values a page is opened with become the state it starts from. The rows of the
 * table pair one opening with the exact query it should give, and a shared body runs the
 * transformer and compares nothing but that query. The last test covers the rest of the result:
 * what stays at the top level and what moves into `prevState`. Missing or impossible dates fall
 * back to tonight, so the clock has to stand still for the expected days to hold.
 */
import type { HotelDetailsOpening } from '@/app/payloads';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { deeplinkPropsTransformer } from './deeplinkPropsTransformer';

// Months count from zero: 5 is June, which makes `tonight` the night from 2030-06-01 to
// 2030-06-02.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * These days lie before the frozen one. A row that expects them back shows that a stay handed over
 * alone isn't moved to today.
 */
const opened = { hotelId: '7', checkinDate: '2030-01-05', checkoutDate: '2030-01-09', rooms: 2 };
const tonight = { checkinDate: '2030-06-01', checkoutDate: '2030-06-02' };
const june = { checkinDate: '2030-06-12', checkoutDate: '2030-06-14' };

// `as never` lets a row pass values that the types rule out. In the last row `rooms: '1'` names a
// stay, so tonight replaces the January days, while hotel 7 is kept because the link names none.
// With '-1' and '9999' both counts are dropped, no stay is named, and `opened` survives whole.
test.each<[string, HotelDetailsOpening, QueryParameters]>([
  ['names only a hotel', { hotelid: '1' }, { hotelId: '1', ...tonight }],
  [
    'names a stay',
    { hotelid: '1', checkindate: '2030-06-12', checkoutdate: '2030-06-14', guests: '3', rooms: '2' },
    { hotelId: '1', ...june, adults: '3', rooms: '2' },
  ],
  [
    'comes from the share sheet of iOS',
    { hotelid: '1', checkindate: '2030-06-12', checkoutdate: '2030-06-14', childrenages: '4,7' },
    { hotelId: '1', ...june, childrenAges: '4,7' },
  ],
  [
    'has the children’s ages as a list',
    { hotelid: '1', childrenages: [4, 7] as never },
    { hotelId: '1', ...tonight, childrenAges: '4,7' },
  ],
  [
    'has a baby’s age as a number',
    { hotelid: '1', childrenAges: 0 as never },
    { hotelId: '1', ...tonight, childrenAges: '0' },
  ],
  [
    'hands over a child’s age as a number',
    { prevState: { queryParameters: { ...opened, childrenAges: 5 as never } } },
    { ...opened, childrenAges: '5' },
  ],
  [
    'has the ids as numbers',
    { hotelid: 1 as never, entityId: 2 as never },
    { hotelId: '1', ...tonight, entityId: '2' },
  ],
  ['hands over null', { hotelid: '1', prevState: null as never }, { hotelId: '1', ...tonight }],
  [
    'hands over null for its query',
    { hotelid: '1', prevState: { queryParameters: null as never } },
    { hotelId: '1', ...tonight },
  ],
  [
    'ends before it begins',
    { hotelid: '1', checkindate: '2030-06-12', checkoutdate: '2030-06-12' },
    { hotelId: '1', checkinDate: '2030-06-12', checkoutDate: '2030-06-13' },
  ],
  ['names no real day', { hotelid: '1', checkindate: '2030-13-01' }, { hotelId: '1', ...tonight }],
  [
    'has both spellings',
    { hotelid: '1', hotelId: '2', pricerepresentation: 'total', priceRepresentation: 'x' },
    { hotelId: '1', ...tonight, priceRepresentation: 'total' },
  ],
  ['only hands a stay over, even a past one', { prevState: { queryParameters: opened } }, opened],
  ['has no real numbers', { hotelid: '1', guests: 'two', rooms: '0' }, { hotelId: '1', ...tonight }],
  [
    'has only numbers that can’t be',
    { guests: '-1', rooms: '9999', prevState: { queryParameters: opened } },
    opened,
  ],
  [
    'adds to what is handed over',
    { rooms: '1', entityId: '9', prevState: { queryParameters: opened } },
    { hotelId: '7', ...tonight, rooms: '1', entityId: '9' },
  ],
])('an opening that %s', (_, opening, expected) => {
  // The transformer also writes keys whose value is undefined. `toEqual` takes those as absent,
  // which a strict comparison wouldn't.
  expect(deeplinkPropsTransformer(opening).prevState.queryParameters).toEqual(expected);
});

test('what isn’t about the hotel passes through; what is goes into the first state', () => {
  const prevState = {
    hasCoupon: true,
    dayViewPrice: 90,
    appState: { closedAt: 5, navigationStartTimestamp: 6 },
  };
  // The link's price of 80 beats the 90 handed over. `appState` is built anew with its timestamp
  // alone, so `closedAt` is gone, and without a hotel or stay the query gets no dates.
  expect(deeplinkPropsTransformer({ moduleUUID: 'u', searchId: 's', dayViewPrice: 80, prevState })).toEqual({
    moduleUUID: 'u',
    prevState: {
      hasCoupon: true,
      searchId: 's',
      dayViewPrice: 80,
      appState: { navigationStartTimestamp: 6 },
      queryParameters: {},
    },
  });
});

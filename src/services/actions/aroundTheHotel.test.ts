/*
 * Sends one query through a stubbed client and compares the request that reaches it, in which
 * `checkinDate` and `checkoutDate` have become `checkin` and `checkout`.
 */
import { culture } from '@/testing/samples';
import { answering, createStoreWithClient } from '../testing';
import { fetchSimilarHotels } from './aroundTheHotel';

test.each([
  ['a family', '3,8', { childrenAges: '3,8' }],
  ['adults alone', '', {}],
])('similar hotels are priced for %s', async (_, childrenAges, named) => {
  const getSimilarHotels = answering([]);
  const stay = { checkinDate: '2030-06-12', checkoutDate: '2030-06-14', adults: 2, rooms: 1, childrenAges };
  const store = createStoreWithClient({}, { getSimilarHotels });
  await store.dispatch(fetchSimilarHotels({ ...culture, ...stay, hotelId: '7', filters: '' }));
  // A strict comparison tells a missing key from an undefined one: for adults alone `childrenAges`
  // must not be there at all.
  expect(getSimilarHotels.mock.calls[0]?.[0]).toStrictEqual({
    ...culture,
    hotelId: '7',
    adults: 2,
    rooms: 1,
    checkin: '2030-06-12',
    checkout: '2030-06-14',
    cugSegments: '',
    filters: '',
    ...named,
  });
});

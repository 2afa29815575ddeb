/*
 * Checks how hotel content and pages of hotels get into the store, using fake clients that count
 * their calls. For a single hotel it matters that a store asks once and keeps no half position.
 * For several hotels the tests drive the polling with fake timers, from the first reply until the
 * prices are complete or the screen's canceller stops it.
 */
import { getHotelCoordinates } from '@/store/selectors/hotelContent';
import { culture } from '@/testing/samples';
import { RequestCanceller } from '../RequestCanceller';
import { answering, createStoreWithClient, failing } from '../testing';
import { getHotel, getMultiHotels } from './hotel';

// In the failed case the first dispatch sets the error and marks loading as finished. The second
// takes the error back and then stops, because finished content is not needed again.
test.each([
  ['loaded', answering({ general: {} })],
  ['failed', failing()],
])('a hotel that has %s is not asked for again; an error is taken back', async (_, getDetailHotel) => {
  const store = createStoreWithClient({}, { getDetailHotel });
  await store.dispatch(getHotel({ ...culture, hotelId: '1' }));
  await store.dispatch(getHotel({ ...culture, hotelId: '1' }));
  expect(getDetailHotel).toHaveBeenCalledTimes(1);
  expect(store.getState().hotelStatic.error).toBe(false);
});

// A latitude without a longitude is dropped while loading, yet the hotel itself is kept.
test.each([
  ['a place', true, { latitude: 38.7, longitude: -9.1 }],
  ['half a place', false, { latitude: 38.7 }],
])('a hotel with %s is on a map: %s', async (_, isOnMap, coordinates) => {
  const store = createStoreWithClient({}, { getDetailHotel: answering({ location: { coordinates } }) });
  await store.dispatch(getHotel({ ...culture, hotelId: '1' }));
  expect(Boolean(getHotelCoordinates(store.getState()))).toBe(isOnMap);
});

describe('several hotels', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const replyOf = (status: string) => ({
    hotels: [{ hotelId: '1' }],
    nightsForPrice: '',
    meta: { status, searchId: '', offers: 0, requestId: '' },
  });

  test('are asked for once a second until the back end has all prices', async () => {
    // The fourth reply is a spare: polling that went on after the first COMPLETED would use it and
    // show up as an extra call.
    const replies = ['PENDING', 'PENDING', 'COMPLETED', 'COMPLETED'].map(replyOf);
    const getMultiHotelsOfClient = jest.fn(async () => ({
      data: replies.shift(),
      headers: { 'x-gateway-servedby': 'gateway-7' },
    }));
    const store = createStoreWithClient({}, { getMultiHotels: getMultiHotelsOfClient });
    const request = { ...culture, hotelId: '1' };
    await store.dispatch(getMultiHotels(request));
    // One millisecond short of the pause, so the second request must not have gone out yet.
    await jest.advanceTimersByTimeAsync(999);
    expect(getMultiHotelsOfClient).toHaveBeenCalledTimes(1);

    await jest.advanceTimersByTimeAsync(10_000);
    // The header of each reply names the gateway, and the next request has to pass it on.
    const served = expect.objectContaining({ host: 'gateway-7' });
    expect(getMultiHotelsOfClient.mock.calls.slice(1)).toEqual([
      [request, '', served, undefined],
      [request, '', served, undefined],
    ]);
    // The replies give the hotel no status of its own; the store puts that of the reply on it.
    expect(store.getState().multiHotels.result.hotels).toEqual([{ hotelId: '1', status: 'COMPLETED' }]);
  });

  test('are there, also where the answer doesn’t say how it stands', async () => {
    const answer = answering({ ...replyOf('COMPLETED'), meta: undefined });
    const store = createStoreWithClient({}, { getMultiHotels: answer });
    await store.dispatch(getMultiHotels({ ...culture, hotelId: '1' }));
    expect(store.getState().multiHotels).toMatchObject({
      error: false,
      result: { hotels: [{ hotelId: '1' }] },
    });
  });

  test('are no longer asked for when their screen has closed', async () => {
    const getMultiHotelsOfClient = answering(replyOf('PENDING'));
    const store = createStoreWithClient({}, { getMultiHotels: getMultiHotelsOfClient });
    const canceller = new RequestCanceller();
    await store.dispatch(getMultiHotels({ ...culture, hotelId: '1' }, canceller));
    // The timer set by the first reply still fires, but `load` returns at once for a cancelled
    // canceller.
    canceller.cancel();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(getMultiHotelsOfClient).toHaveBeenCalledTimes(1);
  });
});

/*
 * Checks what the two loads behind the calendar, indicative prices and holidays, leave in the
 * store. For prices it also checks the event that the host is told of, and that a late reply for a
 * place no longer chosen is ignored.
 */
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { culture } from '@/testing/samples';
import { answering, createStoreWithClient, failing, waiting } from '../testing';
import { getHolidays, getIndicativePricing } from './calendarPrices';

const range = { startDate: '2030-06-03', endDate: '2030-11-30' };
const priceBucket = { cheap: [{ dayOfMonth: 1, medianPrice: 40 }] };
/**
 * Prices from an earlier load: where a row expects an empty bucket, they must have been removed.
 */
const held = { indiciativePricing: { priceBucket: { expensive: [] } } };

describe('indicative prices', () => {
  // The last column holds the `result` of each expected event, and its length is also the number
  // of requests expected. An empty place is still asked for; with null there is neither a request
  // nor an event, yet the old prices go.
  test.each([
    ['loaded', '7', answering(priceBucket), priceBucket, ['success']],
    ['failed', '7', failing('Lost'), {}, [{ name: 'Error', message: 'Lost' }]],
    ['an empty place', '', answering(priceBucket), priceBucket, ['success']],
    ['no place', null, answering(priceBucket), {}, []],
  ])('%s', async (_, entityId, getIndiciativePricingForLocation, expected, results) => {
    const events = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
    const store = createStoreWithClient(held, { getIndiciativePricingForLocation });
    await store.dispatch(getIndicativePricing({ ...culture, ...range, entityId }));
    expect(store.getState().indiciativePricing.priceBucket).toEqual(expected);
    expect(events.mock.calls).toEqual(
      results.map(result => [
        'Hotels_DayView_Indicative_Prices_Loaded',
        { ...range, entityId, currency: 'GBP', market: 'UK', result },
      ]),
    );
    expect(getIndiciativePricingForLocation).toHaveBeenCalledTimes(results.length);
  });

  // The second call names no place and ends at once, but it still makes the first one outdated.
  // The reply is held back until then, so storing it would show in the bucket.
  test('of a place that the traveller has left are dropped', async () => {
    const { call, answer } = waiting();
    const store = createStoreWithClient({}, { getIndiciativePricingForLocation: call });
    const loading = store.dispatch(getIndicativePricing({ ...culture, ...range, entityId: '7' }));
    await store.dispatch(getIndicativePricing({ ...culture, ...range }));
    answer(priceBucket);
    await loading;
    expect(store.getState().indiciativePricing.priceBucket).toEqual({});
  });
});

const data = { dayrange: { '2030-08-26': {} }, monthrange: {} };
const none = { dayrange: {}, monthrange: {} };

// The status is read from the body: 204 counts as success, while 404 is an error that keeps the
// message sent with it. A failure without a message gets a fixed text.
test.each([
  ['status 204', answering({ status: 204, data }), { error: false, data }],
  [
    'status 404',
    answering({ status: 404, message: 'Unknown market' }),
    { error: true, errorMessage: 'Unknown market', data: none },
  ],
  ['a failure', failing('Lost'), { error: true, errorMessage: 'Lost', data: none }],
  ['a failure without a message', failing(), { error: true, errorMessage: 'Unknown Exception', data: none }],
])('holidays after %s', async (_, getHoliday, expected) => {
  // Starts from an old error, so the row that succeeds shows that it is cleared.
  const store = createStoreWithClient(
    { holidays: { error: true, errorMessage: 'Old', finishedLoading: true } },
    { getHoliday },
  );
  await store.dispatch(getHolidays({ ...culture, entityId: '7' }));
  expect(store.getState().holidays).toMatchObject({ ...expected, finishedLoading: true });
});

/*
 * Checks the discount loader against a store with a fake client: its mark while loading, and what
 * stays after a failure.
 */
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { culture } from '@/testing/samples';
import { createStoreWithClient, failing, waiting } from '../testing';
import { fetchCreateDiscount } from './discount';

const request = { ...culture, campaignId: 'c', bookingDate: '2030-06-03' };

test('a discount is unfinished only while it loads', async () => {
  const { call, answer } = waiting();
  const store = createStoreWithClient({}, { createDiscount: call });
  const loading = store.dispatch(fetchCreateDiscount(request));
  expect(store.getState().createDiscount.isFinished).toBe(false);
  // Until this answer the request stays open, so the expectation above sees the store in the
  // middle of loading.
  answer({ id: 1 });
  await loading;
  expect(store.getState().createDiscount).toMatchObject({ isFinished: true, results: { id: 1 } });
});

test('a failure leaves no discount and never keeps the search waiting, even if it can not be reported', async () => {
  // The loader reports before it returns the step that empties the discount, so an error escaping
  // from the report would leave the old one in place.
  const report = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation(() => {
    throw new Error('Full');
  });
  const store = createStoreWithClient(
    { createDiscount: { results: { id: 1 } } },
    { createDiscount: failing('Lost') },
  );
  await store.dispatch(fetchCreateDiscount(request));
  expect(store.getState().createDiscount).toEqual({ isFinished: true, results: {}, error: false });
  expect(report.mock.calls).toEqual([
    ['Create_Discount_RequestFailed', { error: '{"name":"Error","message":"Lost"}' }],
  ]);
});

/*
 * Dispatches thunks against a client with canned replies, to check that a reply without usable
 * content ends as a finished error in the store. For hotel details and prices it also checks under
 * which name monitoring is told.
 */
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { culture } from '@/testing/samples';
import { answering, createStoreWithClient } from '../testing';
import { fetchCheckoutInfo } from './checkout';
import { getHotel } from './hotel';
import { getPrices } from './prices';

const request = { ...culture, hotelId: '27544008001' };

test.each([
  ['getHotel', getHotel(request), 'hotelStatic'],
  ['getPrices', getPrices(request), 'hotelPrices'],
] as const)(
  '%s, answered with a code alone, has failed; monitoring hears its name',
  async (name, action, slice) => {
    const report = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicErrorEvents');
    const answer = answering({ code: 404, message: 'Not found' });
    const store = createStoreWithClient({}, { getDetailHotel: answer, getPrices: answer });
    await store.dispatch(action);
    expect(store.getState()[slice]).toMatchObject({ error: true, finishedLoading: true });
    // The fourth argument of the bridge call is the name. The list must hold exactly one, so a
    // double report fails, and so would calls left over from the row before.
    expect(report.mock.calls.map(([, , , component]) => component)).toEqual([name]);
  },
);

// The middle row does have a step, but one without fields: counting steps isn't enough to accept a
// checkout.
test.each([
  ['no steps', { steps: [] }],
  ['a step without fields', { steps: [{ spec: { label: 'Your details' } }] }],
  ['a code alone', { code: 404, message: 'Not found' }],
])('a checkout that comes with %s has failed', async (_, reply) => {
  const store = createStoreWithClient({}, { getCheckoutInfo: answering(reply) });
  await store.dispatch(fetchCheckoutInfo());
  expect(store.getState().checkoutData).toMatchObject({ error: true, finishedLoading: true });
});

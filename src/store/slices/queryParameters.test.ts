/*
 * Checks how the reducer treats stays around the current night, with the clock held at 23:30 local
 * time on the last day of 2030. Both the new state and the dispatched record are compared, because
 * the reducer writes into that record.
 */
import { setQueryParameters } from '../actions/common';
import { type QueryParameters, queryParameters } from './queryParameters';

beforeEach(() => {
  // Late in the evening: the same moment is another day in UTC for half of the world.
  jest.useFakeTimers({ now: new Date(2030, 11, 31, 23, 30) });
});
afterEach(() => {
  // Puts the real clock back, so that the fixed one does not outlast a test.
  jest.useRealTimers();
});

test.each<[string, QueryParameters, QueryParameters]>([
  [
    'a past check-in becomes tonight, whatever the check-out was',
    { checkinDate: '2030-12-30', checkoutDate: '2031-01-05' },
    { checkinDate: '2030-12-31', checkoutDate: '2031-01-01' },
  ],
  [
    'tonight stays',
    { checkinDate: '2030-12-31', checkoutDate: '2031-01-05' },
    { checkinDate: '2030-12-31', checkoutDate: '2031-01-05' },
  ],
  ['a past check-out alone stays', { checkoutDate: '2030-01-01' }, { checkoutDate: '2030-01-01' }],
  [
    'an unreadable check-in stays',
    { checkinDate: 'soon', checkoutDate: '2030-01-01' },
    { checkinDate: 'soon', checkoutDate: '2030-01-01' },
  ],
])('%s, in the slice and in the sender’s own record', (_, params, expected) => {
  // The action brings only dates, so the hotel and the adults must survive the merge.
  const state = queryParameters({ hotelId: '1', adults: 2 }, setQueryParameters(params));
  expect(state).toEqual({ hotelId: '1', adults: 2, ...expected });
  expect(params).toEqual(expected);
});

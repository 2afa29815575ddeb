/*
 * Checks how a booking's result is read: viewOf for the view to show, failureOf for the reason to
 * go back. The statuses are written out as plain strings, so the values behind the constants are
 * checked as well.
 */
import type { BookingResult } from '@/store/slices/booking';
import { failureOf, viewOf } from './bookingOutcomes';

const paymentAuthChallenge = { type: '3DS_CHALLENGE', url: 'https://bank.example/' };

// The last two columns are the view during the wait and after it. An accepted or confirmed booking
// is held back until the wait ends, whereas a failure or the bank's question shows at once.
test.each<[string, BookingResult, string, string]>([
  ['no word yet', {}, 'pending', 'unconfirmed'],
  ['an empty word', { status: '' as never }, 'pending', 'unconfirmed'],
  ['on its way', { status: 'PENDING' }, 'pending', 'unconfirmed'],
  ['accepted', { status: 'ACCEPTED' }, 'pending', 'accepted'],
  ['confirmed', { status: 'CONFIRMED' }, 'pending', 'confirmed'],
  ['not known', { status: 'UNCONFIRMED' }, 'unconfirmed', 'unconfirmed'],
  ['the bank’s question', { status: '3DSECURE', paymentAuthChallenge }, 'challenge', 'challenge'],
  ['a question without its page', { status: '3DSECURE' }, 'error', 'error'],
  ['failed', { status: 'FAILED' }, 'bookedWith', 'bookedWith'],
  ['a word that nobody here knows', { status: 'ON HOLD' as never }, 'error', 'error'],
])('%s: what is shown during the wait, and after it', (_, result, during, after) => {
  expect([viewOf(result, false), viewOf(result, true)]).toEqual([during, after]);
});

// The same error means different things under different statuses: UNAVAILABLE counts only with
// INVALID, PARTNER_MISCONFIGURATION only with FAILED. An error beside PENDING is no failure yet.
test.each<[BookingResult, string | undefined]>([
  [{ status: 'PENDING', error: 'PAYMENT_FAILURE' }, undefined],
  [{ status: 'PRICE CHANGE', error: 'PRICE_INCREASED' }, 'priceChanged'],
  [{ status: 'INVALID', error: 'UNAVAILABLE' }, 'unavailable'],
  [{ status: 'FAILED', error: 'UNAVAILABLE' }, 'other'],
  [{ status: 'FAILED', error: 'PARTNER_MISCONFIGURATION' }, 'unavailable'],
  [{ status: 'INVALID', error: 'PARTNER_MISCONFIGURATION' }, 'other'],
  [{ status: 'INVALID', error: 'PAYMENT_FAILURE' }, 'cardRefused'],
  [{ status: 'FAILED' }, 'other'],
])('%p fails as %s', (result, expected) => {
  expect(failureOf(result)).toBe(expected);
});

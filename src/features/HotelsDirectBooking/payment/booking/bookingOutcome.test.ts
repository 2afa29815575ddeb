/*
 * Feeds made-up failures to `handleBookingError` in a fresh store and compares the result stored
 * there. The failures differ in their status and in where they carry the mark of the card
 * processor or of the payment session, since these together decide between a refused card and a
 * failed booking.
 */
import { createTestStore } from '@/store/testing';
import { getPaymentErrorReasonType } from '../paymentErrorReason';
import { handleBookingError } from './bookingOutcome';

/**
 * Without BRAINTREE_ERROR, the failure has a status but doesn't count as the card processor's.
 */
const refused = (status: number, BRAINTREE_ERROR?: boolean, errorReason?: string) =>
  Object.assign(new Error('refused'), {
    response: { status, data: { data: { BRAINTREE_ERROR, errorReason } } },
  });
/**
 * The mark sits on the response itself, beside the status, and not in its data.
 */
const bySession = (status: number) =>
  Object.assign(new Error('refused'), {
    response: { status, UNIFIED_PAYMENT_ERROR: 'unified_payment_error' },
  });

/**
 * Leaving out `wasSubmitted` passes undefined, so the default of `handleBookingError` applies:
 * submitted.
 */
const after = (failure: unknown, wasSubmitted?: boolean) => {
  const store = createTestStore({
    checkoutData: {
      data: {
        steps: [],
        paymentErrorReasons: { ERROR: { key: 'Sorry', display_option: 'LOCAL_ERROR_BOX' } },
      },
    },
  });
  handleBookingError(store.dispatch, store.getState, failure, wasSubmitted);
  return store.getState();
};

const payment = (errorReason: string) => ({ status: 'INVALID', error: 'PAYMENT_FAILURE', errorReason });
const failed = { status: 'FAILED', error: 'refused', errorReason: 'refused' };

// The same status can end differently: a bare 400 is a failure, from the card processor a rejected
// payment, from the payment session a matter for the card's issuer.
test.each<[string, unknown, object]>([
  ['422 of the card processor', refused(422, true, 'CVV_WRONG'), payment('CVV_WRONG')],
  ['404 of the card processor', refused(404, true), payment('ERROR')],
  ['400 of the card processor', refused(400, true, 'CVV_WRONG'), payment('PAYMENT_REJECTED')],
  ['409', refused(409), payment('PAYMENT_REJECTED')],
  ['422', refused(422), payment('PAYMENT_REJECTED')],
  ['400 of the payment session', bySession(400), payment('REFER_TO_CARD_ISSUER')],
  ['502 of the payment session', bySession(502), failed],
  ['400', refused(400), failed],
  ['404', refused(404), failed],
  ['429', refused(429), { ...failed, status: 'UNCONFIRMED' }],
  ['an error without a message', new Error(), { status: 'FAILED', error: 'unknownException' }],
  [
    'a fraud check',
    new Error('fraudDetection: no'),
    { status: 'FAILED', error: 'FRAUD_DETECTION_TOKEN_FAILURE', errorReason: 'fraudDetection: no' },
  ],
])('%s is stored as its kind', (_, failure, result) => {
  expect(after(failure).booking).toMatchObject({ bookingError: true, result });
});

test('too many requests before the booking went out: nothing was booked', () => {
  expect(after(refused(429), false).booking.result.status).toBe('FAILED');
});

test('a refusal without a reason is told where the partner tells its own', () => {
  // PAYMENT_REJECTED is not among the partner's reasons above, so the text is our own, shown where
  // the partner's ERROR would be.
  const state = after(refused(409));
  expect(getPaymentErrorReasonType(state)).toEqual({
    display_option: 'LOCAL_ERROR_BOX',
    key: 'Your payment didn’t go through. Please try again or use another card.',
  });
  // The same object for a copied state, so a component that selects it has no cause to render
  // again.
  expect(getPaymentErrorReasonType(state)).toBe(getPaymentErrorReasonType({ ...state }));
  // Every plain object inherits a property called "constructor", so a careless lookup by reason
  // would find a function here.
  expect(getPaymentErrorReasonType(after(new Error('constructor')))).toEqual({});
});

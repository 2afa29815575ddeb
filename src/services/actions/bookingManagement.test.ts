/*
 * Runs the booking thunks against a client that has a single operation with a fixed reply, and
 * reads the outcome from the store. A request can be refused in two ways, by the status inside the
 * reply or by the data of a reply that went well, and both are covered. So are replies that can't
 * be understood, and the refund details that arrive with a booking.
 */
import { pick } from 'es-toolkit/object/pick';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { createTestStore } from '@/store/testing';
import { culture } from '@/testing/samples';
import type { HotelsClient } from '../createHotelsClient';
import { bookingCancel, bookingEmail, getBookingDetailsV2, tellsRefusal } from './bookingManagement';

const booking = { ...culture, quorvelBookingId: 'eu-west-1:1', websiteId: 'd_sl', bookingReference: 'SL-1' };
const email = {
  ...culture,
  emailType: 'Email_Hotel_Voucher',
  websiteId: '',
  orderID: '',
  recipientEmail: '',
};

/**
 * `data` is the whole body of the reply, so a `status` inside it is what the body says, not the
 * status of the HTTP response.
 */
const storeAnswering = (operation: keyof HotelsClient, data: unknown) =>
  createTestStore({}, { hotelsClient: { [operation]: async () => ({ data, headers: {} }) } as never });

const cancelled = { cancelStatus: 'success', description: '', supportWebAddress: 'https://a.example/' };
const kept = { ...cancelled, cancelStatus: 'failure' };

// The error message of a refusal is the status as text, hence "200" for a reply that went well but
// whose booking was kept. In the last row the reply's data is not stored: its "success" must not
// show up in the state.
test.each<[string, unknown, { error: boolean; errorMessage?: string; cancelStatus: string }]>([
  ['done', { status: 200, data: cancelled }, { error: false, cancelStatus: 'success' }],
  ['done, without a status', { data: cancelled }, { error: false, cancelStatus: 'success' }],
  ['refused', { status: 200, data: kept }, { error: true, errorMessage: '200', cancelStatus: 'failure' }],
  [
    'refused by the status, whatever the rest says',
    { status: 500, data: cancelled },
    { error: true, errorMessage: '500', cancelStatus: 'failure' },
  ],
])('a cancellation is %s', async (_, reply, expected) => {
  const store = storeAnswering('cancelBooking', reply);
  await store.dispatch(bookingCancel(booking));
  const { data, ...state } = store.getState().bookingCancelInfo;
  expect({ ...state, ...data }).toMatchObject(expected);
});

// With a good status and no `data` the thunk throws, and the message of that error is no number,
// which is how `tellsRefusal` knows it from a refusal.
test('a reply that doesn’t say what became of the booking counts as a lost request', async () => {
  const store = storeAnswering('cancelBooking', { status: 200 });
  await store.dispatch(bookingCancel(booking));
  const { error, errorMessage } = store.getState().bookingCancelInfo;
  expect([error, tellsRefusal(errorMessage)]).toEqual([true, false]);
});

// The comparison minds the case: only "Success" will do here, while a cancellation is done with
// "success". The status is stored even when the e-mail failed.
test.each([
  ['Success', false],
  ['success', true],
  ['Fail', true],
])('an e-mail whose status is “%s”: failed is %s', async (sendEmailStatus, error) => {
  const store = storeAnswering('bookingEmail', { status: 200, data: { sendEmailStatus } });
  await store.dispatch(bookingEmail(email));
  expect(store.getState().bookingEmailResult).toMatchObject({ error, data: { sendEmailStatus } });
});

test('a booking brings its refund along, or clears what an earlier one left', async () => {
  const refundDetails = { refundSteps: [{ refundStatus: 'On its way', stepStatus: 'finished' }] };
  const refundAfter = async (data: object) => {
    const store = storeAnswering('getBookingDetailsV2', data);
    // Leaves an error behind first, so that both calls show it being cleared, with refund details
    // and without.
    store.dispatch({ type: 'REFUNDSTATUS_ERROR_SET', errorMessage: 'Lost' });
    await store.dispatch(getBookingDetailsV2(booking));
    return pick(store.getState().refundStatus, ['results', 'error']);
  };
  expect(await refundAfter({ cancellationInfo: { refundDetails } })).toEqual({
    results: refundDetails,
    error: false,
  });
  expect(await refundAfter({ hotelInfo: {} })).toEqual({ results: {}, error: false });
});

// One known part is enough for a reply to count as a booking; what it lacks is filled in as empty.
// A reply with none of the parts is an error and is reported once.
test.each([
  ['a code alone', { code: 404 }, true],
  ['a part of a booking', { bookingInfo: {} }, false],
])('details that hold %s; monitoring hears of those that are no booking', async (_, reply, error) => {
  const report = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicErrorEvents');
  const store = storeAnswering('getBookingDetailsV2', reply);
  await store.dispatch(getBookingDetailsV2(booking));
  expect(store.getState().bookingDetailV2).toMatchObject({ error, finishedLoading: true });
  expect(report).toHaveBeenCalledTimes(error ? 1 : 0);
});

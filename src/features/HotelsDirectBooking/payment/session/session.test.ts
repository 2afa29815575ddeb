/*
 * Runs the opening of a booking and the sending of its card against a fake client. The opening
 * tests dispatch the real thunk on a store and read the resulting state, also when two openings
 * overlap and their answers arrive in the wrong order. The card tests call `executeUpdate`
 * directly and look at the number of tries, the mark on a failure and the card that is described
 * in the request.
 */
import { waitFor } from '@testing-library/react-native';
import type { HotelsClient } from '@/services/createHotelsClient';
import { getGatewayServedbyFromBooking, regionGatewayHosts } from '@/services/endpoints/regionGatewayHosts';
import { answering, createStoreWithClient, failing, waiting } from '@/services/testing';
import type { StoredCard } from '@/store/model/cards';
import { stateOf } from '@/store/testing';
import { executeUpdate } from './executeUpdate';
import { initialUnifiedPayment } from './initialUnifiedPayment';

/**
 * The real function, so the gateway in the state is derived from the region at the start of `id`.
 */
const bffBookingsApi = { getGatewayServedbyFromBooking };
const session = (sessionToken: string) => answering({ sessionToken });
const id = 'ap-southeast-1:7';

/**
 * Runs one whole opening. Failures don't reject here: the thunk catches them and leaves their
 * message in the state.
 */
const open = async (calls: Partial<Record<keyof HotelsClient, unknown>>) => {
  const store = createStoreWithClient({}, { bffBookingsApi, ...calls });
  await store.dispatch(initialUnifiedPayment());
  const { bookingIdResponse, sessionToken, booking } = store.getState();
  return { bookingIdResponse, sessionToken, error: booking.bookingInitialError };
};

test('an opened booking knows its gateway and has a session', async () => {
  jest.replaceProperty(regionGatewayHosts, 'ap-southeast-1', 'south-host');
  const reply = { id, authorization: 'a' };
  // The reply is kept whole under `data`, including fields that the opening itself doesn't read.
  expect(await open({ createBookId: answering(reply), initialUnifiedPayment: session('s') })).toEqual({
    bookingIdResponse: { data: reply, headers: { 'x-gateway-servedby': 'south-host' } },
    sessionToken: 's',
    error: '',
  });
});

// An empty id is turned into an error by the opening itself and takes the same path as a failed
// call. Where the failure has no message, the fallback text of the step that failed is expected,
// which tells the two steps apart.
test.each<[string, object, string]>([
  ['no id', { createBookId: answering({ id: '' }) }, 'booking id is null or undefined.'],
  ['a failure', { createBookId: failing('no way') }, 'no way'],
  ['a failure without a word', { createBookId: failing() }, 'calling create booking id api error'],
  [
    'no session',
    { createBookId: answering({ id }), initialUnifiedPayment: failing() },
    'calling initialUnifiedPayment method error',
  ],
])('an opening with %s is told to the checkout', async (_, calls, error) => {
  expect(await open(calls)).toMatchObject({ error, sessionToken: '' });
});

test('a checkout that was left and opened again keeps to its second booking', async () => {
  const [first, second] = [waiting(), waiting()];
  const createBookId = jest.fn().mockImplementationOnce(first.call).mockImplementationOnce(second.call);
  // The token names its booking, so a session opened for the wrong one would show in the state.
  const initial = jest.fn(async ({ bookingId }) => ({ data: { sessionToken: `session of ${bookingId}` } }));
  const store = createStoreWithClient({}, { bffBookingsApi, createBookId, initialUnifiedPayment: initial });
  // Both openings start before either is answered. The calls go out in this order, so `first`
  // belongs to the opening that is overtaken.
  const openings = [1, 2].map(() => store.dispatch(initialUnifiedPayment()));
  second.answer({ id: 'second' });
  await openings[1];
  // This late reply must neither replace the second id nor lead to a session request.
  first.answer({ id: 'first' });
  await openings[0];
  expect(store.getState()).toMatchObject({
    bookingIdResponse: { data: { id: 'second' } },
    sessionToken: 'session of second',
  });
});

test('the session of a checkout that was left comes too late for the next one', async () => {
  const [first, second] = [waiting(), waiting()];
  const initial = jest.fn().mockImplementationOnce(first.call).mockImplementationOnce(second.call);
  const createBookId = answering({ id });
  const store = createStoreWithClient({}, { bffBookingsApi, createBookId, initialUnifiedPayment: initial });
  const openings = [store.dispatch(initialUnifiedPayment())];
  // The first opening has to be waiting for its session before the second starts. Overtaken any
  // earlier, it would stop after the booking id and never reach the check that this test is about.
  await waitFor(() => expect(initial).toHaveBeenCalled());
  openings.push(store.dispatch(initialUnifiedPayment()));
  second.answer({ sessionToken: 'second' });
  await openings[1];
  first.answer({ sessionToken: 'first' });
  await openings[0];
  expect(store.getState().sessionToken).toBe('second');
});

/**
 * Without a code there is no `response` at all, as when a request gets no reply.
 */
const status = (code?: number) =>
  Object.assign(new Error('no'), code ? { response: { status: code, data: {} } } : {});

// Each row lists the answers in the order of the calls. A second 500 ends the retries, a 503 isn't
// retried, and a failure without a response still gets the mark.
test.each<[string, (Error | object)[], tries: number, outcome: object]>([
  ['502, then an answer', [status(502), { data: {} }], 2, { data: {} }],
  [
    '500 twice',
    [status(500), status(500)],
    2,
    { response: { status: 500, UNIFIED_PAYMENT_ERROR: expect.anything() } },
  ],
  ['503', [status(503)], 1, { response: { status: 503 } }],
  ['no reply', [status()], 1, { response: { UNIFIED_PAYMENT_ERROR: expect.anything() } }],
])('the card goes to the session, which gives %s', async (_, answers, tries, outcome) => {
  const updateUnifiedPayment = jest.fn(async () => {
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const client = { updateUnifiedPayment } as unknown as HotelsClient;
  const sent = executeUpdate(client, stateOf(), { specs: {} }, 'token', { cardNumber: '4' }, 'api');
  // A rejection becomes a plain value here, so one assertion serves both answers and failures.
  expect(await sent.catch(failure => failure)).toMatchObject(outcome);
  expect(updateUnifiedPayment).toHaveBeenCalledTimes(tries);
});

/**
 * The cards differ in what matters: "old" has an address but isn't selected, "new" is selected
 * with an empty one. A "PT" in the request would therefore mean that the wrong card was described.
 */
const cards: StoredCard[] = [
  { token: 'old', cardDetails: { cardNetwork: 'visa' }, billingAddress: { country: 'PT' } },
  {
    token: 'new',
    cardDetails: { cardNetwork: 'MasterCard' },
    billingAddress: {},
    isNew: true,
    selected: true,
  },
];
const typed = { cardTypeCode: 'jcb', billAddress: {}, billCountry: 'GB' };

// "new" stays selected in both rows. Without a stored token in the form, the typed JCB card must
// pay all the same.
test.each<[string, string | undefined, object]>([
  ['the chosen stored card', 'new', { cardNetwork: 'CARDNETWORK_CA' }],
  ['a typed card that is being saved', undefined, { cardNetwork: 'CARDNETWORK_JC' }],
])('%s pays as itself', async (_, storedToken, cardDetails) => {
  const updateUnifiedPayment = answering({});
  const state = stateOf({
    form: { payment: { storedToken } },
    saveAndRetrieveCards: { cardsInfo: { data: { cardDetailsList: cards } } },
  });
  const client = { updateUnifiedPayment } as unknown as HotelsClient;
  await executeUpdate(client, state, { specs: { payment: typed } }, 'token', { cardNumber: '4' }, 'api');
  // The first argument is the request body. "GB" comes from the typed form in both rows, because
  // the address of "new" is empty.
  expect(updateUnifiedPayment.mock.calls[0]![0]).toMatchObject({
    cardDetails,
    billingAddress: { country: 'GB' },
  });
});

// The form names "old" while "new" is selected, so no card meets both conditions. The error arises
// while the request is being put together, before anything is sent to the session.
test('a code typed for another card than the chosen one pays nothing', async () => {
  const state = stateOf({
    form: { payment: { storedToken: 'old' } },
    saveAndRetrieveCards: { cardsInfo: { data: { cardDetailsList: cards } } },
  });
  const client = { updateUnifiedPayment: answering({}) } as unknown as HotelsClient;
  await expect(executeUpdate(client, state, { specs: {} }, 'old', { cardNumber: '' }, 'api')).rejects.toThrow(
    'not the chosen one',
  );
});

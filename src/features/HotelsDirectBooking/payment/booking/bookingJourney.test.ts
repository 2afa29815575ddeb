/*
 * Runs whole bookings, from an opened checkout to the stored result, against a sample back end
 * that all the tests share. The guest's last name picks the ending, and spies on the host bridges
 * or `trouble` on the back end bring in failures. `book` presses the button, `resultOf` reads what
 * the store then says, and `bookedBy` gives the back end's own record, so a test can compare what
 * the traveller is told with what was really submitted. A further attempt in the same store needs
 * `openBooking` first.
 */
import { bookingBy } from '@preview/backend/bookings';
import { startSampleBackend } from '@preview/backend/server';
import { delay } from 'es-toolkit/promise/delay';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { ONE_HOUR } from '@/platform/dates';
import { BraintreeBridge, type TokenisedCardDetail } from '@/platform/host/BraintreeBridge';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { FraudDetectionBridge } from '@/platform/host/FraudDetectionBridge';
import type { HttpClientOptions } from '@/services/http';
import { waiting } from '@/services/testing';
import { setQueryParameters } from '@/store/actions/common';
import { bringBackPayer } from '../payer';
import { getRefusal } from '../refusal';
import {
  answerChallenge,
  book,
  bookedBy,
  fillIn,
  openBooking,
  resultOf,
  startCheckout,
  typedCard,
} from '../testing';
import { refusedCard, watchSecrets } from '../watchSecrets';

/**
 * Milliseconds until a request is given up. The test of lost replies derives its own waiting time
 * from this.
 */
const PATIENCE = 500;

/** Nobody waits ten seconds for a lost reply. */
jest.mock('@/services/http', () => {
  const actual = jest.requireActual<typeof import('@/services/http')>('@/services/http');
  return {
    ...actual,
    // The timeout comes after the spread, so it wins over whatever the caller asks for. The
    // module's other exports stay real.
    createHttpClient: (options: HttpClientOptions) =>
      actual.createHttpClient({ ...options, timeout: PATIENCE }),
  };
});

let backend: Awaited<ReturnType<typeof startSampleBackend>>;
beforeAll(async () => {
  backend = await startSampleBackend();
});
afterAll(() => backend.close());

const watch = watchSecrets();

/**
 * Tests open their checkout through here and not with `startCheckout`, so that each store is
 * handed to `watch` before anything is booked in it.
 */
const checkoutOf = async (...guest: [lastName: string, payment?: object, config?: object]) => {
  const checkout = await startCheckout(backend.address, ...guest);
  watch(checkout.store);
  return checkout;
};

const CONFIRMED = { status: 'CONFIRMED', referenceCode: expect.stringMatching(/^SL-/) };
const PAYMENT_FAILURE = { status: 'INVALID', error: 'PAYMENT_FAILURE' };

/**
 * Keyed by the guest's last name. `toMatchObject` compares just the fields given here. The two
 * price errors are worked out on this side, by comparing the new price with the one selected.
 */
const endings: Record<string, object> = {
  Smith: CONFIRMED,
  Waiting: { status: 'ACCEPTED' },
  Unconfirmed: { status: 'UNCONFIRMED' },
  Refused: { ...PAYMENT_FAILURE, errorReason: 'REFER_TO_CARD_ISSUER' },
  Unexplained: { ...PAYMENT_FAILURE, errorReason: 'ERROR' },
  Declined: { ...PAYMENT_FAILURE, errorReason: 'CVV_WRONG' },
  Failed: { status: 'FAILED', error: 'The partner could not take the booking' },
  Gone: { status: 'INVALID', error: 'UNAVAILABLE' },
  Dearer: { status: 'PRICE CHANGE', error: 'PRICE_INCREASED' },
  Cheaper: { status: 'PRICE CHANGE', error: 'PRICE_DECREASED' },
};

test.each(Object.entries(endings))(
  'a guest named %s learns the booking’s end; the typed card stays only for another try',
  async (lastName, ending) => {
    const { store } = await checkoutOf(lastName);
    await book(store);
    expect(resultOf(store)).toMatchObject(ending);
    // Refused, Unexplained and Declined end in PAYMENT_FAILURE and keep the typed card. The other
    // seven endings must leave no payment step in the form, even where no room was booked.
    const isRefused = resultOf(store).error === 'PAYMENT_FAILURE';
    expect(store.getState().form.payment).toEqual(isRefused ? typedCard : undefined);
  },
);

test('a refusal is reported; the next try with the same card forgets it once it is charged', async () => {
  const reported = jest.spyOn(HotelsActionEvents, 'logHotelsCheckoutErrorRetryEvents');
  const { store } = await checkoutOf('Refused');
  await book(store);
  await openBooking(store);
  // The sample back end goes by the last name, so the new name is what lets the second try
  // succeed.
  fillIn(store, 'Smith');
  await book(store);
  expect(resultOf(store)).toMatchObject(CONFIRMED);
  // The key itself has to be gone: an undefined `payment` left behind would fail here.
  expect(store.getState().form).not.toHaveProperty('payment');
  expect(reported).toHaveBeenCalledTimes(1);
});

test('who presses Book again while the next page is still opening pays once', async () => {
  const tokenise = jest.spyOn(BraintreeBridge, 'tokenizeCardDetails');
  const { store } = await checkoutOf('Smith');
  // Two presses overlap, and a third follows when the first booking is over. One call of the
  // tokeniser shows that neither of the extra presses got as far as the card.
  await Promise.all([book(store), book(store)]);
  await book(store);
  expect(tokenise).toHaveBeenCalledTimes(1);
  expect(resultOf(store)).toMatchObject(CONFIRMED);
});

test('a booking says who comes where, when and on what terms, with tokens in place of the card', async () => {
  const { store } = await checkoutOf('Smith');
  const family = { adults: 3, rooms: 2, childrenAges: '5,0' };
  const stay = { checkinDate: '2044-06-14', checkoutDate: '2044-06-17' };
  // Dispatched after the checkout was opened: the request has to carry what the store holds when
  // Book is pressed.
  store.dispatch(setQueryParameters({ ...family, ...stay }));
  await book(store);
  const rateRef = 'd_ni-27544008001-r1-flex';
  // `toEqual` fails on any additional field with a value, so nothing unexpected can slip into the
  // request. The overrides after `...typedCard` show which payment fields are replaced; the others
  // go out as typed.
  expect(bookedBy(store).model).toEqual({
    specs: {
      your_details: {
        multipleNames: [{ firstName: 'Mary', lastName: 'Smith' }],
        contact: { email: 'mary@post.example', phone: { dialCode: '44', phoneNumber: '2079460000' } },
      },
      payment: {
        ...typedCard,
        cardToken: 'token:token-1',
        cardCVV: 'sample-nonce-1111',
        cardTypeCode: 'visa',
      },
    },
    meta: { market: 'uk', locale: 'en-GB', currency: 'GBP', redirectId: 'redirect-1' },
    hotelItinerary: {
      ...family,
      ...stay,
      partnerId: 'd_ni',
      hotelId: '27544008001',
      hotelName: 'Quinta do Miradouro',
    },
    hrefHash: expect.stringMatching(`^${rateRef} \\d+$`),
    href: { partnerRef: 'd_ni', roomRef: '27544008001-r1', rateRef, paymentType: 'Prepaid' },
    fraudDetection: null,
  });
});

test.each([undefined, { countryOfIssuance: null, debit: null, commercial: null }])(
  'a host that says %j of the card’s bank has the room booked all the same',
  async binData => {
    // The type promises `binData`, hence the cast. `generateFormWithToken` reads a field of it
    // inside its `try`, so if it were still missing there, a good card would end as a tokenising
    // error.
    const answer = { nonce: 'nonce-1', binData } as unknown as TokenisedCardDetail;
    jest.spyOn(BraintreeBridge, 'tokenizeCardDetails').mockResolvedValue(answer);
    const { store } = await checkoutOf('Smith');
    await book(store);
    expect(resultOf(store)).toMatchObject(CONFIRMED);
  },
);

test('the bank checks the traveller first, where it knows how', async () => {
  const verify = jest.spyOn(BraintreeBridge, 'performVerification');
  const { store } = await checkoutOf('Smith', { ...typedCard, cardToken: '4333 3333 3333 3339' });
  await book(store);
  // Comparing the whole list of calls proves that the bank was asked once, and with these five
  // arguments. The guest is Mary Smith, yet the surname sent is "Ann Smith": the name is not
  // simply the guest's.
  expect(verify.mock.calls).toEqual([
    [
      expect.objectContaining({ nonce: 'nonce-1' }),
      expect.any(String),
      'mary@post.example',
      '2079460000',
      expect.objectContaining({ givenName: 'Mary', surname: 'Ann Smith', countryCodeAlpha2: 'GB' }),
    ],
  ]);
  expect(resultOf(store)).toMatchObject(CONFIRMED);
});

test.each(['performVerification', 'continuePerformVerification'] as const)(
  'a check that the host breaks off at %s stops no booking, and what the host says of it gives nobody away',
  async operation => {
    const verify = jest.spyOn(BraintreeBridge, operation);
    // Rejects on every call, so the single call expected below also shows that the check isn't
    // repeated. The message holds contact details on purpose, as a host's own text might.
    verify.mockRejectedValue(new Error('mary@post.example of 12 Lantern Close, 2079460000, is unknown'));
    const { store } = await checkoutOf('Smith', { ...typedCard, cardToken: '4333 3333 3333 3339' });
    await book(store);
    expect(verify).toHaveBeenCalledTimes(1);
    expect(resultOf(store)).toMatchObject(CONFIRMED);
  },
);

// A refusal by the traveller comes in two shapes: an error code with some other message, or the
// bare message CANCELLED. Both must be told apart from a check that merely broke off, which does
// not stop the booking.
test.each([
  ['performVerification', Object.assign(new Error('No verification'), { code: 'USER_CANCELED' })],
  ['continuePerformVerification', new Error('CANCELLED')],
] as const)(
  'who says no to the bank’s question at %s pays nothing, and can try again',
  async (operation, failure) => {
    // Rejects once; the second try below reaches the real function again.
    jest.spyOn(BraintreeBridge, operation).mockRejectedValueOnce(failure);
    const canadian = { ...typedCard, cardToken: '4333 3333 3333 3339', billCountry: 'CA' };
    const { store } = await checkoutOf('Smith', canadian);
    await book(store);
    expect(resultOf(store)).toMatchObject(PAYMENT_FAILURE);
    expect(getRefusal(store.getState())?.reason).toMatch(/try again/);
    // The bank asks before the booking goes out, so after a no the back end must have nothing
    // submitted.
    expect(bookedBy(store).isSubmitted).toBe(false);

    // The form isn't filled in again: the card has to be still there, as after any other refusal.
    await openBooking(store);
    await book(store);
    expect(resultOf(store)).toMatchObject(CONFIRMED);
  },
);

test('a bank’s question that is answered the next morning books no room for last night', async () => {
  // With `advanceTimers` the fake clock keeps moving along with real time. Without it, timers that
  // requests and pauses depend on would stand still and the test would hang.
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await checkoutOf('Smith', { ...typedCard, cardToken: '4333 3333 3333 3339' });
  const verify = BraintreeBridge.performVerification;
  jest.spyOn(BraintreeBridge, 'performVerification').mockImplementationOnce((...verification) => {
    // The clock jumps nine hours while the bank's question is open, so the dates are checked too
    // early if that happens only before the question.
    jest.setSystemTime(Date.now() + 9 * ONE_HOUR);
    return verify(...verification);
  });
  await book(store);
  // Comes before the expectations, so that a failing one doesn't leave the fake clock to later
  // tests.
  jest.useRealTimers();
  expect(resultOf(store).status).toBe('FAILED');
  expect(bookedBy(store).isSubmitted).toBe(false);
});

// The first error is thrown by `generateFormWithToken`, the second by `cardDataOf`. Neither is a
// refusal by the bank, so their messages end up in the result as they are, with FAILED.
test.each([
  ['the tokeniser refuses the card', refusedCard, /Error tokenizing/],
  ['the form lacks the expiry', { ...typedCard, cardExpiryDate: '' }, /no expiry/],
])('%s: nothing is booked', async (_, payment, error) => {
  const { store } = await checkoutOf('Smith', payment);
  await book(store);
  expect(resultOf(store)).toMatchObject({ status: 'FAILED', error: expect.stringMatching(error) });
  expect(bookedBy(store).isSubmitted).toBe(false);
});

test.each(['nonceToToken', 'unifiedPayment', 'createBooking'])(
  'the back end fails at %s: nothing is booked',
  async endpoint => {
    const { store, trouble } = await checkoutOf('Smith');
    // One endpoint fails and the others work, so each case stops the booking at a different step.
    trouble({ [endpoint]: 'fail' });
    await book(store);
    expect(resultOf(store).status).toBe('FAILED');
    expect(bookedBy(store).isSubmitted).toBe(false);
    // Without the first five arguments, the detail is the first of the rest and the record the
    // fourth, that is, the sixth and the ninth argument of the call. The record must name the
    // booking, or the logged error couldn't be traced to it.
    const [detail, , , record] = jest
      .mocked(CoreAnalyticsBridge.logNewRelicErrorEvents)
      .mock.lastCall!.slice(5);
    const { id: bookingId } = store.getState().bookingIdResponse.data;
    expect([detail, record]).toEqual(['Booking_Error_Handler', expect.objectContaining({ bookingId })]);
  },
);

test('the fraud check refuses: nothing is booked', async () => {
  const getToken = jest.spyOn(FraudDetectionBridge, 'getToken');
  // `handleBookingError` recognises this failure by the word "fraudDetection" in its message.
  getToken.mockRejectedValue(new Error('fraudDetection: the device was refused'));
  const { store } = await checkoutOf('Smith');
  const { partnerId = '' } = store.getState().selectedRoomRateIds;
  // The check is set up per partner, so the partner of the selected room has to be listed. The 60
  // must reach `getToken` unchanged.
  store.dispatch({ type: 'CONFIG_SET', config: { fraudDetection: { partners: [partnerId], timeout: 60 } } });
  await book(store);
  expect(resultOf(store)).toMatchObject({ status: 'FAILED', error: 'FRAUD_DETECTION_TOKEN_FAILURE' });
  expect(getToken).toHaveBeenCalledWith(60);
  expect(bookedBy(store).isSubmitted).toBe(false);
});

test('without a booking id nothing is sent', async () => {
  const { store } = await checkoutOf('Smith');
  // Cleared after the checkout was opened, because opening it is what provides an id.
  store.dispatch({ type: 'BOOKING_ID_CLEAR' });
  await book(store);
  expect(resultOf(store)).toMatchObject({ status: 'FAILED', error: 'booking id is null or undefined.' });
});

const { cardHolderFullName, billCountry, billAddress } = typedCard;
/**
 * What may be kept of a card that was dropped: who pays and where they live, without number,
 * expiry or security code.
 */
const payer = { cardHolderFullName, billCountry, billAddress };

// The last column is what `bringBackPayer` finds afterwards. A booked room makes the payer
// forgotten. After a refusal the payer comes back without the card, which was already dropped when
// the challenge began.
test.each([
  ['passed', CONFIRMED, undefined],
  ['refused', { ...PAYMENT_FAILURE, errorReason: 'REFER_TO_CARD_ISSUER' }, payer],
])('the bank’s challenge is %s; only its first answer counts', async (answer, ending, knownPayer) => {
  const { store } = await checkoutOf('Challenge');
  await book(store);
  expect(resultOf(store)).toMatchObject({
    status: '3DSECURE',
    paymentAuthChallenge: { url: 'https://bank.example.com/challenge' },
  });
  // The given answer and its opposite: "passed" is followed by "refused", and the other way round.
  // They are sent at the same time, then the second one once more when the booking is settled, and
  // neither may change the ending.
  const answers = [answer, answer === 'passed' ? 'refused' : 'passed'];
  await Promise.all(answers.map(Response => answerChallenge(store, { Response })));
  await answerChallenge(store, { Response: answers[1] });
  expect(resultOf(store)).toMatchObject(ending);
  store.dispatch(bringBackPayer());
  expect(store.getState().form.payment).toEqual(knownPayer);
});

// The same answer is given twice; just the configured environment differs. Outside a test the
// reference must come from the back end, so a tester's answer can't make up a booking.
test.each([
  ['counts in a test', { environment: 'test' }, 'MOCKREFERENCE'],
  ['is an answer like any other otherwise', {}, expect.stringMatching(/^SL-/)],
])('a tester’s answer %s', async (_, config, referenceCode) => {
  const { store } = await checkoutOf('Challenge', typedCard, config);
  await book(store);
  await answerChallenge(store, { test: true }, { test: true });
  expect(resultOf(store)).toMatchObject({ status: 'CONFIRMED', referenceCode });
});

test('lost replies don’t hide the outcome: one booking, checked until it is known', async () => {
  const { store, trouble } = await checkoutOf('Challenge');
  trouble({ createBooking: 'timeout', getBooking: 'timeout' });
  const booked = book(store);
  // At 750 ms the request of 500 ms has been given up and its outcome is being looked for. Lifting
  // the trouble earlier could let the first reply through.
  await delay(1.5 * PATIENCE);
  trouble({});
  await booked;
  // The back end did take the booking although its reply was lost, so the result is its challenge
  // and not a failure.
  expect(resultOf(store).status).toBe('3DSECURE');

  // This trouble isn't lifted, so the confirmation can't come from the reply to the forwarded
  // answer.
  trouble({ forward3DSBooking: 'timeout' });
  await answerChallenge(store, { Response: 'passed' });
  expect(resultOf(store)).toMatchObject(CONFIRMED);
});

test('a card whose tokeniser answers late pays for nothing once another room is being booked', async () => {
  const { store } = await checkoutOf('Smith');
  // Fetched now, because after `openBooking` the store leads to the other booking.
  const first = bookedBy(store);
  const tokenise = BraintreeBridge.tokenizeCardDetails;
  const { call, answer } = waiting();
  // Holds back the first card until `answer` is called, then has it tokenised for real, so the
  // late card is a valid one.
  jest.spyOn(BraintreeBridge, 'tokenizeCardDetails').mockImplementationOnce(async (...card) => {
    await call();
    return tokenise(...card);
  });
  // Not awaited: it can't end before `answer`, which comes after the second booking is complete.
  const firstEnds = book(store);

  await openBooking(store);
  await book(store);
  answer({});
  await firstEnds;
  expect(bookedBy(store).isSubmitted).toBe(true);
  // The late token must not be used, neither for its own room nor for the one booked since.
  expect(first.isSubmitted).toBe(false);
  expect(resultOf(store)).toMatchObject(CONFIRMED);
});

test('a room that is booked while the last one is pending has the store to itself', async () => {
  const reported = jest.spyOn(HotelsActionEvents, 'logBookingPerformed');
  const { store } = await checkoutOf('Undecided');
  const first = bookedBy(store);
  const firstId = store.getState().bookingIdResponse.data.id;
  const firstEnds = book(store);
  // Waits until the back end has been asked about the first booking, so that it is surely
  // submitted and pending when the next one is opened.
  while (!first.checks) await delay(5);

  await openBooking(store);
  fillIn(store, 'Smith');
  // Takes the undecided guest out of the back end's record, which lets the first booking come to
  // its end while the second form is open.
  first.model = {};
  await firstEnds;
  // The end of the first booking must neither write its result over the new one nor drop the card
  // just typed.
  expect(store.getState()).toMatchObject({
    booking: { result: { status: 'PENDING' } },
    form: { payment: typedCard },
  });

  await book(store);
  expect(resultOf(store)).toMatchObject({
    ...CONFIRMED,
    bookingId: store.getState().bookingIdResponse.data.id,
  });
  expect(bookingBy(resultOf(store).bookingId!)).not.toBe(first);
  // Both bookings are reported, in the order in which they ended, and the first under its own id
  // although the store had moved on.
  expect(reported.mock.calls.map(([bookingId]) => bookingId)).toEqual([firstId, resultOf(store).bookingId]);
});

/*
 * Opens the booking confirmation page with a given booking result, then drives it by store
 * updates, presses, page and app changes and a fake clock, and checks texts, alerts, navigation
 * and requests. The helper open() is the usual start: it replaces the alert and the ways back with
 * spies and returns them with the store. Some tests put an outcome straight into the store; those
 * that use pressBook run a booking through the host's modules and read the calls it made with
 * asked(). Waits within a test add up, and many stop just before and just after a limit.
 */
import type { CultureName } from '@preview/host/cultures';
import { openings } from '@preview/openings';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { delay } from 'es-toolkit/promise/delay';
import { Alert, BackHandler, Linking, Platform } from 'react-native';
import { BraintreeBridge } from '@/platform/host/BraintreeBridge';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { FraudDetectionBridge } from '@/platform/host/FraudDetectionBridge';
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import {
  bookingConfirmationPageKey,
  bookingDetailEntryKey,
  hotelBookingDetailPageKey,
  hotelDetailsPageKey,
  similarHotelsPageKey,
} from '@/platform/screenKeys';
import { inCulture } from '@/platform/testing/inCulture';
import { identityManager } from '@/services/identityManager';
import { setBookingError, setBookingIdResult, updateBooking } from '@/store/actions/booking';
import { setCheckoutData } from '@/store/actions/checkout';
import { saveForm, setQueryParameters } from '@/store/actions/common';
import { setRetrieveCardData } from '@/store/actions/payment';
import { setPrices } from '@/store/actions/prices';
import type { BookingResult } from '@/store/slices/booking';
import type { AppStore } from '@/store/types';
import { ask } from '@/testing/ask';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { turnApp } from '@/testing/turnApp';
import { wait } from '@/testing/wait';
import { initialUnifiedPayment } from '../../payment/session/initialUnifiedPayment';
import { book, typedCard } from '../../payment/testing';

// Month 5 is June, as months count from 0: each test starts at noon on 1 June 2030, local time.
// The fixed dates further down rest on this, and limits of several minutes can be tested without
// sitting through them.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * The spies return nothing, so neither an alert nor a way back really happens and the page stays
 * mounted after it has "left". Tests can therefore still dispatch to it and read the screen
 * afterwards.
 */
const open = async (result: BookingResult) => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const pop = jest.spyOn(NavigationBridge, 'pop').mockReturnValue();
  const popToPage = jest.spyOn(NavigationBridge, 'popToPage').mockReturnValue();
  const opening = await openings[bookingConfirmationPageKey](ask, { ...result });
  const opened = await openScreen(bookingConfirmationPageKey, opening);
  // Presses the first button of the first alert. Where no alert was raised, the optional chain
  // ends quietly and nothing is pressed, so a test has to check the alert itself. The async act
  // lets promises started by the press settle.
  const pressAlert = () => act(async () => alert.mock.calls[0]?.[2]?.[0]?.onPress?.());
  return { ...opened, alert, pop, popToPage, pressAlert };
};

/**
 * Every field is filled, so that a test can tell which ones were emptied and which were left
 * alone.
 */
const payment = {
  cardToken: '4111',
  cardCVV: '737',
  cardHolderFullName: 'Maria',
  billAddress: { line: 'x' },
};

// Both failures lead back to the hotel and to one new request for prices. They differ in the last
// column: after a price change the request carries ignoreCache=true, after a sold-out room it
// doesn't.
test.each<[BookingResult, string, boolean]>([
  [{ status: 'PRICE CHANGE', error: 'PRICE_INCREASED' }, 'The price has changed', true],
  [{ status: 'INVALID', error: 'UNAVAILABLE' }, 'This room has just sold out', false],
])('%p is told once, then the hotel shows its rates anew', async (result, title, ignoresCache) => {
  const { store, alert, pressAlert, popToPage, turn } = await open(result);
  // Leaving the page and coming back would repeat the alert if it were tied to being in front
  // alone. The single title expected below covers that.
  await turn('background');
  await turn('foreground');
  expect(alert.mock.calls.map(([text]) => text)).toEqual([title]);
  // On Android an alert can otherwise be dismissed by a tap beside it, without any button's
  // onPress. The way back to the rates hangs on that press.
  expect(alert.mock.calls[0]![3]).toEqual({ cancelable: false });

  await pressAlert();
  await wait(100);
  expect(popToPage).toHaveBeenCalledWith(hotelDetailsPageKey, {});
  expect(asked('prices')).toHaveLength(1);
  expect(asked('prices')[0]!.query.get('ignoreCache') === 'true').toBe(ignoresCache);
  // The failed result is gone from the store once the alert is answered. Were it still there, the
  // next look at it could raise the same alert again.
  expect(store.getState().booking.result.status).toBe('PENDING');
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a failure that is read the next morning leads to the rates from tonight on, to the same day of departure', async () => {
  const { store, pressAlert } = await open({ status: 'INVALID', error: 'UNAVAILABLE' });
  act(
    () => void store.dispatch(setQueryParameters({ checkinDate: '2030-06-01', checkoutDate: '2030-06-06' })),
  );
  // The stay was 1 to 6 June, five nights. With the clock at 8:00 on 2 June the arrival is past,
  // so prices are asked for 2 to 6 June: four nights, with the departure kept.
  jest.setSystemTime(new Date(2030, 5, 2, 8));
  await pressAlert();
  const { query } = asked('prices').at(-1)!;
  expect([query.get('checkin'), query.get('checkout')]).toEqual(['2030-06-02', '2030-06-06']);
});

const refusedByBank = { errorReason: 'REFER_TO_CARD_ISSUER' };
const cardDetailsList = [{ token: 'card-1', cardDetails: {} }];

// How much is cleared depends on the reason and on the card. A wrong code empties the code alone;
// a refusal by the bank empties code and number but keeps holder and address; a form with a
// storedToken is emptied altogether. The last column replaces the typed card where it is given.
test.each<[string, Partial<BookingResult>, expected: object, entered?: object]>([
  ['the field that was wrong', { errorReason: 'CVV_WRONG' }, { ...payment, cardCVV: '' }],
  ['the typed card', refusedByBank, { ...payment, cardCVV: '', cardToken: '' }],
  ['all of the stored card', refusedByBank, {}, { ...payment, storedToken: 'card-1' }],
])('after a refused card the form comes back without %s', async (_, reason, expected, entered = payment) => {
  const { store, alert, pop } = await open({ status: 'PENDING' });
  act(() => {
    // Also a traveller with stored cards types one where the host can't say who is signed in.
    store.dispatch(setRetrieveCardData({ data: { cardDetailsList } }));
    // The form is filled before the error is dispatched, since the error is what triggers the
    // clearing. The copy keeps the shared test data apart from the store.
    store.dispatch(saveForm('payment', { ...entered }));
    store.dispatch(setBookingError({ status: 'INVALID', error: 'PAYMENT_FAILURE', ...reason }));
  });
  expect(screen.getByText('Booking with')).toBeTruthy();
  expect(pop).not.toHaveBeenCalled();
  // The page goes back a moment after the refusal, not at once: until then it still shows whom the
  // booking is with. No alert appears here, unlike with the other failures.
  await wait(1000);
  expect(pop).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();

  const { form, booking, sessionToken } = store.getState();
  expect(form.payment).toEqual(expected);
  // The status is back at PENDING, ready for another try, while the error stays, so the refusal
  // can still be read from the store after the way back. A session token is there as well.
  expect([booking.result.status, booking.result.error, sessionToken]).toEqual([
    'PENDING',
    'PAYMENT_FAILURE',
    'session-1',
  ]);
});

type Opened = Awaited<ReturnType<typeof open>>;

// Two things can cover this page: another page of the app, or another app. Each row brings its own
// way to cover and to uncover it, and the same expectations hold for both.
test.each<[string, (page: Opened) => unknown, (page: Opened) => unknown]>([
  ['page', ({ turn }) => turn('background'), ({ turn }) => turn('foreground')],
  ['app', () => turnApp('background'), () => turnApp('active')],
])(
  'another failure waits until no other %s is in front, then the form comes back',
  async (_, cover, uncover) => {
    const page = await open({ status: 'PENDING' });
    const { store, alert, pop, pressAlert, turn } = page;
    await cover(page);
    act(() => void store.dispatch(setBookingError({ status: 'FAILED', error: 'unknownException' })));
    expect(alert).not.toHaveBeenCalled();
    await uncover(page);
    expect(alert.mock.calls.map(([title]) => title)).toEqual(['Something went wrong']);
    await pressAlert();
    // Another page opens while the next try gets its number: the way back would close that one.
    turn('background');
    await wait(1000);
    expect(pop).not.toHaveBeenCalled();
    turn('foreground');
    // The way back was held up while the page was covered and is made up for as soon as it is in
    // front again, with no further wait. Exactly one pop shows that the held-up one wasn't added
    // to another.
    expect(pop).toHaveBeenCalledTimes(1);
  },
);

test('without an outcome nobody is invited to book again; the page keeps to the room as it was booked', async () => {
  const { store, popToPage } = await open({ status: 'PENDING' });
  const { prices } = store.getState().hotelPrices;
  // Replacing the text within the JSON changes the price wherever it occurs and leaves the store's
  // own object untouched. The loop then stores these dearer prices and after them a hotel without
  // rooms; the page must go on showing £537 in both places.
  const dearer = JSON.parse(JSON.stringify(prices).replaceAll('£537', '£587'));
  for (const newer of [dearer, { roomTypes: [] }]) {
    act(() => void store.dispatch(setPrices(newer)));
    expect(screen.getAllByText('£537')).toHaveLength(2);
  }
  // Just over two minutes without an outcome. The page then speaks of a delay but offers no new
  // booking, as the first one may still succeed; a confirmation that comes later is shown and
  // brings the button.
  await wait(121_000);
  expect(screen.getByText('NIDO needs a little longer')).toBeTruthy();
  expect(screen.queryByText('Book another room')).toBeNull();

  act(() => void store.dispatch(updateBooking({ status: 'CONFIRMED' })));
  expect(screen.getByText('Your room is booked')).toBeTruthy();
  // getByText throws where nothing or more than one element matches, so the bare call is a check
  // in itself. Many lines below rely on this.
  screen.getByText(/^Cancel until/);
  fireEvent.press(screen.getByText('Book another room'));
  expect(popToPage).toHaveBeenCalledWith(hotelDetailsPageKey, {});
});

test.each<[CultureName, string[]]>([
  ['en-GB', ['Guests', 'Stay']],
  ['de-DE', []],
])('in %s, guests and nights stand below %j: hosts have no such texts', async (name, labels) => {
  inCulture(name);
  await open({ status: 'CONFIRMED' });
  await wait(1500);
  screen.getByText('2 adults');
  screen.getByText('3 nights');
  // The query returns an empty list where no label is found, which is what the German row expects.
  // Comparing the texts as a list also checks their order.
  expect(screen.queryAllByText(/^(Guests|Stay)$/).map(({ children }) => children[0])).toEqual(labels);
});

test('a family reads what it has booked, how that stands, where to ask, and at last that nobody knows', async () => {
  const openUrl = jest.spyOn(NativeLinks, 'openUrl');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const { store, popToPage } = await open({ status: 'ACCEPTED' });
  const multipleNames = [
    { firstName: 'João', lastName: 'Albuquerque' },
    { firstName: 'Inês', lastName: 'Albuquerque' },
  ];
  act(() => {
    // Two ages stand for two children, which gives "2 adults, 2 children" below. The departure on
    // 8 July is read back from the page too.
    store.dispatch(setQueryParameters({ childrenAges: '3,7', checkoutDate: '2030-07-08' }));
    store.dispatch(saveForm('your_details', { multipleNames, contact: { email: 'ines@post.example' } }));
  });
  await wait(1500);
  screen.getByText('NIDO is working on your booking');
  screen.getByText(/^SL-/);
  screen.getByText(/^We’ll write to ines@post.example/);
  screen.getByLabelText(/^Quinta do Miradouro/);
  screen.getByText(/, from 15:00$/);
  screen.getByText(/^8 July 2030/);
  for (const text of ['2 adults, 2 children', 'Classic double', 'Guest 2', 'Inês Albuquerque'])
    screen.getByText(text);

  act(() => void store.dispatch(updateBooking({ status: 'UNCONFIRMED' })));
  screen.getByText('NIDO needs a little longer');
  fireEvent.press(screen.getByText('NIDO'));
  await wait(0);
  expect(openUrl.mock.calls).toEqual([['https://partner.example.com/help/']]);

  // The cast lets in a status that the type doesn't know, as a partner might send one. The page
  // then admits that the outcome is unknown and, as with a delay, doesn't invite to book again.
  act(() => void store.dispatch(updateBooking({ status: 'ON HOLD' as never })));
  const news = screen.getByText(/^We don’t know yet whether your booking with NIDO went through/);
  // A polite live region has Android's screen reader speak the changed text once it has finished
  // what it is saying.
  expect(news).toHaveProp('accessibilityLiveRegion', 'polite');
  expect(screen.queryByText('Book another room')).toBeNull();
  fireEvent.press(screen.getByText('Close'));
  expect(popToPage).toHaveBeenCalledWith(hotelDetailsPageKey, {});
});

// The second column names the web view's handler without its "on". All three events must end
// alike: with a choice between loading again and giving up.
test.each([
  ['that stays away', 'error'],
  ['whose process an iPhone has ended', 'contentProcessDidTerminate'],
  ['whose process Android has ended', 'renderProcessGone'],
])('a bank’s page %s can be loaded again or given up', async (_, event) => {
  const { pop } = await open({ status: '3DSECURE' });
  // The web view is looked up anew at each call, because trying again may put another one in its
  // place. Hidden elements are included, as it can be hidden from accessibility while something
  // else is shown.
  const fail = () => fireEvent(screen.getByTestId('3ds2_webview', { includeHiddenElements: true }), event);
  fail();
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Cancel')).toBeNull();
  fail();
  fireEvent.press(screen.getByText('Cancel'));
  await wait(1000);
  expect(pop).toHaveBeenCalledTimes(1);
});

test('the bank’s unseen checks share their time, and then the traveller decides', async () => {
  const report = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicEvents');
  // Flattening the calls yields their arguments as one list, and the event's name is counted
  // there. The spy lets the calls through, so it watches without changing them.
  const reportedFailures = () =>
    report.mock.calls.flat().filter(part => part === 'ThreeDS_Form_Load_Error').length;
  const { store } = await open({ status: 'PENDING' });
  const page = () => screen.queryByTestId('3ds2_webview', { includeHiddenElements: true });
  const turnTo = (result: BookingResult) => act(() => void store.dispatch(updateBooking(result)));
  const check = { type: '3DS_FINGERPRINT', url: 'https://bank.example.com/unseen' };
  // PENDING comes in between, so that each question arrives as a change of status even though the
  // challenge is the same object.
  const askAgain = () => {
    turnTo({ status: 'PENDING' });
    turnTo({ status: '3DSECURE', paymentAuthChallenge: check });
  };

  askAgain();
  await wait(70_000);
  askAgain();
  // 70 and 49 seconds make 119, one short of the limit of 120. If the second check had started a
  // new count, the offer to try again wouldn't appear one second later.
  await wait(49_000);
  expect(screen.queryByText('Try again')).toBeNull();
  expect(reportedFailures()).toBe(0);
  await wait(1000);
  expect(screen.getByText('Try again')).toBeTruthy();
  expect(reportedFailures()).toBe(1);
  askAgain();
  // The time is used up, so a further check opens no page by itself: the choice stays until the
  // traveller presses.
  expect(screen.getByText('Cancel')).toBeTruthy();
  expect(page()).toBeNull();

  fireEvent.press(screen.getByText('Try again'));
  expect(page()).toBeTruthy();
  // The press grants a full 120 seconds again. The count of failures goes from 1 to 3 over the
  // check that came with no time left and this retry that ran out.
  await wait(119_000);
  expect(screen.queryByText('Try again')).toBeNull();
  await wait(1000);
  expect(screen.getByText('Try again')).toBeTruthy();
  expect(reportedFailures()).toBe(3);

  fireEvent.press(screen.getByText('Try again'));
  turnApp('background');
  // 130 seconds would be over the limit, but they pass behind another app and don't count. The
  // following check may load its page, and no failure is added.
  await wait(130_000);
  turnApp('active');
  expect(screen.queryByText('Try again')).toBeNull();
  askAgain();
  expect(page()).toBeTruthy();
  expect(reportedFailures()).toBe(3);
});

/**
 * Neither resolves nor rejects, so whoever awaits it gets on only by a time limit of its own.
 */
const never = () => new Promise<never>(() => {});
const silence = (module: object, operation: string) =>
  jest.spyOn(module as Record<string, () => unknown>, operation).mockImplementation(never);

/** Its bank wants to check the traveller. */
const checkedCard = { ...typedCard, cardToken: '4333 3333 3333 3339' };

/** The press on "Book", with this card. */
const pressBook = (store: AppStore, card: object = typedCard) => {
  // The partner of the chosen room is entered in the fraud detection settings, so that the check
  // of the device takes part in the booking. The booking isn't awaited: the tests move the clock
  // while it is under way.
  const partners = [store.getState().selectedRoomRateIds.partnerId!];
  act(() => {
    store.dispatch({ type: 'CONFIG_SET', config: { fraudDetection: { partners, timeout: 60 } } });
    store.dispatch(saveForm('payment', { ...card }));
    void book(store);
  });
};

test.each<[string, object, string, seconds: number]>([
  ['tokeniser', BraintreeBridge, 'tokenizeCardDetails', 30],
  ['tokeniser, asked for the code,', BraintreeBridge, 'tokenizeCard', 30],
  ['check of the device', FraudDetectionBridge, 'getToken', 70],
  ['identity', IdentityBridge, 'getUserInfo', 30],
])(
  'the host’s %s never answers: nothing is sent, and that is told',
  async (_, module, operation, seconds) => {
    const { store, alert } = await open({ status: 'PENDING' });
    silence(module, operation);
    pressBook(store);
    // The limit is bracketed from both sides. For 30 seconds, no alert may show at 29 and one must
    // have shown by 31; for 70 the marks are 69 and 71.
    await wait(seconds * 1000 - 1000);
    expect(alert).not.toHaveBeenCalled();
    await wait(2000);
    expect(alert.mock.calls.map(([title]) => title)).toEqual(['Something went wrong']);
    expect(asked('createBooking')).toEqual([]);
  },
);

test('the bank’s check may take ten minutes; only then does the wait for the partner begin', async () => {
  const { store } = await open({ status: 'PENDING' });
  silence(BraintreeBridge, 'performVerification');
  // The partner keeps answering PENDING, so no outcome can end the wait before its own limit does.
  changeReplies('getBooking', () => ({ status: 'PENDING' }));
  pressBook(store, checkedCard);
  await wait(595_000);
  expect(asked('createBooking')).toEqual([]);
  // At 595 seconds the bank's check still holds the booking back. It is given up at 600, and the
  // booking goes out with a failed check. At 710 the page still waits; at 725 the partner's two
  // minutes, which began at about 600, are over.
  await wait(115_000);
  expect(asked('createBooking')).toMatchObject([{ body: { sc3DS2Result: false } }]);
  expect(screen.getByText('Booking your room')).toBeTruthy();
  await wait(15_000);
  expect(screen.getByText('NIDO needs a little longer')).toBeTruthy();
});

test('every call of a booking tells whose it is, and the partner hears what was checked and booked', async () => {
  const { store } = await open({ status: 'PENDING' });
  act(() => {
    // These values are put into the store to be found again in the headers and the body below.
    store.dispatch({ type: 'SEARCH_ID_SET', searchId: 'search-1' });
    store.dispatch({ type: 'USER_IP_SET', userIp: '192.0.2.7' });
    store.dispatch(setQueryParameters({ trafficSource: 'campaign' }));
    store.dispatch(saveForm('your_details', { multipleNames: [{ lastName: 'Challenge' }] }));
  });
  await act(async () => void store.dispatch(initialUnifiedPayment()));
  await wait(1000);
  pressBook(store, checkedCard);
  await wait(10_000);
  // What the page posts is renamed on its way to the partner: requestContentBody becomes body,
  // requestQueryParams becomes urlParams and requestContentType becomes bodyContentType. The
  // message itself travels as a JSON string.
  const bankAnswer = {
    requestContentBody: { TransactionId: 'transaction-1', Response: 'passed' },
    requestQueryParams: { lang: 'en' },
    requestContentType: 'application/json',
  };
  const message = { type: 'PaymentAuthCallback', request: bankAnswer };
  fireEvent(screen.getByTestId('3ds2_webview'), 'message', {
    nativeEvent: { data: JSON.stringify(message) },
  });
  await wait(10_000);
  expect(screen.getByText('Your room is booked')).toBeTruthy();

  const ofTraveller = {
    'x-quorvel-traveller-id': 'sample-traveller',
    'x-user-ip': '192.0.2.7',
    'search-id': 'search-1',
    source: 'campaign',
  };
  const ofBooking = { ...ofTraveller, authorization: 'booking-authorization' };
  // Lists must match in length too, so these lines also count the calls: one for the number, one
  // booking, two looks at its state and one forwarded answer. The authorization is expected from
  // the booking on, the session token with the booking itself.
  expect(asked('createBookingId')).toMatchObject([{ headers: ofTraveller }]);
  const ofSubmission = { ...ofBooking, 'x-payment-session-token': 'session-1' };
  const checks = { sc3DS2Result: true, model: { fraudDetection: { token: 'sample-device-token' } } };
  expect(asked('createBooking')).toMatchObject([{ headers: ofSubmission, body: checks }]);
  expect(asked('getBooking')).toMatchObject([{ headers: ofBooking }, { headers: ofBooking }]);
  expect(asked('forward3DSBooking')).toMatchObject([{ headers: ofBooking }]);
  const rateRef = 'd_ni-27544008001-r1-flex';
  // Unlike the looser matches above, toEqual also fails on a field too many. The hash varies at
  // its end, so the pattern fixes the rate's reference, a space and digits.
  expect(asked('forward3DSBooking')[0]!.body).toEqual({
    model: {
      partnerId: 'd_ni',
      hotelId: '27544008001',
      redirectId: 'sample-redirect',
      pspReference: 'psp-1',
      hrefHash: expect.stringMatching(`^${rateRef} \\d+$`),
      href: { partnerRef: 'd_ni', roomRef: '27544008001-r1', rateRef, paymentType: 'Prepaid' },
      urlParams: bankAnswer.requestQueryParams,
      body: bankAnswer.requestContentBody,
      bodyContentType: bankAnswer.requestContentType,
    },
  });
});

test('a tester’s booking is marked as one, and names the version of the partner’s form', async () => {
  const { store } = await open({ status: 'PENDING' });
  const { data } = store.getState().checkoutData;
  act(() => {
    store.dispatch({ type: 'CONFIG_SET', config: { environment: 'test' } });
    // The existing checkout data is spread in, so that the partner's form stays complete and the
    // version alone is added.
    store.dispatch(setCheckoutData({ ...data, overrideVersion: 'v2' }));
  });
  pressBook(store);
  await wait(1000);
  expect(asked('nonceToToken')).toMatchObject([{ body: { test: true } }]);
  const { query } = asked('createBooking')[0]!;
  expect([query.get('test'), query.get('overrideVersion')]).toEqual(['true', 'v2']);
});

test('a bank may ask twice, without a number and with empty fields; its answer goes out as a token where wanted', async () => {
  const { store } = await open({ status: 'PENDING' });
  // The setting lists partners by id, separated by commas. The room's partner, d_ni, is among
  // them, and so the TransactionId is expected to go out as token at the end.
  act(() => void store.dispatch({ type: 'CONFIG_SET', config: { hotels3DSPartnerBooking: 'd_ni,d_sg' } }));
  const posted = () => screen.getByTestId('3ds2_webview').props.source.body;
  const questionWith = (body: object) => () => ({
    status: '3DSECURE',
    paymentAuthChallenge: { type: '3DS_CHALLENGE', url: 'https://bank.example.com', method: 'POST', body },
  });
  changeReplies('getBooking', questionWith({ PaReq: 'first', MD: null }));
  // The first question comes while the state of the booking is looked up, the second as the reply
  // to the forwarded answer. The page must then post the new body, not keep the old one. A null
  // field is posted as an empty one: "MD=".
  changeReplies('forward3DSBooking', questionWith({ PaReq: 'second', MD: null }));
  pressBook(store);
  await wait(10_000);
  expect(posted()).toBe('PaReq=first&MD=');
  const request = { requestContentBody: { TransactionId: 'transaction-1' } };
  const answer = { type: 'PaymentAuthCallback', request };
  fireEvent(screen.getByTestId('3ds2_webview'), 'message', { nativeEvent: { data: JSON.stringify(answer) } });
  await wait(10_000);
  expect(posted()).toBe('PaReq=second&MD=');
  expect(asked('forward3DSBooking')[0]!.body).toHaveProperty('model.body.token', 'transaction-1');
});

test('who has left hears no more of the booking', async () => {
  const { store, alert } = await open({ status: 'UNCONFIRMED' });
  // The way back is a spy, so the page stays mounted after this press, just as on a phone that is
  // slow to remove it.
  fireEvent.press(screen.getByText('Close'));
  // Phones remove a closed page late.
  act(() => void store.dispatch(setBookingError({ status: 'FAILED', error: 'Gone' })));
  expect(alert).not.toHaveBeenCalled();
});

test('on iOS the way back leads to the hotel’s own page, whatever that is called', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // This page is opened first and so lies beneath the confirmation. Its key is what the way back
  // must name on iOS, instead of that of the usual hotel page.
  await openScreen(similarHotelsPageKey);
  const { store, popToPage } = await open({});
  act(() => void store.dispatch(updateBooking({ status: 'UNCONFIRMED' })));
  fireEvent.press(screen.getByText('Close'));
  expect(popToPage).toHaveBeenCalledWith(similarHotelsPageKey, {});
});

test.each([
  [true, hotelBookingDetailPageKey, (id?: string) => ({ hotelIds: { quorvelBookingId: id } })],
  [false, bookingDetailEntryKey, (id?: string) => ({ bookingId: id, bookingType: 'hotel', source: 'mapp' })],
])('signed in: %p, “Manage booking” opens %s', async (isLoggedIn, page, propertiesFor) => {
  jest.spyOn(identityManager, 'isLoggedIn').mockResolvedValue(isLoggedIn);
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  const { store } = await open({ status: 'UNCONFIRMED' });
  const { id } = store.getState().bookingIdResponse.data;
  fireEvent.press(screen.getByText('Manage booking'));
  await wait(1000);
  // Comparing the whole list shows that one page was opened and no more. Arguments after the first
  // two are left out of the comparison.
  expect(push.mock.calls.map(([name, given]) => [name, given])).toEqual([[page, propertiesFor(id)]]);
});

test.each<[string, number, (page: Opened) => void]>([
  ['opens the booking once', 1, () => fireEvent.press(screen.getByText('Manage booking'))],
  ['opens nothing over another page', 0, ({ turn }) => turn('background')],
  ['opens nothing once the page is closed', 0, ({ close }) => close()],
])('“Manage booking”, with a host slow to say who is signed in, %s', async (_, pages, turnTo) => {
  // The answer takes 5 seconds and the traveller acts after 2, so each row changes something while
  // the question is open. A second press must not open a second page, and an answer that comes too
  // late must open none.
  jest.spyOn(identityManager, 'isLoggedIn').mockImplementation(() => delay(5000).then(() => true));
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  const page = await open({ status: 'UNCONFIRMED' });
  fireEvent.press(screen.getByText('Manage booking'));
  await wait(2000);
  turnTo(page);
  await wait(10_000);
  expect(push).toHaveBeenCalledTimes(pages);
});

test('the device’s back button is kept from dropping a booking', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await open({ status: 'PENDING' });
  // The handlers are called directly, as a device would. In React Native a handler that returns
  // true has dealt with the press, and the default way back doesn't happen; one such handler is
  // enough.
  expect(
    listen.mock.calls.map(([, answer]) => answer({ type: 'hardwareBackPress', timeStamp: 0 })),
  ).toContain(true);
});

test('a booking that was cancelled on its own page isn’t called booked any more', async () => {
  const quorvelBookingId = 'eu-west-1:48999';
  const details = await openScreen(hotelBookingDetailPageKey, { hotelIds: { quorvelBookingId } });
  await wait(1000);
  fireEvent.press(screen.getByText('Cancel booking'));
  await wait(1000);
  // The button that opened the question has the same name as the one that confirms it, so the last
  // match is taken.
  fireEvent.press(screen.getAllByRole('button', { name: 'Cancel booking' }).at(-1)!);
  await wait(3000);
  details.close();

  const { store, alert } = await open({ status: 'CONFIRMED' });
  await wait(3000);
  expect(screen.getByText('Your room is booked')).toBeTruthy();
  // The page first showed a booking with another number as booked. With the number of the
  // cancelled one it changes its text, though the result in the store is still CONFIRMED: the
  // cancellation goes by the number and outlasts the page it was made on.
  act(() => void store.dispatch(setBookingIdResult({ id: quorvelBookingId })));
  expect(screen.getByText('Your booking is cancelled')).toBeTruthy();

  // What the partner still answers to the booking itself.
  act(() => void store.dispatch(setBookingError({ status: 'FAILED', error: 'Gone' })));
  expect(screen.getByText('Your booking is cancelled')).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();
});

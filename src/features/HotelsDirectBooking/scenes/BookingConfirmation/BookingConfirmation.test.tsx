import { handle } from '@preview/backend/router';
import { openings } from '@preview/openings';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, BackHandler, Platform } from 'react-native';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import {
  bookingConfirmationPageKey,
  bookingDetailEntryKey,
  hotelBookingDetailPageKey,
  hotelDetailsPageKey,
  similarHotelsPageKey,
} from '@/platform/screenKeys';
import { identityManager } from '@/services/identityManager';
import { setBookingError, setBookingIdResult, updateBooking } from '@/store/actions/booking';
import { saveForm } from '@/store/actions/common';
import { setPrices } from '@/store/actions/prices';
import type { BookingResult } from '@/store/slices/booking';
import { asked, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

const open = async (result: BookingResult) => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const pop = jest.spyOn(NavigationBridge, 'pop').mockReturnValue();
  const popToPage = jest.spyOn(NavigationBridge, 'popToPage').mockReturnValue();
  const opening = await openings[bookingConfirmationPageKey](
    async address => handle({ address }).body as never,
    { ...result },
  );
  const opened = await openScreen(bookingConfirmationPageKey, opening);
  const pressAlert = () => act(async () => alert.mock.calls[0]?.[2]?.[0]?.onPress?.());
  return { ...opened, alert, pop, popToPage, pressAlert };
};

const payment = {
  cardToken: '4111',
  cardCVV: '737',
  cardHolderFullName: 'Maria',
  billAddress: { line: 'x' },
};

test.each<[BookingResult, string, boolean]>([
  [{ status: 'PRICE CHANGE', error: 'PRICE_INCREASED' }, 'The price has changed', true],
  [{ status: 'INVALID', error: 'UNAVAILABLE' }, 'This room has just sold out', false],
])('%p is told once, then the hotel shows its rates anew', async (result, title, ignoresCache) => {
  const { store, alert, pressAlert, popToPage, turn } = await open(result);
  await turn('background');
  await turn('foreground');
  expect(alert.mock.calls.map(([text]) => text)).toEqual([title]);
  expect(alert.mock.calls[0]![3]).toEqual({ cancelable: false });

  await pressAlert();
  await wait(100);
  expect(popToPage).toHaveBeenCalledWith(hotelDetailsPageKey, {});
  expect(asked('prices')).toHaveLength(1);
  expect(asked('prices')[0]!.query.get('ignoreCache') === 'true').toBe(ignoresCache);
  expect(store.getState().booking.result.status).toBe('PENDING');
  expect(alert).toHaveBeenCalledTimes(1);
});

test.each<[string, Partial<BookingResult>, object]>([
  ['the field that was wrong', { errorReason: 'CVV_WRONG' }, { ...payment, cardCVV: '' }],
  ['the card', { errorReason: 'REFER_TO_CARD_ISSUER' }, { ...payment, cardCVV: '', cardToken: '' }],
])('after a refused card the form comes back without %s', async (_, reason, expected) => {
  const { store, alert, pop } = await open({ status: 'PENDING' });
  act(() => {
    store.dispatch(saveForm('payment', payment));
    store.dispatch(setBookingError({ status: 'INVALID', error: 'PAYMENT_FAILURE', ...reason }));
  });
  expect(screen.getByText('Booking with')).toBeTruthy();
  expect(pop).not.toHaveBeenCalled();
  await wait(1000);
  expect(pop).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();

  const { form, booking, sessionToken } = store.getState();
  expect(form.payment).toEqual(expected);
  expect([booking.result.status, booking.result.error, sessionToken]).toEqual([
    'PENDING',
    'PAYMENT_FAILURE',
    'session-1',
  ]);
});

test('another failure is told before the form comes back, and only with the page in front', async () => {
  const { store, alert, pop, pressAlert, turn } = await open({ status: 'PENDING' });
  await turn('background');
  act(() => void store.dispatch(setBookingError({ status: 'FAILED', error: 'unknownException' })));
  expect(alert).not.toHaveBeenCalled();
  await turn('foreground');
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Something went wrong']);
  await pressAlert();
  await wait(1000);
  expect(pop).toHaveBeenCalledTimes(1);
});

test('without an outcome nobody is invited to book again; the summary outlives newer prices', async () => {
  const { store, popToPage } = await open({ status: 'PENDING' });
  act(() => void store.dispatch(setPrices({ roomTypes: [] })));
  await wait(121_000);
  expect(screen.getByText('NIDO. needs a little longer')).toBeTruthy();
  expect(screen.queryByText('Book another room')).toBeNull();

  act(() => void store.dispatch(updateBooking({ status: 'CONFIRMED' })));
  expect(screen.getByText('Your room is booked')).toBeTruthy();
  fireEvent.press(screen.getByText('Book another room'));
  expect(popToPage).toHaveBeenCalledWith(hotelDetailsPageKey, {});
});

test('a bank’s page that stays away can be loaded again or given up', async () => {
  const { pop } = await open({ status: '3DSECURE' });
  const fail = () => fireEvent(screen.getByTestId('3ds2_webview', { includeHiddenElements: true }), 'error');
  fail();
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Cancel')).toBeNull();
  fail();
  fireEvent.press(screen.getByText('Cancel'));
  await wait(1000);
  expect(pop).toHaveBeenCalledTimes(1);
});

test('on iOS the way back leads to the hotel’s own page, whatever that is called', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await openScreen(similarHotelsPageKey);
  const { store, popToPage } = await open({});
  act(() => void store.dispatch(updateBooking({ status: 'UNCONFIRMED' })));
  fireEvent.press(screen.getByText('Close'));
  expect(popToPage).toHaveBeenCalledWith(similarHotelsPageKey, {});
});

test.each([
  [true, hotelBookingDetailPageKey, { hotelIds: { quorvelBookingId: 'eu-west-1:48301' } }],
  [false, bookingDetailEntryKey, { bookingId: 'eu-west-1:48301', bookingType: 'hotel', source: 'mapp' }],
])('signed in: %p, “Manage booking” opens %s', async (isLoggedIn, page, properties) => {
  jest.spyOn(identityManager, 'isLoggedIn').mockResolvedValue(isLoggedIn);
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  await open({ status: 'UNCONFIRMED' });
  fireEvent.press(screen.getByText('Manage booking'));
  await wait(1000);
  expect(push.mock.calls.map(([name, given]) => [name, given])).toEqual([[page, properties]]);
});

test('the device’s back button is kept from dropping a booking', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await open({ status: 'PENDING' });
  expect(listen.mock.calls.map(([, answer]) => answer())).toContain(true);
});

test('a booking that was cancelled on its own page isn’t called booked any more', async () => {
  const quorvelBookingId = 'eu-west-1:48999';
  const details = await openScreen(hotelBookingDetailPageKey, { hotelIds: { quorvelBookingId } });
  await wait(1000);
  fireEvent.press(screen.getByText('Cancel booking'));
  await wait(1000);
  fireEvent.press(screen.getByRole('button', { name: 'Cancel booking' }));
  await wait(3000);
  details.close();

  const { store, alert } = await open({ status: 'CONFIRMED' });
  await wait(3000);
  expect(screen.getByText('Your room is booked')).toBeTruthy();
  act(() => void store.dispatch(setBookingIdResult({ id: quorvelBookingId })));
  expect(screen.getByText('Your booking is cancelled')).toBeTruthy();

  // What the partner still answers to the booking itself.
  act(() => void store.dispatch(setBookingError({ status: 'FAILED', error: 'Gone' })));
  expect(screen.getByText('Your booking is cancelled')).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();
});

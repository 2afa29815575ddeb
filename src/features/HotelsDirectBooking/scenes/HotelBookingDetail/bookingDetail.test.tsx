/*
 * Drives the booking page from opening to refund against a sample back end whose replies a test
 * can change. The helpers at the top open a booking, press buttons by name and confirm a
 * cancellation; the tests then compare the visible texts, the requests that were sent and whether
 * the app remembers the booking as cancelled. Much of it turns on timing, such as replies that are
 * lost, late or out of date, so the clock is faked and the pauses between steps matter.
 */
import { bookingBy, cancelBooking, referenceOf } from '@preview/backend/bookings';
import { fireEvent, renderHook, screen, within } from '@testing-library/react-native';
import { Clipboard, I18nManager, Linking, Modal } from 'react-native';
import type { BookingDetailEmailNavigation } from '@/app/payloads';
import { ONE_HOUR } from '@/platform/dates';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import {
  galleryPageKey,
  hotelBookingDetailEmailKey,
  hotelBookingDetailPageKey,
  hotelDetailsPageKey,
  hotelTaxiHelperKey,
} from '@/platform/screenKeys';
import type { BookingDetails } from '@/store/model/bookingDetails';
import { drag } from '@/testing/finger';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { culture } from '@/testing/samples';
import { turnApp } from '@/testing/turnApp';
import { wait } from '@/testing/wait';
import { useIsCancelled } from '../../payment/booking/cancelledBookings';

// A fixed start, noon UTC on 1 June 2030, keeps the sample dates in the future whenever the tests
// run.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

const button = (name: string) => screen.getByRole('button', { name });
/**
 * The pause leaves time for sheets to open and replies to arrive. Tests that need the moment just
 * after a press fire the event themselves.
 */
const press = async (name: string) => {
  fireEvent.press(button(name));
  await wait(1000);
};
/**
 * Querying for all matches gives an empty list when there are none, and doesn't fail when a text
 * appears twice.
 */
const shows = (text: string) => screen.queryAllByText(text).length > 0;
/**
 * Mounts the hook anew at each call, so the answer is the current one.
 */
const isKnownAsCancelled = () => renderHook(() => useIsCancelled(newest())).result.current;

/**
 * Counts up across the whole file. The first booking opened by the helper below is therefore 7001,
 * the next 7002.
 */
let bookings = 0;
/** Each test has a booking of its own: the sample back end remembers what became of it. */
const newest = () => `eu-west-1:${7000 + bookings}`;
/**
 * Leaves the counter alone, so a test can close the page and come back to the same booking.
 */
const openNewest = () => openScreen(hotelBookingDetailPageKey, { hotelIds: { quorvelBookingId: newest() } });
const open = async () => {
  // Must come before opening: from here on, the rest of the test and its changed replies mean this
  // booking.
  bookings += 1;
  const opened = await openNewest();
  await wait(1000);
  return opened;
};

/** The dialog’s button, pressed twice, has the name of the row below the dialog that opens it. */
const sayYes = () => {
  // The second press checks that an impatient double tap sends one request, not two.
  const yes = screen.getAllByRole('button', { name: 'Cancel booking' }).at(-1)!;
  fireEvent.press(yes);
  fireEvent.press(yes);
};
/**
 * Returns right after the confirmation, without a pause, so that a test can still catch the
 * request on its way.
 */
const cancel = async () => {
  await press('Cancel booking');
  sayYes();
};

test('a booking is cancelled once, says so for two seconds and shows its refund', async () => {
  // Set up before the page opens, because the event is logged on entry.
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  await open();
  expect(log.mock.calls).toContainEqual([
    'Hotels_HotelBookingDetailV2Page_Enter',
    expect.objectContaining({ currency: 'GBP', quorvelBookingId: expect.stringMatching(/^eu/) }),
  ]);

  await cancel();
  await wait(0);
  // While the request is out, the page hides its sections from screen readers. Text queries pass
  // over hidden elements, so the row isn't found although the sections are still rendered.
  expect([shows('Cancelling your booking'), shows('Cancel booking')]).toEqual([true, false]);
  await wait(500);
  // The overlay already lies over the reloaded booking, which is why both texts are found.
  expect([shows('Your booking is cancelled'), shows('Your refund is on its way')]).toEqual([true, true]);
  await wait(2000);
  expect([shows('Your booking is cancelled'), shows('Cancel booking')]).toEqual([false, false]);
  const booked = { websiteId: 'd_ni', bookingReference: referenceOf(newest()) };
  // The comparison includes the length of the list, so a second request from the double press
  // would fail here.
  expect(asked('cancelbooking')).toMatchObject([{ body: booked }]);
  // One load on entry and one after the cancellation.
  expect(asked('bookingDetailsV2')).toHaveLength(2);
});

test('who leaves during a cancellation and comes back sees how it ends', async () => {
  const { close } = await open();
  await cancel();
  // The page goes away before the reply. What is known of the running cancellation has to outlive
  // it, for the reopened page to show the same stage without sending a second request.
  close();
  await openNewest();
  expect(shows('Cancelling your booking')).toBe(true);
  await wait(500);
  expect([shows('Your booking is cancelled'), shows('Your refund is on its way')]).toEqual([true, true]);
  expect(asked('cancelbooking')).toHaveLength(1);
});

test('a refusal keeps the booking on the page and leads to the partner; the next attempt begins anew', async () => {
  const openUrl = jest.spyOn(NativeLinks, 'openUrl');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  changeReplies('cancelbooking', () => {
    // Takes the cancellation back in the sample data, so that later loads bring a booking that
    // still stands.
    bookingBy(newest()).isCancelled = false;
    const data = { cancelStatus: 'failure', supportWebAddress: 'https://support.example/' };
    return { status: 409, data };
  });
  // A part was paid back before.
  changeReplies('bookingDetailsV2', booking => {
    const { cancellationInfo, ...others } = booking as BookingDetails;
    const refundSteps = [{ refundStatus: 'Breakfast refunded', stepStatus: 'finished' }];
    return { ...others, cancellationInfo: { ...cancellationInfo, refundDetails: { refundSteps } } };
  });
  await open();
  await cancel();
  await wait(500);
  expect([shows('That didn’t work'), shows('Classic double')]).toEqual([true, true]);

  await press('Try again later');
  await cancel();
  await wait(0);
  // The second attempt must clear the message of the first before its own reply arrives.
  expect([shows('That didn’t work'), shows('Cancelling your booking')]).toEqual([false, true]);
  await wait(500);
  fireEvent.press(button('Contact the partner'));
  await wait(400);
  // The link waits for the sheet: not yet opened 400 ms after the press, but opened by 600 ms.
  expect(openUrl).not.toHaveBeenCalled();
  await wait(200);
  // A refusal by status brings no record: the address is the one known so far.
  expect(openUrl).toHaveBeenCalledWith('https://partner.example.com/help/');
  expect(asked('cancelbooking')).toHaveLength(2);
  expect(isKnownAsCancelled()).toBe(false);
});

test('a booking that was cancelled on another device says so in front again, once there is a reply', async () => {
  const { turn } = await open();
  turnApp('background');
  // Changes the sample data directly, as another device would, without a request from this app.
  cancelBooking(bookingBy(newest()));
  // The first return to the front gets a failing reply. It must leave the booking in place and not
  // keep the next return from asking again.
  changeReplies('bookingDetailsV2', () => ({ code: 500 }));
  turnApp('active');
  await wait(1000);
  changeReplies('bookingDetailsV2', booking => booking);
  turn('background');
  turn('foreground');
  // The new reply isn't there yet. The old booking stays readable meanwhile, with no placeholder
  // in its place.
  expect([shows('Confirmed'), shows('Classic double')]).toEqual([true, true]);
  await wait(1000);
  expect([shows('Confirmed'), shows('Your refund is on its way')]).toEqual([false, true]);
  expect(isKnownAsCancelled()).toBe(true);
});

// A refusal alone doesn't tell why. The booking that is loaded afterwards decides on the message,
// and the second row gives it a status that still stands.
test.each<[string, Partial<BookingDetails>, string]>([
  ['was cancelled on another device', {}, 'Your booking is cancelled'],
  ['can’t be cancelled any more', { statusInfo: { status: 'CONFIRMED' } }, 'That didn’t work'],
])('a cancellation is refused, as the booking %s', async (_, parts, told) => {
  await open();
  cancelBooking(bookingBy(newest()));
  // The spread replaces whole top-level parts, so a row's statusInfo takes the place of the one
  // from the back end.
  changeReplies('bookingDetailsV2', booking => ({ ...(booking as BookingDetails), ...parts }));
  await cancel();
  await wait(500);
  // Filtering both messages proves that the expected one is shown and the other isn't.
  expect(['Your booking is cancelled', 'That didn’t work'].filter(shows)).toEqual([told]);
});

// The rows take away or contradict one sign of a cancellation at a time, so that the other has to
// be enough.
test.each<[string, Partial<BookingDetails>]>([
  ['refund', { statusInfo: {} }],
  ['refund, whatever its status says,', { statusInfo: { status: 'CONFIRMED' } }],
  ['status', { cancellationInfo: {} }],
])('after a lost cancellation the booking is loaded again: its %s tells how it stands', async (_, parts) => {
  // Throwing stands for a lost reply. The sample back end has still cancelled the booking, as the
  // next load shows.
  changeReplies('cancelbooking', () => {
    throw new Error('The connection was lost');
  });
  await open();
  await cancel();
  await wait(500);
  expect([shows('We couldn’t connect'), shows('Classic double')]).toEqual([true, false]);

  changeReplies('bookingDetailsV2', booking => ({ ...(booking as BookingDetails), ...parts }));
  await press('Try again');
  expect([shows('We couldn’t connect'), shows('Classic double')]).toEqual([false, true]);
  expect(isKnownAsCancelled()).toBe(true);
});

// An amount and a finished step look like the refund of a cancelled booking, but the stay is still
// confirmed. Yen have no decimals, so 48,000 is shown without any.
test('a confirmed stay of which a part was paid back, in yen, still stands', async () => {
  const refundDetails = {
    refundAmount: { total: 48_000 },
    refundSteps: [{ refundStatus: 'Breakfast refunded', stepStatus: 'finished' }],
  };
  changeReplies('bookingDetailsV2', booking => {
    const { bookingInfo, ...others } = booking as BookingDetails;
    return {
      ...others,
      bookingInfo: { ...bookingInfo, currency: 'JPY' },
      cancellationInfo: { refundDetails },
    };
  });
  // The steps are asked for separately when their sheet opens, so this reply has to carry the same
  // details as the booking.
  changeReplies('refundstatus', () => ({ status: 200, data: { refundDetails } }));
  await open();
  await press('See the steps');
  expect([shows('¥48,000'), isKnownAsCancelled()]).toEqual([true, false]);
});

// Both rows are back at the booking after 11.5 seconds (10.5 and 1), while the first cancellation
// is still running.
test.each<[string, (close: () => void) => Promise<unknown>]>([
  [
    'waits for it',
    async () => {
      await wait(10_500);
      await press('Try again');
    },
  ],
  [
    'leaves the page meanwhile',
    async close => {
      close();
      await wait(10_500);
      await openNewest();
      await wait(1000);
    },
  ],
])('a cancellation takes 14 seconds: who %s never hears that the booking stands', async (_, comeBack) => {
  const { close } = await open();
  // This model is what sets the booking apart from those of the other tests, and the slow
  // cancellation depends on it.
  bookingBy(newest()).model = { specs: { your_details: { multipleNames: [{ lastName: 'Late' }] } } };
  await cancel();
  await comeBack(close);
  expect(shows('Confirmed')).toBe(true);

  // Brings the clock to 14.5 seconds, past the end of the first cancellation. The second attempt
  // thus meets a booking that is already cancelled, and its refusal must not be told as if the
  // booking stood.
  await wait(3000);
  await cancel();
  await wait(500);
  expect([shows('That didn’t work'), shows('We couldn’t connect')]).toEqual([false, true]);
  await press('Try again');
  expect(shows('Your refund is on its way')).toBe(true);
});

// Staying for 2.5 seconds covers the reply, which takes up to half a second, and the two seconds
// of the success message.
test.each<[string, (close: () => void) => Promise<unknown>]>([
  ['stays', () => wait(2500)],
  [
    'leaves the page meanwhile',
    async close => {
      close();
      await wait(1000);
      await openNewest();
      await wait(1000);
    },
  ],
])(
  'a partner shows the cancelled booking for a while: who %s and cancels again hears the truth',
  async (_, goOn) => {
    const { store, close } = await open();
    const { data } = store.getState().bookingDetailV2;
    // Keeps replying with the booking as it was before the cancellation, so loading again can't
    // reveal the truth. The app has to remember its own success.
    changeReplies('bookingDetailsV2', () => data);
    await cancel();
    await goOn(close);
    expect(shows('Your booking is cancelled')).toBe(false);

    await cancel();
    await wait(500);
    expect([shows('That didn’t work'), shows('Your booking is cancelled')]).toEqual([false, true]);
  },
);

test('after a lost cancellation, refusals are told once the booking has been loaded a minute later', async () => {
  // Opened directly and not through the helper, as this test needs a particular booking, one whose
  // cancellation is refused.
  const keptByPartner = { quorvelBookingId: 'eu-west-1:90001' };
  await openScreen(hotelBookingDetailPageKey, { hotelIds: keptByPartner });
  await wait(1000);
  changeReplies('cancelbooking', () => {
    throw new Error('The connection was lost');
  });
  await cancel();
  await wait(500);
  // Hands the replies through unchanged again, so from here on the back end's own refusals arrive.
  changeReplies('cancelbooking', body => body);

  const told: boolean[] = [];
  // Counted from the first confirmation, "Try again" loads the booking after about 0.5, 33 and
  // 65.5 seconds. The first two loads are too early to rule out that the lost cancellation still
  // goes through, so a refusal after them isn't told. The third comes more than a minute later,
  // and the next refusal is.
  for (const pause of [30_000, 30_000, 0]) {
    await press('Try again');
    await wait(pause);
    await cancel();
    await wait(500);
    told.push(shows('That didn’t work'));
  }
  expect(told).toEqual([false, false, true]);
});

test('a failed look at the refund, or one too early, leaves the steps that came with the booking', async () => {
  await open();
  await cancel();
  await wait(3000);
  changeReplies('refundstatus', () => ({ status: 500, data: {} }));
  await press('See the steps');
  expect(shows('We couldn’t connect')).toBe(true);

  // Both replies succeed but bring no details. They must not wipe out the steps that are already
  // known from the booking.
  for (const data of [null, { refundDetails: null }]) {
    await press('Close');
    changeReplies('refundstatus', () => ({ status: 200, data }));
    await press('See the steps');
    expect([shows('Banks take 5 to 10 working days.'), shows('You get back')]).toEqual([true, true]);
  }
  // Two steps are done, one is still to come.
  const steps = screen.UNSAFE_getByType(Modal);
  expect(['tick', 'time'].map(icon => steps.findAllByProps({ icon }).length)).toEqual([2, 1]);
});

// Replies may lack whole parts or have parts with nothing in them. The rows cover the two cases,
// since a check for a missing part doesn't catch an empty one.
test.each<[string, object]>([
  ['nearly all parts', { priceInfo: null }],
  [
    'what its parts should say',
    {
      images: [{}],
      roomInfo: { size: {}, bedsInfo: {} },
      rateInfo: { mealPlan: {}, mealDetails: [{}, { mealsInfo: 'Breakfast' }], paymentType: {} },
      priceInfo: { taxesAndFees: [{}], discount: {} },
    },
  ],
])('a booking that lacks %s is shown all the same', async (_, hotel) => {
  // Replaces the whole reply, so nothing from the sample booking fills the gaps.
  changeReplies('bookingDetailsV2', () => ({
    travelersInfo: { otherGuests: [{}] },
    bookingInfo: { reference: 'SL-07001-KX' },
    hotelInfo: { name: 'Old Town Inn', ...hotel },
  }));
  await open();
  // Looks for traces of missing values: printed "undefined" or "NaN", unfilled placeholders, and
  // labels or scraps of sentences left without their value.
  expect(screen.queryByText(/undefined|NaN|\{|^Guest|Total price|Booked with|^at$|^:/)).toBeNull();
  expect([shows('Old Town Inn'), shows('Getting there'), shows('Cancel booking')]).toEqual([
    true,
    false,
    false,
  ]);
});

test('a booking tells its stay, contact and full price, even if its reference is a number and a star is half', async () => {
  // The framework advises to take a package in place of its clipboard.
  jest.spyOn(console, 'warn').mockReturnValue();
  const copy = jest.spyOn(Clipboard, 'setString').mockReturnValue();
  // The reference is a number here, yet the clipboard must get it as text. The tax doesn't say
  // whether it is included, so it is added: 537 + 12 = 549.
  changeReplies('bookingDetailsV2', () => ({
    travelersInfo: { email: 'maria@post.example' },
    bookingInfo: { reference: 4830177, checkIn: '2030-06-12', checkOut: '2030-06-15' },
    hotelInfo: { name: 'Old Town Inn', stars: 4.5, priceInfo: { price: 537, taxesAndFees: [{ price: 12 }] } },
  }));
  await open();
  for (const text of ['12 Jun 2030', '15 Jun 2030', 'Your contact details', 'maria@post.example', '£549.00'])
    screen.getByText(text);
  await press('Copy');
  expect(copy.mock.calls).toEqual([['4830177']]);
  // Half a star is dropped in the spoken label: 4.5 is read as 4.
  screen.getByLabelText('Old Town Inn. 4 stars');
});

/**
 * Not included, so it comes on top of the price and is paid at the hotel.
 */
const cityTax = { title: 'City tax', price: 12, currency: 'GBP', isIncluded: false };

// In the first row the stay is the original price less the included VAT: 640 - 36 = 604. The
// discount is 640 - 576 = 64, and the total is the price plus the city tax: 576 + 12 = 588. The
// 900 yen can't be added to pounds, so they get a line of their own and stay out of the total.
test.each<[string, object, string[], paymentType?: string]>([
  [
    'with a coupon and what the hotel is still to get, some of it in yen',
    {
      price: 576,
      discount: { originalPrice: 640, discountType: 'Coupon', discountCode: '−10%' },
      taxesAndFees: [
        { ...cityTax, title: 'VAT', price: 36, isIncluded: true },
        cityTax,
        { ...cityTax, title: 'Bathing tax', price: 900, currency: 'JPY' },
      ],
    },
    [
      '3 nights £604.00',
      'VAT £36.00',
      'City tax £12.00',
      'Bathing tax ¥900',
      'Save 10% -£64.00',
      'Total £588.00',
      'Paid £576.00',
      'Pay on arrival £12.00',
      'Pay on arrival ¥900',
    ],
  ],
  [
    'where its amounts are texts and a tax has no name',
    { price: '537', taxesAndFees: [{ title: null, price: '12' }] },
    ['3 nights £537.00', '£12.00', 'Total £549.00', 'Paid £537.00', 'Pay on arrival £12.00'],
  ],
  [
    'where the hotel gets it all',
    { price: 537, taxesAndFees: [cityTax] },
    [
      '3 nights £537.00',
      'City tax £12.00',
      'Total £549.00',
      'Pay on arrival £537.00',
      'Pay on arrival £12.00',
    ],
    'PayOnArrival',
  ],
])('the price of a booking is explained line by line, %s', async (_, priceInfo, lines, key = 'Prepaid') => {
  // Rows without a payment type count as prepaid. With "PayOnArrival" the price itself moves from
  // "Paid" to "Pay on arrival".
  changeReplies('bookingDetailsV2', booking => {
    const { hotelInfo, ...others } = booking as BookingDetails;
    return { ...others, hotelInfo: { ...hotelInfo, priceInfo, rateInfo: { paymentType: { key } } } };
  });
  await open();
  await press('Price breakdown');
  // Matches any text that isn't empty, in the order of the page. Joined together, the texts must
  // agree in full, so an extra, missing or misplaced line fails the test.
  const texts = screen.getAllByText(/./).flatMap(({ props }) => props.children);
  expect(texts.join(' ')).toBe(['Price breakdown', ...lines].join(' '));
});

// Without a refund amount, the description from the cancellation policy takes its place.
test.each([
  ['£537.00', ['You get £537.00 back.', 'It reaches your account in 5 to 10 working days.']],
  [null, ['The whole stay is charged.']],
])('before a booking is given up, its refund is told, or else its terms: %s', async (amountString, told) => {
  changeReplies('bookingDetailsV2', booking => {
    const { hotelInfo, ...others } = booking as BookingDetails;
    const cancelPolicy = { cancelPossible: true, description: 'The whole stay is charged.' };
    const priceInfo = { price: 537, amountString };
    return { ...others, hotelInfo: { ...hotelInfo, priceInfo }, cancellationInfo: { cancelPolicy } };
  });
  await open();
  await press('Cancel booking');
  const texts = within(screen.UNSAFE_getByType(Modal)).getAllByText(/./);
  // Between the question and its two answers.
  expect(texts.slice(1, -2).map(({ props }) => props.children)).toEqual(told);
});

// Ten hours pass before each of the two steps, and the refund changes meanwhile: first to £179.00,
// then to none.
test('a page left open overnight asks anew with what comes back today, and so does a question', async () => {
  const comeBackAfterNight = async (amountString: string | null, press: () => unknown) => {
    jest.setSystemTime(Date.now() + 10 * ONE_HOUR);
    changeReplies('bookingDetailsV2', booking => {
      const { hotelInfo, ...others } = booking as BookingDetails;
      return { ...others, hotelInfo: { ...hotelInfo, priceInfo: { price: 537, amountString } } };
    });
    // The press comes after the clock and the reply have changed, so what it shows can only come
    // from a new load.
    await press();
    await wait(1000);
    return screen.queryAllByText(/You get/).map(({ props }) => props.children);
  };
  await open();
  expect(await comeBackAfterNight('£179.00', () => press('Cancel booking'))).toEqual([
    'You get £179.00 back.',
  ]);
  // The question itself has grown old. Confirming it loads the booking again and renews the
  // question, now without an amount, and sends nothing. The confirmation after that goes through.
  expect(await comeBackAfterNight(null, sayYes)).toEqual([]);
  expect(asked('cancelbooking')).toEqual([]);
  sayYes();
  await wait(1000);
  expect(asked('cancelbooking')).toHaveLength(1);
});

test('opened without a booking, the page says so and asks for none', async () => {
  await openScreen(hotelBookingDetailPageKey, {} as never);
  await wait(1000);
  expect(shows('We couldn’t connect')).toBe(true);
  // Fails if there is no such button, so this checks that the traveller can still leave.
  button('Back');
  expect(asked('bookingDetailsV2')).toEqual([]);
});

test('a booking leads on to its room, photos, hotel, help for the driver and each e-mail', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  await open();
  await press('In the room');
  expect(shows('Free Wi-Fi')).toBe(true);
  await press('Close');
  for (const name of ['See all photos, 1/10', 'View hotel', 'Show the driver', 'Send a receipt'])
    await press(name);
  // The choice between the two e-mails is opened anew for each of them.
  for (const name of ['Send the confirmation', 'Send the voucher']) {
    await press('Send booking details');
    await press(name);
  }

  const hotelId = '27544008001';
  const queryParameters = {
    entityId: '',
    hotelId,
    checkinDate: '2030-07-01',
    checkoutDate: '2030-07-04',
    adults: 2,
    rooms: 1,
    childrenAges: '',
    priceRepresentation: 'totalprice',
  };
  const email = {
    websiteId: 'd_ni',
    orderID: referenceOf(newest()),
    recipientEmail: 'maria@post.example',
  };
  // The company name is asked for with the receipt alone, hence the default.
  const emailPage = (emailType: string, title: string, content: string, isShowCompanyName = false) => [
    hotelBookingDetailEmailKey,
    { ...culture, ...email, emailType, title, content, isShowCompanyName },
  ];
  // Compares the page and its properties and ignores further arguments. The order is that of the
  // presses above.
  expect(push.mock.calls.map(([page, properties]) => [page, properties])).toEqual([
    [
      galleryPageKey,
      { initialRenderIndex: 0, analyticsScreen: 'HotelBookingDetailV2Page', imageSource: 'bookingDetails' },
    ],
    [hotelDetailsPageKey, { prevState: expect.objectContaining({ queryParameters }) }],
    [hotelTaxiHelperKey, { hotelId }],
    emailPage(
      'Email_Hotel_ElectronReceipt',
      'Send a receipt',
      'We’ll send a receipt for your payment to this address.',
      true,
    ),
    emailPage(
      'Email_Hotel_HotelResSuccessful',
      'Send the confirmation',
      'We’ll send the confirmation of your booking to this address.',
    ),
    emailPage(
      'Email_Hotel_Voucher',
      'Send the voucher',
      'We’ll send the voucher to this address. Show it at the hotel.',
    ),
  ]);

  // Opens the e-mail page with exactly what the last press handed over, the voucher, to prove that
  // both pages agree on the properties.
  await openScreen(hotelBookingDetailEmailKey, push.mock.lastCall![1] as BookingDetailEmailNavigation);
  expect(shows('We’ll send the voucher to this address. Show it at the hotel.')).toBe(true);
  await press('Send');
  expect(asked('bookingemail').map(({ body }) => body)).toEqual([
    { ...email, emailType: 'Email_Hotel_Voucher' },
  ]);
  expect(shows('On its way')).toBe(true);
});

test('a booking is kept after all, by the dialog’s button and by the phone’s way back', async () => {
  await open();
  await press('Cancel booking');
  await press('Keep it');
  expect(shows('Cancel this booking?')).toBe(false);

  await press('Cancel booking');
  expect(shows('Cancel this booking?')).toBe(true);
  // React Native's modal raises this event for the Android back button.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await wait(1000);
  expect([shows('Cancel this booking?'), shows('Confirmed')]).toEqual([false, true]);
  expect(asked('cancelbooking')).toEqual([]);
});

// The distance is mirrored for right-to-left languages, where the closing push goes the other way.
test.each([
  ['left to right', false, 300],
  ['right to left', true, -300],
])('%s, a refund that has arrived shows its steps until a finger pushes them away', async (_, isRTL, way) => {
  jest.replaceProperty(I18nManager, 'isRTL', isRTL);
  // A booking of the sample back end that is already refunded, so no cancellation is needed first.
  await openScreen(hotelBookingDetailPageKey, { hotelIds: { quorvelBookingId: 'eu-west-1:90002' } });
  await wait(1000);
  expect([shows('Your refund has arrived'), shows('Cancel booking')]).toEqual([true, false]);
  await press('See the steps');
  const steps = ['Booking cancelled', 'Refund on its way', 'Refunded'];
  // Drags the same sheet further each time it is called, so the order of the distances matters.
  const shownAfter = (distance: number) => {
    drag(screen.getByText('You get back'), distance);
    return steps.filter(shows);
  };
  // Left to right, the drags are 100, -300 and 300. The first is too short and the second goes the
  // wrong way, so the steps stay; the third closes the sheet.
  expect([way / 3, -way, way].map(shownAfter)).toEqual([steps, steps, []]);
});

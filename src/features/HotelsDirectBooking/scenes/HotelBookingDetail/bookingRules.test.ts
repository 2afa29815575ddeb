/*
 * Pins down the rules behind the booking detail page without rendering it: prices, refund state,
 * step times, amenity icons, meal lines and what depends on today's date. Rows in a table feed
 * plain functions, and the expected objects name just the fields that matter to a case. Cases that
 * depend on the day set a fake clock through at before they call the function.
 */
import { culture } from '@/platform/culture';
import type { BookedPrice, BookingDetails, RefundDetails } from '@/store/model/bookingDetails';
import { hotelPageOf } from './informationCard/hotelPage';
import { iconsInRow } from './informationCard/iconsInRow';
import { roomFactsOf } from './informationCard/roomFactsOf';
import { canSendDetails } from './manage/whatCanBeDone';
import { refundStateOf } from './refund/refundState';
import { stepTimeOf } from './refund/stepTime';
import { bookingPriceOf } from './sections/bookingPrice';

// Without this the clock set by at would stay frozen for the tests after it.
afterEach(() => jest.useRealTimers());

/**
 * With a price of 100, the included 20 comes off the room, which leaves 80. The 15 on top stays
 * out of the price and lifts the total to 115.
 */
const included = { title: 'VAT', price: 20, currency: 'GBP', isIncluded: true };
const onTop = { title: 'City tax', price: 15, currency: 'GBP', isIncluded: false };
/**
 * A currency other than the booking's can't be summed with it. The room stays at 100 even where
 * such a tax is included, and only the one still to be paid is listed as foreignOnArrival.
 */
const inYen = { ...onTop, price: 900, currency: 'JPY' };
/**
 * Against a price of 100 it saves 20. The share is taken from the room before the coupon and
 * without included tax: 120 - 20 = 100, so 20 percent. Where the tax is the whole original price,
 * nothing is left to divide by and the percent is undefined.
 */
const coupon = { originalPrice: 120, discountType: 'Coupon' };

test.each<[string, Partial<BookedPrice>, object]>([
  ['no taxes', {}, { room: 100, excluded: 0, total: 100, discount: undefined }],
  ['taxes', { taxesAndFees: [included, onTop] }, { room: 80, excluded: 15, total: 115 }],
  [
    'a coupon',
    { taxesAndFees: [included, onTop], discount: coupon },
    { room: 100, total: 115, discount: { isCoupon: true, amount: 20, percent: 20 } },
  ],
  [
    'a share that fractions would round down',
    { price: 0.71, discount: { ...coupon, originalPrice: 1 } },
    { discount: { isCoupon: true, amount: 0.29, percent: 29 } },
  ],
  [
    'a coupon on nothing but taxes',
    { price: 10, taxesAndFees: [included], discount: { ...coupon, originalPrice: 20 } },
    { discount: { isCoupon: true, amount: 10, percent: undefined } },
  ],
  [
    'a coupon that saved nothing',
    { taxesAndFees: [included], discount: { ...coupon, originalPrice: 100 } },
    { room: 80, discount: undefined },
  ],
  [
    'a tax in another currency',
    { taxesAndFees: [inYen, { ...inYen, isIncluded: true }] },
    { room: 100, excluded: 0, total: 100, foreignOnArrival: [inYen] },
  ],
])('price of a booking with %s', (_, price, expected) => {
  // A row's own price replaces the 100, and fields a row doesn't expect go unchecked.
  expect(bookingPriceOf({ price: 100, ...price }, 'GBP')).toMatchObject(expected);
});

const finished = (refundStatus: string) => ({ refundStatus, stepStatus: 'finished' });
const waiting = { refundStatus: 'last', stepStatus: 'not_started' };

// While a refund is under way its text comes from the latest finished step, here b and not the
// waiting one after it. With no step finished, a waiting one still supplies the text.
test.each<[string, string, RefundDetails['refundSteps'], object | undefined]>([
  ['no refund', 'CANCELLED', undefined, undefined],
  ['no steps', 'CANCELLED', [], undefined],
  ['under way', 'CANCELLED', [finished('a'), finished('b'), waiting], { isSuccessful: false, text: 'b' }],
  ['not begun', 'CANCELLED', [waiting, waiting], { isSuccessful: false, text: 'last' }],
  ['arrived', 'CANCELLED', [{ ...finished('a'), refundSuccess: true }, waiting], { isSuccessful: true }],
  ['named as failed', 'FAILED_REFUND', [waiting], { isSuccessful: true, hasSteps: false }],
])('refund: %s', (_, status, refundSteps, expected) => {
  const state = refundStateOf(status, { refundSteps });
  // toMatchObject needs an object to compare with, so undefined is checked on its own.
  if (expected) expect(state).toMatchObject(expected);
  else expect(state).toBeUndefined();
});

test('the time of a step names the device’s own zone in whole hours, or nothing at all', () => {
  // The offset counts minutes from local time to UTC, so zones ahead of it are negative: -330 is
  // five and a half hours ahead, and the label keeps the 5.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-330);
  expect(stepTimeOf('2030-06-01T08:00:00Z')).toMatch(/\S\(GMT\+05\)$/);
  expect([stepTimeOf(undefined), stepTimeOf('soon')]).toEqual(['', '']);
});

/**
 * Stands for a code with an entry in the icon table; Pool stands for one without.
 */
const wifi = 'WifiService';
// So wide, the row has room for four icons.
test.each([
  ['icons for all', [wifi], 176, { codes: [wifi], hasArrow: false }],
  ['one without', [wifi, 'Pool'], 176, { codes: [wifi], hasArrow: true }],
  ['none with', ['Pool'], 176, { codes: [], hasArrow: true }],
  ['too many', [wifi, wifi, wifi, wifi, wifi, 'Pool'], 176, { codes: Array(4).fill(wifi), hasArrow: false }],
])('amenities in one row: %s', (_, codes, width, expected) => {
  // In the last row five of the six codes have icons. They are filtered before they are cut to
  // four, and no arrow is shown because 5 < 4 fails. With one icon, 1 < 4 leaves a slot for it.
  expect(iconsInRow(codes, width)).toEqual(expected);
});

test.each([
  ['en-US', '12 Jun: Breakfast'],
  ['de-DE', '12. Jun: Breakfast'],
  ['ja-JP', '6月12日: Breakfast'],
])('in %s the meals of a day read “%s”', (fullLocale, meals) => {
  jest.replaceProperty(culture, 'fullLocale', fullLocale);
  const mealPlan = { title: 'Breakfast included', baselineDelta: 'positive' };
  const mealDetails = [{ date: '2030-06-12', mealsInfo: 'Breakfast' }];
  // An empty room and an empty policy add no facts, so the meal plan must be the only entry.
  expect(roomFactsOf({}, { mealPlan, mealDetails }, {})).toMatchObject([{ details: [meals] }]);
});

const at = (moment: string) => jest.useFakeTimers({ now: new Date(moment) });

test.each([
  ['2030-06-03', true],
  ['2030-06-02', false],
  ['2030-06-01', false],
  [undefined, false],
])('on 1 June, late, details of a stay until %s can be sent: %s', (checkOut, expected) => {
  // Half an hour before midnight UTC, a stay that ends the next day is already too late, while one
  // that ends on 3 June is not.
  at('2030-06-01T23:30:00Z');
  expect(canSendDetails({ bookingInfo: { checkOut } })).toBe(expected);
});

// Without a zone these moments are read in the device's local time. At noon on 31 May the booked
// nights are still ahead and are kept; by the evening of 1 June the search becomes that night
// alone, though the booking runs to 4 June.
test.each([
  ['ahead', '2030-05-31T12:00:00', ['2030-06-01', '2030-06-04']],
  ['begun', '2030-06-01T18:00:00', ['2030-06-01', '2030-06-02']],
])('the hotel of a stay that is %s opens for nights that can be booked', (_, moment, dates) => {
  at(moment);
  // The cast allows a booking that holds little more than what hotelPageOf reads.
  const booking = {
    hotelInfo: { hotelId: '1' },
    bookingInfo: { checkIn: '2030-06-01', checkOut: '2030-06-04', childrenAges: [3, 7] },
  } as BookingDetails;
  const query = hotelPageOf(booking).prevState.queryParameters;
  expect([query?.checkinDate, query?.checkoutDate]).toEqual(dates);
  expect(query?.childrenAges).toBe('3,7');
});

/*
 * Renders `RoomRateCard` whole and checks what a guest can read and press on it. `card` builds
 * props with fresh mocks for each call, so a test counts only the presses on its own card. Fake
 * timers let the tests step over the pause in which a second press on the button is ignored.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { rateOf } from '@/testing/samples';
import { RoomRateCard, type RoomRateCardProps } from './RoomRateCard';

/**
 * £264 stands between £237 and £259, so the "£237~£259" expected further down is the first and the
 * last of the other rates, not the lowest and the highest.
 */
const [rate, ...others] = ['£207', '£237', '£264', '£259'].map(total =>
  rateOf({ price: { total, perNight: '£69' } }),
);

/**
 * By default the card stands for its whole group, whose first rate is the card's own. `more` comes
 * last, so a test can replace any of these props.
 */
const card = (more: Partial<RoomRateCardProps> = {}): RoomRateCardProps => ({
  rate: rate!,
  roomType: { id: 'r', name: 'Classic double' },
  group: { commendatoryFlag: '', commendatoryValues: [], rates: [rate!, ...others] },
  totalNights: 3,
  hotelsTotalCostUpfrontEnabled: false,
  goToDBook: jest.fn(),
  openPriceBreakdown: jest.fn(),
  openCheapestRateInfo: jest.fn(),
  toggleShowMoreOptionsModal: jest.fn(),
  ...more,
});

// The press guard counts time, which has to stand still between two presses and move only when a
// test advances it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a rate is chosen once within two seconds, also when the card is drawn anew', () => {
  const given = card({ hotelsTotalCostUpfrontEnabled: true });
  render(<RoomRateCard {...given} />);
  fireEvent.press(screen.getByText('Select'));
  // The copy is a new object with the same content. A guard that started anew with each rate
  // object would let the second press through.
  screen.rerender(<RoomRateCard {...given} rate={{ ...given.rate }} />);
  fireEvent.press(screen.getByText('Select'));
  expect(given.goToDBook).toHaveBeenCalledTimes(1);
  expect(given.goToDBook).toHaveBeenCalledWith(rate, 'detail_rate_card_cta_book');

  // Exactly at two seconds the guard is open again.
  act(() => jest.advanceTimersByTime(2000));
  fireEvent.press(screen.getByText('Select'));
  expect(given.goToDBook).toHaveBeenCalledTimes(2);
});

test('each place on the card has one deed, and the spinner none', () => {
  const given = card();
  render(<RoomRateCard {...given} />);
  // A press on something without a handler of its own goes up to the nearest parent that has one,
  // here the card. A spinner that didn't take the press would therefore open the rate's info.
  fireEvent.press(screen.getByText('Select'));
  fireEvent.press(screen.getByTestId('button-spinner'));
  expect(given.openCheapestRateInfo).not.toHaveBeenCalled();

  fireEvent.press(screen.getByHintText('Price breakdown'));
  expect(given.openPriceBreakdown).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('View more (£237~£259)'));
  expect(given.toggleShowMoreOptionsModal).toHaveBeenCalledWith(given.group);
  expect(given.openCheapestRateInfo).not.toHaveBeenCalled();

  // The room's name has no handler, so this press reaches the card itself. The link has its own,
  // and each press must count once: two in all.
  fireEvent.press(screen.getByText('Classic double'));
  fireEvent.press(screen.getByText('View details'));
  expect(given.openCheapestRateInfo).toHaveBeenCalledTimes(2);
});

// The sample costs £207 in all and £69 a night. For a stay of one night the total is shown but
// labelled as the price of a night.
test.each<[string, Partial<RoomRateCardProps>, string[]]>([
  ['the stay', {}, ['£207', 'total']],
  ['a night', { nightType: 'per' }, ['£69', 'a night']],
  ['the only night', { totalNights: 1 }, ['£207', 'a night']],
])('the price is that of %s', (_, more, expected) => {
  render(<RoomRateCard {...card(more)} />);
  for (const text of expected) expect(screen.getByText(text)).toBeTruthy();
});

test('the old price is the deal’s before the coupon’s; only a direct discount has a badge', () => {
  // With type 1 the old price of £300 appears without a badge; the same deal with type 2, below,
  // brings "Save 15%".
  const couponDeal = { discountType: 1, discountPercentage: 15, priceWithoutCoupon: '£300' };
  render(<RoomRateCard {...card({ rate: rateOf({ couponDeal }) })} />);
  expect(screen.getByText('£300')).toBeTruthy();
  expect(screen.queryByText('Save 15%')).toBeNull();

  // Here both old prices are known: £250 before the deal's discount and £300 before the coupon.
  // Only £250 may appear.
  const both = rateOf({
    couponDeal: { ...couponDeal, discountType: 2 },
    cugRate: { cugWithoutLabel: 'Members’ price', priceWithoutDiscount: '£250' },
  });
  screen.rerender(<RoomRateCard {...card({ rate: both })} />);
  expect(screen.queryByText('£300')).toBeNull();
  for (const text of ['£250', 'Save 15%', 'Members’ price']) expect(screen.getByText(text)).toBeTruthy();
});

// The title is "No meals" both times, so only the delta can make the heading say that breakfast is
// included.
test.each([
  ['positive', 'Breakfast included'],
  ['negative', 'No meals'],
])('above a group, a %s meal plan reads "%s"', (baselineDelta, expected) => {
  const only = rateOf({ rateFeatures: [{ key: 'mealPlan', title: 'No meals', baselineDelta }] });
  const group = { ...card().group, rates: [only] };
  render(<RoomRateCard {...card({ rate: only, group, withExpanded: true, isFirstRate: true })} />);
  // With a positive delta the heading and the card's own term differ, so both are shown and both
  // match. The heading comes first in the tree.
  const [heading] = screen.getAllByText(/Breakfast included|No meals/);
  expect(heading).toHaveTextContent(expected);
});

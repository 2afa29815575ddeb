/*
 * Renders the footer for made-up rates and checks its texts on both steps, the link to the price
 * breakdown and the button. `footer` supplies defaults that each test overrides, and puts the
 * setting for the total cost into a store of its own. The sheet is a mock that doesn't change by
 * itself, so a test that needs it open passes it in as shown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import type { Rate } from '@/store/model/prices';
import { createTestStore } from '@/store/testing';
import { rateOf } from '@/testing/samples';
import type { SheetName } from '../step/stepSheet';
import { CheckoutPriceFooter } from './CheckoutPriceFooter';
import type { FooterProps } from './footerProps';

/**
 * Overrides replace a whole property: a test that passes `sheet` or `button` has to give all its
 * fields, as nothing is merged with the defaults.
 */
const footer = (props: Partial<FooterProps>, hotelsTotalCostUpfrontEnabled = false) => (
  <Provider store={createTestStore({ config: { hotelsTotalCostUpfrontEnabled } })}>
    <CheckoutPriceFooter
      rate={rateOf({ price: { totalWithTaxes: '£207' } })}
      hasPriceDropped={false}
      currentStep={0}
      analyticsEventPrefix="Hotels_Checkout_YourDetails"
      button={{ title: 'Next', hasLock: false, isDisabled: false, onPress: jest.fn() }}
      sheet={{ shown: null, open: jest.fn(), close: jest.fn() }}
      {...props}
    />
  </Provider>
);

const onArrival = { partnerRef: 'p', roomRef: 'r', rateRef: '1', paymentType: 'PayOnArrival' };
const price = { totalWithTaxes: '£207' };
/**
 * The two parts are in different currencies, so they can't be added up and have to be shown
 * separately.
 */
const split = { ...price, payNow: { text: '£200' }, payOnArrival: { text: '$7' } };
const guaranteePolicy = { depositAmount: '$50' };
const dropPrice = { totalWithTaxes: '£240' };

/**
 * The two lists at the end are the texts on the first step and those on the payment step.
 */
type Case = [string, { rate?: Partial<Rate>; isTotalCost?: boolean; dropped?: boolean }, string[], string[]];

// `...expected` gathers both lists into one array, so that the step's number picks the right one:
// `expected[0]` for the guest's details, `expected[1]` for the payment.
test.each<Case>([
  ['the total', {}, ['£207', 'Price breakdown'], ['£207', 'Price breakdown']],
  [
    'the total before it dropped',
    { rate: { dropPrice }, dropped: true },
    ['£207', '£240', 'Price breakdown'],
    ['£207', '£240', 'Price breakdown'],
  ],
  [
    'one total once the drop is no news any more',
    { rate: { dropPrice } },
    ['£207', 'Price breakdown'],
    ['£207', 'Price breakdown'],
  ],
  [
    'one total where it stayed the same',
    { rate: { dropPrice: price }, dropped: true },
    ['£207', 'Price breakdown'],
    ['£207', 'Price breakdown'],
  ],
  [
    'what is held until the arrival',
    { rate: { href: onArrival, guaranteePolicy } },
    ['£207', 'Price breakdown'],
    ['Held on your card now', '$50', 'You pay £207 at the hotel'],
  ],
  ['the total cost', { isTotalCost: true }, ['£207', 'Taxes and fees included'], ['£207', 'To pay now']],
  [
    'the total cost in two parts',
    { isTotalCost: true, rate: { price: split, guaranteePolicy } },
    ['£200', 'To pay now', 'and $7 on arrival'],
    ['£200', 'To pay now'],
  ],
  [
    'the total cost that is paid on arrival',
    { isTotalCost: true, rate: { price: { ...price, payOnArrival: { text: '£207' } } } },
    ['£207', 'Taxes and fees included'],
    ['£207', 'Pay on arrival'],
  ],
  [
    'the total cost that is charged now, not the deposit beside it',
    { isTotalCost: true, rate: { price: { ...price, payNow: { text: '£207' } }, guaranteePolicy } },
    ['£207', 'Taxes and fees included'],
    ['£207', 'To pay now'],
  ],
  [
    'a deposit and the cost on arrival',
    { isTotalCost: true, rate: { price: { ...split, payNow: {} }, guaranteePolicy } },
    ['$50', 'Held on your card now', 'and $7 on arrival'],
    ['$50', 'Held on your card now'],
  ],
])('shows %s on both steps', (_, { rate, isTotalCost, dropped = false }, ...expected) => {
  for (const currentStep of [0, 1]) {
    const button = { title: '', hasLock: false, isDisabled: false, onPress: jest.fn() };
    // A `price` in the case's rate replaces the default one whole, which is why the cases above
    // spread `price` or `split` into theirs.
    const props = { rate: rateOf({ price, ...rate }), hasPriceDropped: dropped, currentStep, button };
    const { unmount } = render(footer(props, isTotalCost));
    // Icons are texts of one character, or follow a text in its line.
    const texts = screen.getAllByText(/../).map(({ props }) => [props.children].flat()[0]);
    // The order counts as well: for the cost in two parts the first step has to give £200, “To pay
    // now” and “and $7 on arrival” from top to bottom.
    expect(texts).toEqual(expected[currentStep]);
    unmount();
  }
});

test('the breakdown is opened and closed by the same link, and reported when it opens', () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const sheet = { open: jest.fn<void, [SheetName]>(), close: jest.fn() };
  render(footer({ sheet: { ...sheet, shown: null } }));
  fireEvent.press(screen.getByText('Price breakdown'));
  expect(sheet.open).toHaveBeenCalledWith('priceBreakdown');

  // Opening was only recorded by the mock, so the open sheet has to be handed in before the second
  // press.
  screen.rerender(footer({ sheet: { ...sheet, shown: 'priceBreakdown' } }));
  fireEvent.press(screen.getByText('Price breakdown'));
  expect(sheet.close).toHaveBeenCalledTimes(1);
  // Two presses, but one event: closing isn't reported. The name is the step's prefix followed by
  // the deed.
  expect(log.mock.calls.map(([name]) => name)).toEqual(['Hotels_Checkout_YourDetails_SeeDetailsTapped']);
});

test('the button leads on after the sheet has been told to close', () => {
  // Faked timers hold back what the press leaves for later, so the state in between can be looked
  // at.
  jest.useFakeTimers();
  const deeds: string[] = [];
  const sheet = { shown: 'priceBreakdown' as const, open: jest.fn(), close: () => deeds.push('close') };
  const button = { title: 'Next', hasLock: false, isDisabled: false, onPress: () => deeds.push('next') };
  render(footer({ sheet, button }));
  fireEvent.press(screen.getByText('Next'));
  // Only the closing has happened so far. The step's own action waits for a timer and must not run
  // in the same turn.
  expect(deeds).toEqual(['close']);
  act(() => jest.runAllTimers());
  expect(deeds).toEqual(['close', 'next']);
  jest.useRealTimers();
});

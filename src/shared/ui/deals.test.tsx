/*
 * Checks the badges and the countdown that go with a discount. Each test runs on a clock that
 * stands at `start` until it is moved, and offers are dated relative to it, so the worded times
 * come out the same on every run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { LmrAppearanceProvider } from '@/shared/kit/appearance';
import { CountdownText } from './CountdownText';
import { CouponBadge } from './CouponBadge';
import { CugBadgePlus } from './CugBadgePlus';

const start = new Date('2027-06-12T12:00:00Z');
const inMinutes = (minutes: number) => new Date(start.getTime() + minutes * 60_000).toISOString();

beforeEach(() => jest.useFakeTimers({ now: start }));
afterEach(() => jest.useRealTimers());

describe('CouponBadge', () => {
  // The offer ends 90 minutes after the frozen clock, which the explanation words as "1 hour and
  // 30 minutes". Without a partner's name the badge is mere text.
  const badge = (partnerName?: string) => (
    <CouponBadge
      couponDiscount={15}
      partnerName={partnerName}
      expirationDateTime={inMinutes(90)}
      analyticsPrefix="Hotels_"
      analyticsScreen="DayView"
    />
  );

  test.each(['closeButton', 'confirmButton', 'modal-backdrop'])(
    'explains itself, logs that once, and goes away by %s',
    closing => {
      const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
      render(badge('$taylark'));
      fireEvent.press(screen.getByText('Save 15%'));
      expect(screen.getByText('Save 15% on this stay')).toBeTruthy();
      expect(screen.getByText(/\$taylark takes this off.*1 hour and 30 minutes/)).toBeTruthy();

      // The backdrop is hidden from screen readers, and a plain query would skip it.
      fireEvent.press(screen.getByTestId(closing, { includeHiddenElements: true }));
      expect(screen.queryByText('Save 15% on this stay')).toBeNull();
      // The whole list of calls is compared, so an event logged on closing would fail the test
      // too.
      expect(log.mock.calls).toEqual([
        ['Coupon_CouponBadge_Tapped', { analyticsPrefix: 'Hotels_', analyticsScreen: 'DayView' }],
      ]);
    },
  );

  test('is no button where nobody is known to grant the discount', () => {
    render(badge());
    expect(screen.getByText('Save 15%')).toBeTruthy();
    expect(screen.queryByRole('button')).toBeNull();
  });
});

describe('CountdownText', () => {
  const countdown = (expirationDateTime: string) => (
    <CountdownText
      translationString="Ends in {strong}{time}{/strong}."
      timePlaceholder="{time}"
      expirationDateTime={expirationDateTime}
    />
  );

  test('counts down every half minute until the end, then stops', () => {
    render(countdown(inMinutes(2)));
    expect(screen.getByText('Ends in 2 minutes.')).toBeTruthy();
    // One minute spans two ticks of half a minute. After the second minute the time is an empty
    // text, and the rest of the sentence stays: "Ends in .".
    act(() => jest.advanceTimersByTime(60_000));
    expect(screen.getByText('Ends in 1 minute.')).toBeTruthy();
    act(() => jest.advanceTimersByTime(60_000));
    expect(screen.getByText('Ends in .')).toBeTruthy();
    // A timer left behind would go on waking the app for an offer that is over.
    expect(jest.getTimerCount()).toBe(0);
  });

  test('has no timer for an offer that is over', () => {
    render(countdown(inMinutes(-1)));
    expect(screen.getByText('Ends in .')).toBeTruthy();
    expect(jest.getTimerCount()).toBe(0);
  });
});

test.each([
  ['Members’ price', '−12%', ['Members’ price', '−12%']],
  ['', '−12%', ['−12%']],
  ['Members’ price', undefined, ['Members’ price']],
  [null, '', []],
])('CugBadgePlus with %j and %j draws %j', (description, discount, expected) => {
  render(
    <LmrAppearanceProvider colorScheme="dark">
      <CugBadgePlus description={description} discount={discount} />
    </LmrAppearanceProvider>,
  );
  // Collects each text of at least one character in the order drawn, so a row proves both what is
  // there and what is left out: null, undefined and an empty text draw nothing.
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(expected);
});

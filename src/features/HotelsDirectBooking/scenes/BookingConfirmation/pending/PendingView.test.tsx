/*
 * Checks when the wait for a booking's result ends and which events are logged until then, by
 * running the real view on fake timers. The table's cases go through `wait`, which moves the clock
 * in steps of 100 ms and hands in the result at a given moment. The other tests render the view
 * themselves, to look at the countdown and at the steps of one partner.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { createTestStore } from '@/store/testing';
import { rateOf } from '@/testing/samples';
import { PendingView } from './PendingView';

const NOW = new Date(2030, 5, 1, 12).getTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

/** Watches the view for three minutes, as its owner does: what ends the wait replaces it. */
const wait = (props: { resultAt?: number; has3DSecure?: boolean }) => {
  // Infinity never equals the elapsed time, so by default no result comes.
  const { resultAt = Number.POSITIVE_INFINITY, has3DSecure = false } = props;
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const store = createTestStore();
  // A list rather than one number, so that a second call before the loop stops would fail the
  // comparison.
  const ends: number[] = [];
  const view = (hasResult: boolean) => (
    <Provider store={store}>
      <PendingView
        rate={null}
        isPreparing={false}
        hasResult={hasResult}
        has3DSecure={has3DSecure}
        onWaitEnd={() => ends.push(Date.now() - NOW)}
      />
    </Provider>
  );
  // A result at 0 has to be in the first render, because the loop first compares the time after
  // 100 ms.
  render(view(resultAt === 0));
  // The limit lies beyond the 120 s of the countdown and stops the loop if nothing ends the wait.
  while (ends.length === 0 && Date.now() - NOW < 180_000) {
    act(() => jest.advanceTimersByTime(100));
    // The comparison is exact, so `resultAt` must be a multiple of 100.
    if (Date.now() - NOW === resultAt) screen.rerender(view(true));
  }
  screen.unmount();
  const events = log.mock.calls.map(([name]) => name.replace('Hotels_Checkout_PendingView_', ''));
  return { ends, events };
};

// Left alone, the second step lights after 5 s and the third after 15 s. A result at 3 s lights
// the second at once, the third 400 ms later, and ends the wait after another 1000 ms: 4400. At 10
// s two are lit, so only the 1000 ms remain. At 20 s all are lit and the wait ends at once.
test.each<[string, Parameters<typeof wait>[0], number, string[]]>([
  ['is there at once', { resultAt: 0 }, 1400, ['Steps_Timeout']],
  ['comes after 3 s', { resultAt: 3000 }, 4400, ['Steps_Timeout']],
  ['comes after 10 s', { resultAt: 10_000 }, 11_000, []],
  ['comes after 20 s', { resultAt: 20_000 }, 20_000, ['Steps_Timeout']],
  ['comes after the bank’s check', { resultAt: 3000, has3DSecure: true }, 3000, []],
  ['never comes', {}, 120_000, ['Steps_Timeout', 'Timeout']],
])('a result that %s', (_, props, end, events) => {
  expect(wait(props)).toEqual({ ends: [end], events });
});

test('the last half minute is counted, and time in the background counts, too', () => {
  const onWaitEnd = jest.fn();
  render(
    <Provider store={createTestStore()}>
      <PendingView
        rate={null}
        isPreparing={false}
        hasResult={false}
        has3DSecure={false}
        onWaitEnd={onWaitEnd}
      />
    </Provider>,
  );
  // After 89 s there are 31 s left, one more than the countdown shows.
  act(() => jest.advanceTimersByTime(89_000));
  // A screen reader is spared the ticking.
  const ticking = { includeHiddenElements: true };
  expect(screen.queryByText('31', ticking)).toBeNull();
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByText('26', ticking)).toBeTruthy();

  // This moves only the clock and fires no timer, as when an app sleeps. The next tick, within 100
  // ms, then finds no time left.
  jest.setSystemTime(NOW + 500_000);
  expect(onWaitEnd).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(onWaitEnd).toHaveBeenCalledTimes(1);
});

test('one partner’s travellers see each step being done', () => {
  // This partner's id is what makes the view draw the steps in place of the tip about waiting.
  const rate = rateOf({ partner: { partnerId: 'd_ct', name: 'Citadine' } });
  render(
    <Provider store={createTestStore()}>
      <PendingView
        rate={rate}
        isPreparing={false}
        hasResult={false}
        has3DSecure={false}
        onWaitEnd={jest.fn()}
      />
    </Provider>,
  );
  expect(screen.getByText('Reserving the room')).toBeTruthy();
  expect(screen.queryByText(/up to two minutes/)).toBeNull();
});

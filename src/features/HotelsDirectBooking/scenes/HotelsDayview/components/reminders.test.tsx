/*
 * Checks when the reminders of an old search open, what they log and what their buttons do. Time
 * is a fake clock that starts at noon and moves only through pass, while the helper open draws the
 * plain reminder and returns a function that changes its props as the screen would. The last test
 * draws the reminder of changed prices instead, whose button starts the period again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { appsHotelEvents } from '@/analytics/events/appsHotelEvents';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { createTestStore } from '@/store/testing';
import { PriceChangeReminder } from './PriceChangeReminder';
import { StaleSearchReminder } from './StaleSearchReminder';
import type { Freshness } from './useStaleReminder';

const noon = new Date('2027-06-12T12:00:00Z');
const MINUTE = 60_000;
/**
 * Reads the fake clock, so it has to be called inside a test; that is why the table below holds
 * ages and not dates.
 */
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * MINUTE);
/**
 * Wrapped in act so that what the timers change is drawn before the next check.
 */
const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * MINUTE));

/**
 * Shared by all tests and cleared before each, so that counts of calls start at zero.
 */
const deeds = { setSearchStartFinishCycleId: jest.fn(), onRefreshAction: jest.fn() };
let logged: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers({ now: noon });
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.clearAllMocks();
  logged = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
});
afterEach(() => jest.useRealTimers());

/** Draws a reminder and hands back how to change what the screen tells it. */
const open = (first: Partial<Freshness>, minutesBeforeRefreshPrices = 15) => {
  const store = createTestStore({ config: { minutesBeforeRefreshPrices } });
  // Kept between changes: a later change touches only what it names, and the rest stays as it was.
  let freshness: Freshness = {
    startTimeDate: null,
    screenIsInForeground: true,
    searchResultsStale: false,
    ...first,
  };
  const reminder = () => (
    <Provider store={store}>
      <StaleSearchReminder {...freshness} {...deeds} />
    </Provider>
  );
  render(reminder());
  return (change: Partial<Freshness>) => {
    freshness = { ...freshness, ...change };
    screen.rerender(reminder());
  };
};

const isOpen = () => screen.queryByText('Welcome back') !== null;

// The columns are the name, the age of the search in minutes, the configured limit and whether the
// reminder opens. An age equal to the limit already counts as old, while NaN and 0 switch the
// reminder off.
test.each([
  ['in time', 14, 15, false],
  ['at the very deadline', 15, 15, true],
  ['long after it', 20, 15, true],
  ['without a usable number of minutes', 20, Number.NaN, false],
  ['with none at all', 20, 0, false],
])('%s: a search of %i minutes, reminded of after %d', (_, age, minutes, expected) => {
  open({ startTimeDate: minutesAgo(age) }, minutes);
  expect(isOpen()).toBe(expected);
  // The event goes with the opening: once if the dialog is there, otherwise not at all.
  expect(logged.mock.calls).toEqual(expected ? [['StaleSearchEvent', {}]] : []);
});

test('counts from the completed search, in the background too', () => {
  const change = open({});
  // With no completed search there is nothing to count from, even after an hour.
  pass(60);
  expect(isOpen()).toBe(false);

  // The search is 13 minutes old here and 14 after the first minute in the background, which is
  // still in time. Five more make it 19, past the limit of 15, yet the dialog waits until the
  // screen is back in front.
  change({ startTimeDate: minutesAgo(13) });
  change({ screenIsInForeground: false });
  pass(1);
  change({ screenIsInForeground: true });
  expect(isOpen()).toBe(false);
  change({ screenIsInForeground: false });
  pass(5);
  expect(isOpen()).toBe(false);
  change({ screenIsInForeground: true });
  expect(isOpen()).toBe(true);
});

test('a search that the back end dropped is old at once, and logged each time', () => {
  const change = open({ startTimeDate: noon });
  change({ searchResultsStale: true });
  expect(isOpen()).toBe(true);
  change({ searchResultsStale: false });
  change({ searchResultsStale: true });
  // Passes the ordinary limit of 15 minutes as well, which must not add a third event to the two
  // from the drops.
  pass(20);
  expect(logged).toHaveBeenCalledTimes(2);
});

// Both are too large for a plain timer: 1e6 minutes are 6e10 ms, above the 2147483647 ms that a
// timer can take, and 1e15 minutes are 6e19 ms, beyond the last moment a Date can hold. A limit
// that overflowed could open the dialog at once.
test.each([1e6, 1e15])('is never shown where %d minutes mean never', minutes => {
  open({ startTimeDate: noon }, minutes);
  pass(60);
  expect(isOpen()).toBe(false);
});

test('waits behind another page for the traveller to come back', () => {
  const change = open({ screenIsInForeground: false });
  change({ startTimeDate: noon });
  pass(15);
  expect(isOpen()).toBe(false);
  change({ screenIsInForeground: true });
  expect(isOpen()).toBe(true);
  // The limit passed unseen and is logged just once, on the return.
  expect(logged).toHaveBeenCalledTimes(1);
});

test('has no timer left when its screen is gone', () => {
  open({ startTimeDate: noon });
  screen.unmount();
  // Goes beyond the limit of 15 minutes, so a timer left behind would have logged by now.
  pass(20);
  expect(logged).not.toHaveBeenCalled();
});

test('refreshing starts a new cycle, closes the dialog and searches again', () => {
  open({ startTimeDate: minutesAgo(20) });
  fireEvent.press(screen.getByText('Refresh'));
  expect(isOpen()).toBe(false);
  // Any id of 36 hexadecimal digits and hyphens will do, the shape of a UUID, since it differs on
  // each run.
  expect(deeds.setSearchStartFinishCycleId).toHaveBeenCalledWith(expect.stringMatching(/^[\da-f-]{36}$/));
  expect(deeds.onRefreshAction).toHaveBeenCalledTimes(1);
});

test('going back to the results keeps them for another full period', () => {
  const store = createTestStore({ config: { minutesBeforeRefreshPrices: 15 } });
  const log = jest.spyOn(appsHotelEvents, 'logBackToResultsButtonClick').mockResolvedValue(undefined);
  // Calls itself through the update prop: the button draws the reminder again with the present
  // moment as the time of the search, as the screen would.
  const reminder = (startTimeDate: Date) => (
    <Provider store={store}>
      <PriceChangeReminder
        startTimeDate={startTimeDate}
        screenIsInForeground
        searchResultsStale={false}
        updateDayviewSearchhCompletedTime={() => screen.rerender(reminder(new Date()))}
        analyticsScreen="DayView"
        trafficSource="combined_search"
        impressionId="visit"
        {...deeds}
      />
    </Provider>
  );
  render(reminder(minutesAgo(15)));
  fireEvent.press(screen.getByText('Back to results'));
  expect(log).toHaveBeenCalledWith({
    trafficSource: 'combined_search',
    impressionId: 'visit',
    pageName: 'DayView',
  });
  // The period now runs from the press at noon, not from 15 minutes earlier: at 14 minutes the
  // dialog is still closed, and at 15 it is back.
  pass(14);
  expect(screen.queryByText('Prices may have changed')).toBeNull();
  pass(1);
  expect(screen.getByText('Prices may have changed')).toBeTruthy();
});

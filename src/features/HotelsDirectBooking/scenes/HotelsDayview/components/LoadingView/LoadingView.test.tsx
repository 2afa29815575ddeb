/*
 * Checks the loading overlay from its parts up to the whole. First come the rule for when a search
 * counts as loading, the choice of partners by market and the arithmetic of the fades, all as
 * plain functions. The last test renders the overlay with a real store and follows it as the
 * results are cleared.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { clearSearchResults } from '@/store/actions/search';
import type { SearchParameters, SearchProgress } from '@/store/model/search';
import { createTestStore, stateOf } from '@/store/testing';
import { cycleOf, logoFadeSteps, nameFadeSteps, opacityByTime } from './fades';
import { isSearchLoading } from './isSearchLoading';
import { LoadingView } from './LoadingView';
import { getSearchingProviders } from './searchingProviders';

/**
 * The second status covers the whole search and stays 'PENDING' unless given, so one argument
 * describes a search whose first page alone matters.
 */
const searchStatus = (firstPageStatus: SearchProgress, status: SearchProgress = 'PENDING') => ({
  status,
  firstPageStatus,
  completionPercentage: 50,
  searchId: '',
});
const lisbon = { entityId: '27544008' };

// The columns are title, search parameters, variant, status of the first page, status of the whole
// search, and whether it counts as loading. The second and third rows differ only in the variant:
// with 'A' a finished first page isn't enough.
test.each<[string, SearchParameters, string, SearchProgress, SearchProgress, boolean]>([
  ['first page to come', lisbon, '', 'PENDING', 'PENDING', true],
  ['first page there', lisbon, '', 'COMPLETED', 'PENDING', false],
  ['variant A waits for everything', lisbon, 'A', 'COMPLETED', 'PENDING', true],
  ['variant A has everything', lisbon, 'A', 'COMPLETED', 'COMPLETED', false],
  ['a recent search', { placeId: '27544008' }, 'C', 'PENDING', 'PENDING', true],
  ['around the device', { latitude: 38.7, longitude: -9.1 }, '', 'PENDING', 'PENDING', true],
  ['on the equator', { latitude: 0, longitude: -9.1 }, '', 'PENDING', 'PENDING', false],
  ['no place', {}, '', 'NOT_STARTED', 'NOT_STARTED', false],
])('%s', (_, searchParameters, variant, firstPage, all, expected) => {
  const state = stateOf({
    config: { hotelsSearchPerformanceImprovement: variant },
    searchParameters,
    searchResults: { results: { searchStatus: searchStatus(firstPage, all) } },
  });
  expect(isSearchLoading(state)).toBe(expected);
});

// 'constructor' is a name that every plain object inherits. It must lead to the same list as 'US'
// and not to that inherited member.
test.each([
  ['JP', 'Rakuten Japan, Expedia, JTB Japan, Booking.com, Intercontinental, Trip.com'],
  ['DE', 'Booking.com, Trip.com, Hotels.com, Hyatt, Intercontinental'],
  ['US', 'Booking.com, Trip.com, Hotels.com, Hyatt, Expedia, Intercontinental'],
  ['constructor', 'Booking.com, Trip.com, Hotels.com, Hyatt, Expedia, Intercontinental'],
])('travellers in %s read of %s', (market, names) => {
  // Joined into one string, so the order counts as well as the names.
  expect(
    getSearchingProviders(market)
      .map(({ name }) => name)
      .join(', '),
  ).toBe(names);
});

test('six partners take one common cycle; with five, the logos take longer than the names', () => {
  expect([6, 5].map(count => [cycleOf(logoFadeSteps, count), cycleOf(nameFadeSteps, count)])).toEqual([
    [8000, 8000],
    [7200, 6600],
  ]);
});

// Each step is an opacity and the milliseconds taken to reach it. From 0 at time 0, the steps end
// at 2000, 2000, 3000 and 3000; a step that takes no time is moved on by 1 ms, giving 2001 and
// 3001, so that the change is a jump.
test('a partner’s steps become points in time, each later than the one before', () => {
  expect(
    opacityByTime(0, [
      [0, 2000],
      [1, 0],
      [1, 1000],
      [0, 0],
    ]),
  ).toMatchObject({ inputRange: [0, 2000, 2001, 3000, 3001], outputRange: [0, 0, 1, 1, 0] });
});

test('covers the results until the first page is there, except after a mere change of filters', () => {
  const store = createTestStore({
    searchParameters: lisbon,
    searchResults: { results: { searchStatus: searchStatus('COMPLETED') } },
  });
  const overlay = (noNeedDisplayLoadingBar: boolean) => (
    <Provider store={store}>
      <LoadingView noNeedDisplayLoadingBar={noNeedDisplayLoadingBar} />
    </Provider>
  );
  render(overlay(false));
  expect(screen.queryByText('Searching Booking.com')).toBeNull();
  // Clearing the results puts the search back to loading; `act` lets the subscribed component
  // render before the next check.
  act(() => {
    store.dispatch(clearSearchResults());
  });
  expect(screen.getByText('Searching Booking.com')).toBeTruthy();
  // Same store, still loading: only the prop hides the overlay now.
  screen.rerender(overlay(true));
  expect(screen.queryByText('Searching Booking.com')).toBeNull();
});

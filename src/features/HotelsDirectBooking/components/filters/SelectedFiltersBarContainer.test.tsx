/*
 * Renders the container with a test store, presses its buttons and checks the resulting state. The
 * cases cover when the reset button appears, what it clears and logs, how a linked filter is
 * removed, and that a quick second tap is ignored.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { createTestStore } from '@/store/testing';
import { SelectedFiltersBarContainer } from './SelectedFiltersBarContainer';

const star = (id: string) => ({ type: 'stars', id, label: `${id} stars` });
/**
 * Its linkageType names a second filter, covid, which holds the same id in the store built below.
 */
const flexible = {
  type: 'cancellation',
  id: 'free_cancellation',
  label: 'Free cancellation',
  linkageType: 'covid',
};

/**
 * Fills both chip lists with the same chips but keeps the filters fixed, so stars holds 5 and 4
 * whichever chips are shown. Returns the store for checks on the state.
 */
const show = (chips: ReturnType<typeof star>[], place = {}) => {
  const store = createTestStore({
    selectedFilters: chips,
    selectedFiltersForDayview: chips,
    searchResults: { results: { totalHotels: 12 } },
    filters: {
      price_buckets: { type: 'price_buckets', ids: [], price_max: 80, nightType: 'per' },
      stars: { type: 'stars', ids: ['5', '4'] },
      cancellation: { type: 'cancellation', ids: [flexible.id] },
      covid: { type: 'covid', ids: [flexible.id] },
    },
  });
  render(
    <Provider store={store}>
      <SelectedFiltersBarContainer {...place} />
    </Provider>,
  );
  return store;
};

// The third column is the largest number of chips that still shows no reset button; one more
// brings it up.
test.each([
  ['above the results', {}, 2, 'Clear all'],
  ['where no hotel is left', { isShowBelow: true }, 2, 'Clear filters and show 12 hotels'],
  ['at the end', { isShowBelow: true, isShowInFooter: true }, 1, 'Clear filters and show 12 hotels'],
])('%s, clearing all is offered for more than a few chips', (_, place, few, name) => {
  const chips = [star('5'), star('4'), star('3')];
  // First render, at the limit: with 2 of the 3 chips, or 1 in the footer, the button must be
  // missing. It is unmounted before the second render, so that the queries find one tree only.
  show(chips.slice(0, few), place);
  expect(screen.queryByRole('button', { name })).toBeNull();
  screen.unmount();
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const store = show(chips.slice(0, few + 1), place);
  fireEvent.press(screen.getByRole('button', { name }));
  // Both flags are logged even where the container got none; the spread then overrides the
  // defaults with the case's own.
  expect(log).toHaveBeenLastCalledWith('Hotels_DayView_resetAllFilters', {
    isShowBelow: false,
    isShowInFooter: false,
    ...place,
  });
  // Resetting empties the price limit but keeps nightType, which says how prices are shown and
  // isn't a choice to clear.
  expect(store.getState()).toMatchObject({
    selectedFilters: [],
    selectedFiltersForDayview: [],
    filters: {
      price_buckets: { price_max: null, nightType: 'per' },
      stars: { ids: [] },
      covid: { ids: [] },
    },
  });
  // With the chip list empty the container renders null, title and button included.
  expect(screen.toJSON()).toBeNull();
});

test('a dismissed chip takes its value out of every filter that holds it, each with a search cycle of its own', () => {
  const store = show([flexible, star('5')]);
  // Gathers the distinct cycle ids seen after each store change; repeats of one id count once.
  const cycles = new Set<string>();
  store.subscribe(() => cycles.add(store.getState().searchStartFinishCycleId));
  fireEvent.press(screen.getByRole('button', { name: 'Free cancellation' }));
  const { filters, selectedFilters, selectedFiltersForDayview } = store.getState();
  expect([filters.cancellation?.ids, filters.covid?.ids, filters.stars?.ids]).toEqual([[], [], ['5', '4']]);
  expect([selectedFilters, selectedFiltersForDayview]).toEqual([[star('5')], [star('5')]]);
  cycles.delete('');
  // Two filters held the id, cancellation and covid, so two cycles are expected from one tap.
  expect(cycles.size).toBe(2);
});

test('a double tap takes one filter back, not the next one that comes up under the finger', () => {
  const store = show([star('5'), star('4')]);
  fireEvent.press(screen.getByRole('button', { name: '5 stars' }));
  // This press follows at once and falls within the guard's time, so the chip for 4 stars has to
  // stay.
  fireEvent.press(screen.getByRole('button', { name: '4 stars' }));
  expect(store.getState().selectedFilters).toEqual([star('4')]);
});

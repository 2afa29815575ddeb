/*
 * Drives the quick filters through a real store: a tap must reach the filters, both chip lists and
 * the analytics log. Two wrappers stand in for the surroundings. One feeds the applied filters
 * back from the store, and the other keeps the row memory above a row that comes and goes, as the
 * list of results does.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import type { FilterFacet } from '@/store/model/filters';
import type { RootState } from '@/store/rootReducer';
import { createTestStore } from '@/store/testing';
import { RowMemoryProvider, useRowMemory } from '../rowMemory';
import { QuickFilters } from './QuickFilters';

/**
 * The stars add up to three choices of 2, 4 and 6 hotels. The second price bucket has no upper
 * bound and is labelled "£100+".
 */
const facets: FilterFacet[] = [
  { type: 'stars', values: ['5', '4', '3'].map(id => ({ id, label: id, count: 2 })) },
  {
    type: 'price_buckets',
    values: [
      { id: '0', label: '', count: 5, minPrice: 0, maxPrice: 100 },
      { id: '1', label: '', count: 5, minPrice: 100, maxPrice: null },
    ],
  },
];

/**
 * Reads the filters from the store, so a tap renders the row again with the new filter in force.
 */
const InResults = ({ availableFilters }: { availableFilters: FilterFacet[] }) => (
  <QuickFilters
    appliedFilters={useSelector((state: RootState) => state.filters)}
    availableFilters={availableFilters}
  />
);

/**
 * The provider stays mounted while the row is taken out, so what it remembers outlives the row. An
 * empty list counts as the start of a new search.
 */
const List = ({ drawn }: { drawn: string[] }) => (
  <RowMemoryProvider value={useRowMemory(drawn.length === 0)}>
    {drawn.includes('quickFilters') && <InResults availableFilters={facets} />}
  </RowMemoryProvider>
);

/**
 * A chip chosen before, to show that new ones go in front of it and leave it in place.
 */
const earlier = { type: 'amenities', id: 'pool', label: 'Pool' };

const show = (availableFilters = facets) => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockClear();
  const store = createTestStore({ selectedFilters: [earlier], selectedFiltersForDayview: [earlier] });
  render(
    <Provider store={store}>
      <InResults availableFilters={availableFilters} />
    </Provider>,
  );
  return { store, log };
};

test('several stars at once: a chip for each, newest first, and no more stars to choose', () => {
  const { store, log } = show();
  fireEvent.press(screen.getByText('3+'));

  // "3+" covers 3, 4 and 5. One list gets them one by one and the other in a single action, yet
  // both must end as 5, 4, 3, pool.
  const { filters, selectedFilters, selectedFiltersForDayview } = store.getState();
  expect(filters.stars).toEqual({ type: 'stars', ids: ['3', '4', '5'] });
  expect(selectedFilters.map(({ id }) => id)).toEqual(['5', '4', '3', 'pool']);
  expect(selectedFiltersForDayview).toEqual(selectedFilters);
  expect(log.mock.calls).toEqual([
    ['Hotels_DayView_Quick_Filter_Rendered', {}],
    ['Hotels_DayView_Quick_Filter_Tapped', { type: 'stars', id: '3,4,5' }],
  ]);
  // With stars in force their choices disappear, while the prices stay.
  expect(screen.queryByText('3+')).toBeNull();
  expect(screen.getByText('£100+')).toBeTruthy();
});

// The chip and the filter write an open end differently. For "£100+" the chip repeats 100 as its
// upper bound and the filter holds null; for "£0 - £100" the chip keeps the 0 and the filter ends
// up with null.
test.each([
  ['£0 - £100', { price_min: 0, price_max: 100 }, { price_min: null, price_max: 100 }],
  ['£100+', { price_min: 100, price_max: 100 }, { price_min: 100, price_max: null }],
])('the price %s', (label, chip, filter) => {
  const { store, log } = show();
  fireEvent.press(screen.getByText(label));

  const { filters, selectedFiltersForDayview } = store.getState();
  expect(selectedFiltersForDayview).toEqual([{ type: 'price_buckets', id: '', label: '', ...chip }, earlier]);
  expect(filters.price_buckets).toEqual({ type: 'price_buckets', ids: [], nightType: 'total', ...filter });
  expect(log).toHaveBeenLastCalledWith('Hotels_DayView_Quick_Filter_Tapped', { type: 'price_buckets' });
});

test('stays closed once closed, also when the list makes it anew, until the next search', () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockClear();
  const store = createTestStore();
  const list = (...drawn: ('hotel' | 'quickFilters')[]) => (
    <Provider store={store}>
      <List drawn={drawn} />
    </Provider>
  );
  render(list('hotel', 'quickFilters'));
  fireEvent.press(screen.getByLabelText('Close'));
  expect(log).toHaveBeenLastCalledWith('Hotels_DayView_Quick_Filter_Closed', {});
  // Only the row goes; the hotel keeps the list from being empty, so the closing is remembered.
  screen.rerender(list('hotel'));
  screen.rerender(list('hotel', 'quickFilters'));
  expect(screen.toJSON()).toBeNull();
  // One call for the first rendering and one for the closing: the row made anew adds none.
  expect(log).toHaveBeenCalledTimes(2);

  // An empty list clears the memory, and the row may show again.
  screen.rerender(list());
  screen.rerender(list('hotel', 'quickFilters'));
  expect(screen.getByLabelText('Close')).toBeTruthy();
});

test('reports itself even with nothing to offer', () => {
  const { log } = show([]);
  expect(screen.toJSON()).toBeNull();
  expect(log).toHaveBeenCalledTimes(1);
});

/*
 * Plays through the filter modal with a test store, from the first press to what a search would be
 * made of. Two logs record the effects: deeds holds the analytics events since the last press, and
 * searches holds each distinct state that the results screen has drawn. A test begins with open,
 * which fills the store, draws the modal and sets up both logs; press, sortBy and settle then act
 * on what is on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import {
  clearAllSelectedFilters,
  clearFilters,
  setCovidFilter,
  setFilterSortType,
} from '@/store/actions/filters';
import { setSearchResults, setSearchResultsFilters } from '@/store/actions/search';
import type { AppliedFilter, FilterFacet } from '@/store/model/filters';
import type { PoiOption } from '@/store/model/poi';
import type { SearchProgress, SearchResultsResponse } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { createTestStore } from '@/store/testing';
import { FilterModal } from './FilterModal';

/**
 * Emptied by press itself, so an expectation sees only what the latest press has logged.
 */
const deeds: string[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  deeds.length = 0;
  jest
    .spyOn(CoreAnalyticsBridge, 'logBackgroundEvent')
    .mockImplementation((name, record) => deeds.push(`${name} ${JSON.stringify(record)}`));
  jest
    .spyOn(HotelsActionEvents, 'logDayviewSortUsed')
    .mockImplementation(async (_source, _visit, _id, _name, sort) => {
      deeds.push(`sorted by ${sort}`);
      return undefined;
    });
});

/**
 * Ids serve as labels too, so tests can press a value by its id. The count of 1 matters, since
 * chips with a count of 0 are left out unless chosen.
 */
const facet = (type: string, ...ids: string[]): FilterFacet => ({
  type,
  values: ids.map(id => ({ id, label: id, count: 1 })),
});
const poi = (id: string) => ({ id, name: id, type: 'sight', icon: 'landmark' }) as PoiOption;
const points = [poi('Centre'), poi('Castle'), poi('Museum')];

/**
 * The store also has entries for filters with nothing chosen; these stay out of the search text.
 */
const isChosen = ({ ids, price_min, poi }: AppliedFilter) => ids.length > 0 || price_min || poi;

/** What the results screen would search for after each drawing. */
const searches: string[] = [];
/**
 * Made anew by open, so nothing may read it before that.
 */
let store: ReturnType<typeof createTestStore>;

const ResultsScreen = () => {
  const [isOpen, setIsOpen] = useState(true);
  const filters = useSelector((state: RootState) => state.filters);
  const sortType = useSelector((state: RootState) => state.filterSortType);
  const results = useSelector((state: RootState) => state.searchResults.results);
  // Without dependencies this runs after each drawing, and equal neighbours are skipped.
  // Dispatches that are drawn together thus give one entry, while a half-finished state that got
  // drawn would show up as an extra one.
  useLayoutEffect(() => {
    const chosen = Object.values(filters).filter(isChosen);
    // A point is named by its id, other filters by their ids joined with commas: "distance, stars
    // 5,4".
    const search = [sortType, ...chosen.map(({ type, ids, poi }) => `${type} ${poi?.id ?? ids}`)].join(', ');
    if (searches.at(-1) !== search) searches.push(search);
  });
  return (
    <FilterModal
      analyticsScreen="DayView"
      clearFilters={() => {
        store.dispatch(clearFilters());
        store.dispatch(clearAllSelectedFilters());
      }}
      entityId="27544008"
      nights={3}
      searchParameters={{ entityId: '27544008', entityName: 'Lisbon' }}
      searchResults={results ?? {}}
      selectedSortType={sortType}
      setSelectedSortType={type => store.dispatch(setFilterSortType(type))}
      showFilterModal={isOpen}
      toggleFilterModal={() => setIsOpen(!isOpen)}
    />
  );
};

/**
 * Runs the timers that are waiting now, but not those that they start in turn; a chain of two
 * closings therefore needs two calls.
 */
const settle = () => act(() => jest.runOnlyPendingTimers());

const open = () => {
  // The search is complete with 12 hotels, so the button at the bottom can be pressed from the
  // start.
  store = createTestStore({
    config: { hotelsPoiFilterEnabled: true },
    searchResults: {
      results: {
        searchStatus: {
          status: 'COMPLETED',
          firstPageStatus: 'COMPLETED',
          completionPercentage: 100,
          searchId: '',
        },
        totalHotelsFiltered: 12,
        sortOptions: [
          { type: '-relevance', optionName: 'Best' },
          { type: 'distance', optionName: 'Distance' },
          { type: '-rating', optionName: 'Rating' },
        ],
      },
    },
    searchResultsFilters: [
      facet('stars'),
      facet('amenities', 'Bar', 'WifiService', 'Sauna'),
      facet('guest_rating', '4'),
      { type: 'chain', title: 'Chains', values: [{ id: '1', label: 'None left', count: 0 }] },
      facet('property_type', 'Hostel'),
      facet('guest_type', 'Families'),
      facet('cancellation', 'Free cancellation'),
    ],
    poiFilter: {
      defaultPoiItem: points[0],
      poiFilterTitle: 'Measure from',
      quickSelectOptions: points.slice(0, 2),
      allOptions: points.slice(1),
      poiTypeIconMapping: { sight: 'landmark' },
      translations: { sight: 'Sights' },
    },
  });
  // Emptied before drawing, so the first entry is always the opening state, "-relevance". The
  // deeds are emptied after it, as opening logs events of its own.
  searches.length = 0;
  render(
    <Provider store={store}>
      <ResultsScreen />
    </Provider>,
  );
  settle();
  deeds.length = 0;
};

const press = (name: string | RegExp) => {
  deeds.length = 0;
  // Takes the last button of that name, as the same text can stand in several places at once.
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
};
/**
 * The button with the current order opens the choice, the second press picks from it, and settling
 * lets it close.
 */
const sortBy = (current: string, next: string) => {
  press(current);
  press(next);
  settle();
};
const chips = (list: 'selectedFilters' | 'selectedFiltersForDayview') =>
  store.getState()[list].map(({ id }) => id);

test('sorts at once; a point of interest waits for the next choice and goes with it in one search', () => {
  open();
  sortBy('Best', 'Distance');
  expect(deeds).toContain('Hotels_DayView_FilterModal_New_Tapped_Sort_RealTime {"type":"distance"}');
  expect(deeds).toContain('sorted by DISTANCE');
  expect(deeds).toContain('Hotels_DayView_Poi_QuickSelector_Rendered {}');

  press('Castle');
  // Castle is pressed but not yet in the store, so there are still just the two searches for the
  // orders.
  expect(searches).toEqual(['-relevance', 'distance']);
  press('5');
  // The stars and the waiting point arrive in one entry. Two separate dispatches with a drawing
  // between them would have made two.
  expect(searches.slice(2)).toEqual(['distance, stars 5, poi Castle']);

  sortBy('Distance', 'Rating');
  press('4');
  // The new order alone keeps Castle; the next choice, made while not sorting by distance, drops
  // it.
  expect(searches.slice(3)).toEqual(['-rating, stars 5, poi Castle', '-rating, stars 5,4']);
});

test('a point that the results have given up with all filters is no longer chosen here', () => {
  open();
  sortBy('Best', 'Distance');
  press('Castle');
  press('5');
  // Cleared from outside, as the results screen would do it. The modal must then fall back to the
  // default point instead of remembering Castle.
  act(() => store.dispatch(clearFilters()));
  expect(screen.getByRole('button', { name: 'Centre', selected: true })).toBeOnTheScreen();
});

test('a point chosen from the full list joins the few on offer', () => {
  open();
  sortBy('Best', 'Distance');
  // There are several "View more" buttons; the one for points comes first.
  fireEvent.press(screen.getAllByRole('button', { name: 'View more' })[0]!);
  press('Museum');
  settle();
  // Museum wasn't among the quick options and is put in front of them; the others keep their
  // order.
  expect(store.getState().poiFilter.quickSelectOptions.map(({ id }) => id)).toEqual([
    'Museum',
    'Centre',
    'Castle',
  ]);
  // No other choice follows, so the button that shows the hotels has to apply the waiting point.
  press(/^Show/);
  expect(searches.at(-1)).toBe('distance, poi Museum');
});

test('every way out shows the chips above the results', () => {
  open();
  press('Bar');
  press('5');
  // Choices are already in the store, but the chips above the results wait until the modal is
  // left.
  expect(chips('selectedFiltersForDayview')).toEqual([]);
  // The first Modal is the filter modal itself; requestClose is what the Android back button
  // sends.
  fireEvent(screen.UNSAFE_getAllByType(Modal)[0]!, 'requestClose');
  // Not in the order of pressing: Bar came first.
  expect(chips('selectedFiltersForDayview')).toEqual(['5', 'Bar']);
  expect(chips('selectedFilters')).toEqual(['5', 'Bar']);
  settle();
  expect(screen.queryByText('Sort and filter')).toBeNull();
});

test('Clear takes everything back in one search and leaves the modal open', () => {
  open();
  sortBy('Best', 'Rating');
  press('Bar');
  press('5');
  // Emptied so that a single entry proves that order and filters went back together, with no state
  // in between.
  searches.length = 0;
  const cycleId = store.getState().searchStartFinishCycleId;
  press('Clear');
  expect(searches).toEqual(['-relevance']);
  // The texts must match exactly, "filtere_modal" included. The amenities log a Clear of their own
  // although their picker is closed.
  expect(deeds.filter(deed => deed.includes('_Tapped_'))).toEqual([
    'Hotels_DayView_FilterModal_New_Tapped_Clear_RealTime {"type":"filtere_modal"}',
    'Hotels_DayView_FilterModal_New_Tapped_Clear_RealTime {"type":"amenities"}',
  ]);
  expect(store.getState().searchStartFinishCycleId).not.toBe(cycleId);
  expect(chips('selectedFilters')).toEqual([]);
  expect(screen.getByRole('button', { name: 'Best' })).toBeOnTheScreen();
});

test('amenities are also chosen in a picker, which closes before the modal does', () => {
  open();
  press('WifiService');
  press('View more');
  expect(deeds).toEqual([
    'Hotels_DayView_FilterModal_Tapped_New_ViewMore_RealTime {"filterName":"amenities"}',
  ]);
  press('Leisure');
  press('Sauna');
  expect(searches.at(-1)).toBe('-relevance, amenities WifiService,Sauna');
  press('Back');
  settle();
  // The picker is closed, so this is the line of other chosen amenities in the section.
  expect(screen.getByText('Sauna')).toBeOnTheScreen();

  press('View more');
  // The picker stands in the middle of the modal.
  fireEvent.press(screen.getAllByRole('button', { name: /^Show/ })[0]!);
  // Right after the press the filter modal is still there: it goes only after the picker has been
  // hidden.
  expect(screen.getByText('Sort and filter')).toBeOnTheScreen();
  settle();
  // The modal hears of it once the phone has taken the picker away.
  settle();
  expect(screen.queryByText('Sort and filter')).toBeNull();
  expect(chips('selectedFiltersForDayview')).toEqual(['Sauna', 'WifiService']);
});

test('the picker gives up amenities that are no longer on offer, and their chips with them', () => {
  open();
  press('WifiService');
  press('Bar');
  // A new search result no longer offers WifiService, though it is still chosen.
  act(() => store.dispatch(setSearchResultsFilters([facet('amenities', 'Bar', 'Sauna')])));
  press('View more');
  press('Leisure');
  press('Sauna');
  expect(searches.at(-1)).toBe('-relevance, amenities Bar,Sauna');
  // The chip of WifiService must go with its id, or it would stand for a filter that isn't
  // searched for.
  expect(chips('selectedFilters')).toEqual(['Sauna', 'Bar']);
});

test('without a popular amenity on offer, the picker opens at the first group that has some', () => {
  open();
  act(() => store.dispatch(setSearchResultsFilters([facet('amenities', 'Sauna')])));
  press('View more');
  expect(screen.getByRole('button', { name: 'Leisure', selected: true })).toBeOnTheScreen();
  press('Sauna');
  expect(searches.at(-1)).toBe('-relevance, amenities Sauna');
});

test('prices have a section from the first ones on', () => {
  open();
  const price = { id: '0', label: '', minPrice: 90, maxPrice: 900 };
  // The offer goes from no prices to one bucket and back to none. The last step must still show
  // the section with "£900+", so an empty answer doesn't take it away again.
  const shown = [[], [price], []].map(values => {
    act(() => store.dispatch(setSearchResultsFilters([{ type: 'price_buckets', values }])));
    return [screen.queryByText('Price'), screen.queryByText('£900+')].map(Boolean);
  });
  expect(shown).toEqual([
    [false, false],
    [true, true],
    [true, true],
  ]);
});

/** Their titles, without those of the modal, of the order and of all filters. */
const sections = () =>
  screen
    .getAllByRole('header')
    .slice(3)
    .map(({ props }) => props.children as string);

test('each filter has its section, but not those that are broken, unknown or of no use', () => {
  open();
  // Seven facets were given and five are drawn: the chains' only value has no hotels, and
  // guest_rating has no section.
  expect(sections()).toEqual(['Stars', 'Amenities', 'Type of place', 'Popular with', 'Cancellation']);
});

test('what comes while the modal is open stands last, and in its usual place at the next opening', () => {
  open();
  const [stars, rating] = [facet('stars'), facet('rating')];
  const chains = (count: number): FilterFacet => ({
    type: 'chain',
    title: 'Chains',
    values: [{ id: '1', label: 'Inns', count }],
  });
  // Changes the status alone and keeps the rest of the results, so the sections react to nothing
  // else.
  const searchIs = (status: SearchProgress) => {
    const { results } = store.getState().searchResults;
    const searchStatus = { ...results!.searchStatus!, status };
    act(() => store.dispatch(setSearchResults({ ...results, searchStatus } as SearchResultsResponse)));
  };
  const sectionsWith = (...filters: FilterFacet[]) => {
    act(() => store.dispatch(setSearchResultsFilters(filters)));
    return sections();
  };
  expect(sectionsWith(chains(0), stars, rating)).toEqual(['Stars', 'Guest rating']);
  // Chains come first in the data but last on the screen, so sections already in view don't move
  // under the finger.
  expect(sectionsWith(chains(1), stars, rating)).toEqual(['Stars', 'Guest rating', 'Chains']);
  const filterOptions = [{ id: 'refund', label: 'Refundable' }];
  act(() => store.dispatch(setCovidFilter({ title: 'Flexible', filterOptions })));
  expect(sections()).toEqual(['Stars', 'Guest rating', 'Chains', 'Flexible']);
  expect(sectionsWith(chains(1), rating)).toEqual(['Guest rating', 'Chains', 'Flexible']);
  // Stars had disappeared and come back at the end, not in their former place.
  expect(sectionsWith(chains(1), stars, rating)).toEqual(['Guest rating', 'Chains', 'Flexible', 'Stars']);

  // Meals and deals are known only at the end of a search.
  searchIs('PENDING');
  // Stars and chains are missing from this answer too, but while the search runs their sections
  // stay. Completion then removes them.
  expect(sectionsWith(chains(0), rating)).toEqual(['Guest rating', 'Chains', 'Flexible', 'Stars']);
  searchIs('COMPLETED');
  expect(sections()).toEqual(['Guest rating', 'Flexible']);
  sectionsWith(chains(1), stars, rating);

  const toggle = () => {
    // Reads the prop anew at each call, since the function flips the state of the drawing it
    // belongs to; the same one called twice would only close the modal.
    act(() => screen.UNSAFE_getByType(FilterModal).props.toggleFilterModal());
    settle();
  };
  toggle();
  toggle();
  // Reopening forgets the order of arrival: chains, stars and rating now follow the order in which
  // the data has them.
  expect(sections()).toEqual(['Flexible', 'Chains', 'Stars', 'Guest rating']);
});

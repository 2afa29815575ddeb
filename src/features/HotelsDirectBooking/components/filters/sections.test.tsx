/*
 * Draws the filter sections in a small results screen over a test store, works them by presses and
 * thumb actions, and compares what the store, the reports and the drawn texts then say. A
 * section's request flips a flag in the screen, the sections write their choices to the store, and
 * the screen notes the filters of its next drawing as a search. The store and the lists of reports
 * and searches are shared by the helpers, so `open` has to come first in each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect, useState } from 'react';
import { Provider, useSelector } from 'react-redux';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { clearAllSelectedFilters, clearFilters, setFilter } from '@/store/actions/filters';
import { setSearchResultsFilters } from '@/store/actions/search';
import type { FilterFacet } from '@/store/model/filters';
import type { RootState } from '@/store/rootReducer';
import type { FiltersState } from '@/store/slices/filters';
import { createTestStore, type SomeState } from '@/store/testing';
import { ChipFilter } from './ChipFilter';
import { getShownFilters } from './linkedFilters';
import { PriceFilter } from './PriceFilter';
import { RatingFilter } from './RatingFilter';
import { StarRatingFilter } from './StarRatingFilter';
import { SectionSignals } from './useSectionSignals';

/**
 * Both kinds of report land in this one list, so their order can be checked too. It is emptied
 * before each press or nudge and then holds the reports of the last one only.
 */
const deeds: string[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  deeds.length = 0;
  // The pattern has the g flag to cut both the front and the end of a name. JSON leaves out
  // undefined properties, so a report without `isSelected` shows none.
  jest
    .spyOn(CoreAnalyticsBridge, 'logBackgroundEvent')
    .mockImplementation((name, record) =>
      deeds.push(`${name.replace(/^Hotels_DayView_FilterModal_|_RealTime$/g, '')} ${JSON.stringify(record)}`),
    );
  jest
    .spyOn(HotelsActionEvents, 'logDayviewFilterUsed')
    .mockImplementation(async (_source, _visit, filter) => {
      deeds.push(`used ${filter}`);
      return undefined;
    });
});

const facet = (type: string, ids: string[]): FilterFacet => ({
  type,
  values: ids.map(id => ({ id, label: id, count: 1 })),
});

/**
 * The scale runs from 90 to 900 for the stay. With the 3 nights given below, that reads as 30 to
 * 300 a night.
 */
const prices: FilterFacet = {
  type: 'price_buckets',
  values: [
    { id: '0', label: '', minPrice: 90, maxPrice: 300 },
    { id: '1', label: '', minPrice: 300, maxPrice: 900 },
  ],
};

/** Filters and cycle ids as the results screen finds them after each drawing: it searches when the filters differ. */
const searches: { filters: FiltersState; cycleId: string }[] = [];

const ResultsScreen = () => {
  const filters = useSelector((state: RootState) => state.filters);
  const cycleId = useSelector((state: RootState) => state.searchStartFinishCycleId);
  const [isSetApply, setIsSetApply] = useState(false);
  const [toSetClear, setToSetClear] = useState(false);
  const shownFilters = useSelector(getShownFilters);
  const [prices] = useSelector((state: RootState) => state.searchResultsFilters);
  // Without dependencies this runs after each drawing, and after the effects of the sections
  // inside. It compares the filters by identity, so several writes that come before the next
  // drawing count as one search.
  useLayoutEffect(() => {
    if (searches.at(-1)?.filters !== filters) searches.push({ filters, cycleId });
  });
  const shared = {
    filterModalApply: () => setIsSetApply(flag => !flag),
    nights: 3,
    analyticsScreen: 'DayView',
  };
  // The applied part comes from the store by the facet's type, so a section sees its own writes
  // and those made elsewhere in the same way.
  const section = (facet: FilterFacet) => ({ facet, applied: shownFilters[facet.type], ...shared });
  return (
    <SectionSignals value={{ isSetApply, toSetClear }}>
      <LmrTextButton
        onPress={() => {
          // The store is emptied before the flag flips, because sections only forget their choice
          // at that signal. Prices keep an entry without bounds, so that they are read per night
          // afterwards.
          store.dispatch(clearFilters());
          store.dispatch(setFilter({ type: 'price_buckets', ids: [], nightType: 'per' }));
          store.dispatch(clearAllSelectedFilters());
          setToSetClear(flag => !flag);
        }}
        title="Clear"
      />
      {prices && <PriceFilter {...section(prices)} />}
      <StarRatingFilter {...section(facet('stars', []))} />
      <RatingFilter {...section(facet('rating', []))} />
      <ChipFilter {...section(facet('district', ['a', 'b', 'c', 'd', 'e']))} />
      <ChipFilter {...section(facet('meal_plan', ['m1', 'm2', 'm3', 'm4', 'm5']))} />
    </SectionSignals>
  );
};

let store: ReturnType<typeof createTestStore>;

/**
 * A given state may replace the price facet too, as it is spread last. The searches are emptied
 * before rendering: the first drawing is then the first entry.
 */
const open = (state: SomeState = {}) => {
  store = createTestStore({ searchResultsFilters: [prices], ...state });
  searches.length = 0;
  render(
    <Provider store={store}>
      <ResultsScreen />
    </Provider>,
  );
};

const press = (name: string) => {
  deeds.length = 0;
  fireEvent.press(screen.getByRole('button', { name }));
};
/**
 * Both price thumbs carry the same label and are told apart by their position: 0 is the lower one,
 * 1 the upper. The action is the one that a screen reader sends, so no drag has to be imitated.
 */
const nudge = (name: string, actionName: 'increment' | 'decrement', thumb = 0) => {
  deeds.length = 0;
  fireEvent(screen.getAllByLabelText(name)[thumb]!, 'accessibilityAction', { nativeEvent: { actionName } });
};
/**
 * Price chips have neither id nor label, so tests that care about their bounds read
 * `selectedFilters` directly.
 */
const chips = () => store.getState().selectedFilters.map(({ type, id, label }) => `${type} ${id || label}`);
const ids = (type: string) => store.getState().filters[type]?.ids;
const isSelected = (name: string) =>
  screen.getByRole('button', { name }).props.accessibilityState?.selected as boolean;

// The applied rating lies between two steps of its scale. It must come through three rounds of
// writing as 4.2 and not be moved to the nearest step, 4.0.
test('a press on stars makes every section write its choice, and leads to one search with an id of its own', () => {
  open({ filters: { rating: { type: 'rating', ids: ['4.2'] } } });
  expect(deeds).toEqual([]);

  press('1');
  press('No stars');
  press('4');

  expect(ids('stars')).toEqual(['4', '1', 'no_stars']);
  expect(ids('rating')).toEqual(['4.2']);
  expect(chips()).toEqual(['stars 4', 'stars no_stars', 'stars 1']);
  // These are the reports of the third press alone. Sections that merely write along report as
  // well, but without `isSelected`.
  expect(deeds).toEqual([
    'Tapped_Type {"type":"stars","isSelected":true}',
    'Tapped_New_PriceFilter_DropDownBox {"selectedOptionType":"total","marketCode":"uk"}',
    'used STARS_FILTER',
    'Tapped_Type {"type":"rating"}',
  ]);
  // One entry is from the first drawing and three are from the presses. If the sections' writes
  // were drawn one by one, there would be more.
  expect(searches).toHaveLength(4);
  expect(new Set(searches.map(({ cycleId }) => cycleId)).size).toBe(4);
  // The new id has to be in the store by the drawing that brings the new filters, or a search
  // would start under the id of the one before.
  expect(searches.at(-1)!.cycleId).toBe(store.getState().searchStartFinishCycleId);
});

test('prices are chosen for a night or for the whole stay, and written for the whole stay', () => {
  open();
  nudge('Price', 'increment');
  expect(store.getState().filters.price_buckets).toMatchObject({ price_min: 131, price_max: null });
  // With no upper bound the chip repeats the lower one, hence 131 twice.
  expect(store.getState().selectedFilters).toMatchObject([{ price_min: 131, price_max: 131 }]);
  expect(deeds.slice(0, 2)).toEqual(['Tapped_Type {"type":"price_buckets"}', 'used PRICE_FILTER']);

  press('Whole stay');
  press('Per night');
  // 131 / 3 is 43.67 and shows as 44; the open end is 900 / 3 = 300 with a plus.
  expect(screen.getByText('£44')).toBeOnTheScreen();
  expect(screen.getByText('£300+')).toBeOnTheScreen();
  // Changing the way of reading leaves the price alone. Worked out again from the thumb it would
  // be 44 * 3 = 132.
  expect(store.getState().filters.price_buckets).toMatchObject({ price_min: 131, nightType: 'per' });
  expect(store.getState().selectedFilters).toMatchObject([{ price_min: 44, price_max: 44 }]);

  // Down to the lower thumb.
  for (let times = 0; times < 19; times++) nudge('Price', 'decrement', 1);
  // When the thumbs meet, no upper bound is expected in the store, which agrees with the equal
  // bounds of the chip.
  expect(store.getState().filters.price_buckets).toMatchObject({ price_min: 131, price_max: null });
  expect(store.getState().selectedFilters).toMatchObject([{ price_min: 44, price_max: 44 }]);

  nudge('Price', 'decrement');
  nudge('Price', 'decrement');
  // The lower thumb is back at its end, 90 / 3 = 30. With no upper bound either, nothing is chosen
  // and the chip goes.
  expect(store.getState().filters.price_buckets).toMatchObject({ price_min: null, price_max: null });
  expect(chips()).toEqual([]);
});

/** What a quick filter has chosen: the scale ends there, but dearer hotels are none of it. */
const upToTheEnd = {
  filters: {
    price_buckets: { type: 'price_buckets', ids: [], price_min: 300, price_max: 900, nightType: 'total' },
  },
  selectedFilters: [{ type: 'price_buckets', id: '', label: '', price_min: 300, price_max: 900 }],
} satisfies SomeState;
const writtenPrices = () => store.getState().filters.price_buckets;
/**
 * The lower price comes first. A plus after the upper one tells an open end from a bound of the
 * same amount: £900+ against £900.
 */
const shownPrices = () => screen.getAllByText(/^£/).map(({ props }) => props.children);

test('an upper price chosen elsewhere stays one until its thumb is moved, also where the scale ends', () => {
  open(upToTheEnd);
  expect(shownPrices()).toEqual(['£300', '£900']);
  // The press is on stars, but prices are written along with them. The 900 must survive that,
  // although its thumb stands at the end of the scale.
  press('4');
  expect(writtenPrices()).toMatchObject({ price_min: 300, price_max: 900 });

  press('Whole stay');
  press('Per night');
  expect(shownPrices()).toEqual(['£100', '£300']);
  expect(writtenPrices()).toMatchObject({ price_min: 300, price_max: 900, nightType: 'per' });
  expect(store.getState().selectedFilters).toContainEqual(
    expect.objectContaining({ price_min: 100, price_max: 300 }),
  );

  nudge('Price', 'decrement');
  // The lower thumb now reads 86, and 86 * 3 = 258. The upper one wasn't touched and keeps its
  // 900.
  expect(writtenPrices()).toMatchObject({ price_min: 258, price_max: 900 });

  nudge('Price', 'decrement', 1);
  // Down and up again leaves the thumb where it was, but now it has been moved there: 300 a night
  // counts as the end and the bound is dropped.
  nudge('Price', 'increment', 1);
  expect(shownPrices()).toEqual(['£86', '£300+']);
  expect(writtenPrices()).toMatchObject({ price_min: 258, price_max: null });
});

test('the price scale follows the search until a thumb is moved, and again after Clear', () => {
  open();
  // Puts a new price facet into the store, as an answer of the search would, and returns the
  // prices drawn after it. `act` makes sure that the drawing is finished before they are read.
  const reply = (minPrice: number) => {
    const values = [{ id: '0', label: '', minPrice, maxPrice: 900 }];
    act(() => store.dispatch(setSearchResultsFilters([{ type: 'price_buckets', values }])));
    return shownPrices();
  };
  expect(reply(60)).toEqual(['£60', '£900+']);
  nudge('Price', 'decrement', 1);
  // The lower price stays at 60 although the search now begins at 30: a scale that changed after
  // the first move would shift the thumbs.
  expect(reply(30)).toEqual(['£60', '£858']);
  press('Clear');
  // The last answer, from 30 to 900, counts again. Clear also went back to prices per night, so it
  // reads 10 to 300.
  expect(shownPrices()).toEqual(['£10', '£300+']);
});

test('the lower thumb, left at its end, leaves out no cheaper hotel', () => {
  open();
  nudge('Price', 'decrement', 1);
  // The store gets null rather than 90, the start of this search's scale. Only the chip needs a
  // number, and it takes 0.
  expect(writtenPrices()).toMatchObject({ price_min: null, price_max: 859 });
  expect(store.getState().selectedFilters).toMatchObject([{ price_min: 0, price_max: 859 }]);
});

test('a guest rating is written by its step; the thumb at the start takes it away', () => {
  open();
  nudge('Guest rating', 'increment');
  nudge('Guest rating', 'increment');
  // Two steps up from 0 lead over 3 to 3.5. The id is text with one decimal.
  expect(ids('rating')).toEqual(['3.5']);
  expect(chips()).toEqual(['rating 3.5']);
  expect(screen.getByText('3.5 +')).toBeOnTheScreen();

  nudge('Guest rating', 'decrement');
  nudge('Guest rating', 'decrement');
  expect(ids('rating')).toEqual([]);
  expect(chips()).toEqual([]);
  // `queryByText` throws when several texts match. That the price is found alone shows that the
  // rating's label has gone.
  expect(screen.queryByText(/\+$/)).toHaveTextContent('£900+');
});

test('chips of a long filter fold; each press is written at once and reported', () => {
  open();
  expect(screen.queryByText('e')).toBeNull();
  // Both filters have five values, but only the district folds: its 'e' is hidden while the last
  // meal is there.
  expect(screen.getByRole('button', { name: 'm5' })).toBeOnTheScreen();
  press('View more');
  expect(deeds).toEqual(['Tapped_New_ViewMore {"filterName":"district","isShowMax":true}']);

  press('e');
  press('a');
  expect(ids('district')).toEqual(['a', 'e']);
  press('e');
  expect(ids('district')).toEqual(['a']);
  expect(chips()).toEqual(['district a']);
  // Only the second press on 'e' is left in the list, and it reports the value as no longer
  // selected.
  expect(deeds).toEqual(['Tapped_Type {"type":"district","isSelected":false}', 'used DISTRICT_FILTER']);
  expect(isSelected('a')).toBe(true);
});

test('a report that fails doesn’t keep the choice from being written', () => {
  // The report throws at once instead of returning a rejected promise, so an error that isn't
  // caught would stop the code that called it. `beforeEach` sets the harmless implementation again
  // for the next test.
  jest.spyOn(HotelsActionEvents, 'logDayviewFilterUsed').mockImplementation(() => {
    throw new Error('odd value');
  });
  open();
  press('a');
  expect(ids('district')).toEqual(['a']);
});

test('what is chosen elsewhere shows in its section, and the next press adds to it', () => {
  open();
  // These writes go past the sections, straight to the store. Each section must take them over, or
  // its next write would put its older choice back.
  act(() => {
    store.dispatch(setFilter({ type: 'stars', ids: ['3', '4'] }));
    store.dispatch(setFilter({ type: 'rating', ids: ['4.5'] }));
  });
  expect([isSelected('4'), isSelected('5')]).toEqual([true, false]);
  press('5');
  expect(ids('stars')).toEqual(['5', '4', '3']);
  // The press was on stars, yet the rating is written too. It has to be the one that came from
  // outside.
  expect(ids('rating')).toEqual(['4.5']);
});

test('a press gives up values that are no longer on offer, and their chips with them', () => {
  const gone = { type: 'district', id: 'gone', label: 'Gone' };
  // 'gone' is not among the five districts on offer, and 'b' is applied without having a chip.
  open({ filters: { district: { type: 'district', ids: ['gone', 'b'] } }, selectedFilters: [gone] });
  press('a');
  expect(ids('district')).toEqual(['a', 'b']);
  // 'b' stays applied and still gets no chip: the press adds the chip of 'a' and removes that of
  // 'gone'.
  expect(chips()).toEqual(['district a']);
});

test('Clear empties every section, which writes nothing then and nothing old later', () => {
  open();
  press('5');
  nudge('Guest rating', 'increment');
  nudge('Price', 'increment');
  press('a');
  press('Clear');

  // Clear flips only the clearing flag, so no section may write or report in answer to it.
  expect(deeds).toEqual([]);
  expect([isSelected('5'), isSelected('a')]).toEqual([false, false]);
  expect(screen.queryByText('3.0 +')).toBeNull();
  expect(screen.getByText('Per night')).toBeTruthy();

  // A press on stars makes the other sections write as well. A rating, district or price that one
  // of them still held after Clear would come back into the store here.
  press('2');
  expect(ids('stars')).toEqual(['2']);
  expect(ids('rating')).toEqual([]);
  expect(ids('district')).toEqual([]);
  expect(store.getState().filters.price_buckets).toMatchObject({ price_min: null, price_max: null });
});

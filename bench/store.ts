import { appendSearchResults, setSearchResults } from '@/store/actions/search';
import type { SearchResultHotel, SearchResultsResponse } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { createInitialState, rootReducer } from '@/store/rootReducer';
import * as dayView from '@/store/selectors/dayView';

const PAGE_SIZE = 15;
const ROUNDS = 2000;

const hotelsFrom = (first: number, count: number): SearchResultHotel[] =>
  Array.from({ length: count }, (_, index) => ({
    hotelId: `${first + index}`,
    name: `Hotel ${first + index}`,
  }));

const reply = (hotels: SearchResultHotel[]) =>
  ({ ...createInitialState().searchResults.results, hotels }) as SearchResultsResponse;

const selectors: ((state: RootState) => unknown)[] = Object.values(dayView);

/** Milliseconds for one more page of results on top of those held, with all day-view selectors read after it. */
const timeOfNextPage = (heldHotels: number): number => {
  const held = rootReducer(createInitialState(), setSearchResults(reply(hotelsFrom(0, heldHotels))));
  const nextPage = appendSearchResults(reply(hotelsFrom(heldHotels, PAGE_SIZE)));

  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    const state = rootReducer(held, nextPage);
    for (const select of selectors) select(state);
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[ROUNDS / 2]!;
};

/**
 * 25 times the hotels may cost up to 25 times as much; far more means that the work grows with the square of
 * the list, and long lists stutter at every page.
 */
export const measureSearchPages = () => {
  const onTopOf20 = timeOfNextPage(20);
  const onTopOf500 = timeOfNextPage(500);
  return { onTopOf20, onTopOf500, ratio: onTopOf500 / onTopOf20 };
};

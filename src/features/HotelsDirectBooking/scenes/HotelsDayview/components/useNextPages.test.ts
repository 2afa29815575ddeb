/*
 * Takes the hook through successive states of a search and counts how often it asks for more
 * hotels. Reaching the end while a page is loading is remembered: the request follows from a later
 * render, once the page has brought hotels. A page that brings none leads to no request by itself,
 * but a new scroll near the end does.
 */
import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SearchProgress, SearchResultHotel } from '@/store/model/search';
import type { ResultsOperations, ResultsState } from '../resultsScreen';
import { useNextPages } from './useNextPages';

/**
 * `dayviewSearchFinished` follows the status here, so `PENDING` means that the first page is still
 * incomplete, even with `searchFinished` true.
 */
const resultsOf = (count: number, searchFinished: boolean, status: SearchProgress = 'COMPLETED') =>
  ({
    searchFinished,
    dayviewSearchFinished: status === 'COMPLETED',
    searchResults: {
      searchStatus: { status },
      hotels: Array.from(
        { length: count },
        (_, place): SearchResultHotel => ({ hotelId: `${place}`, name: '' }),
      ),
    },
  }) as ResultsState;

/** The first page is complete, but the back end may call a further one unfinished. */
const laterPages = (...results: Parameters<typeof resultsOf>) => ({
  ...resultsOf(...results),
  dayviewSearchFinished: true,
});

// The list starts with 15 hotels. Thirty afterwards mean that a page has come, whatever the back
// end's status; 15 again mean that it failed, and asking at once could repeat the failure without
// end.
test.each<[string, SearchProgress, number, number]>([
  ['has arrived', 'COMPLETED', 30, 1],
  ['has arrived', 'PENDING', 30, 1],
  ['failed', 'COMPLETED', 15, 0],
])(
  'when a page %s after a %s one, the screen with %i hotels is called %i times',
  (_, status, hotelsAfter, calls) => {
    const tryGetMoreHotels = jest.fn();
    const operations = { tryGetMoreHotels } as Partial<ResultsOperations> as ResultsOperations;
    const { result, rerender } = renderHook((state: ResultsState) => useNextPages({ state, operations }), {
      initialProps: laterPages(15, true, status),
    });
    rerender(laterPages(15, false, status));
    // The list has grown by its spinner.
    result.current.onEndReached();
    expect(tryGetMoreHotels).not.toHaveBeenCalled();
    // The end isn't reported again: this render alone has to lead to the request.
    rerender(laterPages(hotelsAfter, true, status));
    expect(tryGetMoreHotels).toHaveBeenCalledTimes(calls);
  },
);

// With 15 hotels before and after, the traveller is still at the end, so the request follows when
// the search completes. From 6 to 15, nine hotels have come below the point that was reached, so
// it is dropped.
test.each([
  [15, 1],
  [6, 0],
])('the end at %i hotels, reached too early, leads to %i calls later', (hotelsThen, calls) => {
  const tryGetMoreHotels = jest.fn();
  const operations = { tryGetMoreHotels } as Partial<ResultsOperations> as ResultsOperations;
  const { result, rerender } = renderHook((state: ResultsState) => useNextPages({ state, operations }), {
    initialProps: resultsOf(hotelsThen, true, 'PENDING'),
  });
  result.current.onEndReached();
  // One page is finished, but the search is still `PENDING`, so the request has to wait.
  rerender(resultsOf(15, true, 'PENDING'));
  expect(tryGetMoreHotels).not.toHaveBeenCalled();
  rerender(resultsOf(15, true));
  expect(tryGetMoreHotels).toHaveBeenCalledTimes(calls);
});

// The pending status alone must not hold the request back once the first page is complete.
test('a page after which the back end searches again isn’t the last one', () => {
  const tryGetMoreHotels = jest.fn();
  const operations = { tryGetMoreHotels } as Partial<ResultsOperations> as ResultsOperations;
  const state = laterPages(30, true, 'PENDING');
  renderHook(() => useNextPages({ state, operations })).result.current.onEndReached();
  expect(tryGetMoreHotels).toHaveBeenCalledTimes(1);
});

test('after a failed page the next scroll near the end asks again', () => {
  const tryGetMoreHotels = jest.fn();
  const operations = { tryGetMoreHotels } as Partial<ResultsOperations> as ResultsOperations;
  const { result, rerender } = renderHook((state: ResultsState) => useNextPages({ state, operations }), {
    initialProps: resultsOf(15, false),
  });
  // Returns the number of calls so far, not those of this scroll.
  const scrollTo = (y: number) => {
    const nativeEvent = {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 3000 },
      layoutMeasurement: { width: 390, height: 800 },
    };
    result.current.onScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>);
    return tryGetMoreHotels.mock.calls.length;
  };
  // The same 15 hotels with an error stand for the failed page.
  rerender({ ...resultsOf(15, true), searchResultsHasError: true });
  // Of a height of 3000 the screen shows 800. At 1000 there are 1200 left below it, too far to
  // ask; at 2200 nothing is left, so the request is made.
  expect([1000, 2200].map(scrollTo)).toEqual([0, 1]);
});

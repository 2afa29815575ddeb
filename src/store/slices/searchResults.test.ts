/*
 * Tests how replies build up the held search results: a further page, a page added to nothing, and
 * a failure. The helpers use the percentage as the hotel total too, so an expected number shows
 * which reply a field came from.
 */
import {
  appendSearchResults,
  clearSearchResults,
  setSearchResults,
  setSearchResultsError,
} from '../actions/search';
import type { SearchResultsResponse, SearchStatus } from '../model/search';
import { createInitialState } from '../rootReducer';
import { searchResults } from './searchResults';

const status = (completionPercentage: number): SearchStatus => ({
  status: 'PENDING',
  firstPageStatus: 'COMPLETED',
  completionPercentage,
  searchId: 's1',
});

const page = (
  completionPercentage: number,
  ...hotels: [hotelId: string, name: string][]
): SearchResultsResponse => ({
  searchStatus: status(completionPercentage),
  totalHotels: completionPercentage,
  hotels: hotels.map(([hotelId, name]) => ({ hotelId, name })),
});

/**
 * Hotel 3 comes twice and hotel 2 is held already in the first test, so this page covers repeats
 * within a page and across pages.
 */
const nextPage = page(90, ['2', 'new'], ['3', 'new'], ['3', 'again']);

test('a further page adds only new hotels and takes over nothing else but its status', () => {
  const held = searchResults(undefined, setSearchResults(page(40, ['1', 'old'], ['2', 'old'])));
  // The total stays 40 although the page says 90, and hotel 2 keeps its old name.
  expect(searchResults(held, appendSearchResults(nextPage)).results).toEqual({
    ...page(40, ['1', 'old'], ['2', 'old'], ['3', 'new']),
    searchStatus: status(90),
  });
});

test.each([
  ['cleared results', searchResults(undefined, clearSearchResults())],
  [
    'a store that was handed only the entity',
    createInitialState({ searchResults: { entity: {} } }).searchResults,
  ],
])('a page can be added to %s', (_, held) => {
  // No total is expected: even with nothing held, a page hands over only its status and hotels.
  expect(searchResults(held, appendSearchResults(nextPage)).results).toEqual({
    searchStatus: status(90),
    hotels: page(90, ['2', 'new'], ['3', 'new']).hotels,
  });
});

test('a failure ends the search and keeps the results', () => {
  const held = searchResults(undefined, setSearchResults(nextPage));
  // The search was not finished before, so the error action alone must end it.
  expect(searchResults(held, setSearchResultsError('no network'))).toEqual({
    ...held,
    error: true,
    errorMessage: 'no network',
    searchFinished: true,
  });
});

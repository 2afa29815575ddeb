/*
 * Builds the state of the results list, turns it into rows and compares their keys, joined into
 * one string, so that a missing, extra or misplaced row fails. The cases name only what differs
 * from a base state: a finished search for a city with three hotels, more to come, and no
 * recommendations yet. The base switches the inserts on but gives them neither offsets nor
 * contents, so it yields hotels alone. Two tests at the end look at the rows themselves, for what
 * a short string of keys can't show.
 */
import type { SearchResultHotel } from '@/store/model/search';
import { type ListContents, resultRows, rowKey } from './resultRows';

/** Named by their places: "h0", "h1" … */
const hotels = (count: number): SearchResultHotel[] =>
  Array.from({ length: count }, (_, place) => ({ hotelId: `h${place}`, name: `Hotel ${place}` }));

/**
 * The name is needed for the end row, which is left out without one. The type lets the divider,
 * the quick filters and the cards for points of interest appear.
 */
const city = { name: 'Lisbon', entity_type: 'City' };
/**
 * The guessed guest has to match the type of a tab: otherwise the carousel by kind of guest stays
 * out and the general one moves to its place.
 */
const guests = { guestHotelsTabs: [{ type: 'family', title: '', selected: true }], guessedGuest: 'family' };
/**
 * One entry in the list is enough, even with no hotels in it, since only the length of the outer
 * list counts. Position 1 puts the carousel below h1.
 */
const guestHotels = { ...guests, guestHotelsList: [{ type: 'family', hotels: [] }], position: 1 };
/**
 * A single key makes this list count as filled. Position 2 puts the carousel below h2.
 */
const generalHotels = { generalHotelsList: { popular: {} }, position: 2 };

/**
 * Search results are merged over the base, so a case can empty the hotels and keep the city. The
 * merge is one level deep: an entity given by a case replaces the whole city, name included. Other
 * fields simply replace those of the base.
 */
const contentsOf = ({
  searchResults,
  ...rest
}: Omit<Partial<ListContents>, 'searchResults'> & {
  searchResults?: ListContents['searchResults'];
}): ListContents => ({
  searchResults: { entity: city, hotels: hotels(3), ...searchResults },
  searchFinished: true,
  searchResultsHasError: false,
  searchResultsEndReached: false,
  queryFilters: [],
  filterSortType: '-relevance',
  hotelsPoiFilterEnabled: true,
  hotelsDayviewInlineCarouselDisplay: 'A',
  recommendGuestHotels: {},
  recommendGuestHotelsFinished: true,
  recommendGeneralHotels: {},
  showGuestHotels: true,
  showGeneralHotels: true,
  ...rest,
});

/**
 * A list without rows gives an empty string.
 */
const keysOf = (contents: Parameters<typeof contentsOf>[0]) =>
  resultRows(contentsOf(contents)).map(rowKey).join(' ');

/**
 * The rows depend on `status` alone. The base has no search status, so it doesn't count as
 * completed unless a case adds this.
 */
const searching = (status: 'PENDING' | 'COMPLETED') => ({
  searchStatus: { status, firstPageStatus: status, completionPercentage: 50, searchId: '' },
});
/**
 * The offset counts from 1: 2 means below the hotel at place 1. The minimum has to be exceeded, so
 * three hotels are enough and two are not.
 */
const quickFilters = { QUICKFILTER_OFFSET: 2, QUICKFILTER_MIN_RESULTS: 2 };
/**
 * Offset 1 means below place 0, the first hotel of a page.
 */
const poiCards = { POICARD_OFFSET: 1, POICARD_MIN_RESULTS: 2 };
/**
 * It gets no row of its own, but keeps the list from counting as empty: with no other hotels there
 * is a footer instead of `noHotels`.
 */
const pivot = { hotelPivot: { hotelId: 'pivot', name: 'Searched hotel' } };

// Two cases need some counting. With 16 hotels and a late card, the card at place 0 is left out,
// but place 15 is the first of the second page, so `poiCard-1` still follows the last hotel. With
// "couple" guessed there is no such tab, so the general carousel leaves its own position 2 for
// position 1 of the other and follows h1.
test.each<[string, Parameters<typeof contentsOf>[0], string]>([
  ['a cleared search', { searchResults: { hotels: [], entity: undefined } }, ''],
  [
    'a search that failed without hotels',
    { searchResults: { hotels: [] }, searchResultsHasError: true },
    'lostConnection',
  ],
  ['a running search without hotels', { searchResults: { hotels: [], ...searching('PENDING') } }, ''],
  [
    'a finished search without hotels',
    { searchResults: { hotels: [], ...searching('COMPLETED') } },
    'noHotels',
  ],
  [
    'the searched hotel alone, searching',
    { searchResults: { hotels: [], ...pivot }, searchFinished: false },
    'loadingMore',
  ],
  ['the searched hotel alone, finished', { searchResults: { hotels: [], ...pivot, totalHotels: 1 } }, 'end'],
  [
    'the searched hotel alone, because of the filters',
    { searchResults: { hotels: [], ...pivot, totalHotels: 40, ...searching('COMPLETED') } },
    'end',
  ],
  ['hotels while the search runs', { searchFinished: false }, 'h0 h1 h2 loadingMore'],
  ['hotels with more to come', {}, 'h0 h1 h2'],
  ['the end', { searchResultsEndReached: true }, 'h0 h1 h2 end'],
  [
    'the end for a nameless place',
    { searchResultsEndReached: true, searchResults: { entity: {} } },
    'h0 h1 h2',
  ],

  ['hotels outside the place', { searchResults: { outBoundIndex: 2 } }, 'h0 h1 nearbyDivider h2'],
  ['a divider before the first hotel is none', { searchResults: { outBoundIndex: 0 } }, 'h0 h1 h2'],
  [
    'a searched hotel has no divider',
    { searchResults: { outBoundIndex: 2, entity: { entity_type: 'Hotel' } } },
    'h0 h1 h2',
  ],
  [
    'a searched guest house counts as a hotel',
    {
      searchResults: {
        outBoundIndex: 2,
        entity: { entity_type: 'GuestHouse', mapping_entity_type: 'Hotel' },
      },
    },
    'h0 h1 h2',
  ],

  ['quick filters', { searchResults: quickFilters }, 'h0 h1 quickFilters h2'],
  ['quick filters with too few hotels', { searchResults: { ...quickFilters, hotels: hotels(2) } }, 'h0 h1'],
  [
    'quick filters beyond the last hotel',
    { searchResults: { ...quickFilters, QUICKFILTER_OFFSET: 9 } },
    'h0 h1 h2',
  ],
  [
    'quick filters for a searched hotel',
    { searchResults: { ...quickFilters, entity: { entity_type: 'Hotel' } } },
    'h0 h1 h2',
  ],

  ['points of interest', { searchResults: poiCards }, 'h0 poiCard-0 h1 h2'],
  [
    'points of interest sorted by distance',
    { searchResults: poiCards, filterSortType: 'distance' },
    'h0 h1 h2',
  ],
  [
    'points of interest that come too late for the first page',
    { isPoiCardLate: true, searchResults: { ...poiCards, hotels: hotels(16) } },
    [...hotels(16).map(({ hotelId }) => hotelId), 'poiCard-1'].join(' '),
  ],
  ['points of interest switched off', { searchResults: poiCards, hotelsPoiFilterEnabled: false }, 'h0 h1 h2'],
  [
    'points of interest near one of them',
    { searchResults: { ...poiCards, entity: { entity_type: 'Airport' } } },
    'h0 h1 h2',
  ],

  [
    'both carousels',
    { recommendGuestHotels: guestHotels, recommendGeneralHotels: generalHotels },
    'h0 h1 guestHotels h2 generalHotels',
  ],
  [
    'both carousels in one place, by kind of guest first',
    { recommendGuestHotels: { ...guestHotels, position: 2 }, recommendGeneralHotels: generalHotels },
    'h0 h1 h2 guestHotels generalHotels',
  ],
  [
    'nothing for the guessed kind of guest: the other carousel takes its place',
    {
      recommendGuestHotels: { ...guestHotels, guessedGuest: 'couple' },
      recommendGeneralHotels: generalHotels,
    },
    'h0 h1 generalHotels h2',
  ],
  [
    'hotels by kind of guest still on their way: the other carousel waits to know its place',
    { recommendGuestHotelsFinished: false, recommendGeneralHotels: generalHotels },
    'h0 h1 h2',
  ],
  [
    'a closed carousel',
    { recommendGuestHotels: guestHotels, recommendGeneralHotels: generalHotels, showGuestHotels: false },
    'h0 h1 h2 generalHotels',
  ],
])('%s', (_, contents, expected) => {
  expect(keysOf(contents)).toBe(expected);
});

// Quick filters need variant A or D, the carousel A or C, and the card for points of interest
// ignores the variant. An undefined variant is in neither list. In A two inserts share place 1,
// where the quick filters come first.
test.each([
  ['A', 'h0 poiCard-0 h1 quickFilters guestHotels h2'],
  ['B', 'h0 poiCard-0 h1 h2'],
  ['C', 'h0 poiCard-0 h1 guestHotels h2'],
  ['D', 'h0 poiCard-0 h1 quickFilters h2'],
  [undefined, 'h0 poiCard-0 h1 h2'],
])('variant %s of the inserts', (hotelsDayviewInlineCarouselDisplay, expected) => {
  const searchResults = { ...quickFilters, ...poiCards };
  expect(
    keysOf({ searchResults, recommendGuestHotels: guestHotels, hotelsDayviewInlineCarouselDisplay }),
  ).toBe(expected);
});

// Offset 7 is place 6 on a page of 15, which gives places 6, 21 and 36. Forty hotels are enough to
// reach the third page.
test('points of interest come once on every page of hotels', () => {
  const rows = resultRows(
    contentsOf({ searchResults: { ...poiCards, POICARD_OFFSET: 7, hotels: hotels(40) } }),
  );
  // A key that isn't there makes `rowKey` throw on an undefined row, so a missing card fails the
  // test too.
  const keyBefore = (key: string) => rowKey(rows[rows.findIndex(row => rowKey(row) === key) - 1]!);
  expect(['poiCard-0', 'poiCard-1', 'poiCard-2'].map(keyBefore)).toEqual(['h6', 'h21', 'h36']);
});

// `place` still starts at 0, because the inserts are placed by it. Only `index` moves up by one.
test('a searched hotel above the list counts as the first', () => {
  const [first] = resultRows(contentsOf({ searchResults: pivot }));
  expect(first).toMatchObject({ place: 0, index: 1 });
});

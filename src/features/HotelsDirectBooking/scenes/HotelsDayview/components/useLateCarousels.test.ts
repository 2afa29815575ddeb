/*
 * Plays the list for the hook: reports which hotels are in view, then renders with a new state and
 * reads what may be shown. The order matters, because lateness is settled in the render where a
 * carousel's place changes, against the last hotel reported before it.
 */
import { renderHook } from '@testing-library/react-native';
import type { SearchResults } from '@/store/model/search';
import type { ResultsState } from '../resultsScreen';
import type { ResultRow } from './resultRows';
import { useLateCarousels } from './useLateCarousels';

/**
 * Offset 7 puts the card below place 6, and 15 hotels exceed the minimum of 8. Without earlier
 * sights the card waits for `COMPLETED`.
 */
const results = (status: 'PENDING' | 'COMPLETED'): SearchResults => ({
  searchStatus: { status, firstPageStatus: 'COMPLETED', completionPercentage: 70, searchId: '' },
  hotels,
  entity: { entity_type: 'City' },
  POICARD_OFFSET: 7,
  POICARD_MIN_RESULTS: 8,
});
const hotels = Array.from({ length: 15 }, (_, place) => ({ hotelId: `${place}`, name: `${place}` }));
const guests = {
  guestHotelsTabs: [{ type: 'family', title: '', selected: true }],
  guessedGuest: 'family',
  guestHotelsList: [{ type: 'family', hotels: [] }],
  position: 3,
};

const stateWith = (change: Partial<ResultsState>) =>
  ({
    searchResults: results('PENDING'),
    hotelsPoiFilterEnabled: true,
    hadSights: false,
    hotelsDayviewInlineCarouselDisplay: 'A',
    recommendGuestHotels: {},
    recommendGeneralHotels: {},
    showGuestHotels: true,
    showGeneralHotels: true,
    ...change,
  }) as ResultsState;

/**
 * Without hotels the places become undefined, which ends an earlier verdict of being late.
 */
const searching = { searchResults: {} };

const open = () => {
  const { result, rerender } = renderHook(useLateCarousels, { initialProps: stateWith({}) });
  return {
    // The last place given counts as the lowest hotel in view. It is kept in a ref, so it takes
    // effect at the next render.
    see: (...places: number[]) => {
      const viewableItems = places.map(place => {
        const item: ResultRow = { type: 'hotel', hotel: hotels[place]!, place, index: place };
        return { item, key: `${place}`, index: place, isViewable: true };
      });
      result.current.onViewableItemsChanged({ viewableItems, changed: [] });
    },
    // Lateness of the card is turned round, so that true means "may be shown" for both.
    shownWith: (change: Partial<ResultsState>) => {
      rerender(stateWith(change));
      const { showGuestHotels, isPoiCardLate } = result.current;
      return { guestHotels: showGuestHotels, sights: !isPoiCardLate };
    },
  };
};

// For the guest hotels: place 3 is above the last hotel in view, 4, so they are late, and
// scrolling back to 1 doesn't change that. After a new search the last one in view is 3, which is
// not past the place, so they stay, even when the traveller scrolls on to 5.
test.each<['guestHotels' | 'sights', number, Partial<ResultsState>]>([
  ['guestHotels', 3, { recommendGuestHotels: guests }],
  ['sights', 6, { searchResults: results('COMPLETED') }],
])(
  '%s that come when the traveller is past their place stay out until the next search',
  (name, place, arrived) => {
    const { see, shownWith } = open();
    see(place, place + 1);
    expect(shownWith(arrived)[name]).toBe(false);
    see(0, 1);
    expect(shownWith({ ...arrived })[name]).toBe(false);

    shownWith(searching);
    shownWith({});
    see(place - 1, place);
    expect(shownWith(arrived)[name]).toBe(true);
    see(place + 1, place + 2);
    expect(shownWith({ ...arrived })[name]).toBe(true);
  },
);

// Place 9 is still the last one reported, past the card's place 6. The card is not late all the
// same, since it arrives together with the hotels.
test('sights that were there before the search come with its hotels', () => {
  const { see, shownWith } = open();
  see(8, 9);
  // The search leads the list to its top, but that has yet to say so.
  shownWith({ hadSights: true, ...searching });
  expect(shownWith({ hadSights: true }).sights).toBe(true);
  expect(shownWith({ hadSights: true, searchResults: results('COMPLETED') }).sights).toBe(true);
});

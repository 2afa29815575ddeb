/*
 * Checks when a hotel's details may take over the recommendations loaded for the results: only if
 * the hotel was found for the same place and stay.
 */
import type { SearchParameters } from '@/store/model/search';
import { stateOf } from '@/store/testing';
import { lisbon } from '@/testing/samples';
import { handOverOfCard, handOverOfMapHotel, queryOfCard } from './hotelDetailsHandOver';
import { sampleCard } from './testing';

// Empty childrenAges match missing ones because join writes both as nothing. Without an entity the
// place becomes the coordinates, here "41.9,12.5".
test.each<[string, Partial<SearchParameters>, boolean]>([
  ['by the search of the results', { childrenAges: '' }, true],
  ['in another place', { entityId: '2' }, false],
  ['around the device', { entityId: null, latitude: 41.9, longitude: 12.5 }, false],
  ['for other dates', { checkout: '2030-06-19' }, false],
  ['for other guests', { adults: 1 }, false],
  ['for a child, too', { childrenAges: '7' }, false],
])('a hotel found %s: are the recommendations of the results for it?', (_, change, expected) => {
  const recommendGeneralHotels = { generalHotels: { displayGeneralTypeSort: ['popular'] } };
  const state = stateOf({ searchParameters: lisbon, recommendGeneralHotels });
  const searchParameters = { ...lisbon, ...change };
  const card = sampleCard({ queryParameters: queryOfCard('7', { searchParameters }) });
  // Both ways in get the changed search while the state keeps the original one. The key itself
  // must be missing, not merely undefined.
  for (const handOver of [
    handOverOfCard(card, state),
    handOverOfMapHotel({ hotelId: '7', name: 'Hotel' }, searchParameters, 'search', state),
  ])
    expect('recommendGeneralHotels' in handOver).toBe(expected);
});

/*
 * Checks how filters chosen among the results carry over to a search of the map with other dates
 * or another place. Each case puts one filter in the store, changes Lisbon's search and compares
 * that filter alone.
 */
import type { AppliedFilter } from '@/store/model/filters';
import type { SearchParameters } from '@/store/model/search';
import { stateOf } from '@/store/testing';
import { lisbon } from '@/testing/samples';
import { filtersOnMap } from './filtersOnMap';

const upTo = (price_max: number, nightType: AppliedFilter['nightType'] = 'per'): AppliedFilter => ({
  type: 'price_buckets',
  ids: [],
  price_min: null,
  price_max,
  nightType,
});
const alfama = { type: 'district', ids: ['7'] };
const anywhere = { type: 'district', ids: [] };

// A limit "per" night is held for the whole stay: 300 for two nights becomes 300 × 7 / 2 = 1050
// for seven. A "total" one stays at 300. District ids last only within the same place or its city.
test.each<[string, Partial<SearchParameters>, AppliedFilter, AppliedFilter]>([
  ['the same search', {}, upTo(300), upTo(300)],
  ['seven nights instead of two', { checkout: '2030-06-19' }, upTo(300), upTo(1050)],
  ['seven nights, priced as a whole', { checkout: '2030-06-19' }, upTo(300, 'total'), upTo(300, 'total')],
  ['other dates', { checkout: '2030-06-19' }, alfama, alfama],
  ['another place', { entityId: '2' }, alfama, anywhere],
  ['the city that the searched place lies in', { entityId: '1' }, alfama, alfama],
])('for %s the filters of the results mean the same', (_, change, chosen, expected) => {
  const state = stateOf({
    searchParameters: lisbon,
    searchResults: { results: { location: [{ entity_id: '1', entity_type: 'City' }] } },
    filters: { [chosen.type]: chosen },
  });
  expect(filtersOnMap({ ...lisbon, ...change }, state)[chosen.type]).toEqual(expected);
});

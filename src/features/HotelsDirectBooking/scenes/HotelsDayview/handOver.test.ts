/*
 * Checks which city is handed to the browsed hotels, depending on the reply's places and the
 * searched entity.
 */
import type { SearchEntity } from '@/store/model/search';
import { stateOf } from '@/store/testing';
import { hotelsBrowsedHandOver } from './handOver';
import type { ResultsState } from './resultsScreen';
import { pickStoredResults } from './storedResults';

/**
 * Starts from the store's initial results, and what a test passes replaces whole fields:
 * searchResults here holds just location and entity.
 */
const resultsWith = (some: Partial<ResultsState>) =>
  ({ ...pickStoredResults(stateOf()), searchParameters: {}, ...some }) as ResultsState;

const gateway = { host: 'gateway-1', setTime: 1 };
const city = { entity_type: 'City', name: 'Lisbon' };
const district = { entity_type: 'District', name: 'Alfama' };
const nation = { entity_type: 'Nation', name: 'Portugal' };

test.each<[string, SearchEntity[], SearchEntity, SearchEntity]>([
  ['the place it lies in', [nation, city], district, city],
  ['the searched place itself', [nation], city, city],
  ['nothing without a city', [nation], district, {}],
  ['nothing without places', [], city, {}],
])('the browsed hotels learn of %s', (_, location, entity, expected) => {
  // For Alfama, Lisbon is found among the places. For Lisbon, it is the entity itself, but with an
  // empty location even that gives {}.
  const results = resultsWith({ searchResults: { location, entity } });
  expect(hotelsBrowsedHandOver(results, gateway).searchingCityInfo).toEqual(expected);
});

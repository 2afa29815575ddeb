import type { SearchEntity } from '@/store/model/search';
import { stateOf } from '@/store/testing';
import { hotelDetailsHandOver, hotelsBrowsedHandOver } from './handOver';
import type { ResultsState } from './resultsScreen';
import { pickStoredResults } from './storedResults';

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
  const results = resultsWith({ searchResults: { location, entity } });
  expect(hotelsBrowsedHandOver(results, gateway).searchingCityInfo).toEqual(expected);
});

test('the details start from the search and from what the card showed', () => {
  const hotel = { hotelId: '7', name: 'Sol', rawPrice: 90, distance: '1 km', relevantPoiDistance: '' };
  const results = resultsWith({
    searchParameters: { entityId: '1', checkin: '2030-06-12', checkout: '2030-06-14', adults: 2, rooms: 1 },
    searchResults: { entity: city, hotels: [hotel] },
    hotelsPoiFilterEnabled: true,
  });
  expect(hotelDetailsHandOver(hotel, results, gateway).prevState).toMatchObject({
    searchResults: { entity: city },
    queryParameters: { hotelId: '7', checkinDate: '2030-06-12', sorting: '-relevance' },
    dayViewPrice: 90,
    gatewayServedBy: gateway,
    locationText: '1 km',
    openedFromHotelsDayView: true,
  });
});

/*
 * Checks which camera move `moveTo` picks for a place chosen from the list, and how far
 * `streetsAround` widens a view. The places come from the real `placesAround`, so their shape and
 * order are those of the page.
 */
import type { NearbyPlaces } from '@/store/model/poi';
import { placesAround, type TabId } from '../places';
import { moveTo, streetsAround } from './mapMoves';

// Seen are 100 degrees each way; the sheet lies over the lower 58.
const bounds = { southWest: { latitude: 0, longitude: 0 }, northEast: { latitude: 100, longitude: 100 } };
const at = (latitude: number, longitude = 50) => ({ latitude, longitude });

/**
 * The latitude equals the distance, so an expected coordinate can be read off the station's
 * distance.
 */
const station = (id: string, linearDistance: number) => ({
  id,
  linearDistance,
  coordinate: at(linearDistance),
});
const surroundings = {
  poiInfo: [
    { entityId: 'free', coordinate: at(58) },
    { entityId: 'covered', coordinate: at(57.9) },
    { entityId: 'beside', coordinate: at(80, 100) },
  ],
  // The average is 60.
  transportations: [station('near', 20), station('next', 40), station('average', 60), station('far', 120)],
} as unknown as NearbyPlaces;
const places = placesAround(surroundings, [{ hotelId: 'hotel', name: 'Inn' }]);

// The free part begins at 0 + 0.58 × 100 = 58, which still counts as in view. 57.9 doesn't, and
// the centre becomes 57.9 − 0.3 × 100 = 27.9. Longitude 100 is out because the upper bound is
// excluded.
test.each<[string, TabId | undefined, unknown]>([
  ['free', 'things_to_do', undefined],
  ['covered', 'things_to_do', { centre: at(27.9) }],
  ['beside', 'things_to_do', { centre: at(50, 100) }],
  ['near', 'transportations', { fit: [at(20), at(40)] }],
  ['average', 'transportations', { centre: at(30) }],
  // Without tabs everything is listed, while the first kind stays chosen.
  ['covered', 'transportations', undefined],
  ['near', 'things_to_do', { centre: at(-10) }],
  ['covered', undefined, undefined],
  ['hotel', 'things_to_do', undefined],
])('“%s” is chosen while the tab is %s', (wanted, tab, move) => {
  expect(moveTo(places.find(({ id }) => id === wanted)!, bounds, places, tab)).toEqual(move);
});

test.each([
  ['a single station', [at(38.7, -9.1)], 0.005],
  ['two exits of one station', [at(38.7, -9.1), at(38.7, -9.101)], 0.005],
  ['places apart', [at(38.7, -9.1), at(38.72, -9.12)], 0.02],
])('%s is shown with streets around', (_, shown, span) => {
  // Two exits 0.001 apart have their middle at −9.1005; corners 0.0025 to each side make the span
  // 0.005.
  const longitudes = [...shown, ...streetsAround(shown)].map(({ longitude }) => longitude);
  expect(Math.max(...longitudes) - Math.min(...longitudes)).toBeCloseTo(span, 5);
});

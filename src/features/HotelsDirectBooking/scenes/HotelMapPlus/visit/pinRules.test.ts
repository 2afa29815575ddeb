/*
 * Checks which area the hotels span, how it is widened so that pins stand clear of bar and card,
 * and which prices have room. The numbers are chosen so that degrees and points are easy to
 * convert.
 */
import type { SearchResultHotel } from '@/store/model/search';
import { areaOf, hotelsWithRoom, regionWithPins } from './pinRules';

const hotelAt = (longitude: number, latitude = 0, price = '£100'): SearchResultHotel => ({
  hotelId: `${longitude} ${latitude}`,
  name: '',
  price,
  coordinates: [longitude, latitude],
});
/** Its longitude alone. */
const lost = { ...hotelAt(40), coordinates: [40] as never };
const town = [1, 2, 3, 4, 5].map(longitude => hotelAt(longitude));
const box = { n_e_lat: 1, n_e_lng: 40, s_w_lat: -1, s_w_lng: 0 };

// With hotels at 1 to 5 and 40, the median is 3.5 and the median distance 1.5, so the reach is 4 ×
// 1.5 = 6 and the one at 40 drops out. As the first hotel it is kept, and the area runs from 1 to
// 40.
test.each([
  ['all hotels', town, 3, 4],
  ['without one far away', [...town, hotelAt(40)], 3, 4],
  ['without one that has only half a place', [lost, ...town], 3, 4],
  ['with it when it is the chosen one', [hotelAt(40), ...town], 20.5, 39],
  ['a single hotel and its streets', [hotelAt(3)], 3, 0.005],
  ['the box of the back end without any', [], 20, 40],
])('the area is that of %s', (_, hotels, longitude, longitudeDelta) =>
  expect(areaOf({ hotels, mapBoundary: box })).toMatchObject({ longitude, longitudeDelta }),
);

test('a place without hotels has no area', () => expect(areaOf({ mapBoundary: {} })).toBeUndefined());

// A degree is a point.
const world = { latitude: 0, longitude: 0, latitudeDelta: 800, longitudeDelta: 400 };
const phone = { width: 400, height: 800 };

// "£100" makes a pin 20 + 4 × 8.5 = 54 points wide, so 60 apart is enough and 50 isn't. "£1,000"
// makes 71, and the two then need 62.5. A hotel that has given way takes no room from the next.
test.each<[string, SearchResultHotel[], number]>([
  ['beside each other', [hotelAt(0), hotelAt(60)], 2],
  ['above each other', [hotelAt(0), hotelAt(0, 30)], 2],
  ['over each other', [hotelAt(0), hotelAt(50, 20)], 1],
  ['without a place', [hotelAt(0), lost], 1],
  ['over each other by a longer price', [hotelAt(0), hotelAt(60, 0, '£1,000')], 1],
  ['over one that has given way', [hotelAt(0), hotelAt(50), hotelAt(100)], 2],
])('of prices %s', (_, hotels, count) => {
  const shown = [...hotelsWithRoom(hotels, world, phone)];
  expect(shown).toHaveLength(count);
  expect(shown[0]).toBe(hotels[0]!.hotelId);
});

test('no area shows more of the world than there is', () => {
  const fromHonoluluToNewYork = areaOf({ hotels: [hotelAt(-157.9, 21.3), hotelAt(-74, 40.7)] })!;
  // The width decides here: 83.9 degrees across 280 points would need about 205 degrees of
  // latitude over the full height.
  const shown = regionWithPins(fromHonoluluToNewYork, { width: 360, height: 800, top: 70, bottom: 200 });
  expect(shown.latitudeDelta).toBe(180);
});

test('whole pins fit between the bar and the card', () => {
  const area = { latitude: 0, longitude: 0, latitudeDelta: 1, longitudeDelta: 0.1 };
  const shown = regionWithPins(area, { ...phone, top: 70, bottom: 200 });
  const degrees = shown.latitudeDelta / phone.height;
  const north = shown.latitude + shown.latitudeDelta / 2;
  // The northern edge lies below the bar of 70 and a pin of 30; the southern one at 800 - 200 =
  // 600.
  expect((north - 0.5) / degrees).toBeCloseTo(100);
  expect((north + 0.5) / degrees).toBeCloseTo(600);
});

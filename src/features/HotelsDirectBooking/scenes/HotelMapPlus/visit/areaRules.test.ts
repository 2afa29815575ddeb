/*
 * Tests, close to their limits, the rules for when a moved map needs a new search, which part of
 * it can be seen, and when a changed search keeps its place.
 */
import { isInView, isOtherArea, isOtherStay, visibleRegion } from './areaRules';

const searched = { latitude: 10, longitude: 20, latitudeDelta: 1, longitudeDelta: 2 };

// The default tolerance of 0.3 allows latitude 9.7 to 10.3, longitude 19.4 to 20.6 and
// latitudeDelta 0.7 to 1.3, upper ends excluded; longitudeDelta isn't compared.
test.each([
  ['nothing was searched yet', undefined, {}, true],
  ['a small step north', searched, { latitude: 10.29 }, false],
  ['a third of the map north', searched, { latitude: 10.3 }, true],
  ['a small step west', searched, { longitude: 19.41 }, false],
  ['a third of the map west', searched, { longitude: 19.39 }, true],
  ['zoomed in a little', searched, { latitudeDelta: 0.7 }, false],
  ['zoomed in', searched, { latitudeDelta: 0.69 }, true],
  ['zoomed out', searched, { latitudeDelta: 1.3 }, true],
  ['another shape', searched, { longitudeDelta: 9 }, false],
])('%s', (_, before, change, expected) => {
  expect(isOtherArea(before, { ...searched, ...change })).toBe(expected);
});

test('what lies below the bar and the card isn’t seen', () => {
  const { latitude, latitudeDelta } = visibleRegion(searched, { height: 1000, top: 100, bottom: 300 });
  // A point is 0.001 degrees, so the visible part runs from 9.5 + 0.3 to 10.5 - 0.1.
  expect(latitude).toBeCloseTo(10.1);
  expect(latitudeDelta).toBeCloseTo(0.6);
});

// With half of the 30-point pin counted, latitudes from 9.7 up to 10.385 are in view; longitude 21
// is the excluded edge.
test.each([
  ['above the card', { latitude: 9.71, longitude: 20 }, true],
  ['below the card', { latitude: 9.69, longitude: 20 }, false],
  ['behind the bar', { latitude: 10.39, longitude: 20 }, false],
  ['under the bar', { latitude: 10.37, longitude: 20 }, true],
  ['beside the map', { latitude: 10, longitude: 21 }, false],
])('a pin %s', (_, pin, expected) => {
  expect(isInView(pin, searched, { height: 1000, top: 100, bottom: 200 })).toBe(expected);
  expect(isInView(pin, undefined, { height: 1000, top: 100, bottom: 200 })).toBe(false);
});

const search = { entityId: '1', checkin: '2030-06-12', checkout: '2030-06-14', adults: 2 };

// Another entityId means another place, whatever the guests; a new name alone changes no stay.
test.each([
  [{ checkout: '2030-06-15' }, true],
  [{ childrenAges: '4' }, true],
  [{ entityName: 'Lisbon' }, false],
  [{ entityId: '2', adults: 3 }, false],
])('another stay by %j: %s', (change, expected) =>
  expect(isOtherStay(search, { ...search, ...change })).toBe(expected),
);

/*
 * Checks when the device counts as having moved since the last look-up, and which name and id its
 * place then gets.
 */
import { hasMoved, nameCurrentPlace } from './currentPlace';

const device = { id: '1', name: 'Here', latitude: 52.52009, longitude: 13.40009 };
const at = (latitude: number, longitude: number) => ({ ...device, latitude, longitude });

test.each([
  ['never looked up', device, null, true],
  ['a failed look-up', device, undefined, true],
  ['a few metres', device, '52.52001,13.40001', false],
  ['another street', device, '52.52001,13.40101', true],
  // Only decimals count: a journey of exactly one degree is too unlikely to be worth a request each time.
  ['exactly one degree', at(53.52009, 13.40009), '52.52001,13.40001', false],
  ['digits written out', at(52.52, 13.4), '52.5200,13.4', true],
  ['whole degrees', at(52, 13), '52,13', false],
  ['half a position', device, '52.52001', true],
])('%s', (_why, place, lastPosition, expected) => {
  expect(hasMoved(place, lastPosition)).toBe(expected);
});

// A null district and a missing one both lead on to the next choice.
test.each([
  [{ district: { id: '3', name: 'Mitte' }, city: { id: '2', name: 'Berlin' } }, '3', 'Mitte'],
  [{ district: null, city: { id: '2', name: 'Berlin' } }, '2', 'Berlin'],
  [{}, '1', 'Here'],
])('the place is called by what the look-up found: %j', (located, id, name) => {
  expect(nameCurrentPlace(device, located)).toEqual({ ...device, id, name });
});

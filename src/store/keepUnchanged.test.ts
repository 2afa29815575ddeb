/*
 * Checks that the merged result equals the new reply while its unchanged parts remain the very
 * objects held before, which only an identity comparison can show.
 */
import { keepUnchanged } from './keepUnchanged';

const hotel = (hotelId: string, price = '£90') => ({ hotelId, price, images: [`${hotelId}.webp`] });

test('only what has changed is new', () => {
  const held = { hotels: [hotel('1'), hotel('2'), hotel('3')], entity: { name: 'Lisbon' }, totalHotels: 3 };
  const next = {
    hotels: [hotel('3'), hotel('1'), hotel('2', '£80')],
    entity: { name: 'Lisbon' },
    totalHotels: 3,
  };
  const kept = keepUnchanged(held, next);

  expect(kept).toEqual(next);
  expect(kept.entity).toBe(held.entity);
  expect(kept.hotels[0]).toBe(held.hotels[2]);
  expect(kept.hotels[1]).toBe(held.hotels[0]);
  expect(kept.hotels[2]).not.toBe(held.hotels[1]);
  // The price makes a new record, but image names have no id, are matched by place and so keep
  // their array.
  expect(kept.hotels[2]!.images).toBe(held.hotels[1]!.images);
});

// NaN fails `===` yet passes `Object.is`; null, unlike undefined, counts as a change.
test.each<[unknown, unknown, boolean]>([
  [{ a: 1, b: undefined }, { a: 1 }, true],
  [{ a: 1 }, { a: 1, b: null }, false],
  [{ a: Number.NaN }, { a: Number.NaN }, true],
  [[1, 2], [1, 2], true],
  [[1, 2], [1], false],
  [{}, [], false],
  [undefined, {}, false],
])('%p is kept for %p: %p', (held, next, isKept) => {
  expect(keepUnchanged(held, next) === held).toBe(isKept);
});

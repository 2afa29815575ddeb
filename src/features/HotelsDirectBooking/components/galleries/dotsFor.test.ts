/*
 * Checks which dots `dotsFor` returns, writing each as its place and a sign for its size.
 */
import { dotsFor } from './dotsFor';

const signs = { active: 'O', near: 'o', far: '.' };
const drawn = (current: number, total: number) =>
  dotsFor(current, total)
    .map(({ place, size }) => `${place}${signs[size]}`)
    .join(' ');

// Near an end the current dot leaves the middle: 2 of 12 shows places 1 to 5, 5 of 7 shows 3 to 7.
test.each([
  [1, 3, '1O 2o 3.'],
  [2, 12, '1o 2O 3o 4. 5.'],
  [3, 12, '1. 2o 3O 4o 5.'],
  [7, 12, '5. 6o 7O 8o 9.'],
  [4, 7, '2. 3o 4O 5o 6.'],
  [5, 7, '3. 4o 5O 6o 7.'],
  [3, 4, '1. 2o 3O 4o'],
])('%d of %d', (current, total, dots) => {
  expect(drawn(current, total)).toBe(dots);
});

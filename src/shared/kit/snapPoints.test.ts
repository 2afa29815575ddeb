/*
 * Checks how a sheet's heights are read, where a height lies between them and which one a let-go
 * sheet settles at.
 */
import { heightsOf, nearestSnap, positionOf } from './snapPoints';

test('reads points and shares of the screen', () => {
  expect(heightsOf(['56%', 154], 800)).toEqual([448, 154]);
});

test.each([
  [[400, 0], 400, 0, 0],
  [[400, 0], 100, 1, 0.75],
  [[400, 0], 0, 1, 1],
  [[400, 150], 150, 1, 1],
  [[0, 0], 0, 0, 0],
  [[0, 0], 0, 1, 1],
])('heights %j at %d (snap %d) lie at position %d', (heights, height, index, position) => {
  expect(positionOf(height, heights, index)).toBe(position);
});

// Thrown down from 350 at 1.5, the sheet aims at 350 - 1.5 × 200 = 50, nearer to 0 than to 400.
test.each([
  ['let go near the top', [400, 0], 300, 0, 0],
  ['let go near the bottom', [400, 0], 100, 0, 1],
  ['thrown down from the top', [400, 0], 350, 1.5, 1],
  ['thrown up from the bottom', [400, 0], 50, -1.5, 0],
  ['above a lowest point that shows', [500, 300, 150], 280, 0, 1],
])('%s', (_case, heights, height, speed, expected) => {
  expect(nearestSnap(heights, height, speed)).toBe(expected);
});

/*
 * Checks the box for six windows, among them 375 and 412, where the width just reaches 119 and
 * 131.
 */
import { heroImageSizesFor } from './heroImageSizes';

test.each([
  [320, 102, 105, 213],
  [360, 115, 105, 240],
  [375, 119, 100, 250],
  [393, 125, 100, 262],
  [412, 131, 95, 275],
  [600, 190, 95, 400],
])('a window %d wide asks for photos %d wide', (windowWidth, width, minHeight, maxHeight) => {
  expect(heroImageSizesFor(windowWidth)).toEqual({ width, minHeight, maxHeight });
});

/*
 * Checks the slider's arithmetic on plain numbers, from rounding and moving a thumb to choosing
 * one and placing a value on its scale.
 */
import { fractionOf, moveThumb, type SliderValues, thumbAt, toStep } from './sliderValues';

const prices = { min: 90, max: 503, step: 1 };

// In steps of 10, 24 is 2.4 steps and rests at 20, while 25 stays because the maximum counts even
// off the steps.
test.each([
  [120.4, prices, 120],
  [20, prices, 90],
  [502.9, prices, 503],
  [600, prices, 503],
  [24, { min: 0, max: 25, step: 10 }, 20],
  [25, { min: 0, max: 25, step: 10 }, 25],
  [0.31, { min: 0, max: 1, step: 0.1 }, 0.3],
])('%d rests at a step of %j', (value, scale, expected) => {
  expect(toStep(value, scale)).toBe(expected);
});

test.each<[string, SliderValues, number, number, SliderValues]>([
  ['the lower thumb moves alone', [90, 503], 0, 200.2, [200, 503]],
  ['it stops at the upper one', [90, 300], 0, 400, [300, 300]],
  ['the upper thumb stops at the lower one', [200, 300], 1, 100, [200, 200]],
  ['a single thumb reaches the end', [90], 0, 999, [503]],
])('%s', (_, values, thumb, target, expected) => {
  expect(moveThumb(values, thumb, target, prices)).toEqual(expected);
});

// 170 is 70 from the lower thumb and 30 from the upper. With both at 503, only the lower can
// follow a finger down.
test.each<[SliderValues, number, boolean, number]>([
  [[100, 200], 120, true, 0],
  [[100, 200], 170, false, 1],
  [[503, 503], 503, false, 0],
  [[90, 90], 90, true, 1],
  [[90], 400, true, 0],
])('a touch of %j at %i, moving up: %s, takes thumb %i', (values, touched, movesUp, expected) => {
  expect(thumbAt(values, touched, movesUp)).toBe(expected);
});

test('a range of one single price stands at the start', () => {
  expect(fractionOf(90, { min: 90, max: 90 })).toBe(0);
});

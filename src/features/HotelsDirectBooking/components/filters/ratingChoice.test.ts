/*
 * Checks the rating that a thumb's place stands for, and the place that an applied rating gets.
 */
import { appliedChoice, choiceAt } from './ratingChoice';

test.each<[number, string[], string]>([
  [0, [], ''],
  [0.49, [], ''],
  [0.5, ['3.0'], ''],
  [1, ['3.0'], '3.0 +'],
  [1.5, ['3.5'], '3.5 +'],
  [4.6, ['5.0'], '5.0'],
])('the thumb at %d', (place, ids, label) => {
  expect(choiceAt(place)).toEqual({ place, ids, label });
});

// 4.2 is nearer to 4 than to 4.5, hence place 3. 'good' becomes NaN, which is near no step, so the
// thumb stays at 0.
test.each<[string[] | undefined, number, string[], string]>([
  [undefined, 0, [], ''],
  [['4'], 3, ['4.0'], '4.0 +'],
  [['5.0'], 5, ['5.0'], '5.0'],
  [['4.2'], 3, ['4.2'], '4.2 +'],
  [['1'], 0, ['1'], '1.0 +'],
  [['good'], 0, ['good'], ''],
])('the applied rating %j', (applied, place, ids, label) => {
  expect(appliedChoice(applied)).toEqual({ place, ids, label });
});

/*
 * Runs `PatternMask` and `maskWhileTyping` through tables of cases, each giving an input and the
 * text that must come out. The first table fits a text in one go; the second also passes what the
 * entry showed before the change.
 */
import { maskWhileTyping, PatternMask } from './PatternMask';

test.each([
  ['9999 9999 9999 9999', '4111111111111111', '4111 1111 1111 1111'],
  ['9999 9999 9999 9999', '4111 ', '4111'],
  ['9999 9999 9999 9999', '41111', '4111 1'],
  ['9999 999999 99999', '3782 8224 6310 0059', '3782 822463 10005'],
  ['99/99/9999', '12.06.1990', '12/06/1990'],
  ['99/99/9999', '12a', '12'],
  ['+99 (9)', '491', '+49 (1'],
  ['+1 999', '2', '+1 2'],
  ['+1 999', '+1 23', '+1 23'],
  ['+55 (99) 9', '519', '+55 (51) 9'],
  ['+55 (99) 9', '+55 (51', '+55 (51'],
  ['+44 (0) 999', '+44770', '+44 (0) 770'],
  ['+44 999', '4', ''],
  ['99/99', 'abc', ''],
  ['99/99', '', ''],
])('%s makes "%s" "%s"', (pattern, text, masked) => {
  expect(new PatternMask(pattern).mask(text)).toBe(masked);
});

// Where the last character stays and neither text begins with the other, the edit counts as
// inside: "12/30" to "1230" is shown as typed. The pasted "0131" ends differently, so it is masked
// to "01/31".
test.each([
  ['typing goes on', '12/3', '12/30', '12/30'],
  ['the end is deleted', '12/3', '12/', '12'],
  ['a digit in the middle is deleted', '12/30', '1/30', '1/30'],
  ['and replaced', '1/30', '11/30', '11/30'],
  ['a sign of the pattern is deleted', '12/30', '1230', '1230'],
  ['another text is pasted', '12/30', '0131', '01/31'],
])('while %s, "%s" becomes "%s" and shows "%s"', (_, before, typed, shown) => {
  const mask = (text: string) => new PatternMask('99/99').mask(text);
  expect(maskWhileTyping(mask, typed, before)).toBe(shown);
});

/*
 * Checks how marked-up text is cut into strings and elements, by comparing nested lists instead of
 * rendered output. Each emphasized or inserted element is flattened to a list of its children, so
 * a wrong cut or nesting shows up as a different shape.
 */
import { isValidElement } from 'react';
import { Text } from 'react-native';
import { type SegmentList, splitAndReplaceToken, strongReplacement, styleReplacement } from './styledText';

/** Writes an emphasized span as a list within the list. */
const outline = (segments: string | SegmentList): unknown =>
  typeof segments === 'string'
    ? segments
    : segments.map(segment =>
        isValidElement<{ children: SegmentList }>(segment) ? outline(segment.props.children) : segment,
      );

// A tag without its partner loses its marker but emphasizes nothing, and a second opening tag
// inside a span is dropped. Empty strings around spans are expected.
test.each<[string, unknown]>([
  ['', ''],
  ['no marks', 'no marks'],
  ['only {strong}open', 'only {strong}open'],
  ['a {strong}b{/strong} c', ['a ', ['b'], ' c']],
  ['{strong}a{/strong}', ['', ['a'], '']],
  ['a{strong}b{/strong}c{strong}d{/strong}e', ['a', ['b'], 'c', ['d'], 'e']],
  ['a {left} {strong}b{/strong}', ['a ', ' ', ['b'], '']],
  ['{/strong}a{strong}b', ['', 'a', 'b']],
  ['{strong}a{strong}b{/strong}c', ['', ['a', 'b'], 'c']],
  ['{strong}/strong{/strong}', ['', ['/strong'], '']],
])('emphasizes %j', (text, expected) => {
  expect(outline(strongReplacement(text))).toEqual(expected);
});

test('reads angle tags of the given name only', () => {
  expect(outline(styleReplacement('a <b>b</b> <style0>{c}</style0>'))).toEqual(['a ', 'b', ' ', ['{c}'], '']);
  expect(styleReplacement('<b>b</b>')).toBe('<b>b</b>');
});

// Unlike the emphasis above, this cut drops empty pieces, so a leading token leaves no '' before
// the element.
test.each<[string, unknown[]]>([
  ['', []],
  ['none', ['none']],
  ['{partner} sells', [['logo'], ' sells']],
  ['by {partner}, {partner}', ['by ', ['logo'], ', ', ['logo']]],
])('puts the element into %j', (text, expected) => {
  const logo = <Text>{['logo']}</Text>;
  expect(outline(splitAndReplaceToken(text, '{partner}', logo))).toEqual(expected);
});

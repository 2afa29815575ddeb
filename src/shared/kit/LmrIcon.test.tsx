/*
 * Checks the glyph table, the character and size an icon is drawn with, when a screen reader hears
 * of it, and which icons turn round in right-to-left layouts. The table tests read the JSON and
 * the icon list directly, while the drawing tests mostly go through `show`, which takes either the
 * plain or the directed component.
 */
import { render, screen } from '@testing-library/react-native';
import { I18nManager } from 'react-native';
import iconGlyphMap from './iconGlyphMap.json';
import { icons } from './icons';
import { DirectedIcon, isIconName, LmrIcon, type LmrIconProps } from './LmrIcon';

/**
 * An icon without a label or press handler is hidden from accessibility, so the query has to
 * include hidden elements to find it.
 */
const show = (props: LmrIconProps, Icon: typeof LmrIcon = LmrIcon) => {
  render(<Icon testID="icon" {...props} />);
  return screen.getByTestId('icon', { includeHiddenElements: true });
};

test('the glyph table holds each name under a code point of its own, those that hosts rely on unchanged', () => {
  const codePoints = Object.values(iconGlyphMap);
  // A set drops duplicates: equal sizes mean that no two names share a code point.
  expect(new Set(codePoints).size).toBe(codePoints.length);
  expect([...codePoints].sort()).toEqual(expect.arrayContaining(['EA01', 'EC61']));
  expect(iconGlyphMap).toMatchObject({
    accessibility: 'EA01',
    'account-circle': 'EA02',
    account: 'EA03',
    close: 'EA2F',
    'close-sm': 'EB33',
    star: 'EA93',
    'star-sm': 'EBD1',
    'star-xl': 'EC43',
    'baggage-generic-sm': 'EC60',
    'baggage-generic': 'EC61',
  });
  // Just the ending '-sm' marks a small form. 'hotels--smoking' merely contains those letters and
  // counts as a regular name; 'close-sm' has a glyph and is still refused.
  expect(isIconName('hotels--smoking')).toBe(true);
  expect(isIconName('close-sm')).toBe(false);
});

test('each icon has a small form, but for the large stars', () => {
  const withoutSmallForm = Object.keys(icons).filter(name => !Object.hasOwn(iconGlyphMap, `${name}-sm`));
  expect(withoutSmallForm.sort()).toEqual(['star-half-xl', 'star-outline-xl', 'star-xl']);
});

// The last row has no glyph: 'star-xl-sm' isn't in the table, so character 0 is drawn, though
// still at the small size of 16.
test.each<[LmrIconProps, string, number]>([
  [{ icon: 'close' }, '\uEA2F', 24],
  [{ icon: 'close', small: true }, '\uEB33', 16],
  [{ icon: 'star-xl', small: true }, '\u0000', 16],
])('%j', (props, character, fontSize) => {
  // The default normaliser trims and collapses white space; this one leaves the text as drawn.
  expect(show(props)).toHaveTextContent(character, { normalizer: text => text });
  expect(show(props)).toHaveStyle({ fontFamily: 'LmrIcon', fontSize });
});

test('a screen reader hears of an icon only when it has a name', () => {
  render(<LmrIcon accessibilityLabel="Saved" icon="heart" />);
  expect(screen.getByLabelText('Saved')).toBeOnTheScreen();
  show({ icon: 'heart' });
  expect(screen.queryByTestId('icon')).toBeNull();
});

test('in a right-to-left layout arrows turn round and stars don’t', () => {
  const mirrored = { transform: [{ scaleX: -1 }] };
  expect(show({ icon: 'chevron-right' }, DirectedIcon)).not.toHaveStyle(mirrored);
  jest.replaceProperty(I18nManager, 'isRTL', true);
  expect(show({ icon: 'chevron-right' }, DirectedIcon)).toHaveStyle(mirrored);
  expect(show({ icon: 'star' }, DirectedIcon)).not.toHaveStyle(mirrored);
});

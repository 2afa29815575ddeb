/*
 * Checks that a theme is used whole or not at all, that overrides are merged per style, and that
 * the font follows the platform.
 */
import { appTheme } from './appTheme';
import { getThemeAttributes, mergeThemeIntoStyle } from './theme';

test('a theme counts only when it holds every attribute asked for', () => {
  expect(getThemeAttributes(['dayviewBorderWidth', 'dayviewBorderColor'], appTheme)).toEqual({
    dayviewBorderWidth: 0,
    dayviewBorderColor: 'transparent',
  });
  // The border colour is there, as shown above, yet the one missing attribute makes the whole
  // answer undefined.
  expect(getThemeAttributes(['dayviewBorderColor', 'flatListSelectedItemColor'], appTheme)).toBeUndefined();
  expect(getThemeAttributes(['dayviewBorderColor'], undefined)).toBeUndefined();
});

test('overrides change only the properties that they name', () => {
  const styles = { title: { color: 'ink', fontSize: 20 }, text: { color: 'grey' } };
  // Without overrides the very same object comes back, not a copy.
  expect(mergeThemeIntoStyle(styles)).toBe(styles);
  expect(mergeThemeIntoStyle(styles, { title: { color: 'white' }, link: { color: 'fern' } })).toEqual({
    title: { color: 'white', fontSize: 20 },
    text: { color: 'grey' },
    link: { color: 'fern' },
  });
});

test.each([
  ['android', 'quorvel_text_android'],
  ['ios', 'QuorvelTextiOS-Book'],
] as const)('on %s texts are written in %s', (os, family) => {
  // The font is picked once, while the modules load, so the platform is set before a fresh
  // `require`.
  jest.isolateModules(() => {
    require('react-native').Platform.OS = os;
    expect(require('./appTheme').appTheme.textFontFamily).toBe(family);
  });
});

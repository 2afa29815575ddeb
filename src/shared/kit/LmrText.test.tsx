/*
 * Renders a price through `LmrText` inside the app's theme provider and checks the style that
 * results from its props. `show` returns the text element, so each test can look at its style or
 * props directly.
 */
import { render, screen } from '@testing-library/react-native';
import { AppThemeProvider } from './appTheme';
import { LmrText, type LmrTextProps } from './LmrText';

const show = (props: LmrTextProps) => {
  render(<LmrText {...props}>€148</LmrText>, { wrapper: AppThemeProvider });
  return screen.getByText('€148');
};

// Styles are matched in part, so a row lists just what it is about. When `weight` and `emphasize`
// are both given, `emphasize` wins: the font is bold, not black.
test.each<[LmrTextProps, object]>([
  [{ textStyle: 'sm' }, { fontFamily: 'quorvel_text_android', fontSize: 14, color: '#0C2830' }],
  [
    { textStyle: 'sm', emphasize: true },
    { fontFamily: 'quorvel_text_android_bold', fontSize: 14 },
  ],
  [
    { textStyle: 'xxl', weight: 'heavy' },
    { fontFamily: 'quorvel_text_android_black', fontSize: 28 },
  ],
  [{ weight: 'heavy', emphasize: true }, { fontFamily: 'quorvel_text_android_bold' }],
  [{ style: { color: 'red' } }, { color: 'red', fontSize: 16 }],
])('%j is drawn as %j', (props, style) => {
  expect(show(props)).toHaveStyle(style);
});

test('text inside text takes the size and colour around it', () => {
  expect(show({ textStyle: 'inherit' })).not.toHaveStyle({ fontSize: 16 });
  // The first entry of the style array has to be empty, since any size or colour set there would
  // override what nested text inherits.
  expect(show({ textStyle: 'inherit' }).props.style[0]).toEqual({});
});

test('the device’s font size leaves it alone', () => {
  expect(show({}).props.allowFontScaling).toBe(false);
});

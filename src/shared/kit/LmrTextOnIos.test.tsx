/*
 * Checks how `LmrText` draws on iOS: the weight, the kerning and the line height.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

// The weights are laid down as the kit loads.
Platform.OS = 'ios';
/**
 * Not an `import`: those are hoisted above the assignment, and the kit would choose its weights
 * too early.
 */
const { AppThemeProvider } = require('./appTheme') as typeof import('./appTheme');
const { LmrText } = require('./LmrText') as typeof import('./LmrText');

test.each([
  ['regular', '400'],
  ['emphasized', '700'],
  ['heavy', '900'],
] as const)('a %s text has the font weight %s and the family of all texts', (weight, fontWeight) => {
  render(<LmrText weight={weight}>€148</LmrText>, { wrapper: AppThemeProvider });
  expect(screen.getByText('€148')).toHaveStyle({ fontFamily: 'QuorvelTextiOS-Book', fontWeight });
});

test('letters keep their kerning, and a paragraph its last line however often it is drawn', () => {
  // Both draws share this object. Were it written to, the second would end at 19.98, which
  // `toBeCloseTo` tells from 19.99.
  const paragraph = { lineHeight: 20 };
  const text = () => (
    <LmrText textStyle="sm" style={paragraph}>
      Your booking
    </LmrText>
  );
  render(text(), { wrapper: AppThemeProvider });
  screen.rerender(text());
  const { style } = screen.getByText('Your booking').props;
  expect(style.letterSpacing).toBeUndefined();
  expect(style.lineHeight).toBeCloseTo(19.99);
});

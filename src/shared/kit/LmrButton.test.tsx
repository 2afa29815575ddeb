/*
 * Renders the button by itself or within a theme and checks its look, its name and whether it can
 * be pressed. Expected colours come from the shared tokens where the button should fall back to
 * them, and from made-up names where a caller or a theme sets them.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { type ButtonType, LmrButton, type LmrButtonProps } from './LmrButton';
import { LmrThemeProvider } from './theme';
import { colors } from './tokens';

const show = (props: LmrButtonProps) => {
  render(<LmrButton title="Book" {...props} />);
  return screen.getByRole('button');
};

test('a type that doesn’t exist names those that do', () => {
  // React logs errors thrown while rendering; the expected ones would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  const draw = (type: string) => () => render(<LmrButton title="Book" type={type as ButtonType} />);
  const message =
    'is not a valid button type. Valid types are primary, secondary, destructive, featured, outline';
  expect(draw('primry')).toThrow(`"primry" ${message}`);
  // A default replaces only undefined, so an empty type reaches the check.
  expect(draw('')).toThrow(`"" ${message}`);
  // Every plain object inherits this name, so a check with `in` would let it through.
  expect(draw('constructor')).toThrow(`"constructor" ${message}`);
});

// Regular buttons are at least 34 high and large ones 48. The border has a width only where the
// look names a border colour, as `outline` does and `primary` doesn't.
test.each<[LmrButtonProps, object]>([
  [{}, { backgroundColor: colors.colorFern, borderWidth: 0, minHeight: 34 }],
  [
    { type: 'featured', large: true },
    { backgroundColor: colors.colorFern, borderWidth: 0, minHeight: 48 },
  ],
  [{ type: 'outline' }, { backgroundColor: colors.colorWhite, borderWidth: 1 }],
  [{ disabled: true }, { backgroundColor: colors.colorZephGrayTint06 }],
  [
    { borderRadius: 999, backgroundColor: 'red' },
    { borderRadius: 999, backgroundColor: 'red' },
  ],
])('%j looks like %j', (props, style) => {
  expect(show(props)).toHaveStyle(style);
});

test('it can be pressed unless it is disabled', async () => {
  const onPress = jest.fn();
  await userEvent.press(show({ onPress }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // This renders a second button with the same callback, whose count must stay at 1 after the
  // press below.
  const disabled = show({ onPress, disabled: true });
  await userEvent.press(disabled);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(disabled).toBeDisabled();
  expect(disabled.props.accessibilityStates).toEqual(['disabled']);
});

test('its name is the title unless it is given one', () => {
  // An empty label counts as none given, so the button isn't left without a name.
  expect(show({ accessibilityLabel: '' })).toHaveAccessibleName('Book');
  expect(show({ accessibilityLabel: 'Book the classic double' })).toHaveAccessibleName(
    'Book the classic double',
  );
});

test('a theme recolours a type only with all of its colours', () => {
  // One colour of three: white text alone could end up on the default white ground, so this theme
  // must leave the type's own look whole, text included.
  const text = { buttonSecondaryTextColor: 'white' };
  const whole = { ...text, buttonSecondaryBackgroundColor: 'navy', buttonSecondaryBorderColor: 'grey' };
  const inTheme = (theme: object) => {
    render(
      <LmrThemeProvider theme={theme}>
        <LmrButton title="Rooms" type="secondary" />
      </LmrThemeProvider>,
    );
    return screen.getByRole('button');
  };
  expect(inTheme(whole)).toHaveStyle({ backgroundColor: 'navy', borderColor: 'grey' });
  expect(screen.getByText('Rooms')).toHaveStyle({ color: 'white' });
  expect(inTheme(text)).toHaveStyle({ backgroundColor: colors.colorWhite });
  expect(screen.getByText('Rooms')).toHaveStyle({ color: colors.colorZephBlue });
});

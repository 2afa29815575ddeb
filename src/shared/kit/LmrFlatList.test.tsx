/*
 * Checks the colour of a row's title under different themes, and that a row acts as a button named
 * by its title.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { AppThemeProvider } from './appTheme';
import { LmrFlatListItem } from './LmrFlatList';
import { LmrThemeProvider } from './theme';
import { colors } from './tokens';

// The last case uses a colour of its own to show that the theme's value reaches the title of a
// selected row.
test.each([
  ['the app’s theme', false, { color: colors.colorZephGray }],
  ['the app’s theme', true, { color: colors.colorZephBlue }],
  ['a theme with a colour for it', true, { color: 'plum' }],
])('in %s, with selected %s, a title is %j', (theme, selected, style) => {
  // One element serves both providers, so only the theme around it differs.
  const item = <LmrFlatListItem onPress={() => {}} selected={selected} title="Lowest price" />;
  render(
    theme === 'the app’s theme' ? (
      <AppThemeProvider>{item}</AppThemeProvider>
    ) : (
      <LmrThemeProvider theme={{ flatListSelectedItemColor: 'plum' }}>{item}</LmrThemeProvider>
    ),
  );
  expect(screen.getByText('Lowest price')).toHaveStyle(style);
});

test('a row is a button with the title as its name', async () => {
  const onPress = jest.fn();
  // Drawn without any provider: a row must also work with no theme above it.
  render(<LmrFlatListItem onPress={onPress} selected title="Lowest price" />);
  const row = screen.getByRole('button', { name: 'Lowest price', selected: true });
  await userEvent.press(row);
  expect(onPress).toHaveBeenCalledTimes(1);
});

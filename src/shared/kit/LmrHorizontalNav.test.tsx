/*
 * Draws the tab row and single items, then checks what can be pressed, what is shown and what a
 * screen reader is told. The items come from one helper with defaults, so a test names just the
 * props it is about. The capitals test swaps locale and platform between draws, which works
 * because the item reads both while it renders.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { culture } from '@/platform/culture';
import { LmrHorizontalNav } from './LmrHorizontalNav';
import { LmrHorizontalNavItem, type LmrHorizontalNavItemProps } from './LmrHorizontalNavItem';
import { LmrThemeProvider } from './theme';
import { colors } from './tokens';

const item = (props: Partial<LmrHorizontalNavItemProps> = {}) => (
  <LmrHorizontalNavItem id="hotels" onPress={() => {}} title="Hotels" {...props} />
);

test('the chosen item can’t be pressed, yet isn’t called disabled', async () => {
  const [onHotels, onFlights] = [jest.fn(), jest.fn()];
  render(
    <LmrHorizontalNav selectedId="hotels">
      {item({ onPress: onHotels })}
      {item({ id: 'flights', title: 'Flights', onPress: onFlights })}
    </LmrHorizontalNav>,
  );
  // Neither item is given `selected`: the row works it out from `selectedId` and clones it in, so
  // this query also proves that step.
  const hotels = screen.getByRole('button', { name: 'Hotels', selected: true });
  expect(hotels).toBeEnabled();
  await userEvent.press(hotels);
  await userEvent.press(screen.getByRole('button', { name: 'Flights' }));
  expect(onHotels).not.toHaveBeenCalled();
  expect(onFlights).toHaveBeenCalledTimes(1);
});

test('Android writes titles in capitals, but they are read out as they are', () => {
  render(item());
  expect(screen.getByText('HOTELS')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Hotels' })).toBeOnTheScreen();
  screen.rerender(item({ title: 'Otelin yeri' }));
  expect(screen.getByText('OTELIN YERI')).toBeOnTheScreen();
  // The title stays the same and just the locale changes. The cached capitals must be kept apart
  // by locale, or the earlier 'OTELIN YERI' would come back.
  jest.replaceProperty(culture, 'fullLocale', 'tr-TR');
  screen.rerender(item({ title: 'Otelin yeri' }));
  expect(screen.getByText('OTELİN YERİ')).toBeOnTheScreen();
  jest.replaceProperty(Platform, 'OS', 'ios');
  screen.rerender(item({ small: true }));
  expect(screen.getByText('Hotels')).toHaveStyle({ fontSize: 14 });
});

const theme = { horizontalNavSelectedTextColor: colors.colorFern };

// The rows climb the order of precedence: the theme's colour beats the primary one, disabled beats
// chosen, and the item's own `textStyle` beats them all.
test.each([
  ['chosen', { selected: true }, undefined, colors.colorZephBlue],
  ['chosen, under a theme', { selected: true }, theme, colors.colorFern],
  ['disabled and chosen', { selected: true, disabled: true }, theme, colors.colorZephGrayTint04],
  ['with a colour of its own', { selected: true, textStyle: { color: 'red' } }, theme, 'red'],
])('the colour of an item that is %s', (_, props, itsTheme, color) => {
  render(<LmrThemeProvider theme={itsTheme ?? {}}>{item(props)}</LmrThemeProvider>);
  expect(screen.getByText('HOTELS')).toHaveStyle({ color });
});

/*
 * Checks how light and dark pairs are resolved: as single values, in style sheets, and in rendered
 * components that follow the device or a fixed scheme. The rendering tests share one small screen
 * and steer the device's scheme through a mocked `useColorScheme`.
 */
import { render, screen } from '@testing-library/react-native';
import { Text, useColorScheme } from 'react-native';
import {
  type LmrAppearance,
  LmrAppearanceProvider,
  LmrDynamicStyleSheet,
  setOpacity,
  unpackLmrDynamicValue,
  useLmrColorScheme,
  useLmrDynamicStyleSheet,
  withLmrAppearance,
} from './appearance';
import { colors } from './tokens';

const light: LmrAppearance = { colorScheme: 'light' };
const dark: LmrAppearance = { colorScheme: 'dark' };

// Values that are no pair must come back unchanged. `null` has its own row because its `typeof` is
// "object" too, and looking for a key in it would throw.
test.each([
  [{ light: '#fff', dark: '#000' }, '#fff', '#000'],
  ['#fff', '#fff', '#fff'],
  [{ light: 0.32, dark: 0.5 }, 0.32, 0.5],
  [{ light: [], dark: ['night'] }, [], ['night']],
  [undefined, undefined, undefined],
  [null, null, null],
])('%j is %j by day and %j by night', (value, byDay, byNight) => {
  expect(unpackLmrDynamicValue(value, light)).toEqual(byDay);
  expect(unpackLmrDynamicValue(value, dark)).toEqual(byNight);
});

test('a sheet resolves its dynamic properties and keeps the others, once for each scheme', () => {
  const sheet = LmrDynamicStyleSheet.create({
    title: { color: colors.textPrimaryColor, fontSize: 20, transform: [{ scaleX: -1 }] },
  });
  expect(unpackLmrDynamicValue(sheet, dark)).toEqual({
    title: { color: colors.colorZephGrayTint07, fontSize: 20, transform: [{ scaleX: -1 }] },
  });
  expect(unpackLmrDynamicValue(sheet, light).title.color).toBe(colors.colorZephGray);
  // `toBe` compares identity: the second call must return the cached sheet, not an equal copy.
  expect(unpackLmrDynamicValue(sheet, dark)).toBe(unpackLmrDynamicValue(sheet, dark));
});

const sheet = LmrDynamicStyleSheet.create({ part: { color: { light: 'white', dark: 'black' } } });
const Part = () => <Text style={useLmrDynamicStyleSheet(sheet).part}>part: {useLmrColorScheme()}</Text>;
/**
 * The screen takes the appearance from its `lmrAppearance` property, `Part` from the context
 * through hooks, so the tests cover both ways.
 */
const Screen = withLmrAppearance(({ lmrAppearance }: { lmrAppearance: LmrAppearance }) => (
  <>
    <Text>screen: {unpackLmrDynamicValue({ light: 'day', dark: 'night' }, lmrAppearance)}</Text>
    <Part />
  </>
));

test('a screen and its parts follow the device', () => {
  const deviceScheme = jest.mocked(useColorScheme).mockReturnValue('light');
  render(<Screen />);
  expect(screen.getByText('screen: day')).toBeOnTheScreen();
  expect(screen.getByText('part: light')).toHaveStyle({ color: 'white' });

  deviceScheme.mockReturnValue('dark');
  // Changing the mock notifies nobody; the new scheme is read only when the screen renders again.
  screen.rerender(<Screen />);
  expect(screen.getByText('screen: night')).toBeOnTheScreen();
  expect(screen.getByText('part: dark')).toHaveStyle({ color: 'black' });
  // The mocked value outlasts this test, so it goes back to light for the next one.
  deviceScheme.mockReturnValue('light');
});

// The screen finds an appearance in the context already and adds no provider of its own, so dark
// holds although the device says light.
test('a fixed scheme wins over the device', () => {
  render(
    <LmrAppearanceProvider colorScheme="dark">
      <Screen />
    </LmrAppearanceProvider>,
  );
  expect(screen.getByText('part: dark')).toBeOnTheScreen();
});

// Hex pairs turn into decimal channels: 17, 5E and 90 are 23, 94 and 144. An opacity already in
// the colour is replaced, not multiplied, as 0.4 becoming 1 shows.
test.each([
  ['#175E90', 0.12, 'rgba(23,94,144,0.12)'],
  ['black', 0.5, 'rgba(0,0,0,0.5)'],
  ['#FFFFFF', 0, 'rgba(255,255,255,0)'],
  ['rgba(10, 20, 30, 0.4)', 1, 'rgba(10,20,30,1)'],
])('%s with opacity %d is %s', (color, opacity, expected) => {
  expect(setOpacity(color, opacity)).toBe(expected);
});

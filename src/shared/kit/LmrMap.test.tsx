/*
 * Checks how the map, its markers and its callout respond to appearance, incomplete places and
 * platform.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { LmrAppearanceProvider } from './appearance';
import { type LatLng, LmrMap, LmrMapCallout, LmrMapMarker } from './LmrMap';
import { LmrPriceMarker } from './LmrPriceMarker';
import { LmrText } from './LmrText';
import { colors } from './tokens';

test.each([
  ['light', 0],
  ['dark', 21],
] as const)('in the %s appearance the map follows %i rules of colour', (colorScheme, rules) => {
  render(
    <LmrAppearanceProvider colorScheme={colorScheme}>
      <LmrMap still testID="map" />
    </LmrAppearanceProvider>,
  );
  expect(screen.getByTestId('map').props.customMapStyle).toHaveLength(rules);
});

// Zero is a real coordinate, so a place at 0, 0 must keep its marker; a plain truthiness check
// would lose it. The cast lets half a place past the type.
test.each<[string, Partial<LatLng> | undefined, markers: number]>([
  ['a place', { latitude: 0, longitude: 0 }, 1],
  ['half a place', { latitude: 0 }, 0],
  ['no place', undefined, 0],
])('%s has its marker', (_, place, markers) => {
  render(<LmrMapMarker coordinate={place as LatLng} testID="marker" />);
  expect(screen.queryAllByTestId('marker')).toHaveLength(markers);
});

test.each([
  ['android', 'another marker'],
  ['ios', 'the same marker'],
] as const)('on %s a new price is %s', (os, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const price = (label: string) => <LmrPriceMarker label={label} latitude={0} longitude={0} />;
  render(price('£90'));
  const before = screen.getByRole('button');
  screen.rerender(price('£95'));
  // Compares by identity: the same element means the marker was updated in place, another one that
  // it was mounted anew. Turning this into words makes a failure readable.
  expect(screen.getByRole('button') === before ? 'the same marker' : 'another marker').toBe(expected);
});

test('a callout is written in dark ink in both appearances, as its bubble is white', () => {
  render(
    <LmrAppearanceProvider colorScheme="dark">
      <LmrMapCallout>
        <LmrText>Casa do Miradouro</LmrText>
      </LmrMapCallout>
    </LmrAppearanceProvider>,
  );
  // The provider outside says dark, so the light value can come only from the provider that the
  // callout puts around its children.
  expect(screen.getByText('Casa do Miradouro')).toHaveStyle({ color: colors.textPrimaryColor.light });
});

import { render, screen } from '@testing-library/react-native';
import { LmrAppearanceProvider } from './appearance';
import { LmrMap } from './LmrMap';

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

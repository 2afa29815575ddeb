/*
 * Renders FullScreenModal with fixed safe-area metrics and checks the top padding of its
 * SafeAreaView, first upright and then turned. Each platform case sets its own expected upright
 * padding, while the turned one is 0 for both.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FullScreenModal } from './FullScreenModal';

const upright = Dimensions.get('window');
const mockMetrics = {
  frame: { x: 0, y: 0, width: upright.width, height: upright.height },
  insets: { top: 59, right: 0, bottom: 34, left: 0 },
};
// Jest lifts this call above the imports, so the getter puts off reading mockMetrics until a
// module asks for the metrics.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  get initialWindowMetrics() {
    return mockMetrics;
  },
}));

test.each([
  ['ios', 59],
  ['android', 0],
] as const)(
  'on %s a page that still slides in leaves %i points to the clock, and none when turned',
  (os, room) => {
    jest.replaceProperty(Platform, 'OS', os);
    const givenRoom = () => StyleSheet.flatten(screen.UNSAFE_getByType(SafeAreaView).props.style).paddingTop;
    render(
      <FullScreenModal isVisible onBackButtonPress={() => {}}>
        {null}
      </FullScreenModal>,
    );
    expect(givenRoom()).toBe(room);
    const turned = { ...upright, width: upright.height, height: upright.width };
    act(() => Dimensions.set({ window: turned, screen: turned }));
    expect(givenRoom()).toBe(0);
    // Dimensions outlive a single case, so the next one needs the upright window back.
    act(() => Dimensions.set({ window: upright, screen: upright }));
  },
);

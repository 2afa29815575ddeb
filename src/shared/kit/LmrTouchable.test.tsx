/*
 * Checks which presses `LmrTouchable` counts when a finger strays from it or a screen reader
 * presses without one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { I18nManager, Platform } from 'react-native';
import { pressBeside } from '@/testing/pressBeside';
import { LmrTouchable } from './LmrTouchable';

// Only iOS from right to left widens the area, and only sideways: 900 points beside still press,
// 900 below don't.
test.each([
  ['ios', true, 900, 0, true],
  ['ios', true, 0, 900, false],
  ['ios', false, 900, 0, false],
  ['android', true, 900, 0, false],
] as const)(
  '%s, right to left %s: what is taken to lie %i points beside and %i below is pressed: %s',
  (system, isRTL, x, y, isPressed) => {
    // Before the render, which reads both values to work out the retention offset.
    jest.replaceProperty(Platform, 'OS', system);
    jest.replaceProperty(I18nManager, 'isRTL', isRTL);
    const press = jest.fn();
    render(<LmrTouchable accessibilityLabel="Rooms" onPress={press} />);
    pressBeside('Rooms', x, y);
    expect(press).toHaveBeenCalledTimes(isPressed ? 1 : 0);
  },
);

// `onAccessibilityTap` is handed over only on iOS and only while enabled; elsewhere the event
// finds no handler.
test.each([
  ['ios', false, 1],
  ['ios', true, 0],
  ['android', false, 0],
] as const)('%s, disabled %s: a press without a finger counts %i times', (system, disabled, times) => {
  jest.replaceProperty(Platform, 'OS', system);
  const press = jest.fn();
  render(<LmrTouchable accessibilityLabel="Rooms" disabled={disabled} onPress={press} />);
  fireEvent(screen.getByLabelText('Rooms'), 'accessibilityTap');
  expect(press).toHaveBeenCalledTimes(times);
});

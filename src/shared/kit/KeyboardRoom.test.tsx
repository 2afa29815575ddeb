/*
 * Feeds the component made-up layout and keyboard events and reads back the height that it gives
 * itself. Its bottom edge comes from a layout event and the keyboard's top from `screenY`, so both
 * must have been told before a height above zero can be expected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Platform } from 'react-native';
import { KeyboardRoom } from './KeyboardRoom';

const tell = (event: string, endCoordinates = {}) =>
  act(() => DeviceEventEmitter.emit(event, { endCoordinates }));

test.each([
  ['android', 'behind the keyboard', 800, 300],
  ['android', 'that the phone has made lower', 500, 0],
  [
    'android',
    'too low for its page',
    Dimensions.get('screen').height + 90,
    Dimensions.get('screen').height - 500,
  ],
  ['ios', 'whose scroll views make room', 800, 0],
] as const)('on %s, in a window %s, what stands above is lifted clear', (os, _, bottom, room) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(<KeyboardRoom />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { y: bottom, height: 0 } } });
  expect(screen.root).toHaveStyle({ height: 0 });
  tell('keyboardDidShow', { screenY: 500 });
  // With a bottom of 800 and a keyboard top of 500 this is 300. In the third row the bottom lies
  // 90 below the screen, and is cut to the screen's height before the 500 is taken off.
  expect(screen.root).toHaveStyle({ height: room });
  // Its own height changes nothing.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { y: bottom - room, height: room } } });
  expect(screen.root).toHaveStyle({ height: room });
  tell('keyboardDidHide');
  expect(screen.root).toHaveStyle({ height: 0 });
});

test('makes room at once for a keyboard that is open already', () => {
  // The framework knows of a keyboard only if a page was there before it.
  render(<KeyboardRoom />);
  tell('keyboardDidShow', { screenY: 500 });
  render(<KeyboardRoom />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { y: 800, height: 0 } } });
  expect(screen.root).toHaveStyle({ height: 300 });
  // The framework remembers an open keyboard beyond this test, so it is closed again.
  tell('keyboardDidHide');
});

/*
 * Checks how the modals are closed and how wide the sheet gets. The tests press the backdrop by
 * its test ID and send the native modal's close request by hand, since that is how Android's back
 * button reaches it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Modal, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { wait } from '@/testing/wait';
import { IllustrationModel } from './IllustrationModel';
import { ModalActions } from './ModalActions';
import { SemiModal } from './SemiModal';
import { Toast } from './Toast';

test('SemiModal can ignore the backdrop and still obey the back button', () => {
  const onBackdropPress = jest.fn();
  // No handler is given for the back button, so it falls back to the backdrop's. One mock thus
  // shows both: the tap is ignored, the button obeyed.
  render(<SemiModal visible disableBackdropTap onBackdropPress={onBackdropPress} />);
  fireEvent.press(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }));
  expect(onBackdropPress).not.toHaveBeenCalled();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
});

test('SemiModal is narrower than a tablet, but not than a part of its screen', () => {
  jest.replaceProperty(DeviceFacts, 'device_type', 'tablet');
  const whole = Dimensions.get('window');
  const sheetWidth = () => StyleSheet.flatten(screen.UNSAFE_getByType(SafeAreaView).props.style).width;
  render(<SemiModal visible dynamicWidth />);
  expect(sheetWidth()).toBe('60%');
  // Halves the window but not the screen, as a split screen does. The sheet is narrowed only where
  // both are equally wide, so its 60% goes.
  act(() => Dimensions.set({ window: { ...whole, width: whole.width / 2 }, screen: whole }));
  expect(sheetWidth()).toBeUndefined();
  // The dimensions are global and would stay halved for the tests that follow.
  act(() => Dimensions.set({ window: whole, screen: whole }));
});

test('ModalActions has a close button unless its left one has a label', () => {
  const [left, right] = [jest.fn(), jest.fn()];
  render(<ModalActions leftButton={left} title="Sort by" />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  screen.rerender(
    <ModalActions leftButton={left} leftButtonLabel="Cancel" rightButton={right} rightButtonLabel="Apply" />,
  );
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  fireEvent.press(screen.getByText('Cancel'));
  fireEvent.press(screen.getByText('Apply'));
  // The left handler serves the close button first and the labelled one later, hence two calls.
  expect([left.mock.calls.length, right.mock.calls.length]).toEqual([2, 1]);
});

test('IllustrationModel is left by its button only', () => {
  const onClose = jest.fn();
  render(
    <IllustrationModel
      isVisible
      illustration={{ uri: 'https://pictures.example/card.png' }}
      modelTitle=""
      modelDescription="We hold {strong}€60{/strong} on your card."
      modelCTA="Got it"
      onClose={onClose}
    />,
  );
  expect(screen.getByText('We hold €60 on your card.')).toBeTruthy();
  // The empty title must not leave a header without words for screen readers.
  expect(screen.queryByRole('header')).toBeNull();
  fireEvent.press(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Got it'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('Toast closes by itself, anew for another message, at a touch, and never after it is gone', async () => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  render(<Toast message="Name copied" onClose={onClose} />);
  await wait(2000);
  screen.rerender(<Toast message={<Text>Address copied</Text>} onClose={onClose} />);
  await wait(2000);
  // The new message came at 2000 ms and started the 2500 ms anew, so the toast is due at 4500. Now
  // it is 4000: had the first timer gone on, it would have fired at 2500.
  expect(onClose).toHaveBeenCalledTimes(0);
  await wait(500);
  expect(onClose).toHaveBeenCalledTimes(1);
  // The mock doesn't take the toast away, so it can still be touched after its time is up.
  fireEvent.press(screen.getByText('Address copied'));
  expect(onClose).toHaveBeenCalledTimes(2);
  // A text instead of the element counts as another message and starts a timer again. Without it
  // nothing would be pending when the toast goes.
  screen.rerender(<Toast message="Address copied" onClose={onClose} />);
  screen.unmount();
  await wait(5000);
  expect(onClose).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

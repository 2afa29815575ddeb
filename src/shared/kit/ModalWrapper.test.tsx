import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { ModalWrapper } from './ModalWrapper';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('leaves at once for a screen reader and for presses, and for good after its animation', () => {
  const toggle = jest.fn();
  const modal = (isVisible: boolean) => (
    <ModalWrapper isVisible={isVisible} onBackdropPress={toggle} onBackButtonPress={toggle}>
      <Text>Sort by</Text>
    </ModalWrapper>
  );
  render(modal(true));
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText('Sort by')).toBeTruthy();

  screen.rerender(modal(false));
  expect(screen.queryByText('Sort by')).toBeNull();
  expect(screen.queryByText('Sort by', { includeHiddenElements: true })).toBeTruthy();
  fireEvent.press(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(toggle).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('Sort by', { includeHiddenElements: true })).toBeNull();
});

test('tells a press on the backdrop from the back button', () => {
  const [onBackdropPress, onBackButtonPress] = [jest.fn(), jest.fn()];
  render(<ModalWrapper isVisible onBackdropPress={onBackdropPress} onBackButtonPress={onBackButtonPress} />);
  fireEvent.press(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }));
  expect([onBackdropPress.mock.calls.length, onBackButtonPress.mock.calls.length]).toEqual([1, 0]);
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect([onBackdropPress.mock.calls.length, onBackButtonPress.mock.calls.length]).toEqual([1, 1]);
});

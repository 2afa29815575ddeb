/*
 * Follows `ModalWrapper` through opening, closing and waiting its turn. Fake timers drive the
 * animations and the pauses after them, so the tests can look at the moments in between: content
 * that is leaving but still mounted, or a modal that is unmounted but not yet reported as hidden.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Modal, Platform, Text } from 'react-native';
import { ModalGround } from './ModalInTurn';
import { ModalWrapper } from './ModalWrapper';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Also puts back the replaced `Platform.OS`, so that iOS doesn't last beyond its test.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('leaves at once for a screen reader and for presses, and for good after its animation', () => {
  const [toggle, onHidden] = [jest.fn(), jest.fn()];
  const modal = (isVisible: boolean) => (
    <ModalWrapper
      isVisible={isVisible}
      onBackdropPress={toggle}
      onBackButtonPress={toggle}
      onHidden={onHidden}
    >
      <Text>Sort by</Text>
    </ModalWrapper>
  );
  render(modal(true));
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText('Sort by')).toBeTruthy();

  screen.rerender(modal(false));
  // Left out by default because of `aria-hidden`, yet still mounted, as the next query shows.
  expect(screen.queryByText('Sort by')).toBeNull();
  expect(screen.queryByText('Sort by', { includeHiddenElements: true })).toBeTruthy();
  // Both ways out lose their handler as soon as `isVisible` is false, even while the exit runs.
  fireEvent.press(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(toggle).not.toHaveBeenCalled();
  // The first timer ends the exit animation and unmounts the content; the second is the wait of
  // `REMOVAL_TIME` before `onHidden`.
  act(() => jest.advanceTimersToNextTimer());
  expect(screen.queryByText('Sort by', { includeHiddenElements: true })).toBeNull();
  // The phone is still taking the modal away.
  expect(onHidden).not.toHaveBeenCalled();
  act(() => jest.advanceTimersToNextTimer());
  expect(onHidden).toHaveBeenCalledTimes(1);
});

test('puts the keyboard away as it opens, but not that of a field on it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const modal = (isVisible: boolean, text = '') => (
    <ModalWrapper isVisible={isVisible}>
      <Text>{text}</Text>
    </ModalWrapper>
  );
  render(modal(false));
  expect(dismiss).not.toHaveBeenCalled();
  screen.rerender(modal(true));
  // Only the content changes here. The effect that dismisses the keyboard depends on `isVisible`
  // alone, so the count stays at 1.
  screen.rerender(modal(true, 'Portugal'));
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('tells a press on the backdrop from the back button', () => {
  const [onBackdropPress, onBackButtonPress] = [jest.fn(), jest.fn()];
  render(<ModalWrapper isVisible onBackdropPress={onBackdropPress} onBackButtonPress={onBackButtonPress} />);
  fireEvent.press(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }));
  expect([onBackdropPress.mock.calls.length, onBackButtonPress.mock.calls.length]).toEqual([1, 0]);
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect([onBackdropPress.mock.calls.length, onBackButtonPress.mock.calls.length]).toEqual([1, 1]);
});

// "Filters" and the notice stand in one line, and "Filters" joins first. "Price" joins the line of
// the ground that "Filters" lays around its own children, where nobody is ahead of it.
test('on iOS opens only when the modal beside it is gone, and at once inside another', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const modals = (first: boolean) => (
    <ModalGround>
      <ModalWrapper isVisible={first}>
        <Text>Filters</Text>
        <ModalWrapper isVisible={first}>
          <Text>Price</Text>
        </ModalWrapper>
      </ModalWrapper>
      <ModalWrapper isVisible>
        <Text>Prices are out of date</Text>
      </ModalWrapper>
    </ModalGround>
  );
  render(modals(true));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Price')).toBeTruthy();
  expect(screen.queryByText('Prices are out of date')).toBeNull();

  screen.rerender(modals(false));
  act(() => jest.advanceTimersByTime(1000));
  // A step of its own: React unmounts "Filters" as the `act` before ends, and only then does the
  // 50 ms timer start that lets the next modal in.
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryByText('Filters', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('Prices are out of date')).toBeTruthy();
});

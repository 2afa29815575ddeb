/*
 * Drives the row through whole drags and watches what it tells its owner and whether the action is
 * drawn. `renderRow` sets up a row with a 100 point action and a pressable card that contains
 * photos with sideways drags of their own. Fake timers let the closing animation be run to its
 * end, which is when the row reports that it has closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { I18nManager, Text, View } from 'react-native';
import { drag as dragOver } from '@/testing/finger';
import { LmrSwipeRow } from './LmrSwipeRow';
import { LmrTouchable } from './LmrTouchable';
import { useOwnSidewaysDrags } from './sidewaysDrag';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `from` names a view inside the row whose capture handler is handed to the drag helper, so that
 * this view can claim the touch before the row does.
 */
const drag = (dx: number, dy = 0, from?: string) =>
  dragOver('row', dx, dy, {
    onTouch: from ? screen.getByTestId(from).props.onStartShouldSetResponderCapture : undefined,
  });

const Photos = () => (
  <View {...useOwnSidewaysDrags()} testID="photos">
    <Text>1 of 8</Text>
  </View>
);

const renderRow = () => {
  const told = { onOpen: jest.fn(), onClose: jest.fn(), onClosed: jest.fn() };
  const remove = jest.fn();
  render(
    <LmrSwipeRow
      {...told}
      action={<Text>Delete</Text>}
      actionWidth={100}
      screenReaderActions={[{ label: 'Delete', run: remove }]}
      testID="row"
    >
      <LmrTouchable onPress={() => {}}>
        <Text>Casa do Miradouro</Text>
        <Photos />
      </LmrTouchable>
    </LmrSwipeRow>,
  );
  return { ...told, remove };
};

// The content moves half as far as the finger and has to pass 20 points to open. A drag of -60
// pulls it 30 and opens the row; one of -30 pulls it 15, and it falls back.
test.each([
  ['far enough', -60, 0, undefined, true],
  ['not far enough', -30, 0, undefined, false],
  ['to the other side', 60, 0, undefined, false],
  ['mostly downwards', -60, 50, undefined, false],
  ['over photos', -60, 0, 'photos', false],
])('a drag %s', (_name, dx, dy, from, opens) => {
  const { onOpen } = renderRow();
  drag(dx, dy, from);
  expect(onOpen).toHaveBeenCalledTimes(opens ? 1 : 0);
  expect(Boolean(screen.queryByText('Delete'))).toBe(opens);
});

test('right to left, the action lies on the other side', () => {
  jest.replaceProperty(I18nManager, 'isRTL', true);
  const { onOpen } = renderRow();
  drag(-60);
  expect(onOpen).not.toHaveBeenCalled();
  drag(60);
  expect(onOpen).toHaveBeenCalledTimes(1);
});

// Each way to close gets the `close` function that `onOpen` received, though only the last one
// uses it.
test.each([
  ['a press on its content', () => fireEvent.press(screen.getByTestId('swiped-content'))],
  ['a drag back', () => drag(60)],
  ['whoever was told that it opened', (close: () => void) => act(close)],
])('an open row is closed by %s', (_name, close) => {
  const { onOpen, onClose, onClosed } = renderRow();
  // Half of 200 is the full 100 points of the action, so the row is entirely open. The drag back
  // by 60 then leaves it at 70, below the 80 needed to stay open.
  drag(-200);
  onClosed.mockClear();
  close(onOpen.mock.lastCall[0]);
  expect(onClose).toHaveBeenCalledTimes(1);
  // `onClose` is told as the row starts to close, `onClosed` only after the animation has
  // finished, so time has to pass between the two checks.
  act(() => jest.advanceTimersByTime(500));
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Delete')).toBeNull();
});

test('a screen reader finds the action where it stops in the row', () => {
  const { remove } = renderRow();
  const card = screen.getByRole('button');
  // The action is given to the row but offered on the card, because that is the element a screen
  // reader stops at. Its name is read from there, as the event has to carry the same one.
  const [action] = card.props.accessibilityActions;
  expect(action.label).toBe('Delete');
  fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: action.name } });
  expect(remove).toHaveBeenCalledTimes(1);
});

/*
 * Mounts the sheet with fake timers, moves it through its ref or a simulated finger, and checks
 * what is visible, what `onSnap` was told and where a screen reader is led. `sheetOf` builds the
 * usual sheet of one height that closes to 0, and `settle` runs the clock on until movements are
 * over. Index 0 is the tallest snap point and the last index the lowest. Layout and scrolling
 * don't happen by themselves here, so tests that depend on them fire those events by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect } from 'react';
import { AccessibilityInfo, Keyboard, ScrollView, Text } from 'react-native';
import { drag } from '@/testing/finger';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';
import { LmrText } from './LmrText';
import { LmrTouchable } from './LmrTouchable';
import { useListInSheet } from './listInSheet';
import * as motion from './motion';
import { PageUnderSheet } from './PageUnderSheet';
import { PageInFront } from './pageInFront';

// A fixed inset makes the sheet's greatest height predictable: the height of the frame less 24.
jest.mock('../ui/SafeArea', () => ({ topInset: 24 }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Needed after each `snapTo` whose end state is checked; `act` also flushes the redraws that the
 * timers cause.
 */
const settle = () => act(() => jest.advanceTimersByTime(500));

const sheetOf = (height: number, props: Partial<Parameters<typeof BottomSheet>[0]> = {}) => (
  <BottomSheet snapPoints={[height, 0]} {...props}>
    <Text>Breakfast for two</Text>
  </BottomSheet>
);

test.each([false, true])(
  'opens, follows a new height and closes out of reach; less motion: %s',
  isReduced => {
    // Both runs share the same expectations: with less motion the sheet must still end up in the
    // same places and report the same snaps.
    jest.spyOn(motion, 'isMotionReduced').mockReturnValue(isReduced);
    const ref = createRef<BottomSheetHandle>();
    const onSnap = jest.fn();
    const props = { ref, onSnap };
    render(sheetOf(0, props));
    expect(screen.queryByText('Breakfast for two')).toBeNull();

    // Screens open the sheet first and give it its content and height with their next redraw.
    act(() => ref.current?.snapTo(0));
    // Until this redraw the snap points are `[0, 0]`: the sheet stands at index 0, yet has no
    // height to show. The new height must raise it without another `snapTo`.
    screen.rerender(sheetOf(300, props));
    settle();
    expect(screen.getByText('Breakfast for two')).toBeVisible();

    act(() => ref.current?.snapTo(1));
    settle();
    // The closed sheet keeps its content mounted with `display: 'none'`, and queries leave out
    // hidden elements by default.
    expect(screen.queryByText('Breakfast for two')).toBeNull();
    // Only the two calls of `snapTo` are reported; the change of height from 0 to 300 is not a
    // snap.
    expect(onSnap.mock.calls).toEqual([[0], [1]]);
  },
);

/**
 * Its effect runs right after the first commit, when a closed sheet still returns null because its
 * drawing is deferred. The handle is set by then, since the hooks run before that early return.
 */
const PressAtOnce = ({ onPress }: { onPress: () => void }) => {
  useEffect(onPress, [onPress]);
  return null;
};

test('opens for a press that comes before it is drawn', () => {
  const ref = createRef<BottomSheetHandle>();
  render(
    <PageUnderSheet sheet={sheetOf(300, { ref })}>
      <PressAtOnce onPress={() => ref.current?.snapTo(0)} />
    </PageUnderSheet>,
  );
  settle();
  expect(screen.getByText('Breakfast for two')).toBeVisible();
});

test('keeps touches from the page behind it only while it is open', () => {
  const ref = createRef<BottomSheetHandle>();
  const onBackgroundPress = jest.fn();
  render(sheetOf(300, { ref, dimsBackground: true, onBackgroundPress }));

  fireEvent.press(screen.getByTestId('sheet-background', { includeHiddenElements: true }));
  expect(onBackgroundPress).not.toHaveBeenCalled();

  act(() => ref.current?.snapTo(0));
  // Once open, the sheet is marked as modal, which hides its sibling, the scrim, from ordinary
  // queries.
  fireEvent.press(screen.getByTestId('sheet-background', { includeHiddenElements: true }));
  expect(onBackgroundPress).toHaveBeenCalledTimes(1);
});

test('leaves the status bar of what it lies over in view, and keeps screen readers from that while it is open', () => {
  const ref = createRef<BottomSheetHandle>();
  render(
    <PageUnderSheet sheet={sheetOf(600, { ref, dimsBackground: true, header: <Text>About this rate</Text> })}>
      <Text>Select</Text>
    </PageUnderSheet>,
  );
  const frame = screen.getByTestId('sheet-frame');
  // The sheet asks for 600, but the frame allows 320 - 24 = 296, and the smaller of the two wins.
  fireEvent(frame, 'layout', { nativeEvent: { layout: { height: 320 } } });
  expect(screen.getByText('Select')).toBeTruthy();

  act(() => ref.current?.snapTo(0));
  settle();
  expect(screen.getByTestId('sheet')).toHaveStyle({ height: 320 - 24 });
  expect(screen.queryByText('Select')).toBeNull();

  act(() => ref.current?.snapTo(1));
  // No `settle` before this: the page must be readable again as soon as the sheet starts to close,
  // not when it has gone.
  expect(screen.getByText('Select')).toBeTruthy();
});

test('puts the keyboard away, leads a screen reader to its heading, and back to what was pressed last', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  // Cleared because spying on a method that is already spied on returns the same mock, with its
  // earlier calls.
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  const ref = createRef<BottomSheetHandle>();
  const open = () => ref.current?.snapTo(0);
  const header = <LmrText accessibilityRole="header">About this rate</LmrText>;
  const page = (isInFront: boolean) => (
    <PageInFront value={isInFront}>
      <PageUnderSheet sheet={sheetOf(600, { ref, dimsBackground: true, header })}>
        <LmrTouchable accessibilityLabel="View details" onPress={open} />
      </PageUnderSheet>
    </PageInFront>
  );
  render(page(true));
  settle();
  expect(dismiss).not.toHaveBeenCalled();
  expect(lead).not.toHaveBeenCalled();

  fireEvent.press(screen.getByLabelText('View details'));
  // Checked before `settle`: the keyboard goes when the sheet begins to open.
  expect(dismiss).toHaveBeenCalledTimes(1);
  settle();
  expect(lead.mock.lastCall).toMatchObject([{ props: { children: 'About this rate' } }, 'focus']);

  act(() => ref.current?.snapTo(1));
  settle();
  expect(lead.mock.lastCall).toMatchObject([{ props: { accessibilityLabel: 'View details' } }, 'focus']);

  // A choice in the sheet has opened another page.
  act(open);
  settle();
  act(() => ref.current?.snapTo(1));
  screen.rerender(page(false));
  settle();
  // The three are the heading, the button and the heading again. The last closing adds none, as
  // the page is no longer in front and must not draw the reader back.
  expect(lead).toHaveBeenCalledTimes(3);
});

test('without a heading, a screen reader begins at the first choice', () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  const ref = createRef<BottomSheetHandle>();
  render(
    <BottomSheet ref={ref} dimsBackground snapPoints={[200, 0]}>
      <LmrTouchable accessibilityLabel="Maps" onPress={() => {}} />
      <LmrTouchable accessibilityLabel="Cancel" onPress={() => {}} />
    </BottomSheet>,
  );
  act(() => ref.current?.snapTo(0));
  settle();
  expect(lead.mock.calls).toMatchObject([[{ props: { accessibilityLabel: 'Maps' } }, 'focus']]);
});

const Places = () => <ScrollView {...useListInSheet()} testID="places" />;

// The columns are the part dragged, the list's scroll offset, the starting snap, the distance
// (positive is down) and the snap expected. From 500, a pull of 250 down leaves a height of 250,
// only 50 from the lower point at 200; from 200, a pull up reaches 450, 50 short of the upper one.
test.each([
  ['is pulled down by its handle', 'sheet-handle', 0, 0, 250, 1],
  ['is pulled up by its handle', 'sheet-handle', 0, 1, -250, 0],
  ['is pulled down from the top of its list', 'sheet-content', 0, 0, 250, 1],
  ['lets its list be scrolled back up', 'sheet-content', 80, 0, 250, 0],
  ['lets its list be scrolled on', 'sheet-content', 0, 0, -250, 0],
  ['is pulled up by its list until it is fully open', 'sheet-content', 0, 1, -250, 0],
])('%s', (_, testID, offset, from, distance, to) => {
  const onSnap = jest.fn();
  render(
    <BottomSheet initialSnap={from} onSnap={onSnap} snapPoints={[500, 200]}>
      <Places />
    </BottomSheet>,
  );
  fireEvent.scroll(screen.getByTestId('places'), { nativeEvent: { contentOffset: { y: offset } } });
  drag(testID, 0, distance);
  // A sheet that ends where it began must not call `onSnap` at all.
  expect(onSnap.mock.calls).toEqual(from === to ? [] : [[to]]);
});

// The snap points lie only 5 apart, so 7 or 9 points of travel both reach past the lower one. The
// outcome thus shows just whether the sheet took the finger over.
test.each([
  ['beside the list and slips is left alone', 'sheet-content', 7, []],
  ['beside the list and goes on is followed', 'sheet-content', 9, [[1]]],
  // Android would give it to the list after 8 points.
  ['in the list and slips is followed', 'places', 7, [[1]]],
])('a finger that presses something %s', (_, touched, distance, snaps) => {
  const onSnap = jest.fn();
  render(
    <BottomSheet initialSnap={0} onSnap={onSnap} snapPoints={[500, 495]}>
      <Places />
    </BottomSheet>,
  );
  // Every row drags `sheet-content`; only the element that receives `touchStart` differs, which
  // tells the sheet whether the finger came down in the list.
  const press = () => {
    fireEvent(screen.getByTestId(touched), 'touchStart');
    return true;
  };
  drag('sheet-content', 0, distance, { onTouch: press });
  expect(onSnap.mock.calls).toEqual(snaps);
});

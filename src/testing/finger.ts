import { act, screen } from '@testing-library/react-native';

/** Where every finger comes down. */
const START = 200;

/** A touch as the framework hands it to whoever follows gestures. */
const touchAt = (x: number, y: number, time: number) => ({
  nativeEvent: { touches: [{}], locationX: x },
  touchHistory: {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        currentPageX: x,
        currentPageY: y,
        currentTimeStamp: time,
        previousPageX: START,
        previousPageY: START,
        previousTimeStamp: 0,
      },
    ],
  },
});

type Element = ReturnType<typeof screen.getByText>;

/** The nearest view around what is touched that follows gestures. */
const followerOf = (touched: Element): Element =>
  touched.props.onMoveShouldSetResponder ? touched : followerOf(touched.parent!);

interface Course {
  /** As soon as the finger is down, what lies deeper hears of it. It takes the finger by saying yes, as a button does. */
  onTouch?: () => unknown;
  /** Once the finger has moved. */
  whileHeld?: () => void;
  /** The phone takes the finger away, as to lead back. */
  isCancelled?: boolean;
}

/**
 * Moves a finger slowly over what follows gestures, as far again once it is followed, and lifts it. As in a modal,
 * movements are told only of a finger that was taken at once, or kept from whatever lies around. Needs fake timers.
 * What is touched is an element, or a test id.
 */
export const drag = (
  touched: string | Element,
  dx: number,
  dy = 0,
  { onTouch, whileHeld, isCancelled = false }: Course = {},
) => {
  const { props } = followerOf(typeof touched === 'string' ? screen.getByTestId(touched) : touched);
  const stopPropagation = jest.fn();
  const start = { ...touchAt(START, START, 0), stopPropagation };
  const move = touchAt(START + dx, START + dy, 1000);
  const isTakenOver = () => {
    props.onStartShouldSetResponderCapture(start);
    const isPress = onTouch?.() === true;
    if (!isPress && props.onStartShouldSetResponder(start)) return true;
    if (!isPress && stopPropagation.mock.calls.length === 0) return false;
    return props.onMoveShouldSetResponderCapture(move) || props.onMoveShouldSetResponder(move);
  };
  if (!isTakenOver()) return;
  act(() => {
    props.onResponderGrant(move);
    // A drag is counted from where it was taken over.
    props.onResponderMove(touchAt(START + dx, START + dy, 2000));
  });
  whileHeld?.();
  act(() => {
    const end = touchAt(START + dx, START + dy, 3000);
    props.onResponderEnd(end);
    if (isCancelled) props.onResponderTerminate(end);
    else props.onResponderRelease(end);
    jest.advanceTimersByTime(500);
  });
};

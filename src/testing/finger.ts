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

/**
 * Moves a finger slowly over what follows gestures, and lifts it. `onTouch` is called as soon as it is down: what lies
 * deeper hears of it then. Needs fake timers.
 */
export const drag = (testID: string, dx: number, dy = 0, onTouch?: () => void) => {
  const { props } = screen.getByTestId(testID);
  return act(() => {
    const start = touchAt(START, START, 0);
    props.onStartShouldSetResponderCapture(start);
    onTouch?.();
    const move = touchAt(START + dx, START + dy, 1000);
    const takesOver =
      props.onStartShouldSetResponder?.(start) ||
      props.onMoveShouldSetResponderCapture(move) ||
      props.onMoveShouldSetResponder(move);
    if (!takesOver) return;
    props.onResponderGrant(move);
    // A drag is counted from where it was taken over.
    props.onResponderMove(touchAt(START + dx, START + dy, 2000));
    props.onResponderRelease(touchAt(START + dx, START + dy, 3000));
    jest.advanceTimersByTime(500);
  });
};

import { useState } from 'react';
import { type GestureResponderEvent, PanResponder, type PanResponderGestureState } from 'react-native';
import { useLatest } from './useLatest';

export type Gesture = Pick<PanResponderGestureState, 'dx' | 'dy' | 'vx' | 'vy'>;

export interface FingerSteps {
  /** A finger comes down; what lies deeper hears of it after this. */
  touch?(): void;
  /** Whether a finger that has gone so far is meant for this. From then on, its way is counted anew. */
  mayStart(gesture: Gesture): boolean;
  start?(event: GestureResponderEvent): void;
  move(gesture: Gesture): void;
  /** Cancelled, when the phone has taken the finger for itself: it then counts as let go at rest. */
  end(gesture: Gesture, isCancelled: boolean): void;
}

interface Precedence {
  /** Is asked about movements before what lies in it, such as a list. */
  isFirst?: boolean;
  /** Takes the finger before it moves, unless something in it does. */
  takesTouch?: boolean;
}

/**
 * Follows a finger that moves over a view. The responder has to outlive redraws during the gesture, so it looks its steps
 * up anew each time.
 */
export const useMovingFinger = (
  steps: FingerSteps,
  { isFirst = false, takesTouch = false }: Precedence = {},
) => {
  const latest = useLatest(steps);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        latest.current.touch?.();
        return false;
      },
      onStartShouldSetPanResponder: event => {
        // The framework's `Modal` takes each finger that nothing in it takes at once, and then asks none of its parts
        // about movements: it must not hear of this one. Can go once the framework has mended that (its #14295).
        event.stopPropagation();
        return takesTouch;
      },
      onMoveShouldSetPanResponderCapture: (_event, gesture) => isFirst && latest.current.mayStart(gesture),
      onMoveShouldSetPanResponder: (_event, gesture) => !isFirst && latest.current.mayStart(gesture),
      onPanResponderGrant: event => latest.current.start?.(event),
      onPanResponderMove: (_event, gesture) => latest.current.move(gesture),
      onPanResponderRelease: (_event, gesture) => latest.current.end(gesture, false),
      onPanResponderTerminate: (_event, gesture) => latest.current.end({ ...gesture, vx: 0, vy: 0 }, true),
      onPanResponderTerminationRequest: () => false,
    }),
  );
  return panHandlers;
};

import { createContext, useContext, useState } from 'react';
import { I18nManager, PanResponder, type PanResponderGestureState } from 'react-native';
import { keepFromModal } from './keepFromModal';
import { useLatest } from './useLatest';

/** Distances and speeds run along the line of reading: towards its end they are positive. */
interface SidewaysDrag {
  /** Whether a drag that way, in that moment, is meant for this. */
  mayStart(distance: number): boolean;
  start?(): void;
  move(distance: number): void;
  /** The speed is in points per millisecond. */
  end(distance: number, speed: number): void;
}

/** What the phone itself takes for the start of a scroll is less: a list or strip below the finger comes first. */
const CLEARLY_SIDEWAYS = 12;

const isSideways = ({ dx, dy }: PanResponderGestureState) =>
  Math.abs(dx) > CLEARLY_SIDEWAYS && Math.abs(dx) > 2 * Math.abs(dy);

const alongLine = (distance: number) => (I18nManager.isRTL ? -distance : distance);

type Claim = () => void;
const DragClaim = createContext<Claim | undefined>(undefined);

export const DragClaimProvider = DragClaim.Provider;

/**
 * For the view around photos or whatever else is itself leafed through sideways: what it lies in, like a row that
 * swipes open, leaves a drag that begins there alone.
 */
export const useOwnSidewaysDrags = () => {
  const claim = useContext(DragClaim);
  if (!claim) return undefined;
  return {
    onStartShouldSetResponderCapture: () => {
      claim();
      return false;
    },
  };
};

/**
 * Follows a finger that moves sideways; up and down, the page around still scrolls. The responder has to outlive
 * redraws during the gesture, so it looks its steps up anew each time.
 */
export const useSidewaysDrag = (steps: SidewaysDrag) => {
  const latest = useLatest(steps);
  const [{ handlers, claim }] = useState(() => {
    let isClaimed = false;
    const end = ({ dx, vx }: PanResponderGestureState) => latest.current.end(alongLine(dx), alongLine(vx));
    const { panHandlers } = PanResponder.create({
      // Asked from the outside in: what lies deeper claims the touch after this.
      onStartShouldSetPanResponderCapture: () => {
        isClaimed = false;
        return false;
      },
      onStartShouldSetPanResponder: keepFromModal,
      onMoveShouldSetPanResponder: (_event, gesture) =>
        !isClaimed && isSideways(gesture) && latest.current.mayStart(alongLine(gesture.dx)),
      onPanResponderGrant: () => latest.current.start?.(),
      onPanResponderMove: (_event, { dx }) => latest.current.move(alongLine(dx)),
      onPanResponderRelease: (_event, gesture) => end(gesture),
      onPanResponderTerminate: (_event, gesture) => end({ ...gesture, vx: 0 }),
      onPanResponderTerminationRequest: () => false,
    });
    return {
      handlers: panHandlers,
      claim: () => {
        isClaimed = true;
      },
    };
  });
  return { handlers, claim };
};

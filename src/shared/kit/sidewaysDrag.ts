import { createContext, type RefObject, useContext, useRef } from 'react';
import { I18nManager } from 'react-native';
import { type Gesture, useMovingFinger } from './useMovingFinger';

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

const isSideways = ({ dx, dy }: Gesture) =>
  Math.abs(dx) > CLEARLY_SIDEWAYS && Math.abs(dx) > 2 * Math.abs(dy);

const alongLine = (distance: number) => (I18nManager.isRTL ? -distance : distance);

/** Whether what lies deeper wants the finger for itself. */
export const DragClaimed = createContext<RefObject<boolean> | undefined>(undefined);

/**
 * For the view around photos or whatever else is itself leafed through sideways: what it lies in, like a row that
 * swipes open, leaves a drag that begins there alone.
 */
export const useOwnSidewaysDrags = () => {
  const claimed = useContext(DragClaimed);
  if (!claimed) return undefined;
  return {
    onStartShouldSetResponderCapture: () => {
      claimed.current = true;
      return false;
    },
  };
};

/** Follows a finger that moves sideways; up and down, the page around still scrolls. */
export const useSidewaysDrag = ({ mayStart, start, move, end }: SidewaysDrag) => {
  const claimed = useRef(false);
  const handlers = useMovingFinger({
    touch: () => {
      claimed.current = false;
    },
    mayStart: gesture => !claimed.current && isSideways(gesture) && mayStart(alongLine(gesture.dx)),
    start,
    move: ({ dx }) => move(alongLine(dx)),
    end: ({ dx, vx }) => end(alongLine(dx), alongLine(vx)),
  });
  return { handlers, claimed };
};

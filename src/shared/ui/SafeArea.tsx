import { Platform, useWindowDimensions, type ViewProps } from 'react-native';
import { initialWindowMetrics, SafeAreaView } from 'react-native-safe-area-context';
import { getStatusBarHeight } from './getStatusBarHeight';

/**
 * Room that a bar at the top of the screen leaves for the status bar itself. On iOS the safe area does it; elsewhere
 * the safe area leaves the top alone.
 */
export const topInset = Platform.OS === 'ios' ? 0 : getStatusBarHeight();

/**
 * Room at the top of a page that slides up in a modal. On iPhones the safe area is measured while the page still lies
 * below the screen: it would slide in under the clock and then jump down. The window as measured at the start tells the
 * room, until it is turned.
 */
export const useRoomForClock = () => {
  const { width } = useWindowDimensions();
  return Platform.OS === 'ios' && initialWindowMetrics?.frame.width === width
    ? initialWindowMetrics.insets.top
    : 0;
};

/** For a `SafeAreaView` at the bottom: its own room is enough above most phones' bars, and only grows where it isn't. */
export const clearOfBar = { bottom: 'maximum' } as const;

/** A margin in such a view, which ends right at Android's bar of three buttons. iPhones' stroke leaves enough free. */
export const airAboveBar = Platform.OS === 'ios' ? 0 : 6;

/** Android's own bar with three buttons: a list that reaches behind it ends with as much room. */
export const HIGHEST_BAR = 48;

type SafeAreaProps = ViewProps & {
  /** Has no effect: the view always keeps clear of every unsafe edge. */
  forceInset?: Partial<Record<'top' | 'bottom', 'always' | 'never'>>;
};

const edges = {
  // Room that a view leaves there by itself counts as part of it.
  top: Platform.OS === 'ios' ? 'maximum' : 'off',
  bottom: 'additive',
  left: 'additive',
  right: 'additive',
} as const;

/**
 * Keeps its content clear of the unsafe edges that it touches itself. With the package's provider around, it would
 * keep clear of all: a bar at the top would leave room for the one at the bottom.
 */
export const SafeArea = ({ forceInset: _, ...props }: SafeAreaProps) => (
  <SafeAreaView edges={edges} {...props} />
);

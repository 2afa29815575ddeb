import { Platform, SafeAreaView, View, type ViewProps } from 'react-native';
import { getStatusBarHeight } from './getStatusBarHeight';

/**
 * Room that a bar at the top of the screen leaves for the status bar itself. On iOS the safe area does it; elsewhere
 * the safe area is a plain view.
 */
export const topInset = Platform.OS === 'ios' ? 0 : getStatusBarHeight();

type SafeAreaProps = ViewProps & {
  /** Has no effect: the view always keeps clear of every unsafe edge. */
  forceInset?: Partial<Record<'top' | 'bottom', 'always' | 'never'>>;
};

const Container = Platform.OS === 'ios' ? SafeAreaView : View;

export const SafeArea = ({ forceInset: _, ...props }: SafeAreaProps) => <Container {...props} />;

import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { DeviceFacts } from '@/platform/host/DeviceFacts';

/**
 * On Android the window is measured once, and not at all where it doesn't stand yet. The framework's `StatusBar` knows
 * the height, too, but once it is loaded, modals on Android 11 to 14 can end at the phone's own bars.
 */
export const getStatusBarHeight = (): number =>
  (Platform.OS === 'android' && initialWindowMetrics?.insets.top) || DeviceFacts.status_bar_height || 0;

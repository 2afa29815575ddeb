import { Platform, StatusBar } from 'react-native';
import { DeviceFacts } from '@/platform/host/DeviceFacts';

/** On Android the framework asks for it once, and gets 0 where the host's window doesn't stand yet. */
export const getStatusBarHeight = (): number =>
  (Platform.OS === 'android' && StatusBar.currentHeight) || DeviceFacts.status_bar_height || 0;

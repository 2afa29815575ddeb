import { Platform, StatusBar } from 'react-native';
import { DeviceFacts } from '@/platform/host/DeviceFacts';

export const getStatusBarHeight = (): number =>
  (Platform.OS === 'android' ? StatusBar.currentHeight : undefined) ?? DeviceFacts.status_bar_height;

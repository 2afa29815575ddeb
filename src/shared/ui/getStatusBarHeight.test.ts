/*
 * Takes `getStatusBarHeight` through its sources in turn: the measured window on Android, then the
 * host's value, then 0. On iOS the measured 59 is passed over for the host's 47.
 */
import { Platform } from 'react-native';
import * as safeArea from 'react-native-safe-area-context';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { getStatusBarHeight } from './getStatusBarHeight';

jest.mock('react-native-safe-area-context', () => ({ __esModule: true, initialWindowMetrics: null }));

test.each([
  ['Android', 'android', 31, 24, 31],
  ['Android that was asked too early', 'android', null, 24, 24],
  ['the same with a host that doesn’t know it', 'android', null, undefined, 0],
  ['iOS', 'ios', 59, 47, 47],
] as const)('on %s', (_, os, top, host, expected) => {
  // A `top` of null makes the metrics null as a whole, as when the window isn't measured yet.
  const metrics = top && {
    frame: { x: 0, y: 0, width: 360, height: 800 },
    insets: { top, right: 0, bottom: 0, left: 0 },
  };
  jest.replaceProperty(Platform, 'OS', os);
  jest.replaceProperty(safeArea, 'initialWindowMetrics', metrics);
  jest.replaceProperty(DeviceFacts, 'status_bar_height', host);
  expect(getStatusBarHeight()).toBe(expected);
});

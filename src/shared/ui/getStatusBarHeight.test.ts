import { Platform, StatusBar } from 'react-native';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { getStatusBarHeight } from './getStatusBarHeight';

test.each([
  ['Android', 'android', 31, 24, 31],
  ['Android that was asked too early', 'android', 0, 24, 24],
  ['the same with a host that doesn’t know it', 'android', 0, undefined, 0],
  ['iOS', 'ios', undefined, 47, 47],
] as const)('on %s', (_, os, framework, host, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.replaceProperty(StatusBar, 'currentHeight', framework);
  jest.replaceProperty(DeviceFacts, 'status_bar_height', host);
  expect(getStatusBarHeight()).toBe(expected);
});

/*
 * Runs pairs of system and device kind through the three identity functions, which read
 * DeviceFacts at each call.
 */
import { getAppName, getDeviceType, getUserAgent } from './deviceIdentity';
import { DeviceFacts } from './host/DeviceFacts';

test.each([
  ['iOS', 'tablet', 'goiPad', 'T;GoiOS', 'IOS'],
  ['iOS', 'mobile', 'goiPhone', 'M;GoiOS', 'IOS'],
  ['Android', 'tablet', 'goAndroidTablets', 'T;GoAndroid', 'ANDROID'],
  ['Android', 'mobile', 'goAndroidMobile', 'M;GoAndroid', 'ANDROID'],
  ['Android', 'foldable', 'goAndroidMobile', 'N;GoAndroid', 'ANDROID'],
] as const)('%s on a %s', (system, kind, appName, userAgent, deviceType) => {
  jest.replaceProperty(DeviceFacts, 'os_name', system);
  jest.replaceProperty(DeviceFacts, 'device_type', kind);
  expect([getAppName(), getUserAgent(), getDeviceType()]).toEqual([appName, userAgent, deviceType]);
});

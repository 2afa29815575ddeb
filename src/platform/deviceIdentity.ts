import { DeviceFacts } from './host/DeviceFacts';

const isTablet = () => DeviceFacts.device_type === 'tablet';

/** Under these names the back end knows the apps. A device of an unknown kind counts as a phone. */
export const getAppName = (): string => {
  if (DeviceFacts.os_name === 'iOS') return isTablet() ? 'goiPad' : 'goiPhone';
  return isTablet() ? 'goAndroidTablets' : 'goAndroidMobile';
};

const deviceLetters: Readonly<Record<string, string>> = { tablet: 'T', mobile: 'M' };

/** "M;GoAndroid" */
export const getUserAgent = (): string =>
  `${deviceLetters[DeviceFacts.device_type] ?? 'N'};Go${DeviceFacts.os_name}`;

/** "IOS" or "ANDROID": the operating system, whatever the name says. */
export const getDeviceType = (): string => DeviceFacts.os_name.toUpperCase();

export const getScreenDensity = (): number => DeviceFacts.density;

import { I18nManager as WebI18nManager, Platform as WebPlatform } from 'react-native-web';
import { settings } from './settings';

const os = settings.os === 'iOS' ? 'ios' : 'android';

/** The app branches between its two phones; "web" would fit neither branch. */
export const Platform = {
  ...WebPlatform,
  OS: os,
  Version: os === 'ios' ? '18.0' : 35,
  select: <Value>(choices: Record<string, Value>): Value | undefined =>
    [os, 'native', 'default'].filter(key => key in choices).map(key => choices[key])[0],
};

/** As the phones' lists import it. */
export default Platform;

const isRTL = settings.direction === 'rtl';
export const I18nManager = {
  ...WebI18nManager,
  isRTL,
  doLeftAndRightSwapInRTL: true,
  getConstants: () => ({ isRTL, doLeftAndRightSwapInRTL: true }),
};

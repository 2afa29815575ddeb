import { Platform } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';

const { spacingSm, spacingMd, spacingLg, spacingXxl } = tokens;
const BACK_ICON = spacingLg;

/** Where the row above the search box begins when the header has one. */
export const topOfSwitch = () => getStatusBarHeight() + (Platform.OS === 'ios' ? -4 : spacingMd + spacingSm);

const belowSwitch = () => getStatusBarHeight() + spacingXxl + (Platform.OS === 'ios' ? -1 : spacingMd + 2);

/**
 * Room around the search box, from the edges of the screen. The header and the sheet that opens over it both go by it,
 * so that the open field lies exactly over its place in the header.
 */
export const searchBoxPlace = (hasSwitch: boolean) => ({
  paddingTop: hasSwitch ? belowSwitch() : getStatusBarHeight() + spacingMd,
  paddingStart: hasSwitch ? spacingSm + spacingMd : 2 * spacingMd + BACK_ICON,
  paddingEnd: spacingSm + spacingMd,
});

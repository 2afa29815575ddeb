import { Dimensions, Platform } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';

/** What covers the map, in points, and the window that it fills. */
export interface CoveredMap {
  width: number;
  height: number;
  top: number;
  bottom: number;
}

const { spacingSm, spacingMd, spacingLg, spacingXxl } = tokens;
const CARD_ROOM = 43.75 * spacingSm + spacingLg;

/** Of a price on the map, in points. */
export const PIN_HEIGHT = 30;

/** From the window's top to the bar with the search box. */
export const topOfBar = () => getStatusBarHeight() + (Platform.OS === 'ios' ? spacingSm : spacingMd);

/** Phones turn: the window is measured when it counts. */
export const coveredMap = (hasCard: boolean): CoveredMap => ({
  ...Dimensions.get('window'),
  top: topOfBar() + spacingXxl,
  bottom: hasCard ? CARD_ROOM : 0,
});

import { setOpacity } from '@/shared/kit/appearance';
import { colors } from '@/shared/kit/tokens';

/** The ground of a button or a field that lies over a map: it stands out from streets and parks in both appearances. */
export const floatingOnMap = {
  backgroundColor: {
    light: setOpacity(colors.colorWhite, 0.94),
    dark: setOpacity(colors.colorBlackTint04, 0.94),
  },
  boxShadow: '0px 2px 8px rgba(12,40,48,0.24)',
} as const;

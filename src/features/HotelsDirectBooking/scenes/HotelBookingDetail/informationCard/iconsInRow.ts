import { tokens } from '@/shared/kit/tokens';
import { AmenitiesIconsMapping } from '../../../components/filters/amenityTables';

const hasIcon = (code: string) => Boolean(AmenitiesIconsMapping[code]);

/** An icon and the room after it. */
const SLOT = 2 * tokens.spacingBase;

/** The amenities whose icons fit beside each other, and whether an arrow stands for those that have none. */
export const iconsInRow = (codes: readonly string[], width: number) => {
  const slots = Math.floor((width - tokens.spacingBase) / SLOT) - 1;
  const withIcon = codes.filter(hasIcon);
  return {
    codes: withIcon.slice(0, slots),
    hasArrow: withIcon.length < codes.length && (withIcon.length === 0 || withIcon.length < slots),
  };
};

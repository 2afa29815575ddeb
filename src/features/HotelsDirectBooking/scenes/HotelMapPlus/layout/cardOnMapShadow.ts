import { colors } from '@/shared/kit/tokens';

/** Lifts a card off the map. In the dark both have one colour, and a line does it. */
export const cardOnMapShadow = {
  light: '0px 2px 12px rgba(12,40,48,0.24)',
  dark: `0px 0px 0px 1px ${colors.colorBlackTint04}`,
};

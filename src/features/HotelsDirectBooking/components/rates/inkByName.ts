import { processColor } from 'react-native';
import type { LmrColorScheme } from '@/shared/kit/appearance';
import { colors, ink, isColorName, isInkName } from '@/shared/kit/tokens';

/**
 * The colour for writing that the back end means by a token's name, or by one name for each appearance. A plain colour
 * stands as it is; anything else is undefined.
 */
export const inkByName = (
  color: string | { light: string; dark: string } | undefined,
  scheme: LmrColorScheme,
): string | undefined => {
  const name = typeof color === 'object' ? color[scheme] : color;
  if (!name) return undefined;
  if (isInkName(name)) return ink[name][scheme];
  if (!isColorName(name)) return typeof processColor(name) === 'number' ? name : undefined;
  const known = colors[name];
  return typeof known === 'object' ? known[scheme] : known;
};

import type { LmrColorScheme } from '@/shared/kit/appearance';
import { colors, ink, isColorName, isInkName } from '@/shared/kit/tokens';

/**
 * The colour for writing that the back end means by a token's name, or by one name for each appearance. Undefined
 * for a name that the kit doesn't know.
 */
export const inkByName = (
  color: string | { light: string; dark: string } | undefined,
  scheme: LmrColorScheme,
): string | undefined => {
  const name = typeof color === 'object' ? color[scheme] : color;
  if (!name) return undefined;
  if (isInkName(name)) return ink[name][scheme];
  const known = isColorName(name) ? colors[name] : undefined;
  return typeof known === 'object' ? known[scheme] : known;
};

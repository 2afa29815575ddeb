import type { LmrColorScheme } from '@/shared/kit/appearance';
import { colors, ink } from '@/shared/kit/tokens';

const isInk = (name: string): name is keyof typeof ink => Object.hasOwn(ink, name);
const isColor = (name: string): name is keyof typeof colors => Object.hasOwn(colors, name);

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
  if (isInk(name)) return ink[name][scheme];
  const known = isColor(name) ? colors[name] : undefined;
  return typeof known === 'object' ? known[scheme] : known;
};

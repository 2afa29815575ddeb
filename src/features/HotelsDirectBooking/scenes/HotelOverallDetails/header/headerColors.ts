import { colors, ink } from '@/shared/kit/tokens';

/**
 * What the header lies on. Over a photo, and over the grey that stands in for it while the page loads, it is see-through
 * and without the name; further down it has a ground of its own. On iPhones the clock is dark in the light appearance:
 * there the icons are, too, and lie on circles.
 */
export type HeaderGround = 'photo' | 'placeholder' | 'circles' | 'bar';

const onPhoto = { light: colors.colorWhite, dark: colors.colorWhite };
const onGround = { light: colors.colorZephGray, dark: colors.colorWhite };

/** Of the title and of all icons. */
export const headerInk = (ground: HeaderGround) => (ground === 'photo' ? onPhoto : onGround);

/** Of the heart of a saved hotel. A photo is shaded: what is written on it is light in both appearances. */
export const savedHeartInk = (ground: HeaderGround, saveToListEnabled: boolean) => {
  if (saveToListEnabled) return { light: headerInk(ground).light, dark: colors.coreAccentNight };
  return ground === 'photo' ? ink.colorCrimson.dark : ink.colorCrimson;
};

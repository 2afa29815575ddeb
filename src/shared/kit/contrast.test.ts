/*
 * Reckons the contrast of the kit's colours from their values, so that a changed token fails here
 * when its writing becomes hard to read. A colour is read into channels, laid over its ground,
 * turned into a luminance and compared with the bare ground. The first table holds writing and
 * outline against the plain grounds of both schemes, the second holds single pairs with washes or
 * a band in between.
 */
import { type LmrDynamicValue, setOpacity } from './appearance';
import { colors, ink, outline, photoBand, washes } from './tokens';

type Rgb = readonly number[];

/**
 * Takes the numbers that stand before a comma or a closing bracket. A hex colour has none and goes
 * through `setOpacity` first, whose result must hold them, or this would call itself without end.
 */
const read = (color: string): Rgb =>
  color.match(/[\d.]+(?=[,)])/g)?.map(Number) ?? read(setOpacity(color, 1));

/** What is seen when colours lie over each other, the lowest first. */
const blend = (layers: readonly string[]): Rgb =>
  layers
    .map(read)
    .reduce((below, [red = 0, green = 0, blue = 0, opacity = 1]) =>
      [red, green, blue].map((channel, index) => channel * opacity + below[index]! * (1 - opacity)),
    );

/**
 * Undoes the sRGB curve for each channel before weighing them; black gives 0 and white 1.
 */
const luminance = (color: Rgb) => {
  const [red = 0, green = 0, blue = 0] = color.map(channel => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

/** As the Web Content Accessibility Guidelines reckon it: 4.5 for writing, 3 for signs and outlines. */
const contrast = (color: string, ...ground: string[]) => {
  // The colour is blended over its ground too, so a translucent one counts as it is seen.
  const [one, other] = [blend(ground), blend([...ground, color])].map(luminance) as [number, number];
  // White on black gives 1.05 / 0.05 = 21, whichever of the two is the writing.
  return (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);
};

const grounds = {
  light: [colors.colorZephGrayTint07, colors.colorWhite],
  dark: [colors.colorBlack, colors.colorBlackTint01, colors.colorBlackTint02],
};

const { textPrimaryColor, textSecondaryColor, textQuaternaryColor, primaryColor } = colors;
const writing = { ...ink, textPrimaryColor, textSecondaryColor, textQuaternaryColor, primaryColor };

test.each<[string, LmrDynamicValue<string>, number]>([
  ...Object.entries(writing).map(([name, color]) => [name, color, 4.5] as [string, typeof color, number]),
  ['outline', outline, 3],
])('%s stands out from page, card and sheet', (_, color, needed) => {
  for (const scheme of ['light', 'dark'] as const) {
    for (const ground of grounds[scheme]) {
      expect(contrast(color[scheme], ground)).toBeGreaterThanOrEqual(needed);
    }
  }
});

test.each([
  ['a filled button', colors.colorWhite, [colors.colorFern]],
  ['a destructive badge', colors.colorWhite, [colors.colorCrimson]],
  ['muted text in a dark field', colors.colorBlackTint05, [colors.colorBlackTint03]],
  ['the green wash', ink.colorFern.light, [colors.colorWhite, washes.green.light]],
  ['the green wash in the dark', ink.colorFern.dark, [colors.colorBlackTint01, washes.green.dark]],
  ['the purple wash', ink.colorMidnight.light, [colors.colorWhite, washes.purple.light]],
  ['the purple wash in the dark', ink.colorMidnight.dark, [colors.colorBlackTint01, washes.purple.dark]],
  ['the band on a white photo', colors.colorWhite, [colors.colorWhite, photoBand]],
])('the writing on %s is readable', (_, color, ground) => {
  expect(contrast(color, ...ground)).toBeGreaterThanOrEqual(4.5);
});

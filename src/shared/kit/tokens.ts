import { Platform } from 'react-native';
import type { LmrDynamicValue } from './appearance';

/** Plain colours: one value in both appearances. */
const palette = {
  colorWhite: '#FFFFFF',
  colorZephGray: '#0C2830',
  colorZephGrayTint01: '#2B4148',
  colorZephGrayTint02: '#46595F',
  colorZephGrayTint03: '#58686C',
  colorZephGrayTint04: '#647173',
  colorZephGrayTint05: '#D6D3CD',
  colorZephGrayTint06: '#E2DFD9',
  colorZephGrayTint07: '#F5F3EF',

  colorBlack: '#080F11',
  colorBlackTint01: '#10191C',
  colorBlackTint02: '#192427',
  colorBlackTint03: '#263337',
  colorBlackTint04: '#384549',
  colorBlackTint05: '#8F9A9E',
  colorBlackTint06: '#B6C0C3',

  colorZephBlue: '#175E90',
  colorZephBlueTint01: '#8EC5EC',
  colorZephBlueShade02: '#144871',
  colorZephBlueShade03: '#0C3149',

  colorFern: '#19794D',
  colorJade: '#90DAB7',
  colorSage: '#56A379',
  colorAmber: '#C68206',
  colorOchre: '#CE7832',
  colorCrimson: '#AF283D',
  colorRose: '#D86D84',
  colorCoral: '#BB4A24',
  colorRust: '#D6784F',
  colorLavender: '#9584C7',
  colorMidnight: '#42386E',
} as const;

const pair = <Light extends string, Dark extends string>(light: Light, dark: Dark) =>
  ({ light, dark }) satisfies LmrDynamicValue<string>;

/** Every colour by its token name. Colours named by their role are `{light, dark}` values. */
export const colors = {
  ...palette,

  colorBucketPositive: palette.colorFern,
  colorBucketNeutral: palette.colorAmber,
  colorBucketNegative: palette.colorCoral,
  colorBucketHighlight: palette.colorZephGrayTint05,

  primaryColor: pair(palette.colorZephBlue, palette.colorZephBlueTint01),
  primaryLightColor: palette.colorZephBlueTint01,
  coreAccentNight: palette.colorZephBlueTint01,

  textPrimaryColor: pair(palette.colorZephGray, palette.colorZephGrayTint07),
  textPrimaryDarkColor: palette.colorZephGrayTint07,
  textSecondaryColor: pair(palette.colorZephGrayTint02, palette.colorBlackTint06),
  textSecondaryDarkColor: palette.colorBlackTint06,
  textSecondaryDay: palette.colorZephGrayTint02,
  textSecondaryNight: palette.colorBlackTint06,
  textQuaternaryColor: pair(palette.colorZephGrayTint04, palette.colorBlackTint05),

  lineColor: pair(palette.colorZephGrayTint06, palette.colorBlackTint04),
  lineDarkColor: palette.colorBlackTint04,

  backgroundColor: pair(palette.colorWhite, palette.colorBlackTint01),
  backgroundLightColor: palette.colorWhite,
  backgroundDarkColor: palette.colorBlack,
  backgroundElevation01Color: pair(palette.colorWhite, palette.colorBlackTint01),
  backgroundSecondaryColor: pair(palette.colorZephGrayTint07, palette.colorBlackTint02),
  backgroundSecondaryDarkColor: palette.colorBlackTint01,
  /** Soft boxes on white, checked boxes, and whatever stands for a picture that hasn't come. */
  softGroundColor: pair(palette.colorZephGrayTint07, palette.colorBlackTint03),
  /** Stands for a photo on the soft grey page, which would swallow the soft ground. */
  photoGroundColor: pair(palette.colorZephGrayTint06, palette.colorBlackTint03),
  backgroundTertiaryColor: pair(palette.colorWhite, palette.colorBlackTint02),
  backgroundTertiaryDarkColor: palette.colorBlackTint03,

  canvasContrastDay: palette.colorZephGrayTint07,
  surfaceElevatedNight: palette.colorBlackTint03,
  surfaceDefaultDay: palette.colorWhite,
  surfaceDefaultNight: palette.colorBlackTint01,
  surfaceHighlightDay: palette.colorZephGrayTint07,
  surfaceHighlightNight: palette.colorBlackTint02,
} as const;

export type ColorName = keyof typeof colors;

/**
 * Colours for writing and icons, by the token name of the colour they stand for: no single accent is readable
 * on white and on black alike. Areas and bars are filled from `colors` instead.
 */
export const ink = {
  colorFern: pair(palette.colorFern, palette.colorJade),
  colorCrimson: pair(palette.colorCrimson, palette.colorRose),
  colorCoral: pair(palette.colorCoral, palette.colorRust),
  colorZephBlue: pair(palette.colorZephBlue, palette.colorZephBlueTint01),
  colorMidnight: pair(palette.colorMidnight, palette.colorLavender),
  colorAmber: pair('#8D5600', palette.colorAmber),
  colorZephGray: pair(palette.colorZephGray, palette.colorZephGrayTint07),
  colorZephGrayTint01: pair(palette.colorZephGrayTint01, palette.colorZephGrayTint06),
  colorZephGrayTint02: pair(palette.colorZephGrayTint02, palette.colorBlackTint06),
  colorZephGrayTint03: pair(palette.colorZephGrayTint03, palette.colorBlackTint05),
  colorZephGrayTint04: pair(palette.colorZephGrayTint04, palette.colorBlackTint05),
  colorZephGrayTint05: pair(palette.colorZephGrayTint03, palette.colorZephGrayTint05),
} as const;

/** Around fields, outlined buttons and whatever else is seen by its outline alone. */
export const outline = pair('rgba(88,104,108,0.8)', palette.colorBlackTint05);

/** Tinted grounds for calm good news; written on with `ink.colorFern` and `ink.colorMidnight`. */
export const washes = {
  green: pair('rgba(144,218,183,0.35)', 'rgba(25,121,77,0.5)'),
  purple: pair('rgba(149,132,199,0.25)', 'rgba(66,56,110,0.4)'),
} as const;

/** Lies over photos that are written on, from top to bottom. */
export const photoShade = ['rgba(17,18,54,0)', 'rgba(17,18,54,0.6)'] as const;
/** For small photos, whose writing covers much of them. */
export const deepPhotoShade = ['rgba(17,18,54,0)', 'rgba(17,18,54,0.8)'] as const;

/** Behind small white writing on a photo, however bright that is. */
export const photoBand = 'rgba(12,49,73,0.7)';

/** For white writing on photos. */
export const photoTextShadow = {
  textShadowColor: 'rgba(10,20,30,0.55)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
} as const;

const androidFontFamily = 'quorvel_text_android';
const otherFontFamily = 'QuorvelTextiOS-Book';
const onAndroid = Platform.OS === 'android';

/** Sizes, type and durations. */
export const tokens = {
  spacingNone: 0,
  spacingSm: 4,
  spacingMd: 8,
  spacingBase: 16,
  spacingLg: 24,
  spacingXl: 32,
  spacingXxl: 40,

  borderRadiusXs: 8,
  borderRadiusSm: 12,
  borderRadiusMd: 16,
  borderRadiusLg: 24,
  borderRadiusPill: 999,

  borderSizeSm: 1,
  borderSizeLg: 2,
  borderSizeXl: 4,

  elevationSm: 1,
  elevationBase: 3,
  elevationXl: 6,
  shadowSmOffsetHeight: 1,
  /**
   * The shadow of cards. In the dark, tones of ground do its work. Not to be combined with `elevation`. Written in parts:
   * the framework would take a text apart anew for every card.
   */
  cardShadow: {
    light: [
      { offsetX: 0, offsetY: 1, blurRadius: 2, color: 'rgba(12,40,48,0.07)' },
      { offsetX: 0, offsetY: 6, blurRadius: 18, spreadDistance: -6, color: 'rgba(12,40,48,0.14)' },
    ],
    dark: 'none',
  },

  animationDurationSm: 200,

  fontFamily: onAndroid ? androidFontFamily : otherFontFamily,
  fontFamilyEmphasize: onAndroid ? `${androidFontFamily}_bold` : otherFontFamily,
  fontFamilyHeavy: onAndroid ? `${androidFontFamily}_black` : otherFontFamily,
  textEmphasizedFontWeight: '700',
  textHeavyFontWeight: '900',

  fontSizeCaps: 11,
  fontSizeXs: 12,
  fontSizeSm: 14,
  fontSizeBase: 16,
  fontSizeLg: 20,
  fontSizeXxxl: 36,

  lineHeightCaps: 14,
  lineHeightXs: 16,
  lineHeightSm: 20,
  lineHeightBase: 24,
  lineHeightLg: 28,
  lineHeightXl: 31,
  lineHeightXxl: 34,
  lineHeightXxxl: 42,

  textCapsLetterSpacing: 0.1,
  textCapsFontSize: 11,
  textCapsFontWeight: '400',
  textXsLetterSpacing: 0,
  textXsFontSize: 12,
  textXsFontWeight: '400',
  textSmLetterSpacing: 0,
  textSmFontSize: 14,
  textSmFontWeight: '400',
  textBaseLetterSpacing: 0,
  textBaseFontSize: 16,
  textBaseFontWeight: '400',
  textLgLetterSpacing: -0.2,
  textLgFontSize: 20,
  textLgFontWeight: '400',
  textXlLetterSpacing: -0.4,
  textXlFontSize: 24,
  textXlFontWeight: '400',
  textXxlLetterSpacing: -0.5,
  textXxlFontSize: 28,
  textXxlFontWeight: '400',
  textXxxlLetterSpacing: -0.8,
  textXxxlFontSize: 36,
  textXxxlFontWeight: '400',
} as const;

/** Whether a name from outside, as the back end and callers of dialogs give it, is a colour of the kit. */
export const isColorName = (name: string): name is keyof typeof colors => Object.hasOwn(colors, name);
export const isInkName = (name: string): name is keyof typeof ink => Object.hasOwn(ink, name);

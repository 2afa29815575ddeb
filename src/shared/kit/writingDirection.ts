import { I18nManager } from 'react-native';

const LEFT_TO_RIGHT_ISOLATE = '\u2066';
const OWN_DIRECTION_ISOLATE = '\u2068';
const END_OF_ISOLATE = '\u2069';
const RIGHT_TO_LEFT_MARK = '\u200f';

/** A phone number inside a line: where lines run from right to left, its plus sign would land behind it. */
export const keepLeftToRight = (text: string): string =>
  I18nManager.isRTL ? LEFT_TO_RIGHT_ISOLATE + text + END_OF_ISOLATE : text;

/** A name in front of icons: where lines run from right to left, one in Latin letters would come after them. */
export const keepInFront = (name: string): string =>
  I18nManager.isRTL ? RIGHT_TO_LEFT_MARK + OWN_DIRECTION_ISOLATE + name + END_OF_ISOLATE : name;

import { I18nManager } from 'react-native';

const LEFT_TO_RIGHT_ISOLATE = '\u2066';
const END_OF_ISOLATE = '\u2069';

/** A phone number inside a line: where lines run from right to left, its plus sign would land behind it. */
export const keepLeftToRight = (text: string): string =>
  I18nManager.isRTL ? LEFT_TO_RIGHT_ISOLATE + text + END_OF_ISOLATE : text;

import { withPlainDigits } from './plainDigits';

/**
 * They come along with a copied text, and nobody sees why it is refused; U+2006 with Pinyin that is still being composed.
 * The joiners U+200C and U+200D aren't among them: Persian and Indian names need those.
 */
const hiddenMarks = /[\u2006\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF]/g;
const otherBlanks = /[\t\n\r\u00A0\u2007\u202F]+/g;
/** What iPhones make of a typed one: O’Neill, ‘t Hart. */
const curlyApostrophes = /[‘’]/g;

/** A text as back ends can read it: they know plain digits only, even in a postcode, and the plain apostrophe. */
export const toPlainText = (text: string): string =>
  withPlainDigits(text).replace(hiddenMarks, '').replace(otherBlanks, ' ').replace(curlyApostrophes, "'");

import { withPlainDigits } from './plainDigits';

/** Fits a text to a pattern in which each "9" is a digit and every other character stands for itself. */
export class PatternMask {
  constructor(private readonly pattern: string) {}

  /**
   * What doesn't fit is dropped. A character of the pattern appears only when a digit follows it: written at once,
   * it would come back each time that it is deleted.
   */
  mask(text: string): string {
    const digits = [...withPlainDigits(text)].filter(character => character >= '0' && character <= '9');
    let masked = '';
    let pending = '';
    for (const place of this.pattern) {
      if (digits.length === 0) break;
      if (place === '9') {
        masked += pending + digits.shift();
        pending = '';
      } else {
        pending += place;
        // A digit that belongs to the pattern stands in texts that were fitted before.
        if (digits[0] === place) digits.shift();
      }
    }
    return masked;
  }
}

/**
 * What an entry shows after a change. A text that is laid out anew takes the caret to its end, and who mends a digit
 * in the middle would go on typing there: that waits until the typing continues at the end or the entry is left.
 */
export const maskWhileTyping = (mask: (text: string) => string, typed: string, before: string): string => {
  const isInside = typed.at(-1) === before.at(-1) && !typed.startsWith(before) && !before.startsWith(typed);
  return isInside ? typed : mask(typed);
};

import { withPlainDigits } from './plainDigits';

/** Fits a text to a pattern in which each "9" is a digit and every other character stands for itself. */
export class PatternMask {
  constructor(private readonly pattern: string) {}

  /**
   * What doesn't fit is dropped. A character of the pattern appears only when a digit follows it: written at once,
   * it would come back each time that it is deleted.
   */
  mask(text: string): string {
    let digits = withPlainDigits(text).replace(/[^0-9]/g, '');
    let masked = '';
    let pending = '';
    for (const part of this.pattern.match(/9|[0-8]+|\D/g) ?? []) {
      if (digits === '') break;
      if (part === '9') {
        masked += pending + digits[0];
        digits = digits.slice(1);
        pending = '';
      } else {
        pending += part;
        // The pattern's own digits stand in texts that were fitted before, or are being typed: 51 doesn't begin with +55.
        if (digits.startsWith(part) || part.startsWith(digits)) digits = digits.slice(part.length);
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

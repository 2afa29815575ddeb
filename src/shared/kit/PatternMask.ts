/** Fits a text to a pattern in which each "9" is a digit and every other character stands for itself. */
export class PatternMask {
  constructor(private readonly pattern: string) {}

  /**
   * What doesn't fit is dropped. A character of the pattern appears only when a digit follows it: written at once,
   * it would come back each time that it is deleted.
   */
  mask(text: string): string {
    const digits = [...text].filter(character => character >= '0' && character <= '9');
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

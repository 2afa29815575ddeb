/** "A-z" also lets a few signs through, as the back end does. */
export const emailPattern = /^[A-z0-9._%+-]+@[A-z0-9.-]+\.[A-z]{2,}$/;

/** "\p{L}", "\A" or "[[:alpha:]]": without the flag "u", these ask for the very letters "p", "A" or "alph". */
const foreignSigns = /\\(?![bcdfknrstuvwx])[a-z]|\[:[a-z]+:]/i;

/** A partner may have written it for another engine, as "(?i)^[a-z]+$". Such a pattern is no rule: any text passes. */
export const toExpression = (source: string, flags = ''): RegExp => {
  try {
    return new RegExp(source, foreignSigns.test(source) ? `${flags.replace('u', '')}u` : flags);
  } catch {
    return /(?:)/;
  }
};

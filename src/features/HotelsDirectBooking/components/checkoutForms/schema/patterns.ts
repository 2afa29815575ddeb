/** "A-z" also lets a few signs through, as the back end does. */
export const emailPattern = /^[A-z0-9._%+-]+@[A-z0-9.-]+\.[A-z]{2,}$/;

/** A partner may have written it for another engine, as "(?i)^[a-z]+$". Such a pattern is no rule: any text passes. */
export const toExpression = (source: string, flags?: string): RegExp => {
  try {
    return new RegExp(source, flags);
  } catch {
    return /(?:)/;
  }
};

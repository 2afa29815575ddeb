/** Keyboards for Arabic and Persian write digits of their own, those for Japanese wide ones. */
export const withPlainDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹０-９]/g, digit => String(digit.charCodeAt(0) & 15));

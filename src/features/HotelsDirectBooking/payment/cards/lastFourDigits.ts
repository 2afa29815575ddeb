/** Of a number as typed, with or without blanks. */
export const lastFourDigits = (cardNumber = '') => cardNumber.replace(/\D/g, '').slice(-4);

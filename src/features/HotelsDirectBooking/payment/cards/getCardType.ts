import creditCardType from 'credit-card-type';

// Three brands more than the host's tokeniser knows. What is left stands in the order in which a number is tried.
for (const unknownToHost of ['troy', 'naranja', 'verve']) creditCardType.removeCard(unknownToHost);

/** The brand of a number, even of one that is only half typed. */
export const findCardBrand = (cardNumber: string | null | undefined) => {
  const digits = cardNumber?.replace(/\s/g, '');
  return digits ? creditCardType(digits)[0] : undefined;
};

/** The brand by the name that the back end uses for it. */
export const getCardType = (cardNumber: string | null | undefined): string | null => {
  const brand = findCardBrand(cardNumber)?.type;
  return brand === 'mastercard' ? 'master-card' : (brand ?? null);
};

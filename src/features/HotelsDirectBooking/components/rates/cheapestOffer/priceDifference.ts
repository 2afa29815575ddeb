/** Which of two prices of one hotel is lower: that of its details page or that of the list ("day view"). */
export type PriceDifference = 'CHEAPER_DETAILS' | 'CHEAPER_DAYVIEW' | 'EQUALS';

/** A difference of less than one per cent of the list's price counts as none. */
export const priceDifference = (onList: number, onDetails: number): PriceDifference => {
  const percentage = ((onList - onDetails) / onList) * 100;
  if (percentage >= 1) return 'CHEAPER_DETAILS';
  if (percentage <= -1) return 'CHEAPER_DAYVIEW';
  return 'EQUALS';
};

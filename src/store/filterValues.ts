import { CHAIN, GUEST_RATING, RATING } from './constants';

type Comparison = (id: string, other: string) => boolean;

/** The back end writes one rating as "4" or as "4.0". */
const isSameRating: Comparison = (id, other) => Number(id).toFixed(1) === Number(other).toFixed(1);

/** A chain's id lists the brands that a search found of it, so the same chain comes with a longer or shorter list. */
const isSameChain: Comparison = (id, other) => {
  const brands = id.split(',');
  const others = other.split(',');
  return brands.every(brand => others.includes(brand)) || others.every(brand => brands.includes(brand));
};

const comparisons = new Map<string, Comparison>([
  [CHAIN, isSameChain],
  [RATING, isSameRating],
  [GUEST_RATING, isSameRating],
]);

/** Whether two ids of one filter stand for the same value. */
export const isSameValue = (type: string, id: string, other: string): boolean =>
  id === other || (comparisons.get(type)?.(id, other) ?? false);

import type { SortOption } from '@/store/model/search';

/** Two names of one order; a search offers one of them. */
const twins = new Map([
  ['-rating', '-hotel_rating'],
  ['-hotel_rating', '-rating'],
]);

/** The option on offer that stands for the order in force. */
export const currentSortOption = (options: SortOption[], sortType: string): SortOption | undefined =>
  options.find(({ type }) => type === sortType) ?? options.find(({ type }) => type === twins.get(sortType));

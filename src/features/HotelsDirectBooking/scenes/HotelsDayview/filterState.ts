import { POI, PRICE_BUCKETS } from '@/store/constants';
import type { AppliedFilter, SelectedFilter } from '@/store/model/filters';
import { DEFAULT_SORT } from '@/store/slices/filterSortType';

const isActive = ({ type, ids, price_min, price_max, poi }: AppliedFilter) => {
  if (type === PRICE_BUCKETS) return Boolean(price_min || price_max);
  if (type === POI) return Boolean(poi);
  return ids.length > 0;
};

/** Whether clearing the filters could bring more hotels. */
export const leaveHotelsOut = (filters: AppliedFilter[]) => filters.some(isActive);

/** How many choices the traveller made, an order other than the usual one included. */
export const countChoices = (chips: SelectedFilter[], sort: string) =>
  chips.length + (sort === DEFAULT_SORT ? 0 : 1);

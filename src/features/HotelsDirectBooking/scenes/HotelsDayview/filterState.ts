import { translate } from '@/shared/translations/translate';
import { POI, PRICE_BUCKETS } from '@/store/constants';
import type { AppliedFilter, SelectedFilter } from '@/store/model/filters';

const DEFAULT_SORT = '-relevance';

const isActive = ({ type, ids, price_min, price_max, poi }: AppliedFilter) => {
  if (type === PRICE_BUCKETS) return Boolean(price_min || price_max);
  if (type === POI) return Boolean(poi);
  return ids.length > 0;
};

/** Whether clearing the filters could bring more hotels. */
export const hasActiveFilters = (filters: AppliedFilter[]) => filters.some(isActive);

/** "Sort and filter (3)": the traveller's choices, an order other than the usual one included. */
export const sortAndFilterTitle = (chips: SelectedFilter[] | undefined, sort: string) => {
  const count = (chips?.length ?? 0) + (sort === DEFAULT_SORT ? 0 : 1);
  const title = translate('hdb_dayview_sort_filter_button');
  return count > 0 ? `${title} (${count})` : title;
};

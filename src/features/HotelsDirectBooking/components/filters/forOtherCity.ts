import { DISTRICT, POI } from '@/store/constants';
import type { AppliedFilter } from '@/store/model/filters';

/** They name a part of the results' city, or a point in it: another city would have no hotels, or the wrong ones. */
const CITY_FILTERS = [DISTRICT, POI];

/** A filter of the results, as it counts in another city. */
export const forOtherCity = (filter: AppliedFilter): AppliedFilter =>
  CITY_FILTERS.includes(filter.type) ? { type: filter.type, ids: [] } : filter;

import { addDays, now, toDayText } from '@/platform/dates';
import { createUuid } from '@/platform/uuid';
import type { SearchParameters } from '@/store/model/search';
import type { Opening } from '../openingSearch';

/** Two guests tonight, nowhere yet. */
export const emptySearch = ({ search }: Opening): SearchParameters => ({
  entityId: null,
  entityName: null,
  searchText: null,
  checkin: toDayText(now()),
  checkout: toDayText(addDays(now(), 1)),
  adults: 2,
  rooms: 1,
  childrenAges: '',
  trafficSource: search?.trafficSource ?? '',
  target: 0,
  latitude: null,
  longitude: null,
  placeId: null,
  mapCenter: null,
  impressionId: search?.impressionId ?? createUuid(),
  campaignId: search?.campaignId ?? '',
});

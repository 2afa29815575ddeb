import { readUtcDay } from '@/platform/dates';
import type { SearchParameters } from '@/store/model/search';
import { isAhead } from './calendar/chosenStay';
import type { ChosenValues } from './destination/chosenDestination';

/** A remembered stay may have passed since, or be incomplete. */
export const isUsableStay = (checkin = '', checkout = '') =>
  Boolean(readUtcDay(checkin) && readUtcDay(checkout)) && isAhead(checkin) && checkout > checkin;

/**
 * The search for another destination. A choice can bring its own stay and travellers; the rooms stay, as far as there
 * is an adult for each.
 */
export const withDestination = (
  search: SearchParameters,
  [entityId, latitude, longitude, entityName, placeId, checkin, checkout, adults, childrenAges]: ChosenValues,
): SearchParameters => ({
  ...search,
  entityId,
  latitude,
  longitude,
  placeId,
  entityName,
  searchText: entityName,
  ...(isUsableStay(checkin, checkout) && { checkin, checkout }),
  ...(adults && { adults, rooms: search.rooms && Math.min(search.rooms, adults) }),
  // An empty text says "no children" and counts.
  childrenAges: childrenAges ?? search.childrenAges,
});

/*
 * Names the events of the nearby map and gives each its details, so that components pass only a
 * tab, an id or a name. Presses go to `log` alone, while the page load is sent both as an action
 * event and to `monitor`.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { reporterOf, screenEventNames } from '@/analytics/screenEvents';
import { nearbyMapPlusPageKey } from '@/platform/screenKeys';
import type { QueryParameters } from '@/store/slices/queryParameters';
import type { TabId } from './places';

const { log, monitor } = reporterOf(nearbyMapPlusPageKey);

export const nearbyMapEvents = harmless({
  pageLoaded: ({ trafficSource, impressionId }: QueryParameters) => {
    HotelsActionEvents.logPageLoad(trafficSource, impressionId, screenEventNames[nearbyMapPlusPageKey]);
    monitor(ActionNames.PAGE_LOADED, EventDetails.NEARBY_MAP_PAGE_LOADED, { trafficSource, impressionId });
  },

  // The tab's id becomes part of the name: `transportations` gives
  // `navigation_transportations_tap`. Renaming an id therefore renames its events.
  tabPressed: (tab: TabId) => log(`navigation_${tab}_tap`, { type: tab }),

  /** While no tab is chosen, its name is missing from these two. */
  markerPressed: (tab: TabId | undefined, id: string) => log(`${tab ?? ''}_marker_tap`, { id }),
  // With no tab the name begins with the underscore: `_scroll_item_tap`.
  placePressed: (tab: TabId | undefined, id: string) => log(`${tab ?? ''}_scroll_item_tap`, { id }),

  hotelNameClosed: (hotelName: string) => log('close_hotel_name_callout', { hotelName }),
  closed: () => log('close_new_nearby_map'),
  dealsPressed: () => log('tap_view_deals'),
});

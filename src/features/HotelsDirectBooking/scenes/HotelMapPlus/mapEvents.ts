/*
 * Gives the map's analytics one function for each thing that can happen, so that callers pass
 * hotels, places and searches and needn't know event names. The log and monitor made for this
 * screen take most of it, while some events also or only go to the shared hotel events. Those need
 * the traffic source and impression of the search, which is why the search is passed along. The
 * whole object goes through harmless before it is exported.
 */
import { appsHotelEvents } from '@/analytics/events/appsHotelEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { reporterOf, screenEventNames, visitOf } from '@/analytics/screenEvents';
import { hotelMapplusKey } from '@/platform/screenKeys';
import type { MapPoi } from '@/store/model/poi';
import type { MapRegion, SearchParameters, SearchResultHotel } from '@/store/model/search';

const { log, monitor } = reporterOf(hotelMapplusKey);
const pageName = screenEventNames[hotelMapplusKey];

/**
 * A place may have no id, so null and undefined are allowed and are logged as they are.
 */
type Id = string | number | null | undefined;

/** What the traveller does on the map, and what it tells them. */
export const mapEvents = harmless({
  // The page load and the monitoring event share one visit, so they carry the same traffic source
  // and impression.
  pageLoaded: (search: SearchParameters) => {
    const visit = visitOf(search);
    HotelsActionEvents.logPageLoad(visit.trafficSource, visit.impressionId, pageName);
    monitor(ActionNames.PAGE_LOADED, EventDetails.MAP_VIEW_PAGE_LOADED, visit);
  },
  closed: () => log('close_map_plus'),

  moved: (center: MapRegion) => log('on_region_change', { center }),
  // Each change counts as made by the search bar or by the area button: the one flag is the
  // negation of the other, so there is no third origin.
  searchChanged: (prevEntityId: Id, nextEntityId: Id, bySearchBar: boolean) =>
    log('on_changed_entity', {
      byClickSearchAreaBtn: !bySearchBar,
      bySearchBar,
      prevEntityId,
      nextEntityId,
    }),

  emptySearch: () => log('no_hotels_and_search_location'),
  noHotelsShown: (entityId: Id, prevEntityId: Id, hasChangedCity: boolean) =>
    log('on_noResults_show', { entityId, prevEntityId, hasChangedCity }),
  otherPlaceShown: (nextEntityId: Id, prevEntityId: Id) =>
    log('on_changed_city_toast_show', { nextEntityId, prevEntityId }),

  searchButtonShown: (search: SearchParameters) =>
    appsHotelEvents.logMapManualSearchButtonAppear({ ...visitOf(search), pageName }),
  searchButtonPressed: (search: SearchParameters) =>
    appsHotelEvents.logMapManualSearchButtonClick({ ...visitOf(search), pageName }),
  areaSearched: (entityId: Id, entityName: Id) => log('on_search_area_btn_click', { entityId, entityName }),

  locationButtonShown: () => log('show_location_button'),
  locationPressed: () => log('on_location_btn_click'),

  // The hotel and whether it was viewed go to the log alone; the second event has only the visit.
  hotelPressed: ({ hotelId }: SearchResultHotel, isViewedBefore: boolean, search: SearchParameters) => {
    log('on_marker_press', { hotelId, isViewedBefore });
    HotelsActionEvents.logMapHotelMarkerClicked(search.trafficSource, search.impressionId);
  },
  poiPressed: ({ id, name }: Pick<MapPoi, 'id' | 'name'>) => log('on_poi_press', { id, name }),
  poisShown: (pois: readonly MapPoi[]) => log('has_poi_on_map', { pois }),
  mapPressed: (isToCloseCard: boolean) => log('on_map_press', { isToCloseCard }),

  cardSwiped: (hotelId: Id, { trafficSource, impressionId }: SearchParameters) => {
    log('on_card_swipe', { hotelId });
    HotelsActionEvents.logMapHotelCardSwiped(trafficSource, impressionId);
  },
  // One press is told three times: the log has the hotel, the action event adds its cheapest
  // partner, and the monitor has the visit.
  cardPressed: ({ hotelId, cheapestOfferPartnerId }: SearchResultHotel, search: SearchParameters) => {
    const { trafficSource, impressionId } = search;
    log('on_card_press', { hotelId });
    HotelsActionEvents.logMapHotelCardClicked(trafficSource, impressionId, cheapestOfferPartnerId, hotelId);
    monitor(
      ActionNames.CARD_TAPPED,
      EventDetails.MAP_CARD_CLICKED,
      { trafficSource, impressionId },
      'HotelCards',
    );
  },
});

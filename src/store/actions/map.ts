/*
 * Builds the actions of four lookups around a map: the map search, the place at the device's
 * position, the place under the map's centre, and a hotel's surroundings. Each has a results
 * action and a finished flag of its own, so they can report their loading independently. Only the
 * map search and the surroundings have error actions here.
 */
import {
  CURRENT_LOCATION_FINISHED_SET,
  CURRENT_LOCATION_SET,
  HOTEL_MAPPLUS_ENTITY_SET,
  HOTEL_MAPPLUS_ERROR_CLEAR,
  HOTEL_MAPPLUS_ERROR_SET,
  HOTEL_MAPPLUS_LODING_FINISHED_SET,
  HOTEL_MAPPLUS_SET,
  LOCATION_INFO_FINISHED_SET,
  LOCATION_INFO_SET,
  NEARBY_MAP_ERROR_CLEAN,
  NEARBY_MAP_ERROR_SET,
  NEARBY_MAP_FINISHED_SET,
  NEARBY_MAP_RESULTS_SET,
} from '../actionTypes';
import type { LocatedPlace, NearbyPlaces } from '../model/poi';
import type { SearchEntity, SearchResults } from '../model/search';

/** The map search screen. */
export const hotelMapPlusSet = (results: SearchResults) => ({ type: HOTEL_MAPPLUS_SET, results });
/** Drops the results held: only the searched place stays. */
export const hotelMapPlusEntitySet = (entity: SearchEntity) => ({ type: HOTEL_MAPPLUS_ENTITY_SET, entity });
/**
 * The flag travels as `searchFinished`, while the location flags use `isFinished` and the
 * surroundings use `finishedLoading`; a reducer has to read the exact key.
 */
export const setMapPlusLodingFinished = (searchFinished: boolean) => ({
  type: HOTEL_MAPPLUS_LODING_FINISHED_SET,
  searchFinished,
});
export const setMapPlusError = (errorMessage: string) => ({ type: HOTEL_MAPPLUS_ERROR_SET, errorMessage });
export const clearMapPluslError = () => ({ type: HOTEL_MAPPLUS_ERROR_CLEAR });

/** The place at the device's position. */
export const setCurrentLocation = (results: LocatedPlace) => ({ type: CURRENT_LOCATION_SET, results });
/**
 * An omitted or undefined argument counts as true, so the start of loading has to be reported with
 * an explicit false.
 */
export const setCurrentLocationFinishedLoading = (isFinished = true) => ({
  type: CURRENT_LOCATION_FINISHED_SET,
  isFinished,
});

/** The place under the centre of the map. */
export const setLocationInfo = (results: LocatedPlace) => ({ type: LOCATION_INFO_SET, results });
export const setLocationInfoFinishedLoading = (isFinished = true) => ({
  type: LOCATION_INFO_FINISHED_SET,
  isFinished,
});

/** The surroundings of a hotel. */
export const setNearbyMapResults = (results: NearbyPlaces) => ({ type: NEARBY_MAP_RESULTS_SET, results });
/**
 * Unlike the two location flags this one has no default: the caller has to say true or false.
 */
export const setNearbyMapFinishedLoading = (finishedLoading: boolean) => ({
  type: NEARBY_MAP_FINISHED_SET,
  finishedLoading,
});
export const setNearbyMapErrorMessage = (errorMessage: string) => ({
  type: NEARBY_MAP_ERROR_SET,
  errorMessage,
});
export const cleanNearbyMapErrorMessage = () => ({ type: NEARBY_MAP_ERROR_CLEAN });

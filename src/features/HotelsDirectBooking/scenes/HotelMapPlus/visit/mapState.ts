import { isSameId } from '@/store/isSameId';
import { isUnchanged } from '@/store/keepUnchanged';
import type { PoiOption } from '@/store/model/poi';
import type { SearchEntity, SearchParameters, SearchResultHotel } from '@/store/model/search';
import { fromTonight } from '../../../components/searchControls/readStay';
import type { Found } from '../foundHotels';
import { isOtherStay } from './areaRules';
import { areaOf } from './pinRules';

/** A sight or station that the traveller has chosen. */
export interface SelectedPoi extends Partial<Pick<PoiOption, 'type' | 'image_url'>> {
  id: string | number;
  name: string;
  /** Longitude first. */
  coordinate: [longitude: number, latitude: number];
}

export interface MapState {
  found: Found;
  /** As the search box shows it. */
  search: SearchParameters;
  /** What the hotels on the map were searched by. */
  foundBy: SearchParameters;
  /** The search was changed before the results had been found, and is sent after them. */
  isSearchWaiting: boolean;
  /** The map has searched by itself: from then on the results don't fill it. */
  isOnItsOwn: boolean;
  /** The place being searched. */
  entityId: string | null;
  /** From the search for a place until the map has gone there: no move is the traveller's. */
  isGoingToPlace: boolean;
  /** The centre of the map lies in another city than the hotels. */
  hasLeftPlace: boolean;
  hasNoHotels: boolean;
  /** Tells for a moment how many hotels there are. */
  showsCount: boolean;
  searchedPlace?: SearchEntity;
  /** Whether the device is in the searched city; unknown until it has been located. */
  isDeviceHere?: boolean;
  selectedHotel?: SearchResultHotel;
  /** By the traveller. The map itself selects the first one. */
  isHotelChosen?: boolean;
  /** Ids, the last one viewed at the end. */
  viewedHotels: readonly string[];
  selectedPoi?: SelectedPoi;
  viewedPois: readonly string[];
  /** In the place of the hotel cards. */
  showsPoiCard: boolean;
}

const moveToEnd = (ids: readonly string[], id: string) => [...ids.filter(viewed => viewed !== id), id];

/** Nothing while the device’s city is unknown. */
const isDeviceHere = ({ device, city, results }: Found) =>
  device.city ? !results.location?.length || isSameId(city?.entity_id, device.city.id) : undefined;

export const selectHotel = (state: MapState, hotel: SearchResultHotel): MapState => ({
  ...state,
  selectedHotel: hotel,
  isHotelChosen: false,
  viewedHotels: moveToEnd(state.viewedHotels, hotel.hotelId),
  showsPoiCard: false,
});

export const selectPoi = (state: MapState, poi: SelectedPoi): MapState => ({
  ...state,
  selectedPoi: poi,
  viewedPois: moveToEnd(state.viewedPois, String(poi.id)),
});

/** The one that the traveller has chosen, if it is found again; otherwise, and in another place, the first one. */
const selectFoundHotel = (state: MapState): MapState => {
  const { hotels = [] } = state.found.results;
  const { selectedHotel, isHotelChosen, isGoingToPlace } = state;
  const again = hotels.find(({ hotelId }) => hotelId === selectedHotel?.hotelId);
  if (again && isHotelChosen && !isGoingToPlace) return { ...state, selectedHotel: again };
  const [first] = hotels;
  return first ? selectHotel(state, first) : { ...state, selectedHotel: undefined };
};

export const openMap = (found: Found, search: SearchParameters): MapState => {
  const state: MapState = {
    found,
    search,
    foundBy: search,
    isSearchWaiting: false,
    isOnItsOwn: false,
    entityId: found.city?.entity_id ?? null,
    isGoingToPlace: found.isSearching,
    hasLeftPlace: false,
    hasNoHotels: false,
    showsCount: false,
    searchedPlace: found.results.entity,
    isDeviceHere: found.isSearching ? undefined : isDeviceHere(found),
    viewedHotels: [],
    viewedPois: [],
    showsPoiCard: false,
  };
  return found.isSearching ? state : selectFoundHotel(state);
};

const showNewHotels = (state: MapState, isSearchWaiting: boolean): MapState => {
  const { results, city } = state.found;
  const isEmpty = !results.hotels?.length;
  // Without an area to go to, the next move is the traveller's.
  const canGo = areaOf(results) !== undefined;
  return selectFoundHotel({
    ...state,
    foundBy: isSearchWaiting ? state.foundBy : state.search,
    entityId: isSearchWaiting ? state.entityId : (city?.entity_id ?? null),
    isGoingToPlace: isSearchWaiting || (state.isGoingToPlace && canGo),
    hasNoHotels: state.isGoingToPlace && isEmpty,
    showsCount: state.hasLeftPlace,
    viewedPois: [],
  });
};

/** All is as before, in the search box too: what was chosen there can be chosen again. */
const goBack = (state: MapState): MapState => {
  const { results, city } = state.found;
  return selectFoundHotel({
    ...state,
    // The map's next move searches for this stay: not for last night's again.
    search: fromTonight(state.foundBy),
    entityId: city?.entity_id ?? null,
    searchedPlace: results.entity,
    // The place that was to be shown first is still to be reached.
    isGoingToPlace: state.isGoingToPlace && !results.hotels?.length,
  });
};

/** Its city, or the district where there is none. */
export const placeUnderCentre = ({ centre: { city, district } }: Found) => (city?.id ? city : district);

const showPlaceUnderCentre = (state: MapState): MapState => {
  const { results } = state.found;
  const placeId = placeUnderCentre(state.found)?.id || state.entityId;
  const hasLeftPlace = !isSameId(placeId, state.entityId);
  return {
    ...state,
    hasLeftPlace,
    hasNoHotels: !placeId || (!hasLeftPlace && !state.hasLeftPlace && !results.hotels?.length),
  };
};

const hasEnded = (is: 'isSearching' | 'isLookingUp', before: Found, now: Found) => before[is] && !now[is];

/** The screen after the store has changed. */
export const followStore = (state: MapState, found: Found): MapState => {
  const { results, isSearching } = found;
  const hasJustBegun = results.searchStatus?.completionPercentage === 0;
  const now = {
    ...state,
    found,
    isSearchWaiting: state.isSearchWaiting && found.awaitsResults,
    searchedPlace: hasJustBegun ? results.entity : (state.searchedPlace ?? results.entity),
  };
  if (isSearching) return { ...now, showsPoiCard: false };
  now.isDeviceHere ??= isDeviceHere(found);
  if (hasEnded('isSearching', state.found, found))
    return found.hasFailed ? goBack(now) : showNewHotels(now, state.isSearchWaiting);
  if (hasEnded('isLookingUp', state.found, found)) return showPlaceUnderCentre(now);
  return now;
};

/** The search box hands back every change, even the screen's own. */
export const changeSearch = (state: MapState, changed: SearchParameters): MapState => {
  const search = { ...changed, searchText: changed.searchText || changed.entityName };
  if (isUnchanged(state.search, search)) return state;
  const { entityId, entityName } = search;
  const isOtherPlace = entityId && entityId !== state.search.entityId;
  return {
    ...state,
    search,
    searchedPlace: isOtherPlace ? { entity_id: entityId, name: entityName ?? '' } : state.searchedPlace,
    isSearchWaiting: state.found.awaitsResults,
    entityId: entityId ?? null,
    isGoingToPlace: state.isGoingToPlace || !isOtherStay(state.search, search),
    hasLeftPlace: false,
  };
};

/** The map shows a search that nobody makes: that of the results has failed, and it has none of its own. */
const isForsaken = ({ found, isOnItsOwn }: MapState) =>
  found.isSearching && found.haveResultsFailed && !isOnItsOwn;

/** What a change of the screen calls for, in this order. */
export type Step =
  | 'showPlace'
  | 'tellEmptySearch'
  | 'lookUpCentre'
  | 'tellNoHotelsHere'
  | 'offerOtherPlace'
  | 'tellDeviceHere'
  | 'goToPlace'
  | 'search'
  | 'tellSearchButton';

export const stepsAfter = (before: MapState, now: MapState): Step[] => {
  const { found } = now;
  const isFound = hasEnded('isSearching', before.found, found);
  const isInVain = isFound && found.hasFailed;
  const isLookedUp = !isFound && !found.isSearching && hasEnded('isLookingUp', before.found, found);
  const isEmpty = isFound && !found.results.hotels?.length;
  const isBack = isLookedUp && before.hasLeftPlace && !now.hasLeftPlace;
  const isAwaited = before.found.awaitsResults && !found.awaitsResults;
  const isChanged = !found.awaitsResults && !isInVain && !isUnchanged(before.search, now.search);

  const steps: Record<Step, boolean | undefined> = {
    showPlace: found.awaitsResults && !areaOf(before.found.results) && areaOf(found.results) !== undefined,
    tellEmptySearch: isEmpty,
    lookUpCentre: isEmpty && !before.isGoingToPlace,
    tellNoHotelsHere: isLookedUp && now.hasNoHotels,
    offerOtherPlace: isLookedUp && now.hasLeftPlace,
    tellDeviceHere: !before.isDeviceHere && now.isDeviceHere,
    goToPlace: isFound && !isInVain && now.isGoingToPlace,
    search:
      isBack ||
      isChanged ||
      (isAwaited && before.isSearchWaiting) ||
      (isForsaken(now) && !isForsaken(before)),
    tellSearchButton: !before.hasLeftPlace && now.hasLeftPlace,
  };
  return (Object.keys(steps) as Step[]).filter(step => steps[step]);
};

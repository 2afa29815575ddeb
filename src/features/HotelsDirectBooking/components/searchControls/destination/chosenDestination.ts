import type { DevicePlace } from '@/platform/host/LocationBridge';
import { isNightOver } from '@/store/isNightOver';
import type { SuggestedPoi } from '@/store/model/autosuggest';
import type { SearchParameters } from '@/store/model/search';
import type {
  RecentSearch,
  RememberedPlace,
  RememberedStay,
  RememberedSuggestion,
} from '../RecentSearchesProvider';

/** What the search takes from the panel. What stands behind the name is left as it was when it's missing. */
export type ChosenValues = [
  entityId: string,
  latitude: number | null,
  longitude: number | null,
  entityName: string,
  placeId?: string,
  checkin?: string,
  checkout?: string,
  adults?: number,
  childrenAges?: string,
];

export interface ChosenDestination {
  /** What is remembered among the recent searches. */
  entry: RecentSearch;
  values: ChosenValues;
  /** The kind of place, when it is known. */
  placeClass?: string;
  hasChildren: boolean;
}

const stayOf = ({ checkin, checkout, adults, childrenAges }: SearchParameters): RememberedStay => ({
  checkin,
  checkout,
  adults,
  childrenAges,
});

/** A remembered stay comes back with its place, unless its first night is over: then the place gets the search's days. */
const stayFor = (remembered: RememberedStay, search: SearchParameters): RememberedStay => {
  const checkin = remembered.checkin || search.checkin;
  const checkout = remembered.checkout || search.checkout;
  const days = isNightOver(checkin) || isNightOver(checkout) ? search : { checkin, checkout };
  return {
    checkin: days.checkin,
    checkout: days.checkout,
    adults: remembered.adults || search.adults,
    // An empty text says "no children" and counts.
    childrenAges: remembered.childrenAges ?? search.childrenAges,
  };
};

/** A new suggestion, a popular destination or a remembered one. */
export const chooseSuggestion = (
  suggestion: RememberedSuggestion,
  search: SearchParameters,
): ChosenDestination => {
  const stay = stayFor(suggestion, search);
  const { entityId, entityName } = suggestion;
  return {
    entry: { newSuggestion: { ...suggestion, ...stay } },
    values: [
      entityId,
      null,
      null,
      entityName,
      undefined,
      stay.checkin,
      stay.checkout,
      stay.adults,
      stay.childrenAges,
    ],
    placeClass: suggestion.class,
    hasChildren: Boolean(search.childrenAges),
  };
};

export const choosePoi = (poi: SuggestedPoi, search: SearchParameters): ChosenDestination => ({
  entry: { poi: { ...poi, ...stayOf(search) } },
  values: [poi.entityId, null, null, poi.entityName],
  hasChildren: Boolean(search.childrenAges),
});

/** A remembered place keeps its stay, even one that has passed: the search checks the days. */
export const choosePlace = (place: RememberedPlace): ChosenDestination => ({
  entry: { place },
  values: [
    place.id,
    place.latitude,
    place.longitude,
    place.name,
    place.id,
    place.checkin,
    place.checkout,
    place.adults,
    place.childrenAges,
  ],
  hasChildren: Boolean(place.childrenAges),
});

export const chooseCurrentLocation = (place: DevicePlace, search: SearchParameters): ChosenDestination =>
  choosePlace({ ...place, ...stayOf(search) });

import type { Coordinates } from '@/store/model/hotel';
import type { NearbyPlaces, NearbyPoi, NearbyTransportation } from '@/store/model/poi';
import type { SimilarHotel } from '@/store/model/recommendations';
import { HORIZONTAL_NAV_IDS } from '../../components/hotelContent/nearbyPlaceTypes';

const { THINGS_TO_DO, TRANSPORTATIONS, NEARBY_HOTELS } = HORIZONTAL_NAV_IDS;

export type TabId = (typeof HORIZONTAL_NAV_IDS)[keyof typeof HORIZONTAL_NAV_IDS];

/** Something near the hotel, by the tab that it belongs to. Without coordinates it stands in the list only. */
export type Place = { id: string; coordinate?: Coordinates } & (
  | { tab: typeof THINGS_TO_DO; poi: NearbyPoi }
  | { tab: typeof TRANSPORTATIONS; station: NearbyTransportation }
  | { tab: typeof NEARBY_HOTELS; hotel: SimilarHotel }
);

/** Everything around the hotel, in the order in which it is listed. */
export const placesAround = (
  { poiInfo = [], transportations = [] }: Partial<NearbyPlaces>,
  hotels: readonly SimilarHotel[],
): Place[] => [
  ...poiInfo.map((poi): Place => ({ tab: THINGS_TO_DO, id: poi.entityId, coordinate: poi.coordinate, poi })),
  ...transportations.map(
    (station): Place => ({
      tab: TRANSPORTATIONS,
      id: station.id,
      coordinate: station.coordinate,
      station,
    }),
  ),
  ...hotels.map(
    (hotel): Place => ({ tab: NEARBY_HOTELS, id: hotel.hotelId, coordinate: hotel.coordinate, hotel }),
  ),
];

/** So few places are shown all together. */
const MOST_WITHOUT_TABS = 5;

export const needsTabs = (places: readonly Place[]): boolean => places.length > MOST_WITHOUT_TABS;

/**
 * The tab to begin with. Things to do are as good as a look around: where there are none yet, the first places of any
 * kind stand in. For others that were asked for, nothing does.
 */
export const openingTab = (places: readonly Place[], wanted?: string): TabId | undefined =>
  places.find(({ tab }) => !wanted || wanted === THINGS_TO_DO || wanted === tab)?.tab;

/** What a tab lists. Before one is chosen, these are the things to do. */
export const placesOnTab = (places: readonly Place[], shown: TabId = THINGS_TO_DO): Place[] =>
  places.filter(({ tab }) => tab === shown);

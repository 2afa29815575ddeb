import { StyleSheet, View } from 'react-native';
import type { NearbyMapNavigation } from '@/app/payloads';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { tokens } from '@/shared/kit/tokens';
import type { AppliedFilter } from '@/store/model/filters';
import type { HotelLocation } from '@/store/model/hotel';
import type { NearbyPlaces } from '@/store/model/poi';
import type { SearchEntity } from '@/store/model/search';
import { HORIZONTAL_NAV_IDS, ICON_MAPPING } from '../../../../components/hotelContent/nearbyPlaceTypes';
import { detailsEvents } from '../../detailsEvents';
import { LocationMap } from './LocationMap';
import { iconOfDistance, placeOfDistance } from './measuredFrom';
import { SummaryLinkRow } from './SummaryLinkRow';

export type LocationSectionProps = {
  /** Address or coordinates may be missing, but not both. */
  location: HotelLocation;
  /** From the searched place, in words. */
  distance?: string;
  /** Empty until the surroundings have loaded. */
  nearbyInfo: NearbyPlaces;
  filters: AppliedFilter[];
  /** What was searched. */
  entity: SearchEntity;
  hotelId: string;
  trafficSource?: string;
  impressionId?: string;
  goToNearbyMapPlus: (page: NearbyMapNavigation) => void;
};

const { THINGS_TO_DO, TRANSPORTATIONS } = HORIZONTAL_NAV_IDS;

/** Where the hotel is and what lies around it. Everything leads to the map of its surroundings, on a tab of its own. */
export const LocationSection = ({
  location: { address, coordinates },
  distance,
  nearbyInfo,
  filters,
  entity,
  goToNearbyMapPlus,
  ...visit
}: LocationSectionProps) => {
  const opening = (type: string, selectedMarkerId = '') => {
    // The map that would open is centred on the hotel.
    if (!coordinates) return undefined;
    return () => {
      goToNearbyMapPlus({ type, selectedMarkerId });
      detailsEvents.nearbyMapOpened(type, visit);
    };
  };
  const openPlaces = opening(THINGS_TO_DO);
  const { nearestTransportation: { description, nearestOne } = {}, attractionsSummary } = nearbyInfo;

  return (
    <View style={styles.section}>
      {coordinates && openPlaces && DeviceFacts.is_maps_available && (
        <LocationMap coordinates={coordinates} nearbyInfo={nearbyInfo} onPress={openPlaces} />
      )}
      <SummaryLinkRow prefixIcon="location" summaryText={address} onPress={openPlaces} />
      <SummaryLinkRow
        prefixIcon={iconOfDistance(filters)}
        summaryText={distance}
        numberOfLines={1}
        onPress={opening(THINGS_TO_DO, placeOfDistance(filters, entity))}
      />
      <SummaryLinkRow
        prefixIcon={ICON_MAPPING[nearestOne?.type ?? ''] ?? 'landmark'}
        summaryText={description}
        numberOfLines={1}
        onPress={opening(TRANSPORTATIONS, nearestOne?.id)}
      />
      <SummaryLinkRow
        prefixIcon="content--event"
        summaryText={description ? '' : attractionsSummary}
        numberOfLines={1}
        onPress={openPlaces}
      />
    </View>
  );
};

const styles = StyleSheet.create({ section: { gap: tokens.spacingBase } });

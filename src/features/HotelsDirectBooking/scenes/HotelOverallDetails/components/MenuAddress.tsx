import type { NearbyMapNavigation } from '@/app/payloads';
import type { HotelLocation } from '@/store/model/hotel';
import { detailsEvents } from '../detailsEvents';
import { SummaryLinkRow } from './location/SummaryLinkRow';

type MenuAddressProps = {
  /** The row isn't there for a hotel without an address; coordinates may still be missing. */
  location: HotelLocation;
  trafficSource?: string;
  impressionId?: string;
  goToNearbyMap: (page: NearbyMapNavigation) => void;
};

/** Where the hotel is, which leads to a map of what lies around it. */
export const MenuAddress = ({
  location: { address, coordinates },
  trafficSource,
  impressionId,
  goToNearbyMap,
}: MenuAddressProps) => {
  const open =
    coordinates &&
    (() => {
      const { latitude, longitude } = coordinates;
      goToNearbyMap({ latitude, longitude, sortType: 'popular_near_me_sort' });
      detailsEvents.addressPressed(trafficSource, impressionId);
    });
  return (
    <SummaryLinkRow isQuiet prefixIcon="location" summaryText={address} numberOfLines={1} onPress={open} />
  );
};

/*
 * Chooses between the host's hotel card and ours, and draws the host's. Style 'B' selects it on
 * both platforms, the separate flag on Android alone. The card reshapes a hotel from the search
 * results into the one object that the native view expects, and passes the callbacks through
 * untouched.
 */
import { Platform } from 'react-native';
import { hostView } from '@/platform/host/nativeViews';
import type { HotelRateFeature, ReviewSummary, SearchResultHotel } from '@/store/model/search';
import type { ResultsState } from '../resultsScreen';

/** The host application has a hotel card of its own, which it may prefer to ours. */
export const isDrawnByHost = ({
  hotelsDayviewCardStyle,
  nativeHotelCardEnabled,
}: Pick<ResultsState, 'hotelsDayviewCardStyle' | 'nativeHotelCardEnabled'>) =>
  hotelsDayviewCardStyle === 'B' || (Platform.OS === 'android' && Boolean(nativeHotelCardEnabled));

/** The names are the host's. */
interface HotelInfo
  extends Pick<
    SearchResultHotel,
    'images' | 'stars' | 'distance' | 'reviewSummary' | 'price' | 'taxPolicy' | 'cug'
  > {
  /**
   * Sent as 0 each time: the card starts at the first picture.
   */
  imageIndex: number;
  hotelName: string;
  rateFeature?: HotelRateFeature[];
  nightsForPrice?: string;
  /**
   * Also inside `reviewSummary`; it is lifted out because the host reads it at the top level too.
   */
  confidenceBadge?: ReviewSummary['confidenceBadge'];
  showPriceLoading: boolean;
}

interface HostViewProps {
  hotelInfo: HotelInfo;
  onImageSwipe: () => void;
  onPress: () => void;
}

/**
 * The key of the rate feature that is filtered out before the host gets the list. A hotel without
 * features keeps `undefined` rather than an empty list.
 */
const PAY_ON_ARRIVAL = 'RoomRates_option_payOnArrival';

type HostHotelCardProps = Omit<HostViewProps, 'hotelInfo'> & {
  hotel: SearchResultHotel;
  nightsForPrice?: string;
  isLoadingPrices: boolean;
};

/**
 * `deeds` gathers the remaining props, `onImageSwipe` and `onPress`.
 */
export const HostHotelCard = ({ hotel, nightsForPrice, isLoadingPrices, ...deeds }: HostHotelCardProps) => {
  const HostView = hostView<HostViewProps>('NativeHotelCard');
  return (
    <HostView
      hotelInfo={{
        images: hotel.images,
        imageIndex: 0,
        hotelName: hotel.name,
        stars: hotel.stars,
        distance: hotel.distance,
        reviewSummary: hotel.reviewSummary,
        rateFeature: hotel.rateFeatures?.filter(({ key }) => key !== PAY_ON_ARRIVAL),
        price: hotel.price,
        nightsForPrice,
        taxPolicy: hotel.taxPolicy,
        cug: hotel.cug,
        confidenceBadge: hotel.reviewSummary?.confidenceBadge,
        showPriceLoading: isLoadingPrices,
      }}
      {...deeds}
    />
  );
};

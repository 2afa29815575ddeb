import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { detailsScreenName } from '@/analytics/screenEvents';
import { translate } from '@/shared/translations/translate';
import { contentContainerPadding } from '@/shared/ui/commonStyles';
import type { NightType } from '@/store/model/filters';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { HotelStrip } from '../../../../components/recommended/HotelStrip';
import { HotelTabs } from '../../../../components/recommended/HotelTabs';
import { parseGeneralReviewCount } from '../../../../components/recommended/recommendedHotels';
import type { OtherHotels } from './otherHotels';

type SimilarHotelsCarouselProps = {
  /** At least one. */
  tabs: OtherHotels[];
  nights: number;
  /** Whether prices are for a night or for the whole stay. */
  priceType?: NightType;
  onPressHotel: (hotel: RecommendedHotel, type: OtherHotels['type']) => void;
};

/** Similar hotels come with their rating under another name. */
const cardsOf = ({ type, hotels }: OtherHotels, priceType?: NightType): RecommendedHotel[] =>
  type === 'similarHotels'
    ? hotels.map(({ rating, ...hotel }) => ({ ...hotel, reviewSummary: rating, priceType }))
    : hotels.map(hotel => ({ ...hotel, priceType }));

/** Why a hotel is recommended. */
const reviewLine = ({ type, hotels }: OtherHotels, place: number) => {
  if (type === 'similarHotels') return undefined;
  const hotel = hotels[place]!;
  return type === 'booked' && hotel.rank > 1
    ? translate(`hdb_day_view_general_${hotel.rank}_most_booked_with_us`)
    : parseGeneralReviewCount(hotel, type, 1);
};

/** Hotels to look at next, a tab for each kind. */
export const SimilarHotelsCarousel = ({
  tabs,
  nights,
  priceType,
  onPressHotel,
}: SimilarHotelsCarouselProps) => {
  const [chosenType, choose] = useState<OtherHotels['type']>();
  // A tab may go when the stay changes; the traveller's choice lasts as long as its tab.
  const shown = tabs.find(({ type }) => type === chosenType) ?? tabs[0];
  if (!shown) return null;
  const { type } = shown;
  return (
    <View style={styles.toTheEdges}>
      <HotelTabs
        tabs={tabs}
        selectedType={type}
        onSelect={choose}
        // Half of the tab before the pressed one stays in view, as a way back.
        passedBy={place => Math.max(place - 0.5, 0)}
      />
      <HotelStrip
        // Another kind is another strip, which starts at its first hotel.
        key={type}
        hotels={cardsOf(shown, priceType)}
        nights={nights}
        margin={contentContainerPadding}
        analyticsScreen={detailsScreenName}
        photoHeight={182}
        distanceLines={2}
        reviewLineOf={(_, place) => reviewLine(shown, place)}
        onPress={hotel => onPressHotel(hotel, type)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ toTheEdges: { marginHorizontal: -contentContainerPadding } });

import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { ValueBar } from '@/shared/kit/ValueBar';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { cardMargin } from '../hotelCard/cardSize';
import { offsetFromStart } from '../offsetFromStart';
import { RecommendHotelCard, type RecommendHotelCardProps } from './RecommendHotelCard';

/** Where the strip stands on its way to the end. */
const wayOf = (scroll: NativeScrollEvent) => ({
  max: scroll.contentSize.width - scroll.layoutMeasurement.width,
  value: offsetFromStart(scroll),
});

type HotelStripProps = Omit<RecommendHotelCardProps, 'hotel' | 'place' | 'reviewLine'> & {
  hotels: RecommendedHotel[];
  /** Why a hotel is recommended. */
  reviewLineOf: (hotel: RecommendedHotel) => string | null | undefined;
};

/** Cards side by side, and how far one has come. */
export const HotelStrip = ({ hotels, reviewLineOf, ...card }: HotelStripProps) => {
  const [way, setWay] = useState({ max: 100, value: 0 });
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setWay(wayOf(nativeEvent));
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={follow}
        contentContainerStyle={styles.cards}
      >
        {hotels.map((hotel, place) => (
          <RecommendHotelCard
            key={hotel.hotelId}
            hotel={hotel}
            place={place}
            reviewLine={reviewLineOf(hotel)}
            {...card}
          />
        ))}
      </ScrollView>
      <ValueBar min={0} max={way.max} value={way.value} accessibilityLabel="0 of 100" style={styles.bar} />
    </>
  );
};

const styles = StyleSheet.create({
  cards: { gap: tokens.spacingBase, paddingVertical: tokens.spacingBase, paddingHorizontal: cardMargin },
  bar: { width: tokens.spacingXxl, alignSelf: 'center', marginBottom: tokens.spacingBase },
});

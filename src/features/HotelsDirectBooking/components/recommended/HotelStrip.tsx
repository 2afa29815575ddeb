/*
 * Draws hotels as a sideways row of cards, with a bar below that follows the scrolling. Until the
 * strip is touched, blank space takes the place of the cards out of view, so the content has its
 * full length from the start and the bar's range holds when they come in. Scroll events pass
 * through local state to the bar.
 */
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { tokens } from '@/shared/kit/tokens';
import { useScreenReader } from '@/shared/kit/useScreenReader';
import { ValueBar } from '@/shared/kit/ValueBar';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { cardMargin } from '../hotelCard/cardSize';
import { offsetFromStart } from '../page/offsetFromStart';
import { RecommendHotelCard, type RecommendHotelCardProps } from './RecommendHotelCard';
import { photoWidth } from './RecommendHotelPhoto';

/** Where the strip stands on its way to the end. */
const wayOf = (scroll: NativeScrollEvent) => ({
  max: scroll.contentSize.width - scroll.layoutMeasurement.width,
  value: offsetFromStart(scroll),
});

type HotelStripProps = Omit<RecommendHotelCardProps, 'hotel' | 'place' | 'reviewLine'> & {
  hotels: RecommendedHotel[];
  /** Why a hotel is recommended. */
  reviewLineOf: (hotel: RecommendedHotel, place: number) => string | null | undefined;
  /** From the edge of the screen to the first card. */
  margin?: number;
};

/**
 * The row's style, the count of cards in view and the blank space all reckon with this gap and
 * must agree on it.
 */
const GAP = tokens.spacingBase;

/** Cards side by side, and how far one has come. Most strips are passed by: until a touch, only what is in view is drawn. */
export const HotelStrip = ({ hotels, reviewLineOf, margin = cardMargin, ...card }: HotelStripProps) => {
  const [way, setWay] = useState({ max: 100, value: 0 });
  // Not set back to false, so a touched strip keeps its cards.
  const [isTouched, setIsTouched] = useState(false);
  // Blank space has nothing to read out, so a screen reader gets the whole list at once.
  const isRead = useScreenReader();
  const window = useWindowDimensions();
  // Rounded up, so that a card cut off by the edge counts: 374 points of room at 328 a card make
  // 1.14, and 2 are drawn.
  const inView = Math.ceil((window.width - margin) / (photoWidth + GAP));
  const drawn = isTouched || isRead ? hotels : hotels.slice(0, inView);
  // With 5 hotels and 2 drawn, 3 are left: the blank is three cards and two gaps wide, as the row
  // adds the gap before it.
  const left = hotels.length - drawn.length;

  // Scrolling that starts without a touch must bring in the other cards too.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setIsTouched(true);
    setWay(wayOf(nativeEvent));
  };
  return (
    <>
      <ScrollView
        {...sidewaysRow}
        scrollEventThrottle={100}
        onTouchStart={() => setIsTouched(true)}
        onScroll={follow}
        contentContainerStyle={[styles.cards, { paddingHorizontal: margin }]}
      >
        {drawn.map((hotel, place) => (
          <RecommendHotelCard
            key={hotel.hotelId}
            hotel={hotel}
            place={place}
            reviewLine={reviewLineOf(hotel, place)}
            {...card}
          />
        ))}
        {left > 0 && <View style={{ width: left * (photoWidth + GAP) - GAP }} />}
      </ScrollView>
      {hotels.length > 1 && (
        <ValueBar min={0} max={way.max} value={way.value} accessibilityLabel="0 of 100" style={styles.bar} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingVertical: tokens.spacingBase },
  bar: { width: tokens.spacingXxl, alignSelf: 'center', marginBottom: tokens.spacingBase },
});

import { memo } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens, washes } from '@/shared/kit/tokens';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { hotelCardLabel } from '../hotelCard/hotelCardLabel';
import { isWholeStayPrice } from '../hotelCard/hotelCardRules';
import { photoWidth, RecommendHotelPhoto } from './RecommendHotelPhoto';
import { RecommendHotelPrice } from './RecommendHotelPrice';
import { RecommendHotelReviews } from './RecommendHotelReviews';

export type RecommendHotelCardProps = {
  hotel: RecommendedHotel;
  /** In its strip, from 0. */
  place: number;
  /** Of the search; a price for the whole stay says so only when there are several. */
  nights: number;
  photoHeight: number;
  /** Lines that the distance may take. */
  distanceLines: number;
  /** Why it is recommended. */
  reviewLine?: string | null;
  /** What events call the page that the card stands on. */
  analyticsScreen: string;
  onPress: (hotel: RecommendedHotel) => void;
};

/** One hotel of a carousel. */
export const RecommendHotelCard = memo((card: RecommendHotelCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { hotel, place, nights, reviewLine } = card;
  const isWholeStay = isWholeStayPrice(hotel.priceType, nights);
  const label = hotelCardLabel({ ...hotel, index: place, hotelName: hotel.name, isWholeStay });
  return (
    <LmrTouchable
      accessibilityLabel={reviewLine ? `${label} ${reviewLine}` : label}
      accessibilityRole="link"
      activeOpacity={1}
      onPress={() => card.onPress(hotel)}
      style={styles.card}
    >
      <RecommendHotelPhoto hotel={hotel} height={card.photoHeight} analyticsScreen={card.analyticsScreen} />
      <View style={styles.facts}>
        {Boolean(hotel.distance) && (
          <View style={styles.distance}>
            <LmrIcon icon="location" small style={styles.secondary} />
            <LmrText
              textStyle="xs"
              numberOfLines={card.distanceLines}
              style={[styles.distanceText, styles.secondary]}
            >
              {hotel.distance}
            </LmrText>
          </View>
        )}
        <View style={styles.offer}>
          <RecommendHotelReviews reviewSummary={hotel.reviewSummary} />
          <RecommendHotelPrice hotel={hotel} isWholeStay={isWholeStay} />
        </View>
      </View>
      {Boolean(reviewLine) && (
        <View style={styles.reason}>
          <View style={styles.pointer} />
          <LmrIcon icon="thumbs-up" small style={styles.reasonText} />
          <LmrText textStyle="sm" weight="emphasized" numberOfLines={1} style={styles.reasonText}>
            {reviewLine}
          </LmrText>
        </View>
      )}
    </LmrTouchable>
  );
});

const sheet = LmrDynamicStyleSheet.create({
  card: {
    width: photoWidth,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundTertiaryColor,
    boxShadow: tokens.cardShadow,
  },
  facts: {
    flexGrow: 1,
    gap: tokens.spacingMd,
    padding: tokens.spacingBase,
    paddingTop: tokens.spacingSm + tokens.spacingMd,
  },
  distance: { flexDirection: 'row', gap: tokens.spacingSm },
  distanceText: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
  secondary: { color: colors.textSecondaryColor },
  /** At the bottom, so that prices line up along the strip. A long one takes a line of its own. */
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    gap: tokens.spacingMd,
    marginTop: 'auto',
  },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    paddingVertical: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    borderBottomStartRadius: tokens.borderRadiusSm,
    borderBottomEndRadius: tokens.borderRadiusSm,
    backgroundColor: washes.green,
  },
  /** A triangle on the strip, as wide as the icon below it: a square on its corner would show through the wash. */
  pointer: {
    position: 'absolute',
    top: -tokens.spacingMd,
    start: tokens.spacingBase,
    borderWidth: tokens.spacingMd,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: washes.green,
  },
  reasonText: { flexShrink: 1, color: ink.colorFern },
});

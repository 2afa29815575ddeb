import { useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { PLACEMENT_TYPEENUM } from '@/store/constants';
import type { SearchResultHotel } from '@/store/model/search';
import { isScore } from '../hotelContent/isScore';
import { cardMargin, cardPhotoAddress, photoOverlap, useCardSize } from './cardSize';
import { HotelCardDeal } from './HotelCardDeal';
import { HotelCardImageGallery } from './HotelCardImageGallery';
import { HotelCardName } from './HotelCardName';
import { HotelCardPrice } from './HotelCardPrice';
import { HotelCardRateFeatures } from './HotelCardRateFeatures';
import { HotelCardRating } from './HotelCardRating';
import { hotelCardLabel } from './hotelCardLabel';
import { hasBadgePair, type PriceStage } from './hotelCardRules';

/** Everything that the traveller sees or hears of a hotel, and nothing else: a change of it redraws the card. */
export type HotelCardContent = Pick<
  SearchResultHotel,
  | 'stars'
  | 'distance'
  | 'price'
  | 'cheapestOfferPartnerName'
  | 'reviewSummary'
  | 'cug'
  | 'coupon'
  | 'images'
  | 'rateFeatures'
  | 'isUpSorted'
> & {
  hotelId?: string;
  /** Place in the list, counted from 0. */
  index: number;
  isBrowseDayView?: boolean;
  hotelName?: string;
  /** The distance to show; screen readers always hear the one from the searched place. */
  location?: string;
  priceStage: PriceStage;
  isWholeStay: boolean;
  /** No price can come any more. */
  searchCompleted?: boolean;
  /** Keeps the first card off what stands above the list. */
  hasSpaceAbove?: boolean;
  isNameBelowPhotos?: boolean;
  style?: { backgroundColor?: string; descriptionStyle?: StyleProp<ViewStyle> };
  testID?: string;
  trafficSource?: string;
  impressionId?: string;
  needLogImageLoadedTime?: boolean;
};

type HotelCardProps = HotelCardContent & {
  /** True from the cell at the end of the photos. */
  onPress: (isEndEntry: boolean) => void;
  onImageSwipe: () => void;
};

const NO_IMAGES: string[] = [];

/** How far a finger may move and still press, in points. */
const STEADY = 20;

/**
 * Leaves out the press of a finger that has strayed. A list that scrolls ends the press itself, but on an iPhone the
 * photos don't move when they are pulled past the last one, and letting go would open the hotel. The finger is only
 * watched: if the card took it over, the photos could miss the next swipe. A press without a finger always counts.
 */
const useSteadyPress = (onPress: HotelCardProps['onPress']) => {
  const start = useRef({ pageX: 0, pageY: 0 });
  const hasStrayed = useRef(false);
  const rest = () => {
    hasStrayed.current = false;
  };
  return {
    // Another function would have the photos drawn anew.
    press: useSteadyCallback((isEndEntry: boolean) => {
      if (!hasStrayed.current) onPress(isEndEntry);
    }),
    touches: {
      onTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
        start.current = nativeEvent;
        // The end of the last one goes unheard if what it lay on has gone meanwhile.
        rest();
      },
      onTouchMove: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
        const { current } = start;
        hasStrayed.current ||= Math.hypot(pageX - current.pageX, pageY - current.pageY) > STEADY;
      },
      // After the press.
      onTouchEnd: rest,
      onTouchCancel: rest,
    },
  };
};

/** One hotel of a list, with its own margins: cards are simply put one below the other. */
export const HotelCard = (hotel: HotelCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { width, photoHeight } = useCardSize();
  const {
    stars,
    images = NO_IMAGES,
    cug,
    coupon,
    reviewSummary,
    location,
    isUpSorted,
    style,
    testID,
  } = hotel;
  const addresses = useMemo(() => images.map(cardPhotoAddress), [images]);
  const ground = style?.backgroundColor ? { backgroundColor: style.backgroundColor } : undefined;
  const hasPair = hasBadgePair(cug);
  const { press, touches } = useSteadyPress(hotel.onPress);
  const [arePhotosPressed, setArePhotosPressed] = useState(false);
  const deal = <HotelCardDeal cug={cug} coupon={coupon} partnerName={hotel.cheapestOfferPartnerName} />;

  return (
    <View
      {...touches}
      style={[styles.place, { width }, hotel.hasSpaceAbove && styles.spaceAbove]}
      testID={isUpSorted && testID ? `${testID}_upsorted` : testID}
    >
      <LmrTouchable
        accessibilityLabel={hotelCardLabel(hotel)}
        accessibilityRole="link"
        onPress={() => press(false)}
        style={[styles.card, ground, isUpSorted && styles.upSorted, arePhotosPressed && styles.pressed]}
        testID="touchableCard"
      >
        <View style={[styles.photos, { height: photoHeight }, isUpSorted && styles.framedPhotos]}>
          <HotelCardImageGallery
            // Its cells are settled when it is made.
            key={`${hotel.hotelId} ${width}x${photoHeight}`}
            urls={addresses}
            width={isUpSorted ? width - 2 * tokens.borderSizeLg : width}
            height={photoHeight}
            resizeMode="cover"
            onPress={press}
            onPressedChange={setArePhotosPressed}
            onSwipe={hotel.onImageSwipe}
            index={hotel.index}
            trafficSource={hotel.trafficSource}
            impressionId={hotel.impressionId}
            placementType={PLACEMENT_TYPEENUM.dayviewHotelCard}
            needLogImageLoadedTime={hotel.needLogImageLoadedTime}
          />
          {!hotel.isNameBelowPhotos && (
            <View pointerEvents="none" style={styles.onPhoto}>
              <HotelCardName isOnPhoto name={hotel.hotelName} stars={stars} />
            </View>
          )}
        </View>
        <View style={[styles.description, ground, style?.descriptionStyle]}>
          {hotel.isNameBelowPhotos && (
            <View style={styles.belowPhotos}>
              <HotelCardName name={hotel.hotelName} stars={stars} />
            </View>
          )}
          {(isScore(reviewSummary?.value) || cug || coupon) && (
            <View style={styles.ratingAndDeal}>
              <HotelCardRating reviewSummary={reviewSummary} />
              {!hasPair && (cug || coupon) && <View style={styles.deal}>{deal}</View>}
            </View>
          )}
          <View style={styles.offer}>
            {location && (
              <View style={styles.location}>
                <LmrIcon icon="location" small style={styles.secondary} />
                <LmrText textStyle="xs" numberOfLines={1} style={[styles.secondary, styles.distance]}>
                  {location}
                </LmrText>
              </View>
            )}
            {hasPair && deal}
            <HotelCardPrice
              price={hotel.price}
              cug={cug}
              coupon={coupon}
              isWholeStay={hotel.isWholeStay}
              stage={hotel.priceStage}
              searchCompleted={hotel.searchCompleted}
            />
          </View>
          <HotelCardRateFeatures features={hotel.rateFeatures} />
        </View>
      </LmrTouchable>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  place: { marginHorizontal: cardMargin, marginBottom: tokens.spacingBase },
  spaceAbove: { marginTop: tokens.spacingBase },
  card: {
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundColor,
    boxShadow: tokens.cardShadow,
  },
  /** The photos take presses of their own, but the whole card answers. */
  pressed: { opacity: 0.6 },
  upSorted: { borderWidth: tokens.borderSizeLg, borderColor: colors.primaryColor },
  photos: {
    overflow: 'hidden',
    borderTopStartRadius: tokens.borderRadiusSm,
    borderTopEndRadius: tokens.borderRadiusSm,
    backgroundColor: colors.photoGroundColor,
  },
  framedPhotos: {
    borderTopStartRadius: tokens.borderRadiusSm - tokens.borderSizeLg,
    borderTopEndRadius: tokens.borderRadiusSm - tokens.borderSizeLg,
  },
  onPhoto: {
    position: 'absolute',
    start: tokens.spacingBase,
    end: tokens.spacingBase,
    bottom: photoOverlap + tokens.spacingMd + tokens.spacingSm / 2,
  },
  description: {
    marginTop: -photoOverlap,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundColor,
  },
  belowPhotos: { marginBottom: tokens.spacingMd },
  ratingAndDeal: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: tokens.spacingMd,
    minHeight: tokens.lineHeightXs,
    marginBottom: tokens.spacingMd,
  },
  /** A badge is higher than the line of text beside it, but mustn't push what follows down. */
  deal: { flexShrink: 1, marginStart: 'auto', marginVertical: -tokens.spacingSm },
  /** A long distance sends the price to the next line. */
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: tokens.spacingMd,
    rowGap: tokens.spacingSm,
  },
  location: {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    flexShrink: 1,
    gap: tokens.spacingSm,
    minHeight: tokens.spacingLg,
  },
  secondary: { color: colors.textSecondaryColor },
  distance: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
});

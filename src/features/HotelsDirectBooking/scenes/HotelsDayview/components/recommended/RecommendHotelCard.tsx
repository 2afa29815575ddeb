/*
 * Draws one recommended hotel as a card of fixed width: photo with stars and name on top, then
 * distance, reviews and price, and a green line with the reason at the bottom if there is one. The
 * card hands the hotel to Photo, Reviews and Price, which each leave out or replace what the hotel
 * lacks. All of them take their styles from the one sheet at the end, whose width is settled when
 * the module loads. Pressing the card passes the whole hotel back to the caller.
 */
import { memo } from 'react';
import { Dimensions, PixelRatio, View } from 'react-native';
import { dayViewScreenName } from '@/app/appLevelEvents';
import { analyticsPrefix } from '@/platform/configuration';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { GradientView } from '@/shared/kit/GradientView';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, deepPhotoShade, ink, photoTextShadow, tokens, washes } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { TripadvisorScore } from '../../../../components/hotelCard/HotelCardRating';
import { isWholeStayPrice, priceSuffix } from '../../../../components/hotelCard/hotelCardRules';
import { reviewCountText } from './recommendedHotels';

/**
 * Both the greatest width of a card and the width asked of the image server. It is in layout
 * units: on a screen with three pixels to the unit, WxH in the template becomes 936x0. A narrower
 * card still asks for this width.
 */
const PHOTO_WIDTH = 312;

/** The address of a photo as wide as the card and as high as it comes. */
const photoAddress = (template: string) =>
  ensureHttps(template.replace('WxH', `${PixelRatio.getPixelSizeForLayoutSize(PHOTO_WIDTH)}x0`));

/**
 * Layers, from back to front: the image, a shade that makes white text readable, the discount
 * badge, and the stars with the name. The text layer takes no touches, so they reach what lies
 * beneath it. cardWidth and sheet are declared further down, which works because they are read
 * only when this draws.
 */
const Photo = ({ hotel, height }: { hotel: RecommendedHotel; height: number }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Absent stars count as 0 and draw no row, while 4 draws four icons. Only a coupon of the direct
  // discount type gets a badge; its percentage falls back to 0, and an empty partner name is
  // passed as null.
  const { name, heroImage, stars = 0, coupon, cheapestOfferPartnerName } = hotel;
  return (
    <View style={[styles.photo, { height }]}>
      <LoadingImage
        image={heroImage && photoAddress(heroImage)}
        alt={name}
        resizeMode="cover"
        style={{ width: cardWidth, height }}
      />
      <GradientView colors={deepPhotoShade} style={styles.shade} />
      {coupon?.discountType === DISCOUNT_TYPE.directDiscount && (
        <View style={styles.badge}>
          <CouponBadge
            couponDiscount={coupon.discountPercentage ?? 0}
            partnerName={cheapestOfferPartnerName || null}
            analyticsPrefix={analyticsPrefix}
            analyticsScreen={dayViewScreenName}
            expirationDateTime={coupon.expirationDateTime}
          />
        </View>
      )}
      <View pointerEvents="none" style={styles.onPhoto}>
        {stars > 0 && (
          <View style={styles.stars}>
            {Array.from({ length: stars }, (_, star) => (
              <LmrIcon key={star} icon="star" small style={[styles.star, styles.white]} />
            ))}
          </View>
        )}
        <LmrText numberOfLines={1} weight="emphasized" style={[styles.name, styles.white]}>
          {name}
        </LmrText>
      </View>
    </View>
  );
};

/**
 * Shows the score as a large figure, with up to two small lines beside it. The first is either the
 * Tripadvisor score or the description in words, never both; the second is the number of reviews.
 */
const Reviews = ({ reviewSummary }: Pick<RecommendedHotel, 'reviewSummary'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A value of 0 counts as no score, just like a missing summary, and leaves the whole block out.
  if (!reviewSummary?.value) return null;
  // taImage only decides which first line is drawn; the picture itself is not used here. With a
  // count of 0 the score stands without a number of reviews.
  const { value, formatValue, taImage, description, count = 0 } = reviewSummary;
  return (
    <View style={styles.reviews}>
      <LmrText textStyle="lg" weight="emphasized">
        {formatValue}
      </LmrText>
      <View style={styles.reviewTexts}>
        {taImage && (
          <View style={styles.tripadvisor}>
            <TripadvisorScore value={value} />
          </View>
        )}
        {!taImage && Boolean(description) && (
          <LmrText textStyle="caps" weight="emphasized" numberOfLines={1} style={styles.small}>
            {description}
          </LmrText>
        )}
        {count > 0 && (
          <LmrText textStyle="caps" numberOfLines={1} style={[styles.small, styles.secondary]}>
            {reviewCountText(count)}
          </LmrText>
        )}
      </View>
    </View>
  );
};

/**
 * Shows the old prices struck through, then the present one, and below them what the price covers.
 * The suffix depends on the kind of price and on the nights: in the tests, a "total" price for
 * three nights reads "/total", while a price without a type reads "a night".
 */
const Price = ({ hotel, nights }: { hotel: RecommendedHotel; nights: number }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { price, priceType, cug, coupon } = hotel;
  // A missing or empty price replaces the whole block, so neither old prices nor a suffix appear
  // beside "not available".
  if (!price) {
    return (
      <LmrText textStyle="sm" weight="emphasized" style={styles.price}>
        {translate('hdb_not_available')}
      </LmrText>
    );
  }
  // A hotel can have both a coupon and a cug discount. With £105 before the coupon and £110 before
  // the other, the row reads £105, £110 and then the price; absent or empty ones are filtered out.
  // Place serves as the key because the two amounts may be equal.
  const oldPrices = [coupon?.priceWithoutCoupon, cug?.priceWithoutDiscount].filter(Boolean);
  return (
    <View style={styles.price}>
      <View style={styles.amounts}>
        {oldPrices.map((oldPrice, place) => (
          <LmrText key={place} textStyle="sm" style={styles.oldPrice}>
            {oldPrice}
          </LmrText>
        ))}
        <LmrText weight="emphasized" style={styles.amount}>
          {price}
        </LmrText>
      </View>
      <LmrText textStyle="xs" style={[styles.suffix, styles.secondary]}>
        {priceSuffix(isWholeStayPrice(priceType, nights))}
      </LmrText>
    </View>
  );
};

/**
 * The card is wrapped in memo, which compares each of these by identity. A caller that makes a new
 * hotel object or a new onPress on each draw makes the card draw again too.
 */
export type RecommendHotelCardProps = {
  hotel: RecommendedHotel;
  /** Of the search; a price for the whole stay says so only when there are several. */
  nights: number;
  /**
   * In layout units. The image comes at its own height and is cropped to this one, since it is
   * fitted with "cover".
   */
  photoHeight: number;
  /** Lines that the distance may take. */
  distanceLines: number;
  /** Why it is recommended. */
  reviewLine?: string | null;
  /**
   * Receives the very hotel the card was given, so one function can serve a whole row of cards.
   */
  onPress: (hotel: RecommendedHotel) => void;
};

/** One hotel of a carousel. */
export const RecommendHotelCard = memo((card: RecommendHotelCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Null, undefined and the empty string all leave out the green line. Boolean is used in the
  // conditions below because an empty string would otherwise become a child of a View, and React
  // Native takes text only inside a text component.
  const { hotel, reviewLine } = card;
  return (
    <LmrTouchable activeOpacity={1} onPress={() => card.onPress(hotel)} style={styles.card}>
      <Photo hotel={hotel} height={card.photoHeight} />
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
          <Reviews reviewSummary={hotel.reviewSummary} />
          <Price hotel={hotel} nights={card.nights} />
        </View>
      </View>
      {Boolean(reviewLine) && (
        <View style={styles.reason}>
          <LmrIcon icon="thumbs-up" small style={styles.reasonText} />
          <LmrText textStyle="sm" weight="emphasized" numberOfLines={1} style={styles.reasonText}>
            {reviewLine}
          </LmrText>
        </View>
      )}
    </LmrTouchable>
  );
});

/** Narrow phones still show the price, and that another card follows. */
const cardWidth = Math.min(PHOTO_WIDTH, Dimensions.get('window').width - tokens.spacingXxl);

/**
 * Must come after cardWidth, which is read while the sheet is being made. As the window is
 * measured just once, turning the device does not change the width of the cards. Positions,
 * corners and gaps are given as start and end, so that they swap sides in languages written from
 * right to left.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: {
    width: cardWidth,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundColor,
    boxShadow: tokens.cardShadow,
  },
  photo: {
    overflow: 'hidden',
    borderTopStartRadius: tokens.borderRadiusSm,
    borderTopEndRadius: tokens.borderRadiusSm,
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlackTint02 },
  },
  shade: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  badge: { position: 'absolute', top: tokens.spacingMd, end: tokens.spacingMd },
  onPhoto: {
    position: 'absolute',
    start: tokens.spacingBase,
    end: tokens.spacingBase,
    bottom: tokens.spacingMd,
  },
  stars: { flexDirection: 'row', gap: tokens.spacingSm / 2 },
  star: { fontSize: tokens.fontSizeXs },
  name: { lineHeight: tokens.lineHeightBase },
  white: { color: colors.colorWhite, ...photoTextShadow },

  facts: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: tokens.spacingMd,
    padding: tokens.spacingBase,
    paddingTop: tokens.spacingSm + tokens.spacingMd,
  },
  distance: { flexDirection: 'row', gap: tokens.spacingSm },
  distanceText: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
  secondary: { color: colors.textSecondaryColor },

  offer: { flexDirection: 'row', alignItems: 'flex-end', gap: tokens.spacingMd },
  reviews: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: tokens.spacingMd },
  reviewTexts: { flexShrink: 1 },
  tripadvisor: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  small: { lineHeight: tokens.lineHeightCaps },

  price: { flexGrow: 1, alignItems: 'flex-end', textAlign: 'right' },
  amounts: { flexDirection: 'row', alignItems: 'baseline', gap: tokens.spacingSm },
  oldPrice: {
    color: ink.colorZephGrayTint03,
    textDecorationLine: 'line-through',
    fontVariant: ['tabular-nums'],
  },
  amount: { lineHeight: tokens.lineHeightBase, fontVariant: ['tabular-nums'] },
  suffix: { lineHeight: tokens.lineHeightXs },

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
  reasonText: { flexShrink: 1, color: ink.colorFern },
});

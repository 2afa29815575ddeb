/*
 * Draws a nearby hotel as a row of the places list. PlaceRow supplies the frame, the picture and
 * the press handling; what is added here is the stars beside the name, a line with the rating and
 * the discount badge, and a line with the distance and the price. Parts whose data is missing are
 * left out, except for the price, which gives way to a notice.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import { useNoImagePicture } from '@/shared/ui/useNoImagePicture';
import type { SimilarHotel } from '@/store/model/recommendations';
import type { ReviewSummary } from '@/store/model/search';
import { priceSuffix } from '../../../components/hotelCard/hotelCardRules';
import { isScore } from '../../../components/hotelContent/isScore';
import { TripadvisorScore } from '../../../components/hotelContent/TripadvisorMark';
import { OldPrice } from '../../../components/rates/PriceLine';
import { DistanceFromHotel, PlaceRow, photoFrom } from './PlaceRow';

type NearbyHotelItemProps = {
  /**
   * The badge on its rating line prefers cugWithoutLabel, and falls back to discount when that is
   * missing or empty.
   */
  hotel: SimilarHotel;
  /** Whether its price is for all nights of the stay. */
  isWholeStay: boolean;
  /**
   * This and onPress are passed on to PlaceRow untouched, through the rest properties.
   */
  isSelected: boolean;
  onPress: () => void;
};

/** A hotel near the one on show. */
export const NearbyHotelItem = ({ hotel, isWholeStay, ...row }: NearbyHotelItemProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Missing stars count as 0, and then no icon is drawn; with 4 stars a single LmrIcon gets a
  // count of 4.
  const { name, stars = 0, heroImage, rating, cug, distanceFromHotel } = hotel;
  // Called even when the hotel has a picture of its own, because a hook must run in every drawing.
  const noImage = useNoImagePicture();
  return (
    <PlaceRow
      name={name}
      afterName={stars > 0 && <LmrIcon icon="star" small count={stars} style={styles.stars} />}
      picture={heroImage ? photoFrom(heroImage) : noImage}
      isPhoto
      {...row}
    >
      <View style={styles.line}>
        {rating && <Rating rating={rating} />}
        {cug && (
          <View style={styles.atEnd}>
            <CugBadgePlus description={cug.cugWithoutLabel || cug.discount} />
          </View>
        )}
      </View>
      <View style={styles.line}>
        <DistanceFromHotel text={distanceFromHotel} />
        <Price hotel={hotel} isWholeStay={isWholeStay} />
      </View>
    </PlaceRow>
  );
};

/** Tripadvisor's mark stands there even for a hotel that nobody has rated. */
const Rating = ({ rating }: { rating: ReviewSummary }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The formatted count falls back to the plain one: a count of 12 without a formatted text shows
  // as "(12)". A count of 0 still shows as "(0)", since only undefined hides the brackets.
  const { value = 0, formatValue, taImage, description, count, formatCount = count } = rating;
  // With a taImage the Tripadvisor score takes the place of the description, so the two never
  // stand together. The number before them depends on isScore alone.
  return (
    <View style={styles.rating}>
      {isScore(value) && (
        <LmrText textStyle="xs" weight="emphasized" style={styles.small}>
          {formatValue}
        </LmrText>
      )}
      {taImage ? (
        <TripadvisorScore value={value} />
      ) : (
        <LmrText textStyle="xs" weight="emphasized" numberOfLines={1} style={[styles.small, styles.words]}>
          {description}
        </LmrText>
      )}
      {formatCount !== undefined && (
        <LmrText textStyle="xs" style={styles.small}>
          {`(${formatCount})`}
        </LmrText>
      )}
    </View>
  );
};

const Price = ({
  hotel: { price, cug },
  isWholeStay,
}: Pick<NearbyHotelItemProps, 'hotel' | 'isWholeStay'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A missing or empty price ends here, so a price without discount is never shown on its own.
  if (!price) {
    return (
      <LmrText textStyle="sm" weight="emphasized" style={[styles.atEnd, styles.notAvailable]}>
        {translate('hdb_not_available')}
      </LmrText>
    );
  }
  // One text holds all the parts, so they flow as a single line of writing. The space belongs to
  // the old price: with "$120" before the discount and "$99" now it reads "$120 $99" and then the
  // suffix, while without a discount the price comes first with no gap before it.
  return (
    <LmrText textStyle="sm" style={[styles.atEnd, styles.price]}>
      <OldPrice textStyle="xs">{cug?.priceWithoutDiscount}</OldPrice>
      {cug?.priceWithoutDiscount && ' '}
      <LmrText textStyle="lg" weight="emphasized">
        {price}
      </LmrText>
      {priceSuffix(isWholeStay)}
    </LmrText>
  );
};

/**
 * The automatic start margin in atEnd takes up the free room and pushes the badge or price to the
 * far edge, also when it has wrapped to a line of its own. The limit of 100% keeps a long one
 * within the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  stars: { color: colors.colorAmber, fontSize: tokens.fontSizeXs },
  /** What doesn't fit beside the first comes below it. */
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: tokens.spacingMd },
  atEnd: { marginStart: 'auto', maxWidth: '100%' },
  rating: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: tokens.spacingSm },
  small: { lineHeight: tokens.lineHeightXs },
  words: { flexShrink: 1 },
  price: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  notAvailable: { color: ink.colorCrimson, lineHeight: tokens.lineHeightLg },
});

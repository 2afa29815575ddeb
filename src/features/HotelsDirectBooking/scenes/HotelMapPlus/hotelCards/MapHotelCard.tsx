/*
 * Sums up one hotel for the map: picture, name with stars, review score and price. The score row
 * appears only if isScore accepts the value, and a hotel without a price is marked as not
 * available. The card is memoised, so it can sit out the carousel's redraws during a scroll as
 * long as it gets the same hotel object, night type and number of nights.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { NightType } from '@/store/model/filters';
import type { ReviewSummary, SearchResultHotel } from '@/store/model/search';
import { HotelCardName } from '../../../components/hotelCard/HotelCardName';
import { isWholeStayPrice, priceSuffix } from '../../../components/hotelCard/hotelCardRules';
import { isScore } from '../../../components/hotelContent/isScore';
import { TripadvisorScore } from '../../../components/hotelContent/TripadvisorMark';
import { CardOnMap } from '../layout/CardOnMap';

type MapHotelCardProps = {
  hotel: SearchResultHotel;
  nightType: NightType | undefined;
  nights: number;
};

/** The hotel chosen on the map, in short. */
export const MapHotelCard = memo(({ hotel, nightType, nights }: MapHotelCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // An empty hotelImage gives way to heroImage. With neither, the card passes an empty string and
  // not undefined, so CardOnMap keeps the picture's place and shows its no-image picture.
  const { name = '', stars, hotelImage, heroImage = '', reviewSummary, price } = hotel;
  return (
    <CardOnMap picture={hotelImage || heroImage}>
      <View style={styles.facts}>
        <HotelCardName canWrap name={name} stars={stars} />
        {isScore(reviewSummary?.value) && <Reviews {...reviewSummary} />}
        {price ? (
          <LmrText numberOfLines={1} style={styles.price} weight="emphasized">
            {price}
            <LmrText textStyle="xs">{priceSuffix(isWholeStayPrice(nightType, nights))}</LmrText>
          </LmrText>
        ) : (
          <LmrText style={styles.notAvailable} textStyle="sm" weight="emphasized">
            {translate('hdb_not_available')}
          </LmrText>
        )}
      </View>
    </CardOnMap>
  );
});

/**
 * Counts below 10 each have a key of their own, larger ones share one: 9 looks up
 * hdb_Reviews_label_9, 10 looks up hdb_Reviews_label_X.
 */
const reviewCount = (count: number, formatCount: string) =>
  translate(count < 10 ? `hdb_Reviews_label_${count}` : 'hdb_Reviews_label_X', formatCount);

/**
 * Here taImage only decides that the Tripadvisor score replaces the description. If formatCount is
 * undefined, the plain number stands in: a count of 12 shows as (12), while screen readers get the
 * text from reviewCount. A count of 0 is left out.
 */
const Reviews = ({
  value,
  formatValue,
  taImage,
  description,
  count = 0,
  formatCount = String(count),
}: ReviewSummary) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.row}>
      <LmrText textStyle="sm" weight="emphasized">
        {formatValue || value}
      </LmrText>
      {taImage && <TripadvisorScore value={value} />}
      {!taImage && Boolean(description) && (
        <LmrText numberOfLines={1} textStyle="sm" weight="emphasized">
          {description}
        </LmrText>
      )}
      {count > 0 && (
        <LmrText accessibilityLabel={reviewCount(count, formatCount)} style={styles.count} textStyle="xs">
          {`(${formatCount})`}
        </LmrText>
      )}
    </View>
  );
};

/**
 * Both components above use this sheet. It can stand below them because they read it only when
 * drawn, after the module has run.
 */
const sheet = LmrDynamicStyleSheet.create({
  facts: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: tokens.spacingMd + tokens.spacingSm },
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  count: { color: colors.textSecondaryColor },
  price: { lineHeight: tokens.lineHeightBase },
  notAvailable: { color: ink.colorCrimson },
});

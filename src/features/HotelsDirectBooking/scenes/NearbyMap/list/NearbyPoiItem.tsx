/*
 * Draws a place to visit as a row: its photo or a stock picture, then a line with score, number of
 * reviews and kind, and below it the distance from the hotel. PlaceRow supplies the frame and
 * handles the press.
 */
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { NearbyPoi } from '@/store/model/poi';
import { isScore } from '../../../components/hotelContent/isScore';
import { kindOfPlace } from './kindOfPlace';
import { DistanceFromHotel, KindLabel, PlaceRow, photoFrom } from './PlaceRow';

/**
 * Bundled with the app, and passed with isPhoto false, so it is shown whole and not cropped.
 */
const noPhoto = require('@/features/HotelsDirectBooking/assets/img/nearby_map_things_to_do_default.png');

type NearbyPoiItemProps = { poiItem: NearbyPoi; isSelected: boolean; onPress: () => void };

/** A place to visit. */
export const NearbyPoiItem = ({ poiItem, ...row }: NearbyPoiItemProps) => {
  // The default covers a missing list of pictures. An empty list passes through and gives no photo
  // below, which leads to the same stock picture.
  const { poiName, poiType, imageUrls = [], formatReviewScore, reviewCount, distanceFromHotel } = poiItem;
  const [photo] = imageUrls;
  // The count is turned into a number just for the test: 0, an empty text and a missing count all
  // come out false and show nothing, while 12 shows as "(12)". The score has its own test and can
  // be absent beside a count.
  return (
    <PlaceRow name={poiName} picture={photo ? photoFrom(photo) : noPhoto} isPhoto={Boolean(photo)} {...row}>
      <View style={styles.line}>
        {isScore(formatReviewScore) && (
          <View style={styles.score}>
            <LmrText textStyle="xs" style={styles.scoreText}>
              <LmrText textStyle="xs" weight="emphasized" style={styles.scoreText}>
                {formatReviewScore}
              </LmrText>
              /5
            </LmrText>
          </View>
        )}
        {Boolean(Number(reviewCount)) && (
          <LmrText textStyle="xs" weight="emphasized" style={styles.count}>
            {`(${reviewCount})`}
          </LmrText>
        )}
        <KindLabel text={kindOfPlace(poiType)} />
      </View>
      <DistanceFromHotel text={distanceFromHotel} />
    </PlaceRow>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  score: {
    paddingVertical: tokens.spacingSm / 2,
    paddingHorizontal: tokens.spacingSm,
    borderRadius: tokens.spacingSm,
    backgroundColor: colors.colorFern,
  },
  scoreText: { color: colors.colorWhite, lineHeight: tokens.lineHeightXs },
  count: { lineHeight: tokens.lineHeightXs },
});

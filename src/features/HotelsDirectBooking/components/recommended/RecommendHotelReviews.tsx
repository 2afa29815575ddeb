/*
 * Puts a hotel's review score beside a short column that holds a Tripadvisor mark or a
 * description, and the number of reviews.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { isScore } from '../hotelContent/isScore';
import { TripadvisorScore } from '../hotelContent/TripadvisorMark';
import { reviewCountText } from './recommendedHotels';

/** The score, the same in words, and how many guests gave it. */
export const RecommendHotelReviews = ({ reviewSummary }: Pick<RecommendedHotel, 'reviewSummary'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Without a score nothing is drawn, not even the count, and the price has the row to itself. The
  // check also narrows the type: the next line takes the summary apart as if it were always there.
  if (!isScore(reviewSummary?.value)) return null;
  // taImage serves as a yes or no: the mark is drawn from the value, and the description gives way
  // to it. A missing count becomes 0, which hides its line.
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
 * Both the row and its texts may shrink, so a long description is cut to its one line.
 */
const sheet = LmrDynamicStyleSheet.create({
  reviews: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: tokens.spacingMd },
  reviewTexts: { flexShrink: 1 },
  tripadvisor: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  small: { lineHeight: tokens.lineHeightCaps },
  secondary: { color: colors.textSecondaryColor },
});

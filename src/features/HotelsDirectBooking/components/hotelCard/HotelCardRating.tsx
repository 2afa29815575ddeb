/*
 * Shows a hotel's score in one row, or nothing when the value is no score. After the formatted
 * score comes either the Tripadvisor mark, if the summary has its image, or the description in
 * words, never both. The number of reviews closes the row in brackets, unless it is 0.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { ReviewSummary } from '@/store/model/search';
import { isScore } from '../hotelContent/isScore';
import { TripadvisorScore } from '../hotelContent/TripadvisorMark';

type HotelCardRatingProps = { reviewSummary?: ReviewSummary | null };

/** The score, the same in words, and how many guests gave it. */
export const HotelCardRating = ({ reviewSummary }: HotelCardRatingProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  if (!isScore(reviewSummary?.value)) return null;
  // A missing count becomes 0 and hides the brackets. The default for its formatted text uses that
  // count, so it has to come after it.
  const { value, formatValue, taImage, description, count = 0, formatCount = String(count) } = reviewSummary;
  return (
    <View style={styles.row}>
      <LmrText textStyle="xs" weight="emphasized" style={styles.text}>
        {formatValue}
      </LmrText>
      {taImage && <TripadvisorScore value={value} />}
      {!taImage && description && (
        <LmrText textStyle="xs" weight="emphasized" numberOfLines={1} style={[styles.text, styles.words]}>
          {description}
        </LmrText>
      )}
      {count > 0 && (
        <LmrText textStyle="xs" style={[styles.text, styles.count]}>
          {`(${formatCount})`}
        </LmrText>
      )}
    </View>
  );
};

/**
 * Only the words shrink within the row: a long description is cut off, while the score and the
 * count keep their width.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: tokens.spacingSm },
  text: { lineHeight: tokens.lineHeightXs },
  words: { flexShrink: 1 },
  count: { color: colors.textSecondaryColor },
});

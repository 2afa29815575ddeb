import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { getRatingBubblesImage } from '@/shared/ui/getRatingBubblesImage';
import type { ReviewSummary } from '@/store/model/search';

const logos = {
  light: require('@/features/HotelsDirectBooking/assets/img/TA_owl.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/TA_owl_dark.png'),
};

/** Tripadvisor's scores may be shown only beside its mark. */
export const TripadvisorScore = ({ value }: Pick<ReviewSummary, 'value'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  const bubbles = getRatingBubblesImage(Number(value).toFixed(1), scheme === 'light');
  return (
    <>
      <LmrImage
        alt=""
        testID="scoreLogoImage"
        source={logos[scheme]}
        resizeMode="contain"
        style={styles.logo}
      />
      {bubbles !== '' && (
        <LmrImage
          alt=""
          testID="scoreLogoImage"
          source={bubbles}
          resizeMode="contain"
          style={styles.bubbles}
        />
      )}
    </>
  );
};

type HotelCardRatingProps = { reviewSummary?: ReviewSummary | null };

/** The score, the same in words, and how many guests gave it. */
export const HotelCardRating = ({ reviewSummary }: HotelCardRatingProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  if (!reviewSummary?.value) return null;
  const { value, formatValue, taImage, description, count = 0, formatCount } = reviewSummary;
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
          ({formatCount})
        </LmrText>
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: tokens.spacingSm },
  text: { lineHeight: tokens.lineHeightXs },
  words: { flexShrink: 1 },
  count: { color: colors.textSecondaryColor },
  logo: { width: 1.5 * tokens.spacingBase, height: tokens.spacingBase },
  bubbles: { width: 60, height: 11 },
});

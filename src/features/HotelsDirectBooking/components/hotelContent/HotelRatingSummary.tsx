/*
 * Draws a row with the guests' score, the mark of whoever collected it and the number of ratings,
 * and below it bars for the categories. ProviderMark chooses between words, a bundled logo and a
 * score mark by looking at the logo's URL. Without a summary nothing is drawn, and a missing count
 * or missing categories only leave out their own part.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';
import type { ReviewRatingSummary } from '@/store/model/hotel';
import { RatingCategoryBars } from './RatingCategoryBars';
import { TripadvisorMark } from './TripadvisorMark';
import { isTripadvisorLogo } from './tripadvisor';

/**
 * The path has to be a literal, as Metro resolves required images when it bundles the app.
 */
const tripLogo = require('@/features/HotelsDirectBooking/assets/img/trip_logo.png');

/** Who rated; without a provider the score in words. */
const ProviderMark = ({ scoreLogoImageUrl, scoreDesc, score }: ReviewRatingSummary) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // An empty URL counts as no provider, too.
  if (!scoreLogoImageUrl) {
    return (
      <LmrText weight="emphasized" style={styles.words}>
        {scoreDesc}
      </LmrText>
    );
  }
  // The URL only decides which mark is drawn; the image behind it isn't loaded here.
  if (!isTripadvisorLogo(scoreLogoImageUrl)) {
    return (
      <PartnerLogoWrapper>
        <LmrImage alt="" testID="scoreLogoImage" source={tripLogo} resizeMode="contain" />
      </PartnerLogoWrapper>
    );
  }
  return <TripadvisorMark score={score} />;
};

type HotelRatingSummaryProps = { reviewRatingSummary?: ReviewRatingSummary };

/** The guests' score, who collected it, from how many guests, and what it is made of. */
export const HotelRatingSummary = ({ reviewRatingSummary }: HotelRatingSummaryProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  if (!reviewRatingSummary) return null;
  const { formatScore, formatCountString, categories } = reviewRatingSummary;
  // accessible makes the row a single element, so a screen reader reads score, provider and count
  // together, apart from the bars. The length is compared with 0 because a bare 0 would be
  // rendered as text outside a Text, which React Native rejects.
  return (
    <View>
      <View accessible style={styles.scoreRow}>
        <LmrText textStyle="lg" weight="emphasized" style={styles.score}>
          {formatScore}
        </LmrText>
        <ProviderMark {...reviewRatingSummary} />
        {formatCountString && (
          <LmrText textStyle="lg" style={styles.count}>
            ({formatCountString})
          </LmrText>
        )}
      </View>
      {categories && categories.length > 0 && <RatingCategoryBars categories={categories} />}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  scoreRow: { flexDirection: 'row', alignItems: 'center', marginBottom: tokens.spacingBase },
  score: { marginEnd: tokens.spacingMd },
  words: { flexShrink: 1 },
  count: { marginStart: tokens.spacingSm },
});

/*
 * Puts the score, a rating mark or a word for it, and the number of reviews in one row, with the
 * location badge underneath. Whether reviews are present decides at once if the row has a press
 * handler, the role of a link and a chevron, so that it never looks pressable without being so. A
 * press reports the event and then hands the data already at hand to the reviews page.
 */
import type { HotelReviewsNavigation } from '@/app/payloads';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { ReviewRatingSummary } from '@/store/model/hotel';
import type { ReviewsResults } from '@/store/model/reviews';
import { TripadvisorMark } from '../../../../components/hotelContent/TripadvisorMark';
import { isTripadvisorLogo } from '../../../../components/hotelContent/tripadvisor';
import { detailsEvents } from '../../detailsEvents';
import { ConfidentMessages } from './ConfidentMessages';

type ReviewsBarProps = {
  reviewRatingSummary: ReviewRatingSummary;
  /**
   * May come without `reviews`; the row then still shows the score but leads nowhere.
   */
  hotelReviews: ReviewsResults;
  goToNewHotelReviews: (page: HotelReviewsNavigation) => void;
};

/** The guests' score in one line, which leads to all that they wrote. */
export const ReviewsBar = ({ reviewRatingSummary, hotelReviews, goToNewHotelReviews }: ReviewsBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The logo's address serves only to choose between the Tripadvisor mark and the words of
  // `scoreDesc`; it isn't loaded as a picture here. The spoken label needs `formatCountString`,
  // and without it the label is left undefined.
  const { score, formatScore, scoreDesc, scoreLogoImageUrl = '', formatCountString } = reviewRatingSummary;
  // Tests for presence, not length: an empty array would still count as something to open.
  const canBeOpened = Boolean(hotelReviews.reviews);
  const open = () => {
    detailsEvents.reviewsBarPressed();
    // The summary travels along with the reviews, so the page receives the same score that the row
    // shows.
    goToNewHotelReviews({ hotelReviews, reviewRatingSummary });
  };
  return (
    <>
      <LmrTouchable
        accessible
        accessibilityLabel={
          formatCountString
            ? translate('hdb_aria_trip_advisor_reviews_and_ratings', formatScore, formatCountString)
            : undefined
        }
        accessibilityRole={canBeOpened ? 'link' : undefined}
        hitSlop={reachAround(tokens.fontSizeLg)}
        onPress={canBeOpened ? open : undefined}
        style={styles.row}
      >
        <LmrText textStyle="lg" weight="emphasized" style={styles.score}>
          {formatScore}
        </LmrText>
        {isTripadvisorLogo(scoreLogoImageUrl) ? (
          <TripadvisorMark score={score} />
        ) : (
          <LmrText textStyle="lg" weight="emphasized" style={styles.words}>
            {scoreDesc}
          </LmrText>
        )}
        <LmrText textStyle="lg" style={styles.count}>
          {formatCountString && `(${formatCountString})`}
        </LmrText>
        {canBeOpened && <DirectedIcon icon="chevron-right" small style={styles.chevron} />}
      </LmrTouchable>
      <ConfidentMessages reviewRatingSummary={reviewRatingSummary} />
    </>
  );
};

/**
 * `count` takes up the remaining width, which pushes the chevron to the far end. Its text element
 * is rendered even without a number, so the chevron stays there. `words` may shrink, so a long
 * description gives way instead of pushing the rest out of the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  score: { marginEnd: tokens.spacingMd },
  words: { flexShrink: 1 },
  count: { flex: 1, marginHorizontal: tokens.spacingSm, color: colors.textSecondaryColor },
  chevron: { color: ink.colorZephGrayTint03 },
});

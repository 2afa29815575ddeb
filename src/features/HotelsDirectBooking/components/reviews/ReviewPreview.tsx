/*
 * Shows the first review, cut to a few lines, as a card that opens the reviews page, with a button
 * below when there are more. The card and the button share one handler, so they lead to the same
 * place with the same payload.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { HotelReviewsNavigation } from '@/app/payloads';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { SeeAllButton } from '../hotelContent/SeeAllButton';
import { ReviewContent } from './ReviewContent';

type ReviewPreviewProps = HotelReviewsNavigation & {
  goToNewHotelReviews: (payload: HotelReviewsNavigation) => void;
};

const LINES = 3;

/** One review, and the way to all of them. It keeps its review when the list is filtered on the reviews page. */
export const ReviewPreview = ({
  hotelReviews,
  reviewRatingSummary,
  goToNewHotelReviews,
}: ReviewPreviewProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The initial value is taken at the first drawing only; later lists don't replace the review,
  // nor fill a preview that began without one.
  const [review] = useState(hotelReviews.reviews?.[0]);
  if (!review) return null;

  // The page gets the current list, not the one the kept review came from.
  const openReviews = () => goToNewHotelReviews({ hotelReviews, reviewRatingSummary });
  const hasMore = (hotelReviews.reviews?.length ?? 0) > 1;
  return (
    <View style={styles.preview}>
      <LmrTouchable onPress={openReviews} style={styles.card}>
        <ReviewContent isInButton review={review} numberOfLines={LINES} />
      </LmrTouchable>
      {hasMore && <SeeAllButton title={hotelReviews.cta} source="hotelDetailReview" onPress={openReviews} />}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  preview: { gap: tokens.spacingBase },
  card: {
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: setOpacity(colors.colorZephGrayTint07, 0.5), dark: colors.colorBlackTint02 },
  },
});

/*
 * Puts one review together: its content, its pictures, the hotel's reply, the switch for the
 * translation, the helpful button and, on request, the way to Tripadvisor. The hook hands back
 * either the original or the translated review, and content and reply are drawn from that one, so
 * they change language together. Pictures, link and helpful button take the original.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ExternalLink } from '@/shared/kit/ExternalLink';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Review } from '@/store/model/reviews';
import { TranslationToggle } from '../hotelContent/TranslationToggle';
import { TRIPADVISOR_LINK } from '../hotelContent/tripadvisor';
import { HelpfulButton } from './HelpfulButton';
import { HotelReply } from './HotelReply';
import { ReviewContent } from './ReviewContent';
import { ReviewImages } from './ReviewImages';
import { useReviewTranslation } from './useReviewTranslation';

type ReviewItemProps = {
  reviewItem: Review;
  /** Draws a line below, to part it from what follows. */
  hasLine?: boolean;
  /** Ends with the way to the other reviews on Tripadvisor. */
  leadsToTripadvisor?: boolean;
};

/**
 * An empty link falls back to the general one, just as a missing link does.
 */
const MoreReviews = ({ link }: Pick<Review, 'link'>) => (
  <ExternalLink url={link || TRIPADVISOR_LINK}>
    <LmrTextButton title={translate('View_other_travellers_reviews', 'Tripadvisor')} weight="regular" />
  </ExternalLink>
);

/**
 * The memo around this compares props by identity: a review changed in place would not be drawn
 * anew. Changes of the translation still arrive, since the hook reads them from the store.
 */
const FullReview = ({ reviewItem, hasLine = true, leadsToTripadvisor = false }: ReviewItemProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { isShowMachineTranslation, isNeedMachineTranslation, link } = reviewItem;
  // The value "another" hides the link as "this" does, but only "this" counts as still loading
  // here. So one running translation keeps the other reviews from starting theirs, without their
  // looking busy.
  const { review, isTranslationShown, switchTranslation, loading } = useReviewTranslation(reviewItem);
  const images = reviewItem.review?.images ?? [];
  return (
    <View style={[styles.item, hasLine && styles.line]}>
      <ReviewContent review={review} />
      {images.length > 0 && <ReviewImages reviewImages={images} />}
      <HotelReply reply={review.reply} additionalReview={review.additionalReview} />
      {(isShowMachineTranslation || isNeedMachineTranslation) && (
        <TranslationToggle
          isTranslationShown={isTranslationShown}
          googleLogoVisible={isTranslationShown || isShowMachineTranslation}
          isLinkHidden={!isNeedMachineTranslation || loading !== 'none'}
          translationFinishedLoading={loading !== 'this'}
          tryGetTranslation={switchTranslation}
        />
      )}
      <HelpfulButton review={reviewItem} />
      {leadsToTripadvisor && <MoreReviews link={link} />}
    </View>
  );
};

/** One guest's review with all that belongs to it. Drawn anew only when it changes: long lists hold many. */
export const ReviewItem = memo(FullReview);

const sheet = LmrDynamicStyleSheet.create({
  item: { gap: tokens.spacingBase, paddingVertical: tokens.spacingLg },
  line: { borderBottomWidth: tokens.borderSizeSm, borderBottomColor: colors.lineColor },
});

import { useDeferredValue } from 'react';
import type { Review } from '@/store/model/reviews';
import { idOf } from '../../../components/reviews/partners';
import { ReviewItem } from '../../../components/reviews/ReviewItem';

type ReviewItemsProps = {
  reviews: Review[];
  /** Something else follows: the last one has a line below it, too. */
  isFollowed?: boolean;
  /** Ends with the way to the other reviews on Tripadvisor. */
  leadsToTripadvisor?: boolean;
};

/** This many reviews fill the screen of a phone. The others are drawn once it stands. */
const FIRST_REVIEWS = 2;

/**
 * Reviews one below the other. All are children of one list: one that a filter moves up keeps what the traveller did
 * with it.
 */
export const ReviewItems = ({
  reviews,
  isFollowed = false,
  leadsToTripadvisor = false,
}: ReviewItemsProps) => {
  const isFilled = useDeferredValue(true, false);
  return reviews.slice(0, isFilled ? undefined : FIRST_REVIEWS).map((review, index) => {
    const isLast = index === reviews.length - 1;
    return (
      <ReviewItem
        key={idOf(review) || index}
        reviewItem={review}
        hasLine={!isLast || isFollowed}
        leadsToTripadvisor={isLast && leadsToTripadvisor}
      />
    );
  });
};

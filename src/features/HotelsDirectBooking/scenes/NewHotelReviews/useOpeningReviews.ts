import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { ReviewsResults } from '@/store/model/reviews';

const hasReviews = ({ reviews = [] }: ReviewsResults) => reviews.length > 0;

/**
 * What decides which lists and tabs the page has, fixed from the first review on: the reviews that the page was
 * opened with or, when it was opened before there were any, the first that the details page's request brings.
 */
export const useOpeningReviews = (given: ReviewsResults = {}) => {
  const { results, searchFinished } = useAppSelector(state => state.hotelReviews);
  const [first, setFirst] = useState(hasReviews(given) ? given : undefined);
  if (!first && hasReviews(results)) setFirst(results);
  return { openingReviews: first ?? results, isWaiting: !first && !searchFinished };
};

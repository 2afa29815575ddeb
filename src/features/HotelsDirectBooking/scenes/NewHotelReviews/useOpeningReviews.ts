import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { ReviewsResults } from '@/store/model/reviews';

const hasReviews = ({ reviews = [] }: ReviewsResults) => reviews.length > 0;

/**
 * What decides which lists and tabs the page has, fixed from the first review on: those in the store or, when the page
 * was opened before there were any, the first that the details page's request brings. The page was opened with the
 * same, unless it was closed a moment ago: on phones that remove closed pages late, those were still filtered.
 */
export const useOpeningReviews = (given: ReviewsResults = {}) => {
  const { results, searchFinished } = useAppSelector(state => state.hotelReviews);
  const [first, setFirst] = useState(() => [results, given].find(hasReviews));
  if (!first && hasReviews(results)) setFirst(results);
  return { openingReviews: first ?? results, isWaiting: !first && !searchFinished };
};

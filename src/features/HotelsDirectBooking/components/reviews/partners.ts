import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { Review } from '@/store/model/reviews';

/** Whom the reviews come from, as the back end calls them. */
export const TRIPADVISOR = 'h_vs';
export const TRIP = 'd_ct';

/** Some reviews have no id but their partner's. */
export const idOf = ({ reviewId, partnerReviewId }: Review) => reviewId || partnerReviewId;

/** When others are written meanwhile, the next page begins with reviews that are there already. */
export const reviewsOf = (partner: string, reviews: readonly Review[] = []): Review[] =>
  uniqBy(
    reviews.filter(review => review.partner === partner),
    review => idOf(review) || review,
  );

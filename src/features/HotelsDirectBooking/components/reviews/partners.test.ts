/*
 * Three reviews with the partner ids a, b and b must come out as a and b, in that order.
 */
import { reviewsOf, TRIP } from './partners';

test('a review counts once, by its own id or else by its partner’s', () => {
  const reviews = ['a', 'b', 'b'].map(partnerReviewId => ({ partner: TRIP, reviewId: '', partnerReviewId }));
  expect(reviewsOf(TRIP, reviews).map(({ partnerReviewId }) => partnerReviewId)).toEqual(['a', 'b']);
});

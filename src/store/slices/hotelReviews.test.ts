/*
 * Checks how the reviews reducer adds pages, records votes and carries on after a failed first
 * request. States are built by feeding action creators to the reducer, with `undefined` standing
 * for a new store.
 */
import { appendReviews, setReviewLike, setReviews } from '../actions/reviews';
import { hotelReviews } from './hotelReviews';

const page = (...ids: string[]) => ({
  reviews: ids.map(reviewId => ({ reviewId })),
  searchStatus: { completed: false, total: ids.length, totalDesc: '', reviewPartner: [] },
});

test('a further page follows the reviews held, also where ids repeat, and brings its status', () => {
  // Both pages hold a review "2", but as separate objects, and the reducer leaves out only
  // identical ones, so both stay.
  const first = hotelReviews(undefined, setReviews({ ...page('1', '2'), pageTitle: 'Reviews' }));
  const { results } = hotelReviews(first, appendReviews(page('2')));
  expect(results.reviews?.map(review => review.reviewId)).toEqual(['1', '2', '2']);
  expect(results).toMatchObject({ pageTitle: 'Reviews', searchStatus: { total: 1 } });
});

// A count given as text is stored as a number, "0" included; an unknown id such as "9" changes no
// review.
test.each([
  ['2', '12', [undefined, 12]],
  ['1', '0', [0, undefined]],
  ['9', '12', [undefined, undefined]],
])('votes for review %s: %s', (reviewId, num, expected) => {
  const state = hotelReviews(undefined, setReviews(page('1', '2')));
  const { results } = hotelReviews(state, setReviewLike(num, reviewId));
  expect(results.reviews?.map(review => review.likeNum)).toEqual(expected);
});

test('after a failed request, votes change nothing and a page starts the list', () => {
  // An empty record is what a failure leaves, so `reviews` is missing here, not an empty list.
  const failed = hotelReviews(undefined, setReviews({}));
  expect(hotelReviews(failed, setReviewLike(3, '1'))).toEqual(failed);
  expect(hotelReviews(failed, appendReviews(page('1'))).results).toEqual(page('1'));
});

/*
 * Checks what the review thunks and the translation of a hotel description leave in the store
 * after good, empty and failed replies. Each test builds its own store around a client with canned
 * answers, awaits the thunk and then reads the state.
 */
import type { Review } from '@/store/model/reviews';
import { culture } from '@/testing/samples';
import { RequestCanceller } from '../RequestCanceller';
import { answering, createStoreWithClient, failing } from '../testing';
import { getReviewLikeNum, getReviews, paginateReviewsResults } from './reviews';
import { getHotelDescriptionTranslation } from './translations';

/**
 * A count of 3 differs from the results expected below (4, 5 and 0), so a count that was never
 * updated can't pass.
 */
const review: Review = { reviewId: '1', likeNum: 3 };
const storeWithReviews = (calls: Parameters<typeof createStoreWithClient>[1]) =>
  createStoreWithClient({ hotelReviews: { results: { reviews: [review] } } }, calls);

// The second dispatch starts after the first has ended, so it is the searchFinished flag that
// holds it back. A failure stores an empty result, which has to set that flag too.
test.each([
  ['loaded', answering({ reviews: [] })],
  ['failed', failing()],
])('a first page that has %s is not asked for again', async (_, getReviewsOfClient) => {
  const store = createStoreWithClient({}, { getReviews: getReviewsOfClient });
  await store.dispatch(getReviews({ ...culture, hotelId: '1' }));
  await store.dispatch(getReviews({ ...culture, hotelId: '1' }));
  expect(getReviewsOfClient).toHaveBeenCalledTimes(1);
});

test.each([
  ['without reviews ends the list', [], { reviewsEndReached: true, results: { reviews: [review] } }],
  ['goes after the others', [{ reviewId: '2' }], { results: { reviews: [review, { reviewId: '2' }] } }],
])('a next page %s', async (_, reviews, expected) => {
  const store = storeWithReviews({ getReviews: answering({ reviews }) });
  // One review is held already, so the next page starts at offset 1.
  const request = { ...culture, hotelId: '1', offset: 1, filters: '' };
  await store.dispatch(paginateReviewsResults(request, new RequestCanceller()));
  expect(store.getState().hotelReviews).toMatchObject(expected);
});

// The count is stored as a number even when it comes as text: "5" becomes 5. An object in place of
// a count is taken as "0", which replaces the 3 held before.
test.each<[unknown, number]>([
  [4, 4],
  ['5', 5],
  [{ error: 'No such review' }, 0],
])('after the reply %j a review counts %d helpful votes', async (reply, likeNum) => {
  const store = storeWithReviews({ getReviewLike: answering(reply) });
  await store.dispatch(getReviewLikeNum({ ...culture, reviewId: '1', operationType: 1 }));
  expect(store.getState().hotelReviews.results.reviews).toEqual([{ reviewId: '1', likeNum }]);
});

// This call succeeds, and the reply itself says that nothing was translated. The state takes the
// error text from it and still keeps the whole reply, with the original content.
test('a description that could not be translated is kept with its error', async () => {
  const reply = { content: 'Un hôtel', translated: false, error: 'Unknown language' };
  const store = createStoreWithClient({}, { getDescriptionTranslation: answering(reply) });
  const request = { ...culture, entityId: '1', originalLocale: 'fr-FR', targetLocale: 'en-GB' };
  await store.dispatch(getHotelDescriptionTranslation(request));
  expect(store.getState().descriptionTranslation).toEqual({
    error: true,
    errorMessage: 'Unknown language',
    finishedLoading: true,
    data: reply,
  });
});

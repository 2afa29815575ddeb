import { appendReviews, setReviewLike, setReviews, setReviewsEndReached } from '@/store/actions/reviews';
import { getSearchId } from '@/store/slices/searchId';
import type { Culture } from '../endpoints/culture';
import type { ReviewLikeRequest, ReviewsRequest } from '../endpoints/reviews';
import type { RequestCanceller } from '../RequestCanceller';
import { load, type NewestRequests } from './load';

/** The first page. A store asks for it once, even when that failed. */
export const getReviews = ({ market, locale, currency, hotelId }: Culture & { hotelId?: string }) =>
  load({
    isNeeded: state => !state.hotelReviews.searchFinished,
    ask: (client, state) =>
      client.getReviews(
        { market, locale, currency, hotelId, offset: 0, filters: '' },
        undefined,
        getSearchId(state),
        state.gatewayServedBy,
      ),
    loaded: ({ data }) => [setReviews(data)],
    failed: () => [setReviews({})],
  });

/** The page that closes asks once more: what it gets mustn't come among the reviews of the next one. */
const newestReviews: NewestRequests = new WeakMap();

/** A fresh list, for other filters. */
export const getReviewsResults = (
  request: ReviewsRequest,
  canceller: RequestCanceller,
  resetsEndReached = true,
) =>
  load({
    canceller,
    newest: newestReviews,
    start: resetsEndReached ? [setReviewsEndReached(false)] : [],
    ask: (client, _, cancelToken) => client.getReviews(request, cancelToken),
    loaded: ({ data }) => [setReviews(data)],
    failed: () => [setReviews({})],
  });

export const paginateReviewsResults = (request: ReviewsRequest, canceller: RequestCanceller) =>
  load({
    canceller,
    newest: newestReviews,
    ask: (client, _, cancelToken) => client.getReviews(request, cancelToken),
    loaded: ({ data }) => [data.reviews?.length ? appendReviews(data) : setReviewsEndReached(true)],
    failed: () => [setReviews({})],
  });

/** Marks a review as helpful or takes the mark back; the reply is the new count. */
export const getReviewLikeNum = (request: ReviewLikeRequest) =>
  load({
    ask: client => client.getReviewLike(request),
    loaded: ({ data }) => [setReviewLike(typeof data === 'object' ? '0' : data, request.reviewId)],
    failed: () => [setReviewLike('0', request.reviewId)],
  });

import { REVIEW_LIKE_SET, REVIEWS_APPEND, REVIEWS_END_REACHED_SET, REVIEWS_SET } from '../actionTypes';
import { keepUnchanged } from '../keepUnchanged';
import type { ReviewsResults } from '../model/reviews';
import type { LoadingState } from '../slice';

export interface HotelReviewsState extends LoadingState {
  /** The first page has arrived or failed; never false again, so a store asks for it once. */
  searchFinished: boolean;
  /** An empty record after a failure: every field may be missing. */
  results: ReviewsResults;
  reviewsEndReached: boolean;
}

type Action =
  | { type: typeof REVIEWS_SET; results: ReviewsResults }
  | { type: typeof REVIEWS_APPEND; newResults: ReviewsResults }
  | { type: typeof REVIEWS_END_REACHED_SET; reviewsEndReached: boolean }
  /** The count may arrive as text. */
  | { type: typeof REVIEW_LIKE_SET; reviewId: string; num: number | string };

const initialState: HotelReviewsState = {
  searchFinished: false,
  error: false,
  results: {
    reviews: [],
    filters: [],
    title: '',
    cta: '',
    summaryCTA: '',
    dialogTitle: '',
    dialogDescription: '',
    dialogCTA: '',
    pageTitle: '',
    pageCTA: '',
    searchStatus: { completed: true, total: 0, totalDesc: '', reviewPartner: [] },
  },
  reviewsEndReached: false,
};

const withPage = (results: ReviewsResults, page: ReviewsResults): ReviewsResults => ({
  ...results,
  searchStatus: page.searchStatus,
  // No comparing by id: only a record that is listed already is left out.
  reviews: [...new Set([...(results.reviews ?? []), ...(page.reviews ?? [])])],
});

const withVotes = (results: ReviewsResults, reviewId: string, likeNum: number): ReviewsResults => {
  const voted = results.reviews?.findIndex(review => review.reviewId === reviewId) ?? -1;
  if (voted < 0) return results;
  return {
    ...results,
    reviews: results.reviews?.map((review, index) => (index === voted ? { ...review, likeNum } : review)),
  };
};

export const hotelReviews = (state: HotelReviewsState = initialState, action: Action): HotelReviewsState => {
  switch (action.type) {
    case REVIEWS_SET:
      return { ...state, results: keepUnchanged(state.results, action.results), searchFinished: true };
    case REVIEWS_APPEND:
      return { ...state, results: withPage(state.results, action.newResults), searchFinished: true };
    case REVIEWS_END_REACHED_SET:
      return { ...state, reviewsEndReached: action.reviewsEndReached };
    case REVIEW_LIKE_SET:
      return { ...state, results: withVotes(state.results, action.reviewId, Number(action.num)) };
    default:
      return state;
  }
};

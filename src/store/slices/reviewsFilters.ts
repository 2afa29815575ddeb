/*
 * Keeps the chosen review filters, one entry for each group. Setting a group replaces its whole
 * choice, and clearing goes back to the empty groups.
 */
import { REVIEWS_FILTER_CLEAR, REVIEWS_FILTER_SET } from '../actionTypes';
import type { AppliedReviewFilter } from '../model/reviews';

/** Group → its chosen options. The order of the keys is the order in the request. */
export type ReviewsFiltersState = Record<string, AppliedReviewFilter>;

type Action =
  | { type: typeof REVIEWS_FILTER_SET; reviewsFilters: AppliedReviewFilter }
  | { type: typeof REVIEWS_FILTER_CLEAR };

const initialState: ReviewsFiltersState = {
  sort: { type: 'sort', ids: [] },
  guest_type: { type: 'guest_type', ids: [] },
  filter_locale: { type: 'filter_locale', ids: [] },
  image: { type: 'image', ids: [] },
  tags: { type: 'tags', ids: [] },
};

export const reviewsFilters = (
  state: ReviewsFiltersState = initialState,
  action: Action,
): ReviewsFiltersState => {
  switch (action.type) {
    case REVIEWS_FILTER_SET: {
      // Only these two fields are stored; anything else on the record is left behind.
      const { ids, type } = action.reviewsFilters;
      // Overwriting a held key keeps its place: after a change `image` is still fourth.
      return { ...state, [type]: { ids, type } };
    }
    case REVIEWS_FILTER_CLEAR:
      return initialState;
    default:
      return state;
  }
};

/*
 * Keeps the latest review translation together with a marker for the review being translated. The
 * translation arrives by an action that the `reviewTranslations` state takes as well; the marker
 * is kept only here.
 */
import { REVIEW_TRANSLATIONS_FINISHED_SET, REVIEW_TRANSLATIONS_SET } from '../actionTypes';
import type { Review, TranslationsLoading } from '../model/reviews';
import { initialReviewTranslations, type ReviewTranslationsState } from './reviewTranslations';

interface NewReviewTranslationsState extends ReviewTranslationsState {
  translationsLoading: TranslationsLoading;
}

type Action =
  | { type: typeof REVIEW_TRANSLATIONS_SET; results: Partial<Review> }
  | { type: typeof REVIEW_TRANSLATIONS_FINISHED_SET; translationsLoading: TranslationsLoading };

const initialState: NewReviewTranslationsState = {
  ...initialReviewTranslations,
  translationsLoading: { partnerReviewId: '', isLoading: false },
};

export const newReviewTranslations = (
  state: NewReviewTranslationsState = initialState,
  action: Action,
): NewReviewTranslationsState => {
  switch (action.type) {
    case REVIEW_TRANSLATIONS_SET:
      // Replaces the translation held before and leaves the marker alone, so loading must be ended
      // by its own action.
      return { ...state, results: action.results };
    case REVIEW_TRANSLATIONS_FINISHED_SET:
      // Despite the action's name this also starts loading, with `isLoading` true. There is one
      // marker, so a second review's replaces the first's.
      return { ...state, translationsLoading: action.translationsLoading };
    default:
      return state;
  }
};

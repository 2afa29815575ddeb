/*
 * Builds the actions for reviews and their filters, and for three kinds of translation: of
 * reviews, of the description and of the hotel's policy. Reviews can come in portions: one action
 * sets them, one appends more, and one tells whether the end is reached. Each kind of translation
 * has its own results and progress actions, and the description and the policy have error actions
 * too.
 */
import {
  DESCRIPTION_TRANSLATION_ERROR_SET,
  DESCRIPTION_TRANSLATION_FINISHED_SET,
  DESCRIPTION_TRANSLATION_RESULT_CLEAR,
  DESCRIPTION_TRANSLATION_SET,
  HOTEL_POLICY_TRANSLATION_CLEAN,
  HOTEL_POLICY_TRANSLATION_ERROR_CLEAN,
  HOTEL_POLICY_TRANSLATION_ERROR_SET,
  HOTEL_POLICY_TRANSLATION_FINISHED_SET,
  HOTEL_POLICY_TRANSLATION_SET,
  REVIEW_LIKE_SET,
  REVIEW_TRANSLATIONS_FINISHED_SET,
  REVIEW_TRANSLATIONS_SET,
  REVIEWS_APPEND,
  REVIEWS_END_REACHED_SET,
  REVIEWS_FILTER_CLEAR,
  REVIEWS_FILTER_SET,
  REVIEWS_SET,
} from '../actionTypes';
import type {
  AppliedReviewFilter,
  DescriptionTranslation,
  PolicyTranslation,
  Review,
  ReviewsResults,
  TranslationsLoading,
} from '../model/reviews';

export const setReviews = (results: ReviewsResults) => ({ type: REVIEWS_SET, results });
/**
 * The key is `newResults`, not `results` as in setReviews.
 */
export const appendReviews = (newResults: ReviewsResults) => ({ type: REVIEWS_APPEND, newResults });
export const setReviewsEndReached = (reviewsEndReached: boolean) => ({
  type: REVIEWS_END_REACHED_SET,
  reviewsEndReached,
});
/**
 * `num` is passed on as given, number or string. Convert it before any arithmetic: '1' + 1 gives
 * '11', not 2.
 */
export const setReviewLike = (num: number | string, reviewId: string) => ({
  type: REVIEW_LIKE_SET,
  num,
  reviewId,
});

export const setReviewsFilters = (reviewsFilters: AppliedReviewFilter) => ({
  type: REVIEWS_FILTER_SET,
  reviewsFilters,
});
export const clearReviewsFilters = () => ({ type: REVIEWS_FILTER_CLEAR });

/**
 * A Partial<Review>, so whoever handles the action can't count on a given field being there.
 */
export const setReviewTranslations = (results: Partial<Review>) => ({
  type: REVIEW_TRANSLATIONS_SET,
  results,
});
/** The same action: a translation reaches the details page and the reviews screen alike. */
export const setNewReviewTranslations = setReviewTranslations;
/**
 * Carries a TranslationsLoading, where the description and the policy report their progress with a
 * boolean.
 */
export const setNewReviewTranslationsLoading = (translationsLoading: TranslationsLoading) => ({
  type: REVIEW_TRANSLATIONS_FINISHED_SET,
  translationsLoading,
});

export const setDescriptionTranslation = (translationResult: DescriptionTranslation) => ({
  type: DESCRIPTION_TRANSLATION_SET,
  translationResult,
});
/**
 * The key is `finishLoading` here but `finishedLoading` for the policy. Reading the wrong one
 * gives undefined, which is falsy and so looks like loading that hasn't finished.
 */
export const setDescriptionTranslationFinishedLoading = (finishLoading: boolean) => ({
  type: DESCRIPTION_TRANSLATION_FINISHED_SET,
  finishLoading,
});
export const setDescriptionTranslationError = (errorMessage: string) => ({
  type: DESCRIPTION_TRANSLATION_ERROR_SET,
  errorMessage,
});
/**
 * The description has this one clearing action, while the policy has one for its results and
 * another for its error.
 */
export const clearDescriptionTranslation = () => ({ type: DESCRIPTION_TRANSLATION_RESULT_CLEAR });

export const setHotelPolicyTranslation = (results: PolicyTranslation) => ({
  type: HOTEL_POLICY_TRANSLATION_SET,
  results,
});
export const cleanHotelPolicyTranslation = () => ({ type: HOTEL_POLICY_TRANSLATION_CLEAN });
export const setHotelPolicyTranslationFinishedLoading = (finishedLoading: boolean) => ({
  type: HOTEL_POLICY_TRANSLATION_FINISHED_SET,
  finishedLoading,
});
export const setHotelPolicyTranslationError = (errorMessage: string) => ({
  type: HOTEL_POLICY_TRANSLATION_ERROR_SET,
  errorMessage,
});
export const cleanHotelPolicyTranslationError = () => ({ type: HOTEL_POLICY_TRANSLATION_ERROR_CLEAN });

/*
 * Builds the actions for three hotel lists: similar hotels, general recommendations and guest
 * recommendations. Each has the same five creators (set, finished flag, clear, set error, clear
 * error) over action types of its own, so the lists can load, fail and be emptied independently.
 * The payload keys are the same throughout, so a reducer tells the lists apart by type alone.
 */
import {
  RECOMMEND_GENERAL_HOTELS_CLEAR,
  RECOMMEND_GENERAL_HOTELS_ERROR_CLEAR,
  RECOMMEND_GENERAL_HOTELS_ERROR_SET,
  RECOMMEND_GENERAL_HOTELS_FINISHED_SET,
  RECOMMEND_GENERAL_HOTELS_SET,
  RECOMMEND_GUEST_HOTELS_CLEAR,
  RECOMMEND_GUEST_HOTELS_ERROR_CLEAR,
  RECOMMEND_GUEST_HOTELS_ERROR_SET,
  RECOMMEND_GUEST_HOTELS_FINISHED_SET,
  RECOMMEND_GUEST_HOTELS_SET,
  SIMILAR_HOTELS_CLEAR,
  SIMILAR_HOTELS_ERROR_CLEAR,
  SIMILAR_HOTELS_ERROR_SET,
  SIMILAR_HOTELS_FINISHED_SET,
  SIMILAR_HOTELS_SET,
} from '../actionTypes';
import type { RecommendationsReply, SimilarHotel } from '../model/recommendations';

/**
 * Takes a bare array of hotels, whereas the two recommendation setters take a RecommendationsReply
 * under the same key `data`.
 */
export const setSimilarHotels = (data: SimilarHotel[]) => ({ type: SIMILAR_HOTELS_SET, data });
export const setSimilarHotelsFinishedLoading = (finishedLoading: boolean) => ({
  type: SIMILAR_HOTELS_FINISHED_SET,
  finishedLoading,
});
/**
 * The error message isn't covered by this type's name; clearSimilarHotelsError exists for that.
 */
export const clearSimilarHotels = () => ({ type: SIMILAR_HOTELS_CLEAR });
export const setSimilarHotelsError = (errorMessage: string) => ({
  type: SIMILAR_HOTELS_ERROR_SET,
  errorMessage,
});
export const clearSimilarHotelsError = () => ({ type: SIMILAR_HOTELS_ERROR_CLEAR });

export const setRecommendGeneralHotels = (data: RecommendationsReply) => ({
  type: RECOMMEND_GENERAL_HOTELS_SET,
  data,
});
export const setRecommendGeneralHotelsFinishedLoading = (finishedLoading: boolean) => ({
  type: RECOMMEND_GENERAL_HOTELS_FINISHED_SET,
  finishedLoading,
});
export const clearRecommendGeneralHotels = () => ({ type: RECOMMEND_GENERAL_HOTELS_CLEAR });
export const setRecommendGeneralHotelsError = (errorMessage: string) => ({
  type: RECOMMEND_GENERAL_HOTELS_ERROR_SET,
  errorMessage,
});
export const clearRecommendGeneralHotelsError = () => ({ type: RECOMMEND_GENERAL_HOTELS_ERROR_CLEAR });

/**
 * Has the same payload type as the general list, so the type checker won't notice a reply handed
 * to the wrong one of the two.
 */
export const setRecommendGuestHotels = (data: RecommendationsReply) => ({
  type: RECOMMEND_GUEST_HOTELS_SET,
  data,
});
export const setRecommendGuestHotelsFinishedLoading = (finishedLoading: boolean) => ({
  type: RECOMMEND_GUEST_HOTELS_FINISHED_SET,
  finishedLoading,
});
export const clearRecommendGuestHotels = () => ({ type: RECOMMEND_GUEST_HOTELS_CLEAR });
export const setRecommendGuestHotelsError = (errorMessage: string) => ({
  type: RECOMMEND_GUEST_HOTELS_ERROR_SET,
  errorMessage,
});
export const clearRecommendGuestHotelsError = () => ({ type: RECOMMEND_GUEST_HOTELS_ERROR_CLEAR });

/*
 * Holds the latest translated review, filled by a single action through the shared slice helper.
 */
import { REVIEW_TRANSLATIONS_SET } from '../actionTypes';
import type { Review } from '../model/reviews';
import { type LoadingState, loadingSlice } from '../slice';

export interface ReviewTranslationsState extends LoadingState {
  /** One review in the traveller's language; an empty record after a failure. */
  results: Partial<Review>;
}

/**
 * The blank fields let nested values such as `review.images` be read before a first translation.
 * An empty record has none of them, so readers must allow for missing fields.
 */
export const initialReviewTranslations: ReviewTranslationsState = {
  error: false,
  results: {
    hotelId: '',
    userIcon: '',
    userIconColor: '',
    countryImage: '',
    countryName: '',
    partner: '',
    userLocation: '',
    userType: '',
    checkinDate: '',
    checkinDateDesc: '',
    partnerLogo: '',
    tripType: '',
    locale: '',
    reviewId: '',
    link: '',
    partnerReviewId: '',
    scoreDesc: '',
    totalRating: 5,
    rating: 0,
    formatRating: '0.0',
    isShowMachineTranslation: false,
    isNeedMachineTranslation: false,
    review: { text: '', title: '', commentDateDesc: '', commentDate: '', images: [] },
  },
};

/**
 * No failure action is listed, so the empty record after a failure has to come through this same
 * action.
 */
export const reviewTranslations = loadingSlice(initialReviewTranslations, {
  data: { type: REVIEW_TRANSLATIONS_SET, payload: 'results', field: 'results' },
});

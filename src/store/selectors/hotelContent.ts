/*
 * Reads hotel texts, times, reviews and pictures out of the store for display. The plain selectors
 * go through `hotelOf`, which puts a shared empty hotel in place of a missing one, so they need no
 * check of their own. The gallery selectors build new arrays and are therefore made with
 * `createSelector` from the plain ones, which keeps a result stable while its inputs are.
 */
import { GALLERY_FILTER_ALL } from '../constants';
import { createSelector } from '../createSelector';
import type { ConfidenceMessage, GalleryCategory, GalleryImage, HotelContent } from '../model/hotel';
import type { RootState } from '../rootReducer';

// Shared, so that "nothing there" is the same value at every call and no reader redraws for it.
const NO_HOTEL: HotelContent = {};
const NO_REVIEWS: ConfidenceMessage[] = [];
const NO_IMAGES: GalleryImage[] = [];
const NO_CATEGORIES: GalleryCategory[] = [];

/** Slices come as another screen or the host handed them over: any part may be missing. */
const hotelOf = (state: RootState): HotelContent => state.hotelStatic?.hotel ?? NO_HOTEL;

export const getFinishedHotelInfo = (state: RootState) => state.hotelStatic?.finishedLoading ?? false;
export const getHotelName = (state: RootState) => hotelOf(state).general?.name;
export const getHotelStars = (state: RootState) => hotelOf(state).general?.stars;
/**
 * An empty logo text passes through as it is, because `??` replaces just null and undefined;
 * `selectPartnerLogo` falls back on empty text itself.
 */
export const getDBookBrandedPartnerLogo = (state: RootState) => hotelOf(state).general?.brandLogo ?? null;
export const getHotelAddress = (state: RootState) => hotelOf(state).location?.address;
export const getShortHotelAddress = (state: RootState) => hotelOf(state).location?.shortAddress;
export const getHotelCoordinates = (state: RootState) => hotelOf(state).location?.coordinates;
export const getCheckInTime = (state: RootState) => hotelOf(state).goodToKnow?.checkinTime?.time;
export const getCheckOutTime = (state: RootState) => hotelOf(state).goodToKnow?.checkoutTime?.time;
export const getLoyalty = (state: RootState) => hotelOf(state).loyalty;
export const getHighScoreReviews = (state: RootState) =>
  hotelOf(state).reviewRatingSummary?.highScoreReviews ?? NO_REVIEWS;

/** The id of the request that brought the hotel's prices. */
export const getRequestId = (state: RootState) => state.hotelPrices?.prices?.requestId;

// The gallery

export const getHotelImagesGallery = (state: RootState) => hotelOf(state).gallery?.images ?? NO_IMAGES;
export const getImageCategories = (state: RootState) => hotelOf(state).gallery?.categories ?? NO_CATEGORIES;
export const getSelectedImageCategory = (state: RootState) =>
  state.selectedGalleryCategory ?? GALLERY_FILTER_ALL;

/**
 * Copies the categories instead of marking the stored ones. A chosen name that the hotel lacks
 * leaves them all unselected.
 */
export const getImageCategoriesWithSelection = createSelector(
  [getSelectedImageCategory, getImageCategories],
  (selected, categories) =>
    categories.map(category => ({ ...category, isSelected: category.name === selected })),
);

export const getHotelDetailsImageGallery = createSelector([getHotelImagesGallery], images =>
  images.map(image => image.dynamic),
);

/**
 * The default fills in an undefined `uri`, so readers get a text even for pictures that came
 * without one.
 */
export const getHotelDetailsOverallImageGallery = createSelector([getHotelImagesGallery], images =>
  images.map(({ category, dynamic, uri = '' }) => ({ category, dynamic, uri })),
);

/**
 * With 'Pool' chosen, pictures of the categories Pool, Rooms, Pool give the first and the third,
 * in stored order.
 */
export const getHotelDetailsImageGalleryByCategory = createSelector(
  [getHotelImagesGallery, getSelectedImageCategory],
  (images, selected) =>
    images
      .filter(image => selected === GALLERY_FILTER_ALL || image.category === selected)
      .map(image => image.dynamic),
);

/**
 * Ignores the chosen category, so the picture stays the same while the traveller filters the
 * gallery.
 */
export const getFirstHotelImage = (state: RootState) => getHotelDetailsImageGallery(state)[0] ?? null;

/*
 * Reads the booked hotel's images from the booking details and reduces them to their address
 * templates.
 */
import { createSelector } from '../createSelector';
import type { BookedHotel } from '../model/bookingDetails';
import type { RootState } from '../rootReducer';

/**
 * Shared, so that the gallery isn't computed anew while there are no images.
 */
const NO_IMAGES: BookedHotel['images'] = [];

export const getHotelBookingImagesGallery = (state: RootState) =>
  state.bookingDetailV2?.data?.hotelInfo?.images ?? NO_IMAGES;

/** Address templates. */
export const getBookingDetailImageGallery = createSelector([getHotelBookingImagesGallery], images =>
  images.map(image => image.dynamic),
);

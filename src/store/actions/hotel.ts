/*
 * Builds the actions for one hotel's content, for the scrolling view and its anchors, and for a
 * reply about several hotels. The single hotel and the group have separate error actions, so a
 * failure of one is reported and cleared apart from the other.
 */
import {
  HOTEL_ERROR_CLEAR,
  HOTEL_ERROR_SET,
  HOTEL_SCROLL_ANCHOR_SET,
  HOTEL_SCROLL_ANCHORS_CLEAR,
  HOTEL_SCROLL_REF_SET,
  HOTEL_SET,
  MULTI_HOTELS_CLEAR,
  MULTI_HOTELS_ERROR_CLEAR,
  MULTI_HOTELS_ERROR_SET,
  MULTI_HOTELS_SET,
} from '../actionTypes';
import type { HotelContent } from '../model/hotel';
import type { ScrollAnchors, ScrollingView } from '../slices/hotelStatic';
import type { MultiHotelsReply } from '../slices/multiHotels';

export const setHotel = (hotel: HotelContent) => ({ type: HOTEL_SET, hotel });
export const setHotelError = (errorMessage: string) => ({ type: HOTEL_ERROR_SET, errorMessage });
export const clearHotelError = () => ({ type: HOTEL_ERROR_CLEAR });

/**
 * Accepts null, which is what React hands a ref callback when its view unmounts.
 */
export const setHotelScrollRef = (ref: ScrollingView | null) => ({ type: HOTEL_SCROLL_REF_SET, ref });
/** Adds to the anchors already there. */
export const setHotelScrollAnchor = (anchor: ScrollAnchors) => ({ type: HOTEL_SCROLL_ANCHOR_SET, anchor });
/** Forgets the scrolling view too. */
export const clearHotelScrollAnchors = () => ({ type: HOTEL_SCROLL_ANCHORS_CLEAR });

export const setMultiHotels = (result: MultiHotelsReply) => ({ type: MULTI_HOTELS_SET, result });
export const setMultiHotelsError = (errorMessage: string) => ({ type: MULTI_HOTELS_ERROR_SET, errorMessage });
export const clearMultiHotelsError = () => ({ type: MULTI_HOTELS_ERROR_CLEAR });
/**
 * Has a type of its own beside clearMultiHotelsError, so a reducer can tell clearing the hotels
 * from clearing the message.
 */
export const clearMultiHotels = () => ({ type: MULTI_HOTELS_CLEAR });

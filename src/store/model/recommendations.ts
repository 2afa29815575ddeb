import type { Coordinates } from './hotel';
import type { HotelCardCoupon, HotelCardCug, ReviewSummary } from './search';

/** A hotel on a recommendation card. */
export interface RecommendedHotel {
  hotelId: string;
  name: string;
  /** Address template holding "WxH" for the wanted size. */
  heroImage?: string;
  stars?: number;
  distance?: string;
  reviewSummary?: RecommendedHotelReviews;
  price?: string;
  /** "total": `price` is for the whole stay. */
  priceType?: string;
  rawPrice?: number;
  cug?: HotelCardCug;
  coupon?: HotelCardCoupon;
  cheapestOfferPartnerName?: string;
  guestReviewCount?: string;
}

export interface RecommendedHotelReviews extends ReviewSummary {
  positiveCount?: number;
}

/** Recommendations by a general criterion ("popular", "highest", "recommend", "booked"). */
export interface GeneralHotels {
  generalHotelsList?: Record<string, GeneralHotelsGroup>;
  /** The criteria, preferred first. */
  displayGeneralTypeSort?: string[];
  discoverMoreText?: string;
  generalType?: string;
  /** The carousel stands after this result. */
  position?: number;
}

export interface GeneralHotelsGroup {
  hotels?: RecommendedHotel[];
  hotelsTitle?: string;
}

/** Recommendations by kind of guest. */
export interface GuestHotels {
  guestHotelsTitle?: string;
  guestHotelsTabs?: { type: string; title: string; selected: boolean }[];
  guestHotelsList?: { type: string; hotels: RecommendedHotel[] }[];
  /** The kind of guest that the traveller seems to be. */
  guessedGuest?: string;
  position?: number;
}

/** A hotel like the one on show, or near it. */
export interface SimilarHotel {
  hotelId: string;
  name: string;
  stars?: number;
  heroImage?: string;
  distance?: string;
  distanceFromHotel?: string;
  coordinate?: Coordinates;
  /** Missing or empty without an offer. */
  price?: string;
  cug?: HotelCardCug;
  coupon?: HotelCardCoupon;
  cheapestOfferPartnerName?: string;
  rating?: ReviewSummary;
}

/** One endpoint answers both kinds; a reply may lack either. */
export interface RecommendationsReply {
  generalHotels?: GeneralHotels;
  guestHotels?: GuestHotels;
}

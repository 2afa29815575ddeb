import type { CovidFilter, FilterFacet } from './filters';
import type { Coordinates } from './hotel';
import type { MapPoi, PoiFilter } from './poi';

/** A part of the map: its centre and its spans, in degrees. */
export interface MapRegion extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** The search of the results screen. Days are "YYYY-MM-DD". */
export interface SearchParameters {
  /** The place searched, in digits. */
  entityId?: string | null;
  entityName?: string | null;
  /** What the search box shows. */
  searchText?: string | null;
  checkin?: string;
  checkout?: string;
  adults?: number;
  rooms?: number;
  /** Ages joined by commas; empty without children. */
  childrenAges?: string;
  /** Set for a search around the device. */
  latitude?: number | null;
  longitude?: number | null;
  /** Set when the place comes from the recent searches; equals its entity id. */
  placeId?: string | null;
  /** Nobody reads it, but the host keeps it with its recent searches. */
  target?: 0 | null;
  /** Where the traveller came from, such as "combined_search". */
  trafficSource?: string;
  /** Discount campaign; kept for the traffic sources of campaigns only. */
  campaignId?: string;
  /** One visit of the screen. */
  impressionId?: string;
  /** Hotels that the back end is asked to put first. */
  upsortHotels?: string | null;
  /** Centre of a search made on the map. */
  mapCenter?: MapRegion | null;
  sorting?: string;
  sortingVersion?: string;
  /** Filters to start with, as JSON text. */
  prefilters?: string;
  /** Id of a campaign's preset filters and sort. */
  bucket?: string;
}

export type SearchProgress = 'NOT_STARTED' | 'PENDING' | 'COMPLETED';

/** The back end is searching, or about to: it has to be asked again. */
export const isUnderWay = (progress: SearchProgress | undefined) =>
  progress === 'PENDING' || progress === 'NOT_STARTED';

export interface SearchStatus {
  status: SearchProgress;
  firstPageStatus: SearchProgress;
  /** 0 to 100. */
  completionPercentage: number;
  searchId: string;
}

export interface ReviewSummary {
  /** The score; without it there is no rating. */
  value?: number | string;
  formatValue?: string;
  count?: number;
  formatCount?: string;
  /** The score in words. */
  description?: string;
  /** The score is Tripadvisor's and must be shown with its logo. */
  taImage?: boolean;
  /** Only for the card that the host draws. */
  confidenceBadge?: unknown;
}

/** A price for members of a closed user group. */
export interface HotelCardCug {
  type?: string;
  /** In upper case, the deal's name in analytics events. */
  rawType?: string;
  discount?: string;
  /** Describes the deal on its badge. */
  cugWithoutLabel?: string;
  rawDiscountPercentage?: number;
  priceWithoutDiscount?: string;
}

export interface HotelCardCoupon {
  /** One of `DISCOUNT_TYPE`. */
  discountType?: number;
  discountPercentage?: number;
  priceWithoutCoupon?: string;
  expirationDateTime?: string;
}

export interface HotelRateFeature {
  key: string;
  text: string;
  /** Name of a kit colour, or one for each appearance. */
  color?: string | { light: string; dark: string };
}

/** How an offer is booked: here, at the partner with our card form, or on the partner's own site. */
export type OfferType = 'dbook' | 'qvr' | 'pbook' | 'meta';

/** One hotel of a search. Texts arrive worded for the traveller's locale. */
export interface SearchResultHotel {
  /** Digits. */
  hotelId: string;
  name: string;
  stars?: number;
  /** Longitude first. */
  coordinates?: [longitude: number, latitude: number];
  /** From the searched place. */
  distance?: string;
  /** From the chosen point of interest. */
  relevantPoiDistance?: string;
  /** Address templates holding "WxH" for the wanted size. */
  images?: string[];
  /** For the cards on the map; the second stands in for the first. */
  hotelImage?: string;
  heroImage?: string;
  /** Empty or absent: no price yet, or none at all. */
  price?: string;
  rawPrice?: number;
  cheapestOffer?: OfferType;
  cheapestOfferPartnerId?: string;
  cheapestOfferPartnerName?: string;
  cheapestOfferRateId?: string;
  offerTypes?: OfferType | 'dbookAndMeta';
  reviewSummary?: ReviewSummary;
  cug?: HotelCardCug;
  coupon?: HotelCardCoupon;
  rateFeatures?: HotelRateFeature[];
  /** Only for the card that the host draws. */
  taxPolicy?: unknown;
  /** Put first on request, and framed. */
  isUpSorted?: boolean;
}

/** A place: the one searched, or one that it lies in. */
export interface SearchEntity {
  entity_id?: string;
  /** Capitalised, such as "City", "Hotel" or "Nation". */
  entity_type?: string;
  /** "Hotel" for every kind of lodging. */
  mapping_entity_type?: string;
  /** "POI" for a point of interest. */
  levelOfEntityType?: string;
  name?: string;
  official_center?: { coordinates: number[] };
  centroid?: { coordinates: number[] };
}

export interface SortOption {
  /** The sort key, such as "-relevance". */
  type: string;
  optionName: string;
}

/** The corners of the searched area. */
export interface MapBoundary {
  n_e_lat: number;
  n_e_lng: number;
  s_w_lat: number;
  s_w_lng: number;
}

/** The deals among the results, reported when a search has finished. */
export interface DiscountAnalysis {
  hasCugDeal?: boolean;
  cugHotels?: (number | string)[];
  cugRanks?: number[];
  cugAmounts?: number[];
  couponType?: number | string;
  discountPercentage?: number;
  couponHotels?: number[];
  couponRanks?: number[];
  couponAmounts?: number[];
}

/** The reply to a search. */
export interface SearchResultsResponse {
  searchStatus: SearchStatus;
  /** The page asked for, in display order. */
  hotels?: SearchResultHotel[];
  /** The hotel itself when the traveller searched for one. */
  hotelPivot?: SearchResultHotel | null;
  entity?: SearchEntity;
  /** The places that the searched one lies in. */
  location?: SearchEntity[];
  searchByCurrentLocation?: boolean;
  filters?: FilterFacet[];
  sortOptions?: SortOption[];
  poiFilter?: PoiFilter;
  covidFilter?: CovidFilter;
  correlationId?: string;
  requestId?: string;
  /** Without and with the applied filters. */
  totalHotels?: number;
  totalHotelsFiltered?: number;
  medianMinPrice?: number | null;
  resultsSummary?: string;
  /** What the prices include. */
  pricePolicy?: string | null;
  /** Says behind a price what it is for. */
  nightsForPrice?: string;
  warningCrisis?: { title: string; content: string };
  showCrimeaWarning?: boolean;
  /** Names of the partners being searched. */
  partners?: string[];
  discountAnalysis?: DiscountAnalysis;
  closedUserGroupDeals?: unknown[];
  /** Place in the list of the first hotel that lies outside the searched place. */
  outBoundIndex?: number | null;
  /** Empty for a place without hotels. */
  mapBoundary?: Partial<MapBoundary>;
  hotelsCoordinates?: Coordinates[];
  hotelsRegion?: MapRegion | null;
  pois?: MapPoi[];
  /** Where the inserts stand among the hotels, and how many hotels they need; 0 for no insert. */
  QUICKFILTER_OFFSET?: number;
  QUICKFILTER_MIN_RESULTS?: number;
  POICARD_OFFSET?: number;
  POICARD_MIN_RESULTS?: number;
}

/** The results that the store holds: a reply, or nothing or only the entity while a search is starting. */
export type SearchResults = Partial<SearchResultsResponse>;

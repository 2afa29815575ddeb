import type * as pages from '@/platform/screenKeys';
import type { AppliedFilter, FilterFacet } from '@/store/model/filters';
import type { AmenityGroup, HotelPolicies, ReviewRatingSummary } from '@/store/model/hotel';
import type { ReviewsResults } from '@/store/model/reviews';
import type { SearchEntity, SearchParameters } from '@/store/model/search';
import type { PrevState } from '@/store/rootReducer';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { QueryParameters } from '@/store/slices/queryParameters';

/** Added by the host to the properties of every page. */
export interface HostProperties {
  /** The page name, and which of its openings this is. */
  moduleName?: string;
  moduleUUID?: string;
}

/** What a link says about a search, in the keys of links that are out in the world. */
export interface ResultsLink {
  placeid?: string;
  placename?: string;
  checkindate?: string;
  checkoutdate?: string;
  guests?: string;
  rooms?: string;
  source?: string;
  upsort_hotels?: string;
  campaign_id?: string;
  filters?: string;
  preFilters?: string | null;
}

/** How the host opens the results: with a search of its own, or with the values of a link. */
export interface ResultsOpening extends ResultsLink {
  searchParameters?: SearchParameters | null;
  discountsEnabled?: boolean;
}

/**
 * How far the hotel details were scrolled when they opened a page of theirs. "View best deals" on that page
 * scrolls them to their rates, counted from here.
 */
export interface FromHotelDetails {
  HDScrollPosition: number;
}

/** What a list knew of the hotel that was pressed. */
export interface HotelOnList {
  /** A number without currency. */
  dayViewPrice?: number;
  dayViewCheapestOfferPartnerId?: string | null;
  /** Its distance, in words. */
  locationText?: string;
}

export interface HotelDetailsNavigation {
  prevState: PrevState & HotelOnList;
}

/** What a link says about one hotel. The keys in lower case win over their twins. */
export interface HotelDetailsLink {
  hotelid?: string;
  hotelId?: string;
  checkindate?: string;
  checkinDate?: string;
  checkoutdate?: string;
  checkoutDate?: string;
  guests?: string;
  rooms?: string;
  childrenAges?: string;
  /** As iOS writes it into the links that it shares. */
  childrenages?: string;
  entityId?: string;
  pricerepresentation?: string;
  priceRepresentation?: string;
  trafficSource?: string;
  impressionId?: string;
  dayViewPrice?: number;
  dayViewCheapestOfferRateId?: string;
  searchId?: string;
  gatewayServedBy?: GatewayServedBy;
  openedFromHotelsDayView?: boolean;
  /** In milliseconds. */
  navigationStartTimestamp?: number;
}

/** How the details are opened: by a page of the app, by a link, or by the host with both. */
export type HotelDetailsOpening = Partial<HotelDetailsNavigation> & HotelDetailsLink;

export interface HotelRatesNavigation {
  seeRates: boolean;
}

export interface GalleryNavigation {
  /** The opener's page name, part of the gallery's event names. */
  analyticsScreen: string;
  imageSource: 'hotelDetails' | 'hotelRoomMapping' | 'hotelReviews' | 'bookingDetails';
  initialRenderIndex?: number;
  /** Addresses of room and review pictures; the other pictures are in the store. */
  images?: string[];
  itemIndex?: number;
  navigationStartTimestamp?: number;
}

export interface HotelReviewsNavigation {
  hotelReviews: ReviewsResults;
  reviewRatingSummary?: ReviewRatingSummary;
}

export interface HotelPoliciesNavigation {
  hotelPolicies: HotelPolicies;
}

export interface HotelAmenitiesNavigation {
  amenities: AmenityGroup[];
}

export interface NearbyMapNavigation {
  /** The tab to open. */
  type?: string;
  /** The place to start with; empty for none. */
  selectedMarkerId?: string;
  latitude?: number;
  longitude?: number;
  sortType?: string;
}

export interface TaxiHelperNavigation {
  hotelId: string;
}

export interface MapPlusNavigation {
  searchParameters: SearchParameters;
  filters: Record<string, AppliedFilter>;
  PriceOption: 'totalprice';
  filtersSortOption: string;
}

export interface HotelsBrowsedNavigation {
  appliedFilters: Record<string, AppliedFilter>;
  gatewayServedBy: GatewayServedBy;
  searchParameters: SearchParameters & { priceRepresentation?: string };
  searchId: string;
  availableFilters: FilterFacet[];
  selectedSortType: string;
  /** An empty record when no city is searched. */
  searchingCityInfo: SearchEntity;
}

export interface BookingDetailEmailNavigation {
  title: string;
  content: string;
  recipientEmail: string;
  isShowCompanyName: boolean;
  companyName?: string;
  websiteId: string;
  orderID: string;
  market: string;
  locale: string;
  currency: string;
  emailType: string;
}

export interface WebViewNavigation {
  url: string;
  /** Fills in the partner's form. */
  identity?: { firstName?: string; lastName?: string; email?: string };
  partnerId?: string;
}

export interface HotelShareNavigation extends QueryParameters {
  navigationStartTimestamp: number;
}

export interface BookingIds {
  quorvelBookingId: string;
}

export interface HotelBookingDetailNavigation {
  hotelIds: BookingIds;
  prevState?: PrevState;
}

export interface BookingDetailEntryNavigation {
  bookingId: string;
  bookingType: string;
  source: string;
}

/**
 * What each page is opened with, by the page's name. Whoever opens a page, the page itself and the table of
 * screens all read it here. The host adds `HostProperties`.
 */
export interface PageProperties {
  [pages.hotelDayViewPageKey]: ResultsOpening;
  [pages.hotelDetailsPageKey]: HotelDetailsOpening;
  [pages.hotelRatesPageKey]: HotelRatesNavigation & FromHotelDetails;
  [pages.checkoutPageKey]: null;
  [pages.hotelMapplusKey]: Partial<MapPlusNavigation>;
  [pages.galleryPageKey]: GalleryNavigation;
  [pages.newHotelReviewsPageKey]: HotelReviewsNavigation & FromHotelDetails;
  [pages.hotelBookingDetailPageKey]: HotelBookingDetailNavigation;
  [pages.hotelsBrowsedKey]: HotelsBrowsedNavigation;
  [pages.hotelPoliciesPageKey]: HotelPoliciesNavigation & FromHotelDetails;
  [pages.webViewPageKey]: WebViewNavigation;
  [pages.hotelAmenitiesPageKey]: HotelAmenitiesNavigation & FromHotelDetails;
  [pages.hotelBookingDetailEmailKey]: BookingDetailEmailNavigation;
  [pages.hotelTaxiHelperKey]: TaxiHelperNavigation;
  [pages.nearbyMapPlusPageKey]: NearbyMapNavigation & FromHotelDetails;
  [pages.bookingConfirmationPageKey]: { disablePanGesture: true };
  [pages.similarHotelsPageKey]: HotelDetailsOpening;
  [pages.hotelRecommendPageKey]: HotelDetailsOpening;
}

export type PageName = keyof PageProperties;

/*
 * Gathers the requests and replies of the separate endpoint groups into one contract for the code
 * that loads data. It consists of types alone, so importing it costs nothing at run time and ties
 * the caller to no implementation. Ordinary calls promise an `Answer`, which is the data together
 * with the response headers; submitting a booking and forwarding its 3DS result promise a
 * BookingReply. The traveller's id and context, which the endpoint functions for search and view
 * history take as parameters, don't appear here.
 */
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { BookingDetails } from '@/store/model/bookingDetails';
import type { PriceBucket } from '@/store/model/calendar';
import type { CheckoutInfo } from '@/store/model/checkout';
import type { HotelContent } from '@/store/model/hotel';
import type { LocatedPlace, NearbyPlaces } from '@/store/model/poi';
import type { PrecheckPrices, Prices } from '@/store/model/prices';
import type { RecommendationsReply, SimilarHotel } from '@/store/model/recommendations';
import type { PolicyTranslation, Review, ReviewsResults } from '@/store/model/reviews';
import type { SearchResultsResponse } from '@/store/model/search';
import type { ViewHistoryReply } from '@/store/model/viewHistory';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { MultiHotelsReply } from '@/store/slices/multiHotels';
import type { TaxiHelperResults } from '@/store/slices/taxiHelper';
import type { BookingIdReply, BookingReply } from './endpoints/booking';
import type {
  BookingDetailsRequest,
  BookingEmailReply,
  BookingEmailRequest,
  CancelBookingReply,
  CancelBookingRequest,
  RefundStatusReply,
  RefundStatusRequest,
} from './endpoints/bookingManagement';
import type {
  CheckoutEmailReply,
  CheckoutEmailRequest,
  CheckoutQuery,
  ContactPhoneNumberRequest,
} from './endpoints/checkout';
import type { Culture } from './endpoints/culture';
import type {
  HotelRequest,
  MultiHotelsRequest,
  NearbyMapRequest,
  PrecheckRequest,
  PricesRequest,
  SimilarHotelsRequest,
  TaxiHelperRequest,
} from './endpoints/hotel';
import type {
  CardCreateReply,
  CardCreateRequest,
  InitialUnifiedPaymentReply,
  InitialUnifiedPaymentRequest,
  NonceToTokenReply,
  NonceToTokenRequest,
  RetrieveCardReply,
  RetrieveCardRequest,
  SaveNonceRequest,
  ThreeDSPreAuthReply,
  ThreeDSPreAuthRequest,
  TokenToNonceReply,
  TokenToNonceRequest,
  UpdateCardReply,
  UpdateCardRequest,
  UpdateUnifiedPaymentRequest,
} from './endpoints/payment';
import type {
  DescriptionTranslationReply,
  DescriptionTranslationRequest,
  NewReviewTranslationRequest,
  PolicyTranslationRequest,
  ReviewLikeReply,
  ReviewLikeRequest,
  ReviewsRequest,
  ReviewTranslationRequest,
} from './endpoints/reviews';
import type {
  AutoSuggestionRequest,
  CurrentLocationRequest,
  DiscountRequest,
  HolidayReply,
  HolidayRequest,
  IndicativePricesRequest,
  RecommendHotelsRequest,
  SearchRequest,
} from './endpoints/search';
import type { DeleteViewHistoryRequest, SaveViewHistoryRequest } from './endpoints/viewHistory';
import type { CancelToken, ResponseHeaders } from './http';

/**
 * Less than the HttpResponse of the HTTP client, which also has the status and the description of
 * the request.
 */
export interface ClientResponse<Data> {
  data: Data;
  /**
   * Names are in lower case whatever the server wrote: read "x-gateway-servedby", not
   * "X-Gateway-ServedBy". A header that didn't come is undefined.
   */
  headers: ResponseHeaders;
}

/**
 * Failures have no place in this type. They arrive as a rejection, so a caller has to catch them.
 */
type Answer<Data> = Promise<ClientResponse<Data>>;

/**
 * The back end as loading actions see it: every call adds the traveller's identity by itself, and a reply
 * without data is a failure.
 */
export interface HotelsClient {
  /**
   * The cancel token and the gateway may be undefined but can't be left out, because required
   * flags follow them. The search endpoint refuses a request without both dates, or without an id
   * or a pair of coordinates.
   */
  getSearchResults(
    request: SearchRequest,
    cancelToken: CancelToken | undefined,
    gatewayServedBy: GatewayServedBy | undefined,
    couponEnabled: boolean,
    poiFilterEnabled: boolean,
    fastSearch?: boolean,
    correlationId?: string,
  ): Answer<SearchResultsResponse>;
  getMultiHotels(
    request: MultiHotelsRequest,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<MultiHotelsReply>;
  /**
   * Unlike a search, this can't do with coordinates: its endpoint rejects a request without
   * `entityId`.
   */
  getRecommendHotels(
    request: RecommendHotelsRequest,
    gatewayServedBy: GatewayServedBy | undefined,
    couponEnabled: boolean,
    poiFilterEnabled: boolean,
  ): Answer<RecommendationsReply>;
  /**
   * Written out in full because the status stands beside data and headers here, and `Answer` has
   * no room for it.
   */
  getAutoSuggestion(
    request: AutoSuggestionRequest,
    pageType: string,
  ): Promise<ClientResponse<AutoSuggestSuggestion[]> & { status: number }>;
  /**
   * To name a gateway without a search id, pass undefined in its place.
   */
  getCurrentLocation(
    request: CurrentLocationRequest,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<LocatedPlace>;
  /**
   * The reply has a `data` field of its own, so the dates are found at `data.data` of the result.
   */
  getHoliday(request: HolidayRequest): Answer<HolidayReply>;
  /**
   * The endpoint function can also take authorization headers. They aren't offered here, so
   * callers of this interface can't set them.
   */
  getIndiciativePricingForLocation(
    request: IndicativePricesRequest,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<PriceBucket>;
  createDiscount(
    request: DiscountRequest,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<object>;

  getDetailHotel(request: HotelRequest, poiFilterEnabled: boolean): Answer<HotelContent>;
  /**
   * The optional values go by position. Setting `ignoreCache` takes four arguments between it and
   * the request, with undefined for those that don't apply.
   */
  getPrices(
    request: PricesRequest,
    searchId?: string,
    cheapestRateId?: string,
    cancelToken?: CancelToken,
    gatewayServedBy?: GatewayServedBy,
    ignoreCache?: boolean,
    couponEnabled?: boolean,
    correlationId?: string,
  ): Answer<Prices>;
  /**
   * The cancel token is the third argument here but the fourth in `getPrices`, which has
   * `cheapestRateId` before it.
   */
  getPrecheck(
    request: PrecheckRequest,
    searchId?: string,
    cancelToken?: CancelToken,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<PrecheckPrices>;
  /**
   * The data is either a list or an object with a status, so check with `Array.isArray` before
   * going through it.
   */
  getSimilarHotels(
    request: SimilarHotelsRequest,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<SimilarHotel[] | { status: number }>;
  getNearbyMapInfo(request: NearbyMapRequest): Answer<NearbyPlaces>;
  getTaxiHelper(request: TaxiHelperRequest): Answer<TaxiHelperResults>;
  getDescriptionTranslation(request: DescriptionTranslationRequest): Answer<DescriptionTranslationReply>;
  getHotelPolicyTranslation(request: PolicyTranslationRequest): Answer<PolicyTranslation>;

  /**
   * The cancel token comes before the search id, the other way round than in `getPrices` and
   * `getPrecheck`. The translations of reviews follow this order too.
   */
  getReviews(
    request: ReviewsRequest,
    cancelToken?: CancelToken,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<ReviewsResults>;
  getReviewLike(request: ReviewLikeRequest): Answer<ReviewLikeReply>;
  /**
   * Any field of the review may be missing from the result, so a caller can't treat it as a
   * complete review.
   */
  getReviewTranslations(
    request: ReviewTranslationRequest,
    cancelToken?: CancelToken,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<Partial<Review>>;
  getNewReviewTranslations(
    request: NewReviewTranslationRequest,
    cancelToken?: CancelToken,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<Partial<Review>>;

  /**
   * Five texts in a row: two of them swapped still compile, so check the order at each call.
   */
  getCheckoutInfo(
    market: string,
    locale: string,
    currency: string,
    partnerId: string,
    searchId: string,
    isTest?: boolean,
    request?: CheckoutQuery,
    amount?: number,
  ): Answer<CheckoutInfo>;
  checkoutEmail(request: CheckoutEmailRequest): Answer<CheckoutEmailReply>;
  /**
   * Data of type `unknown` has to be narrowed before use; what counts here is whether the call
   * succeeds.
   */
  postContactPhoneNumber(
    request: ContactPhoneNumberRequest,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<unknown>;

  /**
   * `bffBook` can't be called without a booking id, so one has to exist before the booking is
   * submitted.
   */
  createBookId(
    market: string,
    locale: string,
    currency: string,
    searchId: string,
    userIp: string,
    source?: string,
  ): Answer<BookingIdReply>;
  /** Submits the booking and answers once its outcome is known. */
  bffBook(
    model: object,
    market: string,
    locale: string,
    currency: string,
    isTest: boolean,
    overrideVersion: string | undefined,
    searchId: string,
    userIp: string,
    closedUserGroups: (string | number)[] | undefined,
    sc3DS2Result: boolean,
    bookingId: string,
    authorization: string,
    gatewayHost?: string,
    sessionToken?: string | null,
    source?: string,
  ): Promise<BookingReply>;
  /**
   * The booking id and the authorization come right after the model, whereas `bffBook` has them
   * after the flags. As they are texts like their neighbours, the compiler won't notice arguments
   * copied over in the old order.
   */
  bffForward3dsResult(
    model: object,
    bookingId: string,
    authorization: string,
    market: string,
    locale: string,
    currency: string,
    searchId: string,
    userIp: string,
    pollingHost?: string,
    source?: string,
  ): Promise<BookingReply>;
  /**
   * A plain lookup, not a request: it returns at once without a promise, and the caller has to
   * deal with undefined.
   */
  readonly bffBookingsApi: {
    /** The host that holds the booking, by the region in its id. */
    getGatewayServedbyFromBooking(bookingId: string): string | undefined;
  };

  cardCreate(
    request: CardCreateRequest,
    gatewayServedBy?: GatewayServedBy,
    source?: string,
  ): Answer<CardCreateReply>;
  updateCard(
    request: UpdateCardRequest,
    gatewayServedBy?: GatewayServedBy,
    source?: string,
  ): Answer<UpdateCardReply>;
  retrieveCard(
    request: RetrieveCardRequest,
    gatewayServedBy?: GatewayServedBy,
    source?: string,
  ): Answer<RetrieveCardReply>;
  threeDSPreAuth(request: ThreeDSPreAuthRequest): Answer<ThreeDSPreAuthReply>;
  tokenToNonce(request: TokenToNonceRequest): Answer<TokenToNonceReply>;
  /**
   * `source` is the second argument here, but the third in the card calls above, after the
   * gateway.
   */
  nonceToToken(request: NonceToTokenRequest, source?: string): Answer<NonceToTokenReply>;
  saveNonce(request: SaveNonceRequest): Answer<unknown>;
  initialUnifiedPayment(
    request: InitialUnifiedPaymentRequest,
    gatewayServedBy?: GatewayServedBy,
  ): Answer<InitialUnifiedPaymentReply>;
  /**
   * The session token is a required argument of its own and not a field of the request, so it must
   * be at hand before an update.
   */
  updateUnifiedPayment(request: UpdateUnifiedPaymentRequest, sessionToken: string): Answer<unknown>;

  getBookingDetailsV2(request: BookingDetailsRequest): Answer<BookingDetails>;
  cancelBooking(request: CancelBookingRequest): Answer<CancelBookingReply>;
  bookingEmail(request: BookingEmailRequest): Answer<BookingEmailReply>;
  getRefundStatus(request: RefundStatusRequest): Answer<RefundStatusReply>;

  /**
   * A Culture is enough, since the access token that the endpoint needs isn't asked of the caller.
   */
  getHotelsViewHistory(request: Culture): Answer<ViewHistoryReply>;
  deleteHotelsViewHistory(request: DeleteViewHistoryRequest): Answer<ViewHistoryReply>;
  saveHotelsViewHistory(request: SaveViewHistoryRequest): Answer<ViewHistoryReply>;
}

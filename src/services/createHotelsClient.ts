/*
 * Wraps the back end's endpoints in one object, so that callers of its methods never pass the
 * traveller id, context or login state. A typical call gets those from identityManager, finds its
 * endpoint in the groups of createEndpointGroups, sends the request and hands the reply to
 * unwrapResponse. Endpoints that share a parameter order are built with the generic helpers; those
 * with an order of their own are written out in the factory. No traveller data is kept here
 * between calls, so each call works with what identityManager answers at that moment.
 */
import type { Config } from '@/platform/configuration';
import type { Review } from '@/store/model/reviews';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import { createEndpointGroups } from './endpointGroups';
import type { CheckoutQuery } from './endpoints/checkout';
import type { HotelRequest, PrecheckRequest } from './endpoints/hotel';
import type { InitialUnifiedPaymentRequest, UpdateUnifiedPaymentRequest } from './endpoints/payment';
import type { ReviewTranslationRequest } from './endpoints/reviews';
import type { AutoSuggestionRequest, IndicativePricesRequest } from './endpoints/search';
import type { CancelToken, HttpResponse } from './http';
import { identityManager } from './identityManager';
import { type ClientResponse, unwrapResponse } from './unwrapResponse';

type Reply<Data> = Promise<HttpResponse<Data>>;
type AccessToken = string | undefined;

/** How most endpoints want to hear who is calling. */
type Identity = [travellerId: string, travellerContext: string];

/**
 * Takes the id and the login state from a single getUserInfo call, so the context and isLoggedIn
 * describe the same moment. Two separate calls could straddle a login.
 */
const identify = async (): Promise<{ identity: Identity; isLoggedIn: boolean }> => {
  const { utid, isLoggedIn } = await identityManager.getUserInfo();
  // The context is the id, a semicolon, and 2 for a logged-in traveller or 1 for any other: "abc"
  // gives "abc;2" when logged in and "abc;1" when not.
  return { identity: [utid, `${utid};${isLoggedIn ? 2 : 1}`], isLoggedIn };
};

// Endpoints take the traveller's identity in different places. These helpers turn them into methods that add it. They
// get a function that looks the endpoint up, because its group is made only when it is first called.

const identified =
  <Request, More extends unknown[], Data>(
    endpoint: () => (request: Request, ...more: [...Identity, ...More]) => Reply<Data>,
  ) =>
  async (request: Request, ...more: More) => {
    const { identity } = await identify();
    // Only endpoints that start with request, id and context fit here; whatever the caller adds
    // follows in its own order. The endpoint is called apart from its group object, so it must not
    // rely on "this".
    return unwrapResponse(await endpoint()(request, ...identity, ...more));
  };

/**
 * The token is fetched first, yet it stands last in the result. withAccessToken spreads this tuple
 * straight into the endpoint's arguments, so its order matters. If either lookup rejects, the
 * request is not sent.
 */
const identifyWithToken = async (): Promise<[...Identity, AccessToken]> => {
  const accessToken = await identityManager.getAccessTokenWithAllLoggedInStatus();
  const { identity } = await identify();
  return [...identity, accessToken];
};

/**
 * For endpoints that take the token last. The finished method accepts the request alone, so an
 * endpoint that also wants a search id or a cancel token from the caller does not fit.
 */
const withAccessToken =
  <Request, Data>(
    endpoint: () => (request: Request, ...identity: [...Identity, accessToken: AccessToken]) => Reply<Data>,
  ) =>
  async (request: Request) =>
    unwrapResponse(await endpoint()(request, ...(await identifyWithToken())));

const withAccessTokenFirst =
  <Request, Data>(
    endpoint: () => (request: Request, accessToken: AccessToken, ...identity: Identity) => Reply<Data>,
  ) =>
  async (request: Request) => {
    // Taken apart because these endpoints want the token ahead of the identity. Id and context are
    // both plain strings, so swapping them would still compile.
    const [travellerId, travellerContext, accessToken] = await identifyWithToken();
    return unwrapResponse(await endpoint()(request, accessToken, travellerId, travellerContext));
  };

/** For what is kept with the traveller's account: stored cards and the phone number. */
const withAccount =
  <Request, More extends unknown[], Data>(
    endpoint: () => (
      request: Request,
      accessToken: AccessToken,
      travellerId: string,
      travellerContext: string,
      gatewayServedBy: GatewayServedBy | undefined,
      loggedIn: boolean,
      ...more: More
    ) => Reply<Data>,
  ) =>
  async (request: Request, gatewayServedBy?: GatewayServedBy, ...more: More) => {
    const { 'x-hd-access-token': accessToken } = await identityManager.getCheckoutAuthorizationHeaders();
    const { identity, isLoggedIn } = await identify();
    // The caller's second argument becomes the endpoint's fifth, with the login state sixth and
    // anything extra behind it. To pass an extra value without a gateway, the caller must give
    // undefined in second place.
    return unwrapResponse(
      await endpoint()(request, accessToken, ...identity, gatewayServedBy, isLoggedIn, ...more),
    );
  };

/** A typed text may hold "%" or "&"; one that is encoded already stays as it is. */
const encodeOnce = (text: string) => {
  try {
    // Only text that survives decoding and encoding unchanged is returned as it is. "New%20York"
    // decodes to "New York" and encodes back to "New%20York", so it is kept; encoding it again
    // would give "New%2520York".
    if (encodeURIComponent(decodeURIComponent(text)) === text) return text;
  } catch {
    // A "%" that begins no escape: a typed text.
  }
  // Two kinds of text arrive here. "50%" makes decodeURIComponent throw and becomes "50%25"; "a&b"
  // decodes to itself but encodes to "a%26b", which differs, so it is encoded now.
  return encodeURIComponent(text);
};

/**
 * The back end as loading actions see it: every call adds the traveller's identity by itself, and a reply without
 * data is a failure.
 */
export const createHotelsClient = (config: Partial<Config>) => {
  const groups = createEndpointGroups(config);

  return {
    /** Payment asks it which gateway holds a booking. */
    get bffBookingsApi() {
      // A getter leaves the group unmade until it is asked for; a plain property would make it
      // along with the client.
      return groups.bffBookingsApi;
    },

    getSearchResults: identified(() => groups.bffSearchResultsApi.getSearchResults),
    getMultiHotels: identified(() => groups.bffMultiHotelsApi.getMultiHotels),
    getRecommendHotels: identified(() => groups.bffRecommendHotelsApi.getRecommendHotels),
    getCurrentLocation: identified(() => groups.bffCurrentLocationApi.getCurrentLocation),
    getHoliday: identified(() => groups.bffHolidayApi.getHoliday),
    createDiscount: identified(() => groups.bffCreateDiscountApi.createDiscount),

    // Written out because identified would drop the reply's status and pass the text on unencoded.
    getAutoSuggestion: async (request: AutoSuggestionRequest, pageType: string) => {
      const { identity } = await identify();
      const encoded = { ...request, searchText: encodeOnce(request.searchText) };
      const reply = await groups.bffAutoSuggestionApi.getAutoSuggestion(encoded, ...identity, pageType);
      // The status is written after the spread, so it wins over a field of the same name in the
      // unwrapped reply.
      return { ...unwrapResponse(reply), status: reply.status };
    },

    getIndiciativePricingForLocation: async (
      request: IndicativePricesRequest,
      searchId?: string,
      gatewayServedBy?: GatewayServedBy,
    ) => {
      const authorization = await identityManager.getCheckoutAuthorizationHeaders();
      // The helper is applied on the spot, so the authorization headers fetched above can go in as
      // the last extra argument, unseen by the caller.
      return identified(() => groups.bffPricesApi.getIndiciativePricingForLocation)(
        request,
        searchId,
        gatewayServedBy,
        authorization,
      );
    },

    getDetailHotel: async (request: HotelRequest, poiFilterEnabled: boolean) => {
      const { identity } = await identify();
      return unwrapResponse(
        await groups.bffDetailHotelApi.getDetailHotel(request, poiFilterEnabled, ...identity),
      );
    },
    getPrices: identified(() => groups.bffPricesApi.getPrices),
    getPrecheck: async (
      request: PrecheckRequest,
      searchId?: string,
      cancelToken?: CancelToken,
      gatewayServedBy?: GatewayServedBy,
    ) => {
      // One lookup gives both the context and the flag that goes last, so the two agree within a
      // request.
      const { identity, isLoggedIn } = await identify();
      return unwrapResponse(
        await groups.bffPrecheckApi.getPrecheck(
          request,
          ...identity,
          searchId,
          cancelToken,
          gatewayServedBy,
          isLoggedIn,
        ),
      );
    },
    getSimilarHotels: identified(() => groups.bffSimilarHotelsApi.getSimilarHotels),
    getNearbyMapInfo: identified(() => groups.bffNearbyMapApi.getNearbyMapInfo),
    getTaxiHelper: identified(() => groups.bffTaxiHelperApi.getTaxiHelper),
    getDescriptionTranslation: identified(
      () => groups.bffDescriptionTranslationApi.getDescriptionTranslation,
    ),
    getHotelPolicyTranslation: identified(() => groups.bffPolicyTranslationApi.getHotelPolicyTranslation),

    getReviews: identified(() => groups.bffReviewsApi.getReviews),
    getReviewLike: identified(() => groups.bffReviewLikeApi.getReviewLike),
    getNewReviewTranslations: identified(() => groups.bffTranslationsApi.getNewReviewTranslations),
    // Sends nothing. Being async, it answers with a rejected promise instead of throwing at the
    // call, so a caller can handle it like a failed request. getNewReviewTranslations does reach
    // the back end.
    getReviewTranslations: async (
      _request: ReviewTranslationRequest,
      _cancelToken?: CancelToken,
    ): Promise<ClientResponse<Partial<Review>>> => {
      throw new Error('The back end translates reviews by their partner only');
    },

    // Only the id is added here, without the context. It goes between partnerId and searchId,
    // which are strings too, so a shifted argument would still compile. The awaits among the
    // arguments run from left to right and finish before the request is sent.
    getCheckoutInfo: async (
      market: string,
      locale: string,
      currency: string,
      partnerId: string,
      searchId: string,
      isTest = false,
      request?: CheckoutQuery,
      amount?: number,
    ) =>
      unwrapResponse(
        await groups.bffCheckoutApi.getCheckoutInfo(
          market,
          locale,
          currency,
          partnerId,
          await identityManager.getUtid(),
          searchId,
          await identityManager.getCheckoutAuthorizationHeaders(),
          isTest,
          request,
          amount,
        ),
      ),
    checkoutEmail: identified(() => groups.bffBookingDetailApi.checkoutEmail),
    postContactPhoneNumber: withAccount(() => groups.bffContactPhoneNumberApi.postContactPhoneNumber),

    createBookId: async (
      market: string,
      locale: string,
      currency: string,
      searchId: string,
      userIp: string,
      source?: string,
    ) =>
      unwrapResponse(
        await groups.bffCreateBookingIdApi.createBookingId(
          market,
          locale,
          currency,
          await identityManager.getUtid(),
          searchId,
          userIp,
          source,
        ),
      ),
    /** Submits the booking and answers once its outcome is known. */
    bffBook: async (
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
    ) => {
      const { utid, isLoggedIn } = await identityManager.getUserInfo();
      // The result is handed on without unwrapResponse, so the caller has to judge the reply
      // itself. isLoggedIn goes right before sc3DS2Result: two booleans side by side, which the
      // compiler cannot tell apart.
      return groups.bffBookingsApi.book(
        model,
        market,
        locale,
        currency,
        isTest,
        utid,
        overrideVersion,
        searchId,
        userIp,
        closedUserGroups,
        isLoggedIn,
        sc3DS2Result,
        bookingId,
        authorization,
        gatewayHost,
        sessionToken,
        source,
      );
    },
    // bookingId and authorization come straight after the model here, while bffBook has them near
    // the end. As there, the result is not unwrapped.
    bffForward3dsResult: async (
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
      challengeType?: string,
    ) =>
      groups.bffBookingsApi.forward3dsResult(
        model,
        bookingId,
        authorization,
        market,
        locale,
        currency,
        await identityManager.getUtid(),
        searchId,
        userIp,
        pollingHost,
        source,
        challengeType,
      ),

    cardCreate: withAccount(() => groups.bffCardCreateApi.cardCreate),
    updateCard: withAccount(() => groups.bffUpdateCardApi.updateCard),
    retrieveCard: withAccount(() => groups.bffRetrieveCardApi.retrieveCard),
    threeDSPreAuth: identified(() => groups.bffThreeDSPreAuthApi.threeDSPreAuth),
    tokenToNonce: identified(() => groups.bffTokenToNonceApi.tokenToNonce),
    nonceToToken: identified(() => groups.bffNonceToTokenApi.nonceToToken),
    saveNonce: identified(() => groups.bffSaveNonceApi.saveNonce),
    initialUnifiedPayment: async (
      request: InitialUnifiedPaymentRequest,
      gatewayServedBy?: GatewayServedBy,
    ) => {
      const [travellerId, travellerContext, accessToken] = await identifyWithToken();
      return unwrapResponse(
        await groups.bffInitialUnifiedPaymentApi.initialUnifiedPayment(
          request,
          travellerId,
          travellerContext,
          gatewayServedBy,
          accessToken,
        ),
      );
    },
    // sessionToken belongs to the payment and comes from the caller; the traveller's access token
    // is added last by the spread. They go out in different headers.
    updateUnifiedPayment: async (request: UpdateUnifiedPaymentRequest, sessionToken: string) =>
      unwrapResponse(
        await groups.bffUpdateUnifiedPaymentApi.updateUnifiedPayment(
          request,
          sessionToken,
          ...(await identifyWithToken()),
        ),
      ),

    getBookingDetailsV2: withAccessToken(() => groups.bffBookingDetailApi.getBookingDetailsV2),
    cancelBooking: withAccessToken(() => groups.bffBookingDetailApi.cancelBooking),
    bookingEmail: withAccessToken(() => groups.bffBookingDetailApi.bookingEmail),
    getRefundStatus: withAccessToken(() => groups.bffRefundStatusApi.getRefundStatus),

    getHotelsViewHistory: withAccessTokenFirst(() => groups.bffGetHotelsViewHistoryApi.getHotelsViewHistory),
    deleteHotelsViewHistory: withAccessTokenFirst(
      () => groups.bffDeleteHotelsViewHistoryApi.deleteHotelsViewHistory,
    ),
    saveHotelsViewHistory: withAccessTokenFirst(
      () => groups.bffSaveHotelsViewHistoryApi.saveHotelsViewHistory,
    ),
  };
};

/**
 * Derived from the factory, so a method added or changed there changes this type, with no
 * interface to keep in step.
 */
export type HotelsClient = ReturnType<typeof createHotelsClient>;

/*
 * Turns a table of labels and timeouts into an object of API groups, each with an HTTP client of
 * its own. createEndpointGroups makes a getter from every row; the first read of a name runs
 * createGroup for that row, and later reads give the same API object back.
 */
import { once } from 'es-toolkit/function/once';
import { mapValues } from 'es-toolkit/object/mapValues';
import type { Config } from '@/platform/configuration';
import { createHotelsBffApi, type HotelsBffApi } from './endpoints/HotelsBffApi';
import { createHttpClient } from './http';
import { requestInterceptor, responseInterceptor } from './interceptors';

interface EndpointGroup {
  /** Names the group in every logged request. The reports know these very spellings. */
  label: string;
  /** Milliseconds. */
  timeout?: number;
}

const USUAL_TIMEOUT = 10_000;

/**
 * The keys become the property names that callers use. satisfies checks each row but keeps the
 * exact keys, so a misspelt group name fails to compile; a Record<string, EndpointGroup>
 * annotation would accept any name.
 */
const groups = {
  bffPricesApi: { label: 'Prices', timeout: 15_000 },
  bffCheckoutApi: { label: 'Checkout' },
  bffSearchResultsApi: { label: 'SearchResults', timeout: 30_000 },
  bffReviewsApi: { label: 'Reviews', timeout: 20_000 },
  bffTranslationsApi: { label: 'Translations' },
  bffCurrentLocationApi: { label: 'CurrentLocation', timeout: 20_000 },
  bffPrecheckApi: { label: 'Precheck', timeout: 20_000 },
  bffBookingDetailApi: { label: 'BookingDetail' },
  bffMultiHotelsApi: { label: 'MultiHotels', timeout: 20_000 },
  bffRefundStatusApi: { label: 'RefundStatus' },
  bffHolidayApi: { label: 'Holiday' },
  bffDescriptionTranslationApi: { label: 'DescriptionTranslation' },
  bffSimilarHotelsApi: { label: 'SimilarHotels' },
  bffRecommendHotelsApi: { label: 'RecommendGuestHotels' },
  bffReviewLikeApi: { label: 'ReviewLike' },
  bffTaxiHelperApi: { label: 'TaxiHelper' },
  bffAutoSuggestionApi: { label: 'AutoSuggestion' },
  bffBookingsApi: { label: 'BffBookings' },
  bffNearbyMapApi: { label: 'nearbyMap' },
  bffDetailHotelApi: { label: 'detailHotel' },
  bffCreateDiscountApi: { label: 'CreateDiscount' },
  bffCardCreateApi: { label: 'cardCreate' },
  bffUpdateCardApi: { label: 'updateCard' },
  bffRetrieveCardApi: { label: 'retrieveCard' },
  bffPolicyTranslationApi: { label: 'policyTranslation' },
  bffContactPhoneNumberApi: { label: 'contactPhoneNumber' },
  bffGetHotelsViewHistoryApi: { label: 'getHotelsViewHistory' },
  bffDeleteHotelsViewHistoryApi: { label: 'deleteHotelsViewHistory' },
  bffSaveHotelsViewHistoryApi: { label: 'saveHotelsViewHistory' },
  bffThreeDSPreAuthApi: { label: 'threeDSPreAuth' },
  bffTokenToNonceApi: { label: 'tokenToNonce' },
  bffNonceToTokenApi: { label: 'nonceToToken' },
  bffSaveNonceApi: { label: 'store3DSToken' },
  bffCreateBookingIdApi: { label: 'createBookingId' },
  bffInitialUnifiedPaymentApi: { label: 'initialUnifiedPayment' },
  bffUpdateUnifiedPaymentApi: { label: 'updateUnifiedPayment' },
} satisfies Record<string, EndpointGroup>;

type EndpointGroups = Record<keyof typeof groups, HotelsBffApi>;

const createGroup = ({ label, timeout = USUAL_TIMEOUT }: EndpointGroup, config: Partial<Config>) => {
  // Label and timeout belong to the client, not to the endpoint: getPrices has 15 seconds through
  // bffPricesApi but would have 10 through bffHolidayApi, and be logged as "Holiday".
  const httpClient = createHttpClient({
    timeout,
    requestInterceptor: requestInterceptor('HotelsBff', label),
    responseInterceptor,
  });
  return createHotelsBffApi(httpClient, config);
};

/**
 * Every group knows all endpoints; the facade decides which call goes through which. A group is made when it is first
 * used: a screen needs few of them, and none before its first request.
 */
export const createEndpointGroups = (config: Partial<Config>): EndpointGroups => {
  // once keeps the result of the first read; without it each access would build a new HTTP client
  // and API.
  const descriptors = mapValues(groups, group => ({ get: once(() => createGroup(group, config)) }));
  // Properties defined this way cannot be assigned to and do not show up in Object.keys or a
  // spread, so listing the groups makes none of them. The cast is needed because the compiler does
  // not see the added getters.
  return Object.defineProperties({} as EndpointGroups, descriptors);
};

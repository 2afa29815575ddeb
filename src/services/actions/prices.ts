import { hotelDetailsPageKey } from '@/platform/screenKeys';
import { setGatewayServedBy, setSearchId, setUserIp } from '@/store/actions/common';
import {
  clearCheckHotelPricesError,
  clearCheckRatePriceError,
  setCheckHotelPrices,
  setCheckHotelPricesError,
  setCheckPrecheckRatePrices,
  setCheckRatePricesError,
  setPolicyChanged,
} from '@/store/actions/priceChecks';
import {
  clearPricesError,
  setPrices,
  setPricesError,
  setPricesFinishedLoading,
} from '@/store/actions/prices';
import { setCorrelationId } from '@/store/actions/search';
import type { PrecheckedRate, Prices } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getChosenRate, selectDBookPartnerId } from '@/store/selectors/rates';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk } from '@/store/types';
import type { HotelsClient } from '../createHotelsClient';
import type { PrecheckRequest, PricesRequest } from '../endpoints/hotel';
import type { CancelToken } from '../http';
import type { RequestCanceller } from '../RequestCanceller';
import { load, type NewestRequests } from './load';
import { expectAnyOf, reportUnusableReply } from './reportUnusableReply';
import { withPrecheckedRate } from './withPrecheckedRate';
import { withWholeRates, withWrittenTotal } from './withWholeRates';

/** Where nothing is on offer, a reply still names its search. */
const PRICES_PARTS: (keyof Prices)[] = [
  'cheapestPrice',
  'roomTypes',
  'metaInfo',
  'otaRates',
  'noOfferPartners',
  'searchId',
];

const askForPrices = async (
  client: HotelsClient,
  state: RootState,
  request: PricesRequest,
  ignoreCache: boolean,
  correlationId: string | undefined,
  cancelToken?: CancelToken,
) => {
  const reply = await client.getPrices(
    request,
    getSearchId(state),
    state.dayViewCheapestOfferRateId ?? undefined,
    cancelToken,
    state.gatewayServedBy,
    ignoreCache,
    true,
    correlationId,
  );
  const { data, headers } = expectAnyOf(PRICES_PARTS, reply);
  return { data: withWholeRates(data), headers };
};

const newestPrices: NewestRequests = new WeakMap();

/** The hotel's rates. With `clearSearchId` the reply begins a search of its own. */
export const getPrices = (
  request: PricesRequest,
  ignoreCache = false,
  correlationId?: string,
  clearSearchId = false,
) =>
  load({
    newest: newestPrices,
    start: [...(clearSearchId ? [setSearchId('')] : []), setPricesFinishedLoading(false)],
    recover: state => state.hotelPrices.error && clearPricesError(),
    ask: (client, state) => askForPrices(client, state, request, ignoreCache, correlationId),
    loaded: ({ data, headers }, state) => [
      setCorrelationId(data.correlationId),
      setGatewayServedBy(headers['x-gateway-servedby']),
      setPrices(data),
      setPricesFinishedLoading(true),
      setUserIp(headers['x-user-ip']),
      ...(getSearchId(state) === data.searchId ? [] : [setSearchId(data.searchId)]),
    ],
    failed: (message, _, failure) => [
      setPricesError(message || 'Prices endpoint error'),
      reportUnusableReply(hotelDetailsPageKey, 'getPrices', message, failure),
    ],
  });

const isFilled = (record: object | undefined) => Object.keys(record ?? {}).length > 0;

/** Before the traveller has seen prices for a stay, there is nothing to compare with. */
const hasShownPrices = (state: RootState) =>
  isFilled(state.hotelPrices.prices) && isFilled(state.queryParameters);

/** Asks for all rates anew, beside those on show, so that the checkout can compare the two. */
export const checkAvailAndChange = (
  request: PricesRequest,
  canceller: RequestCanceller,
  ignoreCache = false,
  correlationId?: string,
) =>
  load({
    canceller,
    recover: state => state.checkPricesAndAvailability.error && clearCheckHotelPricesError(),
    isNeeded: hasShownPrices,
    ask: (client, state, cancelToken) =>
      askForPrices(
        client,
        state,
        { ...state.queryParameters, ...request },
        ignoreCache,
        correlationId,
        cancelToken,
      ),
    loaded: ({ data }, state) => {
      const { rate } = state.checkPricesAndAvailability.precheckPrices;
      return [
        setCorrelationId(data.correlationId),
        // The partner's last word about the room and its terms still counts.
        setCheckHotelPrices(isRate(rate) ? withPrecheckedRate(data, rate) : data),
      ];
    },
    failed: message => [setCheckHotelPricesError(message || 'Prices endpoint error')],
  });

/** An empty one says that the room has gone, as does a missing one. */
export const isRate = (rate: PrecheckedRate | undefined): rate is PrecheckedRate => isFilled(rate);

/**
 * Into the prices as they are by now: newer ones may have arrived since the check began. There the rate still has the
 * reference under which it was asked for.
 */
const refreshRate =
  (rate: PrecheckedRate): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { href } = getChosenRate(state) ?? rate;
    dispatch(setPrices(withPrecheckedRate(state.hotelPrices.prices, { ...rate, href })));
  };

/** Asks the partner whether the chosen rate can still be booked, and at which price and conditions. */
export const checkRateAvailAndChange = (
  request: Omit<PrecheckRequest, 'funnelStage'>,
  canceller: RequestCanceller,
) =>
  load({
    canceller,
    recover: state => state.checkPricesAndAvailability.error && clearCheckRatePriceError(),
    isNeeded: hasShownPrices,
    ask: async (client, state, cancelToken) => {
      const { adults, rooms, childrenAges, checkinDate, checkoutDate, trafficSource } = state.queryParameters;
      const { data } = await client.getPrecheck(
        {
          partnerId: selectDBookPartnerId(state),
          adults,
          rooms,
          childrenAges,
          checkinDate,
          checkoutDate,
          trafficSource,
          funnelStage: 'checkout',
          ...request,
        },
        getSearchId(state),
        cancelToken,
        state.gatewayServedBy,
      );
      return data.rate ? { ...data, rate: withWrittenTotal(data.rate) } : data;
    },
    loaded: data => [
      setCheckPrecheckRatePrices(data),
      ...(isRate(data.rate) ? [refreshRate(data.rate)] : []),
      ...(data.rate?.policyChange ? [setPolicyChanged(data.rate.policyChange.toLowerCase())] : []),
    ],
    failed: message => [setCheckRatePricesError(message || 'availability endpoint error')],
  });

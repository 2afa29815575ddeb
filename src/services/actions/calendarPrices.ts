/*
 * Loads what a calendar shows beside its days, prices and public holidays, each through the shared
 * `load`. Each kind has a map of newest requests of its own, so that only a later request of the
 * same kind overtakes one under way. Both clear the former results before they ask. A failed price
 * request is merely reported to analytics, whereas a failed holiday request leaves its message in
 * the store.
 */
import { isNotNil } from 'es-toolkit/predicate/isNotNil';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import type { FailureDescription } from '@/platform/describeFailure';
import {
  clearHolidayResults,
  clearPriceIndicatorResults,
  setHolidayError,
  setHolidayFinishLoading,
  setHolidayResults,
  setPriceIndicatorResults,
} from '@/store/actions/calendar';
import { getSearchId } from '@/store/slices/searchId';
import type { HolidayRequest, IndicativePricesRequest } from '../endpoints/search';
import { isSuccess } from '../isSuccess';
import { load, type NewestRequests } from './load';

interface IndicativePricingRequest extends Omit<IndicativePricesRequest, 'entityId'> {
  /** Without a place the calendar only forgets the prices of the last one. */
  entityId?: string | null;
}

const reportPrices = (
  { entityId, startDate, endDate, currency, market }: IndicativePricingRequest,
  result: 'success' | FailureDescription,
) =>
  logBackgroundEvent('Hotels_DayView_Indicative_Prices_Loaded', {
    entityId,
    startDate,
    endDate,
    currency,
    market,
    result,
  });

const newestPrices: NewestRequests = new WeakMap();

/** What nights cost around the searched place, day by day. */
export const getIndicativePricing = (request: IndicativePricingRequest) =>
  load({
    newest: newestPrices,
    start: [clearPriceIndicatorResults()],
    // Checked after the prices are cleared and this request is noted as the newest. A request
    // without a place therefore still overtakes one under way, whose late prices are then dropped.
    // `ask` relies on this check when it takes `entityId` for given.
    isNeeded: () => isNotNil(request.entityId),
    ask: (client, state) =>
      client.getIndiciativePricingForLocation(
        { ...request, entityId: request.entityId! },
        getSearchId(state),
        state.gatewayServedBy,
      ),
    loaded: ({ data }) => {
      reportPrices(request, 'success');
      return [setPriceIndicatorResults(data)];
    },
    // No step is needed, since `start` has already emptied the prices.
    failed: (_, failure) => {
      reportPrices(request, failure);
      return [];
    },
  });

const newestHolidays: NewestRequests = new WeakMap();

/** The public holidays that the calendar marks. */
export const getHolidays = (request: HolidayRequest) =>
  load({
    newest: newestHolidays,
    start: [clearHolidayResults()],
    ask: client => client.getHoliday(request),
    loaded: ({ data: { status, data, message } }) => [
      isSuccess(status) ? setHolidayResults(data) : setHolidayError(message || 'Unknown Exception'),
    ],
    failed: message => [setHolidayError(message || 'Unknown Exception')],
    end: [setHolidayFinishLoading(true)],
  });

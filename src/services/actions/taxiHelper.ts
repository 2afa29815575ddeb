/*
 * Describes the taxi helper request to `load`: which actions mark it as loading, and which put its
 * reply or an error message into the store.
 */
import {
  clearTaxiHelperError,
  setTaxiHelperErrorMessage,
  setTaxiHelperFinishedLoading,
  setTaxiHelperResults,
} from '@/store/actions/taxiHelper';
import type { TaxiHelperRequest } from '../endpoints/hotel';
import { load } from './load';

/** What a taxi driver needs to know of a hotel. */
export const getTaxiHelper = (request: TaxiHelperRequest) =>
  load({
    start: [setTaxiHelperFinishedLoading(false)],
    // With no error held, this yields the falsy value itself instead of an action.
    recover: state => state.taxiHelper.error && clearTaxiHelperError(),
    ask: client => client.getTaxiHelper(request),
    loaded: ({ data }) => [setTaxiHelperResults(data), clearTaxiHelperError()],
    failed: message => [setTaxiHelperErrorMessage(message || 'Taxi helper endpoint error')],
    end: [setTaxiHelperFinishedLoading(true)],
  });

/*
 * Asks the back end which place lies at a position and keeps the answer, with a mark in the store
 * that is false while the request runs.
 */
import { setCurrentLocation, setCurrentLocationFinishedLoading } from '@/store/actions/map';
import { getSearchId } from '@/store/slices/searchId';
import type { CurrentLocationRequest } from '../endpoints/search';
import { load } from './load';

/** Names the place at a position. */
export const getCurrentLocation = (request: CurrentLocationRequest) =>
  load({
    start: [setCurrentLocationFinishedLoading(false)],
    ask: (client, state) => client.getCurrentLocation(request, getSearchId(state), state.gatewayServedBy),
    loaded: ({ data }) => [setCurrentLocation(data)],
    // The empty place replaces the former one, which may belong to another position.
    failed: () => [setCurrentLocation({})],
    end: [setCurrentLocationFinishedLoading(true)],
  });

/*
 * Fetches two independent lists of recommended hotels and puts each in its own part of the store.
 * Both requests go through load with the same client call; they differ in the actions dispatched
 * and in the record that tells which request is the newest. Starting over empties both records and
 * both parts of the store together.
 */
import {
  clearRecommendGeneralHotels,
  clearRecommendGeneralHotelsError,
  clearRecommendGuestHotels,
  clearRecommendGuestHotelsError,
  setRecommendGeneralHotels,
  setRecommendGeneralHotelsError,
  setRecommendGeneralHotelsFinishedLoading,
  setRecommendGuestHotels,
  setRecommendGuestHotelsError,
  setRecommendGuestHotelsFinishedLoading,
} from '@/store/actions/recommendations';
import type { RootState } from '@/store/rootReducer';
import { isPoiFilterEnabled } from '@/store/slices/config';
import type { AppThunk } from '@/store/types';
import type { HotelsClient } from '../createHotelsClient';
import type { RecommendHotelsRequest } from '../endpoints/search';
import { load, type NewestRequests } from './load';

/**
 * Curried, so that load supplies the client and the state: the gateway and the place filter switch
 * are read from the state it passes, not when the action is created.
 */
const askForRecommendations = (request: RecommendHotelsRequest) => (client: HotelsClient, state: RootState) =>
  client.getRecommendHotels(request, state.gatewayServedBy, true, isPoiFilterEnabled(state));

/**
 * Used for both kinds of recommendation, and only where a failure comes with an empty message.
 */
const FAILURE = 'RecommendGuestHotels endpoint error';

const newestGuestHotels: NewestRequests = new WeakMap();
/**
 * Kept apart from the guest hotels, so that a newer request of one kind doesn't make one of the
 * other kind look outdated.
 */
const newestGeneralHotels: NewestRequests = new WeakMap();

/** Hotels that kinds of guests like, such as families. */
export const getGuestHotels = (request: RecommendHotelsRequest) =>
  load({
    newest: newestGuestHotels,
    start: [clearRecommendGuestHotels()],
    ask: askForRecommendations(request),
    loaded: ({ data }) => [setRecommendGuestHotels(data), clearRecommendGuestHotelsError()],
    failed: message => [setRecommendGuestHotelsError(message || FAILURE)],
    end: [setRecommendGuestHotelsFinishedLoading(true)],
  });

/** Hotels by the general criteria that `recommendTypes` names, such as the most popular. */
export const getGeneralHotels = (request: RecommendHotelsRequest) =>
  load({
    newest: newestGeneralHotels,
    start: [clearRecommendGeneralHotels()],
    ask: askForRecommendations(request),
    loaded: ({ data }) => [setRecommendGeneralHotels(data), clearRecommendGeneralHotelsError()],
    failed: message => [setRecommendGeneralHotelsError(message || FAILURE)],
    end: [setRecommendGeneralHotelsFinishedLoading(true)],
  });

/** For a new search. Recommendations still under way belong to the old one: they are dropped when they arrive. */
export const forgetRecommendedHotels = (): AppThunk => (dispatch, getState) => {
  // The store's own getState is the key, so this touches the requests of this store and of no
  // other.
  newestGuestHotels.delete(getState);
  newestGeneralHotels.delete(getState);
  // Clearing alone wouldn't do: without the deletions above, a late reply could fill the emptied
  // lists again.
  dispatch(clearRecommendGuestHotels());
  dispatch(clearRecommendGeneralHotels());
};

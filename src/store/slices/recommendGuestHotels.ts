/*
 * Keeps the guest part of a recommendations reply, next to flags for loading and failure. The
 * reply's action is caught first, since only one of its fields belongs here, and what remains is
 * left to the reducer from the shared slice helper.
 */
import {
  RECOMMEND_GUEST_HOTELS_CLEAR,
  RECOMMEND_GUEST_HOTELS_ERROR_CLEAR,
  RECOMMEND_GUEST_HOTELS_ERROR_SET,
  RECOMMEND_GUEST_HOTELS_FINISHED_SET,
  RECOMMEND_GUEST_HOTELS_SET,
} from '../actionTypes';
import { keepUnchanged } from '../keepUnchanged';
import type { GuestHotels, RecommendationsReply } from '../model/recommendations';
import { type LoadingState, loadingSlice } from '../slice';

interface RecommendGuestHotelsState extends LoadingState {
  guestHotels: GuestHotels;
  finishedLoading: boolean;
}

const initialState: RecommendGuestHotelsState = {
  finishedLoading: false,
  guestHotels: {},
  error: false,
  errorMessage: null,
};

/**
 * The action with the reply is absent here and handled below. On failure the hotels are emptied
 * along with setting the error, while recovering only takes back the error and its message.
 */
const loading = loadingSlice(initialState, {
  finished: {
    type: RECOMMEND_GUEST_HOTELS_FINISHED_SET,
    payload: 'finishedLoading',
    field: 'finishedLoading',
  },
  failed: { type: RECOMMEND_GUEST_HOTELS_ERROR_SET, also: { guestHotels: {} } },
  recovered: { type: RECOMMEND_GUEST_HOTELS_ERROR_CLEAR, also: { errorMessage: null } },
  reset: { type: RECOMMEND_GUEST_HOTELS_CLEAR },
});

type Action =
  { type: typeof RECOMMEND_GUEST_HOTELS_SET; data: RecommendationsReply } | Parameters<typeof loading>[1];

/**
 * When the reply lacks `guestHotels`, an empty record takes its place before it is compared with
 * the held one.
 */
export const recommendGuestHotels = (
  state: RecommendGuestHotelsState = initialState,
  action: Action,
): RecommendGuestHotelsState =>
  action.type === RECOMMEND_GUEST_HOTELS_SET
    ? { ...state, guestHotels: keepUnchanged(state.guestHotels, action.data.guestHotels ?? {}) }
    : loading(state, action);

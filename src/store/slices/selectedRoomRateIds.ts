/*
 * Stores the three ids of a chosen rate in one step, so that they never mix two choices.
 */
import { ROOM_RATE_SELECT } from '../actionTypes';

/** The chosen direct-booking rate; empty until the traveller chooses. */
export interface SelectedRoomRateIds {
  partnerId?: string;
  roomId?: string;
  rateId?: string;
}

type Action = { type: typeof ROOM_RATE_SELECT } & Required<SelectedRoomRateIds>;

export const selectedRoomRateIds = (state: SelectedRoomRateIds = {}, action: Action): SelectedRoomRateIds => {
  if (action.type !== ROOM_RATE_SELECT) return state;
  const { partnerId, roomId, rateId } = action;
  // Picked one by one to keep the action's `type` out of the state.
  return { partnerId, roomId, rateId };
};

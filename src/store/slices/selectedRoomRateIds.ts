import { ROOM_RATE_SELECT } from '../actionTypes';

/** The chosen direct-booking rate; empty until the traveller chooses. */
export interface SelectedRoomRateIds {
  partnerId?: string;
  roomId?: string;
  rateId?: string;
}
export type SelectedRoomRateIdsState = SelectedRoomRateIds;

type Action = { type: typeof ROOM_RATE_SELECT } & Required<SelectedRoomRateIds>;

export const selectedRoomRateIds = (
  state: SelectedRoomRateIdsState = {},
  action: Action,
): SelectedRoomRateIdsState => {
  if (action.type !== ROOM_RATE_SELECT) return state;
  const { partnerId, roomId, rateId } = action;
  return { partnerId, roomId, rateId };
};

/*
 * Holds the chosen room's index, or `{}` until `ROOM_SELECT` arrives; test for a number, as `{}`
 * is truthy.
 */
import { ROOM_SELECT } from '../actionTypes';
import type { NoValue } from '../slice';

type SelectedRoomIndexState = number | NoValue;

type Action = { type: typeof ROOM_SELECT; selectedRoomIndex: number };

export const selectedRoomIndex = (
  state: SelectedRoomIndexState = {},
  action: Action,
): SelectedRoomIndexState => (action.type === ROOM_SELECT ? action.selectedRoomIndex : state);

/*
 * Holds the index of the selected rate; `{}` stands for no choice, which keeps index 0 a real
 * selection.
 */
import { RATE_SELECT } from '../actionTypes';
import type { NoValue } from '../slice';

type SelectedRateIndexState = number | NoValue;

type Action = { type: typeof RATE_SELECT; selectedRateIndex: number };

export const selectedRateIndex = (
  state: SelectedRateIndexState = {},
  action: Action,
): SelectedRateIndexState => (action.type === RATE_SELECT ? action.selectedRateIndex : state);

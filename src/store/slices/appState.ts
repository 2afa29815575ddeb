import { APP_STATE_UPDATE } from '../actionTypes';

export interface AppState {
  /** When the app last went to the background; a preloaded record may lack it. */
  closedAt?: Date | number | null;
  /** The tap that opened the hotel details, in milliseconds. */
  navigationStartTimestamp?: number;
}

type Action = { type: typeof APP_STATE_UPDATE; appState: AppState };

export const appState = (state: AppState = {}, action: Action): AppState => {
  const dated = state.closedAt ? state : { ...state, closedAt: new Date() };
  return action.type === APP_STATE_UPDATE ? { ...dated, ...action.appState } : dated;
};

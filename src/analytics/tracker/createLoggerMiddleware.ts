import type { Middleware } from 'redux';
import type { RootAction, RootState } from '@/store/rootReducer';
import type { HotelsTracker } from './createHotelsTracker';

/** Shows every plain action to the tracker before the reducers get it. */
export const createLoggerMiddleware =
  (tracker: HotelsTracker): Middleware<object, RootState> =>
  store =>
  next =>
  action => {
    tracker.trackAction(action as RootAction, store);
    return next(action);
  };

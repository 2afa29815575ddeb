import { pickBy } from 'es-toolkit/object/pickBy';
import { isNotNil } from 'es-toolkit/predicate/isNotNil';
import { applyMiddleware, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';
import { createHotelsTracker } from '@/analytics/tracker/createHotelsTracker';
import { createLoggerMiddleware } from '@/analytics/tracker/createLoggerMiddleware';
import { type PrevState, type RootAction, type RootState, rootReducer } from '@/store/rootReducer';
import type { AppDispatch, AppStore, Services } from '@/store/types';

/**
 * The store of one journey. The slices in `prevState` replace the initial ones as a whole; keys that name no
 * slice are dropped, and so are those for which the host hands over null.
 */
export const createAppStore = (prevState: PrevState, services: Services): AppStore => {
  const tracker = createHotelsTracker(
    services.logBackgroundEvent,
    services.BookingSetEvents,
    services.HotelsBookEvents,
    services.MarketingAnalyticsBridge,
  );
  return createStore(
    rootReducer,
    pickBy(prevState, isNotNil),
    // Loading actions run before the tracker, which sees only the plain actions that they send.
    applyMiddleware<AppDispatch>(
      withExtraArgument<RootState, RootAction, Services>(services),
      createLoggerMiddleware(tracker),
    ),
  );
};

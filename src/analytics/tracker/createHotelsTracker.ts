/*
 * Looks up the handler for an action's type, lets it build an event from the action and the state,
 * and sends that event out. The background log gets every event; hotel and booking events then go
 * on to their own reports, while checkout events end there. An action that is skipped, unknown or
 * fails on the way yields false and no exception.
 */
import { REDIRECT_STORE } from '@/store/actionTypes';
import type { RootAction } from '@/store/rootReducer';
import type { Services } from '@/store/types';
import { BaseLogHandler, type StoreAccess } from './BaseLogHandler';
import { bookingErrorHandler, bookingUpdateHandler } from './bookingStatusHandlers';
import { checkoutErrorHandler, checkoutFinishedHandler, checkoutUpdatedHandler } from './checkoutHandlers';
import { goToSiteHandler, redirectStoreHandler, roomRateSelectHandler } from './hotelsBookHandlers';
import { reportBookingError, reportBookingUpdate } from './reportBookingStatus';
import { reportHotelsBook } from './reportHotelsBook';
import { sessionId } from './sessionId';
import type { TrackerEvent } from './trackerEvent';

const handlers = [
  bookingUpdateHandler,
  bookingErrorHandler,
  checkoutErrorHandler,
  checkoutFinishedHandler,
  checkoutUpdatedHandler,
  goToSiteHandler,
  redirectStoreHandler,
  roomRateSelectHandler,
];

/**
 * Made once with its services; the middleware then calls `trackAction` for each plain action.
 */
export interface HotelsTracker {
  registerEventHandler(handler: BaseLogHandler): void;
  /** Whether the action was reported completely. Never throws: the action must reach the reducers. */
  trackAction(action: RootAction, store: StoreAccess): boolean;
}

/** Reports what the traveller does in checkout, booking and on the way to a partner. */
export const createHotelsTracker = (
  logBackgroundEvent: Services['logBackgroundEvent'],
  BookingSetEvents: Services['BookingSetEvents'],
  HotelsBookEvents: Services['HotelsBookEvents'],
  MarketingAnalyticsBridge: Services['MarketingAnalyticsBridge'],
): HotelsTracker => {
  const eventHandlers = new Map<string, BaseLogHandler>();

  const registerEventHandler = (handler: BaseLogHandler) => {
    if (!(handler instanceof BaseLogHandler)) {
      throw new Error('Invalid handler: It must be an instance of BaseLogHandler');
    }
    // There is one handler per action type: registering a second one for the same type replaces
    // the first.
    eventHandlers.set(handler.actionType, handler);
  };

  const report = (event: TrackerEvent, { getState }: StoreAccess) => {
    // The background log comes first, so when a later report throws, this part has already gone
    // out although `trackAction` answers false.
    logBackgroundEvent(event.name, { ...event.payload, trackingId: sessionId });
    const { trafficSource, impressionId } = getState().queryParameters;
    const journey = { trafficSource, impressionId };
    // The checkout events have no case: for them nothing follows the background log.
    switch (event.name) {
      case 'HotelsBook':
        return reportHotelsBook(event.payload, journey, HotelsBookEvents, MarketingAnalyticsBridge);
      case 'BOOKING_UPDATED_SET':
        return reportBookingUpdate(event.payload, journey, BookingSetEvents);
      case 'BOOKING_ERROR_SET':
        return reportBookingError(event.payload, journey, BookingSetEvents);
    }
  };

  const trackAction = (action: RootAction, store: StoreAccess) => {
    try {
      // This check must precede the lookup, because redirects do have a handler and would
      // otherwise be reported here as well.
      if (action.type === REDIRECT_STORE && action.redirect.redirectDisableInRN) return false;
      const handler = eventHandlers.get(action.type);
      if (!handler) return false;
      // The map forgets which action type a handler accepts, hence the cast. It holds because the
      // handler was found under this action's own type.
      report(handler.createEvent(action as never, store), store);
      return true;
    } catch {
      return false;
    }
  };

  handlers.forEach(registerEventHandler);
  return { registerEventHandler, trackAction };
};

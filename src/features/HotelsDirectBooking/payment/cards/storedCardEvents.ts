/*
 * Reports how adding, fetching or changing a stored card ended, each time to two places: the
 * action log and the payment monitoring. The deed picks the log function, action and detail from
 * one table, and the journey is read from the state passed in.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import type { RootState } from '@/store/rootReducer';
import { journeyOf, monitorPayment } from '../monitorPayment';

const monitoring = monitorPayment(null);

/**
 * The log functions are taken off their object and called bare, so they can't rely on `this`.
 */
const deeds = {
  create: {
    log: HotelsActionEvents.logAddCreditCard,
    action: ActionNames.ADD_CREDIT_CARD,
    detail: EventDetails.CHECKOUT_ADD_CREDIT_CARD,
  },
  retrieve: {
    log: HotelsActionEvents.logRetrieveCreditCard,
    action: ActionNames.RETRIEVE_CREDIT_CARD,
    detail: EventDetails.CHECKOUT_RETRIEVE_CREDIT_CARD,
  },
  update: {
    log: HotelsActionEvents.logUpdateCreditCard,
    action: ActionNames.UPDATE_CREDIT_CARD,
    detail: EventDetails.CHECKOUT_UPDATE_CREDIT_CARD,
  },
};
type Deed = keyof typeof deeds;

export const storedCardEvents = harmless({
  done: (state: RootState, deed: Deed) => {
    const { log, action, detail } = deeds[deed];
    const journey = journeyOf(state);
    log(journey.trafficSource, journey.impressionId, 'SUCCESSFUL');
    monitoring.tell(action, detail, { ...journey, status: 'SUCCESSFUL' });
  },

  // The failure itself goes only to the monitoring; the log gets just the word ERROR.
  failed: (state: RootState, deed: Deed, failure: unknown) => {
    const { log, action, detail } = deeds[deed];
    const journey = journeyOf(state);
    log(journey.trafficSource, journey.impressionId, 'ERROR');
    monitoring.tellFailure(action, detail, failure, journey);
  },
});

import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { BookingSetEvents } from '@/analytics/events/BookingSetEvents';
import { HotelsBookEvents } from '@/analytics/events/HotelsBookEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { type Config, loadConfig } from '@/platform/configuration';
import { MarketingAnalyticsBridge } from '@/platform/host/MarketingAnalyticsBridge';
import { createHotelsClient } from '@/services/createHotelsClient';
import { setBookingError } from '@/store/actions/booking';
import { setConfig } from '@/store/actions/common';
import type { PrevState } from '@/store/rootReducer';
import type { AppStore, Services } from '@/store/types';
import { reportFailedStart } from './crashReport';
import { createAppStore } from './createAppStore';
import { storeStack } from './storeStack';

const servicesFor = (config: Config): Services => ({
  logBackgroundEvent,
  BookingSetEvents,
  HotelsBookEvents,
  MarketingAnalyticsBridge,
  hotelsClient: createHotelsClient(config),
});

const startJourney = (prevState: PrevState, config: Config): AppStore => {
  const store = createAppStore(prevState, servicesFor(config));
  storeStack.push(store);
  store.dispatch(setConfig(config));
  return store;
};

interface JourneyOptions {
  prevState: PrevState;
  initializeStore: boolean;
  page?: string;
}

/** One lost answer mustn't leave an empty page. */
const loadConfigTwice = (carried: Partial<Config>) => loadConfig(carried).catch(() => loadConfig(carried));

/**
 * The store of the journey that the screen joins or starts. A journey that starts has none until its configuration has
 * arrived, and never gets one when `hasFailed` is true.
 */
export const useJourneyStore = ({ prevState, initializeStore, page }: JourneyOptions) => {
  const [appStore, setAppStore] = useState<AppStore>();
  const [hasFailed, setHasFailed] = useState(false);

  // A layout effect, so that a closed screen's store is gone before the next screen looks for one to join.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen enters a journey once, as it was opened
  useLayoutEffect(() => {
    const journeyToJoin = () => (initializeStore ? undefined : storeStack.top());
    const joined = journeyToJoin();
    if (joined) {
      setAppStore(joined);
      return;
    }

    let isClosed = false;
    let ownStore: AppStore | undefined;

    const enterJourney = async () => {
      const { fraudDetection, ...carried } = prevState.config ?? {};
      const config = await loadConfigTwice(carried);
      if (isClosed) return;
      const store = journeyToJoin() ?? startJourney(prevState, config);
      // A journey that a joining screen had to start outlives it: the screens after it join that one.
      if (initializeStore) ownStore = store;
      setAppStore(store);
    };
    enterJourney().catch(failure => {
      reportFailedStart(page, failure);
      if (!isClosed) setHasFailed(true);
    });

    return () => {
      isClosed = true;
      if (ownStore) storeStack.remove(ownStore);
    };
  }, []);

  return { appStore, hasFailed };
};

/** The host sends a screen's properties again when a booking fails after the checkout has gone on. */
export const useLateBookingError = (appStore: AppStore | undefined, { booking }: PrevState) => {
  const knownBooking = useRef(booking);

  useEffect(() => {
    if (booking === knownBooking.current) return;
    knownBooking.current = booking;
    if (booking?.bookingError) appStore?.dispatch(setBookingError(booking.result));
  }, [appStore, booking]);
};

import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { BookingSetEvents } from '@/analytics/events/BookingSetEvents';
import { HotelsBookEvents } from '@/analytics/events/HotelsBookEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { type Config, loadConfig } from '@/platform/configuration';
import { inTime } from '@/platform/host/inTime';
import { MarketingAnalyticsBridge } from '@/platform/host/MarketingAnalyticsBridge';
import { createHotelsClient } from '@/services/createHotelsClient';
import { setBookingError } from '@/store/actions/booking';
import { setConfig } from '@/store/actions/common';
import type { PrevState } from '@/store/rootReducer';
import type { AppStore, Services } from '@/store/types';
import { reportFailedStart } from './crashReport';
import { createAppStore } from './createAppStore';
import type { HostProperties } from './payloads';
import { type OpenPage, storeStack } from './storeStack';
import { useHostTurns } from './useHostTurns';

const servicesFor = (config: Config): Services => ({
  logBackgroundEvent,
  BookingSetEvents,
  HotelsBookEvents,
  MarketingAnalyticsBridge,
  hotelsClient: createHotelsClient(config),
});

const startJourney = (prevState: PrevState, config: Config): AppStore => {
  const store = createAppStore(prevState, servicesFor(config));
  store.dispatch(setConfig(config));
  return store;
};

/** One lost answer mustn't leave an empty page, nor one that never comes. */
const loadConfigTwice = (carried: Partial<Config>) =>
  inTime(() => loadConfig(carried).catch(() => loadConfig(carried)));

interface JourneyOptions extends HostProperties {
  prevState: PrevState;
  initializeStore: boolean;
}

/**
 * The store of the journey that the screen joins or starts. A journey that starts has none until its configuration has
 * arrived, and never gets one when `hasFailed` is true.
 */
export const useJourneyStore = ({ prevState, initializeStore, ...host }: JourneyOptions) => {
  const [appStore, setAppStore] = useState<AppStore>();
  const [hasFailed, setHasFailed] = useState(false);
  const [page] = useState<OpenPage>(() => ({ name: host.moduleName, empty: () => setAppStore(undefined) }));

  const fill = async () => {
    // What its twin still has to tidy up in the store is done by the time that React has taken it away.
    if (storeStack.emptyTwins(page)) await null;
    setAppStore(page.store);
  };

  useHostTurns(host, isInFront => {
    if (isInFront) {
      storeStack.toFront(page);
      fill();
    } else if (!page.store) {
      // It was left before it could show anything: whatever opens now was opened from another page.
      storeStack.toBack(page);
    }
  });

  // A layout effect, so that a closed screen's store is gone before the next screen looks for one to join.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen enters a journey once, as it was opened
  useLayoutEffect(() => {
    let isClosed = false;
    const journeyToJoin = () => (initializeStore ? undefined : storeStack.top());

    const enter = (store: AppStore) => {
      page.store = store;
      fill();
    };
    const enterNewJourney = async () => {
      const { fraudDetection, ...carried } = prevState.config ?? {};
      const config = await loadConfigTwice(carried);
      if (isClosed) return;
      const joined = journeyToJoin();
      page.startsForOthers = !initializeStore && !joined;
      enter(joined ?? startJourney(prevState, config));
    };

    // React also ends a page's effects to begin them anew, as when its file was saved: the journey goes on.
    const joined = page.store ?? journeyToJoin();
    storeStack.toFront(page);
    if (joined) enter(joined);
    else
      enterNewJourney().catch(failure => {
        reportFailedStart(page.name, failure);
        if (!isClosed) setHasFailed(true);
      });

    return () => {
      isClosed = true;
      if (page.startsForOthers) storeStack.toBack(page);
      else storeStack.remove(page);
    };
  }, []);

  return { appStore, hasFailed };
};

/**
 * The host sends a screen's properties again when a booking fails after the checkout has gone on, and later for reasons
 * of its own. They are new records each time: the same failure again isn't that of the next booking.
 */
export const useLateBookingError = (appStore: AppStore | undefined, { booking }: PrevState) => {
  const knownBooking = useRef(booking);

  useEffect(() => {
    if (!booking || isEqual(booking, knownBooking.current)) return;
    knownBooking.current = booking;
    if (booking.bookingError) appStore?.dispatch(setBookingError(booking.result));
  }, [appStore, booking]);
};

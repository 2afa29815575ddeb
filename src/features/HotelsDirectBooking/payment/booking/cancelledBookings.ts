import { useSyncExternalStore } from 'react';

/** Since the app's start. The page of a booking has a store of its own, and the one below wouldn't hear of it. */
const cancelled = new Set<string>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const rememberCancelled = (bookingId: string) => {
  cancelled.add(bookingId);
  for (const tell of listeners) tell();
};

export const isKnownAsCancelled = (bookingId: string) => cancelled.has(bookingId);

export const useIsCancelled = (bookingId: string) =>
  useSyncExternalStore(subscribe, () => isKnownAsCancelled(bookingId));

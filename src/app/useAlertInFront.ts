import { useCallback, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { Alert, AppState } from 'react-native';
import { PageInFront } from '@/shared/kit/pageInFront';

const followApp = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};
const isAppAway = () => AppState.currentState === 'background';

/** Whether neither another page nor another app covers this page. Phones drop an alert that comes behind an app. */
export const useIsInFront = () => {
  const isAway = useSyncExternalStore(followApp, isAppAway);
  return useContext(PageInFront) && !isAway;
};

/**
 * Puts off what closes its page until that page is in front, or it would close the one above. Of several that wait, the
 * last is done.
 */
export const useInFront = () => {
  const isInFront = useIsInFront();
  const [waiting, setWaiting] = useState<() => void>();

  useEffect(() => {
    if (!isInFront || !waiting) return;
    setWaiting(undefined);
    waiting();
  }, [isInFront, waiting]);

  return useCallback((deed: () => void) => setWaiting(() => deed), []);
};

/** `Alert.alert` for an alert whose button closes its page. */
export const useAlertInFront = () => {
  const inFront = useInFront();
  return useCallback(
    (...alert: Parameters<typeof Alert.alert>) => inFront(() => Alert.alert(...alert)),
    [inFront],
  );
};

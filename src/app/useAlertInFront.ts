import { useCallback, useContext, useEffect, useState } from 'react';
import { Alert } from 'react-native';
import { PageInFront } from '@/shared/kit/pageInFront';

/**
 * Puts off what closes its page until that page is in front, or it would close the one above. Of several that wait, the
 * last is done.
 */
export const useInFront = () => {
  const isInFront = useContext(PageInFront);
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

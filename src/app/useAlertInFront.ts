import { useCallback, useContext, useEffect, useState } from 'react';
import { Alert } from 'react-native';
import { PageInFront } from '@/shared/kit/pageInFront';

type AlertContent = Parameters<typeof Alert.alert>;

/**
 * `Alert.alert` for an alert that closes its page: it waits until that page is in front, or its button would close
 * the one above. Of several that wait, the last is shown.
 */
export const useAlertInFront = () => {
  const isInFront = useContext(PageInFront);
  const [waiting, setWaiting] = useState<AlertContent>();

  useEffect(() => {
    if (!isInFront || !waiting) return;
    setWaiting(undefined);
    Alert.alert(...waiting);
  }, [isInFront, waiting]);

  return useCallback((...alert: AlertContent) => setWaiting(alert), []);
};

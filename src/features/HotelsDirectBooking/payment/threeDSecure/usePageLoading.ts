import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useIsInFront } from '@/app/useAlertInFront';
import { ONE_MINUTE } from '@/platform/dates';
import { useLatest } from '@/shared/kit/useLatest';

/** Android waits for ever for a server that doesn't answer, and under the spinner nothing leads away. */
const PATIENCE = 2 * ONE_MINUTE;

/** Whether the traveller waits for a page of the bank. Each phone tells in its own way that one has come. */
export const usePageLoading = (isAwaited: boolean, onOverdue: () => void) => {
  const [isLoading, setIsLoading] = useState(isAwaited);
  const turnTo = (isLoadingNow: boolean) => {
    if (isAwaited) setIsLoading(isLoadingNow);
  };

  const isInFront = useIsInFront();
  const latestOnOverdue = useLatest(onOverdue);
  useEffect(() => {
    // Behind another app, as the bank's own, a page may stand still: its time begins anew.
    if (!isLoading || !isInFront) return;
    const timer = setTimeout(() => latestOnOverdue.current(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading, isInFront, latestOnOverdue]);

  const hasLoaded = useRef(false);
  useEffect(() => {
    // An address of the web can open the bank's app, too. iPhones report its start and no end: the page before stays.
    if (!isInFront && hasLoaded.current && Platform.OS === 'ios') setIsLoading(false);
  }, [isInFront]);

  /**
   * Android reports a start only once the server has answered, and even when a page changes its own address, which has
   * no end. There the progress counts: it begins with the request. iPhones call a page complete that is about to load.
   */
  const isToldByProgress = Platform.OS === 'android';

  return {
    isLoading,
    onLoadStart: () => {
      if (!isToldByProgress) turnTo(true);
    },
    onLoadProgress: ({ nativeEvent }: { nativeEvent: { progress: number } }) => {
      if (isToldByProgress) turnTo(nativeEvent.progress < 1);
    },
    onLoadEnd: () => {
      hasLoaded.current = true;
      turnTo(false);
    },
    /** A page that forwards to an app never ends its loading on iOS. */
    onForwardedToApp: () => setIsLoading(false),
  };
};

import { useEffect, useRef, useState } from 'react';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { diffInMilliseconds, now, ONE_MINUTE } from '@/platform/dates';
import { LONGEST_DELAY } from '@/platform/delays';
import { useAppSelector } from '@/store/hooks';

export type Freshness = {
  /** When the search on show was complete; null while none is. */
  startTimeDate: Date | null;
  screenIsInForeground: boolean;
  /** The back end has dropped the search. */
  searchResultsStale: boolean;
};

/**
 * Opens a reminder when the prices on show have grown old. They do so in the background as well: the deadline
 * counts from the completed search.
 */
export const useStaleReminder = (freshness: Freshness) => {
  // Without a usable number there is no reminder: every search would count as old at once.
  const minutes = useAppSelector(({ config }) => config.minutesBeforeRefreshPrices || 0);
  const [isOpen, setIsOpen] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const previous = useRef<Freshness>(undefined);
  const { startTimeDate, screenIsInForeground, searchResultsStale } = freshness;

  const cancel = () => clearTimeout(timer.current);

  const remind = () => {
    cancel();
    logBackgroundEvent('StaleSearchEvent', {});
    setIsOpen(true);
  };

  const checkDeadline = () => {
    cancel();
    if (!startTimeDate || minutes <= 0) return;
    const left = minutes * ONE_MINUTE - diffInMilliseconds(now(), startTimeDate);
    if (left <= 0) remind();
    else timer.current = setTimeout(checkDeadline, Math.min(left, LONGEST_DELAY));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the screen reports sets the reminder going
  useEffect(() => {
    const before = previous.current;
    previous.current = freshness;
    if (!before) {
      checkDeadline();
      return;
    }
    const isBack = screenIsInForeground && !before.screenIsInForeground;
    const isNewSearch = startTimeDate !== before.startTimeDate;
    if (before.screenIsInForeground && !screenIsInForeground) cancel();
    else if ((isBack || isNewSearch) && !isOpen) checkDeadline();
    // On iPhones a reminder waits until calendar or filters close, and would then lie over the search begun there.
    if (isNewSearch && !startTimeDate) setIsOpen(false);
    if (searchResultsStale && !before.searchResultsStale) remind();
  }, [startTimeDate, screenIsInForeground, searchResultsStale]);

  useEffect(() => () => clearTimeout(timer.current), []);

  // Over another page it would speak of that one's prices, and cover a checkout: it waits for the traveller's return.
  return { isOpen: isOpen && screenIsInForeground, close: () => setIsOpen(false) };
};

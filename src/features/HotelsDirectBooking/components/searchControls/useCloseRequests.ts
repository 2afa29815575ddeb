import { useEffect, useEffectEvent } from 'react';
import type { CloseRequestObserver } from './CloseRequestObserverImpl';

/** While a panel is visible, its sheet can ask it to close. */
export const useCloseRequests = (observer: CloseRequestObserver, visible: boolean, close: () => void) => {
  const closeAsOfNow = useEffectEvent(close);
  useEffect(() => {
    if (!visible) return;
    const action = () => closeAsOfNow();
    observer.subscribe(action);
    return () => observer.unsubscribe(action);
  }, [observer, visible]);
};

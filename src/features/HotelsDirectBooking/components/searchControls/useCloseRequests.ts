import { useEffect, useEffectEvent } from 'react';
import { type CloseRequestObserver, StubCloseRequestObserver } from './CloseRequestObserverImpl';

const noSheet = new StubCloseRequestObserver();

/** While a panel is visible, the sheet that it stands in can ask it to close. */
export const useCloseRequests = (
  visible: boolean,
  close: () => void,
  observer: CloseRequestObserver = noSheet,
) => {
  const closeAsOfNow = useEffectEvent(close);
  useEffect(() => {
    if (!visible) return;
    const action = () => closeAsOfNow();
    observer.subscribe(action);
    return () => observer.unsubscribe(action);
  }, [observer, visible]);
};

import { useEffect, useEffectEvent, useRef } from 'react';

/** Does the deed once: after the first render in which `isTime` is true. */
export const useOnce = (isTime: boolean, deed: () => void) => {
  const isDone = useRef(false);
  const act = useEffectEvent(deed);
  useEffect(() => {
    if (!isTime || isDone.current) return;
    isDone.current = true;
    act();
  }, [isTime]);
};

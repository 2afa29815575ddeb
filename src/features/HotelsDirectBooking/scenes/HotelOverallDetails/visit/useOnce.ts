import { useEffect, useEffectEvent, useRef } from 'react';

/** After the first drawing at which it is time; never again. */
export const useOnce = (isTime: boolean, deed: () => void) => {
  const isDone = useRef(false);
  const act = useEffectEvent(deed);
  useEffect(() => {
    if (!isTime || isDone.current) return;
    isDone.current = true;
    act();
  }, [isTime]);
};

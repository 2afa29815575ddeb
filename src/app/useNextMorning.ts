import { useEffect, useEffectEvent, useRef } from 'react';
import { isNightOver } from '@/store/isNightOver';
import { useIsInFront } from './useAlertInFront';

/** For a page that comes back into sight when the first night of its stay is over. */
export const useNextMorning = (checkIn: string | null | undefined, goOn: () => void) => {
  const isInFront = useIsInFront();
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(() => {
    if (isNightOver(checkIn)) goOn();
  });
  useEffect(() => {
    if (isInFront && wasAway.current) comeBack();
    wasAway.current = !isInFront;
  }, [isInFront]);
};

import { useCallback } from 'react';
import { useLatest } from './useLatest';

/**
 * The same function at every draw, doing what the latest one says: whoever gets it isn't drawn anew for it. For events,
 * not to be called while drawing.
 */
export const useSteadyCallback = <Args extends unknown[]>(callback: (...args: Args) => void) => {
  const latest = useLatest(callback);
  return useCallback((...args: Args) => latest.current(...args), [latest]);
};

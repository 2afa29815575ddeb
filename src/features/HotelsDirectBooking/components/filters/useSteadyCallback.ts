import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * The same function at every drawing, doing what the newest one says: whoever gets it isn't drawn anew for it. For
 * events, not for use while drawing.
 */
export const useSteadyCallback = <Args extends unknown[]>(callback: (...args: Args) => void) => {
  const newest = useRef(callback);
  useInsertionEffect(() => {
    newest.current = callback;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
};

import { type RefObject, useInsertionEffect, useRef } from 'react';

/** Holds what the latest draw brought, for callbacks that outlive redraws. Not to be read while drawing. */
export const useLatest = <Value>(value: Value): Readonly<RefObject<Value>> => {
  const latest = useRef(value);
  // Comes before all other effects, so that those of children find the new value, too.
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
};

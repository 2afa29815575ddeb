import { type RefObject, useLayoutEffect, useRef } from 'react';

/** Holds what the latest draw brought, for callbacks that outlive redraws. */
export const useLatest = <Value>(value: Value): Readonly<RefObject<Value>> => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
};

import { useState } from 'react';

/**
 * Counts how often what was typed has gone. As the `key` of its inputs the number lets them begin anew, even where they
 * would have kept it themselves.
 */
export const useFreshStarts = (isGone: boolean): number => {
  const [{ starts, wasGone }, setCount] = useState({ starts: 0, wasGone: isGone });
  if (isGone !== wasGone) setCount({ starts: isGone ? starts + 1 : starts, wasGone: isGone });
  return starts;
};

/** Nearly 25 days. Browsers and some phones take a longer delay for none at all, and their timers go off at once. */
export const LONGEST_DELAY = 2 ** 31 - 1;

/** For delays between repeated calls: a missing remote value would repeat them without a pause, as would a huge one. */
export const usableDelay = (milliseconds: number, fallback: number): number =>
  Number.isFinite(milliseconds) && milliseconds > 0 ? Math.min(milliseconds, LONGEST_DELAY) : fallback;

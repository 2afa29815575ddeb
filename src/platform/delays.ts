/** For delays between repeated calls: a missing remote value would repeat them without a pause. */
export const usableDelay = (milliseconds: number, fallback: number): number =>
  Number.isFinite(milliseconds) && milliseconds > 0 ? milliseconds : fallback;

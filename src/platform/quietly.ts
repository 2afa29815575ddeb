/**
 * Tells the host something that nobody waits for. Whoever reports is in the middle of something else: a report
 * that the host can't take is lost, and nothing more.
 */
export const quietly = (report: () => void): void => {
  try {
    report();
  } catch {
    // There is nowhere left to report it.
  }
};

/**
 * For every row that scrolls sideways. An iPhone leads back to a page's top at a touch of the clock, but only where a
 * single list in sight would answer.
 */
export const sidewaysRow = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  scrollsToTop: false,
} as const;

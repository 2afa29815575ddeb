import { tokens } from '@/shared/kit/tokens';
import { headerBarHeight } from '@/shared/ui/commonStyles';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import type { HotelStaticState, ScrollAnchor } from '@/store/slices/hotelStatic';

/** The header of the hotel details, with its tabs, covers so much of them. */
export const coveredHeight = () => getStatusBarHeight() + headerBarHeight + 1.5 * tokens.spacingLg;

type DetailsPage = Pick<HotelStaticState, 'scrollRef' | 'scrollAnchors'>;

/**
 * Brings the hotel details, which lie below the current page, to one of their sections. `HDScrollPosition` is how
 * far they were scrolled when they opened that page. False when they aren't there or don't show the section.
 */
export const scrollHotelDetails = (
  { scrollRef, scrollAnchors }: DetailsPage,
  anchor: ScrollAnchor,
  HDScrollPosition: number,
): boolean => {
  const section = scrollAnchors[anchor];
  if (!scrollRef || !section) return false;
  section.measure((_x, _y, _width, _height, _pageX, pageY) => {
    const y = HDScrollPosition + pageY - coveredHeight();
    // A view that has just gone answers without numbers.
    if (Number.isFinite(y)) scrollRef.scrollTo({ x: 0, y, animated: true });
  });
  return true;
};

import { maxBy } from 'es-toolkit/array/maxBy';
import { translate } from '@/shared/translations/translate';
import type { ScrollAnchor } from '@/store/slices/hotelStatic';
import { coveredHeight } from '../../../components/subPage/scrollHotelDetails';
import type { AnchorTab } from '../header/HotelDetailsHeaderBar';

/** How far from the top of the page its parts begin. */
export type AnchorPlaces = Partial<Record<ScrollAnchor, number>>;

/** Where there are reviews, the last tab leads to everything that follows them. */
const tabsWithReviews = {
  seeRates: 'hdb_label_deals',
  hotelRating: 'hdb_label_reviews',
  location: 'hdb_label_details',
};
const tabsWithoutReviews = {
  seeRates: 'hdb_label_deals',
  location: 'hdb_label_location',
  hotelDescription: 'hdb_label_details',
};

/** The tabs of a page with these parts. */
export const anchorTabs = (anchors: ScrollAnchor[]): AnchorTab[] => {
  const names = anchors.includes('hotelRating') ? tabsWithReviews : tabsWithoutReviews;
  return Object.entries(names)
    .map(([anchorName, name]) => ({ anchorName: anchorName as ScrollAnchor, name: translate(name) }))
    .filter(({ anchorName }) => anchors.includes(anchorName));
};

/** The tab whose part is in view: the lowest that has been reached; none until the page is scrolled to its prices. */
export const tabInView = (tabs: AnchorTab[], places: AnchorPlaces, offset: number): AnchorTab | undefined => {
  const placeOf = ({ anchorName }: AnchorTab) => places[anchorName] ?? Number.POSITIVE_INFINITY;
  const reached = tabs.filter(tab => offset >= placeOf(tab) - coveredHeight() - 1);
  const hasReachedPrices = reached.some(({ anchorName }) => anchorName === 'seeRates');
  return hasReachedPrices ? maxBy(reached, placeOf) : undefined;
};

import type { RootState } from '@/store/rootReducer';
import { getMultiHotelsMapping } from '@/store/slices/multiHotels';
import type { BrowsedHotelInfo } from './browsedHotels';

type Hotels = readonly BrowsedHotelInfo[];
type Prices = Pick<RootState, 'multiHotels'>;

/** Hotels whose prices were asked for together. */
export interface PricePage {
  /** Keys of their rows. Rows come and go, so counting them wouldn't do. */
  rows: ReadonlySet<string>;
  isAnswered: boolean;
}

const PAGE_SIZE = 20;

const isAsked = (pages: readonly PricePage[], { rowKey }: BrowsedHotelInfo) =>
  pages.some(({ rows }) => rows.has(rowKey));

export const nextPage = (hotels: Hotels, pages: readonly PricePage[]) =>
  hotels.filter(hotel => !isAsked(pages, hotel)).slice(0, PAGE_SIZE);

/**
 * The back end was still collecting prices when it last answered for these hotels. Of a page without any price only the
 * newest answer can tell.
 */
const unfinishedPages = (hotels: Hotels, pages: readonly PricePage[], prices: Prices) => {
  const priced = getMultiHotelsMapping(prices);
  const newest = prices.multiHotels.result.meta.status;
  return pages.filter(({ rows }) => {
    const asked = hotels.filter(({ rowKey }) => rows.has(rowKey));
    const statuses = asked.flatMap(({ hotelId }) => priced[hotelId]?.status ?? []);
    return (statuses.length > 0 ? statuses : [newest]).includes('PENDING');
  });
};

/** After a lost request: the rest of what is there, or else the next page. */
export const missingHotels = (hotels: Hotels, pages: readonly PricePage[], prices: Prices) => {
  const unfinished = unfinishedPages(hotels, pages, prices);
  return unfinished.length > 0 ? hotels.filter(hotel => isAsked(unfinished, hotel)) : nextPage(hotels, pages);
};

/** Hotels that were asked for, except those that the back end no longer has: its complete answer lacks them. */
export const shownHotels = (hotels: Hotels, pages: readonly PricePage[], prices: Prices) => {
  const priced = getMultiHotelsMapping(prices);
  const awaited = [...pages.filter(page => !page.isAnswered), ...unfinishedPages(hotels, pages, prices)];
  return hotels.filter(hotel => isAsked(priced[hotel.hotelId] ? pages : awaited, hotel));
};

/** Whether a hotel of the list is still to be priced: at the start, or when hotels have been added or removed. */
export const lacksPrices = (hotels: Hotels, pages: readonly PricePage[], shown: Hotels) => {
  const [first] = nextPage(hotels, pages);
  return first !== undefined && (shown.length === 0 || hotels.indexOf(first) < hotels.indexOf(shown.at(-1)!));
};

import type { BrowsedHotelInfo } from './browsedHotels';

type Hotels = readonly BrowsedHotelInfo[];
/** Keys of the rows whose prices have been asked for. Rows come and go, so counting them wouldn't do. */
type Asked = ReadonlySet<string>;

const PAGE_SIZE = 20;

export const nextPage = (hotels: Hotels, asked: Asked) =>
  hotels.filter(({ rowKey }) => !asked.has(rowKey)).slice(0, PAGE_SIZE);

/** The list reaches to the end of the last page. */
export const shownHotels = (hotels: Hotels, asked: Asked) =>
  hotels.slice(0, hotels.findLastIndex(({ rowKey }) => asked.has(rowKey)) + 1);

/** A hotel in view has no price to come: at the start, or when hotels have come or gone. */
export const lacksPrices = (hotels: Hotels, asked: Asked) => {
  const [first] = nextPage(hotels, asked);
  const shown = shownHotels(hotels, asked);
  return first !== undefined && (shown.length === 0 || shown.includes(first));
};

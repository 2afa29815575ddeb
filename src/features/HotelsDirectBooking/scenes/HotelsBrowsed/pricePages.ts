import type { BrowsedHotelInfo } from './browsedHotels';

type Hotels = readonly BrowsedHotelInfo[];
/** Keys of the rows whose prices have been asked for. Rows come and go, so counting them wouldn't do. */
type Asked = ReadonlySet<string>;

const PAGE_SIZE = 20;

export const nextPage = (hotels: Hotels, asked: Asked) =>
  hotels.filter(({ rowKey }) => !asked.has(rowKey)).slice(0, PAGE_SIZE);

/** The list ends with the last hotel whose price has been asked for. */
export const shownHotels = (hotels: Hotels, asked: Asked) =>
  hotels.slice(0, hotels.findLastIndex(({ rowKey }) => asked.has(rowKey)) + 1);

/** Whether a hotel of the list is still to be priced: at the start, or when hotels have been added or removed. */
export const lacksPrices = (hotels: Hotels, asked: Asked) => {
  const [first] = nextPage(hotels, asked);
  const shown = shownHotels(hotels, asked);
  return first !== undefined && (shown.length === 0 || shown.includes(first));
};

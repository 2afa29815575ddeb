import type { BrowsedList } from '@/services/browsedHotelsStore';
import { createInitialState } from '@/store/rootReducer';
import { getSectionData, hotelsOfDevice, hotelsOfReply } from './browsedHotels';
import { lacksPrices, nextPage, type PricePage, shownHotels } from './pricePages';

/** Days, with the cities and hotels below them. */
const outline = (hotels: ReturnType<typeof hotelsOfReply>) =>
  getSectionData(hotels).map(({ dateText, data }) => [
    dateText,
    ...data.map(({ cityText, hotelId }) => `${cityText}: ${hotelId}`),
  ]);

test('the back end’s days and cities set the order; a hotel of neither is left out', () => {
  const view = (hotelId: string, city: string, viewDate: string) => ({
    hotelId,
    city,
    viewDate,
    originalViewDate: `${viewDate}-${hotelId}`,
  });
  const reply = {
    filter: {
      viewDates: [
        { id: '2', text: 'Today' },
        { id: '1', text: 'Yesterday' },
      ],
      cities: [
        { id: 'R', text: 'Rome' },
        { id: 'L', text: 'Lisbon' },
      ],
    },
    hotels: [
      view('7', 'L', '1'),
      view('8', 'L', '2'),
      view('7', 'L', '2'),
      { ...view('8', 'L', '2'), originalViewDate: 'earlier that day' },
      view('9', 'R', '2'),
      view('5', 'X', '2'),
      view('6', 'R', '0'),
    ],
  };
  expect(outline(hotelsOfReply(reply))).toEqual([
    ['Today', 'Rome: 9', 'Lisbon: 8', 'Lisbon: 7', 'Lisbon: 8'],
    ['Yesterday', 'Lisbon: 7'],
  ]);
  expect(new Set(hotelsOfReply(reply).map(({ rowKey }) => rowKey)).size).toBe(5);
  expect(hotelsOfReply({})).toEqual([]);
});

test('the device’s days are named by how long ago they were, the latest first', () => {
  jest.useFakeTimers({ now: new Date(2030, 5, 12, 9) });
  const list: BrowsedList = {
    '2030-06-11': [{ L: ['1'] }],
    '2030-05-30': [{ X: ['5'] }],
    '2030-06-12': [{ R: ['3'] }, { L: ['2', '1'] }],
  };
  const cities = { L: { city: 'Lisbon', nation: 'Portugal' }, R: { city: 'Rome', nation: 'Italy' } };
  expect(outline(hotelsOfDevice(list, cities))).toEqual([
    ['Viewed today', 'Rome, Italy: 3', 'Lisbon, Portugal: 2', 'Lisbon, Portugal: 1'],
    ['Viewed yesterday', 'Lisbon, Portugal: 1'],
    ['Viewed on 30 May 2030', ': 5'],
  ]);
  jest.useRealTimers();
});

test('each hotel is priced once, whatever comes and goes in between', () => {
  const hotelsFrom = (first: number, last: number) =>
    hotelsOfDevice(
      {
        '2030-01-01': [{ L: Array.from({ length: last - first + 1 }, (_, index) => String(first + index)) }],
      },
      {},
    );
  const pages: PricePage[] = [];
  const ask = (hotels: ReturnType<typeof hotelsFrom>) => {
    const page = nextPage(hotels, pages);
    pages.push({ rows: new Set(page.map(({ rowKey }) => rowKey)), isAnswered: false });
    return [page[0]?.hotelId, page.at(-1)?.hotelId];
  };
  const shownOf = (hotels: ReturnType<typeof hotelsFrom>) => shownHotels(hotels, pages, createInitialState());
  const lacks = (hotels: ReturnType<typeof hotelsFrom>) => lacksPrices(hotels, pages, shownOf(hotels));

  let hotels = hotelsFrom(1, 45);
  expect(lacks(hotels)).toBe(true);
  expect(ask(hotels)).toEqual(['1', '20']);
  expect(shownOf(hotels)).toHaveLength(20);
  expect(lacks(hotels)).toBe(false);

  hotels = hotelsFrom(4, 45);
  expect(shownOf(hotels)).toHaveLength(17);
  expect(ask(hotels)).toEqual(['21', '40']);

  hotels = hotelsFrom(0, 45);
  expect(lacks(hotels)).toBe(true);
  expect(ask(hotels)).toEqual(['0', '45']);
  expect(ask(hotels)).toEqual([undefined, undefined]);

  expect(lacks(hotelsFrom(50, 60))).toBe(true);
  expect(lacks([])).toBe(false);
});

/*
 * Drives whole journeys through the real client against a sample back end and real time. The first
 * goes from a polled search through its further pages to the recommendations, which need the id of
 * that search; the second asks for calendar prices, holidays and a discount. Each test has a store
 * of its own, while the back end is shared.
 */
import { startSampleBackend } from '@preview/backend/server';
import { createTestStore } from '@/store/testing';
import { culture } from '@/testing/samples';
import { createHotelsClient } from '../createHotelsClient';
import type { SearchRequest } from '../endpoints/search';
import { RequestCanceller } from '../RequestCanceller';
import { getHolidays, getIndicativePricing } from './calendarPrices';
import { fetchCreateDiscount } from './discount';
import { getGeneralHotels, getGuestHotels } from './recommendedHotels';
import { getSearchResultsFirstPage, paginateSearchResults } from './searchResults';

let backend: Awaited<ReturnType<typeof startSampleBackend>>;
// The address is known only once the back end has started, so createJourney can be called inside a
// test but not while the file loads.
beforeAll(async () => {
  backend = await startSampleBackend();
});
afterAll(() => backend.close());

const lisbon = '27544008';
const search: SearchRequest = {
  ...culture,
  entityId: lisbon,
  checkin: '2030-06-12',
  checkout: '2030-06-14',
  adults: 2,
  rooms: 1,
  limit: 15,
  filters: encodeURIComponent(JSON.stringify([{ type: 'stars', ids: ['5'] }])),
};

const createJourney = () => {
  // The variant goes to both the client and the store: the store's copy is what makes isFastSearch
  // true.
  const config = { hotelsSearchPerformanceImprovement: 'B' };
  const hotelsClient = createHotelsClient({
    ...config,
    backendForFrontendUrl: backend.address,
    bffVersion: 'v41',
  });
  return createTestStore({ config }, { hotelsClient });
};

test('a search fills in, is paged to its end and brings recommendations', async () => {
  const store = createJourney();
  const held = () => store.getState().searchResults;
  // A set drops repeats and keeps the order of insertion, so the many store changes come down to
  // the distinct percentages in the order they appeared. Undefined is the time before the first
  // reply.
  const percentages = new Set<number | undefined>();
  // Subscribed before the dispatch, so that no change is missed. The map's flag marks the whole
  // search as complete; the flag of searchResults can be set in variant B while the search still
  // runs.
  const completed = new Promise<void>(resolve => {
    store.subscribe(() => {
      percentages.add(held().results?.searchStatus?.completionPercentage);
      if (store.getState().hotelMapPlus.searchFinished) resolve();
    });
  });
  // A copy, because the search writes pageKey into the record it is given and `search` is used
  // again below.
  store.dispatch(getSearchResultsFirstPage({ ...search }, 'cycle', new RequestCanceller(), 'first'));
  await completed;
  expect([...percentages]).toEqual([undefined, 25, 70, 100]);

  const counts = [];
  // The bound of five requests keeps a list that never reports its end from looping for ever.
  while (!held().searchResultsEndReached && counts.length < 5) {
    const offset = held().results?.hotels?.length ?? 0;
    counts.push(offset);
    await store.dispatch(
      paginateSearchResults({ ...search, offset }, new RequestCanceller(), `from ${offset}`),
    );
  }
  const { hotels = [], totalHotelsFiltered } = held().results ?? {};
  // The first page filled the limit of 15. The request from 15 brings the remaining hotels, and
  // the one from the total finds nothing more, which sets the end flag.
  expect(counts).toEqual([15, totalHotelsFiltered]);
  expect(hotels.every(({ stars }) => stars === 5)).toBe(true);

  const { searchId } = held().results?.searchStatus ?? {};
  await store.dispatch(getGuestHotels({ ...search, searchId }));
  await store.dispatch(getGeneralHotels({ ...search, searchId, recommendTypes: 'popular,highest' }));
  expect(store.getState()).toMatchObject({
    recommendGuestHotels: { error: false, guestHotels: { guessedGuest: 'couple' } },
    recommendGeneralHotels: {
      error: false,
      generalHotels: { displayGeneralTypeSort: ['popular', 'highest'] },
    },
  });
});

test('the calendar gets its prices and holidays, and a campaign its discount', async () => {
  const store = createJourney();
  const range = { startDate: '2030-06-12', endDate: '2030-06-20' };
  await store.dispatch(getIndicativePricing({ ...culture, ...range, entityId: lisbon }));
  await store.dispatch(getHolidays({ ...culture, entityId: lisbon }));
  await store.dispatch(fetchCreateDiscount({ ...culture, campaignId: 'summer', bookingDate: '2030-06-01' }));

  const { indiciativePricing, holidays, createDiscount } = store.getState();
  // Both ends of the range count: 12 to 20 June gives nine prices.
  expect(Object.values(indiciativePricing.priceBucket).flat()).toHaveLength(9);
  expect(Object.values(holidays.data.dayrange)).toContain('Portugal Day');
  expect(createDiscount).toMatchObject({ isFinished: true, results: { campaignId: 'summer' } });
});

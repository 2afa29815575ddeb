/*
 * Checks the search funnel as the host receives it: the contents of each event, and the GUIDs that
 * tie a page to its search and a hotel to both. Each test loads a fresh copy of the module through
 * startProcess, because the GUIDs are module variables and would otherwise leak from one test to
 * the next. The later tests replace the host's answer to control which GUID comes back, or whether
 * the event is refused.
 */
import { listenForMiniEvents } from '@/analytics/testing';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';

/** The ids of the last events live as long as the process: each test starts one. */
const startProcess = () => {
  // The exclamation mark is sound because isolateModules runs its callback before it returns.
  let events!: typeof import('./TrustedFunnelEvents').TrustedFunnelEvents;
  // A registry of its own makes require evaluate the module again, with both ids undefined.
  jest.isolateModules(() => {
    events = require('./TrustedFunnelEvents').TrustedFunnelEvents;
  });
  return events;
};

/**
 * Months count from 0, as in Date.UTC: day(2024, 2, 1) is 1 March 2024, or '1709251200000'. The
 * time is a string because that is how the received event carries it.
 */
const day = (...date: [number, number, number]) => ({
  unixTimeMillis: String(Date.UTC(...date)),
  dateTimeKind: 'DAY',
});

const rome = { entityId: '7', entityName: 'Rome', class: 'City', suggestItem: 'Rome' };

test('a search tells the place, the stay and the request', async () => {
  const received = listenForMiniEvents();
  await startProcess().logSearch(
    {
      entityId: '7',
      entityName: 'Rome',
      latitude: 51.5074,
      longitude: -0.5,
      checkin: '2024-03-01',
      checkout: '2024-03-04',
      adults: 2,
      rooms: 1,
    },
    { ...rome, type: 'CITY', nation: 'Italy', adm1: 'Lazio', city: '' },
    'request',
  );
  // The coordinates keep their written digits: 51.5074 becomes 515074 with precision 4, and -0.5
  // becomes -5 with precision 1. The encoding may appear under either of the two names.
  const destination = {
    locationAttribute: {
      locationAttributeEncoding: expect.stringMatching('DDB_ID|ENTITY_ID'),
      locationId: '7',
      locationName: 'Rome',
      locationDescriptorLevel: 'CITY',
      locationDescriptors: { NATION: 'Italy', ADM1: 'Lazio' },
    },
    geo: { latitudeInt: { amount: '515074', precision: 4 }, longitudeInt: { amount: '-5', precision: 1 } },
  };
  expect(received()).toEqual([
    [
      'clients.Search',
      {
        businessDomain: 'HOTEL',
        destination,
        startDate: day(2024, 2, 1),
        endDate: day(2024, 2, 4),
        hotelSearch: { adults: 2, rooms: 1, requestId: 'request' },
      },
    ],
  ]);
});

// The precision is the number of digits after the point, so 10 has precision 0. A latitude of 0 or
// null yields no measurement.
test.each([
  [1.25, { amount: '125', precision: 2 }],
  [8.54169, { amount: '854169', precision: 5 }],
  [10, { amount: '10', precision: 0 }],
  [0, undefined],
  [null, undefined],
])('latitude %j is told by its digits', async (latitude, latitudeInt) => {
  const received = listenForMiniEvents();
  await startProcess().logSearch({ latitude }, null, undefined);
  expect(received()[0]?.[1]).toMatchObject({ destination: { geo: latitudeInt ? { latitudeInt } : {} } });
  // toMatchObject accepts extra properties, so an expected empty geo would match a filled one;
  // this line checks that it really is empty.
  if (!latitudeInt) expect(received()[0]?.[1]).toHaveProperty('destination.geo', {});
});

/**
 * The price lies halfway between two whole amounts and is expected as '150'. One key in cug is
 * enough to make the hotel count as a deal.
 */
const hotel = { hotelId: '46951', rawPrice: 149.5, cug: { type: 'mobile' } };

/**
 * Plays the page and then two of its hotels. The page is awaited first, since the hotel events
 * read the GUID that its answer stores. The last hotel has neither price nor cug, to show the
 * values sent in their absence.
 */
const pressCard = async ({
  logSearchResultsPage,
  logSearchResultSelected,
  logSearchResultsOption,
}: ReturnType<typeof startProcess>) => {
  await logSearchResultsPage('-price', {}, [], hotel.cug, 'request');
  await logSearchResultSelected(3, hotel.rawPrice, hotel.hotelId, hotel.cug, 'request');
  await logSearchResultsOption(0, { hotelId: '2' }, 'request');
};

test('the page names its search, and the hotels name both', async () => {
  const host = jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent');
  const received = listenForMiniEvents();
  // The mock records a call before it runs, so the length includes the current one: the search is
  // answered with #1 and the page with #2.
  host.mockImplementation(async name => `${name}#${host.mock.calls.length}`);
  const events = startProcess();
  await events.logSearch({}, null, undefined);
  await pressCard(events);

  const guids = { searchGuid: 'clients.Search#1', searchResultsPageGuid: 'clients.SearchResultsPage#2' };
  const hotelFields = { isCugOffer: true, requestId: 'request' };
  const entity = { locationAttributeEncoding: expect.any(String) };
  const price = { currency: 'GBP', unit: 'WHOLE' };
  // The search event is dropped, as it only supplies the first GUID here. No price filter is
  // expected on the page because no bucket was chosen.
  expect(received().slice(1)).toEqual([
    [
      'clients.SearchResultsPage',
      {
        searchGuid: guids.searchGuid,
        businessDomain: 'HOTEL',
        hotelsFilterAndSort: {
          hotelsSortOrder: 'PRICE_DESCENDING',
          priceDisplay: 'TOTAL',
          starSelectionList: { isNoStarsSelected: true },
          isCugFilterApplied: true,
          requestId: 'request',
        },
      },
    ],
    [
      'clients.SearchResultSelected',
      {
        ...guids,
        index: 3,
        page: 0,
        hotelsSearchResultSelected: {
          ...hotelFields,
          price: { ...price, amount: '150' },
          entityId: { ...entity, locationId: '46951' },
        },
      },
    ],
    [
      'clients.SearchResultsOption',
      {
        ...guids,
        index: 0,
        page: 0,
        hotelsSearchResultsOption: {
          ...hotelFields,
          isCugOffer: false,
          price: { ...price, amount: '0' },
          entityId: { ...entity, locationId: '2' },
        },
      },
    ],
  ]);
});

test('a refused event leaves the ids of the last accepted ones, and none before the first', async () => {
  const host = jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent');
  const received = listenForMiniEvents();
  // Refuses only the next call; later ones fall back to the standing answer. Before pressCard this
  // hits the page event, and the two hotel events still go through.
  const refuse = () => host.mockRejectedValueOnce(new Error('queue is full'));
  const guidsOfLast = () => {
    // After pressCard the last event is the SearchResultsOption, which carries both GUIDs.
    const { searchGuid, searchResultsPageGuid } = received().at(-1)![1] as Record<string, unknown>;
    return [searchGuid, searchResultsPageGuid];
  };
  // One process serves both halves of the test, since the second depends on ids kept from earlier
  // calls.
  const events = startProcess();

  refuse();
  await events.logSearch({}, null, undefined);
  refuse();
  await pressCard(events);
  expect(guidsOfLast()).toEqual([undefined, undefined]);

  host.mockResolvedValue('first');
  await events.logSearch({}, null, undefined);
  await pressCard(events);
  // From here an accepted event would answer 'second'. The search and the page are both refused,
  // so neither may store it, and the answers to the hotel events are not kept as ids.
  host.mockResolvedValue('second');
  refuse();
  await events.logSearch({}, null, undefined);
  refuse();
  await pressCard(events);
  expect(guidsOfLast()).toEqual(['first', 'first']);
});

/*
 * Presses sample cards and checks which events go out, in which order, and what the details page
 * is opened with. Every function of the analytics families is replaced by a recorder that writes
 * into one shared list, so the order across families can be compared. Navigation is watched
 * separately through the push spy. The first test follows a whole press, and the other two cover a
 * hotel viewed before and one without a price.
 */
import { HotelCardActionEvents } from '@/analytics/events/HotelCardActionEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { TrustedFunnelEvents } from '@/analytics/events/TrustedFunnelEvents';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { stateOf } from '@/store/testing';
import { pressHotelCard } from './pressHotelCard';
import { sampleCard } from './testing';

const told: [event: string, ...args: unknown[]][] = [];
/**
 * Replaces each function found among the object's own keys. The resolved promise stands for a
 * finished report, so code that awaits an event carries on in the next microtask.
 */
const listenTo = <Family extends object>(family: Family) => {
  for (const event of Object.keys(family) as (keyof Family & string)[]) {
    jest.spyOn(family, event as never).mockImplementation(((...args: unknown[]) => {
      told.push([event, ...args]);
      return Promise.resolve();
    }) as never);
  }
};

let push: jest.SpyInstance;

// The clock stands at 5000, which is the navigationStartTimestamp expected below. The list is
// emptied in place because the recorders keep writing to the same array.
beforeEach(() => {
  jest.useFakeTimers({ now: 5000 });
  told.length = 0;
  push = jest.spyOn(NavigationBridge, 'push');
  for (const family of [HotelsActionEvents, HotelCardActionEvents, TrustedFunnelEvents]) listenTo(family);
  listenTo(CoreAnalyticsBridge);
});
afterEach(() => jest.runAllTimers());

/**
 * The sample card's hotel is in the middle, at place 1, so there is a neighbour on either side to
 * be reported.
 */
const hotels = ['1', '27544008001', '3'].map(hotelId => ({ hotelId, name: hotelId }));
const entity = { entity_id: '27544008', name: 'Lisbon' };
const state = stateOf({
  searchResults: { results: { hotels, entity } },
  recommendGeneralHotels: { generalHotels: { position: 3 } },
  gatewayServedBy: { host: 'gateway-1' },
  config: { hotelsPoiFilterEnabled: true },
});

const eventNames = () => told.map(([event]) => event);
/**
 * Gives the arguments of the first event of that name, or undefined if it was never sent.
 */
const detailsOf = (event: string) => told.find(([name]) => name === event)?.slice(1);

test('reports the choice, opens the details, and then reports the hotels beside it', async () => {
  const cug = { type: 'logged_in', rawType: 'LOGGED_IN', rawDiscountPercentage: 12 };
  const card = sampleCard({ index: 1, cug, relevantPoiDistance: '300 m from the castle' });
  pressHotelCard(card, state, true);

  const visit = ['home', 'visit-1'];
  expect(detailsOf('logDayviewHotelCardClicked')).toEqual([
    ...visit,
    true,
    12,
    'LOGGED_IN',
    '27544008001',
    148,
    'd_st',
    4,
    true,
  ]);
  // The first undefined is hasCoupon, which the sample leaves out. The position is 2 because index
  // 1 is counted from 1 here.
  expect(detailsOf('logDayviewSearchResultSelected')).toEqual([
    ...visit,
    undefined,
    '27544008001',
    2,
    'search-1',
    'd_st',
  ]);

  expect(push).toHaveBeenCalledTimes(1);
  expect(push.mock.calls[0]![0]).toBe('HDBHotelDetails');
  // toEqual treats undefined fields as missing. The recommendations are handed over because the
  // card's query and the state's search come to the same place and stay.
  expect(push.mock.calls[0]![1]).toEqual({
    prevState: {
      searchResults: { entity },
      queryParameters: card.queryParameters,
      appState: { navigationStartTimestamp: 5000 },
      searchId: 'search-1',
      dayViewPrice: 148,
      gatewayServedBy: state.gatewayServedBy,
      dayViewCheapestOfferPartnerId: 'd_st',
      dayViewCheapestOfferRateId: 'rate-1',
      openedFromHotelsDayView: true,
      openedFromHotelsBrowsed: false,
      openedFromHotelsDetailForIOS: false,
      filters: undefined,
      hasCoupon: undefined,
      locationText: '300 m from the castle',
      recommendGeneralHotels: {
        finishedLoading: false,
        generalHotels: { position: 3 },
        error: false,
        errorMessage: null,
      },
    },
  });

  // Whatever is recorded up to here was sent synchronously, the results page event included. The
  // press queued its continuation before this await, so a single microtask is enough to see the
  // rest. Place 1 is the chosen hotel and is not offered again as an option.
  const before = told.length;
  await Promise.resolve();
  expect(told.slice(before).map(([event, place]) => [event, place])).toEqual([
    ['logSearchResultSelected', 1],
    ['logSearchResultsOption', 0],
    ['logSearchResultsOption', 2],
  ]);
});

// isDayview selects the event, while isBrowseDayView empties the search id, so the card needs both
// fields.
test('a hotel viewed before is reported as such, and opens without the search', () => {
  pressHotelCard(sampleCard({ isDayview: false, isBrowseDayView: true }), state);
  expect(eventNames()).toContain('logViewedHotelCardClick');
  expect(eventNames()).not.toContain('logDayviewHotelCardClicked');
  expect(push.mock.calls[0]![1]).toMatchObject({
    prevState: { searchId: '', openedFromHotelsDayView: false, openedFromHotelsBrowsed: true },
  });
});

// Price 0 and partner id '' both turn into null, whereas the missing members' deal gives false and
// a discount of 0.
test('a hotel without a price has none in the events either', () => {
  pressHotelCard(sampleCard({ rawPrice: 0, cheapestOfferPartnerId: '' }), state);
  expect(detailsOf('logDayviewHotelCardClicked')).toEqual(
    expect.arrayContaining([null, null, '27544008001', null, null, 4, false]),
  );
});

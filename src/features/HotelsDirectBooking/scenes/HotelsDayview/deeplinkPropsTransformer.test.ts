/*
 * Checks how the text values of a link become the search that the results screen opens with, and
 * when a search handed over by the host is kept, replaced or dropped. The clock is frozen, because
 * missing or unreadable dates fall back to days counted from today.
 */
import type { ResultsOpening } from '@/app/payloads';
import { deeplinkPropsTransformer } from './deeplinkPropsTransformer';

// Months count from 0, so this is noon on 10 June 2030, local time. The expected 2030-06-10 and
// 2030-06-11 follow from it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 10, 12) }));
afterEach(() => jest.useRealTimers());

const read = (link: ResultsOpening) => deeplinkPropsTransformer(link).searchParameters;

test('a link becomes a search, and takes the place of the host’s own', () => {
  const link = {
    placeid: '27544008',
    placename: 'Lisbon',
    checkindate: '2030-06-12',
    checkoutdate: '2030-06-15',
    guests: '3',
    rooms: '2',
    source: 'FLIGHT_PQS',
    upsort_hotels: '1,2',
    campaign_id: 'summer',
    filters: '{"stars":"5"}',
    preFilters: '{"stars":"4"}',
  };
  const others = { moduleName: 'HotelsDayView', discountsEnabled: true };
  // The link's values win over entity '1', and filters wins over preFilters, so five stars remain.
  // Keys that don't belong to the link pass through.
  expect(deeplinkPropsTransformer({ ...link, ...others, searchParameters: { entityId: '1' } })).toEqual({
    ...others,
    preFilters: '{"stars":"5"}',
    searchParameters: {
      entityId: '27544008',
      entityName: 'Lisbon',
      searchText: 'Lisbon',
      checkin: '2030-06-12',
      checkout: '2030-06-15',
      adults: 3,
      rooms: 2,
      latitude: null,
      longitude: null,
      target: null,
      trafficSource: 'FLIGHT_PQS',
      upsortHotels: '1,2',
      campaignId: 'summer',
    },
  });
});

test.each([
  [undefined, undefined, '2030-06-10', '2030-06-11'],
  ['2030-06-12', undefined, '2030-06-12', '2030-06-13'],
  // A missing check-out is today: later than a check-in that has passed.
  ['2030-06-01', undefined, '2030-06-01', '2030-06-10'],
  ['2030-06-12', '2030-06-12', '2030-06-12', '2030-06-13'],
  ['2030-06-12T18:30', '2030-06-14 09:00', '2030-06-12', '2030-06-14'],
  ['2030-07', '2030/7/4', '2030-07-01', '2030-07-04'],
  ['2031-02-30', '2031-03-04', '2030-06-10', '2031-03-04'],
  ['soon', 'later', '2030-06-10', '2030-06-11'],
])('a stay from %s to %s is read as %s to %s', (checkindate, checkoutdate, checkin, checkout) => {
  // The room count makes this a link with a search even in the row without dates; otherwise no
  // search would be read.
  expect(read({ rooms: '1', checkindate, checkoutdate })).toMatchObject({ checkin, checkout });
});

test.each([
  ['27544008', '27544008'],
  [27544008 as never, '27544008'],
  ['027544008', null],
  ['27544008x', null],
  ['NaN', null],
  // Read as a number, it is that of another place.
  ['90071992547409931', null],
])('the place %s has the id %s', (placeid, entityId) => {
  // An id must survive the way to a number and back: '027544008' returns without its zero, so it
  // is refused. Missing guests give NaN, not 0.
  expect(read({ placeid })).toMatchObject({ entityId, adults: Number.NaN });
});

test('without a search of its own a link changes nothing', () => {
  const search = { entityId: '1', checkin: '' };
  expect(deeplinkPropsTransformer({ filters: '{}', campaign_id: '1', placeid: '' })).toEqual({});
  expect(read({ searchParameters: search })).toBe(search);
  // Null, '' and 0 all count as blank, so the whole search becomes null. Above, entityId '1' alone
  // was enough to keep the same object.
  expect(read({ searchParameters: { entityId: null, checkin: '', target: 0 } })).toBeNull();
});

/*
 * Checks searches and the endpoints that must agree with them by calling the router's handle
 * directly, without HTTP. The search helper fills in a fixed place and stay, and a test names only
 * what differs. Progress is remembered by correlation id, so the tests that poll use an id of
 * their own, while the others send none and get a completed search at once.
 */
import type { AppliedFilter } from '@/store/model/filters';
import type { Prices } from '@/store/model/prices';
import type { GuestHotels } from '@/store/model/recommendations';
import type { SearchResultsResponse } from '@/store/model/search';
import { handle } from '../router';

/**
 * The names are those of the query parameters, because search copies them into the address as they
 * are.
 */
interface Search {
  entityId?: string;
  sorting?: string;
  offset?: number;
  campaignId?: string;
  fastSearch?: string;
  filters?: AppliedFilter[];
}

/**
 * Three nights: the test of the price range multiplies by 3 because of these dates.
 */
const stay = { checkin: '2027-06-12', checkout: '2027-06-15', adults: '2', rooms: '1' };

const search = ({ filters = [], ...wanted }: Search = {}, correlationid?: string) => {
  // What a test wants comes after the defaults and replaces them, as another entityId does. A key
  // given as undefined would be sent as the text "undefined".
  const query = new URLSearchParams({
    entityId: '27544008',
    ...stay,
    limit: '15',
    ...Object.fromEntries(Object.entries(wanted).map(([key, value]) => [key, String(value)])),
    filters: JSON.stringify(filters),
  });
  const { body } = handle({ address: `/v41/UK/en-GB/EUR/search/?${query}`, headers: { correlationid } });
  return body as SearchResultsResponse & { hotels: object[] };
};

const hotelsOf = (reply: SearchResultsResponse) => reply.hotels ?? [];
/**
 * A hotel without a price counts as 0, so one that follows priced hotels breaks the ascending
 * order.
 */
const prices = (reply: SearchResultsResponse) => hotelsOf(reply).map(({ rawPrice = 0 }) => rawPrice);
const ascending = (values: number[]) => values.toSorted((one, other) => one - other);

test('a search gets further with every poll, and one hotel alone changes at the end', () => {
  // The calls run one after the other under one id, so each gets the next stage. Another test with
  // the same id would shift them.
  const [first, second, third] = [1, 2, 3].map(() => search({}, 'one search'));
  expect([first, second, third].map(reply => reply?.searchStatus)).toMatchObject([
    { status: 'PENDING', firstPageStatus: 'PENDING', completionPercentage: 25 },
    { status: 'PENDING', firstPageStatus: 'COMPLETED', completionPercentage: 70 },
    { status: 'COMPLETED', firstPageStatus: 'COMPLETED', completionPercentage: 100 },
  ]);
  // The first stage cuts the page of 15 down to six.
  expect(first?.hotels).toHaveLength(6);
  // Compared by position: the second stage withholds the first offer of the third hotel, and a
  // hotel that changed places would show up here too.
  const changed = hotelsOf(third!).filter(
    (hotel, index) => JSON.stringify(hotel) !== JSON.stringify(hotelsOf(second!)[index]),
  );
  expect(changed).toHaveLength(1);
});

test('a fast search names hotels before it has their prices', () => {
  // A fresh id makes this the first poll, the one stage that treats a fast search differently.
  const [priced, unpriced] = hotelsOf(search({ fastSearch: 'true' }, 'fast search'));
  expect([priced?.price, unpriced?.price]).toEqual([expect.any(String), undefined]);
});

test('the pages hold every hotel once', () => {
  // 110 hotels fill seven pages of 15 and leave five for the eighth; the ninth is empty. The set
  // finds missing hotels, the length finds repeated ones.
  const ids = Array.from({ length: 9 }, (_, page) => hotelsOf(search({ offset: page * 15 }))).flat();
  expect(new Set(ids.map(({ hotelId }) => hotelId)).size).toBe(110);
  expect(ids).toHaveLength(110);
});

test('sorts by price, by rating and by the distance from a chosen point', () => {
  const byPrice = prices(search({ sorting: 'price' }));
  expect(byPrice).toEqual(ascending(byPrice));
  const ratings = hotelsOf(search({ sorting: '-hotel_rating' })).map(hotel =>
    Number(hotel.reviewSummary?.value),
  );
  expect(ratings).toEqual(ascending(ratings).reverse());

  // The whole option goes back as the filter's poi, since its coordinate is what the distance is
  // measured from.
  const poi = search().poiFilter!.allOptions.find(({ name }) => name === 'Belém Tower')!;
  const [nearest] = hotelsOf(search({ sorting: 'distance', filters: [{ type: 'poi', ids: [], poi }] }));
  expect(nearest?.relevantPoiDistance).toMatch(/^0\.\d km from Belém Tower$/);
});

/**
 * This search runs while the file loads, because test.each needs its rows before any test starts.
 */
const facetNames = search().filters!.map(({ type }) => type);

// Price buckets are chosen by their bounds instead of ids, so they have a test of their own below.
test.each(facetNames.filter(type => type !== 'price_buckets'))(
  'the %s filter leaves as many hotels as it promises',
  type => {
    const { values } = search().filters!.find(facet => facet.type === type)!;
    const promised = values.map(({ count }) => count);
    const left = values.map(({ id }) => search({ filters: [{ type, ids: [id] }] }).totalHotelsFiltered);
    expect(left).toEqual(promised);
    // If each value promised 0 hotels, the comparison above would hold without proving anything.
    expect(Math.max(...left.map(Number))).toBeGreaterThan(0);
  },
);

test('a price range is for the whole stay, whatever the prices shown', () => {
  const range = { type: 'price_buckets', ids: [], price_min: 300, price_max: 450 };
  // For three nights, 300 to 450 means 100 to 150 a night. Both searches must find the same hotels
  // in the same order, or the products would not match.
  const perNight = prices(search({ filters: [{ ...range, nightType: 'per' }] }));
  const total = prices(search({ filters: [{ ...range, nightType: 'total' }] }));
  expect(perNight.map(price => price * 3)).toEqual(total);
  expect(total.every(price => price >= 300 && price <= 450)).toBe(true);
});

// Only the listed fields are compared. Alfama's 16 hotels come first, so those outside begin at
// index 16; around an airport no hotel counts as outside, hence null.
test.each([
  ['a hotel', '27544008002', { hotelPivot: { name: 'Terraço da Colina' }, entity: { entity_type: 'Hotel' } }],
  ['a district', '2754400810', { resultsSummary: '16 hotels in Alfama', outBoundIndex: 16 }],
  ['a sight', '2754400850', { entity: { levelOfEntityType: 'POI' }, outBoundIndex: expect.any(Number) }],
  ['an airport', '2754400855', { resultsSummary: '110 hotels near Lisbon airport', outBoundIndex: null }],
  ['a place without hotels', '27549901', { hotels: [], resultsSummary: 'No hotels in Ilha da Bruma' }],
])('a search for %s', (_place, entityId, expected) => {
  expect(search({ entityId })).toMatchObject(expected);
});

test('with breakfast, a hotel costs the same on recommendations as on its own page', () => {
  const filters = JSON.stringify([{ type: 'meal_plan', ids: ['breakfast_included'] }]);
  const ask = (endpoint: string) => {
    const query = new URLSearchParams({ ...stay, entityId: '27544008', filters });
    return handle({ address: `/v41/UK/en-GB/EUR/${endpoint}?${query}` }).body;
  };
  const { guestHotels } = ask('recommendHotelsV2') as { guestHotels: GuestHotels };
  const { hotels } = guestHotels.guestHotelsList![0]!;
  // Asked in the order of the recommendations, so that the two lists can be compared by position.
  const onTheirPages = hotels.map(({ hotelId }) => (ask(`prices/${hotelId}`) as Prices).cheapestPrice?.price);
  expect(hotels.map(({ price }) => price)).toEqual(onTheirPages);
});

test('a campaign brings direct discounts, and the prices of the journey know of them', () => {
  const reply = search({ campaignId: 'summer' });
  const discounted = hotelsOf(reply).find(({ coupon }) => coupon)!;
  expect(discounted.coupon).toMatchObject({ discountType: 2, discountPercentage: 15 });

  const address = `/v41/UK/en-GB/EUR/prices/${discounted.hotelId}?checkin=2027-06-12&checkout=2027-06-15&adults=2`;
  // The address does not name the campaign; the search id is what leads the prices back to it.
  const headers = { 'search-id': reply.searchStatus.searchId };
  expect(handle({ address, headers }).body).toMatchObject({
    cheapestPrice: { price: discounted.price, couponDeal: { discountType: 2 } },
  });
});

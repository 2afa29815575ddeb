/*
 * Checks how the price selectors decide where offers are shown, which direct-booking rate counts
 * as cheapest, and how coupons and partners are found. The local `rate` and `roomType` build
 * samples, and `stateWith` puts them into the price slice. Several cases leave parts out on
 * purpose, as the selectors must answer for incomplete prices too.
 */
import { pricesOf, rateOf } from '@/testing/samples';
import type { Prices, Rate, RoomType } from '../model/prices';
import { createInitialState } from '../rootReducer';
import { stateOf } from '../testing';
import {
  getCheapestDbookPrice,
  getCheapestPrice,
  getMetaPricesByPartnerId,
  getNoOfferPartners,
  isHasCoupon,
  isHotelDbook,
  selectCheapestDBookPartnerId,
  selectShowFullScreenOtaRates,
  selectShowOtaRatesDrawer,
} from './prices';

const stateWith = (prices: Prices) => stateOf({ hotelPrices: { prices } });

/**
 * `more` is spread last, so a case can overwrite the partner or the price, even with undefined.
 */
const rate = (partnerId: string, rawTotal: number, more?: Partial<Rate>) =>
  rateOf({ partner: { partnerId, name: partnerId }, price: { rawTotal }, ...more });
/**
 * Each argument is one group of rates; without arguments the room type has no rate to offer.
 */
const roomType = (...groups: Rate[][]): RoomType => pricesOf(...groups).roomTypes![0]!;

// The mere presence of `metaInfo` counts as partner offers: an empty object does, null doesn't.
// Likewise one room type makes the hotel bookable, even without rates.
test.each<[string, Prices, { dbook: boolean; fullScreen: boolean; drawer: boolean }]>([
  ['no prices yet', {}, { dbook: false, fullScreen: false, drawer: false }],
  ['partner offers only', { metaInfo: {} }, { dbook: false, fullScreen: true, drawer: false }],
  [
    'direct booking only',
    { roomTypes: [roomType()], metaInfo: null },
    { dbook: true, fullScreen: false, drawer: false },
  ],
  ['both', { roomTypes: [roomType()], metaInfo: {} }, { dbook: true, fullScreen: false, drawer: true }],
])('where partner offers go: %s', (_, prices, expected) => {
  const state = stateWith(prices);
  expect({
    dbook: isHotelDbook(state),
    fullScreen: selectShowFullScreenOtaRates(state),
    drawer: selectShowOtaRatesDrawer(state),
  }).toEqual(expected);
});

// Position decides, not price: 90 wins over 50 because it stands first. Nor does the search move
// on to the second room type when the first one has no rate.
test.each<[string, RoomType[] | undefined, [string | undefined, number | undefined]]>([
  ['is the first one, whatever later ones cost', [roomType([rate('a', 90), rate('b', 50)])], ['a', 90]],
  [
    'is missing when the first room type has no group',
    [roomType(), roomType([rate('a', 90)])],
    [undefined, undefined],
  ],
  [
    'may lack a price and a partner',
    [roomType([rate('a', 1, { price: undefined, partner: undefined })])],
    [undefined, undefined],
  ],
  ['is missing without room types', undefined, [undefined, undefined]],
])('the cheapest direct-booking rate %s', (_, roomTypes, expected) => {
  const state = stateWith({ roomTypes });
  expect([selectCheapestDBookPartnerId(state), getCheapestDbookPrice(state)]).toEqual(expected);
});

test('a coupon is found in any group of any room type', () => {
  const plain = roomType([rate('a', 1)]);
  // The coupon sits on the last rate of the second group, so a selector that looked at first
  // entries alone would miss it.
  const withCoupon = roomType(
    [rate('a', 1)],
    [rate('a', 2), rate('a', 3, { couponDeal: { discountType: 1 } })],
  );
  expect(isHasCoupon(stateWith({ roomTypes: [plain] }))).toBe(false);
  expect(isHasCoupon(stateWith({ roomTypes: [plain, withCoupon] }))).toBe(true);
});

test('a partner with two rates counts with the later one', () => {
  const offer = (partnerId: string, rawPrice: number) => ({ partnerId, partnerName: partnerId, rawPrice });
  // The entries for 'a' are written in list order, so 12 replaces 10.
  const state = stateWith({ metaInfo: { rates: [offer('a', 10), offer('b', 11), offer('a', 12)] } });
  expect(getMetaPricesByPartnerId(state)).toEqual({ a: 12, b: 11 });
});

test('official partners come first, and the stored list keeps its order', () => {
  const noOfferPartners = [
    { partnerId: 'a', is_Official: 0 },
    { partnerId: 'b' },
    { partnerId: 'c', is_Official: 1 },
    { partnerId: 'd', is_Official: true },
  ];
  // The ranks are 0, 0, 1 and 1, as a missing flag counts as 0 and true as 1. The sort is stable,
  // so c stays before d and a before b.
  const state = stateWith({ noOfferPartners });
  expect(getNoOfferPartners(state).map(({ partnerId }) => partnerId)).toEqual(['c', 'd', 'a', 'b']);
  // Sorting in place would have moved 'c' to the front of the stored list.
  expect(noOfferPartners[0]?.partnerId).toBe('a');
});

test('a slice handed over without prices counts as no prices', () => {
  // Parsed JSON has the type any, which lets a slice without its `prices` past the type check.
  const state = createInitialState(JSON.parse('{"hotelPrices":{}}'));
  expect([getCheapestPrice(state), isHotelDbook(state)]).toEqual([null, false]);
});

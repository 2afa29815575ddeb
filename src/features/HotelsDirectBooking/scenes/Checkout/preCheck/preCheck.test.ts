/*
 * Checks the calculations behind the price watch without a store or screen: what a new price or a
 * lost rate does to a hotel's prices, and which outcome an answer leads to. Small builders turn
 * nested lists of rates into a hotel, and `refsOf` turns a result back into such lists, so that
 * order can be compared. The stay is two nights priced per night, so a rate's total of 100 stands
 * beside an offer of 50.
 */
import type { CheapestPrice, PrecheckPrices, Prices, Rate, RateItem } from '@/store/model/prices';
import { pricesOf, rateOf } from '@/testing/samples';
import { cugDealOf } from '../../../components/rates/cugDealOf';
import {
  calculateHotelPricesByPrecheck,
  getRoomAndRateIndex,
  removeRateFromHotelPrices,
} from './priceChanges';
import { hotelOutcome, rateOutcome } from './testOutcome';

/**
 * Partner and room are the same throughout, so `rateRef` alone tells two rates apart.
 */
const rate = (rateRef: string, rawTotal: number, more: Partial<Rate> = {}): Rate =>
  rateOf({ href: { partnerRef: 'p', roomRef: 'r', rateRef }, price: { rawTotal }, ...more });

/**
 * The nesting is rooms, then groups, then rates. Each room is built as a hotel of its own, whose
 * first room is taken and given its own id.
 */
const hotel = (rooms: Rate[][][], more: Partial<Prices> = {}): Prices => ({
  roomTypes: rooms.map((groups, index) => ({ ...pricesOf(...groups).roomTypes![0]!, id: `room ${index}` })),
  ...more,
});
const refsOf = ({ roomTypes }: Prices) =>
  roomTypes?.map(({ rateGroups = [] }) =>
    rateGroups.map(({ rates }) => rates.map(({ href }) => href.rateRef)),
  );

const offer = (partnerId: string, rawPrice: number): RateItem => ({ partnerId, partnerName: '', rawPrice });
const perNight = { nightType: 'per', nights: 2 } as const;
/**
 * Stands in none of the hotels, for the cases where the chosen rate can't be found.
 */
const gone = rate('none', 0);

describe('a new price', () => {
  const prices = hotel([[[rate('a', 100)], [rate('b', 110), rate('c', 120)]], [[rate('d', 105)]]], {
    mostPopularRates: [offer('other', 51), offer('p', 50)],
  });
  // Compared after each test of this block: the prices come from the store, so a calculation has
  // to return new objects and leave its input as it was.
  const before = structuredClone(prices);
  const precheck = (rawTotal: number): PrecheckPrices => ({
    rate: { href: { partnerRef: 'p', roomRef: 'r', rateRef: 'c' }, price: { rawTotal } },
  });
  const change = (rawTotal: number, selected = rate('c', 120, { cugDeal: {} })) =>
    calculateHotelPricesByPrecheck(prices, precheck(rawTotal), selected, perNight);
  afterEach(() => expect(prices).toEqual(before));

  // At 200, `c` stays behind `b`, and the partner's offer stays at 50 because of `a`. At 90.5, `c`
  // passes `b` and its group passes `a`; the offer becomes 90.5 / 2 = 45.25, rounded up to 46.
  test.each([
    [200, [[['a'], ['b', 'c']], [['d']]], [50, 51]],
    [90.5, [[['c', 'b'], ['a']], [['d']]], [46, 51]],
  ])('of %s puts rates, groups, rooms and popular offers in order', (total, refs, popular) => {
    const changed = change(total);
    expect(refsOf(changed)).toEqual(refs);
    expect(changed.mostPopularRates?.map(({ rawPrice }) => rawPrice)).toEqual(popular);
  });

  // The answer still names `c`, but the selected rate decides which one changes, and that one
  // isn't in the hotel.
  test('of a rate that is no longer there changes no rate', () => {
    expect(refsOf(change(1, gone))).toEqual(refsOf(prices));
  });

  test('can move a room to the front', () => {
    const cheaper = {
      rate: { href: { partnerRef: 'p', roomRef: 'r', rateRef: 'd' }, price: { rawTotal: 1 } },
    };
    expect(refsOf(calculateHotelPricesByPrecheck(prices, cheaper, rate('d', 105), perNight))?.[0]).toEqual([
      ['d'],
    ]);
  });

  // The old −10% must not survive: the answer's deal replaces it under either key, and an answer
  // without one leaves no deal, so `undefined` is expected.
  test.each([{}, { cugDeal: { discount: '−5%' } }, { cugRate: { discount: '−5%' } }])(
    'comes with the members’ price %j, whatever there was before',
    deal => {
      const before = rate('a', 90, { cugRate: { discount: '−10%' } });
      const checked = { rate: { href: before.href, price: { rawTotal: 100 }, ...deal } };
      const changed = calculateHotelPricesByPrecheck(hotel([[[before]]]), checked, before, perNight);
      expect(cugDealOf(changed.roomTypes![0]!.rateGroups![0]!.rates[0]!)).toEqual(Object.values(deal)[0]);
    },
  );

  test('means nothing to a hotel without rooms', () => {
    // The same object comes back, not a copy.
    const none = {};
    expect(calculateHotelPricesByPrecheck(none, precheck(1), gone, perNight)).toBe(none);
  });
});

describe('a rate that has gone', () => {
  // Two offers point to the rate that goes. One of them passes to `b` at 110 / 2 = 55 a night, the
  // other stays as it was.
  const otaRates = ['x', 'a', 'a'].map(rateRef => ({ ...offer('p', 1), href: { partnerRef: 'p', rateRef } }));

  test('takes its empty group and room along, and leaves its partner’s offer to the next one', () => {
    // Two features, to show that the offer's policy text is taken from the cancellation policy and
    // not from the meal plan.
    const rateFeatures = ['mealPlan', 'cancellationPolicy'].map(key => ({ key, title: `Plain ${key}` }));
    const prices = hotel([[[rate('a', 100)]], [[rate('b', 110, { rateFeatures })]]], { otaRates });
    const left = removeRateFromHotelPrices(prices, rate('a', 100), perNight);
    const offers = left.otaRates?.map(({ href, rawPrice, roomPolicies }) => [
      href?.rateRef,
      rawPrice,
      roomPolicies,
    ]);
    expect([refsOf(left), offers]).toEqual([
      [[['b']]],
      [
        ['x', 1, undefined],
        ['a', 1, undefined],
        ['b', 55, 'Plain cancellationPolicy'],
      ],
    ]);
    expect(removeRateFromHotelPrices(prices, gone, perNight)).toBe(prices);
  });

  test('of the last room takes the partner from the popular rates', () => {
    // Four offers, of which three remain without `p`; with that the flag for seeing all turns
    // false.
    const mostPopularRates = [offer('p', 1), ...['k', 'l', 'm'].map(id => offer(id, 2))];
    const prices = hotel([[[rate('a', 100)]]], { mostPopularRates, isShowMostPopularSeeAll: true });
    expect(removeRateFromHotelPrices(prices, rate('a', 100), perNight)).toEqual({
      roomTypes: [],
      otaRates: undefined,
      mostPopularRates: mostPopularRates.slice(1),
      isShowMostPopularSeeAll: false,
    });
  });
});

test('a rate that stands in two groups changes in both, and goes from both', () => {
  const prices = hotel([[[rate('a', 100)], [rate('a', 100), rate('b', 120)]]]);
  const dearer = { rate: { ...rate('a', 130), roomDetail: {} } };
  const changed = calculateHotelPricesByPrecheck(prices, dearer, rate('a', 100), perNight);
  const totals = changed.roomTypes?.[0]?.rateGroups?.map(({ rates }) =>
    rates.map(one => one.price?.rawTotal),
  );
  // `a` now costs 130 in both groups. The group with `b` at 120 has become the cheaper one and
  // moves to the front, with `b` ahead of `a`.
  expect(totals).toEqual([[120, 130], [130]]);
  // Without `a` the first group is empty and goes as well, which leaves `b` alone.
  expect(refsOf(removeRateFromHotelPrices(prices, rate('a', 100), perNight))).toEqual([[['b']]]);
});

describe('the best offer of all', () => {
  const known = {
    partnerId: 'p',
    rawPrice: 50,
    price: '£50',
    totalWithTaxes: '£100',
    funnelType: 'dbook',
  } as const;
  const partnerOffer: RateItem = { ...offer('m', 60), price: '£60', funnelType: 'meta' };
  // At 70 this is dearer than all the others, so it doesn't win in any row below.
  const onItsOwnSite: RateItem = { ...offer('p', 70), price: '£70', funnelType: 'meta' };
  const others = { cheapestPrice: known, metaInfo: { rates: [partnerOffer, onItsOwnSite] } };
  const price = { perNight: '£55', rawPerNight: 55, total: '£110', totalWithTaxes: '£110' };
  const next = rate('b', 110, { price: { ...price, rawTotal: 110 } });

  // At 130, `a` costs 65 a night: `next` wins at 55, and without it the partner `m` at 60. At 99.5
  // a night is 49.75, which rounds up to the known 50, so only the total shows the change.
  test.each<[string, Rate[], number, CheapestPrice]>([
    ['stays as the back end told it', [rate('a', 100)], 100, known],
    ['is the next room', [rate('a', 100), next], 130, { partnerId: 'p', price: '£55', funnelType: 'dbook' }],
    ['is a partner’s', [rate('a', 100)], 130, { partnerId: 'm', price: '£60', funnelType: 'meta' }],
    [
      'has its new total, also where a night costs the same',
      [rate('a', 100)],
      99.5,
      { partnerId: 'p', rawPrice: 50, totalWithTaxes: '£99.5' },
    ],
  ])('%s', (_, rates, rawTotal, expected) => {
    const checked = { rate: rate('a', rawTotal, { price: { rawTotal, totalWithTaxes: `£${rawTotal}` } }) };
    const prices = calculateHotelPricesByPrecheck(hotel([[rates]], others), checked, rates[0]!, perNight);
    expect(prices.cheapestPrice).toMatchObject(expected);
  });

  // The known offer has no total while the rate has one. That difference alone must not replace
  // the offer, hence the check for the same object.
  test('stays as the back end told it, also without a total', () => {
    const cheapestPrice = { ...known, totalWithTaxes: undefined };
    const chosen = rate('a', 100, { price: { rawTotal: 100, totalWithTaxes: '£100' } });
    const prices = hotel([[[chosen]]], { cheapestPrice });
    expect(calculateHotelPricesByPrecheck(prices, {}, chosen, perNight).cheapestPrice).toBe(cheapestPrice);
  });

  // The room costs 150 / 2 = 75 a night and `k` asks 70, so `m` at 60 is the best although it
  // stands second: the lowest partner price counts, not the first.
  test('stays a partner’s that comes after a dearer one', () => {
    const cheapestPrice = { partnerId: 'm', price: '£60', rawPrice: 60, funnelType: 'meta' } as const;
    const metaInfo = { rates: [offer('k', 70), partnerOffer] };
    const prices = hotel([[[rate('a', 150)]]], { cheapestPrice, metaInfo });
    expect(calculateHotelPricesByPrecheck(prices, {}, rate('a', 150), perNight).cheapestPrice).toBe(
      cheapestPrice,
    );
  });

  // With the last room gone and no partner rates, the old best offer must not linger.
  test('is none where nothing is left', () => {
    const prices = hotel([[[rate('a', 100)]]], { cheapestPrice: known, metaInfo: null });
    expect(removeRateFromHotelPrices(prices, rate('a', 100), perNight).cheapestPrice).toBeUndefined();
  });
});

test('equal rates are found by partner, room and rate', () => {
  const prices = hotel([[[rate('a', 1)], [rate('b', 1), rate('c', 1)]]]);
  // Found although its price is 9 here and 1 in the hotel: the price plays no part in the match.
  expect(getRoomAndRateIndex(prices, rate('c', 9))).toEqual({
    roomTypeIndex: 0,
    rateGroupIndex: 1,
    rateIndex: 1,
  });
  // All three indexes are −1 together, also for a hotel without a list of rooms.
  const missing = { roomTypeIndex: -1, rateGroupIndex: -1, rateIndex: -1 };
  expect([getRoomAndRateIndex(prices, gone), getRoomAndRateIndex({}, gone)]).toEqual([missing, missing]);
});

/**
 * Even without a single rate in it, `metaInfo` keeps the loss of the last listed room at the level
 * of the rate; where it is absent, the hotel counts as sold out.
 */
const others = { metaInfo: { rates: [] } };

test.each<[string, Prices, boolean, string, string]>([
  ['one per cent more is no change', hotel([[[rate('a', 202)]]]), false, 'testSucceeded', 'rate'],
  ['a little more is dearer', hotel([[[rate('a', 203)]]]), false, 'priceIncreased', 'rate'],
  ['less is cheaper', hotel([[[rate('a', 197)]]]), false, 'priceDecreased', 'rate'],
  ['another rate is none', hotel([[[rate('b', 200)]]]), false, 'entityUnavailable', 'rate'],
  ['the partner knows better', hotel([[[rate('a', 200)]]], others), true, 'entityUnavailable', 'rate'],
  ['its last room', hotel([[[rate('a', 200)]]]), true, 'entityUnavailable', 'hotel'],
  ['nothing at all', { roomTypes: [], metaInfo: null }, false, 'entityUnavailable', 'hotel'],
])('the hotel’s fresh prices: %s', (_, prices, isGone, status, level) => {
  expect(hotelOutcome(prices, rate('a', 200), isGone, perNight)).toMatchObject({ status, level });
});

// For `PriceWatch` no outcome means that nothing is settled and no further question is scheduled.
test('an answer about the rate that nobody knows is no outcome', () => {
  const unknown = { priceCheck: { result: 'FREE' } } as unknown as PrecheckPrices;
  expect([rateOutcome(unknown, () => ({})), rateOutcome({}, () => ({}))]).toEqual([undefined, undefined]);
});

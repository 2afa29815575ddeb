/*
 * Tables of literal inputs pin down the rules that choose a card's price slot, price suffix, old
 * price, badges and location, and whether it may redraw. The functions are called directly,
 * without a store or a rendered card. Only the suffix cases reach further, since their expected
 * texts are what translate returns for English.
 */
import {
  hasBadgePair,
  isWholeStayPrice,
  locationText,
  mayRedraw,
  oldPriceOf,
  priceSlot,
  priceStageOf,
  priceSuffix,
} from './hotelCardRules';

// The variant is looked at before the status, so "A" is settled even while the first page is
// pending.
test.each([
  [undefined, 'B', 'notStarted'],
  ['NOT_STARTED', '', 'notStarted'],
  ['PENDING', 'B', 'loading'],
  ['COMPLETED', 'B', 'settled'],
  ['PENDING', 'A', 'settled'],
] as const)('first page %s in variant "%s": prices are %s', (status, variant, stage) => {
  expect(priceStageOf(status, variant)).toBe(stage);
});

// A total for one night is the nightly price, so it keeps the nightly suffix.
test.each([
  ['per', 3, ' a night'],
  ['total', 3, '/total'],
  ['total', 1, ' a night'],
  [undefined, 3, ' a night'],
] as const)('price type %s, nights %d: "%s"', (priceType, nights, suffix) => {
  expect(priceSuffix(isWholeStayPrice(priceType, nights))).toBe(suffix);
});

// An empty price counts as a missing one. Once prices are settled, searchCompleted alone decides
// between the last two slots.
test.each([
  ['€148', 'settled', false, 'price'],
  ['€148', 'loading', true, 'price'],
  ['', 'loading', true, 'price'],
  [undefined, 'notStarted', true, 'price'],
  ['', 'settled', true, 'notAvailable'],
  ['', 'settled', false, 'placeholder'],
] as const)('price "%s", %s, search completed %s: %s', (price, stage, searchCompleted, slot) => {
  expect(priceSlot({ price, searchCompleted }, stage)).toBe(slot);
});

const cug = { priceWithoutDiscount: '€168' };
const coupon = { priceWithoutCoupon: '€160' };

// With both deals the coupon lets an old price through during loading, but the members' €168 then
// wins over the coupon's €160.
test.each([
  ['no deal', {}, 'settled', undefined],
  ['members, prices loading', { cug }, 'loading', undefined],
  ['members, prices settled', { cug }, 'settled', '€168'],
  ['coupon, prices loading', { coupon }, 'loading', '€160'],
  ['both, prices loading', { cug, coupon }, 'loading', '€168'],
  ['absent as null', { cug: null, coupon: null }, 'settled', undefined],
] as const)('old price with %s', (_, deals, stage, oldPrice) => {
  expect(oldPriceOf(deals, stage)).toBe(oldPrice);
});

// An empty discount counts as none, and toBe insists on a real boolean, not just a truthy string.
test.each([
  [undefined, false],
  [{ cugWithoutLabel: 'Members’ price', discount: '−12%' }, true],
  [{ cugWithoutLabel: '−9% on mobile', discount: '' }, false],
  [{ discount: '−12%' }, false],
])('deal %j makes a pair of badges: %s', (deal, isPair) => {
  expect(hasBadgePair(deal)).toBe(isPair);
});

test.each([
  [true, '300 m from the castle', '300 m from the castle'],
  [true, '', '2 km from the centre'],
  [false, '300 m from the castle', '2 km from the centre'],
])('points of interest %s, at "%s": "%s"', (isEnabled, relevantPoiDistance, text) => {
  expect(locationText({ distance: '2 km from the centre', relevantPoiDistance }, isEnabled)).toBe(text);
});

// Between two known statuses only the step from COMPLETED back to PENDING is refused.
test.each([
  ['PENDING', 'PENDING', true],
  ['PENDING', 'COMPLETED', true],
  ['COMPLETED', 'COMPLETED', true],
  ['COMPLETED', 'PENDING', false],
  ['COMPLETED', undefined, false],
  [undefined, 'PENDING', false],
] as const)('first page from %s to %s: may redraw %s', (before, after, may) => {
  expect(mayRedraw(before, after)).toBe(may);
});

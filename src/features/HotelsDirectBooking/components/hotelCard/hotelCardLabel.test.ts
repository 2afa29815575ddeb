/*
 * Checks the spoken label field by field: each row adds to or overrides the same basic hotel, and
 * expects the whole text, so a stray blank or full stop fails too.
 */
import { hotelCardLabel } from './hotelCardLabel';

/**
 * The index counts from 0, so 1 is spoken as "Hotel 2".
 */
const hotel = { index: 1, hotelName: 'Casa', stars: 4, isWholeStay: false };
/**
 * Most rows only add something after these words, and a row expecting them alone shows that its
 * field is left unspoken.
 */
const name = 'Hotel 2: Casa. 4 stars.';
const feature = (text: string) => ({ key: text, text });
const coupon = { discountType: 2, discountPercentage: 15, priceWithoutCoupon: '€273' };

// Stars are rounded down, 3.5 to 3. Of the two discount types here, only 2 is spoken. The comma
// between the first features has no blank after it.
test.each([
  ['only the name', {}, name],
  ['no name that didn’t come', { hotelName: undefined }, 'Hotel 2: 4 stars.'],
  ['one of the hotels viewed', { index: 0, isBrowseDayView: true }, 'Casa. 4 stars.'],
  ['no stars', { stars: 0 }, 'Hotel 2: Casa. No stars.'],
  ['half a star', { stars: 3.5 }, 'Hotel 2: Casa. 3 stars.'],
  ['a night', { price: '€148' }, `${name} €148 a night.`],
  ['the whole stay', { price: '€444', isWholeStay: true }, `${name} €444 total.`],
  [
    'a direct discount',
    { coupon, cheapestOfferPartnerName: 'Staylark' },
    `${name} Save 15% with Staylark, was €273 a night.`,
  ],
  ['a discount by nobody in particular', { coupon }, `${name} Save 15% was €273 a night.`],
  ['an ordinary coupon', { coupon: { ...coupon, discountType: 1 } }, name],
  ['reviews', { reviewSummary: { value: 4.6, count: 1204 } }, `${name} Rated 4.6 out of 5 in 1204 reviews.`],
  ['a score without reviews', { reviewSummary: { value: 4.6, count: 0 } }, name],
  ['one feature', { rateFeatures: [feature('breakfast')] }, `${name} breakfast.`],
  [
    'three features',
    { rateFeatures: ['breakfast', 'parking', 'wifi'].map(feature) },
    `${name} breakfast,parking and wifi.`,
  ],
  ['distance', { distance: '2 km from the centre' }, `${name} 2 km from the centre.`],
])('speaks %s', (_, fields, label) => {
  expect(hotelCardLabel({ ...hotel, ...fields })).toBe(label);
});

/*
 * Table tests for the lists behind the price breakdowns: nights and surcharges from priceLines,
 * payments from paymentLines, and sections from costSections. The results are flattened to pairs
 * or strings before the comparison, so a case shows names, amounts and their order and leaves
 * other fields out. The expected names come through translate and formatNight, so a change of
 * wording there changes them too.
 */
import { culture } from '@/platform/culture';
import type { Price } from '@/store/model/prices';
import { costSections } from './costSections';
import { paymentLines, priceLines } from './priceLines';

// In the first case the nights win over the base total, and £9 appears nowhere. An empty baseTotal
// falls back to base, here £630. An empty daily list counts as none, so 12 nights make a single
// line.
test.each<[string, Price, number, [name: string, amount?: string][]]>([
  [
    'every night by its date, then what comes on top',
    {
      baseTotal: '£9',
      daily: [
        { date: '2027-03-05', price: '£70' },
        { date: '2027-03-06', price: '£70' },
      ],
      surcharges: { content: [{ name: 'City tax', amount: '£6' }] },
    },
    2,
    [
      ['Mar 5th', '£70'],
      ['Mar 6th', '£70'],
      ['City tax', '£6'],
    ],
  ],
  ['one night', { baseTotal: '£70' }, 1, [['1 night', '£70']]],
  [
    'the price before taxes where the stay has no other',
    { baseTotal: '', base: '£630' },
    9,
    [['9 nights', '£630']],
  ],
  ['a long stay', { baseTotal: '£840', daily: [] }, 12, [['12 nights', '£840']]],
])('a breakdown lists %s', (_, price, nights, expected) => {
  expect(priceLines(price, nights).map(({ name, amount }) => [name, amount])).toEqual(expected);
});

// The locale changes the order of day and month, not just the month's name.
test.each([
  ['en-US', 'Jun 12th'],
  ['de-DE', '12. Jun'],
  ['zh-CN', '6月12日'],
])('in %s a night is %s', (fullLocale, expected) => {
  // Has to come before priceLines, which formats the date during the call.
  jest.replaceProperty(culture, 'fullLocale', fullLocale);
  expect(priceLines({ daily: [{ date: '2030-06-12', price: '£70' }] }, 1)[0]?.name).toBe(expected);
});

// A payment may be a plain string or an object with a text, and both give the same kind of line.
// An empty text gives no line.
test.each<[string, Price['paymentScheduleBreakdown'], string[]]>([
  [
    'a plain amount',
    { payNow: '£20', payOnArrival: { text: '£6', color: 'colorCoral' } },
    ['Paid when you book £20', 'Pay on arrival £6'],
  ],
  ['an empty amount', { payNow: '', payOnArrival: '£6' }, ['Pay on arrival £6']],
  ['no schedule', undefined, []],
])('payments: %s', (_, paymentScheduleBreakdown, expected) => {
  const lines = paymentLines({ paymentScheduleBreakdown });
  expect(lines.map(({ name, payment }) => `${name} ${payment.text}`)).toEqual(expected);
});

/**
 * It has an average although taxes are included, so the first two cases also check that no
 * subtitle appears then.
 */
const price: Price = { baseTotal: '£216', perNightWithoutTaxes: '£72', isPriceIncludeTaxes: true };
const now = { text: '£201', surcharges: [{ name: 'Fees', amount: '£9' }] };
const onArrival = { text: '£6', surcharges: [{ name: 'City tax', amount: '£6' }] };
const discounts = { cugInfo: { discount: '−10%' }, couponDeal: { discountType: 1, discount: '£5' } };

// In the second case payNow exists but its text is empty, so the arrival becomes the first section
// and takes the room and the deals. In the third, an empty cugInfo and a null coupon add nothing.
test.each<[string, Price, number, Parameters<typeof costSections>[2], string[]]>([
  [
    'the room and its discounts go with what is paid now',
    { ...price, payNow: now, payOnArrival: onArrival },
    3,
    discounts,
    ['now £201: 3 nights, Fees, cug, coupon', 'onArrival £6: City tax'],
  ],
  [
    'or on arrival, where nothing is paid now',
    { ...price, payNow: { text: '' }, payOnArrival: onArrival },
    3,
    discounts,
    ['onArrival £6: 3 nights, City tax, cug, coupon'],
  ],
  [
    'several nights without taxes tell their average',
    { ...price, isPriceIncludeTaxes: false, payNow: now },
    3,
    { cugInfo: {}, couponDeal: null },
    ['now £201: 3 nights (£72 a night on average), Fees'],
  ],
  [
    'a single one needs none',
    { ...price, isPriceIncludeTaxes: false, payNow: now },
    1,
    {},
    ['now £201: 1 night, Fees'],
  ],
  ['without payments there is nothing to list', price, 3, discounts, []],
])('total cost: %s', (_, given, nights, deals, expected) => {
  const sections = costSections(given, nights, deals).map(({ when, total, costs }) => {
    const names = costs.map(cost => {
      // Deals carry no name of their own, so their kind stands in the string.
      if (cost.kind !== 'text') return cost.kind;
      return cost.subtitle ? `${cost.name} (${cost.subtitle})` : cost.name;
    });
    return `${when} ${total}: ${names.join(', ')}`;
  });
  expect(sections).toEqual(expected);
});

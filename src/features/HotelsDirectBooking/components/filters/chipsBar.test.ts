/*
 * Checks the label that a chip above the results shows, and the filters to write once such a chip
 * is dismissed. The second table hands filtersWithoutChip the dismissed chip, the applied filters
 * and the chips that remain. Its expected list holds only the filters to write again: one that is
 * absent from it stays as applied and is not emptied.
 */
import type { AppliedFilter, SelectedFilter } from '@/store/model/filters';
import { chipLabel, filtersWithoutChip } from './chipsBar';

const chip = (type: string, id: string, more: Partial<SelectedFilter> = {}) => ({
  type,
  id,
  label: `${type} ${id}`,
  ...more,
});
const filter = (type: string, ...ids: string[]): AppliedFilter => ({ type, ids });

// Equal bounds mark an open range, so 300 to 300 reads 300+. Discount 3 has no translation key and
// falls back to the chip's own label.
test.each([
  [chip('price_buckets', '', { price_min: 50, price_max: 120 }), '£ 50-120'],
  [chip('price_buckets', '', { price_min: 300, price_max: 300 }), '£ 300+'],
  [chip('discounts', '1'), 'Discounts'],
  [chip('discounts', '2'), 'Deals'],
  [chip('discounts', '3'), 'discounts 3'],
  [chip('stars', '1'), 'stars 1'],
])('label of %j', (chip, label) => expect(chipLabel(chip)).toBe(label));

const freeCancellation = 'free_cancellation';
/**
 * The pay_type value is absent from covid here, so a covid chip for it reaches pay_type only
 * through the types linked to its id.
 */
const flexible = [
  filter('cancellation', freeCancellation, 'other'),
  filter('covid', freeCancellation),
  filter('pay_type', 'RoomRates_option_payOnArrival'),
];

// Chain 1,2,4 takes away 1,2 because it has both brands; 1,5 does not, and the filter is written
// unchanged. In the last row the cancellation chip keeps its value in force there, so only covid
// is written.
test.each<[string, SelectedFilter, AppliedFilter[], AppliedFilter[], SelectedFilter[]?]>([
  [
    'one value',
    chip('stars', '4'),
    [filter('stars', '5', '4'), filter('rating', '4.0')],
    [filter('stars', '5')],
  ],
  ['no such filter', chip('poi', 'x'), [filter('stars', '5')], []],
  [
    'prices',
    chip('price_buckets', '', { price_min: 50, price_max: 120 }),
    [{ type: 'price_buckets', ids: [], price_min: 50, price_max: 120, nightType: 'per' }],
    [{ type: 'price_buckets', ids: [], nightType: 'per' }],
  ],
  ['a rating written otherwise', chip('rating', '4.0'), [filter('rating', '4')], [filter('rating')]],
  [
    'a guest rating',
    chip('guest_rating', '4.0'),
    [filter('guest_rating', '4', '3.50')],
    [filter('guest_rating', '3.5')],
  ],
  [
    'a chain that has the brands',
    chip('chain', '1,2,4'),
    [filter('chain', '1,2', '3')],
    [filter('chain', '3')],
  ],
  ['a chain with other brands too', chip('chain', '1,5'), [filter('chain', '1,2')], [filter('chain', '1,2')]],
  [
    'a value linked by the back end',
    chip('cancellation', freeCancellation, { linkageType: 'covid' }),
    flexible,
    [filter('cancellation', 'other'), filter('covid')],
  ],
  [
    'a value linked by the app',
    chip('covid', 'RoomRates_option_payOnArrival'),
    flexible,
    [filter('covid', freeCancellation), filter('pay_type')],
  ],
  [
    'a linked value with another chip',
    chip('covid', freeCancellation),
    flexible,
    [filter('covid')],
    [chip('cancellation', freeCancellation)],
  ],
])('dismissing %s', (_, dismissed, filters, written, otherChips = []) =>
  expect(filtersWithoutChip(dismissed, filters, otherChips)).toEqual(written),
);

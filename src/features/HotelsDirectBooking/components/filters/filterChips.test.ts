/*
 * Checks how chips are made from filter values, how a slider's chip is replaced, and in what order
 * chips stand after Apply. The order matters in the last two tables, as toEqual compares arrays
 * position by position.
 */
import type { SelectedFilter } from '@/store/model/filters';
import { chipOf, chipsAfterApply, withRangeChip } from './filterChips';

const chip = (type: string, id: string, rest: Partial<SelectedFilter> = {}): SelectedFilter => ({
  type,
  id,
  label: id,
  ...rest,
});

// The last two rows expect the same chip from either section: a linked value goes by the other
// filter, with covid as its linkage.
test.each<[string, string | undefined, Partial<SelectedFilter>]>([
  ['meal_plan', undefined, { type: 'meal_plan' }],
  ['covid', undefined, { type: 'covid' }],
  ['covid', 'cancellation', { type: 'cancellation', linkageType: 'covid' }],
  ['cancellation', 'covid', { type: 'cancellation', linkageType: 'covid' }],
])('a value of %s linked to %s', (type, linkageType, expected) => {
  // The count is passed in but not expected back, so a chip that carried it along would fail.
  expect(chipOf(type, { id: 'x', label: 'X', count: 2, linkageType })).toEqual({
    id: 'x',
    label: 'X',
    ...expected,
  });
});

/**
 * Each call makes a new object, so the unchanged range has to be recognised by its type, id and
 * bounds, not by identity.
 */
const price = (price_min: number, price_max: number) => chip('price_buckets', '', { price_min, price_max });
const stars = chip('stars', '5');
const rating = chip('rating', '4.0');

test.each<[string, SelectedFilter[], SelectedFilter, SelectedFilter[]]>([
  ['first of all', [], rating, [rating]],
  ['new: in front', [stars, price(1, 2)], rating, [rating, stars, price(1, 2)]],
  ['changed: in front', [stars, price(1, 2), rating], price(1, 3), [price(1, 3), stars, rating]],
  ['unchanged: in its place', [stars, price(1, 2)], price(1, 2), [stars, price(1, 2)]],
  ['other rating', [stars, chip('rating', '3.0')], rating, [rating, stars]],
])("a slider's chip, %s", (_, chips, changed, expected) => {
  expect(withRangeChip(chips, changed)).toEqual(expected);
});

// Each letter is a chip's id. With ABC chosen and CA shown, B is new and comes first; A and C
// follow in the order chosen, not in the order shown. Chips shown but no longer chosen drop out,
// as the last row has it.
test.each([
  ['ABC', 'CA', 'BAC'],
  ['ABA', '', 'AB'],
  ['AABB', 'B', 'AB'],
  ['', 'AB', ''],
])('chosen %s, shown %s: after Apply %s', (chosen, shown, expected) => {
  const chips = (ids: string) => [...ids].map(id => chip('chain', id));
  expect(chipsAfterApply(chips(chosen), chips(shown))).toEqual(chips(expected));
});

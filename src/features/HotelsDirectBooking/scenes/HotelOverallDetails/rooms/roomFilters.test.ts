/*
 * Checks how filter chips are ordered, how a choice carries over to newer prices, which rates and
 * rooms a choice leaves, and how bed types are offered and named. Cases are written as short
 * strings: small builders turn them into filters, rates and rooms, and results are reduced to
 * strings, counts or totals for comparison.
 */
import type { BedType, Rate, RoomFilter, RoomType } from '@/store/model/prices';
import { bedTypesText, keepChosen, narrowRooms, offeredBedTypes, sortFilters } from './roomFilters';

const filter = (key: string, selected = false, bedTypes?: BedType[]): RoomFilter => ({
  key,
  filterName: key,
  selected,
  bedTypes,
});

/** Filters by their names, those that are chosen with a star. */
const filters = (names: string) =>
  names.split(' ').map(name => filter(name.replace('*', ''), name.endsWith('*')));
const namesOf = (filters: RoomFilter[]) =>
  filters.map(({ key, selected }) => key + (selected ? '*' : '')).join(' ');

// `selected` is already set when the chips are sorted. Index 2 is `c*`, which goes first; index 0
// is `a` without a star, which lands after `b*` and `d*` but before `c` and `e`.
test.each([
  ['chosen: to the front', 'a* b c* d e', 2, 'c* a* b d e'],
  ['no longer chosen: behind those that are', 'a b* c d* e', 0, 'b* d* a c e'],
])('the order of the chips after one is %s', (_, before, pressed, after) => {
  expect(namesOf(sortFilters(filters(before), pressed))).toBe(after);
});

// The last choice outranks the newer prices, so `b*` loses its star. `d` is not among the last
// ones: it keeps its own star, and its place of -1 sorts it before `c` at 0 and `a` at 1.
test.each([
  ['as the last ones were', 'a b* c d*', 'c* a* b gone*', 'd* c* a* b'],
  ['as they come, but for bed types: none are chosen yet', 'a b* bedType*', 'gone', 'b* a bedType'],
  ['with the bed types that were', 'a bedType', 'bedType*', 'bedType* a'],
])('the filters of newer prices are chosen %s', (_, newer, last, expected) => {
  expect(namesOf(keepChosen(filters(newer), filters(last)))).toBe(expected);
});

/** A rate by its total, if that matters, and its features: "meal+" is a good meal plan, "bedType=twin" a value. */
const rate = (features: string): Rate => ({
  href: { partnerRef: features, roomRef: '', rateRef: '' },
  offerType: 'dbook',
  price: { rawTotal: Number.parseInt(features, 10) },
  rateFeatures: features.split(' ').map(feature => {
    // A leading total such as "90" matches too and becomes a neutral feature, which no filter here
    // asks for.
    const [, key = '', good, value] = /^(\w+)(\+)?(?:=(\w+))?$/.exec(feature) ?? [];
    return { key, title: key, value, baselineDelta: good ? 'positive' : 'neutral' };
  }),
});
const room = (id: string, ...groups: string[][]): RoomType => ({
  id,
  rateGroups: groups.map(rates => ({
    commendatoryFlag: '',
    commendatoryValues: [],
    rates: rates.map(rate),
  })),
});
const rooms = [
  room('double', ['meal+ bedType=double', 'meal bedType=double'], ['bedType=double']),
  room('twin', ['meal+ cancel+ bedType=twin']),
  { id: 'bare' },
];
const twin = { title: 'Twin', value: 'twin' };
const double = { title: 'Double', value: 'double' };

// With no filter selected the rooms come back untouched, so `bare` stays and the bed type has no
// effect. Once one is selected, a room without rate groups drops out, and a plain `meal` doesn't
// count, which leaves `double` one rate of three.
test.each<[string, string[], BedType[], Record<string, number[]>]>([
  ['nothing', [], [twin], { double: [2, 1], twin: [1], bare: [] }],
  ['meals', ['meal'], [], { double: [1], twin: [1] }],
  ['meals and cancelling', ['meal', 'cancel'], [], { twin: [1] }],
  ['one bed type', ['bedType'], [twin], { twin: [1] }],
  ['two bed types', ['bedType'], [twin, double], { double: [2, 1], twin: [1] }],
  ['what no room has', ['pool'], [], {}],
])('rooms left by %s', (_, keys, bedTypes, expected) => {
  const left = narrowRooms(
    rooms,
    keys.map(key => filter(key, true)),
    bedTypes,
  );
  const rateCounts = left.map(({ id, rateGroups = [] }) => [id, rateGroups.map(({ rates }) => rates.length)]);
  // Keyed by id, so the order of the rooms isn't compared here.
  expect(Object.fromEntries(rateCounts)).toEqual(expected);
});

test('rooms and groups are sorted by the first rate that is left of them', () => {
  // The 90 has no meal and is dropped, so `double` counts as 120 and comes after `twin` at 110.
  const rooms = [room('double', ['90', '190 meal+'], ['120 meal+', '130']), room('twin', ['110 meal+'])];
  const left = narrowRooms(rooms, filters('meal*'), []).map(({ id, rateGroups = [] }) => [
    id,
    ...rateGroups.map(({ rates }) => rates[0]?.price?.rawTotal),
  ]);
  expect(left).toEqual([
    ['twin', 110],
    ['double', 120, 190],
  ]);
});

test('bed types are offered by whichever filter has them, and cut on their chip', () => {
  expect(
    offeredBedTypes([filter('meal'), filter('other', false, []), filter('bedType', false, [twin])]),
  ).toEqual([twin]);
  // The separator counts: 14 + 2 + 14 is exactly 30 and stays whole, while one letter more is cut
  // to 30 and gets the dots.
  const named = (...lengths: number[]) =>
    bedTypesText(lengths.map(length => ({ title: 'x'.repeat(length), value: '' })));
  expect(named()).toBe('');
  expect(named(14, 14)).toHaveLength(30);
  expect(named(14, 15)).toMatch(/^x{14}, x{14}\.\.\.$/);
});

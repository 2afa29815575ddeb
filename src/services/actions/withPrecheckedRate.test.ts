/*
 * Feeds withPrecheckedRate small price lists and pre-check results, and compares what comes out
 * with objects built by hand. One sample rate is spread into variants, detailOf and checked build
 * the partner's answer, and ratesOf flattens the result for cases that don't care about groups.
 * Where the policy hasn't changed, the rate is updated in its place; where it has, old promises go
 * too and the rate moves to a group of its own.
 */
import type { PrecheckedRate, Prices, Rate, RateGroup, RoomDetail } from '@/store/model/prices';
import { pricesOf, rateOf } from '@/testing/samples';
import { withPrecheckedRate } from './withPrecheckedRate';

const bed = { key: 'bedType', title: 'One double bed' };
const strict = { key: 'cancellationPolicy', title: 'Non-refundable', color: 'red', icon: 'cross' };
/**
 * The cancellation feature stands on both sides of the bed, so a replacement that stops at the
 * first match, or changes the order, shows up.
 */
const rate = rateOf({ rateFeatures: [strict, bed, strict] });
const { href } = rate;
/**
 * A different rateRef is enough to make this another rate, which must come out untouched.
 */
const otherRate: Rate = { ...rate, href: { ...href, rateRef: '2' } };

/**
 * Prices without roomTypes give undefined, hence the "?? []" wherever the result is destructured.
 */
const ratesOf = (prices: Prices) =>
  prices.roomTypes?.flatMap(({ rateGroups = [] }) => rateGroups.flatMap(({ rates }) => rates));

/**
 * The text and the summary travel apart: the feature's descriptions come from cancellationPolicy,
 * its title and colours from the summary entry with that key.
 */
const detailOf = (summary?: NonNullable<RoomDetail['rates']>[number]['rateSummary']): RoomDetail => ({
  rates: [{ cancellationPolicy: { description: 'Free until Friday' }, rateSummary: summary }],
});
const checked = (roomDetail?: RoomDetail): PrecheckedRate => ({
  href: { ...href, partnerPrice: 120, partnerCurrency: 'GBP' },
  roomDetail,
});

const free = {
  key: 'cancellationPolicy',
  title: 'Free cancellation',
  baselineDelta: 'positive',
  color: 'green',
  icon: 'tick',
};

test('the checked rate gets its new conditions wherever it stands; the prices given stay as they were', () => {
  const prices = pricesOf([rate, otherRate], [rate]);
  // A deep copy: a shallow one would share the nested rates and change along with them.
  const before = structuredClone(prices);
  const roomDetail = detailOf([{ ...free, key: 'mealPlan' }, free]);

  const policy = { ...free, descriptions: [{ text: 'Free until Friday' }] };
  const expected = { ...rate, roomDetail, rateFeatures: [policy, bed, policy] };
  expect(ratesOf(withPrecheckedRate(prices, checked(roomDetail)))).toEqual([expected, otherRate, expected]);
  expect(prices).toEqual(before);
});

// "BAD" counts as a change: the first text becomes the new description, and the other two go
// because the check has nothing to replace them. The other values leave all three alone.
test.each([
  ['BAD', ['Free until Friday', undefined, undefined]],
  ['neutral', ['Free', 'Free cancellation', 'Cancel for free']],
  ['', ['Free', 'Free cancellation', 'Cancel for free']],
])('what a rate promised about cancelling, after the change "%s"', (policyChange, expected) => {
  const promises = {
    cancellationPolicy: 'Free',
    cancellationPolicyShortDescription: 'Free cancellation',
    freeMessageForRefundable: 'Cancel for free',
  };
  const check = { ...checked(detailOf([strict])), policyChange };
  const [updated] = ratesOf(withPrecheckedRate(pricesOf([{ ...rate, ...promises }]), check)) ?? [];
  expect(Object.keys(promises).map(key => updated?.[key as keyof typeof promises])).toEqual(expected);
});

test('a rate with a new policy leaves its group, whose heading no longer holds for it', () => {
  // Letters as references keep the order they are written in; Object.entries would put keys such
  // as "2" and "1" in numeric order.
  const inGroup = (commendatoryFlag: string, rates: Record<string, number>): RateGroup => ({
    commendatoryFlag,
    commendatoryValues: [commendatoryFlag],
    rates: Object.entries(rates).map(([rateRef, rawTotal]) => ({
      ...rate,
      href: { ...href, rateRef },
      commendatoryFlag,
      price: { rawTotal },
    })),
  });
  const roomTypes = [
    {
      id: 'double',
      rateGroups: [inGroup('FreeCancellation', { a: 90, paylater: 95, b: 99 }), inGroup('Meal', { c: 97 })],
    },
  ];
  const check = {
    href: { ...href, rateRef: 'paylater' },
    roomDetail: detailOf([strict]),
    policyChange: 'bad',
  };
  const updated = withPrecheckedRate({ roomTypes }, check);
  const groups = updated.roomTypes![0]!.rateGroups!;
  // Groups are sorted by the total of their first rate. The new group is appended last with 95,
  // and the sort puts it between 90 and 97.
  expect(groups.map(group => [group.commendatoryValues, group.rates.map(each => each.href.rateRef)])).toEqual(
    [
      [['FreeCancellation'], ['a', 'b']],
      [[], ['paylater']],
      [['Meal'], ['c']],
    ],
  );
  const { commendatoryFlag, rates } = groups[1]!;
  // The flag is the reference with dots between its letters, so "paylater" ends as
  // "p.a.y.l.a.t.e.r" and no longer contains "pay".
  expect(rates[0]!.commendatoryFlag).toBe(commendatoryFlag);
  // Its card would leave out these terms.
  expect(commendatoryFlag).not.toMatch(/cancellation|pay|meal/i);
  // A second run takes the rate out of its own group, drops that group as empty and builds the
  // same one again.
  expect(withPrecheckedRate(updated, check)).toEqual(updated);
});

test('conditions without a summary lose the title and colours of the old ones', () => {
  const [updated] = ratesOf(withPrecheckedRate(pricesOf([rate]), checked(detailOf()))) ?? [];
  // The old colour and icon are overwritten with undefined, which toEqual treats as absent.
  expect(updated?.rateFeatures?.[0]).toEqual({
    key: 'cancellationPolicy',
    title: '',
    descriptions: [{ text: 'Free until Friday' }],
  });
});

test('stored rates without a reference, and groups without rates, are passed over', () => {
  // Parsed from JSON because the type wouldn't allow a rate without its href.
  const unreferenced: Rate = JSON.parse('{"offerType":"dbook"}');
  const { roomTypes: [roomType] = [] } = pricesOf([unreferenced, rate]);
  const emptyGroup: RateGroup = JSON.parse('{"commendatoryFlag":""}');
  const prices = { roomTypes: [{ ...roomType!, rateGroups: [emptyGroup, ...roomType!.rateGroups!] }] };
  const roomDetail = { name: 'Double room' };
  expect(withPrecheckedRate(prices, checked(roomDetail)).roomTypes?.[0]?.rateGroups).toMatchObject([
    emptyGroup,
    { rates: [unreferenced, { ...rate, roomDetail }] },
  ]);
});

test('a room without rates changes no conditions', () => {
  const roomDetail = { name: 'Double room' };
  expect(ratesOf(withPrecheckedRate(pricesOf([rate]), checked(roomDetail)))).toEqual([
    { ...rate, roomDetail },
  ]);
});

// The total is copied only when the raw totals are equal: 240 matches, 260 is a new price that the
// traveller hasn't accepted.
test.each([
  [240, '£254'],
  [260, undefined],
])('a price of 240 without its total gets that of a checked price of %s: %s', (rawTotal, totalWithTaxes) => {
  const check = { ...checked(), price: { rawTotal, totalWithTaxes: '£254' } };
  const [updated] =
    ratesOf(withPrecheckedRate(pricesOf([{ ...rate, price: { rawTotal: 240 } }]), check)) ?? [];
  expect(updated?.price).toEqual({ rawTotal: 240, totalWithTaxes });
});

const told: Rate = {
  ...rate,
  roomDetail: detailOf(),
  cancellationPolicy: 'Free',
  freeMessageForRefundable: 'Cancel for free',
};

test.each<[string, RoomDetail | undefined]>([
  ['the room', undefined],
  ['cancelling', { rates: [{}] }],
])(
  'a check that says nothing about %s leaves what was known, unless the policy has changed',
  (_, roomDetail) => {
    const check = checked(roomDetail);
    const [kept] = ratesOf(withPrecheckedRate(pricesOf([told]), check)) ?? [];
    expect(kept).toEqual({ ...told, roomDetail: roomDetail ?? told.roomDetail });

    const [changed] = ratesOf(withPrecheckedRate(pricesOf([told]), { ...check, policyChange: 'bad' })) ?? [];
    // Both cancellation features are removed, which leaves the bed, and the old promises are gone.
    // In the first case the old roomDetail goes as well.
    expect(changed).toEqual({
      ...rate,
      roomDetail,
      rateFeatures: [bed],
      commendatoryFlag: expect.any(String),
    });
  },
);

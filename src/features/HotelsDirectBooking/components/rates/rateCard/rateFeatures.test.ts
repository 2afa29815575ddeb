/*
 * Checks which terms a rate's card lists, alone and among the rates of its group, and how beds are
 * worded. The first table relies on the group's flag and the partner, the second on comparing the
 * rates' texts. Together they pin that a term is not repeated on the card once its flag or heading
 * has said it.
 */
import type { Rate, RateFeature } from '@/store/model/prices';
import { cardFeatures, sharedTerms, withExtraBed } from './rateFeatures';

/**
 * The title equals the key, so a plain feature can be recognised by either.
 */
const feature = (key: string, baselineDelta = 'neutral'): RateFeature => ({ key, title: key, baselineDelta });
/**
 * Deliberately unlike the card's order, and with `bedType`, which cards don't list: the expected
 * keys prove both the sorting and the choice.
 */
const features = ['maxOccupancy', 'bedType', 'paymentPolicy', 'cancellationPolicy', 'mealPlan'].map(key =>
  feature(key),
);

/**
 * An omitted flag leaves nothing to filter out. The partner matters only for flags that name
 * meals.
 */
const rate = (commendatoryFlag?: string, partnerId = 'd_ni', rateFeatures = features): Rate => ({
  href: { partnerRef: 'p', roomRef: 'r', rateRef: 't' },
  offerType: 'dbook',
  partner: { partnerId, name: 'NIDO.' },
  commendatoryFlag,
  rateFeatures,
});

// The flag is matched by parts and without regard to case: "FREECancellation_PayLater" contains
// "cancellation" and "pay", so both policies go and meals and occupancy stay.
test.each<[string, Rate, string[]]>([
  [
    'all terms, in the order of the card',
    rate(),
    ['mealPlan', 'cancellationPolicy', 'paymentPolicy', 'maxOccupancy'],
  ],
  ['not what its group says already', rate('FREECancellation_PayLater'), ['mealPlan', 'maxOccupancy']],
  [
    'meals also where the group names them',
    rate('Meal'),
    ['mealPlan', 'cancellationPolicy', 'paymentPolicy', 'maxOccupancy'],
  ],
  [
    'no meals at the one partner whose groups share them',
    rate('Meal_Pay', 'd_ad'),
    ['cancellationPolicy', 'maxOccupancy'],
  ],
  ['nothing without features', rate('', 'd_ni', []), []],
])('a card tells %s', (_, given, expected) => {
  // No group is passed, so this takes the path that filters by flag.
  expect(cardFeatures(given).map(({ key }) => key)).toEqual(expected);
});

/** A rate's breakfast, the last day to cancel it, and how it is paid. */
const terms = (meals: string, lastDay: string, payment = 'Pay at the hotel') =>
  rate('Meal_FreeCancellation_Pay', 'd_ad', [
    { key: 'mealPlan', title: meals, baselineDelta: meals === 'Room only' ? 'neutral' : 'positive' },
    { key: 'cancellationPolicy', title: `Free until ${lastDay}`, baselineDelta: 'positive' },
    { key: 'paymentPolicy', title: payment, baselineDelta: 'neutral' },
  ]);

// Each row gives the rates, the heading's texts, and then one list per rate of what its card still
// shows. In the last row both meal plans are positive, so the heading says "Breakfast included"
// for both. "All inclusive" differs from that text and stays on its card.
test.each<[string, Rate[], string[], string[][]]>([
  [
    'another last day to cancel',
    [terms('Breakfast included', '5 June'), terms('Breakfast included', '7 June')],
    ['Breakfast included', 'Pay at the hotel'],
    [['Free until 5 June'], ['Free until 7 June']],
  ],
  [
    'other meals, one without any',
    [terms('Breakfast included', '5 June'), terms('Room only', '5 June', 'Pay now')],
    ['Free until 5 June'],
    [
      ['Breakfast included', 'Pay at the hotel'],
      ['Room only', 'Pay now'],
    ],
  ],
  [
    'more than breakfast',
    [terms('Breakfast included', '5 June'), terms('All inclusive', '5 June')],
    ['Breakfast included', 'Free until 5 June', 'Pay at the hotel'],
    [[], ['All inclusive']],
  ],
])(
  'rates of a group with %s: the heading shows what they share, each card the rest',
  (_, rates, shared, rest) => {
    // The empty flag here is not read. The rates carry a flag naming all three terms, yet their
    // cards keep what differs, since with a group only the shared texts are left out.
    const group = { commendatoryFlag: '', commendatoryValues: [], rates };
    expect(sharedTerms(group)).toEqual(shared);
    expect(rates.map(each => cardFeatures(each, group).map(({ title }) => title))).toEqual(rest);
  },
);

// A missing part also takes the " + " with it.
test.each([
  ['2 beds', '1 extra bed', '2 beds + 1 extra bed'],
  [undefined, '1 extra bed', '1 extra bed'],
  ['2 beds', undefined, '2 beds'],
])('beds (%s) and an extra one (%s) read "%s"', (title, extraBed, expected) => {
  expect(withExtraBed({ ...rate(), extraBed }, { key: 'bedType', title } as RateFeature)).toBe(expected);
});

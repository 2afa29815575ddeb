import type { Rate, RateFeature } from '@/store/model/prices';
import { cardFeatures, withExtraBed } from './rateFeatures';

const feature = (key: string, baselineDelta = 'neutral'): RateFeature => ({ key, title: key, baselineDelta });
const features = ['maxOccupancy', 'bedType', 'paymentPolicy', 'cancellationPolicy', 'mealPlan'].map(key =>
  feature(key),
);

const rate = (commendatoryFlag?: string, partnerId = 'd_ni', rateFeatures = features): Rate => ({
  href: { partnerRef: 'p', roomRef: 'r', rateRef: 't' },
  offerType: 'dbook',
  partner: { partnerId, name: 'NIDO.' },
  commendatoryFlag,
  rateFeatures,
});

test.each<[string, Rate, boolean, string[]]>([
  [
    'all terms, in the order of the card',
    rate(),
    false,
    ['mealPlan', 'cancellationPolicy', 'paymentPolicy', 'maxOccupancy'],
  ],
  ['not what its group says already', rate('FREECancellation_PayLater'), false, ['mealPlan', 'maxOccupancy']],
  [
    'meals also where the group names them',
    rate('Meal'),
    false,
    ['mealPlan', 'cancellationPolicy', 'paymentPolicy', 'maxOccupancy'],
  ],
  [
    'no meals at the one partner whose groups share them',
    rate('Meal_Pay', 'd_ad'),
    false,
    ['cancellationPolicy', 'maxOccupancy'],
  ],
  ['no usual meals among the rates of a group', rate(), true, ['maxOccupancy']],
  [
    'meals worth pointing out among the rates of a group',
    rate('', 'd_ni', [feature('mealPlan', 'positive'), feature('mealPlan')]),
    true,
    ['mealPlan'],
  ],
  ['nothing without features', rate('', 'd_ni', []), false, []],
])('a card tells %s', (_, given, isInGroup, expected) => {
  expect(cardFeatures(given, isInGroup).map(({ key }) => key)).toEqual(expected);
});

test.each([
  ['2 beds', '1 extra bed', '2 beds + 1 extra bed'],
  [undefined, '1 extra bed', '1 extra bed'],
  ['2 beds', undefined, '2 beds'],
])('beds (%s) and an extra one (%s) read "%s"', (title, extraBed, expected) => {
  expect(withExtraBed({ ...rate(), extraBed }, { key: 'bedType', title } as RateFeature)).toBe(expected);
});

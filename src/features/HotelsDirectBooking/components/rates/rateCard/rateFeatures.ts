import type { Rate, RateFeature } from '@/store/model/prices';

/** Which features are told where, in this order. */
const featureKeys = {
  /** On a card that stands for its group. */
  card: [
    'mealPlan',
    'cancellationPolicy',
    'paymentPolicy',
    'maxOccupancy',
    'confirmationType',
    'smoking',
    'windows',
  ],
  /** On a card among all rates of its group, below a heading that tells the rest. */
  cardInGroup: ['mealPlan', 'maxOccupancy', 'confirmationType', 'smoking', 'windows'],
  groupHeading: ['mealPlan', 'cancellationPolicy', 'paymentPolicy'],
  /** Above a rate's details, which tell its policies at length. */
  summary: ['bedType', 'maxOccupancy'],
  summaryRest: ['smoking', 'windows'],
  policies: ['mealPlan', 'cancellationPolicy', 'confirmationType'],
} as const;

export const isNeutral = ({ baselineDelta }: RateFeature) => !baselineDelta || baselineDelta === 'neutral';

/** The first feature of each key, in the order of the keys. */
export const pickFeatures = (
  { rateFeatures, rateBriefFeatures }: Rate,
  place: keyof typeof featureKeys,
): RateFeature[] =>
  featureKeys[place].flatMap(
    key => (rateFeatures ?? rateBriefFeatures)?.find(feature => feature.key === key) ?? [],
  );

/** A feature's text; that of the beds also names the one that can be added. */
export const withExtraBed = ({ extraBed }: Rate, { key, title }: RateFeature) =>
  key === 'bedType' ? [title, extraBed].filter(Boolean).join(' + ') : title;

/** Leaves out what the flag of the rate's group already says: "FreeCancellation_PayOnArrival". */
const filterRateFeatures = (
  features: RateFeature[],
  commendatoryFlag = '',
  partnerId?: string,
): RateFeature[] => {
  const flag = commendatoryFlag.toLowerCase();
  const stated = [
    flag.includes('cancellation') && 'cancellationPolicy',
    // Other partners' groups mix rates of different meals.
    flag.includes('meal') && partnerId === 'd_ad' && 'mealPlan',
    flag.includes('pay') && 'paymentPolicy',
  ];
  return features.filter(({ key }) => !stated.includes(key));
};

/** What a card lists of its rate. Among the rates of a group, a meal plan is only worth a line where it adds something. */
export const cardFeatures = (rate: Rate, isInGroup: boolean): RateFeature[] => {
  const features = filterRateFeatures(
    pickFeatures(rate, isInGroup ? 'cardInGroup' : 'card'),
    rate.commendatoryFlag,
    rate.partner?.partnerId,
  );
  return isInGroup ? features.filter(feature => feature.key !== 'mealPlan' || !isNeutral(feature)) : features;
};

import { intersection } from 'es-toolkit/array/intersection';
import { translate } from '@/shared/translations/translate';
import type { Rate, RateFeature, RateGroup } from '@/store/model/prices';

/** Which features are shown where, in this order. */
const featureKeys = {
  card: [
    'mealPlan',
    'cancellationPolicy',
    'paymentPolicy',
    'maxOccupancy',
    'confirmationType',
    'smoking',
    'windows',
  ],
  groupHeading: ['mealPlan', 'cancellationPolicy', 'paymentPolicy'],
  /** Above a rate's details, which show its policies in full. */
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

const headingTerms = (rate: Rate): string[] =>
  pickFeatures(rate, 'groupHeading').map(({ key, baselineDelta, title }) =>
    key === 'mealPlan' && baselineDelta === 'positive' ? translate('hbd_breakfast_included') : title,
  );

/** What the heading above a group's rates may say: each can have meals and a last day to cancel of its own. */
export const sharedTerms = ({ rates }: RateGroup): string[] =>
  rates.map(headingTerms).reduce((shared, terms) => intersection(shared, terms));

/** What a card lists of its rate: not what the group's flag says or, among all rates of the group, their heading. */
export const cardFeatures = (rate: Rate, groupAround?: RateGroup): RateFeature[] => {
  const features = pickFeatures(rate, 'card');
  if (!groupAround) return filterRateFeatures(features, rate.commendatoryFlag, rate.partner?.partnerId);
  const shared = sharedTerms(groupAround);
  return features.filter(({ title }) => !shared.includes(title));
};

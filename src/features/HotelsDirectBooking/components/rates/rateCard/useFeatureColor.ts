import { useLmrColorScheme } from '@/shared/kit/appearance';
import type { RateFeature } from '@/store/model/prices';
import { inkByName } from '../inkByName';
import { isNeutral } from './rateFeatures';

/** Gives the colour of a feature that is worth pointing out; none for the others. */
export const useFeatureColor = () => {
  const scheme = useLmrColorScheme();
  return (feature: RateFeature) => (isNeutral(feature) ? undefined : inkByName(feature.color, scheme));
};

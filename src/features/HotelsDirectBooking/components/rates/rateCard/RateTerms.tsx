/*
 * Lists a rate's terms as icon lines, in the order that `cardFeatures` gives them. With
 * `groupAround` set, that function drops what the group's rates share; without it, what the
 * group's flag states.
 */
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import type { Rate, RateGroup } from '@/store/model/prices';
import { IconLine } from './IconLine';
import { cardFeatures } from './rateFeatures';
import { useFeatureColor } from './useFeatureColor';

type RateTermsProps = {
  rate: Rate;
  /** The card stands among all rates of this group. */
  groupAround?: RateGroup;
};

/** What the rate includes, and on which terms. */
export const RateTerms = ({ rate, groupAround }: RateTermsProps) => {
  const colorOf = useFeatureColor();
  // An extra bed is listed right after the occupancy, so a rate without a `maxOccupancy` line
  // shows none here.
  return (
    <View style={styles.terms}>
      {cardFeatures(rate, groupAround).flatMap(feature => [
        <IconLine key={feature.key} icon={feature.icon} color={colorOf(feature)}>
          {feature.title}
        </IconLine>,
        feature.key === 'maxOccupancy' && rate.extraBed && (
          <IconLine key="extraBed" icon="hotels">
            {rate.extraBed}
          </IconLine>
        ),
      ])}
    </View>
  );
};

const styles = StyleSheet.create({ terms: { flexGrow: 1, flexShrink: 1, gap: tokens.spacingSm } });

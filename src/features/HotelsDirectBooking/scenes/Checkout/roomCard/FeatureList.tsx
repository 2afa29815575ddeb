/*
 * Draws rate features as lines with an icon, stacked or in a wrapping row. The caller picks the
 * features and their order; the party's size comes from the store, and the colour of each line
 * from useFeatureColor.
 */
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { useAppSelector } from '@/store/hooks';
import type { Rate, RateFeature } from '@/store/model/prices';
import { getAdults, getRooms } from '@/store/selectors/stayDates';
import { IconLine } from '../../../components/rates/rateCard/IconLine';
import { withExtraBed } from '../../../components/rates/rateCard/rateFeatures';
import { useFeatureColor } from '../../../components/rates/rateCard/useFeatureColor';
import { partySummary } from '../../../components/searchControls/staySummary';

type FeatureListProps = {
  rate: Rate;
  features: RateFeature[];
  /** Beside each other as far as they fit. */
  isRow?: boolean;
};

/** Features of the rate. In place of how many the room takes it says who is coming. */
export const FeatureList = ({ rate, features, isRow = false }: FeatureListProps) => {
  const colorOf = useFeatureColor();
  // Worked out even for an empty list: the selectors are hooks and must run on every render, so
  // they can't move behind the length check.
  const party = partySummary({
    adults: useAppSelector(getAdults),
    rooms: useAppSelector(getRooms),
    childrenAges: useAppSelector(({ queryParameters }) => queryParameters.childrenAges),
  });
  // The comparison yields false for an empty list, which draws nothing. A bare length would yield
  // 0, which React Native tries to draw as text outside a text element.
  return (
    features.length > 0 && (
      <View style={isRow ? styles.row : styles.column}>
        {features.map(feature => (
          <IconLine key={feature.key} icon={feature.icon} color={colorOf(feature)}>
            {feature.key === 'maxOccupancy' ? party : withExtraBed(rate, feature)}
          </IconLine>
        ))}
      </View>
    )
  );
};

const styles = StyleSheet.create({
  column: { gap: tokens.spacingSm },
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: tokens.spacingMd, columnGap: tokens.spacingBase },
});

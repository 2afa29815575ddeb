import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Rate, RateFeature, RateGroup } from '@/store/model/prices';
import { DottedTexts } from './DottedTexts';
import { pickFeatures } from './rateFeatures';

type RateGroupHeadingProps = {
  group: RateGroup;
  /** The heading stands above all rates of the group: one of them tells the terms that they share. */
  rate?: Rate;
};

const termOf = (feature: RateFeature) =>
  feature.key === 'mealPlan' && feature.baselineDelta === 'positive'
    ? translate('hbd_breakfast_included')
    : feature.title;

/** What makes the rates of a group worth choosing. */
export const RateGroupHeading = ({ group, rate }: RateGroupHeadingProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <>
      {group.commendatoryValues.length > 0 && (
        <View style={styles.values}>
          {group.commendatoryValues.map((value, index) => (
            <LmrText key={index} weight="emphasized" style={styles.value}>
              {value}
            </LmrText>
          ))}
        </View>
      )}
      {rate && (
        <>
          <DottedTexts
            texts={pickFeatures(rate, 'groupHeading').map(feature => ({ text: termOf(feature) }))}
            style={styles.terms}
          />
          <Rule style={styles.line} />
        </>
      )}
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  values: { gap: tokens.spacingSm },
  value: { lineHeight: tokens.lineHeightBase },
  terms: { color: colors.textSecondaryColor },
  line: { marginVertical: tokens.spacingSm },
});

/*
 * Lists a group's commendatory values and, above all rates, the terms from sharedTerms with a rule
 * below. The two parts don't depend on each other: a group without values can still show its
 * terms, and one that needs neither part renders an empty fragment.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import type { RateGroup } from '@/store/model/prices';
import { DottedTexts } from './DottedTexts';
import { sharedTerms } from './rateFeatures';

type RateGroupHeadingProps = {
  /**
   * Its commendatoryValues must be an array, if an empty one, as the length is read without a
   * check.
   */
  group: RateGroup;
  /** The heading stands above all rates of the group: it also gives the terms that they share. */
  isAboveAll: boolean;
};

/** What makes the rates of a group worth choosing. */
export const RateGroupHeading = ({ group, isAboveAll }: RateGroupHeadingProps) => {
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
      {isAboveAll && (
        <>
          <DottedTexts texts={sharedTerms(group).map(text => ({ text }))} style={styles.terms} />
          <Rule style={styles.line} />
        </>
      )}
    </>
  );
};

/**
 * The terms style goes to DottedTexts, which applies it after its own, so this colour wins over
 * the one set there.
 */
const sheet = LmrDynamicStyleSheet.create({
  values: { gap: tokens.spacingSm },
  value: { lineHeight: tokens.lineHeightBase },
  terms: { color: colors.textSecondaryColor },
  line: { marginVertical: tokens.spacingSm },
});

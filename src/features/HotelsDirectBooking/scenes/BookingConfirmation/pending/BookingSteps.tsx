/*
 * Draws the stages of a booking as a column of icons and texts, joined by lines that fill with
 * colour. The caller's `lit` number alone decides the look; nothing is timed or stored here. A
 * step counts as done while its index is below `lit`, and the line beneath it is coloured by its
 * own state together with that of the step after it.
 */
import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { GradientView } from '@/shared/kit/GradientView';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { LitStep } from './lightSteps';

/**
 * The order matters: an entry's index is compared with `lit`. The texts also serve as React keys,
 * so each has to be unique.
 */
const steps = ['hdb_booking_submitting', 'hdb_booking_creating', 'hdb_booking_confirm'];

const ways = { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint05 };

/** What is being done for the traveller, with a way from each step to the next one. */
export const BookingSteps = ({ lit }: { lit: LitStep }) => {
  const scheme = useLmrColorScheme();
  return (
    <View>
      {steps.map((text, index) => {
        const isDone = index < lit;
        /** Half of the way to the next step belongs to each of the two. */
        const doneShare = (Number(isDone) + Number(index + 1 < lit)) / 2;
        // With `lit` at 2, the first line gets (1 + 1) / 2 = 1 and the second (1 + 0) / 2 = 0.5.
        // Both gradient stops get this same share, so green ends at a sharp edge instead of
        // blending.
        return (
          <View key={text} style={styles.step}>
            <View style={styles.way}>
              <LmrIcon
                icon={isDone ? 'tick-circle' : 'time'}
                small
                style={[styles.icon, { color: (isDone ? ink.colorFern : ink.colorZephGrayTint04)[scheme] }]}
              />
              {index < steps.length - 1 && (
                <GradientView
                  colors={[colors.colorFern, ways[scheme]]}
                  locations={[doneShare, doneShare]}
                  style={styles.line}
                />
              )}
            </View>
            <LmrText
              textStyle="sm"
              style={[styles.text, !isDone && { color: ink.colorZephGrayTint03[scheme] }]}
            >
              {translate(text)}
            </LmrText>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: tokens.spacingMd },
  way: { alignItems: 'center' },
  icon: { lineHeight: tokens.lineHeightSm },
  line: { flex: 1, width: tokens.borderSizeLg, minHeight: tokens.spacingBase },
  text: { flexShrink: 1, lineHeight: tokens.lineHeightSm, paddingBottom: tokens.spacingBase },
});

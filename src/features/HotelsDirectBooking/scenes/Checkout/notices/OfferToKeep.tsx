/*
 * Lays out a title and a description beside a switch, and keeps no state of its own.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSwitch } from '@/shared/kit/LmrSwitch';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';

interface OfferToKeepProps {
  /**
   * Also the switch's accessibility label, because the visible title is a separate element that a
   * screen reader wouldn't tie to it.
   */
  title: string;
  description: string;
  /**
   * No copy is kept here, so the parent has to store what `onChange` gives and pass it back.
   */
  value: boolean;
  onChange: (value: boolean) => void;
  /**
   * Goes to the whole row, not to the switch.
   */
  testID?: string;
}

/** Offers to keep something typed for the next booking. */
export const OfferToKeep = ({ title, description, value, onChange, testID }: OfferToKeepProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.row} testID={testID}>
      <View style={styles.texts}>
        <LmrText style={styles.title} weight="emphasized">
          {title}
        </LmrText>
        <LmrText style={styles.description} textStyle="sm">
          {description}
        </LmrText>
      </View>
      <LmrSwitch accessibilityLabel={title} onValueChange={onChange} value={value} />
    </View>
  );
};

/**
 * With `flex: 1` the texts take the width that the switch leaves, so long translations wrap
 * instead of pushing it out of the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: { maxWidth: widths.form, flexDirection: 'row', alignItems: 'center', gap: tokens.spacingBase },
  texts: { flex: 1, gap: tokens.spacingSm },
  title: { lineHeight: tokens.lineHeightBase },
  description: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
});

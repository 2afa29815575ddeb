import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSwitch } from '@/shared/kit/LmrSwitch';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import type { FieldProperties } from './fieldProperties';
import { formInputSpacing } from './formInputSpacing';

/** Yes or no. */
export const SwitchRow = ({ value, label = '', onChange }: FieldProperties<boolean>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.row}>
      <LmrText style={styles.label}>{label}</LmrText>
      <LmrSwitch accessibilityLabel={label} onValueChange={onChange} value={value} />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: {
    maxWidth: widths.form,
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingBase,
    marginBottom: formInputSpacing,
  },
  label: { flex: 1, lineHeight: tokens.lineHeightBase },
});

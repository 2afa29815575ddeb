/*
 * Draws a label with a switch beside it and, after a refused payment, the reason below. The switch
 * reports its new value straight to the form. The outer view is registered for focus under the
 * name made from path and configuration.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { FieldMessage } from '@/shared/kit/FieldFrame';
import { LmrSwitch } from '@/shared/kit/LmrSwitch';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import type { FieldProperties } from './fieldProperties';
import { formInputSpacing } from './formInputSpacing';
import { focusNameOf, useFocusEntry } from './useFocusEntry';

/** Yes or no. */
export const SwitchRow = ({
  value,
  label = '',
  refusal,
  path,
  config,
  onChange,
}: FieldProperties<boolean>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // To the focus service, null marks a field that the keyboard passes by; a switch takes no text.
  const { viewRef } = useFocusEntry(focusNameOf({ path, config }), config, null);
  return (
    <View ref={viewRef} style={styles.field}>
      <View style={styles.row}>
        <LmrText style={styles.label}>{label}</LmrText>
        <LmrSwitch accessibilityLabel={label} onValueChange={onChange} value={value} />
      </View>
      {refusal !== undefined && <FieldMessage>{refusal}</FieldMessage>}
    </View>
  );
};

/**
 * The label takes all the width that the switch leaves, so long texts wrap instead of pushing it
 * out.
 */
const sheet = LmrDynamicStyleSheet.create({
  field: { maxWidth: widths.form, marginBottom: formInputSpacing, gap: tokens.spacingSm },
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingBase },
  label: { flex: 1, lineHeight: tokens.lineHeightBase },
});

/*
 * Draws a choice of dialling codes and a text box side by side and keeps both in one value, the
 * code apart from the number. Choosing a code leaves the number alone. Typing usually changes just
 * the number, but a text that brings its own code, such as a pasted international number, changes
 * both.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { fieldLabel } from '@/shared/kit/FieldFrame';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { OptionSelect } from '@/shared/kit/OptionSelect';
import { tokens } from '@/shared/kit/tokens';
import { toPlainText } from '@/shared/kit/toPlainText';
import { widths } from '@/shared/kit/widths';
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import type { DialCodeRecord, SplitPhone } from '../../../payment/phone/dialCodes';
import type { FieldProperties } from '../fields/fieldProperties';
import { useTypedPhone } from './typedPhone';
import { useEntry } from './useEntry';

/**
 * The codes have to be in the configuration, as the options are made from them.
 */
type TelephoneFieldProps = FieldProperties<SplitPhone> & {
  config: { dialCodes: readonly DialCodeRecord[] };
};

/** A phone number beside a choice of dialling codes. */
export const TelephoneField = (field: TelephoneFieldProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { value, onChange, label, placeholder } = field;
  // A value whose code isn't in this list leaves the choice without a selected option.
  const { dialCodes } = field.config;
  const { name, isActive, input } = useEntry(field, value.phoneNumber);
  const { shown, read } = useTypedPhone(value.phoneNumber, isActive);

  return (
    <View style={styles.field} testID={name}>
      <LmrText style={styles.label} textStyle="sm">
        {label}
      </LmrText>
      <View style={styles.row}>
        <OptionSelect
          error={input.valid === false}
          name={label}
          onChange={option => onChange({ ...value, dialCode: option.value.dialCode }, false)}
          options={dialCodes.map(record => ({
            value: record,
            label: keepLeftToRight(`+${record.dialCode}`),
            pickerLabel: record.fullName,
          }))}
          selectedOption={dialCodes.find(({ dialCode }) => dialCode === value.dialCode)}
          style={styles.code}
        />
        <LmrTextInput
          {...input}
          accessibilityLabel={label}
          keyboardType="phone-pad"
          onChangeText={text => {
            const { dialCode, phoneNumber, openCode } = read(text);
            // While `openCode` is set, the text isn't taken apart: all of it stays in the number
            // and the chosen code remains.
            const hasCode = dialCode && !openCode;
            // Only blanks at the start go. One at the end may be followed by more digits.
            const typed = toPlainText(text).trimStart();
            // If 49 is read from the text, it replaces the chosen code, and the number is kept
            // without it.
            onChange(hasCode ? { dialCode, phoneNumber } : { ...value, phoneNumber: typed });
          }}
          placeholder={placeholder}
          style={styles.number}
          testID={label}
          value={shown}
        />
      </View>
    </View>
  );
};

/**
 * The code has a fixed width, and the number takes what is left of the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  field: { maxWidth: widths.form },
  label: fieldLabel,
  row: { flexDirection: 'row', gap: tokens.spacingMd },
  code: { width: 104 },
  number: { flex: 1 },
});

import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LmrPicker, LmrPickerItem } from './LmrPicker';
import { SelectButton } from './SelectButton';

interface SelectOption<Value> {
  value: Value;
  label: string;
  /** How the option reads in the open list. */
  pickerLabel?: string;
  hint?: string;
}

type OptionSelectProps<Value> = {
  options: readonly SelectOption<Value>[];
  selectedOption?: Value;
  onChange: (option: SelectOption<Value>) => void;
  /** Names the field, even while nothing is chosen. */
  defaultLabel?: string;
  /** Names a field whose caption stands elsewhere, for screen readers and above the open list. */
  name?: string;
  error?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A field with a list of options. A choice closes the list. */
export const OptionSelect = <Value,>({
  options,
  selectedOption,
  onChange,
  defaultLabel,
  name = defaultLabel,
  error = false,
  style,
}: OptionSelectProps<Value>) => {
  const [isOpen, setIsOpen] = useState(false);
  const selected = options.findIndex(({ value }) => value === selectedOption);
  const choose = (index: string) => {
    setIsOpen(false);
    onChange(options[Number(index)]!);
  };
  return (
    <>
      <SelectButton
        accessibilityLabel={[name, options[selected]?.label, options[selected]?.hint]
          .filter(Boolean)
          .join(', ')}
        caption={defaultLabel}
        focused={isOpen}
        hint={options[selected]?.hint}
        label={options[selected]?.label ?? ''}
        onPress={() => setIsOpen(true)}
        style={style}
        valid={error ? false : null}
      />
      <LmrPicker
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onValueChange={choose}
        selectedValue={selected}
        title={name}
      >
        {/* Values may be records, and several options may have equal ones: the place tells them apart. */}
        {isOpen &&
          options.map(({ label, pickerLabel }, index) => (
            <LmrPickerItem key={index} label={pickerLabel ?? label} value={String(index)} />
          ))}
      </LmrPicker>
    </>
  );
};

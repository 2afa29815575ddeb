import { OptionSelect } from '@/shared/kit/OptionSelect';
import type { FieldProperties } from './fieldProperties';

/** A choice among a few. */
export const SelectField = ({ options = [], value, label, hasError, onChange }: FieldProperties) => (
  <OptionSelect
    defaultLabel={label}
    error={hasError}
    onChange={option => onChange(option.value)}
    options={options.map(choice => ({ value: choice.value, label: choice.text }))}
    selectedOption={value}
  />
);

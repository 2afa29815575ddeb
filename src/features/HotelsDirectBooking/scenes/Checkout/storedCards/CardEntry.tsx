import { LmrTextInput, type LmrTextInputProps } from '@/shared/kit/LmrTextInput';
import { inputSettings } from '../../../components/checkoutForms/fields/inputSettings';
import { labelOf } from '../../../components/checkoutForms/fields/labelOf';
import { useFocusEntry } from '../../../components/checkoutForms/fields/useFocusEntry';
import type { FieldConfig, FieldOptions } from '../../../components/checkoutForms/schema/fieldOptions';

type CardEntryProps = LmrTextInputProps & {
  name: string;
  options: FieldOptions;
  /** What this input has of its own, over that of the partner's form. */
  config?: FieldConfig;
};

/** An input for a part of a card. It looks, and leads on to the next one, as in the partner's forms. */
export const CardEntry = ({ name, options, config: own, onFocus, ...input }: CardEntryProps) => {
  const config = { ...options.config, ...own };
  const { viewRef, markCurrent } = useFocusEntry(name, config);
  return (
    <LmrTextInput
      label={labelOf(options, name)}
      placeholder={options.placeholder}
      testID={name}
      {...inputSettings(config)}
      {...input}
      inputRef={target => {
        viewRef(target);
        input.inputRef?.(target);
      }}
      onFocus={event => {
        markCurrent();
        onFocus?.(event);
      }}
    />
  );
};

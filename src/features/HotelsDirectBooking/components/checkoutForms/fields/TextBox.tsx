import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { LmrTextInput, type LmrTextInputProps } from '@/shared/kit/LmrTextInput';
import { useAppSelector } from '@/store/hooks';
import { wasCardRefused } from '../../../payment/booking/bookingErrors';
import type { FieldConfig } from '../schema/fieldOptions';
import { isMasked } from '../schema/maskOf';
import { getErrorField, isValid, withRefusal } from './entryVerdict';
import { inputSettings } from './inputSettings';
import { SecurityCodePicture } from './SecurityCodePicture';
import { focusNameOf, useFocusEntry } from './useFocusEntry';
import { type MaskedField, useTypedTexts } from './useTypedTexts';

interface EntryProps extends LmrTextInputProps {
  name: string;
  config: FieldConfig;
  /** Another entry of the same field follows below. */
  isFollowed?: boolean;
  refusal?: string;
  onLeave: (text: string) => void;
}

/** Nobody is judged while typing. */
const Entry = ({
  name,
  config,
  isFollowed,
  refusal,
  valid,
  validationMessage,
  onChangeText,
  onLeave,
  onBlur,
  ...input
}: EntryProps) => {
  const [isActive, setIsActive] = useState(false);
  // What may stay empty isn't praised for it.
  const verdict = isActive || (valid && !input.value) ? null : valid;
  const { viewRef, markCurrent } = useFocusEntry(name, config);
  return (
    <View testID={name}>
      <LmrTextInput
        {...inputSettings(config, !isFollowed)}
        {...input}
        inputRef={viewRef}
        onBlur={event => {
          setIsActive(false);
          onBlur?.(event);
        }}
        // Autofill also writes into fields that nobody has entered, and so nobody leaves.
        onChangeText={isActive ? onChangeText : onLeave}
        onEndEditing={({ nativeEvent }) => onLeave(nativeEvent.text)}
        onFocus={() => {
          markCurrent();
          setIsActive(true);
        }}
        testID={input.label}
        {...withRefusal(refusal, { valid: verdict, validationMessage })}
      />
    </View>
  );
};

interface TextBoxProps extends MaskedField {
  trailingView?: ReactNode;
}

/** Whoever fills in the form is the first guest. Autofill would write that name over those of the others, too. */
const withoutAutofill = (config: FieldConfig): FieldConfig => ({ ...config, fieldName: undefined });
const isOfFurtherItem = (path: readonly string[]) => path.some(name => Number(name) > 0);

/** A line of text, typed twice where the schema asks for it. */
export const TextBox = (field: TextBoxProps) => {
  const { path, config, error, maxLength, onBlur } = field;
  const { primary, secondary, type, leave } = useTypedTexts(field);
  const [wasLeft, setWasLeft] = useState({ primary: false, secondary: false });
  const isAllChecked = useAppSelector(({ checkoutData }) => checkoutData.checkAllValidity);
  const wasRefused = useAppSelector(wasCardRefused);
  const errorField = getErrorField(field);
  // A refused card is taken out of the form: its fields aren't to blame for being empty.
  const isJudged = (wasLeft.primary && !wasRefused) || primary !== '' || isAllChecked;
  const isConfirmationJudged = wasLeft.secondary || secondary !== '' || isAllChecked;
  const verdict = isJudged ? isValid(errorField, 'primary') : null;

  const name = focusNameOf(field);
  // A mask ends its text by itself. Cut before that, a number pasted with other blanks and brackets would lose digits.
  const longest = isMasked(config) ? undefined : maxLength;
  return (
    <>
      <Entry
        config={isOfFurtherItem(path) ? withoutAutofill(config) : config}
        description={field.help}
        isFollowed={config.confirm}
        label={field.label}
        maxLength={longest}
        name={name}
        onBlur={() => verdict && onBlur?.()}
        onChangeText={text => type('primary', text)}
        onLeave={text => {
          // Several guests are added one after the other, and named later.
          if (config.focusService?.leave(name) && text === '') return;
          setWasLeft({ primary: true, secondary: secondary !== '' });
          leave('primary', text);
        }}
        placeholder={field.placeholder}
        refusal={field.refusal}
        trailingView={name === 'cardCVV' ? <SecurityCodePicture /> : field.trailingView}
        valid={verdict}
        validationMessage={(primary === '' && config.requiredErrorMessage) || error}
        value={primary}
      />
      {config.confirm && (
        <Entry
          config={{ ...config, capitalization: undefined }}
          label={config.confirm_label || config.confirm_message}
          maxLength={longest}
          name={`${name}.secondary`}
          onChangeText={text => type('secondary', text)}
          onLeave={text => {
            setWasLeft({ ...wasLeft, secondary: primary !== '' });
            leave('secondary', text);
          }}
          valid={isConfirmationJudged ? isValid(errorField, 'secondary') : null}
          validationMessage={config.confirm_message}
          value={secondary}
        />
      )}
    </>
  );
};

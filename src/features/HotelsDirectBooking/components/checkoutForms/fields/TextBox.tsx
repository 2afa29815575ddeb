import { type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { LmrTextInput, type LmrTextInputProps } from '@/shared/kit/LmrTextInput';
import { maskWhileTyping } from '@/shared/kit/PatternMask';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import { useAppSelector } from '@/store/hooks';
import { wasCardRefused } from '../../../payment/booking/bookingErrors';
import { removeUnconfirmedMarker, UnconfirmedValue } from '../schema/confirmation';
import type { FieldConfig } from '../schema/fieldOptions';
import { isMasked, maskOf } from '../schema/maskOf';
import { getErrorField, isValid, withRefusal } from './entryVerdict';
import type { FieldProperties } from './fieldProperties';
import { inputSettings } from './inputSettings';
import { SecurityCodePicture } from './SecurityCodePicture';
import { focusNameOf, useFocusEntry } from './useFocusEntry';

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

interface Entries {
  primary: string;
  secondary: string;
  /** The one under which they were typed. */
  mask?: string;
}

interface TextBoxProps extends FieldProperties {
  /** Lays a text out as the field shows it, in place of the configuration's mask. */
  mask?: (text: string) => string;
  trailingView?: ReactNode;
}

/** Whoever fills in the form is the first guest. Autofill would write that name over those of the others, too. */
const withoutAutofill = (config: FieldConfig): FieldConfig => ({ ...config, fieldName: undefined });
const isOfFurtherItem = (path: readonly string[]) => path.some(name => Number(name) > 0);

/** The beginning of a dialling code: a mask makes nothing of it until the number follows. */
const openCodeOf = (text: string) => (/^\+?\d*$/.test(withPlainDigits(text)) ? text : '');

/** A line of text, typed twice where the schema asks for it. */
export const TextBox = ({
  value,
  onChange,
  onBlur,
  hasError,
  error,
  refusal,
  label,
  help,
  placeholder,
  path,
  config,
  maxLength,
  mask,
  trailingView,
}: TextBoxProps) => {
  const masked = useMemo(() => mask ?? maskOf(config), [mask, config]);
  const hasMask = isMasked(config);
  // A mask ends its text by itself. Cut before that, a number pasted with other blanks and brackets would lose digits.
  const longest = hasMask ? undefined : maxLength;
  const show = (text: string, before: string) => {
    // Stays as it is typed until the entry is left: Japanese keyboards lose a word that changes.
    if (!hasMask) return text;
    return maskWhileTyping(masked, text, before) || openCodeOf(text);
  };
  const read = (formValue: unknown): Entries => {
    const text = String(formValue ?? '');
    const primary = masked(removeUnconfirmedMarker(text));
    return { primary, secondary: text.endsWith(UnconfirmedValue) ? '' : primary, mask: config.mask };
  };

  const [entries, setEntries] = useState(() => read(value));
  const [drawnValue, setDrawnValue] = useState(value);
  const reported = useRef(value);
  if (value !== drawnValue) {
    setDrawnValue(value);
    // Filled in by somebody else: a saved form, a name taken over from the guests.
    if (value !== reported.current) setEntries(read(value));
  }
  const formValueOf = ({ primary, secondary }: Entries) => {
    const text = masked(primary);
    return config.confirm && text !== masked(secondary) ? text + UnconfirmedValue : text;
  };
  // Another choice may have changed the mask. What the new one cuts off is kept for the way back.
  const { primary, secondary } =
    entries.mask === config.mask
      ? entries
      : { primary: masked(entries.primary), secondary: masked(entries.secondary) };
  const save = (next: Entries) => {
    setEntries(next);
    reported.current = formValueOf(next);
    onChange(reported.current);
  };
  const report = (changed: Partial<Entries>) => save({ primary, secondary, mask: config.mask, ...changed });

  // Another partner's form may have laid it out in another way, or still waits for it to be typed twice.
  const adopt = useEffectEvent(() => save(entries));
  const isForeign = String(value ?? '') !== formValueOf(entries);
  useEffect(() => {
    if (isForeign) adopt();
  }, [isForeign]);

  const [wasLeft, setWasLeft] = useState({ primary: false, secondary: false });
  const isAllChecked = useAppSelector(({ checkoutData }) => checkoutData.checkAllValidity);
  const wasRefused = useAppSelector(wasCardRefused);
  const errorField = getErrorField({ hasError, error, config });
  // A refused card is taken out of the form: its fields aren't to blame for being empty.
  const isJudged = (wasLeft.primary && !wasRefused) || primary !== '' || isAllChecked;
  const isConfirmationJudged = wasLeft.secondary || secondary !== '' || isAllChecked;
  const verdict = isJudged ? isValid(errorField, 'primary') : null;

  const name = focusNameOf({ path, config });
  return (
    <>
      <Entry
        config={isOfFurtherItem(path) ? withoutAutofill(config) : config}
        description={help}
        isFollowed={config.confirm}
        label={label}
        maxLength={longest}
        name={name}
        onBlur={() => verdict && onBlur?.()}
        onChangeText={text => report({ primary: show(text, primary) })}
        onLeave={text => {
          // Several guests are added one after the other, and named later.
          if (config.focusService?.leave(name) && text === '') return;
          setWasLeft({ primary: true, secondary: secondary !== '' });
          report({ primary: masked(text).trim() });
        }}
        placeholder={placeholder}
        refusal={refusal}
        trailingView={name === 'cardCVV' ? <SecurityCodePicture /> : trailingView}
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
          onChangeText={text => report({ secondary: show(text, secondary) })}
          onLeave={text => {
            setWasLeft({ ...wasLeft, secondary: primary !== '' });
            report({ secondary: masked(text).trim() });
          }}
          valid={isConfirmationJudged ? isValid(errorField, 'secondary') : null}
          validationMessage={config.confirm_message}
          value={secondary}
        />
      )}
    </>
  );
};

import { type ReactNode, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Platform, type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from './appearance';
import { FieldFrame, type FieldVerdict } from './FieldFrame';
import { PageInFront } from './pageInFront';
import { colors, ink, tokens } from './tokens';

export type LmrTextInputProps = Omit<TextInputProps, 'style'> &
  FieldVerdict & {
    label?: string;
    description?: string | null;
    /** Gets the native input once it exists, to focus it later. */
    inputRef?: (input: TextInput) => void;
    /** The form's own flag. What the field shows is up to `valid`. */
    hasError?: boolean | null;
    /** Stands in the field, before the text. */
    accessoryView?: ReactNode;
    /** Stands in the field, after the text and before the tick. */
    trailingView?: ReactNode;
    style?: StyleProp<ViewStyle>;
  };

/** In a modal the window must have taken the focus before a field can: else the keyboard stays closed. */
export const ANDROID_FOCUS_DELAY = 50;

/** What every text input of the app asks of the phones. */
export const inputDefaults = {
  allowFontScaling: false,
  // Held sideways, Android would lay a field of its own over the whole page, without a name.
  disableFullscreenUI: true,
  // On iOS, who scrolls the page by a field would open the keyboard on letting go.
  rejectResponderTermination: false,
} satisfies TextInputProps;

/** For a browser, which would outline the input although its frame shows the focus. */
export const noOutline = { outlineWidth: 0 };

const isForNumbers = (keyboard: TextInputProps['keyboardType']) =>
  keyboard === 'phone-pad' || keyboard === 'number-pad' || keyboard === 'numeric';

/**
 * A right-to-left line would have the groups of a number in reverse order. Android goes by `direction`, iOS by the
 * others. Not in the style sheet, which refuses `direction` in a browser.
 */
const leftToRight = { direction: 'ltr', writingDirection: 'ltr', textAlign: 'left' } as const;

const sheet = LmrDynamicStyleSheet.create({
  input: {
    flex: 1,
    height: '100%',
    padding: 0,
    color: colors.textPrimaryColor,
    fontFamily: tokens.fontFamily,
    fontSize: tokens.fontSizeBase,
  },
  readOnly: { color: colors.textQuaternaryColor },
  /** Not a margin of the input: numbers run from left to right, and on phones the end of their input is on the right. */
  trailing: { marginStart: tokens.spacingMd },
});

export const LmrTextInput = ({
  label,
  description,
  valid = null,
  validationMessage,
  inputRef,
  accessoryView,
  trailingView,
  style,
  placeholder,
  accessibilityLabel: name = label?.trim() || placeholder,
  value,
  maxLength,
  editable = true,
  autoFocus = false,
  onFocus,
  onBlur,
  ...rest
}: LmrTextInputProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const placeholderColor = useLmrDynamicValue(ink.colorZephGrayTint04);
  const [focused, setFocused] = useState(false);
  const isInFront = useContext(PageInFront);
  const input = useRef<TextInput>(null);
  const help = (valid === false && validationMessage) || description || undefined;
  // Android's screen reader says the text of a field, or its example, in place of its name, which then leads the hint.
  // Without the full stop, a hint that is the very name would be skipped.
  const heard = Platform.OS === 'android' ? value || placeholder : undefined;
  const hint = heard && name && heard !== name ? `${name}. ${help ?? ''}`.trim() : help;

  // Only once: forms hand in a new function at every redraw.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    const field = input.current!;
    inputRef?.(field);
    // Android would pass the keyboard on to another field, unseen. From 0.88 on, React Native lets go in time itself.
    return () => field.blur();
  }, []);

  const focusesLate = autoFocus && Platform.OS === 'android';
  useEffect(() => {
    if (!focusesLate) return;
    const timer = setTimeout(() => input.current?.focus(), ANDROID_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [focusesLate]);

  return (
    <FieldFrame
      description={description}
      focused={focused}
      label={label}
      onPress={editable ? () => input.current?.focus() : undefined}
      style={style}
      valid={valid}
      validationMessage={validationMessage}
    >
      {accessoryView}
      <TextInput
        {...inputDefaults}
        accessibilityHint={hint}
        accessibilityLabel={name}
        // Android fills in every field there is, whatever covers it: the payer would be written over the guest.
        importantForAutofill={isInFront && rest.autoComplete !== 'off' ? 'auto' : 'no'}
        // The app may fill in a longer text, and iOS would take no backspace in it.
        maxLength={maxLength && Math.max(maxLength, value?.length ?? 0)}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        value={value}
        {...rest}
        ref={input}
        autoFocus={autoFocus && !focusesLate}
        editable={editable}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        style={[
          styles.input,
          noOutline,
          !editable && styles.readOnly,
          isForNumbers(rest.keyboardType) && leftToRight,
        ]}
      />
      {trailingView && <View style={styles.trailing}>{trailingView}</View>}
    </FieldFrame>
  );
};

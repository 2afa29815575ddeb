/*
 * Puts a button with the flag, dialling code and chevron in front of a text input, followed by a
 * thin line. All of that goes in as the input's `accessoryView`, and the remaining props pass
 * through to the input. Choosing a code happens elsewhere: a press calls `onDialingCodePress`, and
 * the caller hands back a new `dialingCode`. Setting `editable` to false disables the button along
 * with the input.
 */
import { cloneElement } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import type { DialingCode } from './dialingCodes';
import type { FlagElement } from './LmrFlag';
import { LmrIcon } from './LmrIcon';
import { LmrText } from './LmrText';
import { LmrTextInput, type LmrTextInputProps } from './LmrTextInput';
import { LmrTouchable } from './LmrTouchable';
import { colors, ink, tokens } from './tokens';
import { keepLeftToRight } from './writingDirection';

/**
 * `accessoryView` is left out because the button takes that place. `keyboardType` stays open: the
 * props are spread after the default, so a caller can change it.
 */
type LmrPhoneNumberInputProps = Omit<LmrTextInputProps, 'accessoryView'> & {
  dialingCode: DialingCode;
  renderFlag: (dialingCode: DialingCode) => FlagElement | null;
  onDialingCodePress: () => void;
};

/**
 * The line's side margin of 12 equals the button's sideways touch reach, so the gap between button
 * and line still answers for the button.
 */
const sheet = LmrDynamicStyleSheet.create({
  button: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  flag: { width: tokens.spacingLg, height: tokens.spacingBase, borderRadius: 2 },
  disabled: { color: colors.textQuaternaryColor },
  chevron: { color: ink.colorZephGrayTint03 },
  line: {
    width: tokens.borderSizeSm,
    height: tokens.spacingLg,
    marginHorizontal: 12,
    backgroundColor: colors.lineColor,
  },
});

/** A text input for the number, with a button in front that shows the country's code and opens the list of them. */
export const LmrPhoneNumberInput = ({
  dialingCode,
  renderFlag,
  onDialingCodePress,
  editable = true,
  ...rest
}: LmrPhoneNumberInputProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // May be null, and then the code and chevron stand alone. Otherwise the element is cloned to fit
  // the button: its own style is laid over the size set here, and its own `resizeMode` is kept,
  // with 'contain' used when it has none.
  const flag = renderFlag(dialingCode);
  return (
    <LmrTextInput
      editable={editable}
      keyboardType="phone-pad"
      {...rest}
      accessoryView={
        <>
          <LmrTouchable
            accessibilityLabel={`${dialingCode.dialingCode} ${dialingCode.name}`}
            disabled={!editable}
            // Beside it the frame would answer, and open the keyboard for the number.
            hitSlop={{ left: 12, right: 12 }}
            onPress={onDialingCodePress}
            style={styles.button}
          >
            {flag &&
              cloneElement(flag, {
                resizeMode: flag.props.resizeMode ?? 'contain',
                style: [styles.flag, flag.props.style],
              })}
            <LmrText style={!editable && styles.disabled}>{keepLeftToRight(dialingCode.dialingCode)}</LmrText>
            <LmrIcon icon="chevron-down" small style={styles.chevron} />
          </LmrTouchable>
          <View style={styles.line} />
        </>
      }
    />
  );
};

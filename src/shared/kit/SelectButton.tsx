/*
 * Draws the closed state of a choice: a framed field with the chosen label, an optional hint and a
 * chevron. It keeps no state of its own; the caller opens the list in `onPress` and reports that
 * back through `focused`, which both marks the frame and tells screen readers that the field is
 * expanded.
 */
import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { FieldFrame, type FieldVerdict } from './FieldFrame';
import { LmrIcon } from './LmrIcon';
import { LmrText } from './LmrText';
import { LmrTouchable } from './LmrTouchable';
import { ink, tokens } from './tokens';

/**
 * `FieldVerdict` brings `valid` and `validationMessage`, which go on to the frame.
 */
type SelectButtonProps = FieldVerdict & {
  /**
   * Reaches the inner touchable, as `testID` does, whereas `style` goes to the frame.
   */
  ref?: Ref<View>;
  /** What is chosen. */
  label: string;
  /** Beside it, quietly. */
  hint?: string;
  /** Above the field. */
  caption?: string;
  /** What a screen reader says, for a field whose caption stands elsewhere. */
  accessibilityLabel?: string;
  /** While its list is open. */
  focused?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The label takes the width that is left, which pushes hint and chevron to the end of the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  content: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  label: { flex: 1 },
  quiet: { color: ink.colorZephGrayTint03 },
});

/** A form field that opens a list instead of taking text. */
export const SelectButton = ({
  ref,
  label,
  hint,
  caption,
  accessibilityLabel = [caption, label, hint].filter(text => text?.trim()).join(', '),
  focused,
  valid,
  validationMessage,
  onPress,
  style,
  testID,
}: SelectButtonProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The message doubles as accessibility hint only when `valid` is exactly `false`; with `null` or
  // `undefined` nothing is announced.
  return (
    <FieldFrame
      focused={focused}
      label={caption}
      onPress={onPress}
      style={style}
      valid={valid}
      validationMessage={validationMessage}
    >
      <LmrTouchable
        ref={ref}
        accessibilityHint={(valid === false && validationMessage) || undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ expanded: focused }}
        onPress={onPress}
        style={styles.content}
        testID={testID}
      >
        <LmrText numberOfLines={1} style={styles.label}>
          {label}
        </LmrText>
        {hint ? (
          <LmrText style={styles.quiet} textStyle="sm">
            {hint}
          </LmrText>
        ) : null}
        <LmrIcon icon="chevron-down" small style={styles.quiet} />
      </LmrTouchable>
    </FieldFrame>
  );
};

import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LiveText } from './LiveText';
import { LmrIcon } from './LmrIcon';
import { LmrText } from './LmrText';
import { colors, ink, outline, tokens } from './tokens';
import { widths } from './widths';

export type FieldVerdict = {
  /** `true` shows a tick, `false` the message; neither while it isn't known. */
  valid?: boolean | null;
  validationMessage?: string | null;
};

type FieldFrameProps = FieldVerdict & {
  label?: string;
  /** Help under the field, in the place where a message would stand. */
  description?: string | null;
  focused?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const OUTLINE = { plain: tokens.borderSizeSm, marked: tokens.borderSizeLg };
const PADDING = 12;
const GAP = 6;

/** The name above a field. */
export const fieldLabel = {
  marginBottom: tokens.spacingSm,
  color: colors.textSecondaryColor,
  lineHeight: tokens.lineHeightSm,
} as const;

const sheet = LmrDynamicStyleSheet.create({
  field: { maxWidth: widths.form },
  label: fieldLabel,
  box: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: PADDING,
    borderRadius: tokens.borderRadiusXs,
    borderWidth: OUTLINE.plain,
    borderColor: outline,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint03 },
  },
  /** The thicker outline takes its point from the padding: the text stays where it is. */
  marked: { borderWidth: OUTLINE.marked, paddingHorizontal: PADDING - OUTLINE.marked + OUTLINE.plain },
  focused: { borderColor: colors.primaryColor },
  wrong: { borderColor: ink.colorCrimson },
  tick: { color: ink.colorFern, fontSize: 20, marginStart: tokens.spacingMd },
  /** Two lines of a message have room, and still some distance from the next label. */
  below: {
    minHeight: GAP + 2 * tokens.lineHeightXs + GAP,
    flexDirection: 'row',
    gap: tokens.spacingSm,
    paddingTop: GAP,
  },
  messageIcon: { color: ink.colorCrimson },
  message: { flex: 1, color: ink.colorCrimson, lineHeight: tokens.lineHeightXs },
  description: { flex: 1, color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});

/** What every form field looks like around its content. The gap below holds the message, so that no form jumps. */
export const FieldFrame = ({
  label,
  description,
  focused = false,
  valid,
  validationMessage,
  style,
  children,
}: FieldFrameProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const wrong = valid === false;
  return (
    <View style={[styles.field, style]}>
      {label?.trim() ? (
        // The field itself bears the name: a screen reader needn't say it twice.
        <LmrText
          accessible={false}
          importantForAccessibility="no"
          numberOfLines={1}
          style={styles.label}
          textStyle="sm"
        >
          {label}
        </LmrText>
      ) : null}
      <View
        style={[
          styles.box,
          (focused || wrong) && styles.marked,
          focused && styles.focused,
          wrong && styles.wrong,
        ]}
      >
        {children}
        {valid && !focused && <LmrIcon icon="tick" style={styles.tick} />}
      </View>
      <View style={styles.below}>
        {wrong && validationMessage ? (
          <>
            <LmrIcon icon="exclamation-circle" small style={styles.messageIcon} />
            <LiveText style={styles.message} textStyle="xs">
              {validationMessage}
            </LiveText>
          </>
        ) : (
          description && (
            <LmrText style={styles.description} textStyle="xs">
              {description}
            </LmrText>
          )
        )}
      </View>
    </View>
  );
};

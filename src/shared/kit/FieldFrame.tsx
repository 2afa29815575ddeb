import { type ReactNode, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LiveText } from './LiveText';
import { LmrIcon } from './LmrIcon';
import { LmrText } from './LmrText';
import { colors, ink, outline, tokens } from './tokens';
import { TOUCH_SIZE } from './touchSize';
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
  /** Answers a finger where the content doesn't: on its edge, a tick or a card's logo. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const OUTLINE = { plain: tokens.borderSizeSm, marked: tokens.borderSizeLg };
const PADDING = 12;
/** Between the field, its message and the next label. */
const GAP = { above: 6, below: 10 };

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
  /** Room for one line of a message. */
  below: {
    minHeight: GAP.above + tokens.lineHeightXs + GAP.below,
    paddingTop: GAP.above,
    paddingBottom: GAP.below,
  },
  message: { flexDirection: 'row', gap: tokens.spacingSm },
  messageIcon: { color: ink.colorCrimson },
  messageText: { flex: 1, color: ink.colorCrimson, lineHeight: tokens.lineHeightXs },
  description: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});

/** What is wrong with a field. */
export const FieldMessage = ({ children }: { children: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.message}>
      <LmrIcon icon="exclamation-circle" small style={styles.messageIcon} />
      <LiveText style={styles.messageText} textStyle="xs">
        {children}
      </LiveText>
    </View>
  );
};

/** What every form field looks like around its content. The gap below holds a short message, so that the form doesn't jump. */
export const FieldFrame = ({
  label,
  description,
  focused = false,
  onPress,
  valid,
  validationMessage,
  style,
  children,
}: FieldFrameProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const wrong = valid === false;
  const pressedAt = useRef(0);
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
        // Not a `Pressable`, at which a screen reader would stop, too.
        onStartShouldSetResponder={() => onPress !== undefined}
        onResponderGrant={({ nativeEvent }) => {
          pressedAt.current = nativeEvent.pageY;
        }}
        // Where a page has nothing to scroll, nobody takes a swipe that began here away.
        onResponderRelease={({ nativeEvent }) => {
          if (Math.abs(nativeEvent.pageY - pressedAt.current) < TOUCH_SIZE / 2) onPress?.();
        }}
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
          <FieldMessage>{validationMessage}</FieldMessage>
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

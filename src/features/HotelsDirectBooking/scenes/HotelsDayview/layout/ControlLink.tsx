import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type LmrDynamicValue, useLmrDynamicValue } from '@/shared/kit/appearance';
import { type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';

type ControlLinkProps = {
  icon: IconName;
  title: string;
  accessibilityLabel: string;
  /** Written in grey while the search runs; it can be pressed all the same. */
  isMuted?: boolean;
  color?: LmrDynamicValue<string>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A way from the results to what changes them: an icon and bold writing, on whatever ground it stands. */
export const ControlLink = ({
  icon,
  title,
  accessibilityLabel,
  isMuted = false,
  color = ink.colorZephBlue,
  onPress,
  style,
}: ControlLinkProps) => {
  const writing = { color: useLmrDynamicValue(isMuted ? ink.colorZephGrayTint04 : color) };
  return (
    <LmrTouchable accessibilityLabel={accessibilityLabel} onPress={onPress} style={[styles.row, style]}>
      <LmrIcon icon={icon} style={[styles.icon, writing]} />
      <LmrText weight="emphasized" numberOfLines={1} style={[styles.title, writing]}>
        {title}
      </LmrText>
    </LmrTouchable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
  },
  icon: { fontSize: tokens.fontSizeLg },
  title: { flexShrink: 1 },
});

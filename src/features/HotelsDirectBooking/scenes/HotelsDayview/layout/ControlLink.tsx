import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type LmrDynamicValue, useLmrDynamicValue } from '@/shared/kit/appearance';
import { type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';

type ControlLinkProps = {
  icon: IconName;
  title: string;
  /** In brackets after the title, and always whole: a title that is too long is cut instead. 0 isn’t shown. */
  count?: number;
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
  count = 0,
  isMuted = false,
  color = ink.colorZephBlue,
  onPress,
  style,
}: ControlLinkProps) => {
  const writing = { color: useLmrDynamicValue(isMuted ? ink.colorZephGrayTint04 : color) };
  return (
    <LmrTouchable accessibilityLabel={title} onPress={onPress} style={[styles.row, style]}>
      <LmrIcon icon={icon} style={[styles.icon, writing]} />
      <View style={styles.writing}>
        <LmrText weight="emphasized" numberOfLines={1} style={[styles.title, writing]}>
          {title}
        </LmrText>
        {count > 0 && <LmrText weight="emphasized" style={writing}>{`(${count})`}</LmrText>}
      </View>
    </LmrTouchable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingMd,
    paddingHorizontal: tokens.spacingMd,
  },
  icon: { fontSize: tokens.fontSizeLg },
  writing: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  title: { flexShrink: 1 },
});

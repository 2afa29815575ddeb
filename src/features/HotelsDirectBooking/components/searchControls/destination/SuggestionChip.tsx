import type { StyleProp, ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';

type SuggestionChipProps = {
  content: string;
  icon?: IconName;
  /** Takes no press for now. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

const HEIGHT = 40;

export const SuggestionChip = ({ content, icon, disabled, containerStyle, onPress }: SuggestionChipProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable
      activeOpacity={0.5}
      disabled={disabled}
      hitSlop={reachAround(HEIGHT)}
      onPress={onPress}
      style={[styles.chip, disabled && styles.disabled, containerStyle]}
    >
      {icon && <LmrIcon icon={icon} style={styles.icon} />}
      <LmrText numberOfLines={1} style={styles.text}>
        {content}
      </LmrText>
    </LmrTouchable>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingMd,
    height: HEIGHT,
    maxWidth: '100%',
    paddingHorizontal: tokens.spacingSm + tokens.spacingMd,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.softGroundColor,
  },
  disabled: { opacity: 0.5 },
  icon: { color: ink.colorZephGrayTint03 },
  text: { flexShrink: 1 },
});

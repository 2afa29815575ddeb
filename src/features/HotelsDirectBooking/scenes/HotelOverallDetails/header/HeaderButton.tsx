/*
 * Draws the round of icon, colour and disabled look that the save and share buttons have in
 * common, and passes their other props on to the touchable.
 */
import { StyleSheet } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrTouchable, type LmrTouchableProps } from '@/shared/kit/LmrTouchable';
import { reachAround } from '@/shared/kit/touchSize';
import { headerButtonSize } from '@/shared/ui/commonStyles';

/**
 * `style`, `children` and `disabled` are set by the button itself. The remaining props are spread
 * last and would override them, so the type keeps them out.
 */
type HeaderButtonProps = Omit<LmrTouchableProps, 'style' | 'children' | 'disabled'> & {
  icon: IconName;
  /**
   * Either one colour or a pair, from which the current appearance picks.
   */
  color: string | { light: string; dark: string };
  enabled: boolean;
};

/** A button of the header; half transparent while it is disabled. */
export const HeaderButton = ({ icon, color, enabled, ...rest }: HeaderButtonProps) => (
  <LmrTouchable
    disabled={!enabled}
    hitSlop={reachAround(headerButtonSize)}
    style={[styles.button, !enabled && styles.disabled]}
    {...rest}
  >
    <LmrIcon icon={icon} style={{ color: useLmrDynamicValue(color) }} />
  </LmrTouchable>
);

const styles = StyleSheet.create({
  button: {
    width: headerButtonSize,
    height: headerButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.5 },
});

import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { DirectedIcon, type IconName } from './LmrIcon';
import { LmrTouchable, type LmrTouchableProps } from './LmrTouchable';
import { TOUCH_SIZE } from './touchSize';

type LmrIconButtonProps = Omit<LmrTouchableProps, 'children'> & {
  icon: IconName;
  /** An icon says nothing to a screen reader. */
  accessibilityLabel: string;
  small?: boolean;
  iconStyle?: StyleProp<TextStyle>;
};

/** An icon in the middle of a pressable square, large enough for a finger. */
export const LmrIconButton = ({ icon, small, iconStyle, style, ...rest }: LmrIconButtonProps) => (
  <LmrTouchable accessibilityRole="button" style={[styles.square, style]} {...rest}>
    <DirectedIcon icon={icon} small={small} style={iconStyle} />
  </LmrTouchable>
);

const styles = StyleSheet.create({
  square: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});

import type { StyleProp, TextStyle } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrText, type LmrTextProps } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';

type ModalActionButtonProps = Omit<LmrTextProps, 'style' | 'children'> & {
  onPress?: () => void;
  title: string;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
};

export const ModalActionButton = ({
  onPress,
  title,
  disabled = false,
  style,
  textStyle = 'base',
  ...rest
}: ModalActionButtonProps) => {
  const color = useLmrDynamicValue(disabled ? colors.textQuaternaryColor : colors.primaryColor);
  return (
    <LmrText
      textStyle={textStyle}
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={disabled ? undefined : onPress}
      style={[touchArea, style, { color }]}
      {...rest}
    >
      {title}
    </LmrText>
  );
};

const reach = reachAround(tokens.lineHeightBase);

/** Makes the word easier to hit without moving what stands around it. */
const touchArea = { lineHeight: tokens.lineHeightBase, padding: reach, margin: -reach };

/*
 * Draws a word that acts as a button, with its touch area widened beyond the text. Text props pass
 * through to LmrText, but onPress and disabled go to the touchable around it.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrText, type LmrTextProps } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';

type ModalActionButtonProps = Omit<LmrTextProps, 'style' | 'children' | 'onPress'> & {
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
  // This colour comes last in the style list, so a colour in the caller's style has no effect.
  const color = useLmrDynamicValue(disabled ? colors.textQuaternaryColor : colors.primaryColor);
  return (
    <LmrTouchable accessibilityRole="button" disabled={disabled} onPress={onPress} style={touchArea}>
      <LmrText textStyle={textStyle} style={[oneLine, style, { color }]} {...rest}>
        {title}
      </LmrText>
    </LmrTouchable>
  );
};

/**
 * Worked out from the same line height that oneLine sets, whatever textStyle is chosen. A caller's
 * style that changes lineHeight would make the two disagree.
 */
const reach = reachAround(tokens.lineHeightBase);

/** Makes the word easier to hit without moving what stands around it. */
const touchArea = { padding: reach, margin: -reach };
const oneLine = { lineHeight: tokens.lineHeightBase };

import { useLmrDynamicValue } from './appearance';
import { LmrText, type LmrTextProps } from './LmrText';
import { ink } from './tokens';

/** A text that leads somewhere; also inside a longer text. */
export const LmrTextLink = ({ style, ...rest }: LmrTextProps) => {
  const color = useLmrDynamicValue(ink.colorZephBlue);
  return (
    <LmrText
      accessibilityRole="link"
      style={[{ color }, style]}
      suppressHighlighting
      weight="emphasized"
      {...rest}
    />
  );
};

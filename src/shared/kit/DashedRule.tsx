import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLmrDynamicValue } from './appearance';
import { paintedGround } from './GradientView';
import { colors } from './tokens';

type DashedRuleProps = { color?: string; thickness?: number; style?: StyleProp<ViewStyle> };

/** Painted as a ground that repeats: phones draw dashed borders only all the way round. */
export const DashedRule = ({ color, thickness = 1, style }: DashedRuleProps) => {
  const lineColor = useLmrDynamicValue(colors.lineColor);
  const dash = `linear-gradient(to right, ${color ?? lineColor} 50%, transparent 50%)`;
  return (
    <View style={[{ height: thickness, alignSelf: 'stretch' }, paintedGround(dash, '8px 100%'), style]} />
  );
};

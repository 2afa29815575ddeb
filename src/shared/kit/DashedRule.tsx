import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useLmrDynamicValue } from './appearance';
import { colors } from './tokens';

type DashedRuleProps = { color?: string; thickness?: number; style?: StyleProp<ViewStyle> };

/** Drawn as a picture: phones draw dashed borders only all the way round. */
export const DashedRule = ({ color, thickness = 1, style }: DashedRuleProps) => {
  const lineColor = useLmrDynamicValue(colors.lineColor);
  return (
    <Svg aria-hidden height={thickness} style={style} width="100%">
      <Line
        stroke={color ?? lineColor}
        strokeDasharray="4 4"
        strokeWidth={thickness}
        x1="0"
        x2="100%"
        y1={thickness / 2}
        y2={thickness / 2}
      />
    </Svg>
  );
};

import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLmrDynamicValue } from './appearance';
import { paintedGround } from './GradientView';
import { colors } from './tokens';

/** Painted as a ground that repeats: phones draw dashed borders only all the way round. */
export const DashedRule = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const lineColor = useLmrDynamicValue(colors.lineColor);
  const dash = `linear-gradient(to right, ${lineColor} 50%, transparent 50%)`;
  return <View style={[{ height: 1, alignSelf: 'stretch' }, paintedGround(dash, '8px 100%'), style]} />;
};

import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { colors, tokens } from './tokens';

const sheet = LmrDynamicStyleSheet.create({
  rule: { height: tokens.borderSizeSm, backgroundColor: colors.lineColor },
});

/** A thin line across, between one thing and the next. */
export const Rule = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[useLmrDynamicStyleSheet(sheet).rule, style]} />
);

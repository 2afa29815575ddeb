import { cloneElement, type ReactElement } from 'react';
import { type ImageProps, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { colors, tokens } from './tokens';

/** A picture of the flag; the kit brings none. */
export type FlagElement = ReactElement<Partial<ImageProps>>;

type LmrFlagProps = Omit<ViewProps, 'style'> & {
  width?: number;
  flag?: FlagElement | null;
  style?: StyleProp<ViewStyle>;
};

const sheet = LmrDynamicStyleSheet.create({ frame: { borderWidth: 1, borderColor: colors.lineColor } });

/** Frames the flag: those with a white edge would run into the ground. */
export const LmrFlag = ({ width = tokens.spacingLg, flag, style, ...rest }: LmrFlagProps) => {
  const { frame } = useLmrDynamicStyleSheet(sheet);
  const framed = [frame, { width, height: width / 1.5 }, style];
  if (!flag) return <View style={framed} {...rest} />;
  return cloneElement(flag, {
    resizeMode: 'contain',
    style: framed as ImageProps['style'],
    ...(rest as Partial<ImageProps>),
  });
};

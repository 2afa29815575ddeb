import type { ReactNode } from 'react';
import { I18nManager, type StyleProp, View, type ViewStyle } from 'react-native';

type Point = { x: number; y: number };

type GradientViewProps = {
  colors: readonly string[];
  /** In shares of the view's size, along one of its sides; from top to bottom unless given. */
  start?: Point;
  end?: Point;
  /** Where each colour stands, from 0 to 1; evenly spread unless given. */
  locations?: readonly number[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const [lineStart, lineEnd] = I18nManager.isRTL ? [1, 0] : [0, 1];

/** Lets a gradient run the way that a line is read. */
export const alongLine = { start: { x: lineStart, y: 0 }, end: { x: lineEnd, y: 0 } };

/** The framework still calls them experimental; browsers know them by the names that they will have. */
export const paintedGround = (image: ViewStyle['experimental_backgroundImage'], size?: string): ViewStyle => {
  const style = {
    experimental_backgroundImage: image,
    backgroundImage: image,
    ...(size !== undefined && { experimental_backgroundSize: size, backgroundSize: size }),
  };
  return style;
};

const linearGradient = (
  colors: readonly string[],
  start: Point,
  end: Point,
  locations?: readonly number[],
): ViewStyle['experimental_backgroundImage'] => {
  const side = start.x === end.x ? 'y' : 'x';
  const [from, to] = [start[side], end[side]];
  const isForward = to >= from;
  const target = { x: isForward ? 'right' : 'left', y: isForward ? 'bottom' : 'top' }[side];
  const colorStops = colors.map((color, index) => {
    const place = from + (to - from) * (locations?.[index] ?? index / Math.max(colors.length - 1, 1));
    return { color, positions: [`${100 * (isForward ? place : 1 - place)}%`] };
  });
  return [{ type: 'linear-gradient', direction: `to ${target}`, colorStops }];
};

/** Lays its children over a linear gradient. */
export const GradientView = ({
  colors,
  start = { x: 0, y: 0 },
  end = { x: 0, y: 1 },
  locations,
  style,
  children,
}: GradientViewProps) => (
  <View style={[{ overflow: 'hidden' }, paintedGround(linearGradient(colors, start, end, locations)), style]}>
    {children}
  </View>
);

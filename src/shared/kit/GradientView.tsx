import { type ReactNode, useId } from 'react';
import { processColor, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

type Point = { x: number; y: number };

export type GradientViewProps = {
  colors: readonly string[];
  /** In shares of the view's size; from top to bottom unless given. */
  start?: Point;
  end?: Point;
  /** Where each colour stands, from 0 to 1; evenly spread unless given. */
  locations?: readonly number[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A gradient's stop takes the colour and its opacity apart. */
const splitColor = (color: string) => {
  const argb = processColor(color);
  if (typeof argb !== 'number') return { stopColor: color, stopOpacity: 1 };
  const [alpha = 0, red, green, blue] = [24, 16, 8, 0].map(shift => (argb >>> shift) & 255);
  return { stopColor: `rgb(${red},${green},${blue})`, stopOpacity: alpha / 255 };
};

/** Lays its children over a linear gradient. */
export const GradientView = ({
  colors,
  start = { x: 0, y: 0 },
  end = { x: 0, y: 1 },
  locations,
  style,
  children,
}: GradientViewProps) => {
  const id = useId();
  return (
    <View style={[styles.view, style]}>
      <Svg aria-hidden height="100%" preserveAspectRatio="none" style={StyleSheet.absoluteFill} width="100%">
        <Defs>
          <LinearGradient id={id} x1={start.x} x2={end.x} y1={start.y} y2={end.y}>
            {colors.map((color, index) => (
              <Stop
                key={index}
                offset={locations?.[index] ?? index / Math.max(colors.length - 1, 1)}
                {...splitColor(color)}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect fill={`url(#${id})`} height="100%" width="100%" />
      </Svg>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });

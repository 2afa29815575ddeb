import { type Ref, useLayoutEffect, useRef, useState } from 'react';
import { NativeModules, StyleSheet, type ViewProps } from 'react-native';
import type { SafeAreaViewProps } from 'react-native-safe-area-context';
import { View } from 'react-native-web';
import { settings } from './settings';
import { homeBarHeight } from './systemBars';

/** Where it is laid out: an element that still slides in is already measured where it will stand. */
const edgesOf = (element: HTMLElement) => {
  let top = 0;
  for (let part: Element | null = element; part instanceof HTMLElement; part = part.offsetParent) {
    top += part.offsetTop;
  }
  return { top, bottom: top + element.offsetHeight };
};

type Side = 'top' | 'bottom';
type Edges = SafeAreaViewProps['edges'];

const modeOf = (edges: Edges, side: Side) => {
  if (!edges) return 'additive';
  if (Array.isArray(edges)) return edges.includes(side) ? 'additive' : 'off';
  return (edges as Partial<Record<Side, string>>)[side] ?? 'off';
};

const firstNumber = (...values: unknown[]) => values.find(value => typeof value === 'number') ?? 0;

/** The host's stand-in knows the height of the status bar. */
export const initialWindowMetrics = null;

/** Keeps clear of the bars that the preview draws over the page, where it touches them. */
export const SafeAreaView = ({
  edges = ['top', 'bottom'],
  style,
  ...props
}: SafeAreaViewProps & ViewProps) => {
  const view = useRef<HTMLElement>(null);
  const [covered, setCovered] = useState({ top: 0, bottom: 0 });

  useLayoutEffect(() => {
    const element = view.current!;
    const measure = () => {
      // Android's own view isn't measured while it has no height.
      if (settings.os === 'Android' && element.offsetHeight === 0) return;
      const { top, bottom } = edgesOf(element);
      const statusBarHeight: number = NativeModules.DeviceFacts.status_bar_height;
      setCovered({
        top: Math.max(0, statusBarHeight - top),
        bottom: Math.min(homeBarHeight, Math.max(0, bottom - (window.innerHeight - homeBarHeight))),
      });
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  const { padding, paddingVertical, paddingTop, paddingBottom } = StyleSheet.flatten(style) ?? {};
  const own = {
    top: firstNumber(paddingTop, paddingVertical, padding),
    bottom: firstNumber(paddingBottom, paddingVertical, padding),
  };
  const room = (side: Side) =>
    ({
      off: own[side],
      additive: own[side] + covered[side],
      maximum: Math.max(own[side], covered[side]),
    })[modeOf(edges, side)];
  return (
    <View
      {...props}
      ref={view as Ref<never>}
      style={[style, { paddingTop: room('top'), paddingBottom: room('bottom') }]}
    />
  );
};

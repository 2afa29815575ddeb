import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  type StyleProp,
  useAnimatedValue,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { tokens } from './tokens';

type AnimatedHeightProps = Omit<ViewProps, 'style'> & {
  open: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  /** Lets the content fade in after the room has opened, and out before it closes. */
  fades?: boolean;
  /** Open from the start, it still opens before the eyes. */
  animatesFirst?: boolean;
  openingDuration?: number;
  closingDuration?: number;
};

/**
 * Opens and closes in place. Content that is closed isn't drawn at all; content that is open has its natural
 * height, so that it can grow and shrink freely.
 */
export const AnimatedHeight = ({
  open,
  children,
  style,
  innerStyle,
  fades = false,
  animatesFirst = false,
  openingDuration = tokens.animationDurationSm,
  closingDuration = tokens.animationDurationSm,
  ...rest
}: AnimatedHeightProps) => {
  const [settled, setSettled] = useState<'open' | 'closed' | undefined>(
    open && !animatesFirst ? 'open' : 'closed',
  );
  const [contentHeight, setContentHeight] = useState(0);
  const share = useAnimatedValue(settled === 'open' ? 1 : 0);
  const opacity = useAnimatedValue(settled === 'open' ? 1 : 0);

  const target = open ? 'open' : 'closed';
  if (settled && settled !== target) setSettled(undefined);
  const isMoving = settled === undefined;
  const duration = open ? openingDuration : closingDuration;
  // What is about to open is measured first; what never had a height can close without one.
  const canMove = isMoving && (contentHeight > 0 || !open);

  useEffect(() => {
    if (!canMove) return;
    const towards = (value: Animated.Value) =>
      Animated.timing(value, { toValue: open ? 1 : 0, duration, useNativeDriver: false });
    const steps = open ? [towards(share), towards(opacity)] : [towards(opacity), towards(share)];
    const movement = fades ? Animated.sequence(steps) : Animated.parallel(steps);
    movement.start(({ finished }) => {
      if (finished) setSettled(open ? 'open' : 'closed');
    });
    return () => movement.stop();
  }, [canMove, open, duration, fades, share, opacity]);

  if (settled === 'closed') return null;
  return (
    <Animated.View
      aria-hidden={!open || undefined}
      pointerEvents={open ? 'auto' : 'none'}
      {...rest}
      style={[
        { overflow: 'hidden' },
        isMoving && {
          height: share.interpolate({ inputRange: [0, 1], outputRange: [0, contentHeight] }),
        },
        fades && { opacity },
        style,
      ]}
    >
      <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)} style={innerStyle}>
        {children}
      </View>
    </Animated.View>
  );
};

import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  I18nManager,
  Pressable,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native';
import { entrance, isMotionReduced } from './motion';
import { type RowAction, RowActionsProvider } from './rowActions';
import { DragClaimed, useSidewaysDrag } from './sidewaysDrag';
import { useSteadyCallback } from './useSteadyCallback';

type LmrSwipeRowProps = {
  /** What is swiped aside; it needs a ground of its own. */
  children: ReactNode;
  /** Lies behind the end of the row and comes out as far as `actionWidth`. */
  action: ReactElement;
  actionWidth: number;
  /** The ground behind the action, which stands still while the action slides in over it. */
  actionStyle?: StyleProp<ViewStyle>;
  /** The row starts to open. `close` does nothing once it is closed. */
  onOpen?: (close: () => void) => void;
  /** The row starts to close. */
  onClose?: () => void;
  /** Nothing of the action is in view any more. */
  onClosed?: () => void;
  /** What the action does, for screen readers: they offer it on what can be pressed in the row. */
  screenReaderActions?: readonly RowAction[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The content follows the finger at half its speed. */
const FRICTION = 2;
/** Let go beyond this, the content goes on the way it was pulled. */
const THRESHOLD = 20;
/** A flick counts as if it had gone on for so many milliseconds. */
const CARRIED_ON = 50;
/** How much of its way the action still has to go when the row begins to open. */
const ACTION_LAG = 0.8;

/** A row that is swiped aside to uncover what can be done with it. */
export const LmrSwipeRow = ({
  children,
  action,
  actionWidth,
  actionStyle,
  screenReaderActions,
  style,
  testID,
  ...told
}: LmrSwipeRowProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const [isActionDrawn, setIsActionDrawn] = useState(false);
  const opening = useAnimatedValue(0);
  const openingAtStart = useRef(0);

  const moveTo = (opens: boolean) => {
    setIsOpen(opens);
    if (opens) setIsActionDrawn(true);
    if (opens && !isOpen) told.onOpen?.(close);
    if (!opens && isOpen) told.onClose?.();
    Animated.timing(opening, {
      ...entrance,
      duration: isMotionReduced() ? 0 : entrance.duration,
      toValue: opens ? actionWidth : 0,
      useNativeDriver: true,
    }).start(({ finished }) => {
      if (!finished || opens) return;
      setIsActionDrawn(false);
      told.onClosed?.();
    });
  };

  const close = useSteadyCallback(() => isOpen && moveTo(false));

  const openingAfter = (distance: number) =>
    Math.min(Math.max(openingAtStart.current - distance / FRICTION, 0), actionWidth);

  const { handlers, claimed } = useSidewaysDrag({
    mayStart: distance => isOpen || distance < 0,
    start: () => {
      setIsActionDrawn(true);
      openingAtStart.current = isOpen ? actionWidth : 0;
      opening.stopAnimation(value => {
        openingAtStart.current = value;
      });
    },
    move: distance => opening.setValue(openingAfter(distance)),
    end: (distance, speed) => {
      const reached = openingAfter(distance + speed * CARRIED_ON);
      moveTo(isOpen ? reached >= actionWidth - THRESHOLD : reached > THRESHOLD);
    },
  });

  const towardsStart = I18nManager.isRTL ? 1 : -1;
  const slide = (from: number, to: number) => ({
    transform: [
      { translateX: opening.interpolate({ inputRange: [0, actionWidth], outputRange: [from, to] }) },
    ],
  });

  return (
    <View {...handlers} style={style} testID={testID}>
      {isActionDrawn && (
        <View style={[styles.ground, { width: actionWidth }, actionStyle]}>
          <Animated.View style={[styles.action, slide(-towardsStart * ACTION_LAG * actionWidth, 0)]}>
            {action}
          </Animated.View>
        </View>
      )}
      <Animated.View style={slide(0, towardsStart * actionWidth)}>
        <DragClaimed value={claimed}>
          <RowActionsProvider value={screenReaderActions}>{children}</RowActionsProvider>
        </DragClaimed>
        {isOpen && (
          // While the row is open, a press on its content closes it and does nothing else.
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={close}
            style={StyleSheet.absoluteFill}
            testID="swiped-content"
          />
        )}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, bottom: 0, end: 0, overflow: 'hidden' },
  action: { flex: 1 },
});

import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  I18nManager,
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { KeyboardRoom } from './KeyboardRoom';
import { ModalInTurn, REMOVAL_TIME } from './ModalInTurn';
import { entrance, exit, isMotionReduced } from './motion';
import { useSidewaysDrag } from './sidewaysDrag';
import { colors } from './tokens';

export type ModalWrapperProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** The area that the content stands in: the whole window. The content is in its middle unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  /** Keeps the area clear of the device's own bars: for content that reaches no edge of the screen. */
  isFloating?: boolean;
  /** "Right" is where a line of writing ends: the left in right-to-left layouts. */
  animationIn?: 'slideInUp' | 'slideInRight' | 'fadeIn';
  animationOut?: 'slideOutDown' | 'slideOutRight' | 'fadeOut';
  backdropColor?: string;
  backdropOpacity?: number;
  /** The phone shows it. iOS refuses to while another page is opening. */
  onShown?: () => void;
  onBackdropPress?: () => void;
  /** The device's back button or gesture. */
  onBackButtonPress?: () => void;
  /** The content was swiped back to the side that it came from; only for content that slides in from the right. */
  onSwipeAway?: () => void;
  /**
   * Called when the modal is gone. iOS can freeze when a modal closes together with the one that it lies over, and loses
   * a page that opens over one that still closes: do both here.
   */
  onHidden?: () => void;
};

/** Runs from 0 to 1 when something is to appear, and back when it is to go. */
const useAppearing = (isVisible: boolean, onGone: () => void) => {
  const progress = useAnimatedValue(0);
  const tellGone = useEffectEvent(onGone);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      ...(isVisible ? entrance : exit),
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      if (finished && !isVisible) tellGone();
    });
    return () => animation.stop();
  }, [isVisible, progress]);

  return progress;
};

/** In points per millisecond. */
const FLICK = 0.5;
const towardsEnd = () => (I18nManager.isRTL ? -1 : 1);

/** The content follows the finger to its side; let go beyond a third of the way, or flicked, it is to leave. */
const useSwipeAway = (width: number, onSwipeAway?: () => void) => {
  const pulled = useAnimatedValue(0);
  const { handlers } = useSidewaysDrag({
    mayStart: distance => distance > 0,
    move: distance => pulled.setValue(towardsEnd() * Math.max(distance, 0)),
    end: (distance, speed) => {
      if (distance > width / 3 || speed > FLICK) onSwipeAway?.();
      Animated.timing(pulled, { ...exit, toValue: 0, useNativeDriver: true }).start();
    },
  });
  return { pulled, handlers: onSwipeAway && handlers };
};

const ways = {
  slideInUp: 'upwards',
  slideOutDown: 'upwards',
  slideInRight: 'sideways',
  slideOutRight: 'sideways',
  fadeIn: 'fading',
  fadeOut: 'fading',
} as const;

const PresentModal = ({
  isVisible,
  children,
  style,
  isFloating = false,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  backdropColor = colors.colorBlack,
  backdropOpacity = 0.5,
  onShown,
  onBackdropPress,
  onBackButtonPress,
  onSwipeAway,
  onGone,
}: ModalWrapperProps & { onGone: () => void }) => {
  const { width, height } = useWindowDimensions();
  const progress = useAppearing(isVisible, onGone);
  const { pulled, handlers } = useSwipeAway(width, onSwipeAway);
  useEffect(() => {
    // On phones a press leaves it open, and on iOS it would hide the content.
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);

  const comingFrom = (distance: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const motions = {
    upwards: { transform: [{ translateY: comingFrom(height) }] },
    sideways: { transform: [{ translateX: Animated.add(comingFrom(towardsEnd() * width), pulled) }] },
    fading: { opacity: progress },
  };
  const motion = motions[isMotionReduced() ? 'fading' : ways[isVisible ? animationIn : animationOut]];
  // A second press, while it is on its way out, would open it again where the caller toggles it.
  const whileOpen = (answer?: () => void) => (isVisible ? answer : undefined);
  // For both layers: in a browser the inner one would let its content be pressed again.
  const touches = isVisible ? 'box-none' : 'none';

  const Area = isFloating ? SafeAreaView : View;

  return (
    <ModalInTurn
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onShow={onShown}
      onRequestClose={whileOpen(onBackButtonPress)}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: backdropColor },
          { opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] }) },
        ]}
      >
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={whileOpen(onBackdropPress)}
          accessible={false}
          tabIndex={-1}
          testID="modal-backdrop"
        />
      </Animated.View>
      <Animated.View
        style={[styles.area, motion]}
        pointerEvents={touches}
        // What is on its way out is no longer there for a screen reader.
        aria-hidden={!isVisible}
        // On iOS the screen reader’s gesture for "back": a modal has no other way out there.
        onAccessibilityEscape={whileOpen(onBackButtonPress)}
        {...handlers}
      >
        <Area
          style={[styles.area, styles.centred, style]}
          pointerEvents={touches}
          // Else phones leave this view out until it mustn't be touched, and then build its content anew: a map, too.
          collapsable={false}
        >
          {children}
        </Area>
        <KeyboardRoom />
      </Animated.View>
    </ModalInTurn>
  );
};

/** Lays content over the whole app, above a dimmed backdrop. It stays present until it has left. */
export const ModalWrapper = (props: ModalWrapperProps) => {
  const { isVisible, onHidden } = props;
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);
  const hide = () => {
    setIsPresent(false);
    if (onHidden) setTimeout(onHidden, REMOVAL_TIME);
  };
  // Pages hold many that are seldom opened: until then, they cost next to nothing.
  return isPresent && <PresentModal {...props} onGone={hide} />;
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  centred: { justifyContent: 'center' },
});

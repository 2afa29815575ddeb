import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { entrance, exit, isMotionReduced } from './motion';
import { colors } from './tokens';

export type ModalWrapperProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** The area that the content stands in: the whole window. The content is in its middle unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  animationIn?: 'slideInUp' | 'fadeIn';
  animationOut?: 'slideOutDown' | 'fadeOut';
  backdropColor?: string;
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  /** The device's back button or gesture. */
  onBackButtonPress?: () => void;
  /**
   * Called when the content has left the screen. iOS can freeze when a modal closes together with the one that it lies
   * over: close that one here.
   */
  onHidden?: () => void;
};

/** Runs from 0 to 1 when something is to appear and back when it is to go; it stays present until then. */
const useAppearing = (isVisible: boolean, onHidden?: () => void) => {
  const progress = useAnimatedValue(0);
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);
  const hide = useEffectEvent(() => {
    setIsPresent(false);
    onHidden?.();
  });

  useEffect(() => {
    if (!isPresent) return;
    const animation = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      ...(isVisible ? entrance : exit),
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      if (finished && !isVisible) hide();
    });
    return () => animation.stop();
  }, [isVisible, isPresent, progress]);

  return { progress, isPresent };
};

/** Lays content over the whole app, above a dimmed backdrop. */
export const ModalWrapper = ({
  isVisible,
  children,
  style,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  backdropColor = colors.colorBlack,
  backdropOpacity = 0.5,
  onBackdropPress,
  onBackButtonPress,
  onHidden,
}: ModalWrapperProps) => {
  const { height } = useWindowDimensions();
  const { progress, isPresent } = useAppearing(isVisible, onHidden);
  if (!isPresent) return null;

  const slides =
    (isVisible ? animationIn === 'slideInUp' : animationOut === 'slideOutDown') && !isMotionReduced();
  const motion = slides
    ? { transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] }
    : { opacity: progress };
  // A second press, while it is on its way out, would open it again where the caller toggles it.
  const whileOpen = (answer?: () => void) => (isVisible ? answer : undefined);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      supportedOrientations={['portrait', 'landscape']}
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
          focusable={false}
          testID="modal-backdrop"
        />
      </Animated.View>
      <Animated.View
        style={[styles.area, motion]}
        pointerEvents={isVisible ? 'box-none' : 'none'}
        // What is on its way out is no longer there for a screen reader.
        aria-hidden={!isVisible}
      >
        <View style={[styles.area, styles.centred, style]} pointerEvents="box-none">
          {children}
        </View>
      </Animated.View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  centred: { justifyContent: 'center' },
});

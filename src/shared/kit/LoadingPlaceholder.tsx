import { useEffect } from 'react';
import {
  Animated,
  Image,
  type ImageRequireSource,
  type ImageStyle,
  type StyleProp,
  useAnimatedValue,
} from 'react-native';
import { isMotionReduced } from './motion';

type LoadingPlaceholderProps = {
  /** The outline of what will follow. */
  placeHolderImage: ImageRequireSource;
  /** Without it the picture is as wide as its container. */
  width?: number;
  fullWidth?: boolean;
  /** Breathes while loading. */
  shouldAnimate?: boolean;
  style?: StyleProp<ImageStyle>;
};

const BREATH = 900;
const FAINTEST = 0.5;

const useBreathing = (isBreathing: boolean) => {
  const opacity = useAnimatedValue(1);
  useEffect(() => {
    if (!isBreathing || isMotionReduced()) return;
    const towards = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: BREATH, useNativeDriver: true });
    const breath = Animated.loop(Animated.sequence([towards(FAINTEST), towards(1)]));
    breath.start();
    return () => breath.stop();
  }, [isBreathing, opacity]);
  return opacity;
};

/** Stands in for content while it loads: a picture with the outline of what follows, in its own proportions. */
export const LoadingPlaceholder = ({
  placeHolderImage,
  width,
  fullWidth = width === undefined,
  shouldAnimate = true,
  style,
}: LoadingPlaceholderProps) => {
  const opacity = useBreathing(shouldAnimate);
  const { width: naturalWidth = 0, height: naturalHeight = 0 } =
    Image.resolveAssetSource(placeHolderImage) ?? {};
  const aspectRatio = naturalHeight > 0 ? naturalWidth / naturalHeight : undefined;
  return (
    <Animated.Image
      accessible={false}
      resizeMode="contain"
      source={placeHolderImage}
      style={[{ width: fullWidth ? '100%' : width, height: 'auto', aspectRatio, opacity }, style]}
    />
  );
};

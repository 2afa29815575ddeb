import { useState } from 'react';
import {
  Animated,
  type ImageProps,
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LoadingPlaceholder } from '@/shared/kit/LoadingPlaceholder';
import { colors, tokens } from '@/shared/kit/tokens';
import { useNoImagePicture } from './useNoImagePicture';

type LoadingImageProps = {
  /** The picture's address; without one the no-image picture is shown. */
  image?: string;
  style?: StyleProp<ImageStyle>;
  rounded?: boolean;
  resizeMode?: ImageProps['resizeMode'];
  alt?: string;
  /** Shows the gallery's loading picture instead of a spinner. */
  loadingPlaceHolder?: boolean;
  onImageLoaded?: () => void;
};

const galleryLoading = require('@/features/HotelsDirectBooking/assets/img/gallery_loading.png');

/** Android fades pictures in by itself, so a plain view will do there. */
const appearsAtOnce = Platform.OS === 'android';
const Fading = appearsAtOnce ? View : Animated.View;

const LoadingImageOfOneAddress = ({
  image,
  style,
  rounded = false,
  resizeMode,
  alt = ' ',
  loadingPlaceHolder = false,
  onImageLoaded,
}: LoadingImageProps) => {
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const opacity = useAnimatedValue(0);
  const noImage = useNoImagePicture();
  const styles = useLmrDynamicStyleSheet(sheet);
  const hasGround = loadingPlaceHolder && resizeMode === 'cover';

  const showPicture = () => {
    setIsLoading(false);
    if (!appearsAtOnce) {
      const duration = tokens.animationDurationSm;
      Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: false }).start();
    }
    onImageLoaded?.();
  };

  return (
    <View style={[styles.frame, hasGround && styles.ground, style as StyleProp<ViewStyle>]}>
      <Fading style={[StyleSheet.absoluteFill, !appearsAtOnce && { opacity }]}>
        <LmrImage
          accessibilityIgnoresInvertColors
          source={image && !hasFailed ? { uri: image } : noImage}
          style={[styles.picture, hasFailed && styles.failed]}
          rounded={rounded}
          resizeMode={hasFailed ? 'cover' : resizeMode}
          alt={alt}
          onLoad={showPicture}
          onError={() => {
            setHasFailed(true);
            setIsLoading(false);
          }}
        />
      </Fading>
      {isLoading &&
        (loadingPlaceHolder ? (
          <View style={styles.overlay}>
            <LoadingPlaceholder placeHolderImage={galleryLoading} />
          </View>
        ) : (
          <LmrSpinner small style={styles.overlay} />
        ))}
    </View>
  );
};

/** One remote picture that fades in once it has loaded. Another address starts afresh. */
export const LoadingImage = (props: LoadingImageProps) => (
  <LoadingImageOfOneAddress key={props.image} {...props} />
);

const sheet = LmrDynamicStyleSheet.create({
  /** The caller’s style makes its size, which may be a share of what lies around. */
  frame: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  failed: { backgroundColor: colors.colorZephGrayTint07 },
  /** A finger that came down on it would be lost when it goes. */
  overlay: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  /** That of the page's outline before it. It stays, as the photo fades in over it. */
  ground: { backgroundColor: colors.softGroundColor },
});

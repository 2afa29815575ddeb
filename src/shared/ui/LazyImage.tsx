/*
 * Draws a remote picture and lays a spinner over it until it loads or fails. A single state value
 * drives both the source and the overlay, and the outer component uses the address as key, so a
 * new address mounts a new instance that is loading again.
 */
import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { colors } from '@/shared/kit/tokens';
import { useNoImagePicture } from './useNoImagePicture';

type LazyImageProps = {
  /** The picture's address; empty shows the no-image picture. */
  image: string;
  /** Of the area that the spinner stands in. */
  height: number;
  style: StyleProp<ImageStyle>;
  alt: string;
  rounded?: boolean;
  showLoading?: boolean;
};

const LazyImageOfOneAddress = ({
  image,
  height,
  style,
  alt,
  rounded = false,
  showLoading = true,
}: LazyImageProps) => {
  // Failure is final for an address. It swaps the source to the no-image picture, whose own onLoad
  // then finds "failed" and leaves it, so the grey ground stays. An empty address never counts as
  // failed by itself: the no-image picture simply goes from "loading" to "loaded".
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const noImage = useNoImagePicture();
  const hasFailed = state === 'failed';

  // A fragment has no box, so the absolute overlay is placed in the caller's parent view. That is
  // why it needs a height of its own.
  return (
    <>
      <LmrImage
        accessibilityIgnoresInvertColors
        source={image && !hasFailed ? { uri: image } : noImage}
        style={hasFailed ? [style, styles.failed] : style}
        rounded={rounded}
        alt={alt}
        resizeMode="cover"
        onLoad={() => setState(current => (current === 'loading' ? 'loaded' : current))}
        onError={() => setState('failed')}
      />
      {state === 'loading' && (
        <View style={[styles.overlay, { height }]} pointerEvents="none">
          {showLoading && <LmrSpinner />}
        </View>
      )}
    </>
  );
};

/** A remote picture with a spinner until it's there. Another address starts afresh. */
export const LazyImage = (props: LazyImageProps) => <LazyImageOfOneAddress key={props.image} {...props} />;

const styles = StyleSheet.create({
  failed: { backgroundColor: colors.colorZephGrayTint07 },
  overlay: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});

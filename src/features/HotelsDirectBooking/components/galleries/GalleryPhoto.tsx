import { type ReactNode, useState } from 'react';
import { type ImageProps, StyleSheet, useWindowDimensions } from 'react-native';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors } from '@/shared/kit/tokens';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import { useNoImagePicture } from '@/shared/ui/useNoImagePicture';

type GalleryPhotoProps = {
  /** Address template; without one the no-image picture is shown. */
  address: string | undefined;
  size: { width: number; height: number };
  resizeMode?: ImageProps['resizeMode'];
  /** Keeps photos apart that stand side by side. */
  isFramed: boolean;
  /** Shows the gallery's loading picture instead of a spinner. */
  hasLoadingPicture?: boolean;
  /** What a screen reader says for it. */
  accessibilityLabel: string;
  /** False keeps screen readers and keyboards from it. */
  isReachable: boolean;
  onPress?: () => void;
  onImageLoaded?: () => void;
  /** Lies over the photo. */
  children?: ReactNode;
};

/** Photos are asked for as wide as the window. Turned back, a phone keeps the finer one that it has. */
const useFinestAddress = (template: string | undefined) => {
  const { width } = useWindowDimensions();
  const [widest, setWidest] = useState(width);
  if (width > widest) setWidest(width);
  return template && pictureAddress(template, Math.max(width, widest));
};

/** One cell of a gallery. A drag takes the press away by itself. */
export const GalleryPhoto = ({
  address,
  size,
  resizeMode,
  isFramed,
  hasLoadingPicture = false,
  accessibilityLabel,
  isReachable,
  onPress,
  onImageLoaded,
  children,
}: GalleryPhotoProps) => {
  const finestAddress = useFinestAddress(address);
  const noImage = useNoImagePicture();
  return (
    <LmrTouchable
      accessible={isReachable}
      accessibilityLabel={accessibilityLabel}
      aria-hidden={!isReachable}
      tabIndex={isReachable ? undefined : -1}
      activeOpacity={1}
      onPress={onPress}
      style={size}
    >
      {finestAddress ? (
        <LoadingImage
          image={finestAddress}
          resizeMode={resizeMode}
          loadingPlaceHolder={hasLoadingPicture}
          onImageLoaded={onImageLoaded}
          style={[size, isFramed && styles.framed]}
        />
      ) : (
        <LmrImage source={noImage} resizeMode="cover" alt="" style={[size, styles.noImage]} />
      )}
      {children}
    </LmrTouchable>
  );
};

const FRAME = 3;

const styles = StyleSheet.create({
  framed: { borderWidth: FRAME, borderColor: colors.colorBlack },
  noImage: { backgroundColor: colors.colorZephGrayTint07 },
});

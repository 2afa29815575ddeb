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

/** As wide as the window was at first, and as it is now, if a turned phone has made it wider. */
const usePhotoAddresses = (template: string | undefined) => {
  const { width } = useWindowDimensions();
  const [widthAtFirst] = useState(width);
  return [widthAtFirst, Math.max(width, widthAtFirst)].map(
    points => template && pictureAddress(template, points),
  );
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
  const [photo, finerPhoto] = usePhotoAddresses(address);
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
      {photo ? (
        <LoadingImage
          image={photo}
          resizeMode={resizeMode}
          loadingPlaceHolder={hasLoadingPicture}
          onImageLoaded={onImageLoaded}
          style={[size, isFramed && styles.framed]}
        />
      ) : (
        <LmrImage source={noImage} resizeMode="cover" alt="" style={[size, styles.noImage]} />
      )}
      {finerPhoto !== photo && !isFramed && (
        // Laid over it: the photo stays in sight until this one has come, and without a connection for good.
        <LmrImage
          key={finerPhoto}
          accessibilityIgnoresInvertColors
          source={{ uri: finerPhoto }}
          resizeMode={resizeMode}
          alt=""
          style={StyleSheet.absoluteFill}
        />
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

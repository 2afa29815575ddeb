import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { GALLERY_CATEGORY_TRAVELLER, GALLERY_CATEGORY_VIDEO } from '@/store/constants';
import type { GalleryImage } from '@/store/model/hotel';
import { type GalleryProps, PhotoGallery } from './PhotoGallery';
import { TravellerLabel } from './TravellerLabel';

type OverallGalleryProps = GalleryProps & {
  images?: readonly GalleryImage[];
  /** The main view of the gallery page tells more about travellers' photos, and marks no position on a video. */
  className?: 'mainGallery';
  /** Shading that lies over the photos. Touches go through it. */
  children?: ReactNode;
};

/** The photos of a hotel. They are settled when the gallery appears: for others give it another `key`. */
export const OverallGallery = ({
  images = [],
  className,
  countLabelBottom = tokens.spacingBase,
  children,
  ...gallery
}: OverallGalleryProps) => {
  const [photos] = useState(() => images.map(image => ({ ...image, address: image.dynamic ?? '' })));
  const isMainGallery = className === 'mainGallery';
  return (
    <PhotoGallery
      {...gallery}
      photos={photos}
      hasLoadingPicture
      countLabelBottom={countLabelBottom}
      hasDots={({ category }) => !isMainGallery || category !== GALLERY_CATEGORY_VIDEO}
      renderOnPhoto={photo =>
        photo.category === GALLERY_CATEGORY_TRAVELLER && (
          <TravellerLabel photo={photo} isDetailed={isMainGallery} positionBottom={countLabelBottom} />
        )
      }
      renderOnGallery={() => (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          {children}
        </View>
      )}
    />
  );
};

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, photoBand, tokens } from '@/shared/kit/tokens';
import { GALLERY_CATEGORY_VIDEO } from '@/store/constants';
import { readEntry } from './galleryEntry';
import { type GalleryProps, PhotoGallery } from './PhotoGallery';
import { PlayMark } from './PlayMark';

type SimpleGalleryProps = GalleryProps & {
  /** Address templates, or entries made by `entryWithCategory`. */
  urls?: readonly string[];
  /** By photo, the name of the partner that it comes from; empty for none. */
  photoPartners?: readonly string[];
};

/**
 * Photos from a list of addresses: of a room, a rate or a booking. The list is settled when the gallery appears: for
 * another one give it another `key`.
 */
export const SimpleGallery = ({
  urls = [],
  photoPartners = [],
  showImageCount = true,
  ...gallery
}: SimpleGalleryProps) => {
  const [photos] = useState(() => urls.map(readEntry));
  const hasCaptions = showImageCount && photos.length > 1;
  return (
    <PhotoGallery
      {...gallery}
      photos={photos}
      showImageCount={showImageCount}
      renderOnPhoto={({ category }) => category === GALLERY_CATEGORY_VIDEO && <PlayMark />}
      renderOnGallery={index =>
        hasCaptions && Boolean(photoPartners[index]) && <PartnerName name={photoPartners[index]!} />
      }
    />
  );
};

const PartnerName = ({ name }: { name: string }) => (
  <View pointerEvents="none" style={styles.partner}>
    <LmrText textStyle="xs" style={styles.partnerName}>
      {name}
    </LmrText>
  </View>
);

const styles = StyleSheet.create({
  partner: {
    position: 'absolute',
    top: 0,
    end: 0,
    paddingVertical: tokens.spacingSm,
    paddingHorizontal: tokens.spacingMd,
    backgroundColor: photoBand,
  },
  partnerName: { color: colors.colorWhite, lineHeight: tokens.lineHeightXs },
});

import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { GalleryCategory } from '@/store/model/hotel';
import { SimpleGallery } from '../../components/galleries';
import { GalleryCategoryFilter } from '../../components/galleries/GalleryCategoryFilter';
import { countText } from '../../components/galleries/ImageCountLabel';
import { carouselHeight } from './photoHeight';

type ImageCarouselProps = {
  imageUrls?: readonly string[];
  initialRenderIndex?: number;
  onSwipe: () => void;
  /** Where there are any, the photos are those of the selected one. */
  categories?: readonly GalleryCategory[];
  selectedCategory?: string;
  onGalleryFilterSelected?: (name: string) => void;
};

/** Photos side by side, as wide as the screen, and below them which one is in view. */
export const ImageCarousel = ({
  imageUrls = [],
  initialRenderIndex = 0,
  onSwipe,
  categories = [],
  selectedCategory = '',
  onGalleryFilterSelected,
}: ImageCarouselProps) => {
  const [imageIndex, setImageIndex] = useState(initialRenderIndex);
  const window = useWindowDimensions();
  const selectCategory = (name: string) => {
    if (name === selectedCategory) return;
    onGalleryFilterSelected?.(name);
    setImageIndex(0);
  };
  return (
    <View>
      <SimpleGallery
        // It reads its photos and the first of them when it appears.
        key={selectedCategory}
        urls={imageUrls}
        selectedIndex={imageIndex}
        height={carouselHeight(window)}
        // On its side a phone would show no more than a strip of a photo that fills the width.
        resizeMode={window.width > window.height ? 'contain' : 'cover'}
        showImageCount={false}
        onSwipe={index => {
          onSwipe();
          setImageIndex(index);
        }}
      />
      {imageUrls.length > 0 && (
        <LmrText weight="emphasized" style={styles.count}>
          {countText(imageIndex + 1, imageUrls.length)}
        </LmrText>
      )}
      {categories.length > 0 && (
        <View style={styles.categories}>
          <GalleryCategoryFilter
            categories={categories.map(({ name, displayName = name }) => displayName)}
            selectedIndex={categories.findIndex(({ name }) => name === selectedCategory)}
            onSelect={({ index }) => selectCategory(categories[index]!.name)}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  count: {
    marginTop: tokens.spacingBase,
    color: colors.colorWhite,
    textAlign: 'center',
    lineHeight: tokens.lineHeightBase,
    fontVariant: ['tabular-nums'],
  },
  categories: { marginTop: tokens.spacingBase },
});

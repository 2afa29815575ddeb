import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { SimpleGallery } from '../../components/galleries';
import { countText } from '../../components/galleries/ImageCountLabel';
import { carouselHeight } from './photoHeight';

type ImageCarouselProps = {
  imageUrls?: readonly string[];
  initialRenderIndex?: number;
  onSwipe: () => void;
};

/** Photos side by side, as wide as the screen, and below them which one is in view. */
export const ImageCarousel = ({ imageUrls = [], initialRenderIndex = 0, onSwipe }: ImageCarouselProps) => {
  const [imageIndex, setImageIndex] = useState(initialRenderIndex);
  const window = useWindowDimensions();
  return (
    <View>
      <SimpleGallery
        urls={imageUrls}
        selectedIndex={initialRenderIndex}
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
});

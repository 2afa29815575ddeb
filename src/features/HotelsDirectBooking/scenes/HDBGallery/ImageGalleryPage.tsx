/*
 * Puts an `ImageCarousel` without categories into the `GalleryFrame` and reports its swipes under
 * `analyticsScreen`.
 */
import { GalleryFrame } from './GalleryFrame';
import { galleryEvents } from './galleryEvents';
import { ImageCarousel } from './ImageCarousel';

type ImageGalleryPageProps = {
  /** Address templates. */
  images?: readonly string[];
  /**
   * Counts from 0: 3 opens four photos at 4/4. Left out, the carousel begins at its first photo.
   */
  initialRenderIndex?: number;
  analyticsScreen: string;
};

/** The photos of a room or of a review. */
export const ImageGalleryPage = ({ images, initialRenderIndex, analyticsScreen }: ImageGalleryPageProps) => (
  <GalleryFrame analyticsScreen={analyticsScreen}>
    <ImageCarousel
      imageUrls={images}
      initialRenderIndex={initialRenderIndex}
      onSwipe={() => galleryEvents.swiped(analyticsScreen)}
    />
  </GalleryFrame>
);

/*
 * Fills the `GalleryFrame` with a `MediaGallery`, turning the name of the selected category into
 * its place in the list and the window's height into that of a photo. The window's size is
 * followed, so turning a phone from 844 to 390 points high takes a photo from 464.2 to 214.5.
 */
import { useWindowDimensions } from 'react-native';
import { GALLERY_FILTER_ALL } from '@/store/constants';
import type { GalleryCategory, GalleryImage } from '@/store/model/hotel';
import { MediaGallery } from '../../components/galleries';
import { GalleryFrame } from './GalleryFrame';
import { galleryEvents } from './galleryEvents';
import { photoHeight } from './photoHeight';

type MediaGalleryPageProps = {
  items?: readonly GalleryImage[];
  categories?: readonly GalleryCategory[];
  /**
   * A name, not a place: 'House' in a list of 'All' and 'House' gives 1.
   */
  selectedCategory?: string;
  initialItemIndex?: number;
  analyticsScreen: string;
};

/** A hotel's photos by category. */
export const MediaGalleryPage = ({
  items,
  categories = [],
  selectedCategory = GALLERY_FILTER_ALL,
  initialItemIndex,
  analyticsScreen,
}: MediaGalleryPageProps) => (
  <GalleryFrame analyticsScreen={analyticsScreen}>
    <MediaGallery
      items={items}
      categories={categories}
      initialCategoryIndex={categories.findIndex(({ name }) => name === selectedCategory)}
      initialItemIndex={initialItemIndex}
      height={photoHeight(useWindowDimensions())}
      onSwipe={() => galleryEvents.swiped(analyticsScreen)}
    />
  </GalleryFrame>
);

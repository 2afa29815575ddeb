/*
 * Chooses between two gallery pages by where the photos come from. An image source with a selector
 * in `photosInStore` leads to `StoredPhotos`, which reads photos and categories from the store and
 * passes them to `MediaGalleryPage`. For the other sources the `images` handed over go straight to
 * `ImageGalleryPage`.
 */
import type { GalleryNavigation } from '@/app/payloads';
import { GALLERY_FILTER_ALL } from '@/store/constants';
import { useAppSelector } from '@/store/hooks';
import type { GalleryImage } from '@/store/model/hotel';
import type { RootState } from '@/store/rootReducer';
import { getHotelBookingImagesGallery } from '@/store/selectors/bookingDetails';
import {
  getHotelImagesGallery,
  getImageCategories,
  getSelectedImageCategory,
} from '@/store/selectors/hotelContent';
import { ImageGalleryPage } from './ImageGalleryPage';
import { MediaGalleryPage } from './MediaGalleryPage';

/** Where a hotel's photos are in the store. Those of rooms and reviews are handed over as addresses. */
const photosInStore: Partial<
  Record<GalleryNavigation['imageSource'], (state: RootState) => readonly GalleryImage[]>
> = {
  hotelDetails: getHotelImagesGallery,
  bookingDetails: getHotelBookingImagesGallery,
};

/** Finds the photos and the page that shows them. */
export const GalleryContainer = ({
  analyticsScreen,
  imageSource,
  images,
  initialRenderIndex,
}: GalleryNavigation) => {
  const getPhotos = photosInStore[imageSource];
  // For a source that has a selector, `images` is ignored, even when given.
  return getPhotos ? (
    <StoredPhotos
      getPhotos={getPhotos}
      initialRenderIndex={initialRenderIndex}
      analyticsScreen={analyticsScreen}
    />
  ) : (
    <ImageGalleryPage
      images={images}
      initialRenderIndex={initialRenderIndex}
      analyticsScreen={analyticsScreen}
    />
  );
};

type StoredPhotosProps = Pick<GalleryNavigation, 'initialRenderIndex' | 'analyticsScreen'> & {
  getPhotos: (state: RootState) => readonly GalleryImage[];
};

/**
 * A component of its own, so that its store hooks run only where there is a selector to call.
 */
const StoredPhotos = ({ getPhotos, initialRenderIndex, analyticsScreen }: StoredPhotosProps) => {
  const items = useAppSelector(getPhotos);
  const categories = useAppSelector(getImageCategories);
  // With 'House' selected, an index of 1 turns into 0, because it counts photos of other
  // categories too; with all photos shown it stays 1.
  const selectedCategory = useAppSelector(getSelectedImageCategory);
  // The index counts all photos.
  const initialItemIndex = selectedCategory === GALLERY_FILTER_ALL ? initialRenderIndex : 0;
  return (
    <MediaGalleryPage
      items={items}
      categories={categories}
      selectedCategory={selectedCategory}
      initialItemIndex={initialItemIndex}
      analyticsScreen={analyticsScreen}
    />
  );
};

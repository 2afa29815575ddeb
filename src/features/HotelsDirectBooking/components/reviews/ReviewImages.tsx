/*
 * Lays a review's pictures out in a row that scrolls sideways, sized from the width of the window.
 * A press reports the tap and then opens the gallery at the pressed picture, with the same
 * pictures in the same order.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { goToGallery } from '@/app/navigation';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { tokens } from '@/shared/kit/tokens';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import { HOTEL_REVIEWS_IMAGE_DATA_SOURCE_NAME } from '@/store/constants';
import type { ReviewImage } from '@/store/model/reviews';
import { readingColumn } from '../subPage/readingColumn';
import { newHotelReviews, reviewsEvents } from './reviewsEvents';

/** Three fit beside each other in the column of reviews, which isn't as wide as a tablet. */
const sideIn = (windowWidth: number) =>
  (Math.min(windowWidth, readingColumn.maxWidth) - 2 * tokens.spacingMd) / 3 - tokens.spacingBase;

type ReviewImagesProps = {
  reviewImages: ReviewImage[];
  /** The hotel's answer shows its pictures a little smaller. */
  isReply?: boolean;
};

/** A row of small pictures; each opens the gallery of all in the row. */
export const ReviewImages = ({ reviewImages, isReply = false }: ReviewImagesProps) => {
  // The hook draws the row anew when the window changes its width, so the side follows a rotation.
  const side = sideIn(useWindowDimensions().width);
  // A reply shrinks only the drawn square; the picture's address is still made with the full side.
  const shownSide = isReply ? side - tokens.spacingMd : side;

  // The index counts in reviewImages. A picture without an address stays in the gallery's list as
  // an empty string, since leaving it out would shift the positions after it.
  const openGallery = (initialRenderIndex: number) => {
    reviewsEvents.pictureTapped();
    goToGallery({
      analyticsScreen: newHotelReviews,
      images: reviewImages.map(({ url = '' }) => url),
      imageSource: HOTEL_REVIEWS_IMAGE_DATA_SOURCE_NAME,
      initialRenderIndex,
    });
  };

  // The index in the key keeps two pictures with the same address apart.
  return (
    <ScrollView {...sidewaysRow} contentContainerStyle={styles.row}>
      {reviewImages.map(({ url = '', type }, index) => (
        <LmrTouchable key={`${url}-${index}`} onPress={() => openGallery(index)}>
          <LoadingImage
            image={pictureAddress(url, side, side)}
            alt={type}
            resizeMode="cover"
            style={[styles.picture, { width: shownSide, height: shownSide }]}
          />
        </LmrTouchable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { gap: tokens.spacingMd },
  picture: { borderRadius: tokens.borderSizeXl },
});

import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import type { Review } from '@/store/model/reviews';
import { ReviewItem } from '../../../components/reviews/ReviewItem';
import { ListEndMarker } from './ListEndMarker';
import { PartnerTitle } from './PartnerTitle';

const logos = {
  light: require('@/features/HotelsDirectBooking/assets/img/ta_logo.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/ta_logo_dark.png'),
};

/** The reviews from Tripadvisor: all come at once, and no filter changes them. */
export const TaReviewsList = ({
  reviews,
  hasTripReviews,
}: {
  reviews: Review[];
  hasTripReviews: boolean;
}) => (
  <View>
    <PartnerTitle
      logo={
        <LmrImage
          alt="Tripadvisor"
          source={logos[useLmrColorScheme()]}
          resizeMode="contain"
          style={styles.logo}
        />
      }
    />
    {reviews.map((review, index) => {
      const isLast = index === reviews.length - 1;
      return (
        <ReviewItem
          key={review.reviewId}
          reviewItem={review}
          hasLine={!isLast || hasTripReviews}
          leadsToTripadvisor={isLast}
        />
      );
    })}
    {!hasTripReviews && <ListEndMarker />}
  </View>
);

const styles = StyleSheet.create({ logo: { width: 125, height: 28 } });

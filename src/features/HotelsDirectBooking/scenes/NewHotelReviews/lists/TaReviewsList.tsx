/*
 * Puts a title with the logo for the current colour scheme above Tripadvisor's reviews. Whether
 * Trip.com's reviews follow decides how it ends: if they do, the last review gets a line below it,
 * otherwise the end marker is drawn. Either way the last review carries the link to Tripadvisor.
 */
import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { Later } from '@/shared/kit/Later';
import { LmrImage } from '@/shared/kit/LmrImage';
import type { Review } from '@/store/model/reviews';
import { ListEndMarker } from './ListEndMarker';
import { PartnerTitle } from './PartnerTitle';
import { ReviewItems } from './ReviewItems';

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
    <ReviewItems reviews={reviews} isFollowed={hasTripReviews} leadsToTripadvisor />
    <Later>{!hasTripReviews && <ListEndMarker />}</Later>
  </View>
);

const styles = StyleSheet.create({ logo: { width: 125, height: 28 } });

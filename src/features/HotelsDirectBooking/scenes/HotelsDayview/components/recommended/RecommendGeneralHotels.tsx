import { StyleSheet } from 'react-native';
import { dayViewScreenName } from '@/analytics/screenEvents';
import { setOpacity } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { colors, tokens } from '@/shared/kit/tokens';
import type { GeneralHotelsGroup, RecommendedHotel } from '@/store/model/recommendations';
import { HotelStrip } from '../../../../components/recommended/HotelStrip';
import { parseGeneralReviewCount } from '../../../../components/recommended/recommendedHotels';
import { InsertHeader } from '../InsertHeader';
import { InsertPanel } from '../InsertPanel';

type RecommendGeneralHotelsProps = {
  group: GeneralHotelsGroup;
  discoverMoreText?: string;
  /** Why hotels are recommended. It can differ from the reason for which this group is the one shown. */
  generalType?: string;
  nights: number;
  onPressHotel: (hotel: RecommendedHotel) => void;
  onClose: () => void;
};

/** Hotels that are much booked, reviewed or praised. */
export const RecommendGeneralHotels = ({
  group: { hotels = [], hotelsTitle },
  discoverMoreText,
  generalType,
  nights,
  onPressHotel,
  onClose,
}: RecommendGeneralHotelsProps) => {
  if (hotels.length === 0) return null;
  return (
    <InsertPanel ground={ground}>
      {hotelsTitle && discoverMoreText ? (
        <InsertHeader
          overline={discoverMoreText}
          title={hotelsTitle}
          picture={<LmrImage alt="" source={illustration} resizeMode="contain" style={styles.picture} />}
          onClose={onClose}
        />
      ) : null}
      <HotelStrip
        hotels={hotels}
        nights={nights}
        analyticsScreen={dayViewScreenName}
        photoHeight={182}
        distanceLines={2}
        // The back end ranks hotels only among themselves: each counts as the one booked most.
        reviewLineOf={hotel => parseGeneralReviewCount(hotel, generalType, 1)}
        onPress={onPressHotel}
      />
    </InsertPanel>
  );
};

const illustration = require('@/features/HotelsDirectBooking/assets/img/Illustration_light.png');

const ground = { light: setOpacity(colors.colorWhite, 0.6), dark: 'transparent' };

const styles = StyleSheet.create({
  picture: { width: 3.5 * tokens.spacingBase, height: 3.5 * tokens.spacingBase },
});

import { View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { colors, tokens } from '@/shared/kit/tokens';
import type { GeneralHotelsGroup, RecommendedHotel } from '@/store/model/recommendations';
import { InsertHeader } from '../InsertHeader';
import { HotelStrip } from './HotelStrip';
import { RecommendHotelCard } from './RecommendHotelCard';
import { parseGeneralReviewCount } from './recommendedHotels';

const illustration = require('@/features/HotelsDirectBooking/assets/img/Illustration_light.png');

export type RecommendGeneralHotelsProps = {
  group: GeneralHotelsGroup;
  discoverMoreText?: string;
  /** Why hotels are recommended. It can differ from the reason for which this group is the one shown. */
  generalType?: string;
  nights: number;
  onPressHotel: (hotel: RecommendedHotel) => void;
  onClose: () => void;
};

/** Hotels that are much booked, reviewed or praised. */
export const RecommendGeneralHotels = (props: RecommendGeneralHotelsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { group, discoverMoreText, generalType } = props;
  const { hotels = [], hotelsTitle } = group;
  if (hotels.length === 0) return null;

  return (
    <View style={styles.panel}>
      {hotelsTitle && discoverMoreText ? (
        <InsertHeader
          overline={discoverMoreText}
          title={hotelsTitle}
          picture={
            <LmrImage
              alt="Illustration_light"
              source={illustration}
              resizeMode="contain"
              style={styles.picture}
            />
          }
          onClose={props.onClose}
        />
      ) : null}
      <HotelStrip>
        {hotels.map(hotel => (
          <RecommendHotelCard
            key={hotel.hotelId}
            hotel={hotel}
            nights={props.nights}
            photoHeight={182}
            distanceLines={2}
            // The back end ranks hotels only among themselves: each counts as the one booked most.
            reviewLine={parseGeneralReviewCount(hotel, generalType, 1)}
            onPress={props.onPressHotel}
          />
        ))}
      </HotelStrip>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  panel: {
    marginBottom: tokens.spacingBase,
    paddingVertical: tokens.spacingBase,
    backgroundColor: { light: setOpacity(colors.colorWhite, 0.6), dark: 'transparent' },
  },
  picture: { width: 3.5 * tokens.spacingBase, height: 3.5 * tokens.spacingBase },
});

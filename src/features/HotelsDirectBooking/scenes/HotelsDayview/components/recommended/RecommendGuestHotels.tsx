import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import type { GuestHotels, RecommendedHotel } from '@/store/model/recommendations';
import { InsertHeader } from '../InsertHeader';
import { GuestHotelsTabs } from './GuestHotelsTabs';
import { HotelStrip } from './HotelStrip';
import { RecommendHotelCard } from './RecommendHotelCard';
import { withEnoughHotels } from './recommendedHotels';

export type RecommendGuestHotelsProps = {
  guestHotels: GuestHotels;
  nights: number;
  onPressHotel: (hotel: RecommendedHotel) => void;
  onPressTab: (isOther: boolean) => void;
  onClose: () => void;
};

/** Hotels that guests like this traveller chose; a tab for each kind of guest. */
export const RecommendGuestHotels = (props: RecommendGuestHotelsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [chosenType, setChosenType] = useState<string>();
  const {
    guestHotelsTitle = '',
    guestHotelsTabs = [],
    guestHotelsList = [],
  } = withEnoughHotels(props.guestHotels);

  const tabs = chosenType
    ? guestHotelsTabs.map(tab => ({ ...tab, selected: tab.type === chosenType }))
    : guestHotelsTabs;
  const shownType = tabs.findLast(({ selected }) => selected)?.type;
  const hotels = guestHotelsList.findLast(({ type }) => type === shownType)?.hotels;

  return (
    <View style={styles.panel}>
      {tabs.length > 0 && (
        <>
          <InsertHeader title={guestHotelsTitle} onClose={props.onClose} />
          <GuestHotelsTabs
            tabs={tabs}
            onPress={({ type, selected }) => {
              if (!selected) setChosenType(type);
              props.onPressTab(!selected);
            }}
          />
        </>
      )}
      {hotels && (
        // Another kind of guest is another strip, which starts at its first hotel.
        <HotelStrip key={shownType}>
          {hotels.map(hotel => (
            <RecommendHotelCard
              key={hotel.hotelId}
              hotel={hotel}
              nights={props.nights}
              photoHeight={132}
              distanceLines={1}
              reviewLine={hotel.guestReviewCount}
              onPress={props.onPressHotel}
            />
          ))}
        </HotelStrip>
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  panel: {
    marginBottom: tokens.spacingBase,
    paddingVertical: tokens.spacingBase,
    backgroundColor: {
      light: setOpacity(colors.colorWhite, 0.6),
      dark: setOpacity(colors.colorBlackTint02, 0.6),
    },
  },
});

import { useState } from 'react';
import { dayViewScreenName } from '@/analytics/screenEvents';
import { setOpacity } from '@/shared/kit/appearance';
import { colors } from '@/shared/kit/tokens';
import type { GuestHotels, RecommendedHotel } from '@/store/model/recommendations';
import { HotelStrip } from '../../../../components/recommended/HotelStrip';
import { withEnoughHotels } from '../../../../components/recommended/recommendedHotels';
import { InsertHeader } from '../InsertHeader';
import { InsertPanel } from '../InsertPanel';
import { GuestHotelsTabs } from './GuestHotelsTabs';

type RecommendGuestHotelsProps = {
  guestHotels: GuestHotels;
  nights: number;
  onPressHotel: (hotel: RecommendedHotel) => void;
  onPressTab: (isOther: boolean) => void;
  onClose: () => void;
};

/** Hotels that guests like this traveller chose; a tab for each kind of guest. */
export const RecommendGuestHotels = ({
  guestHotels,
  nights,
  onPressHotel,
  onPressTab,
  onClose,
}: RecommendGuestHotelsProps) => {
  const [chosenType, setChosenType] = useState<string>();
  const { guestHotelsTitle = '', guestHotelsTabs = [], guestHotelsList = [] } = withEnoughHotels(guestHotels);

  const tabs = chosenType
    ? guestHotelsTabs.map(tab => ({ ...tab, selected: tab.type === chosenType }))
    : guestHotelsTabs;
  const shownType = tabs.findLast(({ selected }) => selected)?.type;
  const hotels = guestHotelsList.findLast(({ type }) => type === shownType)?.hotels;

  return (
    <InsertPanel ground={ground}>
      {tabs.length > 0 && (
        <>
          <InsertHeader title={guestHotelsTitle} onClose={onClose} />
          <GuestHotelsTabs
            tabs={tabs}
            onPress={({ type, selected }) => {
              if (!selected) setChosenType(type);
              onPressTab(!selected);
            }}
          />
        </>
      )}
      {hotels && (
        <HotelStrip
          // Another kind of guest is another strip, which starts at its first hotel.
          key={shownType}
          hotels={hotels}
          nights={nights}
          analyticsScreen={dayViewScreenName}
          photoHeight={132}
          distanceLines={1}
          reviewLineOf={hotel => hotel.guestReviewCount}
          onPress={onPressHotel}
        />
      )}
    </InsertPanel>
  );
};

const ground = {
  light: setOpacity(colors.colorWhite, 0.6),
  dark: setOpacity(colors.colorBlackTint02, 0.6),
};

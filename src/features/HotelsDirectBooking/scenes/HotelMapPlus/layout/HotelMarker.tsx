import { memo } from 'react';
import { Platform, View } from 'react-native';
import { LmrMapMarker, MIDDLE } from '@/shared/kit/LmrMap';
import { markerKey, useRedrawing } from '@/shared/kit/MapPin';
import { translate } from '@/shared/translations/translate';
import type { SearchResultHotel } from '@/store/model/search';
import { readPosition } from '../../../components/maps/readPosition';
import { MapPricePin, type PinState, PRICE_PIN_HEIGHT, SmallPin } from './MapPricePin';

type HotelMarkerProps = {
  hotel: SearchResultHotel;
  isSelected: boolean;
  isViewed: boolean;
  /** Whether other pins leave room for its price. The selected hotel shows it in any case. */
  hasRoom: boolean;
  onPress: (hotel: SearchResultHotel) => void;
};

const pinStateOf = ({ hotel, isSelected, isViewed }: HotelMarkerProps): PinState => {
  if (isSelected) return 'selected';
  if (!hotel.price) return 'soldOut';
  return isViewed ? 'viewed' : 'common';
};

/** The pin's tip is the hotel. Apple's map knows no anchor, only how far a pin is moved from its middle. */
const TIP = { x: 0.5, y: 1 };
const TIP_FROM_MIDDLE = { x: 0, y: -PRICE_PIN_HEIGHT / 2 };

/** A hotel's price, where it stands. A phone's map takes a new picture of it only while that changes. */
export const HotelMarker = memo((marker: HotelMarkerProps) => {
  const { hotel, isSelected, hasRoom, onPress } = marker;
  const state = pinStateOf(marker);
  const label = hotel.price || translate('hdb_sold_out');
  const showsPrice = hasRoom || isSelected;
  const look = `${label} ${state} ${showsPrice}`;
  const isRedrawing = useRedrawing(look);
  const press = () => onPress(hotel);
  return (
    <LmrMapMarker
      key={markerKey(look)}
      anchor={showsPrice ? TIP : MIDDLE}
      centerOffset={showsPrice ? TIP_FROM_MIDDLE : undefined}
      coordinate={readPosition(hotel.coordinates)}
      isPreselected={isSelected}
      onPress={press}
      // Android sends it with every press as well.
      onSelect={Platform.OS === 'ios' ? press : undefined}
      stopPropagation
      tracksViewChanges={isRedrawing}
      zIndex={isSelected ? 2 : Number(showsPrice)}
    >
      <View
        accessibilityLabel={[hotel.name, label].filter(Boolean).join(', ')}
        accessibilityRole="button"
        accessibilityState={{ selected: isSelected }}
        accessible
      >
        {showsPrice ? <MapPricePin label={label} state={state} /> : <SmallPin state={state} />}
      </View>
    </LmrMapMarker>
  );
});

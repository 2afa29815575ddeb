/*
 * Turns a place into a marker: sights and stations become icons, hotels a price label. What the
 * kinds have in common is gathered once in `pin` and spread into the marker that the tab picks.
 * The memo compares props by identity, so `place` and `onPress` must stay the same objects between
 * renders for a marker to be skipped.
 */
import { memo } from 'react';
import { LmrIconMarker } from '@/shared/kit/LmrIconMarker';
import { LmrPriceMarker } from '@/shared/kit/LmrPriceMarker';
import { HORIZONTAL_NAV_IDS, ICON_MAPPING } from '../../../components/hotelContent/nearbyPlaceTypes';
import type { Place } from '../places';

type PlaceMarkerProps = { place: Place; isSelected: boolean; onPress: (place: Place) => void };

/** A place on the map. Choosing one redraws two of them. */
export const PlaceMarker = memo(({ place, isSelected, onPress }: PlaceMarkerProps) => {
  if (!place.coordinate) return null;
  const { latitude, longitude } = place.coordinate;
  // The hotel's own pin has zIndex 2: a selected place (3) lies over it, the others (1) under it.
  const pin = {
    latitude,
    longitude,
    status: isSelected ? ('focused' as const) : ('default' as const),
    zIndex: isSelected ? 3 : 1,
    onPress: () => onPress(place),
  };
  switch (place.tab) {
    case HORIZONTAL_NAV_IDS.THINGS_TO_DO: {
      const { poiType, poiName } = place.poi;
      return (
        <LmrIconMarker icon={ICON_MAPPING[poiType] ?? 'landmark'} accessibilityLabel={poiName} {...pin} />
      );
    }
    case HORIZONTAL_NAV_IDS.TRANSPORTATIONS: {
      const { type, name } = place.station;
      return <LmrIconMarker icon={ICON_MAPPING[type] ?? 'landmark'} accessibilityLabel={name} {...pin} />;
    }
    case HORIZONTAL_NAV_IDS.NEARBY_HOTELS: {
      const { price, name } = place.hotel;
      // An empty price would leave a label with no text.
      if (!price) return <LmrIconMarker icon="hotels" accessibilityLabel={name} {...pin} />;
      return (
        <LmrPriceMarker
          label={price}
          accessibilityLabel={[name, price].filter(Boolean).join(', ')}
          {...pin}
        />
      );
    }
  }
});

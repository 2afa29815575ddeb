/*
 * Shows the pieces of the map search: price markers on a map, cards for hotels and places, and the
 * searching indicator. One sample hotel feeds the markers and the hotel cards, with fields
 * overridden per case. Nothing here holds state, so the markers keep the look they are given when
 * pressed.
 */
import { MapPoiCard } from '@/features/HotelsDirectBooking/scenes/HotelMapPlus/explore/MapPoiCard';
import { MapHotelCard } from '@/features/HotelsDirectBooking/scenes/HotelMapPlus/hotelCards/MapHotelCard';
import { HotelMarker } from '@/features/HotelsDirectBooking/scenes/HotelMapPlus/layout/HotelMarker';
import { MapSearchingIndicator } from '@/features/HotelsDirectBooking/scenes/HotelMapPlus/layout/MapSearchingIndicator';
import { LmrMap } from '@/shared/kit/LmrMap';
import { tokens } from '@/shared/kit/tokens';
import type { SearchResultHotel } from '@/store/model/search';
import { type GallerySection, Specimen } from '../Section';

/**
 * Declares the type alone. The object must already exist when this module loads, because hotel
 * reads its origin straight away to make the picture's address absolute.
 */
declare const location: { origin: string };

const lisbon = { latitude: 38.7139, longitude: -9.1394, latitudeDelta: 0.03, longitudeDelta: 0.03 };

const hotel: SearchResultHotel = {
  hotelId: 'miradouro',
  name: 'Casa do Miradouro',
  stars: 4,
  hotelImage: `${location.origin}/backend/pictures/rooftops-27544008001_WxH.webp`,
  price: '€148',
  reviewSummary: { value: 4.6, description: 'Excellent', count: 1204, formatCount: '1,204' },
};
/**
 * The new reviewSummary replaces the old one whole, so the description 'Excellent' is gone here.
 */
const rated: SearchResultHotel = {
  ...hotel,
  name: 'A hotel with a name that is too long for its card',
  reviewSummary: { value: 4.5, formatValue: '4.5', taImage: true, count: 9, formatCount: '9' },
};

/**
 * Coordinates go longitude first, [-9.158, 38.712], the reverse of the order in which the region
 * above names them. The shared latitude sets the pins side by side, so the longitudes alone keep
 * them apart. The cast is needed because a plain array literal would be typed number[], not a
 * pair.
 */
const pinAt = (longitude: number, price: string) => ({
  hotel: { ...hotel, price, coordinates: [longitude, 38.712] as [number, number] },
  hasRoom: true,
  isSelected: false,
  isViewed: false,
  onPress: () => {},
});

export const mapSearch: GallerySection = {
  title: 'Map search',
  // The flags come after the spread of pinAt, as it sets them too and the last one wins.
  Content: () => (
    <>
      <Specimen name="HotelMarker: common, viewed, selected, sold out, without room" stacked>
        <LmrMap initialRegion={lisbon} style={{ height: 160, borderRadius: tokens.borderRadiusSm }}>
          <HotelMarker {...pinAt(-9.174, '€148')} />
          <HotelMarker {...pinAt(-9.158, '€232')} isViewed />
          <HotelMarker {...pinAt(-9.139, '€1,104')} isSelected />
          <HotelMarker {...pinAt(-9.117, '')} />
          <HotelMarker {...pinAt(-9.103, '€90')} hasRoom={false} />
        </LmrMap>
      </Specimen>
      <Specimen name="MapHotelCard" stacked>
        <MapHotelCard hotel={hotel} nights={3} nightType="total" />
        <MapHotelCard hotel={rated} nights={3} nightType="per" />
        <MapHotelCard hotel={{ ...hotel, price: '', stars: 0 }} nights={1} nightType="per" />
      </Specimen>
      <Specimen name="MapPoiCard" stacked>
        <MapPoiCard
          coordinate={[0, 0]}
          id="1"
          image_url={hotel.hotelImage}
          name="São Jorge Castle"
          type="Sights"
        />
        <MapPoiCard coordinate={[0, 0]} id="2" name="Estrela Garden" type="Outdoors" />
      </Specimen>
      <Specimen name="MapSearchingIndicator">
        <MapSearchingIndicator />
      </Specimen>
    </>
  ),
};

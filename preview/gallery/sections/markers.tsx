/*
 * Shows price and icon markers together on one map. The prices act as a single choice: pressing
 * one focuses it and sets the former back to default. The icon markers have no press handler, and
 * their status is fixed.
 */
import { useState } from 'react';
import { LmrIconMarker } from '@/shared/kit/LmrIconMarker';
import { LmrMap } from '@/shared/kit/LmrMap';
import { LmrPriceMarker } from '@/shared/kit/LmrPriceMarker';
import { tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

const lisbon = { latitude: 38.7139, longitude: -9.1394, latitudeDelta: 0.03, longitudeDelta: 0.03 };
/**
 * The price is the React key and also what marks a hotel as chosen, so two hotels with the same
 * price would be focused together.
 */
const hotels = [
  { price: '€148', latitude: 38.718, longitude: -9.146 },
  { price: '€232', latitude: 38.71, longitude: -9.135 },
  { price: '€1,104', latitude: 38.7165, longitude: -9.133 },
];

const Places = () => {
  // Must match one of the prices above exactly, or the map starts with none focused. Pressing
  // '€232' stores that string, and on the next render just that marker compares equal.
  const [chosen, setChosen] = useState('€148');
  return (
    <LmrMap initialRegion={lisbon} style={{ height: 240, borderRadius: tokens.borderRadiusSm }}>
      {hotels.map(({ price, ...place }) => (
        <LmrPriceMarker
          key={price}
          label={price}
          onPress={() => setChosen(price)}
          status={price === chosen ? 'focused' : 'default'}
          {...place}
        />
      ))}
      <LmrIconMarker accessibilityLabel="Castle" icon="landmark" latitude={38.7135} longitude={-9.143} />
      <LmrIconMarker
        accessibilityLabel="Station"
        icon="train"
        latitude={38.7125}
        longitude={-9.1285}
        status="focused"
      />
    </LmrMap>
  );
};

export const markers: GallerySection = {
  title: 'Map markers',
  Content: () => (
    <Specimen name="LmrPriceMarker, LmrIconMarker" stacked>
      <Places />
    </Specimen>
  ),
};

/*
 * Draws the hotel's own pin and shows its name for four seconds, from 1000 to 5000 ms after
 * mounting. The timers and the press handlers reach the marker through one ref, so the name can
 * also be closed early. On iOS the callout is put together here from a text and a close icon;
 * elsewhere the pin takes the name as its title.
 */
import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrMapCallout, type LmrMapMarkerHandle } from '@/shared/kit/LmrMap';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import type { Coordinates } from '@/store/model/hotel';
import { HotelPinMarker } from '../../../components/maps/HotelPinMarker';
import { nearbyMapEvents } from '../nearbyMapEvents';

type HotelMarkerProps = { position: Coordinates; name: string };

/** Milliseconds after the map is ready: it draws no marker before that, and the pin itself a moment later. */
const NAME_OPENS = 1000;
const NAME_CLOSES = 5000;

/** The hotel itself. For a moment its name tells which of all the places it is. */
export const HotelMarker = ({ position, name }: HotelMarkerProps) => {
  const marker = useRef<LmrMapMarkerHandle>(null);
  const hideName = () => marker.current?.hideCallout();

  // The empty dependency list starts the timers once per mount, so a changed name or position
  // doesn't open the callout again. The cleanup keeps them from firing once the marker is gone.
  useEffect(() => {
    const opening = setTimeout(() => marker.current?.showCallout(), NAME_OPENS);
    const closing = setTimeout(() => marker.current?.hideCallout(), NAME_CLOSES);
    return () => {
      clearTimeout(opening);
      clearTimeout(closing);
    };
  }, []);

  if (Platform.OS !== 'ios') {
    return (
      <HotelPinMarker ref={marker} position={position} title={name} zIndex={2} onCalloutPress={hideName} />
    );
  }
  // Logs before it hides. The closing timer and the callout press on other platforms hide the name
  // without an event.
  const closeName = () => {
    nearbyMapEvents.hotelNameClosed(name);
    hideName();
  };
  return (
    <HotelPinMarker ref={marker} position={position} zIndex={2}>
      <LmrMapCallout onPress={closeName}>
        <View style={styles.callout}>
          <LmrText textStyle="sm" style={styles.name}>
            {name}
          </LmrText>
          <LmrIcon icon="close" small />
        </View>
      </LmrMapCallout>
    </HotelPinMarker>
  );
};

const styles = StyleSheet.create({
  callout: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  name: { flexShrink: 1, lineHeight: tokens.lineHeightSm },
});

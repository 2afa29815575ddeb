/*
 * Finds where the device is, gives that spot the name of its district and hands it to the caller.
 * A press first asks the device, then looks the spot up unless the store already holds an answer
 * for it, and reads the name back from the store. The order matters, because the look-up returns
 * its result through the store and not to the handler. If the device gives no place, nothing is
 * handed on, and the failure code decides whether a card, an alert or nothing appears.
 */
import { useEffect, useRef, useState } from 'react';
import { Alert, Platform, StyleSheet } from 'react-native';
import { requestCulture } from '@/platform/culture';
import { describeFailure } from '@/platform/describeFailure';
import { type DevicePlace, LocationBridge } from '@/platform/host/LocationBridge';
import { getCurrentLocation } from '@/services/actions/currentLocation';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { PopUpCard } from '@/shared/ui/PopUpCard';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { hasMoved, nameCurrentPlace } from './currentPlace';
import { SuggestionChip } from './SuggestionChip';

type CurrentLocationRowProps = {
  onLocationSelected: (place: DevicePlace) => void;
};

/**
 * Message and button label differ between iOS and other platforms, the actions don't. No state of
 * the row changes here, so the next press asks the device again.
 */
const offerAppSettings = () => {
  const onIos = Platform.OS === 'ios';
  Alert.alert(
    translate('hdb_current_location_is_unavailable_title'),
    translate(onIos ? 'hdb_not_enabled_location_services' : 'hdb_not_enabled_location_permissions'),
    [
      { text: translate('LABEL_COMMON_Cancel'), style: 'cancel' },
      {
        text: translate(
          onIos
            ? 'MODULES_SearchForm_CurrentLocationUnavailable_OpenSettings'
            : 'AUTOSUGGEST_LocationPermissionRationaleAction',
        ),
        onPress: () => LocationBridge.openAppSettings(),
      },
    ],
  );
};

/** Offers the place where the traveller is, on devices that can tell. */
export const CurrentLocationRow = ({ onLocationSelected }: CurrentLocationRowProps) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // Starts as true, so the row is there at once and goes away if the device reports no support. A
  // failed status query leaves it in place.
  const [isSupported, setIsSupported] = useState(true);
  const [isUnavailable, setIsUnavailable] = useState(false);
  const [isLocating, setIsLocating] = useState(false);
  // A ref, because the handler reads it after its awaits; a state value would be the one from the
  // render in which the press began.
  const isShown = useRef(true);

  useEffect(() => {
    // Set again here because React's strict mode runs the cleanup and then the effect once more on
    // the same ref.
    isShown.current = true;
    LocationBridge.getLocationPermissionStatus()
      .then(status => setIsSupported(status !== 'NOT_SUPPORTED'))
      .catch(() => undefined);
    return () => {
      isShown.current = false;
    };
  }, []);

  // Reads the store at the moment of the call. A selected value would still be the old one after
  // the look-up within the same press.
  const getLocatedPlace = () => store.getState().currentLocation.locationInfo;

  const lookUp = ({ latitude, longitude }: DevicePlace) =>
    dispatch(
      getCurrentLocation({
        ...requestCulture,
        lat_lon: `${latitude},${longitude}`,
      }),
    );

  // Turns a failure into undefined, so the caller needs no catch of its own. Codes other than the
  // two below end the press without a message.
  const askDevice = async () => {
    try {
      return await LocationBridge.getLocationPlace();
    } catch (failure) {
      const { code } = describeFailure(failure);
      if (code === 'UNKNOWN_ERROR') setIsUnavailable(true);
      if (code === 'DENIED_ERROR_REQUIRE_RATIONALE') offerAppSettings();
      return undefined;
    }
  };

  const selectCurrentLocation = async () => {
    setIsLocating(true);
    const place = await askDevice();
    // With "38.7139,-9.1394" stored and the device still at 38.7139 and -9.1394, no request is
    // made and the stored district is used again.
    if (place && hasMoved(place, getLocatedPlace().lat_lon)) await lookUp(place);
    setIsLocating(false);
    // The traveller may have typed or closed the panel in the meantime.
    if (place && isShown.current) onLocationSelected(nameCurrentPlace(place, getLocatedPlace()));
  };

  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!isSupported) return null;
  return (
    <>
      <SuggestionChip
        containerStyle={styles.chip}
        content={translate('hdb_auto_suggestion_Search_near_me')}
        icon="use-location"
        isBusy={isLocating}
        onPress={selectCurrentLocation}
      />
      <PopUpCard isVisible={isUnavailable} onBackButtonPress={() => setIsUnavailable(false)}>
        <LmrText accessibilityRole="header" style={styles.title} textStyle="lg" weight="emphasized">
          {translate('hdb_booking_error_title')}
        </LmrText>
        <LmrText style={styles.message} weight="heavy">
          {translate('hdb_current_location_unavailable')}
        </LmrText>
        <LmrButton
          onPress={() => setIsUnavailable(false)}
          style={styles.button}
          title={translate('BC_error_ok_button')}
        />
      </PopUpCard>
    </>
  );
};

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start' },
  title: { alignSelf: 'stretch', lineHeight: tokens.lineHeightLg },
  message: { alignSelf: 'stretch', lineHeight: tokens.lineHeightBase, marginTop: tokens.spacingMd },
  button: { alignSelf: 'flex-end', marginTop: tokens.spacingLg },
});

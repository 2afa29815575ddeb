import { type ReactElement, useRef } from 'react';
import { Linking, Platform } from 'react-native';
import type { BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { ApplicationSheet } from './ApplicationSheet';
import type { MapApplication } from './mapApplications';
import { type DirectionsPlace, taxiHelperEvents } from './taxiHelperEvents';

// Whatever was installed a moment ago may be gone. There is no more to say than that nothing opens.
const open = ({ url }: MapApplication) => Linking.openURL(url).catch(() => {});

/**
 * Leads to the hotel in a map application. iPhones have several: the traveller chooses one on a sheet, which is to be
 * drawn over the whole page.
 */
export const useDirections = (
  applications: MapApplication[],
  place: DirectionsPlace,
): { start: () => void; sheet: ReactElement } => {
  const sheet = useRef<BottomSheetHandle>(null);

  const start = () => {
    taxiHelperEvents.directionsPressed(place, applications);
    const [first] = applications;
    if (Platform.OS !== 'ios' && first) open(first);
    else sheet.current?.snapTo(0);
  };

  const choose = (application: MapApplication | undefined) => {
    if (application) open(application);
    taxiHelperEvents.applicationChosen(place, application);
  };

  return { start, sheet: <ApplicationSheet ref={sheet} applications={applications} onChoose={choose} /> };
};

/*
 * Mounts the results page. The properties that it is opened with go through
 * deeplinkPropsTransformer before the screen gets them. The screen passes them whole to AppRoot,
 * which surrounds everything else, and hands just the search, the discount flag and the filters on
 * to HotelsDayviewContainer. The experiment is logged on iOS alone.
 */
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { logExperimentChokePoint } from '@/analytics/events/logExperimentChokePoint';
import { AppRoot } from '@/app/AppRoot';
import { mapPropsHoc } from '@/app/mapPropsHoc';
import type { ResultsOpening } from '@/app/payloads';
import { deeplinkPropsTransformer } from './deeplinkPropsTransformer';
import { HotelsDayviewContainer } from './HotelsDayviewContainer';

/** The results of a hotel search, and the start of every journey. */
const HotelsDayViewScreen = (properties: ResultsOpening) => {
  const { searchParameters, discountsEnabled, preFilters } = properties;

  useEffect(() => {
    if (Platform.OS === 'ios') logExperimentChokePoint('hotels_navigate_to_dayview');
  });

  return (
    <AppRoot {...properties} initializeStore>
      <HotelsDayviewContainer
        searchParameters={searchParameters}
        discountsEnabled={discountsEnabled}
        preFilters={preFilters}
      />
    </AppRoot>
  );
};

export default mapPropsHoc(deeplinkPropsTransformer)(HotelsDayViewScreen);

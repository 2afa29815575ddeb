/*
 * Puts together the remote flags for one platform. `answers` holds the fixed values, some under a
 * key of its own for each platform, and `previewFlags` picks the right keys and adds the
 * addresses.
 */
import type { FlagValue } from './settings';

/**
 * A plain string is the same key on both platforms.
 */
type Keys = string | { Android: string; iOS: string };

/** What the preview's remote configuration answers unless the address asks for something else. */
const answers: [Keys, FlagValue][] = [
  ['HotelsBookingPollingDelay', 1500],
  ['HotelsMinutesBeforeRefreshPrices', 15],
  ['HotelsGatewayServedByCachingTTL', 60],
  ['HotelsPriceAndAvailabilityCheckInterval', 60000],
  [{ Android: 'Hotels Backend For Frontend Api key', iOS: 'HotelsBackendForFrontendApiKey' }, 'preview'],
  [
    {
      Android: 'HotelsSearchPerformanceImprovementV2Android',
      iOS: 'HotelsSearchPerformanceImprovementV2IOS',
    },
    // Under "A" hotels that are ready lie behind a veil for seconds.
    'B',
  ],
  [
    {
      Android: 'HotelsDayviewInlineCarouselDisplayOnAndroid',
      iOS: 'HotelsDayviewInlineCarouselDisplayOnIOS',
    },
    'A',
  ],
  [{ Android: 'HDRoomMappingFiltersAndroid', iOS: 'HDRoomMappingFiltersIOS' }, true],
  [{ Android: 'HotelsPoiFilterAndroid', iOS: 'HotelsPoiFilterIOS' }, true],
  [{ Android: 'HotelMapPoiFilterAndroid', iOS: 'HotelMapPoiFilterIOS' }, true],
  [{ Android: 'HotelsNewViewHistoryListAndroid', iOS: 'HotelsNewViewHistoryListIOS' }, true],
  [{ Android: 'HotelsSaveAndRetrieveCreditCardAndroid', iOS: 'HotelsSaveAndRetrieveCreditCardIOS' }, true],
  ['SaveToList_enabled', true],
  ['TRIPS_SavedHotels_HotelsDayViewResults', true],
];

/**
 * For 'iOS' the result has 'HotelsBackendForFrontendApiKey' but not the Android spelling with
 * blanks, so code that asks for the other platform's key finds nothing. The addresses come last
 * and would win over an answer with the same key. Pictures and data come from the same back end.
 */
export const previewFlags = (os: 'Android' | 'iOS', backendAddress: string): Record<string, FlagValue> => ({
  ...Object.fromEntries(answers.map(([keys, value]) => [typeof keys === 'string' ? keys : keys[os], value])),
  HotelsPictureServerUrl: backendAddress,
  [os === 'iOS' ? 'HotelsBackendForFrontendUrl' : 'Hotels Backend For Frontend Url']: backendAddress,
});

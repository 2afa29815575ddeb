/*
 * Loads the configuration from a preview host with chosen flags and checks both the values and the
 * keys that were asked for. The bridge is handed to `loadConfig`, so the module's own one, which
 * adds the key to an error, plays no part. Only the iOS test sets the platform; the others run as
 * Android.
 */
import { createHostModules, defaultHostSettings } from '@preview/host/modules';
import { Platform } from 'react-native';
import { loadConfig } from './configuration';
import { usableDelay } from './delays';

const hostWith = (flags: Record<string, boolean | string | number>) => {
  const bridge = createHostModules({ ...defaultHostSettings, flags }).ConfigurationBridge;
  const readers = [
    jest.spyOn(bridge, 'getBoolean'),
    jest.spyOn(bridge, 'getString'),
    jest.spyOn(bridge, 'getInteger'),
  ];
  // Lists the keys by reader, not by time: flags first, then texts, then integers. Each call reads
  // the spies afresh.
  return { bridge, askedKeys: () => readers.flatMap(reader => reader.mock.calls.map(([key]) => key)) };
};

test('on Android', async () => {
  const { bridge, askedKeys } = hostWith({
    HotelsBookingPollingDelay: '1500.9',
    'Hotels Backend For Frontend Url': 'https://back-end.example',
    'Hotels Backend For Frontend Api key': 'key-1',
    HotelsDataCollectionUrl: 'https://cards.example',
    HotelsTotalCostUpfrontEnabledOnAndroid: true,
    HotelsTotalCostUpfrontEnabledOnIOS: false,
    SaveToList_enabled: false,
  });
  // The host's answers are spread after the carried values, so even an empty `tVersion` replaces
  // "carried". Android's numbers come as texts: "1500.9" is cut to 1500, and a missing one becomes
  // not-a-number.
  expect(await loadConfig({ environment: 'test', tVersion: 'carried' }, bridge)).toMatchObject({
    environment: 'test',
    tVersion: '',
    bookingPollingDelay: 1500,
    minutesBeforeRefreshPrices: Number.NaN,
    backendForFrontendUrl: 'https://back-end.example',
    backendForFrontendApiKey: 'key-1',
    dataCollectionUrl: 'https://cards.example',
    bffVersion: 'v42',
    saveToListEnabled: false,
    hotelsDayviewCardStyle: 'A',
    indicativePricingInHotelMonthlyCalendarExperiment: false,
    hotelsRemindUpdateExpirePriceEnable: true,
    fraudDetection: { partners: ['d_ct', 'd_sg'], timeout: 60 },
  });
  expect(askedKeys().filter(key => /ios/i.test(key))).toEqual([]);
  expect(askedKeys()).not.toContain('hotels_calendar_ios_monthly_price_indicator');
});

test('on iOS', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { bridge, askedKeys } = hostWith({
    HotelsBookingPollingDelay: 1500,
    HotelsBackendForFrontendUrl: 'https://back-end.example',
    HotelsBackendForFrontendApiKey: 'key-1',
    HotelsTotalCostUpfrontEnabledOnAndroid: true,
    HotelsDayviewCardStyleOniOS: 'B',
    hotels_calendar_ios_monthly_price_indicator: true,
  });
  // The total-cost flag is on for Android alone, so "v41" shows that the iOS key was read.
  expect(await loadConfig({}, bridge)).toMatchObject({
    bookingPollingDelay: 1500,
    backendForFrontendUrl: 'https://back-end.example',
    backendForFrontendApiKey: 'key-1',
    bffVersion: 'v41',
    saveToListEnabled: true,
    hotelsDayviewCardStyle: 'B',
    indicativePricingInHotelMonthlyCalendarExperiment: true,
    hotelsRemindUpdateExpirePriceEnable: false,
  });
  expect(askedKeys().filter(key => /android/i.test(key))).toEqual([]);
  // This key names no platform, so the pattern above can't catch it.
  expect(askedKeys()).not.toContain('SaveToList_enabled');
});

test('everything is asked for at once, but for what follows the total-cost flag', async () => {
  const { bridge, askedKeys } = hostWith({});
  const loading = loadConfig({}, bridge);
  // Taken before anything is awaited: `ask` calls every source in the same turn. The key checked
  // next belongs to the last of `remoteFields`.
  const atOnce = askedKeys();
  expect(atOnce).toContain('TriggerPriceRefreshOnDetailsPageEnable');
  await loading;
  expect(askedKeys().filter(key => !atOnce.includes(key))).toEqual([
    'TRIPS_SavedHotels_HotelsDayViewResults',
    'HotelsThirdPaymentInWebViewEnabledOnAndroid',
    'HotelAutoSuggestExp',
  ]);
});

test('one value that cannot be read fails the whole', async () => {
  const { bridge } = hostWith({});
  // Refuses all texts. Most have no `emptyWhenRefused` around them, so their rejection passes
  // through `Promise.all`.
  jest.spyOn(bridge, 'getString').mockRejectedValue(new Error('no answer'));
  await expect(loadConfig({}, bridge)).rejects.toThrow('no answer');
});

test('a host that refuses the key of the picture server gives all the rest', async () => {
  const { bridge } = hostWith({});
  // Refuses one key alone, to show that its neighbours still get their answers.
  jest.spyOn(bridge, 'getString').mockImplementation(async key => {
    if (key === 'HotelsPictureServerUrl') throw new Error('unknown key');
    return 'known';
  });
  expect(await loadConfig({}, bridge)).toMatchObject({ pictureServerUrl: '', tVersion: 'known' });
});

test('only a delay that pauses is usable', () => {
  // The second argument stands in for a delay that is zero, negative or not finite. One that is
  // merely too long is cut down instead.
  expect([1500, 0, -5, Number.NaN, Number.POSITIVE_INFINITY].map(delay => usableDelay(delay, 3000))).toEqual([
    1500, 3000, 3000, 3000, 3000,
  ]);
  // Timers would take 2 ** 31 for no delay.
  expect(usableDelay(1e12, 3000)).toBe(2 ** 31 - 1);
});

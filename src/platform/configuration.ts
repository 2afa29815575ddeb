import { mapValues } from 'es-toolkit/object/mapValues';
import { allKeyed } from 'es-toolkit/promise/allKeyed';
import { Platform } from 'react-native';
import { describeFailure } from './describeFailure';
import { ConfigurationBridge, type ConfigurationModule } from './host/ConfigurationBridge';

/** Most background events begin with it. */
export const analyticsPrefix = 'Hotels_';

/** A single refusal shuts every page: whoever reads of it has to know which value it was. */
const named = <Value>(key: string, answer: Promise<Value>) =>
  answer.catch(failure => {
    throw new Error(`${key}: ${describeFailure(failure).message}`);
  });

/** The host's remote values. An empty key asks for nothing and answers the fallback. */
const configurationBridge = {
  getBoolean: async (key: string, fallback = false) =>
    key ? named(key, ConfigurationBridge.getBoolean(key)) : fallback,
  getString: async (key: string, fallback = '') =>
    key ? named(key, ConfigurationBridge.getString(key)) : fallback,
  getInteger: async (key: string, fallback = 0) =>
    key ? named(key, ConfigurationBridge.getInteger(key)) : fallback,
};

type Source<Value> = (bridge: ConfigurationModule) => Promise<Value>;

/** For keys that older hosts don't know: some refuse to answer for them. */
const emptyWhenRefused =
  <Value>(source: Source<Value>, empty: Value): Source<Value> =>
  bridge =>
    source(bridge).catch(() => empty);

const onIOS = () => Platform.OS === 'ios';

const flag =
  (androidKey: string, iosKey = androidKey): Source<boolean> =>
  bridge =>
    bridge.getBoolean(onIOS() ? iosKey : androidKey);

const text =
  (androidKey: string, iosKey = androidKey): Source<string> =>
  bridge =>
    bridge.getString(onIOS() ? iosKey : androidKey);

/** Android keeps its numbers as texts. A missing one becomes not-a-number: see `usableDelay`. */
const wholeNumber =
  (key: string): Source<number> =>
  async bridge =>
    Number.parseInt(String(await (onIOS() ? bridge.getInteger(key) : bridge.getString(key))), 10);

const onlyOnIOS =
  <Value>(source: Source<Value>, onAndroid: Value): Source<Value> =>
  async bridge =>
    onIOS() ? source(bridge) : onAndroid;

const onlyOnAndroid =
  <Value>(source: Source<Value>, elsewhere: Value): Source<Value> =>
  async bridge =>
    onIOS() ? elsewhere : source(bridge);

/**
 * Keys of Android and iOS, or one for both. Their odd spellings are the remote service's own. A new one stands within
 * `emptyWhenRefused`: an older host may refuse it, and then no page would open.
 */
const remoteFields = {
  /** Milliseconds between two looks at the state of a booking. */
  bookingPollingDelay: wholeNumber('HotelsBookingPollingDelay'),
  /** After so many minutes shown prices count as stale. */
  minutesBeforeRefreshPrices: wholeNumber('HotelsMinutesBeforeRefreshPrices'),
  /** For so many minutes the back end is told which of its hosts served us last. */
  gatewayServedByCachingTTL: wholeNumber('HotelsGatewayServedByCachingTTL'),
  /** Milliseconds between two checks of price and availability at the checkout. */
  priceAndAvailabilityCheckInterval: wholeNumber('HotelsPriceAndAvailabilityCheckInterval'),

  backendForFrontendUrl: text('Hotels Backend For Frontend Url', 'HotelsBackendForFrontendUrl'),
  backendForFrontendApiKey: text('Hotels Backend For Frontend Api key', 'HotelsBackendForFrontendApiKey'),
  /** Where flags are loaded from. Without it there are none. */
  pictureServerUrl: emptyWhenRefused(text('HotelsPictureServerUrl'), ''),
  /** Bookings are tests. */
  hotelsBookingTest: flag('HotelsBookingTest'),
  /** The results offer flights to the same place, on a page of the host's. */
  hotelsFlightsDayViewCrosslinkEnabled: flag(
    'Android_HotelsFlightsDayViewCrosslinkEnabled',
    'iOS_HotelsToFlights_DayView_Crosslink',
  ),
  /** Room filters on the details page. */
  HDRoomMappingFiltersEnabled: flag('HDRoomMappingFiltersAndroid', 'HDRoomMappingFiltersIOS'),
  /** Points of interest as a filter: of the results, of the map. */
  hotelsPoiFilterEnabled: flag('HotelsPoiFilterAndroid', 'HotelsPoiFilterIOS'),
  hotelsMapPoiFilterEnabled: flag('HotelMapPoiFilterAndroid', 'HotelMapPoiFilterIOS'),

  /** Versions that the back end's experiments are told. */
  sortingVersion: text('apps_sorting_version'),
  tVersion: text('t_version'),
  trelkVersion: text('trelk_version'),

  /** Names the partners whose 3-D Secure result the confirmation handles. */
  hotels3DSPartnerBooking: text('Hotels3DSPartnerBookingControlAndroid', 'Hotels3DSPartnerBookingControlIOS'),
  /** Price indicators in the calendar. */
  indicativePricingInHotelMonthlyCalendarExperiment: onlyOnIOS(
    flag('hotels_calendar_ios_monthly_price_indicator'),
    false,
  ),
  /** "B" and "C" select the fast search. */
  hotelsSearchPerformanceImprovement: text(
    'HotelsSearchPerformanceImprovementV2Android',
    'HotelsSearchPerformanceImprovementV2IOS',
  ),
  /** Where the booking sends its card data: the header "data-collection-url". */
  dataCollectionUrl: text('HotelsDataCollectionUrl'),
  /** The back end keeps the viewed hotels, not the device. */
  hotelsNewViewHistoryListEnable: flag('HotelsNewViewHistoryListAndroid', 'HotelsNewViewHistoryListIOS'),
  /** Loaded with the others, read by nobody: switching it changes nothing. */
  hotelQuorvelThreeDSEnabled: flag('QuorvelThreeDSEnabledOnAndroid', 'QuorvelThreeDSEnabledOnIOS'),
  /** Stored cards at the checkout. */
  hotelsSaveAndRetrieveCreditCard: flag(
    'HotelsSaveAndRetrieveCreditCardAndroid',
    'HotelsSaveAndRetrieveCreditCardIOS',
  ),
  /** The filter bar of the results leads to the map. */
  hotelsDayViewFilterMapEntryEnabled: flag(
    'HotelDayviewFilterMapEntryOnAndroid',
    'HotelDayviewFilterMapEntryOnIOS',
  ),
  /** The host draws the hotel cards of the results. */
  nativeHotelCardEnabled: flag('HotelCardNativeComposeOnAndroid', 'HotelDayviewNativeCardEnabledOniOS'),
  /** Read by nobody either. */
  hotelsUseJWTAuthorizationEnabled: flag(
    'HotelsUseJWTAuthorizationEnabledOnAndroid',
    'HotelsUseJWTAuthorizationEnabledOnIOS',
  ),
  /** Prices are shown with all that they will cost; also chooses `bffVersion`. */
  hotelsTotalCostUpfrontEnabled: flag(
    'HotelsTotalCostUpfrontEnabledOnAndroid',
    'HotelsTotalCostUpfrontEnabledOnIOS',
  ),
  canadianPaymentLabelEnabled: flag('HotelsCanadianPaymentLabelOnAndroid', 'HotelsCanadianPaymentLabelOnIOS'),
  /** The heart on the details page shows either way. Off, it is explained once, and red when the hotel is saved. */
  saveToListEnabled: onlyOnAndroid(flag('SaveToList_enabled'), true),
  /** The place search offers points of interest. */
  hotelsAutoSuggestionPOIDisplayEnable: flag(
    'HotelsAutoSuggestionPOIDisplayEnableOnAndroid',
    'HotelsAutoSuggestionPOIDisplayEnableOnIOS',
  ),
  /** Variant letter of the carousel among the results. */
  hotelsDayviewInlineCarouselDisplay: text(
    'HotelsDayviewInlineCarouselDisplayOnAndroid',
    'HotelsDayviewInlineCarouselDisplayOnIOS',
  ),
  /** Partners are ranked; searches send `trelkVersion`. */
  hotelPartnersSortingEnabled: flag(
    'HotelPartnersSortingEnabledOnAndroid',
    'HotelPartnersSortingEnabledOnIOS',
  ),
  newLegalDisclaimerEnable: flag('NewLegalDisclaimerEnableOnAndroid', 'NewLegalDisclaimerEnableOnIOS'),
  /** Tells the traveller how partners are ranked. */
  hotelPartnersSortingLearnMoreLink: text('HotelPartnersSortingLearnMoreLink'),
  /** Variant letter of the hotel cards. */
  hotelsDayviewCardStyle: onlyOnIOS(text('HotelsDayviewCardStyleOniOS'), 'A'),
  optimizeBookingTimingEnabled: flag('HotelsOptimizeExecuteBookingTiming'),
  checkEmailFailedForError: flag('HotelsCheckEmailFailedForError'),
  /** Direct bookings go through the web checkout. */
  hotelsDBookInWebViewEnabled: flag('HotelsDBookInWebViewEnabled'),
  /** Read by nobody either: the details page always asks again when the host reports new prices. */
  triggerPriceRefreshOnDetailsPageEnable: flag('TriggerPriceRefreshOnDetailsPageEnable'),
};

/** Asked for once the total-cost flag has answered: the host settles these experiments after it. */
const laterFields = {
  hotelAutoSuggestExperiment: text('HotelAutoSuggestExp'),
  /** The results have the host refresh its saved hotels as they open. They show no hearts either way. */
  savedHotelsDayViewEnabled: flag('TRIPS_SavedHotels_HotelsDayViewResults'),
  thirdPaymentOnWebviewEnabled: flag(
    'HotelsThirdPaymentInWebViewEnabledOnAndroid',
    'HotelsThirdPaymentInWebViewEnabledOnIOS',
  ),
};

type Fields = Record<string, Source<unknown>>;
type Pending<Asked extends Fields> = { [Field in keyof Asked]: ReturnType<Asked[Field]> };
type Answers<Asked extends Fields> = { [Field in keyof Asked]: Awaited<ReturnType<Asked[Field]>> };

const ask = <Asked extends Fields>(fields: Asked, bridge: ConfigurationModule) =>
  mapValues(fields, source => source(bridge)) as Pending<Asked>;

/** What the host puts into a screen's first properties. */
interface CarriedConfig {
  /** Sent as the header of that name; "test" also marks bookings as tests. */
  environment?: string;
  exclusiveCardInHotelCardExperiment?: boolean;
  childrenAgesSupportEnabled?: boolean;
  hotelsCurrencySwitchEnabled?: boolean;
}

/** The settings under which a journey runs. There are no defaults: what the host leaves empty is empty. */
export interface Config extends CarriedConfig, Answers<typeof remoteFields>, Answers<typeof laterFields> {
  /** The version in every back-end address. */
  bffVersion: 'v41' | 'v42';
  /** Partners whose checkout collects device data against fraud, and how long its token may take. */
  fraudDetection: { partners: readonly string[]; timeout: number };
  /** The results remind of stale prices. */
  hotelsRemindUpdateExpirePriceEnable: boolean;
}

/** Asks the host for every remote value. Fails as a whole when one of them can't be read. */
export const loadConfig = async (
  carried: Partial<Config>,
  bridge: ConfigurationModule = configurationBridge,
): Promise<Config> => {
  const pending = ask(remoteFields, bridge);
  const pendingLater = pending.hotelsTotalCostUpfrontEnabled.then(() => allKeyed(ask(laterFields, bridge)));
  const [answers, laterAnswers] = await Promise.all([allKeyed(pending), pendingLater]);
  return {
    ...carried,
    ...answers,
    ...laterAnswers,
    bffVersion: answers.hotelsTotalCostUpfrontEnabled ? 'v42' : 'v41',
    fraudDetection: { partners: ['d_ct', 'd_sg'], timeout: 60 },
    hotelsRemindUpdateExpirePriceEnable: Platform.OS === 'android',
  };
};

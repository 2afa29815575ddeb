/*
 * Stands in for the native modules that the app expects from its host. `createHostModules` makes
 * one object per port and returns them under the names of the bridges. Operations that only tell
 * the host something go to the listener by way of `tell`; the others answer from the settings or
 * from sample values. Saved hotels and the count of events live in the closure, so each call
 * starts with none.
 */
import { delay } from 'es-toolkit/promise/delay';
import { lastFourDigits } from '@/features/HotelsDirectBooking/payment/cards/lastFourDigits';
import type { BraintreeModule, TokenisedCardDetail } from '@/platform/host/BraintreeBridge';
import type { ConfigurationModule } from '@/platform/host/ConfigurationBridge';
import type { CoreAnalyticsModule } from '@/platform/host/CoreAnalyticsBridge';
import type { DeviceFactsModule } from '@/platform/host/DeviceFacts';
import type { FraudDetectionModule } from '@/platform/host/FraudDetectionBridge';
import type { RecentSearchModule } from '@/platform/host/HDBRecentSearchBridge';
import type { IdentityModule } from '@/platform/host/IdentityBridge';
import type { LocalisationModule } from '@/platform/host/LocalisationBridge';
import type { LocationModule } from '@/platform/host/LocationBridge';
import type { MarketingAnalyticsModule } from '@/platform/host/MarketingAnalyticsBridge';
import type { NativeLinksModule } from '@/platform/host/NativeLinks';
import type { NavigationModule } from '@/platform/host/NavigationBridge';
import type { SavedHotel, SavedHotelsModule } from '@/platform/host/SavedHotelsBridge';
import type { ShareModule } from '@/platform/host/ShareBridge';
import { cultures } from './cultures';
import type { FlagValue, PreviewSettings } from './settings';
import { translations } from './translations';

/**
 * Sign-in, flags, location and trouble are looked up at each call, so a change to the same object
 * shows at once. The culture, the translations and the device facts are read when the modules are
 * created.
 */
export interface HostSettings
  extends Pick<PreviewSettings, 'os' | 'culture' | 'signedIn' | 'location' | 'trouble'> {
  deviceType: 'mobile' | 'tablet';
  /** Remote flags by key. Keys that aren't named answer false, "" or 0. */
  flags: Readonly<Record<string, FlagValue>>;
  translations: Readonly<Record<string, string>>;
}

/** One to one outside the browser. */
const { devicePixelRatio = 1 } = globalThis as { devicePixelRatio?: number };
/**
 * With a ratio of 1.5, 33 units become 49.5 and then 50 pixels. The ratio is read once, when the
 * module loads.
 */
const toPixels = (layoutUnits: number) => Math.round(layoutUnits * devicePixelRatio);

/** Told of everything that the app hands to the host: the module, the operation, its arguments. */
export type HostListener = (module: string, operation: string, args: unknown[]) => void;

/** What the tokeniser knows of a card. Every number but these two is that of a card whose bank asks nothing. */
const tokenise = (cardNumber: string): TokenisedCardDetail => {
  // Blanks and dashes go first, so a card is recognised however it was typed.
  const digits = cardNumber.replace(/\D/g, '');
  // Named both as it was typed and without blanks: neither may get into a log.
  if (digits === '4000000000000010') throw new Error(`The card ${cardNumber} (${digits}) was refused`);
  // The country is all that tells this card from an ordinary one here.
  const countryOfIssuance = digits === '4333333333333339' ? 'PRT' : 'GBR';
  return { nonce: 'sample-nonce', binData: { countryOfIssuance, debit: 'No', commercial: 'No' } };
};

/** The smallest answer to each port in `src/platform/host`. */
export const createHostModules = (settings: HostSettings, listener: HostListener = () => {}) => {
  // Names the operation now and takes its arguments later, which reach the listener as one array.
  const tell =
    (module: string, operation: string) =>
    (...args: unknown[]) =>
      listener(module, operation, args);

  let events = 0;
  const analytics: CoreAnalyticsModule = {
    logBackgroundEvent: tell('CoreAnalyticsBridge', 'logBackgroundEvent'),
    logUIEvent: tell('CoreAnalyticsBridge', 'logUIEvent'),
    logError: tell('CoreAnalyticsBridge', 'logError'),
    // Unlike its neighbours it has to answer with an id: 'event-1' for the first call, then
    // 'event-2'. The listener is told before the count goes up.
    logMiniEvent: async (name, base64) => {
      listener('CoreAnalyticsBridge', 'logMiniEvent', [name, base64]);
      events += 1;
      return `event-${events}`;
    },
    logPageDidLoad: tell('CoreAnalyticsBridge', 'logPageDidLoad'),
    logNewRelicEvents: tell('CoreAnalyticsBridge', 'logNewRelicEvents'),
    logNewRelicErrorEvents: tell('CoreAnalyticsBridge', 'logNewRelicErrorEvents'),
  };

  // Undefined for a key that isn't named; the three getters below turn that into their own empty
  // value.
  const flag = (key: string) => settings.flags[key];
  const configuration: ConfigurationModule = {
    // Only a real `true` counts: the string 'true' or the number 1 answers false.
    getBoolean: async key => flag(key) === true,
    // `??` replaces only a missing flag, so false is answered as 'false' and 0 as '0'.
    getString: async key => String(flag(key) ?? ''),
    // A flag that holds a word, such as 'B', answers NaN rather than 0.
    getInteger: async key => Number(flag(key) ?? 0),
  };

  // Replaced and never changed in place, so a list that was handed out earlier stays as it was.
  let saved: SavedHotel[] = [];
  // A stay is the hotel together with both dates: the same hotel on other days is another one. The
  // arguments come in the order of the port's operations, which lets these pass them on as
  // `...stay`.
  const isSame = (checkin: string, checkout: string, hotelId: string) => (hotel: SavedHotel) =>
    hotel.hotelId === hotelId && hotel.startDate === checkin && hotel.endDate === checkout;
  const savedHotels: SavedHotelsModule = {
    getSavedHotels: async () => saved,
    refreshSavedHotels: async () => true,
    isHotelSaved: async (...stay) => saved.some(isSame(...stay)),
    // Doesn't look for an earlier entry, so a stay saved twice is listed twice. Deleting it
    // removes both.
    saveHotelToTrip: async (startDate, endDate, hotelId) => {
      saved = [...saved, { hotelId, startDate, endDate }];
      return true;
    },
    deleteHotelFromTrip: async (...stay) => {
      saved = saved.filter(hotel => !isSame(...stay)(hotel));
      return false;
    },
  };

  const identity: IdentityModule = {
    getUserInfo: async () => ({ utid: 'sample-traveller', isLoggedIn: settings.signedIn }),
    // Signed out, the token is an empty string and not an error. The operation below answers with
    // a token in either case.
    getAccessToken: async () => (settings.signedIn ? 'sample-access-token' : ''),
    getAccessTokenWithAllLoggedInStatus: async () => 'sample-access-token',
    buildHandoffURL: async address => address,
  };

  // The first three are operations. The last three are constants, which the app reads as plain
  // strings.
  const navigation: NavigationModule = {
    push: tell('NavigationBridge', 'push'),
    pop: tell('NavigationBridge', 'pop'),
    popToPage: tell('NavigationBridge', 'popToPage'),
    navigateToPage: 'navigateToPage',
    showModalPage: 'showModalPage',
    showModalPageHorizontally: 'showModalPageHorizontally',
  };

  const links: NativeLinksModule = {
    openUrl: tell('NativeLinks', 'openUrl'),
    ONLOADED: 'NativeLinksLoaded',
    ONDISMISSED: 'NativeLinksDismissed',
    ONERROR: 'NativeLinksError',
  };

  /** The host's own helpers are slow, fail or never answer as endpoints of the back end do. */
  const meetTrouble = async (helper: 'tokeniser' | 'fraudCheck', message: string) => {
    // No entry for a helper means no trouble, and the call goes straight on. 'slow' still answers
    // after three seconds, 'fail' rejects, and 'timeout' never settles, so whoever waits needs a
    // limit of their own.
    const trouble = settings.trouble[helper];
    if (trouble === 'slow') await delay(3000);
    if (trouble === 'fail') throw new Error(message);
    if (trouble === 'timeout') await new Promise(() => {});
  };

  const card: BraintreeModule = {
    // Trouble comes first, so a tokeniser asked to fail does so with its own message, even for the
    // card that `tokenise` refuses.
    tokenizeCard: async cardNumber => {
      await meetTrouble('tokeniser', 'The tokeniser was asked to fail');
      const { nonce } = tokenise(cardNumber);
      // The sample back end has nothing else to tell the cards apart by.
      return cardNumber ? `${nonce}-${lastFourDigits(cardNumber)}` : nonce;
    },
    // Answers with the details of the card as well, and with the bare nonce, without the digits
    // that `tokenizeCard` appends.
    tokenizeCardDetails: async ({ cardNumber }) => {
      await meetTrouble('tokeniser', 'The tokeniser was asked to fail');
      return tokenise(cardNumber);
    },
    // Neither step of the verification looks at the settings, so both succeed even when the
    // tokeniser is in trouble.
    performVerification: async () => ({ threeDSecureInfo: { threeDSecureVersion: '2.1.0' } }),
    continuePerformVerification: async () => ({
      nonce: 'sample-verified-nonce',
      threeDSecureInfo: { wasVerified: true, paresStatus: 'Y' },
    }),
  };

  const fraud: FraudDetectionModule = {
    collectAndSendData: tell('FraudDetectionBridge', 'collectAndSendData'),
    getToken: async () => {
      await meetTrouble('fraudCheck', 'fraudDetection: the device was refused');
      return 'sample-device-token';
    },
  };

  const location: LocationModule = {
    // Every setting but 'NOT_SUPPORTED' counts as granted, even those for which the position then
    // fails.
    getLocationPermissionStatus: async () =>
      settings.location === 'NOT_SUPPORTED' ? settings.location : 'GRANTED',
    getLocationPlace: async () => {
      if (settings.location !== 'found') {
        // The setting itself becomes the error's `code`, by which a caller can tell the failures
        // apart.
        throw Object.assign(new Error('No position'), { code: settings.location });
      }
      return { id: '27544008', name: 'Lisbon', latitude: 38.7139, longitude: -9.1394 };
    },
    openAppSettings: tell('LocationBridge', 'openAppSettings'),
  };

  // Plain values instead of operations. The version of the system follows from `os`: '18.0' for
  // iOS, otherwise '15'.
  const device: DeviceFactsModule = {
    os_name: settings.os,
    os_version: settings.os === 'iOS' ? '18.0' : '15',
    app_version: '7.100',
    device_type: settings.deviceType,
    density: 2,
    status_bar_height: 24,
    is_maps_available: true,
  };

  const recentSearches: RecentSearchModule = {
    storeRecentSearch: tell('HDBRecentSearchBridge', 'storeRecentSearch'),
  };
  const marketing: MarketingAnalyticsModule = {
    logMarketingEvent: tell('MarketingAnalyticsBridge', 'logMarketingEvent'),
  };
  const share: ShareModule = { share: tell('ShareBridge', 'share') };
  const localisation: LocalisationModule = { translations: settings.translations };

  // The keys are the names by which the app looks up its modules, so they have to stay as they
  // are.
  return {
    CultureBridge: cultures[settings.culture],
    ConfigurationBridge: configuration,
    CoreAnalyticsBridge: analytics,
    HDBRecentSearchBridge: recentSearches,
    SavedHotelsBridge: savedHotels,
    NativeLinks: links,
    NavigationBridge: navigation,
    IdentityBridge: identity,
    LocalisationBridge: localisation,
    MarketingAnalyticsBridge: marketing,
    BraintreeBridge: card,
    FraudDetectionBridge: fraud,
    LocationBridge: location,
    ShareBridge: share,
    DeviceFacts: device,
    ImageAddressBridge: {
      // At a ratio of 2, 'WxH' becomes '300x200' for a picture of 150 by 100. Only the first 'WxH'
      // is replaced, and an address without one comes back unchanged.
      getImageAddress: (template: string, width: number, height: number) =>
        template.replace('WxH', `${toPixels(width)}x${toPixels(height)}`),
    },
    PerformanceTrace: {
      onFetchStarted: tell('PerformanceTrace', 'onFetchStarted'),
      onFirstResultReceived: tell('PerformanceTrace', 'onFirstResultReceived'),
      onLastResultReceived: tell('PerformanceTrace', 'onLastResultReceived'),
    },
  };
};

/**
 * A signed-out traveller on an Android phone with nothing going wrong. No flags are set here, so
 * the getters answer false, "" and 0 until a caller brings its own.
 */
export const defaultHostSettings: HostSettings = {
  os: 'Android',
  culture: 'en-GB',
  signedIn: false,
  deviceType: 'mobile',
  location: 'found',
  trouble: {},
  flags: {},
  translations,
};

import { Platform } from 'react-native';
import {
  NavigationBridge,
  type NavigationOptions,
  type PopToPageOptions,
} from '@/platform/host/NavigationBridge';
import { shareBridge } from '@/platform/host/ShareBridge';
import {
  bookingConfirmationPageKey,
  bookingDetailEntryIOSPageKey,
  bookingDetailEntryKey,
  checkoutPageKey,
  galleryPageKey,
  hotelAmenitiesPageKey,
  hotelBookingDetailEmailKey,
  hotelBookingDetailPageKey,
  hotelDetailsPageKey,
  hotelDetailsShare,
  hotelMapplusKey,
  hotelPoliciesPageKey,
  hotelRatesPageKey,
  hotelRecommendPageKey,
  hotelsBrowsedKey,
  hotelTaxiHelperKey,
  nearbyMapPlusPageKey,
  newHotelReviewsPageKey,
  similarHotelsPageKey,
  webViewPageKey,
} from '@/platform/screenKeys';
import { identityManager } from '@/services/identityManager';
import type { PrevState } from '@/store/rootReducer';
import { bookingLink, hotelLink } from './hostLinks';
import type {
  BookingDetailEntryNavigation,
  BookingIds,
  HotelBookingDetailNavigation,
  HotelDetailsNavigation,
  HotelShareNavigation,
  PageName,
  PageProperties,
} from './payloads';
import { storeStack } from './storeStack';

/** Pushes onto the current pages. */
export const IN_PAGE = NavigationBridge.navigateToPage;
export const FULL_SCREEN = NavigationBridge.showModalPage;
export const FULL_SCREEN_HORIZONTAL = NavigationBridge.showModalPageHorizontally;

const PROFILE = 'Profile';
const WEB_PAGE = 'web';
const IOS_WEB_PAGE = 'WebViewV2PushableViewController';

/** Milliseconds after a navigation in which another one is taken for a double tap. */
const DOUBLE_TAP = 1000;

let hasJustNavigated = false;

/** Drops a navigation that follows too soon. What is dropped doesn't lengthen the wait. */
const once = (navigate: () => void) => {
  if (hasJustNavigated) return;
  hasJustNavigated = true;
  setTimeout(() => {
    hasJustNavigated = false;
  }, DOUBLE_TAP);
  navigate();
};

const isIOS = () => Platform.OS === 'ios';

const open = <Page extends PageName>(
  page: Page,
  properties: PageProperties[Page],
  options: NavigationOptions,
) => once(() => NavigationBridge.push(page, properties, options));

/** Pages of the host choose their presentation themselves. */
const openHostPage = (page: string, properties: object) =>
  once(() => NavigationBridge.push(page, properties, {}));

/** On iOS the page slides in over everything; Android has one way for all pages unless `onAndroid` names another. */
const slidingIn = (onAndroid: NavigationOptions = {}): NavigationOptions =>
  isIOS() ? { navigationMode: FULL_SCREEN_HORIZONTAL } : onAndroid;

/** iOS keeps bookings in the traveller's profile: all pages close, and the booking opens there. */
const openInProfile = (name: string, params: object) =>
  once(() =>
    NavigationBridge.popToPage(PROFILE, {
      selectTab: 'profile',
      pageOptions: { name, params, options: { navigationMode: FULL_SCREEN } },
    }),
  );

/** iOS knows the details by three names, so that a hotel opened from another one gets a page of its own. */
const detailsPageFor = (from: PrevState) => {
  if (!isIOS()) return hotelDetailsPageKey;
  if (from.openedFromHotelsDetailForIOS) return hotelRecommendPageKey;
  const isFromList = from.openedFromHotelsDayView || from.openedFromHotelsMap || from.openedFromHotelsBrowsed;
  return isFromList ? hotelDetailsPageKey : similarHotelsPageKey;
};

/** These pages begin a journey of their own: one that is a test would end with a real booking. */
const inSameEnvironment = <Properties extends { prevState?: PrevState }>(properties: Properties) => {
  const environment = storeStack.top()?.getState().config.environment;
  if (!environment) return properties;
  return { ...properties, prevState: { ...properties.prevState, config: { environment } } };
};

export const goToHotelDetails = (payload: HotelDetailsNavigation) =>
  open(detailsPageFor(payload.prevState), inSameEnvironment(payload), slidingIn());

export const goToHotelRates = (payload: PageProperties[typeof hotelRatesPageKey]) =>
  open(hotelRatesPageKey, payload, slidingIn());

export const goToCheckout = () => open(checkoutPageKey, null, slidingIn());

/** A booking that has been made can't be left by swiping back into the checkout. */
export const goToBookingConfirmation = () =>
  open(bookingConfirmationPageKey, { disablePanGesture: true }, slidingIn());

export const goToGallery = (payload: PageProperties[typeof galleryPageKey]) =>
  open(galleryPageKey, payload, { ...slidingIn(), isLightStatusBar: true });

export const goToNewHotelReviews = (payload: PageProperties[typeof newHotelReviewsPageKey]) =>
  open(newHotelReviewsPageKey, payload, slidingIn());

export const goToHotelPolicies = (payload: PageProperties[typeof hotelPoliciesPageKey]) =>
  open(hotelPoliciesPageKey, payload, slidingIn());

export const goToHotelAmenities = (payload: PageProperties[typeof hotelAmenitiesPageKey]) =>
  open(hotelAmenitiesPageKey, payload, slidingIn());

export const goToNearbyMapPlus = (payload: PageProperties[typeof nearbyMapPlusPageKey]) =>
  open(nearbyMapPlusPageKey, payload, slidingIn({ navigationMode: FULL_SCREEN }));

export const goToTaxiHelper = (payload: PageProperties[typeof hotelTaxiHelperKey]) =>
  open(hotelTaxiHelperKey, payload, slidingIn({ navigationMode: FULL_SCREEN }));

export const goToHotelsMapplus = (payload: PageProperties[typeof hotelMapplusKey] = {}) =>
  open(hotelMapplusKey, payload, { ...slidingIn(), isLightStatusBar: false });

export const goToHotelsBrowsed = (payload: PageProperties[typeof hotelsBrowsedKey]) =>
  open(hotelsBrowsedKey, payload, slidingIn());

export const goToBookingDetailEmail = (payload: PageProperties[typeof hotelBookingDetailEmailKey]) =>
  open(hotelBookingDetailEmailKey, payload, slidingIn());

/** A partner's own page. */
export const goToWebView = (payload: PageProperties[typeof webViewPageKey]) =>
  open(webViewPageKey, payload, slidingIn());

/** Android shares on a page of the host, iOS on the phone's own sheet, over the current page. */
export const goToHotelDetailShare = (payload: HotelShareNavigation) => {
  if (isIOS()) shareBridge().share({ sharedLink: hotelLink(payload), isHotelShare: true });
  else openHostPage(hotelDetailsShare, payload);
};

let newestHandoff: Promise<string> | undefined;

/**
 * The address that opens signed in. The host may take its time with it: whoever has pressed again meanwhile, or gone to
 * another hotel, no longer waits for this one, and there is none.
 */
const handOff = async (address: string): Promise<string | undefined> => {
  const handoff = identityManager.buildHandoffURL(address);
  const journey = storeStack.top();
  newestHandoff = handoff;
  const url = await handoff;
  return newestHandoff === handoff && storeStack.top() === journey ? url : undefined;
};

/** The checkout of a direct booking as a web page, signed in where the host can do that. */
export const goToDBookWebView = async (address: string): Promise<void> => {
  const properties = { title: '', useCase: 'HotelsDetails.DirectBooking' };
  if (!isIOS()) {
    openHostPage(WEB_PAGE, {
      ...properties,
      url: address,
      useCloseIcon: true,
      useUnauthenticatedHeader: true,
    });
    return;
  }
  const url = await handOff(address);
  if (!url) return;
  openHostPage(IOS_WEB_PAGE, {
    ...properties,
    url,
    isModal: true,
    shouldHideBottomBar: true,
    javaScriptMessages: ['DBookClose'],
    // The host's own spelling.
    shouldShowProgessBar: true,
  });
};

/** The booking of a traveller who is signed in. */
export const goToHotelBookingDetail = (hotelIds: BookingIds) => {
  const properties = inSameEnvironment<HotelBookingDetailNavigation>({ hotelIds });
  if (isIOS()) openInProfile(hotelBookingDetailPageKey, properties);
  else open(hotelBookingDetailPageKey, properties, { navigationMode: IN_PAGE });
};

/** The host's page on which anybody else looks a booking up. */
export const goToBookingDetailEntry = (payload: BookingDetailEntryNavigation) =>
  isIOS()
    ? openInProfile(bookingDetailEntryIOSPageKey, { UrlNavigationParameterKey: bookingLink(payload) })
    : openHostPage(bookingDetailEntryKey, payload);

export const popPage = () => NavigationBridge.pop();

/** Back to the hotel that is being booked: its details began the journey, under one of their names. */
export const popToHotelDetails = () =>
  popToPage(
    storeStack.pageInJourney([hotelDetailsPageKey, similarHotelsPageKey, hotelRecommendPageKey]) ??
      hotelDetailsPageKey,
  );

export const popToPage = (page: string, options: PopToPageOptions = {}) =>
  NavigationBridge.popToPage(page, options);

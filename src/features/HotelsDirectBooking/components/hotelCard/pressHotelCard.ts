import { HotelCardActionEvents } from '@/analytics/events/HotelCardActionEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { TrustedFunnelEvents } from '@/analytics/events/TrustedFunnelEvents';
import { ActionNames, EventDetails, logNewRelicEvents, ScreenNames } from '@/analytics/monitoring';
import { dayViewScreenName } from '@/app/appLevelEvents';
import { goToHotelDetails } from '@/app/navigation';
import type { HotelDetailsNavigation } from '@/app/payloads';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { SearchResultHotel } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { getFirstPageHotels, getRecommendGeneralHotels, getSearchEntity } from '@/store/selectors/dayView';
import type { HotelCardContainerProps } from './HotelCardContainer';
import { locationText } from './hotelCardRules';

type PressedCard = HotelCardContainerProps;

interface Press {
  /** Place in the list, counted from 1. */
  position: number;
  /** The card pressed, as the monitoring service knows it. */
  component: 'HotelCard' | 'NativeHotelCard';
  isEndEntry?: boolean;
}

const visitOf = ({ queryParameters: { trafficSource = '', impressionId = '' } }: PressedCard) => ({
  trafficSource,
  impressionId,
});

const logCardTapped = (
  { cheapestOffer, offerTypes, cug, coupon, hasCoupon }: PressedCard,
  { position }: Press,
) =>
  logBackgroundEvent(`${analyticsPrefix}${dayViewScreenName}_HotelCard_Tapped`, {
    cheapestOffer,
    offerTypes,
    cug: cug?.type || null,
    isCoupon: Boolean(coupon),
    hasCoupon,
    position,
  });

const logDayViewCard = (card: PressedCard, { isEndEntry }: Press) => {
  const { trafficSource, impressionId } = visitOf(card);
  const { cug, queryParameters, rawPrice, cheapestOfferPartnerId, stars } = card;
  HotelsActionEvents.logDayviewHotelCardClicked(
    trafficSource,
    impressionId,
    Boolean(cug),
    cug?.rawDiscountPercentage ?? 0,
    cug?.rawType ?? null,
    queryParameters.hotelId,
    rawPrice || null,
    cheapestOfferPartnerId || null,
    stars,
    isEndEntry,
  );
};

const logViewedCard = (card: PressedCard) => {
  const { trafficSource, impressionId } = visitOf(card);
  HotelsActionEvents.logViewedHotelCardClick(trafficSource, impressionId);
  logNewRelicEvents(
    ScreenNames.HOTELS_BROWSED,
    'HotelCard',
    ActionNames.CARD_TAPPED,
    EventDetails.VIEWED_HOTEL_CARD_CLICK,
    { trafficSource, impressionId },
  );
};

const logSelection = (card: PressedCard, { position, component }: Press) => {
  const { trafficSource, impressionId } = visitOf(card);
  const { cheapestOffer, offerTypes, cug, hasCoupon, queryParameters, searchId } = card;
  const { hotelId } = queryParameters;
  HotelCardActionEvents.logHotelCardAction(
    `${analyticsPrefix}${dayViewScreenName}`,
    cheapestOffer,
    offerTypes,
    cug?.type || null,
  );
  HotelsActionEvents.logDayviewSearchResultSelected(
    trafficSource,
    impressionId,
    hasCoupon,
    hotelId,
    position,
    searchId,
    card.cheapestOfferPartnerId ?? '',
  );
  logNewRelicEvents(
    ScreenNames.DAYVIEW,
    component,
    ActionNames.CARD_TAPPED,
    EventDetails.DAYVIEW_CARD_TAPPED,
    { trafficSource, impressionId, searchId, hotelId },
  );
};

const logPress = (card: PressedCard, press: Press) => {
  logCardTapped(card, press);
  if (card.isDayview ?? true) logDayViewCard(card, press);
  else logViewedCard(card);
  logSelection(card, press);
};

/** The chosen hotel and those offered beside it name the page that they stood on, so that goes first. */
const logTrustedFunnelEvents = async (card: PressedCard, firstPageHotels: SearchResultHotel[]) => {
  const { selectedSortType, appliedFilters, availableFilters, cug, requestId, index, rawPrice } = card;
  await TrustedFunnelEvents.logSearchResultsPage(
    selectedSortType,
    appliedFilters ?? {},
    availableFilters,
    cug,
    requestId,
  );
  TrustedFunnelEvents.logSearchResultSelected(index, rawPrice, card.queryParameters.hotelId, cug, requestId);
  firstPageHotels.forEach((hotel, place) => {
    if (place !== index) TrustedFunnelEvents.logSearchResultsOption(place, hotel, requestId);
  });
};

/** What the details take over from the results, whichever hotel was chosen. */
export const handOverOfResults = (state: RootState) => ({
  appState: { navigationStartTimestamp: Date.now() },
  gatewayServedBy: state.gatewayServedBy,
  openedFromHotelsDetailForIOS: state.openedFromHotelsDetailForIOS,
  recommendGeneralHotels: {
    finishedLoading: false,
    generalHotels: getRecommendGeneralHotels(state),
    error: false,
    errorMessage: null,
  },
});

/** What the details know of the hotel before they have asked for anything. */
const handOver = (card: PressedCard, state: RootState): HotelDetailsNavigation['prevState'] => ({
  ...handOverOfResults(state),
  searchResults: { entity: getSearchEntity(state) },
  queryParameters: card.queryParameters,
  searchId: card.isBrowseDayView ? '' : card.searchId,
  dayViewPrice: card.rawPrice,
  gatewayServedBy: card.gatewayServedBy ?? state.gatewayServedBy,
  dayViewCheapestOfferPartnerId: card.cheapestOfferPartnerId,
  dayViewCheapestOfferRateId: card.cheapestOfferRateId,
  openedFromHotelsDayView: card.isDayview ?? true,
  openedFromHotelsBrowsed: card.isBrowseDayView ?? false,
  filters: card.appliedFilters,
  hasCoupon: card.hasCoupon,
  locationText: locationText(card, state.config.hotelsPoiFilterEnabled),
});

/** Reports the choice and opens the hotel's details. */
export const pressHotelCard = (card: PressedCard, state: RootState, isEndEntry = false) => {
  logPress(card, { position: card.index + 1, component: 'HotelCard', isEndEntry });
  logTrustedFunnelEvents(card, getFirstPageHotels(state));
  goToHotelDetails({ prevState: handOver(card, state) });
};

/** The same for a card that the host draws. The search funnel leaves those out. */
export const pressNativeHotelCard = (card: PressedCard, state: RootState, position: number) => {
  logPress(card, { position, component: 'NativeHotelCard' });
  goToHotelDetails({ prevState: handOver(card, state) });
};

export const logHotelCardImageSwipe = (card: PressedCard) => {
  const { trafficSource, impressionId } = visitOf(card);
  if (card.isDayview ?? true) HotelsActionEvents.logDayviewHotelCardImageSwiped(trafficSource, impressionId);
  else HotelsActionEvents.logViewedHotelCardImageSwiped(trafficSource, impressionId);
};

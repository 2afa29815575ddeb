/*
 * Turns a press on a hotel card into analytics events and then opens the hotel's details. Both
 * kinds of press go through logPress, which sends a general tap, an event that depends on where
 * the card stands, and the selection. A card drawn by the app also feeds the search funnel, whose
 * later events wait for the first and so go out after navigation has begun. The card and the
 * store's state are only read, and the details receive a record built from both at the moment of
 * the press.
 */
import { HotelCardActionEvents } from '@/analytics/events/HotelCardActionEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { TrustedFunnelEvents } from '@/analytics/events/TrustedFunnelEvents';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { reporterOf, visitOf } from '@/analytics/screenEvents';
import { goToHotelDetails } from '@/app/navigation';
import { hotelDayViewPageKey, hotelsBrowsedKey } from '@/platform/screenKeys';
import type { SearchResultHotel } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { getFirstPageHotels } from '@/store/selectors/dayView';
import type { HotelCardContainerProps } from './hotelCardProps';
import { handOverOfCard } from './hotelDetailsHandOver';

type PressedCard = HotelCardContainerProps;

/**
 * What differs between the two kinds of press, and so can't be read from the card.
 */
interface Press {
  /** Place in the list, counted from 1. */
  position: number;
  /** The card pressed, as the monitoring service knows it. */
  component: 'HotelCard' | 'NativeHotelCard';
  /**
   * Left undefined for cards drawn by the host, and passed on to the event like that.
   */
  isEndEntry?: boolean;
}

const onResults = reporterOf(hotelDayViewPageKey);

/**
 * isCoupon tells whether the card carries a coupon deal of its own; hasCoupon is passed on as the
 * card was given it.
 */
const logCardTapped = (
  { cheapestOffer, offerTypes, cug, coupon, hasCoupon }: PressedCard,
  { position }: Press,
) =>
  onResults.log('HotelCard_Tapped', {
    cheapestOffer,
    offerTypes,
    cug: cug?.type || null,
    isCoupon: Boolean(coupon),
    hasCoupon,
    position,
  });

/**
 * A price of 0 or an empty partner id means that there is none and is sent as null. A missing
 * discount is sent as 0 instead, next to the flag that says whether there is a members' price.
 */
const logDayViewCard = (card: PressedCard, { isEndEntry }: Press) => {
  const { trafficSource, impressionId } = visitOf(card.queryParameters);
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
  const { trafficSource, impressionId } = visitOf(card.queryParameters);
  HotelsActionEvents.logViewedHotelCardClick(trafficSource, impressionId);
  reporterOf(hotelsBrowsedKey).monitor(
    ActionNames.CARD_TAPPED,
    EventDetails.VIEWED_HOTEL_CARD_CLICK,
    { trafficSource, impressionId },
    'HotelCard',
  );
};

/**
 * Runs for hotels viewed before as well, and reports them under the results page too. A missing
 * partner id becomes '' here, not null as in logDayViewCard.
 */
const logSelection = (card: PressedCard, { position, component }: Press) => {
  const { trafficSource, impressionId } = visitOf(card.queryParameters);
  const { cheapestOffer, offerTypes, cug, hasCoupon, queryParameters, searchId } = card;
  const { hotelId } = queryParameters;
  HotelCardActionEvents.logHotelCardAction(onResults.eventName, cheapestOffer, offerTypes, cug?.type || null);
  HotelsActionEvents.logDayviewSearchResultSelected(
    trafficSource,
    impressionId,
    hasCoupon,
    hotelId,
    position,
    searchId,
    card.cheapestOfferPartnerId ?? '',
  );
  onResults.monitor(
    ActionNames.CARD_TAPPED,
    EventDetails.DAYVIEW_CARD_TAPPED,
    { trafficSource, impressionId, searchId, hotelId },
    component,
  );
};

const logPress = (card: PressedCard, press: Press) => {
  logCardTapped(card, press);
  // A card that doesn't say where it stands counts as one of the results, the same default as in
  // handOverOfCard and logHotelCardImageSwipe.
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
  // The funnel counts places from 0, unlike position: the second card has index 1 here and
  // position 2 in logPress.
  TrustedFunnelEvents.logSearchResultSelected(index, rawPrice, card.queryParameters.hotelId, cug, requestId);
  // The chosen hotel is left out by its place, so index has to count the same list as
  // firstPageHotels.
  firstPageHotels.forEach((hotel, place) => {
    if (place !== index) TrustedFunnelEvents.logSearchResultsOption(place, hotel, requestId);
  });
};

/** Reports the choice and opens the hotel's details. */
export const pressHotelCard = (card: PressedCard, state: RootState, isEndEntry = false) => {
  logPress(card, { position: card.index + 1, component: 'HotelCard', isEndEntry });
  // Not awaited, so that the details open without waiting for the report. The function still runs
  // up to its own await first, which puts the page event before navigation.
  logTrustedFunnelEvents(card, getFirstPageHotels(state));
  goToHotelDetails({ prevState: handOverOfCard(card, state) });
};

/** The same for a card that the host draws. The search funnel leaves those out. */
export const pressNativeHotelCard = (card: PressedCard, state: RootState, position: number) => {
  // The position comes from the caller, already counted from 1, and the card's index is not used.
  logPress(card, { position, component: 'NativeHotelCard' });
  goToHotelDetails({ prevState: handOverOfCard(card, state) });
};

export const logHotelCardImageSwipe = (card: PressedCard) => {
  const { trafficSource, impressionId } = visitOf(card.queryParameters);
  if (card.isDayview ?? true) HotelsActionEvents.logDayviewHotelCardImageSwiped(trafficSource, impressionId);
  else HotelsActionEvents.logViewedHotelCardImageSwiped(trafficSource, impressionId);
};

/*
 * Builds the 'HotelsBook' event for three actions: leaving for a partner, storing a redirect and
 * choosing a rate. The first describes the partner's offer from the action itself; the other two
 * share one builder that reads the chosen rate from the state and differ in the price they know.
 * The handlers run before the reducers, so what the action brings has to be taken from the action
 * or laid over the state.
 */
import { culture } from '@/platform/culture';
import { getAppName } from '@/platform/deviceIdentity';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { shouldPernightWithNightType } from '@/platform/money';
import { GO_TO_SITE, REDIRECT_STORE, ROOM_RATE_SELECT } from '@/store/actionTypes';
import { PRICE_BUCKETS } from '@/store/constants';
import type { RootState } from '@/store/rootReducer';
import { getHotelName, getRequestId } from '@/store/selectors/hotelContent';
import { getRoomMappingCheapestDbookPrice } from '@/store/selectors/prices';
import { getChosenRate, selectDBookPartnerId, selectDBookPartnerName } from '@/store/selectors/rates';
import { BaseLogHandler } from './BaseLogHandler';
import type { HotelsBookPayload, TrackerEvent } from './trackerEvent';

/**
 * The part of the payload that partner and in-app events have in common. The destination is the
 * hotel itself: its id and its name.
 */
const stayAtHotel = (state: RootState) => {
  const { hotelId, adults, rooms, checkinDate, checkoutDate } = state.queryParameters;
  return {
    adults,
    checkinDate,
    checkoutDate,
    currency: culture.currencyCode,
    locale: culture.fullLocale,
    market: culture.market.code,
    rooms,
    DestinationPlaceName: getHotelName(state),
    DestinationPlaceId: hotelId,
  };
};

/**
 * The count comes from the text: '5,7' splits into 2. Missing or empty ages need the check, since
 * splitting '' would give one entry and so one child.
 */
const childrenOf = ({ queryParameters }: RootState) => {
  const ages = queryParameters.childrenAges;
  return { children: ages ? ages.split(',').length : 0, childrenAges: ages || '' };
};

/** The traveller leaves for a partner's site. */
export const goToSiteHandler = BaseLogHandler.for(GO_TO_SITE, ({ rateItem }, { getState }) => {
  const state = getState();
  // The filter may be absent, in which case the helper gets undefined. The answer decides which of
  // the two price fields gets `rawPrice`; the other is set to 0.
  const isPerNight = shouldPernightWithNightType(state.filters[PRICE_BUCKETS]?.nightType);
  return {
    name: 'HotelsBook',
    payload: {
      DiscountedPrice: rateItem.cugRate ? 1 : 0,
      dbookAvailable: false,
      PartnerID: rateItem.partnerId,
      PartnerName: rateItem.partnerName,
      PriceInGBP: rateItem.rawPriceGbp,
      PricePerRoom: isPerNight ? rateItem.rawPrice : 0,
      PricePerRoomTotal: isPerNight ? 0 : rateItem.rawPrice,
      SelectionIndex: null,
      DeeplinkURL: rateItem.deeplink,
      ...stayAtHotel(state),
      ...childrenOf(state),
      impressionId: state.queryParameters.impressionId,
    },
  };
});

/**
 * `known` holds just what the caller can tell, so a price it doesn't pass is absent from the event
 * and not undefined. The partner comes from the rate selected in the given `state`, which must
 * therefore already hold the choice.
 */
const buildH1DirectBookingModelEvent = (
  state: RootState,
  known: Pick<HotelsBookPayload, 'RedirectId' | 'PricePerRoom' | 'PricePerRoomTotal'>,
): TrackerEvent => ({
  name: 'HotelsBook',
  payload: {
    ...known,
    DiscountedPrice: '0',
    dbookAvailable: true,
    PartnerID: selectDBookPartnerId(state),
    PartnerName: selectDBookPartnerName(state),
    PriceInGBP: null,
    SelectionIndex: null,
    deeplink: null,
    ...stayAtHotel(state),
    HotelId: state.queryParameters.hotelId,
    AppName: getAppName(),
    AppVersion: DeviceFacts.app_version,
    requestId: getRequestId(state),
  },
});

/** The traveller goes on to the checkout. */
export const redirectStoreHandler = BaseLogHandler.for(REDIRECT_STORE, ({ redirect }, { getState }) => {
  // The redirect isn't in this state yet, so its id is read from the action; the partner stems
  // from the earlier choice of a rate.
  const state = getState();
  return buildH1DirectBookingModelEvent(state, {
    RedirectId: redirect.id,
    PricePerRoom: getRoomMappingCheapestDbookPrice(state),
  });
});

/** The traveller chooses a rate that is booked in the app. */
export const roomRateSelectHandler = BaseLogHandler.for(
  ROOM_RATE_SELECT,
  ({ partnerId, roomId, rateId }, { getState }) => {
    // The store still holds the choice before this one.
    const state = { ...getState(), selectedRoomRateIds: { partnerId, roomId, rateId } };
    // The copy with the new ids serves twice: to find the rate here, and to name its partner in
    // the event.
    const rate = getChosenRate(state);
    // The tracker catches this and reports nothing; the choice still reaches the store.
    if (!rate) throw new Error('The chosen rate is not among the prices');
    return buildH1DirectBookingModelEvent(state, { PricePerRoomTotal: rate.price?.rawTotal });
  },
);

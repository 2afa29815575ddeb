/*
 * Reports what travellers do with the rooms that are booked in the app, from opening options and
 * details to choosing a rate. The functions are given the state and the room's id, and findGroup
 * turns these into the positions that the reports want. startDBook calls rateChosen with the
 * newest version of the rate, before it opens either checkout.
 */
import { HotelPricesActionEvents } from '@/analytics/events/HotelPricesActionEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { HotelsContentLoadedEvents } from '@/analytics/events/HotelsContentLoadedEvents';
import { logExperimentChokePoint } from '@/analytics/events/logExperimentChokePoint';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { detailsScreenName, reporterOf } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { culture } from '@/platform/culture';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import type { Rate, RateGroup } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getNightType, selectRoomTypes } from '@/store/selectors/prices';
import { isBookedHere } from '../cheapestOffer/bestOffer';
import { comparedPrice } from '../comparedPrice';

const { log, monitor } = reporterOf(hotelDetailsPageKey);

/** Where a rate was chosen, as the reports name it. */
export type SelectClickArea =
  'detail_rate_card_cta_book' | 'detail_rate_price_modal_book' | 'detail_rate_details_modal_book';

/** The reports expect two underscores after the prefix. */
const logRoom = (name: string, record = {}) =>
  logBackgroundEvent(`${analyticsPrefix}_${detailsScreenName}_Room_Mapping_AvailableDeal_${name}`, record);

/** Counted among all rooms of the hotel, even while filters hide some. */
const findGroup = (state: RootState, roomTypeId: string, flag?: string) => {
  const roomTypes = selectRoomTypes(state);
  // An unknown room gives -1, which leads to no groups, a groupIndex of -1 and an undefined group,
  // so callers must cope with a missing group. Groups are told apart by their flag alone: the
  // first with the same flag is taken, and a missing flag matches a group without one.
  const roomIndex = roomTypes.findIndex(({ id }) => id === roomTypeId);
  const groups = roomTypes[roomIndex]?.rateGroups ?? [];
  const groupIndex = groups.findIndex(({ commendatoryFlag }) => commendatoryFlag === flag);
  return { roomIndex, groupIndex, group: groups[groupIndex] };
};

/** What travellers do with the rooms that can be booked in the app: one function for each deed. */
export const roomEvents = harmless({
  rateChosen: (state: RootState, roomTypeId: string, rate: Rate, clickArea: SelectClickArea) => {
    const { trafficSource, impressionId } = state.queryParameters;
    const { group, roomIndex, groupIndex } = findGroup(state, roomTypeId, rate.commendatoryFlag);
    // Compared by rateRef, so a copy of the rate is found as well. The index is undefined when the
    // group is missing and -1 when the group lacks the rate.
    const rateIndex = group?.rates.findIndex(({ href }) => href.rateRef === rate.href.rateRef);
    const { price, cugDeal } = rate;
    const sellingPoints = group?.commendatoryValues ?? [];
    // Rests on the room's position, not on the price of this rate: each rate of the first room
    // counts once the best offer is booked here. The isLowest that comparedPrice adds below does
    // compare prices, so the two can differ.
    const isHotelCheapestHere = isBookedHere(state) && roomIndex === 0;

    // The price follows the traveller's choice of nightly or total prices; without one,
    // priceVsCheapest stays undefined. A deal with just a type has hasCug true but
    // isCugAreaAvailable false, as that needs a discount. An empty type or a percentage of 0 is
    // sent as null.
    HotelPricesActionEvents.logPriceSelected(
      trafficSource,
      impressionId,
      {
        ...comparedPrice(state, getNightType(state) === 'total' ? price?.rawTotal : price?.rawPerNight),
        partnerId: rate.partner?.partnerId,
        clickArea,
        roomName: rate.roomName,
        isDbook: rate.offerType === 'dbook',
        isAmenityAreaAvailable: sellingPoints.length > 0,
        positiveAmenityValues: sellingPoints.join(),
        isCugAreaAvailable: Boolean(cugDeal?.discount),
        hasCug: Object.keys(cugDeal ?? {}).length > 0,
        cugType: cugDeal?.type || null,
        cugPercentage: cugDeal?.discountPercentage || null,
        hasRedirect: true,
      },
      culture.currencyCode,
    );
    logRoom('Tapped', { rate, roomIndex, groupIndex, rateIndex });
    HotelsActionEvents.logPriceSelected(trafficSource, impressionId, true, isHotelCheapestHere);
    HotelsActionEvents.logSpecificRateSelected(trafficSource, impressionId, true);
    // The counterpart of the report in cheapestOfferEvents.partnerChosen, which sends the same
    // action with isDbook false and "MainCTA".
    monitor(
      ActionNames.PRICES_SELECTED,
      EventDetails.HOTELS_DETAILS_PRICES_SELECTED,
      {
        trafficSource,
        impressionId,
        isDbook: true,
        rateSelectFrom: 'RoomRates',
        isLowest: isHotelCheapestHere,
      },
      'NewAvailableDeals',
    );
    logExperimentChokePoint('dbook_price_selected');
  },

  photoPressed: () => logRoom('Gallery_Tapped'),

  moreOptionsOpened: (state: RootState, roomTypeId: string, group: RateGroup) => {
    // The group itself comes from the caller; only its position is looked up, among all rooms
    // rather than those on show.
    const { roomIndex, groupIndex } = findGroup(state, roomTypeId, group.commendatoryFlag);
    log('Room_Mapping_AvailableDeal_MoreOptionsLink_Tapped', { group, roomIndex, groupIndex });
  },

  moreOptionsClosed: () => log('Room_Mapping_AvailableDeal_MoreOptions_CloseTapped'),

  priceBreakdownOpened: ({ queryParameters: { trafficSource, impressionId } }: RootState) =>
    HotelsActionEvents.logPriceBreakDownModalClicked(trafficSource, impressionId),

  rateDetailsOpened: (
    state: RootState,
    roomTypeId: string,
    { commendatoryFlag }: Rate,
    rateIndex: number,
  ) => {
    const { trafficSource, impressionId } = state.queryParameters;
    // The position of the group is looked up here, but that of the rate is taken as the caller
    // counted it.
    const { groupIndex } = findGroup(state, roomTypeId, commendatoryFlag);
    const start = state.appState.navigationStartTimestamp;
    // Without a start no loading time can be told, so that report is left out; the press is
    // reported either way.
    if (start) {
      HotelsContentLoadedEvents.logHotelsContentLoaded(
        detailsScreenName,
        'dynamic',
        Date.now() - start,
        impressionId,
      );
    }
    HotelsActionEvents.logRoomInfoModalClicked(trafficSource, impressionId, groupIndex, rateIndex);
  },
});

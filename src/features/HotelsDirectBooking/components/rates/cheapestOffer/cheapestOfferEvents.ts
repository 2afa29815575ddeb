/*
 * Sends the analytics of a hotel's best offer: how its price compares with the list's, that it is
 * on show, and that its button was pressed. The functions keep nothing of their own. They are
 * handed the root state, take the offer from it with getCheapestOffer and pass the same facts on
 * to several reporting channels, each with its own field names. useFirstPriceReports calls
 * priceCompared and contentLoaded, once each; the other two belong to presses of the button.
 */
import { HotelPricesActionEvents } from '@/analytics/events/HotelPricesActionEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { PriceDifferenceEvents } from '@/analytics/events/PriceDifferenceEvents';
import { StickynavMainCtaActionEvents } from '@/analytics/events/StickynavMainCtaActionEvents';
import { lookUp } from '@/analytics/events/values';
import { PropositionEnum } from '@/analytics/events/valueTables';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { PriceDifferenceType } from '@/analytics/schema/generated/enumerations/hotel';
import { detailsScreenName, reporterOf } from '@/analytics/screenEvents';
import { logAppLevelEvent } from '@/app/appLevelEvents';
import type { HotelOnList } from '@/app/payloads';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { culture } from '@/platform/culture';
import { getUserAgent } from '@/platform/deviceIdentity';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import type { RootState } from '@/store/rootReducer';
import {
  getCheapestDbookPrice,
  getMetaPricesByPartnerId,
  isHasCoupon,
  isHotelDbook,
  selectCheapestDBookPartnerId,
} from '@/store/selectors/prices';
import { comparedPrice } from '../comparedPrice';
import { getCheapestOffer } from './bestOffer';
import { type PriceDifference, priceDifference } from './priceDifference';

const { eventName, log, monitor } = reporterOf(hotelDetailsPageKey);
const COMPONENT = 'SeeRatesFrom';

/** The reports know the outcomes in one word: "cheaperdetails". */
const inOneWord = (difference: PriceDifference) => difference.replace('_', '').toLowerCase();

/** What that very partner asks for by now. */
const currentPriceOf = (partnerId: string, state: RootState) =>
  partnerId === selectCheapestDBookPartnerId(state)
    ? getCheapestDbookPrice(state)
    : getMetaPricesByPartnerId(state)[partnerId];

/** What is reported of the hotel's best offer. */
export const cheapestOfferEvents = harmless({
  /** How the price differs from the one on the list that the hotel was chosen from. */
  priceCompared: (
    state: RootState,
    dayViewPrice: number,
    dayViewCheapestOfferPartnerId: HotelOnList['dayViewCheapestOfferPartnerId'],
  ) => {
    // An offer without a rawPrice counts as 0, which priceDifference would take for a details page
    // that is 100 per cent cheaper. useFirstPriceReports therefore waits until the list's price
    // and the cheapest raw price are both above 0.
    const { partnerId: hotelDetailsPartnerId, rawPrice = 0, funnelType } = getCheapestOffer(state);
    const device = getUserAgent();
    const market = culture.market.code;
    // Shared by both monitoring reports below, so hotelDetailsPartnerId names the partner of the
    // best offer even in the report on the list's partner. A funnelType that the lookup doesn't
    // find is sent as null.
    const monitoringData = (priceDifferenceType: PriceDifferenceType) => ({
      priceDifferenceType,
      dayViewCheapestOfferPartnerId,
      hotelDetailsPartnerId,
      cultureSettings: { country: market },
      funnelType: lookUp(PropositionEnum, funnelType) ?? null,
    });

    // The first comparison is with the best offer, whoever makes it. With 100 on the list and 95
    // here the difference is 5 per cent, so the outcome is CHEAPER_DETAILS and the event
    // "user_discrepancy.cheaperdetails".
    const difference = priceDifference(dayViewPrice, rawPrice);
    logBackgroundEvent(`user_discrepancy.${inOneWord(difference)}`, {
      device,
      partner_dayview: dayViewCheapestOfferPartnerId,
      partner_details: hotelDetailsPartnerId,
      market,
      funnel_type: funnelType,
    });
    PriceDifferenceEvents.logUserDiscrepancy(
      `USER_DISCREPANCY_${difference}`,
      device,
      dayViewCheapestOfferPartnerId,
      hotelDetailsPartnerId,
      market,
      funnelType,
    );
    // The outcome is part of the enumeration's member name, as in USER_DISCREPANCY_EQUALS.
    // Renaming a value of PriceDifference would break this lookup and the event names built from
    // it.
    monitor(
      ActionNames.USER_DISCREPANCY,
      EventDetails.HOTELS_DETAILS_USER_DISCREPANCY,
      monitoringData(PriceDifferenceType[`USER_DISCREPANCY_${difference}`]),
      COMPONENT,
    );

    // The second comparison follows the partner whose price stood on the list, so it needs that
    // partner's id. The reports on the best offer have gone out by now and don't depend on it.
    if (!dayViewCheapestOfferPartnerId) return;
    // The two comparisons can disagree. If the list showed 100 from one partner, who now asks 104,
    // while another asks 98, the best offer is reported as CHEAPER_DETAILS and the partner as
    // CHEAPER_DAYVIEW.
    const partnersPrice = currentPriceOf(dayViewCheapestOfferPartnerId, state);
    // A partner who has no price here, or a price of 0, gets no report.
    if (!partnersPrice) return;
    const partnersDifference = priceDifference(dayViewPrice, partnersPrice);
    logBackgroundEvent(`partner_discrepancy.${inOneWord(partnersDifference)}`, {
      device,
      partner: dayViewCheapestOfferPartnerId,
      market,
      funnel_type: funnelType,
    });
    PriceDifferenceEvents.logPartnerDiscrepancy(
      `PARTNER_DISCREPANCY_${partnersDifference}`,
      device,
      dayViewCheapestOfferPartnerId,
      market,
      funnelType,
    );
    monitor(
      ActionNames.PARTNER_DISCREPANCY,
      EventDetails.HOTELS_DETAILS_PARTNER_DISCREPANCY,
      monitoringData(PriceDifferenceType[`PARTNER_DISCREPANCY_${partnersDifference}`]),
      COMPONENT,
    );
  },

  /** The price is on show. */
  contentLoaded: (state: RootState) => {
    // Comes before the check of the start time, so it is sent even when no loading time can be
    // told.
    if (isHotelDbook(state)) logBackgroundEvent('hotels_app_prices_loaded_dbooktrue', {});
    const start = state.appState.navigationStartTimestamp;
    // Without a start there is nothing to subtract: undefined would give NaN, and 0 the whole time
    // since 1970.
    if (!start) return;
    logBackgroundEvent(`${analyticsPrefix}ContentLoaded`, {
      screen: detailsScreenName,
      content: 'dynamic',
      loadingTimeInMs: Date.now() - start,
    });
  },

  /** The button was pressed, wherever it leads. */
  pricePressed: (state: RootState, hotelName: string) => {
    const { trafficSource, impressionId } = state.queryParameters;
    const { partnerId, rawPrice, funnelType, rateAttributes = [], cugDeal } = getCheapestOffer(state);
    const isDbook = funnelType === 'dbook';
    const cugType = cugDeal?.type;
    // When rawPrice is missing, comparedPrice leaves priceVsCheapest undefined and isLowest false.
    // The percentage is sent only along with a cugType, and hasRedirect is the opposite of isDbook
    // because an offer of any other funnel leads away from the app.
    HotelPricesActionEvents.logPriceSelected(
      trafficSource,
      impressionId,
      {
        ...comparedPrice(state, rawPrice),
        partnerId,
        clickArea: 'main_cta_card',
        roomName: hotelName,
        isDbook,
        isAmenityAreaAvailable: rateAttributes.length > 0,
        positiveAmenityValues: rateAttributes.map(({ value }) => value).join(),
        isCugAreaAvailable: Boolean(cugDeal?.cugWithoutLabel),
        hasCug: Boolean(cugType),
        cugType,
        cugPercentage: cugType ? cugDeal?.discountPercentage : undefined,
        hasRedirect: !isDbook,
      },
      culture.currencyCode,
    );
  },

  /** It leads to a partner's site. */
  partnerChosen: (state: RootState) => {
    const { hasCoupon, openedFromHotelsDayView, queryParameters } = state;
    const { trafficSource, impressionId, hotelId } = queryParameters;
    const { partnerId, cugDeal, couponDeal } = getCheapestOffer(state);
    // Tells of the hotel, not of the offer that was pressed: isDbook can be true in these reports
    // while partnerId names a partner with a site of its own.
    const isDbookHotel = isHotelDbook(state);
    const dbookPartnerId = selectCheapestDBookPartnerId(state);

    // hasCouponInHD is worked out by a selector, whereas hasCouponInDV is the flag kept at the
    // root of the state. They can differ, so neither can stand in for the other.
    log('Stickynav_MainCta_Tapped', {
      isDbook: isDbookHotel,
      dbookPartner: dbookPartnerId,
      experimentVariant: true,
      partnerId,
      isCug: Boolean(cugDeal?.discount),
      isCoupon: Boolean(couponDeal),
      hasCouponInHD: isHasCoupon(state),
      hasCouponInDV: hasCoupon,
      openedFromHotelsDayView,
      hotelId,
    });
    StickynavMainCtaActionEvents.logStickynavMainCtaAction(
      eventName,
      isDbookHotel,
      dbookPartnerId,
      true,
      partnerId,
    );
    monitor(
      ActionNames.BUTTON_CLICKED,
      EventDetails.HOTELS_DETAILS_MAIN_CALL_TO_ACTION,
      { isHotelDbook: isDbookHotel, dBookPartnerId: dbookPartnerId, isExperimentVariant: true, partnerId },
      COMPONENT,
    );
    HotelsActionEvents.logMainCTAClicked(trafficSource, impressionId, false);
    // roomEvents.rateChosen makes the same call with true as its third argument, for a booking in
    // the app. The last one is fixed here because the button carries the cheapest offer.
    HotelsActionEvents.logPriceSelected(trafficSource, impressionId, false, true);
    // The same action is monitored for rates chosen among the rooms; rateSelectFrom and isDbook
    // tell the two apart.
    monitor(
      ActionNames.PRICES_SELECTED,
      EventDetails.HOTELS_DETAILS_PRICES_SELECTED,
      { trafficSource, impressionId, isDbook: false, rateSelectFrom: 'MainCTA', isLowest: true },
      COMPONENT,
    );
    logAppLevelEvent('hotels__experiment', { experiment_name: 'NewRoomRateSelection', bucket: 'FALSE' });
  },
});

/*
 * Reports what is done with the popular rates, under the key of the hotel details page. The caller
 * passes in the Redux state at the moment of the event, so nothing is kept here between calls. A
 * press on a rate goes out through several channels at once, and a departure for the partner is
 * reported on top of that.
 */
import { HotelPricesActionEvents } from '@/analytics/events/HotelPricesActionEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { reporterOf } from '@/analytics/screenEvents';
import { culture } from '@/platform/culture';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import type { RateItem } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { isHotelDbook } from '@/store/selectors/prices';
import { selectDBookPartnerId } from '@/store/selectors/rates';
import { comparedOffer } from '../comparedPrice';

const { log, monitor } = reporterOf(hotelDetailsPageKey);

/** What the traveller does with the popular offers. */
export const popularRatesEvents = harmless({
  allRatesPressed: (state: RootState) =>
    log('comparison_component_formXsites', {
      isDbook: isHotelDbook(state),
      dbookPartner: selectDBookPartnerId(state),
    }),

  // Runs for a press on either kind of rate, bookable here or at a partner, and funnelType tells
  // the two apart in the reports.
  ratePressed: (state: RootState, rate: RateItem) => {
    const { trafficSource, impressionId } = state.queryParameters;
    const isDbook = rate.funnelType === 'dbook';

    HotelsActionEvents.logPopularRateSelected(trafficSource, impressionId, isDbook);
    HotelsActionEvents.logPriceSelected(trafficSource, impressionId, isDbook, false);
    // clickArea and isCugAreaAvailable come after the spread, so they win over fields of the same
    // name from comparedOffer.
    HotelPricesActionEvents.logPriceSelected(
      trafficSource,
      impressionId,
      { ...comparedOffer(state, rate), clickArea: 'most_popular_rate_card', isCugAreaAvailable: false },
      culture.currencyCode,
    );
    monitor(
      ActionNames.PRICES_SELECTED,
      EventDetails.HOTELS_DETAILS_PRICES_SELECTED,
      { trafficSource, impressionId, isDbook, rateSelectFrom: 'PopularRates', isLowest: false },
      'PopularRateCard',
    );
  },

  // isDbook can be a constant because PopularRates calls this only for a rate with a deeplink,
  // after sending the traveller out. isCoupon is about this one rate, while hasCoupon is read from
  // the state.
  leftForPartner: ({ hasCoupon, openedFromHotelsDayView }: RootState, rate: RateItem) =>
    log('Stickynav_PopularRate_Tapped', {
      partnerId: rate.partnerId,
      rawPrice: rate.rawPrice,
      isDbook: false,
      isCoupon: Boolean(rate.coupon),
      hasCoupon,
      openedFromHotelsDayView,
    }),
});

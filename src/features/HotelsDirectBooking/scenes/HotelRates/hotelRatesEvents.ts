/*
 * Reports presses on offers to analytics, reading the traffic source and impression from the state
 * it is handed. chooseOtaRate calls ratePressed for every offer and then leftForPartner for those
 * with a deeplink, so a partner's offer is reported by both.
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
import { isHotelDbook, selectCheapestDBookPartnerId } from '@/store/selectors/prices';
import { comparedOffer } from '../../components/rates/comparedPrice';

/** The reports count these presses among those of the details page. */
const { log, monitor } = reporterOf(hotelDetailsPageKey);

/** What the traveller does with the offers of all providers. */
export const hotelRatesEvents = harmless({
  // The discount becomes a plain yes or no: a missing discount or one of 0 counts as no.
  ratePressed: (state: RootState, rate: RateItem) => {
    const { trafficSource, impressionId } = state.queryParameters;
    HotelPricesActionEvents.logPriceSelected(
      trafficSource,
      impressionId,
      {
        ...comparedOffer(state, rate),
        clickArea: 'rate_card_in_modal',
        isCugAreaAvailable: Boolean(rate.cugRate?.discount),
      },
      culture.currencyCode,
    );
  },

  leftForPartner: (state: RootState, { partnerId }: RateItem, index: number) => {
    const { trafficSource, impressionId } = state.queryParameters;
    // Judged by place and not by comparing prices: row 0 is the lowest, row 1 is not. A change to
    // the list's order would change what this reports.
    const isLowest = index === 0;
    HotelsActionEvents.logAvailRateSelected(trafficSource, impressionId, false);
    HotelsActionEvents.logPriceSelected(trafficSource, impressionId, false, isLowest);
    // isDbook is fixed to false because a partner's offer was chosen.
    monitor(
      ActionNames.PRICES_SELECTED,
      EventDetails.HOTELS_DETAILS_PRICES_SELECTED,
      { trafficSource, impressionId, isDbook: false, rateSelectFrom: 'AllRates', isLowest },
      'OtaRateTile',
    );
    // Here isDbook is about the hotel and is read from the state, so it can be true although the
    // chosen offer belongs to a partner.
    log('GoToSites_Tapped', {
      isDbook: isHotelDbook(state),
      dbookPartner: selectCheapestDBookPartnerId(state),
      bucket: true,
      partnerId,
    });
  },
});

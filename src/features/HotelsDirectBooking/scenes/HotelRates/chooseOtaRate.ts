import { popPage } from '@/app/navigation';
import { goToSite } from '@/store/actions/common';
import type { RateItem } from '@/store/model/prices';
import type { AppThunk } from '@/store/types';
import { scrollHotelDetails } from '../../components/subPage/scrollHotelDetails';
import { hotelRatesEvents } from './hotelRatesEvents';

/**
 * A partner's offer leaves for its site, which the pressed link opens by itself. Any other is booked in the app: back
 * to the rooms on the details page.
 */
export const chooseOtaRate =
  (rate: RateItem, index: number, HDScrollPosition: number): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    hotelRatesEvents.ratePressed(state, rate);
    if (rate.deeplink) {
      hotelRatesEvents.leftForPartner(state, rate, index);
      dispatch(goToSite(rate.partnerName, rate));
      return;
    }
    popPage();
    scrollHotelDetails(state.hotelStatic, 'availableDeals', HDScrollPosition);
  };

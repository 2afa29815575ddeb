import { Alert } from 'react-native';
import { goToCheckout } from '@/app/navigation';
import { createUuid } from '@/platform/uuid';
import { fetchCheckoutInfo } from '@/services/actions/checkout';
import { translate } from '@/shared/translations/translate';
import { chooseRoomRate, storeRedirect } from '@/store/actions/common';
import type { Rate } from '@/store/model/prices';
import { getNewestRate } from '@/store/selectors/rates';
import type { AppThunk } from '@/store/types';
import { roomEvents, type SelectClickArea } from './roomEvents';
import { openDBookWebCheckout } from './webCheckout';

/** Opens the checkout in the app. It finds the chosen rate in the store, and its form there as soon as that has come. */
const openCheckout =
  (rate: Rate): AppThunk =>
  (dispatch, getState) => {
    const { queryParameters, hotelPrices } = getState();
    const { partnerRef, roomRef, rateRef } = rate.href;
    const redirectId = createUuid();
    // The configuration is asked of the chosen rate's partner.
    dispatch(chooseRoomRate(partnerRef, roomRef, rateRef));
    dispatch(storeRedirect({ id: redirectId, redirectDisableInRN: true }));
    dispatch(
      fetchCheckoutInfo(
        {
          ...queryParameters,
          redirectId,
          requestId: hotelPrices.prices.requestId,
          paymentCode: rate.paymentCode ? encodeURIComponent(rate.paymentCode) : null,
        },
        rate.price?.rawTotal,
      ),
    );
    goToCheckout();
  };

const tellThatItIsGone = () =>
  Alert.alert(translate('hdb_rates_unavailable_error_title'), translate('hdb_rates_unavailable_error_text'), [
    { text: translate('hdb_cancellation_close_button') },
  ]);

/**
 * Starts the booking of a rate: every Select button of the rooms ends here. Newer prices may have arrived since the
 * rate was drawn.
 */
export const startDBook =
  (roomTypeId: string, shownRate: Rate, clickArea: SelectClickArea): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const rate = getNewestRate(state, shownRate);
    if (!rate) {
      tellThatItIsGone();
      return;
    }
    roomEvents.rateChosen(state, roomTypeId, rate, clickArea);
    if (state.config.hotelsDBookInWebViewEnabled) openDBookWebCheckout(state, rate);
    else dispatch(openCheckout(rate));
  };

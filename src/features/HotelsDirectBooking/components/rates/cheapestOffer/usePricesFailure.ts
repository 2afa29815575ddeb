import { useEffect, useEffectEvent, useRef } from 'react';
import { popPage } from '@/app/navigation';
import { useAlertInFront } from '@/app/useAlertInFront';
import { translate } from '@/shared/translations/translate';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { loadPrices } from '../loadPrices';
import { hasPrices } from './bestOffer';

/**
 * Tells that the prices haven't come, and offers to ask for them again. When newer ones fail, those on show stay, and
 * once is enough.
 */
export const usePricesFailure = () => {
  const { dispatch, getState } = useAppStore();
  const alertInFront = useAlertInFront();
  const isTold = useRef(false);
  const hasFailed = useAppSelector(state => state.hotelPrices.error);

  const tell = useEffectEvent(() => {
    const canStay = hasPrices(getState());
    if (canStay && isTold.current) return;
    isTold.current = true;
    alertInFront(
      translate('hdb_network_error_title'),
      translate('hdb_network_error_text'),
      canStay
        ? [{ text: translate('hdb_cancellation_close_button') }]
        : [
            { text: translate('hdb_network_error_button'), onPress: popPage },
            { text: translate('hdb_try_again'), onPress: () => dispatch(loadPrices(false)) },
          ],
    );
  });
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
};

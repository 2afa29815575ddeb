import { useEffect, useEffectEvent, useRef } from 'react';
import { popPage } from '@/app/navigation';
import { useAlertInFront } from '@/app/useAlertInFront';
import { translate } from '@/shared/translations/translate';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { hasPrices } from './bestOffer';

/**
 * Tells that the prices haven't come. With none on show there is nothing to stay for; those that are stay, and then
 * once is enough.
 */
export const usePricesFailure = () => {
  const { getState } = useAppStore();
  const alertInFront = useAlertInFront();
  const isTold = useRef(false);
  const hasFailed = useAppSelector(state => state.hotelPrices.error);

  const tell = useEffectEvent(() => {
    const canStay = hasPrices(getState());
    if (canStay && isTold.current) return;
    isTold.current = true;
    alertInFront(translate('hdb_network_error_title'), translate('hdb_network_error_text'), [
      canStay
        ? { text: translate('hdb_cancellation_close_button') }
        : { text: translate('hdb_network_error_button'), onPress: popPage },
    ]);
  });
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
};

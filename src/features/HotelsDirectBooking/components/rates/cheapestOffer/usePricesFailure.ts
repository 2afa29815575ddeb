import { useEffect, useEffectEvent, useRef } from 'react';
import { popPage } from '@/app/navigation';
import { useAlertInFront } from '@/app/useAlertInFront';
import { translate } from '@/shared/translations/translate';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { loadPrices } from '../loadPrices';
import { hasPrices } from './bestOffer';

/**
 * Tells that the prices haven't come. If they are the first, there is nothing to stay for. Whoever has changed the stay
 * can ask for its prices again. When newer ones fail, those on show stay, and once is enough.
 */
export const usePricesFailure = () => {
  const { dispatch, getState } = useAppStore();
  const alertInFront = useAlertInFront();
  const isTold = useRef(false);
  const hadPrices = useRef(false);
  const isPriced = useAppSelector(hasPrices);
  const hasFailed = useAppSelector(state => state.hotelPrices.error);

  useEffect(() => {
    if (isPriced) hadPrices.current = true;
  }, [isPriced]);

  const tell = useEffectEvent(() => {
    const canStay = hasPrices(getState());
    if (canStay && isTold.current) return;
    isTold.current = true;
    const goBack = { text: translate('hdb_network_error_button'), onPress: popPage };
    const tryAgain = { text: translate('hdb_try_again'), onPress: () => dispatch(loadPrices(false)) };
    const waysOn = hadPrices.current ? [goBack, tryAgain] : [goBack];
    alertInFront(
      translate('hdb_network_error_title'),
      translate('hdb_network_error_text'),
      canStay ? [{ text: translate('hdb_cancellation_close_button') }] : waysOn,
    );
  });
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
};

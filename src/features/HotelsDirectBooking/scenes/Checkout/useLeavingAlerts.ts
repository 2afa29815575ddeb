import { compact } from 'es-toolkit/array/compact';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { AlertButton } from 'react-native';
import { popPage } from '@/app/navigation';
import { useAlertInFront } from '@/app/useAlertInFront';
import { PageInFront } from '@/shared/kit/pageInFront';
import { translate } from '@/shared/translations/translate';
import { setBookingInitialError } from '@/store/actions/booking';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { initialUnifiedPayment } from '../../payment/session/initialUnifiedPayment';
import { isConfigurationLoaded } from './checkoutState';

/**
 * Tells why nothing can be booked, and leaves, or tries again where there is a form. Only one alert at a time: the button
 * of a second one would close the hotel's page.
 */
export const useLeavingAlerts = () => {
  const { dispatch, getState } = useAppStore();
  const alert = useAlertInFront();
  const wasTold = useRef(false);
  const leaveWith = useEffectEvent((title: string, text: string, otherWay?: AlertButton | false) => {
    if (wasTold.current) return;
    wasTold.current = true;
    const leave = { text: translate('hdb_network_error_button'), onPress: popPage };
    alert(translate(title), translate(text), compact([leave, otherWay]));
  });

  const hasNoForm = useAppSelector(({ checkoutData }) => checkoutData.error);
  useEffect(() => {
    if (hasNoForm) leaveWith('hdb_network_error_title', 'hdb_network_error_text');
  }, [hasNoForm]);

  const tryAgain = () => {
    wasTold.current = false;
    dispatch(initialUnifiedPayment());
  };
  const tellNoBooking = useEffectEvent(() => {
    dispatch(setBookingInitialError(''));
    // The form may be filled in, and whoever leaves it loses the card.
    const canStay = isConfigurationLoaded(getState());
    const button = { text: translate('hdb_try_again'), onPress: tryAgain };
    leaveWith('hdb_something_went_wrong', 'hdb_working_hard_to_fix', canStay && button);
  });
  const hasNoBooking = useAppSelector(({ booking }) => booking.bookingInitialError !== '');
  // Ignored while the confirmation covers this page: whoever comes back from there gets a new booking.
  const isTold = useContext(PageInFront) && hasNoBooking;
  useEffect(() => {
    if (isTold) tellNoBooking();
  }, [isTold]);
};

import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { popPage } from '@/app/navigation';
import { useAlertInFront } from '@/app/useAlertInFront';
import { PageInFront } from '@/shared/kit/pageInFront';
import { translate } from '@/shared/translations/translate';
import { setBookingInitialError } from '@/store/actions/booking';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Tells why nothing can be booked, and leaves. Once: the button of a second alert would close the hotel's page. */
export const useLeavingAlerts = () => {
  const dispatch = useAppDispatch();
  const alert = useAlertInFront();
  const wasTold = useRef(false);
  const leaveWith = useEffectEvent((title: string, text: string, button: string) => {
    if (wasTold.current) return;
    wasTold.current = true;
    alert(translate(title), translate(text), [{ text: button, onPress: popPage }]);
  });

  const hasNoForm = useAppSelector(({ checkoutData }) => checkoutData.error);
  useEffect(() => {
    if (hasNoForm)
      leaveWith('hdb_network_error_title', 'hdb_network_error_text', translate('hdb_network_error_button'));
  }, [hasNoForm]);

  const hasNoBooking = useAppSelector(({ booking }) => booking.bookingInitialError !== '');
  // Ignored while the confirmation covers this page: whoever comes back from there gets a new booking.
  const isTold = useContext(PageInFront) && hasNoBooking;
  useEffect(() => {
    if (!isTold) return;
    dispatch(setBookingInitialError(''));
    leaveWith('hdb_something_went_wrong', 'hdb_working_hard_to_fix', 'OK');
  }, [isTold, dispatch]);
};

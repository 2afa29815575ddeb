import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Alert } from 'react-native';
import { popPage } from '@/app/navigation';
import { useInFront, useIsInFront } from '@/app/useAlertInFront';
import { translate } from '@/shared/translations/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { type BookingFailure, failureOf } from './bookingOutcomes';
import { chooseAnotherRate, dropRefusedPayment, returnToForm, seeNewPrice } from './leaving';

const tell = (title: string, text: string, button: string, onPress: () => void) =>
  Alert.alert(translate(title), translate(text), [{ text: translate(button), onPress }], {
    cancelable: false,
  });

/**
 * Tells why a booking failed, once, and leads back to where the traveller can go on. It waits until the page is in
 * front: the way back would close the one above. That a cancelled booking doesn't come about is no failure.
 */
export const useFailure = (isCancelled: boolean) => {
  const dispatch = useAppDispatch();
  const failure = useAppSelector(({ booking }) => failureOf(booking.result));
  const isInFront = useIsInFront();
  const isOver = useRef(false);
  const [isLeaving, setIsLeaving] = useState(false);

  const leaveBy = (way: () => AppThunk<unknown>) => () => {
    isOver.current = true;
    setIsLeaving(true);
    dispatch(way());
  };
  const inFront = useInFront();
  const goBackToForm = leaveBy(() => returnToForm(() => inFront(popPage)));

  const deeds: Record<BookingFailure, () => void> = {
    priceChanged: () =>
      tell(
        'hdb_rate_change_error_title',
        'hdb_rate_change_error_text',
        'hdb_okay_show_the_details',
        leaveBy(seeNewPrice),
      ),
    unavailable: () =>
      tell(
        'hdb_rate_unavailable_error_title',
        'hdb_rate_unavailable_error_text',
        'HOTELS_MSG_COMMON_OK',
        leaveBy(chooseAnotherRate),
      ),
    // The form itself says what was wrong with the card.
    cardRefused: () => {
      dispatch(dropRefusedPayment());
      goBackToForm();
    },
    other: () =>
      tell('hdb_something_went_wrong', 'hdb_working_hard_to_fix', 'HOTELS_MSG_COMMON_OK', goBackToForm),
  };
  const handle = useEffectEvent((kind: BookingFailure) => {
    if (isOver.current) return;
    isOver.current = true;
    deeds[kind]();
  });
  useEffect(() => {
    if (failure && isInFront && !isCancelled) handle(failure);
  }, [failure, isInFront, isCancelled]);

  return {
    goBackToForm,
    /** The page is about to go. What it showed no longer holds. */
    isLeaving,
    /** The traveller leaves in another way: nothing is shown any more. */
    beQuiet: () => {
      isOver.current = true;
    },
  };
};

import { useContext, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearBookingErrors } from '../../../payment/booking/bookingErrors';
import { getRefusal } from '../../../payment/refusal';
import type { StepScroll } from './useStepScroll';

/** Follows a refused card. Until the traveller has changed something, booking again would only fail again. */
export const usePaymentFailure = (scroll: StepScroll, codeOfStoredCard: () => View | null | undefined) => {
  const dispatch = useAppDispatch();
  const [fieldNotModifiedOnPaymentError, changeModifiedOnPaymentError] = useState(true);
  const refusal = useAppSelector(getRefusal);
  const wouldFailAgain = refusal !== undefined && fieldNotModifiedOnPaymentError;

  /** The traveller comes back to the end of the step, where the reason can't be seen. */
  const showReason = useSteadyCallback(() => {
    // A form for stored cards has no other field.
    if (refusal?.field) scroll.toField(refusal.field, codeOfStoredCard());
    else scroll.toTop();
  });
  const isRefused = refusal !== undefined;
  const isInFront = useContext(PageInFront);
  const isShown = useRef(false);
  useEffect(() => {
    if (!isRefused) isShown.current = false;
    else if (isInFront && !isShown.current) {
      isShown.current = true;
      showReason();
    }
  }, [isRefused, isInFront, showReason]);

  return {
    wouldFailAgain,
    changeModifiedOnPaymentError,
    noteChange: () => {
      if (refusal?.field) dispatch(clearBookingErrors());
      else if (refusal) changeModifiedOnPaymentError(false);
    },
  };
};

import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearBookingErrors } from '../../../payment/booking/bookingErrors';
import { getRefusal } from '../../../payment/refusal';
import type { StepScroll } from './useStepScroll';

/** Follows a refused card. Until the traveller has changed something, booking again would only fail again. */
export const usePaymentFailure = (scroll: StepScroll) => {
  const dispatch = useAppDispatch();
  const [fieldNotModifiedOnPaymentError, changeModifiedOnPaymentError] = useState(true);
  const refusal = useAppSelector(getRefusal);
  const wouldFailAgain = refusal !== undefined && fieldNotModifiedOnPaymentError;

  /** The traveller comes back to the end of the step, where the reason can't be seen. */
  const showReason = useEffectEvent(() => {
    if (refusal?.field) scroll.toField(refusal.field);
    else scroll.toTop();
  });
  const isToldNow = useContext(PageInFront) && wouldFailAgain;
  useEffect(() => {
    if (isToldNow) showReason();
  }, [isToldNow]);

  return {
    wouldFailAgain,
    changeModifiedOnPaymentError,
    noteChange: () => {
      if (refusal?.field) dispatch(clearBookingErrors());
      else if (refusal) changeModifiedOnPaymentError(false);
    },
  };
};

import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearBookingErrors, wasCardRefused } from '../../../payment/booking/bookingErrors';
import { getPaymentErrorReasonType } from '../../../payment/paymentErrorReason';
import type { StepScroll } from './useStepScroll';

/** Follows a refused card. Until the traveller has changed something, booking again would only fail again. */
export const usePaymentFailure = (scroll: StepScroll) => {
  const dispatch = useAppDispatch();
  const [fieldNotModifiedOnPaymentError, changeModifiedOnPaymentError] = useState(true);
  const hasFailed = useAppSelector(wasCardRefused);
  const { display_option, field = '' } = useAppSelector(getPaymentErrorReasonType);
  const wouldFailAgain = hasFailed && fieldNotModifiedOnPaymentError;

  /** The traveller comes back to the end of the step, where the reason can't be seen. */
  const showReason = useEffectEvent(() => {
    if (display_option === 'INLINE') scroll.toField(field.replace(/^payment\./, ''));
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
      if (!hasFailed) return;
      if (display_option === 'INLINE') dispatch(clearBookingErrors());
      else changeModifiedOnPaymentError(false);
    },
  };
};

/*
 * Takes each opening of the payment step through a fixed order: payment entered, card country
 * checked if a card number is there, then ready reported.
 */
import { useLayoutEffect } from 'react';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { useAppStore } from '@/store/hooks';
import { isCardNumber } from '../../../payment/cards/cardNumberRules';
import { getForm } from '../../../payment/paymentSelectors';
import { enterPayment, reportReady } from '../checkoutSession';

/** Prepares the payment each time that its step opens. */
export const usePaymentOpening = (isPayment: boolean, checkCardCountry: () => Promise<void>) => {
  const { dispatch, getState } = useAppStore();
  const open = useSteadyCallback(async () => {
    dispatch(enterPayment());
    // Read after the dispatch above, so what `enterPayment` changes in the form counts.
    if (isCardNumber(getForm(getState()).payment?.cardToken)) await checkCardCountry();
    dispatch(reportReady(true));
  });
  useLayoutEffect(() => {
    if (isPayment) open();
  }, [isPayment, open]);
};

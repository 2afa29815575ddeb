import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '@/app/useAlertInFront';
import { identityManager } from '@/services/identityManager';
import { PageInFront } from '@/shared/kit/pageInFront';
import { setDisablePrecheckFlag } from '@/store/actions/common';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { Traveller } from '@/store/model/cards';
import { enterCheckout, forgetCheckout, serve } from './checkoutSession';

/**
 * Opens the booking with the page and tidies up after it. Knows who books, and whether that is under way: from "Book now"
 * until the form is back, the traveller stays who it was.
 */
export const useCheckoutSession = () => {
  const { dispatch, getState } = useAppStore();
  // A guest, until the host has said who it is.
  const [traveller, setTraveller] = useState<Traveller>();
  const isBooking = useAppSelector(({ disablePrecheck }) => disablePrecheck);

  useEffect(() => {
    dispatch(enterCheckout());
    return () => {
      dispatch(forgetCheckout());
    };
  }, [dispatch]);

  const take = useEffectEvent((found: Traveller) => {
    if (found === traveller || getState().disablePrecheck) return;
    dispatch(serve(found));
    setTraveller(found);
  });
  // Another app can come and go before the page that follows the booking has opened.
  const isPageInFront = useContext(PageInFront);
  useEffect(() => {
    if (isPageInFront) dispatch(setDisablePrecheckFlag(false));
  }, [isPageInFront, dispatch]);

  // Asked again when the page comes back: on another tab or in another app, somebody else may have signed in.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    let isCovered = false;
    identityManager.getTraveller().then(
      found => isCovered || take(found),
      // Unknown isn't signed out.
      () => {},
    );
    return () => {
      isCovered = true;
    };
  }, [isInFront]);

  return { isLoggedIn: typeof traveller === 'string', isBooking };
};

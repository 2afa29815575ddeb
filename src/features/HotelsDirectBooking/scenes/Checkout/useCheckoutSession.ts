import { useContext, useEffect, useState } from 'react';
import { identityManager } from '@/services/identityManager';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useAppDispatch } from '@/store/hooks';
import type { Traveller } from '@/store/model/cards';
import { enterCheckout, forgetCard, forgetCheckout, openBooking } from './checkoutSession';

/** Opens the booking with the page and tidies up after it. Answers whether the traveller is signed in. */
export const useCheckoutSession = () => {
  const dispatch = useAppDispatch();
  const [traveller, setTraveller] = useState<Traveller>();

  useEffect(() => {
    dispatch(enterCheckout());
    return () => {
      dispatch(forgetCheckout());
    };
  }, [dispatch]);

  // Asked again when the page comes back: on another tab of the host, somebody else may have signed in.
  const isInFront = useContext(PageInFront);
  useEffect(() => {
    if (!isInFront) return;
    let isCovered = false;
    // Behind the confirmation a booking may be under way: only what it still waits for counts there.
    const take = (found: Traveller) =>
      setTraveller(known => (isCovered && known !== undefined ? known : found));
    // Whoever can't be identified isn't signed in.
    identityManager.getTraveller().then(take, () => take(null));
    return () => {
      isCovered = true;
    };
  }, [isInFront]);

  useEffect(() => {
    if (traveller === undefined) return;
    dispatch(openBooking(traveller));
    // Whoever signs in after this traveller mustn't pay with the same card. A guest who signs in goes on typing.
    if (traveller === null) return;
    return () => {
      dispatch(forgetCard());
    };
  }, [traveller, dispatch]);

  return typeof traveller === 'string';
};

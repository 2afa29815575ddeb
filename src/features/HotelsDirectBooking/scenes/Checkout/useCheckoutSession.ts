import { useEffect, useState } from 'react';
import { identityManager } from '@/services/identityManager';
import { useAppDispatch } from '@/store/hooks';
import { enterCheckout, forgetCheckout, openBooking } from './checkoutSession';

/** Opens the booking with the page and tidies up after it. Answers whether the traveller is signed in. */
export const useCheckoutSession = () => {
  const dispatch = useAppDispatch();
  const [isLoggedIn, setIsLoggedIn] = useState(false);
  useEffect(() => {
    let isLeft = false;
    dispatch(enterCheckout());
    // Whoever can't be identified isn't signed in.
    const identified = identityManager.isLoggedIn().catch(() => false);
    identified.then(answer => {
      if (isLeft) return;
      setIsLoggedIn(answer);
      dispatch(openBooking(answer));
    });
    return () => {
      isLeft = true;
      dispatch(forgetCheckout());
    };
  }, [dispatch]);
  return isLoggedIn;
};

import { useContext, useEffect, useRef } from 'react';
import { goToBookingDetailEntry, goToHotelBookingDetail } from '@/app/navigation';
import { identityManager } from '@/services/identityManager';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useAppStore } from '@/store/hooks';
import { confirmationEvents } from './confirmationEvents';

/** Opens the booking's page, unless the traveller has left before the host could say which one it is. */
export const useManageBooking = (bookingId: string) => {
  const store = useAppStore();
  const isInFront = useContext(PageInFront);
  const canOpen = useRef(false);
  const isAsking = useRef(false);

  useEffect(() => {
    canOpen.current = isInFront;
    return () => {
      canOpen.current = false;
    };
  }, [isInFront]);

  return async () => {
    confirmationEvents.manageBookingTapped(store.getState());
    if (isAsking.current) return;
    isAsking.current = true;
    const isLoggedIn = await identityManager.isLoggedIn().catch(() => undefined);
    isAsking.current = false;
    if (!canOpen.current) return;
    if (isLoggedIn) goToHotelBookingDetail({ quorvelBookingId: bookingId });
    // Without an answer either page might be the wrong one.
    if (isLoggedIn === false) goToBookingDetailEntry({ bookingId, bookingType: 'hotel', source: 'mapp' });
  };
};

import { useEffect, useRef, useState } from 'react';
import { bookingCancel, isRefusal } from '@/services/actions/bookingManagement';
import type { CancelBookingRequest } from '@/services/endpoints/bookingManagement';
import { PARTNER_SUPPORT_ADDRESS } from '@/store/constants';
import { useAppStore } from '@/store/hooks';
import { bookingDetailEvents } from '../bookingDetailEvents';

/** "refused" by the partner, or "lost" on the way: then nobody knows whether the booking still stands. */
type CancellationStage = 'none' | 'sending' | 'done' | 'refused' | 'lost';

/** How long the page says that the booking is cancelled, in milliseconds. */
const GOOD_NEWS = 2000;

/**
 * Cancels the booking of the page, once at a time, and tells how far that is. It belongs to the page: the section with
 * the button goes while the cancelled booking loads.
 */
export const useCancellation = (reloadBooking: () => void) => {
  const store = useAppStore();
  const [stage, setStage] = useState<CancellationStage>('none');
  const [supportWebAddress, setSupportWebAddress] = useState(PARTNER_SUPPORT_ADDRESS);
  const isBusy = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const moveTo = (next: CancellationStage) => {
    clearTimeout(timer.current);
    isBusy.current = next === 'sending' || next === 'done';
    setStage(next);
  };

  const cancel = async (request: CancelBookingRequest) => {
    if (isBusy.current) return;
    moveTo('sending');
    bookingDetailEvents.bookingCancelled();
    await store.dispatch(bookingCancel(request));

    const { data, error, errorMessage } = store.getState().bookingCancelInfo;
    if (data.supportWebAddress) setSupportWebAddress(data.supportWebAddress);
    if (error) {
      moveTo(isRefusal(errorMessage) ? 'refused' : 'lost');
      return;
    }
    moveTo('done');
    reloadBooking();
    timer.current = setTimeout(() => moveTo('none'), GOOD_NEWS);
  };

  return { stage, supportWebAddress, cancel, dismiss: () => moveTo('none') };
};

export type Cancellation = ReturnType<typeof useCancellation>;

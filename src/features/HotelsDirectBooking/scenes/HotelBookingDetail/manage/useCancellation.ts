import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ONE_MINUTE } from '@/platform/dates';
import { bookingCancel, getBookingDetailsV2, tellsRefusal } from '@/services/actions/bookingManagement';
import type { CancelBookingRequest } from '@/services/endpoints/bookingManagement';
import { PARTNER_SUPPORT_ADDRESS } from '@/store/constants';
import { useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import type { AppStore } from '@/store/types';
import { isKnownAsCancelled, rememberCancelled } from '../../../payment/booking/cancelledBookings';
import { bookingDetailEvents } from '../bookingDetailEvents';
import { isCancelled } from '../refund/refundState';

interface Outcome {
  /** "refused" by the partner, or "lost" on the way: then nobody knows whether the booking still stands. */
  stage: 'done' | 'refused' | 'lost';
  supportWebAddress?: string;
}

type CancellationStage = 'none' | 'sending' | Outcome['stage'];

/** How long the page says that the booking is cancelled, in milliseconds. */
const GOOD_NEWS = 2000;

/** By booking. They outlive the page: whoever leaves during one and comes back follows it, and can't send a second. */
const underway = new Map<string, Promise<Outcome>>();

/** By booking: when its last cancellation without a reply was given up. That one may go through later. */
const losses = new Map<string, number | 'settled'>();

/**
 * Whether a refusal may come of an earlier cancellation that went through after all: then only the booking itself tells
 * how it stands. What it tells a minute after the loss is certain, so that the next refusal means what it says.
 */
const isRefusalInDoubt = (bookingId: string) => {
  const lostAt = losses.get(bookingId);
  if (lostAt === undefined || lostAt === 'settled') return false;
  if (performance.now() - lostAt >= ONE_MINUTE) losses.set(bookingId, 'settled');
  return true;
};

const stageAfter = (
  { error, errorMessage }: RootState['bookingCancelInfo'],
  bookingId: string,
): Outcome['stage'] => {
  if (!error) rememberCancelled(bookingId);
  // A partner may show a cancelled booking for some seconds, and refuses to cancel it again.
  if (isKnownAsCancelled(bookingId)) return 'done';
  if (tellsRefusal(errorMessage)) return isRefusalInDoubt(bookingId) ? 'lost' : 'refused';
  losses.set(bookingId, performance.now());
  return 'lost';
};

const askPartner = async (store: AppStore, request: CancelBookingRequest): Promise<Outcome> => {
  const { quorvelBookingId } = request;
  await store.dispatch(bookingCancel(request));
  const { bookingCancelInfo } = store.getState();
  let stage = stageAfter(bookingCancelInfo, quorvelBookingId);
  if (stage === 'refused') {
    // Perhaps there was nothing left to cancel: it may have been done on another device.
    await store.dispatch(getBookingDetailsV2(request, true));
    if (isCancelled(store.getState().bookingDetailV2.data, losses.has(quorvelBookingId))) stage = 'done';
  }
  underway.delete(quorvelBookingId);
  return { stage, supportWebAddress: bookingCancelInfo.data.supportWebAddress };
};

/**
 * Cancels the booking of the page, once at a time, and tells how far that is, from the question on. It belongs to the
 * page: the section with the button goes while the booking loads.
 */
export const useCancellation = (quorvelBookingId: string, reloadBooking: () => void) => {
  const store = useAppStore();
  const [isAsking, setIsAsking] = useState(false);
  const [stage, setStage] = useState<CancellationStage>('none');
  const [supportWebAddress, setSupportWebAddress] = useState(PARTNER_SUPPORT_ADDRESS);
  const isBusy = useRef(false);
  const isGone = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const moveTo = (next: CancellationStage) => {
    clearTimeout(timer.current);
    isBusy.current = next === 'sending' || next === 'done';
    setStage(next);
  };

  const follow = async (cancellation: Promise<Outcome>) => {
    moveTo('sending');
    const outcome = await cancellation;
    if (isGone.current) return;
    if (outcome.supportWebAddress) setSupportWebAddress(outcome.supportWebAddress);
    moveTo(outcome.stage);
    if (outcome.stage !== 'done') return;
    reloadBooking();
    timer.current = setTimeout(() => moveTo('none'), GOOD_NEWS);
  };

  const followEarlierOne = useEffectEvent(() => {
    const cancellation = underway.get(quorvelBookingId);
    if (cancellation) follow(cancellation);
  });
  useEffect(() => {
    isGone.current = false;
    followEarlierOne();
    return () => {
      isGone.current = true;
      clearTimeout(timer.current);
    };
  }, []);

  const cancel = (request: CancelBookingRequest) => {
    setIsAsking(false);
    if (isBusy.current) return;
    bookingDetailEvents.bookingCancelled();
    const cancellation = underway.get(quorvelBookingId) ?? askPartner(store, request);
    underway.set(quorvelBookingId, cancellation);
    follow(cancellation);
  };

  return {
    isAsking,
    setIsAsking,
    stage,
    wasReplyLost: losses.has(quorvelBookingId),
    supportWebAddress,
    reloadBooking,
    cancel,
    dismiss: () => moveTo('none'),
  };
};

export type Cancellation = ReturnType<typeof useCancellation>;

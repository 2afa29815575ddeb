import { BookingStatus } from '@/store/constants';
import type { BookingDetails, RefundDetails, RefundStep } from '@/store/model/bookingDetails';

export interface RefundState {
  isSuccessful: boolean;
  /** How far it is, in the back end's words. */
  text?: string;
  hasSteps: boolean;
}

/** Whatever its name says, this status is shown as a refund that has arrived. */
const FAILED_REFUND = 'FAILED_REFUND';

/** What the page says of the refund; nothing while there is none. */
export const refundStateOf = (
  bookingStatus: string | undefined,
  { refundSteps = [] }: RefundDetails,
): RefundState | undefined => {
  const [firstStep] = refundSteps;
  if (!firstStep) return undefined;
  if (bookingStatus === FAILED_REFUND) return { isSuccessful: true, hasSteps: false };
  if (refundSteps.some(({ refundSuccess }) => refundSuccess)) return { isSuccessful: true, hasSteps: true };
  const latest = refundSteps.findLast(({ stepStatus }) => stepStatus === 'finished') ?? firstStep;
  return { isSuccessful: false, text: latest.refundStatus, hasSteps: true };
};

/**
 * A refund shows it, too; but nothing comes back where nothing was paid, and a part may have come back of a booking
 * that still stands. `wasReplyLost`: to its cancellation, after which some partners go on calling it confirmed.
 */
export const isCancelled = (
  { statusInfo: { status }, cancellationInfo }: BookingDetails,
  wasReplyLost: boolean,
): boolean => {
  const { cancelPolicy, refundDetails } = cancellationInfo;
  if (status === 'CANCELLED') return true;
  if (status === BookingStatus.STATUS_CONFIRMED && !wasReplyLost) return false;
  return !cancelPolicy?.cancelPossible && Boolean(refundDetails?.refundSteps?.length);
};

export const hasStarted = ({ stepStatus }: RefundStep) => stepStatus !== 'not_started';

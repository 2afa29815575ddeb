import { BookingStatus } from '@/store/constants';
import type { BookingResult } from '@/store/slices/booking';
import { PAYMENT_FAILURE } from '../../payment/booking/bookingErrors';

const { STATUS_PENDING, STATUS_CONFIRMED, STATUS_ACCEPTED, STATUS_UNCONFIRMED } = BookingStatus;
const { STATUS_INVALID, STATUS_FAILED, STATUS_PRICE_CHANGE, STATUS_3DSECURE } = BookingStatus;

type ConfirmationView =
  'pending' | 'confirmed' | 'accepted' | 'unconfirmed' | 'cancelled' | 'challenge' | 'bookedWith' | 'error';

/**
 * What the traveller sees of a booking. `hasWaited`: the wait has ended, with or without a result. `isCancelled`: by the
 * traveller, whatever the partner still answers to the booking.
 */
export const viewOf = (
  { status, paymentAuthChallenge }: BookingResult,
  hasWaited: boolean,
  isCancelled = false,
): ConfirmationView => {
  if (isCancelled) return 'cancelled';
  // Some replies leave it empty.
  switch (status || undefined) {
    case STATUS_CONFIRMED:
      return hasWaited ? 'confirmed' : 'pending';
    case STATUS_ACCEPTED:
      return hasWaited ? 'accepted' : 'pending';
    case undefined:
    case STATUS_PENDING:
      // Still on its way after all that time: whoever books again now might pay twice.
      return hasWaited ? 'unconfirmed' : 'pending';
    case STATUS_UNCONFIRMED:
      return 'unconfirmed';
    case STATUS_3DSECURE:
      return paymentAuthChallenge ? 'challenge' : 'error';
    case STATUS_PRICE_CHANGE:
    case STATUS_INVALID:
    case STATUS_FAILED:
      return 'bookedWith';
    default:
      return 'error';
  }
};

export type BookingFailure = 'priceChanged' | 'unavailable' | 'cardRefused' | 'other';

/** Why the traveller has to go back. */
export const failureOf = ({ status, error }: BookingResult): BookingFailure | undefined => {
  if (status === STATUS_PRICE_CHANGE) return 'priceChanged';
  if (status !== STATUS_INVALID && status !== STATUS_FAILED) return undefined;
  if (error === (status === STATUS_INVALID ? 'UNAVAILABLE' : 'PARTNER_MISCONFIGURATION'))
    return 'unavailable';
  return error === PAYMENT_FAILURE ? 'cardRefused' : 'other';
};

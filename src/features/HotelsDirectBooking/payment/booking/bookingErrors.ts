import { updateBooking } from '@/store/actions/booking';
import { BookingStatus } from '@/store/constants';
import type { RootState } from '@/store/rootReducer';

// What `booking.result.error` says, where somebody reads it.

/** The card was refused: what was typed stays for another try. */
export const PAYMENT_FAILURE = 'PAYMENT_FAILURE';
export const PRICE_INCREASED = 'PRICE_INCREASED';
export const PRICE_DECREASED = 'PRICE_DECREASED';
export const FRAUD_DETECTION_TOKEN_FAILURE = 'FRAUD_DETECTION_TOKEN_FAILURE';

/** As `errorReason`: the card was refused and nobody said why. No partner's configuration knows the word. */
export const PAYMENT_REJECTED = 'PAYMENT_REJECTED';

/** As a failure's message: the traveller said no to the bank's question. */
export const BANK_CHECK_CANCELLED = 'BANK_CHECK_CANCELLED';

/** Whether the last payment failed at its card. */
export const wasCardRefused = ({ booking }: Pick<RootState, 'booking'>) =>
  booking.result.error === PAYMENT_FAILURE;

export const initBooking = () => updateBooking({ status: BookingStatus.STATUS_PENDING });

/** The reason stays: the form goes on showing what was wrong with the field. */
export const clearBookingErrors = () => updateBooking({ error: null });

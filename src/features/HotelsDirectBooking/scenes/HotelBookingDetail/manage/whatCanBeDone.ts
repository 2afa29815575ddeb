import { addMinutes, now, readUtcDay } from '@/platform/dates';
import type { BookingDetails } from '@/store/model/bookingDetails';

type Booking = Pick<BookingDetails, 'bookingInfo' | 'cancellationInfo'>;

const DAY = 24 * 60;

/** The partner takes cancellations and sends e-mails, or does neither. */
export const canBeManaged = ({ bookingInfo, cancellationInfo }: Booking) =>
  Boolean(cancellationInfo.cancelPolicy?.cancelPossible && bookingInfo.isSendEmail);

/** Whoever leaves the hotel within a day has no more use for what is shown there. */
export const canSendDetails = ({ bookingInfo }: Pick<Booking, 'bookingInfo'>) => {
  const leavingDay = readUtcDay(bookingInfo.checkOut);
  return leavingDay !== undefined && leavingDay > addMinutes(now(), DAY);
};

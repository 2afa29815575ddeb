/*
 * Connects the booking page to the store: it loads the booking on entry, looks at it again when
 * the app returns to the front, and records a booking that proves to be cancelled. The
 * cancellation hook gets the same load function, so it can refresh the booking too.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { nameInCrashReports } from '@/app/crashReport';
import { useIsInFront } from '@/app/useAlertInFront';
import { requestCulture } from '@/platform/culture';
import { getBookingDetailsV2 } from '@/services/actions/bookingManagement';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { rememberCancelled } from '../../payment/booking/cancelledBookings';
import { BookingDetailPage } from './BookingDetailPage';
import { bookingDetailEvents } from './bookingDetailEvents';
import { useCancellation } from './manage/useCancellation';
import { isCancelled } from './refund/refundState';

type HotelBookingDetailContainerProps = { quorvelBookingId: string };

export const HotelBookingDetailContainer = ({ quorvelBookingId }: HotelBookingDetailContainerProps) => {
  const dispatch = useAppDispatch();
  const { data, finishedLoading, error } = useAppSelector(state => state.bookingDetailV2);
  // Built once and kept for the life of the component, so loads and reports name the booking with
  // the same object.
  const [request] = useState(() => ({ quorvelBookingId, ...requestCulture }));
  const load = () => dispatch(getBookingDetailsV2(request));
  const cancellation = useCancellation(quorvelBookingId, load);

  const enter = useEffectEvent(() => {
    bookingDetailEvents.pageLoaded();
    load();
    bookingDetailEvents.entered(request);
  });
  useEffect(() => enter(), []);

  // Meanwhile it may have been cancelled on another device.
  const isInFront = useIsInFront();
  // Skipped while a load is running or after one that failed. The second argument makes this a
  // quiet look: the booking stays on the page until the reply is there.
  const lookAgain = useEffectEvent(() => {
    if (finishedLoading && !error) dispatch(getBookingDetailsV2(request, true));
  });
  useEffect(() => {
    if (isInFront) lookAgain();
  }, [isInFront]);

  // After a cancellation whose reply was lost, only the booking itself shows that it went through.
  const isOver = isCancelled(data, cancellation.wasReplyLost);
  useEffect(() => {
    if (isOver) rememberCancelled(quorvelBookingId);
  }, [isOver, quorvelBookingId]);

  return (
    <BookingDetailPage
      booking={data}
      request={request}
      isLoading={!finishedLoading}
      hasFailed={error}
      cancellation={cancellation}
      onRetry={() => {
        // Ends the "lost" stage, which would otherwise hide the booking however well the load
        // goes.
        cancellation.dismiss();
        load();
      }}
    />
  );
};
nameInCrashReports('HotelBookingDetail', HotelBookingDetailContainer);

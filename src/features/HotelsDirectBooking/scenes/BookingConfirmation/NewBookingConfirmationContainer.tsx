/*
 * Reads the booking's result from the store and shows the one view that fits it. viewOf picks that
 * view from the result, a cancellation and hasWaited, which PendingView sets through onWaitEnd;
 * until then a confirmed or accepted booking still shows the wait. The bank's question takes the
 * whole page, while the other views are drawn by content inside the scrolling container.
 * useFailure can override the choice while the traveller is being led back to the form.
 */
import { useEffect, useState } from 'react';
import { popToHotelDetails } from '@/app/navigation';
import { useBackButton } from '@/shared/kit/pageInFront';
import { useAppSelector } from '@/store/hooks';
import { isBooked } from '@/store/slices/booking';
import { useIsCancelled } from '../../payment/booking/cancelledBookings';
import { BeingBookedWithView } from './BeingBookedWithView';
import { viewOf } from './bookingOutcomes';
import { ConfirmationPage, ConfirmationResultContainer } from './ConfirmationPage';
import { BankChallenge } from './challenge/BankChallenge';
import { createUnseenTime } from './challenge/unseenTime';
import { confirmationEvents } from './confirmationEvents';
import { PendingView } from './pending/PendingView';
import { GeneralErrorView } from './result/GeneralErrorView';
import { ResultView } from './result/ResultView';
import { useBookedRate } from './useBookedRate';
import { useFailure } from './useFailure';
import { useManageBooking } from './useManageBooking';

/** Follows a booking from the press on "Book" to its end. */
export const NewBookingConfirmationContainer = () => {
  const booking = useAppSelector(state => state.booking.result);
  const bookingId = useAppSelector(state => state.bookingIdResponse.data.id);
  // From the booking's page, the way back leads here.
  const isCancelled = useIsCancelled(bookingId);
  const isPreparing = useAppSelector(state => state.booking.isPreparing);
  const rate = useBookedRate();
  // Not set back to false here, so a late result shows at once: PENDING after the wait gives
  // 'unconfirmed', and a CONFIRMED that follows gives 'confirmed' without a second wait.
  const [hasWaited, setHasWaited] = useState(false);
  // Held here because BankChallenge unmounts whenever the view changes: two checks with a wait
  // between them still share one allowance.
  const [unseenTime] = useState(createUnseenTime);
  const { goBackToForm, isLeaving, beQuiet } = useFailure(isCancelled);
  const manageBooking = useManageBooking(bookingId);

  // The page is left by what stands on it: a press on the phone's button would drop a booking that goes on.
  useBackButton(() => true);
  useEffect(() => confirmationEvents.opened(), []);

  const close = () => {
    beQuiet();
    popToHotelDetails();
  };
  const bookAnotherRoom = () => {
    confirmationEvents.bookAnotherRoomTapped();
    close();
  };

  const { paymentAuthChallenge } = booking;
  // isLeaving comes first, so even a cancelled booking shows 'bookedWith' while it is set.
  const view = isLeaving ? 'bookedWith' : viewOf(booking, hasWaited, isCancelled);

  const content = () => {
    switch (view) {
      case 'pending':
        return (
          <PendingView
            rate={rate}
            isPreparing={isPreparing}
            hasResult={isBooked(booking)}
            has3DSecure={paymentAuthChallenge !== undefined}
            onWaitEnd={() => setHasWaited(true)}
          />
        );
      case 'confirmed':
      case 'accepted':
      case 'unconfirmed':
      case 'cancelled':
        return (
          <ResultView
            status={view}
            rate={rate}
            goToHotelBookingDetail={manageBooking}
            backToRoomRateSelection={bookAnotherRoom}
            onClose={close}
          />
        );
      case 'error':
        return <GeneralErrorView partnerName={rate?.partner?.name ?? ''} onClose={close} />;
      // Serves 'bookedWith'. 'challenge' does not come this far, as viewOf returns it only when
      // paymentAuthChallenge is there.
      default:
        return <BeingBookedWithView rate={rate} />;
    }
  };

  // The key remounts the container when the view changes, so the next view starts at the top and
  // flashes its scroll indicators again.
  return (
    <ConfirmationPage>
      {view === 'challenge' && paymentAuthChallenge ? (
        // Not in a list: the bank's page fills the screen and scrolls by itself.
        <BankChallenge
          challenge={paymentAuthChallenge}
          rate={rate}
          unseenTime={unseenTime}
          onCancel={goBackToForm}
        />
      ) : (
        <ConfirmationResultContainer key={view}>{content()}</ConfirmationResultContainer>
      )}
    </ConfirmationPage>
  );
};

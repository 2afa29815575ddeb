import { useState } from 'react';
import { fetchRefundStatus } from '@/services/actions/bookingManagement';
import type { BookingDetailsRequest } from '@/services/endpoints/bookingManagement';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { BookingDetails } from '@/store/model/bookingDetails';
import { bookingDetailEvents } from '../bookingDetailEvents';
import { RefundPanel } from './RefundPanel';
import { RefundStatusModal } from './RefundStatusModal';
import { refundStateOf } from './refundState';

type RefundSectionProps = { booking: BookingDetails; request: BookingDetailsRequest };

/** How a cancelled booking's refund stands, and the way to its steps. */
export const RefundSection = ({ booking, request }: RefundSectionProps) => {
  const { statusInfo, cancellationInfo, bookingInfo, partnerInfo } = booking;
  const dispatch = useAppDispatch();
  const { results, finishedLoading, error } = useAppSelector(state => state.refundStatus);
  const [isOpen, setIsOpen] = useState(false);

  const fetchStatus = () =>
    dispatch(
      fetchRefundStatus({
        ...request,
        bookingReference: bookingInfo.reference ?? '',
        websiteId: partnerInfo.partnerId ?? '',
      }),
    );
  const toggle = (isShow: boolean) => {
    // A second press before the panel covers the link.
    if (isShow === isOpen) return;
    // Asked before anything is drawn: the steps of the last time would be seen for a moment.
    if (isShow) fetchStatus();
    setIsOpen(isShow);
    bookingDetailEvents.refundToggled();
  };

  // A failed request leaves no steps, and its endpoint may have none yet. Those that came with the booking still hold.
  const refund = results.refundSteps?.length ? results : (cancellationInfo.refundDetails ?? {});
  const state = refundStateOf(statusInfo.status, refund);
  if (!state) return null;
  // Without a currency of its own it would show in the traveller's.
  const refundAmount = refund.refundAmount && {
    ...refund.refundAmount,
    currency: refund.refundAmount.currency || bookingInfo.currency,
  };
  return (
    <>
      <RefundPanel {...state} onSeeSteps={() => toggle(true)} />
      <RefundStatusModal
        isVisible={isOpen}
        isLoading={!finishedLoading}
        hasFailed={error}
        refund={{ ...refund, refundAmount }}
        onClose={() => toggle(false)}
        onRetry={fetchStatus}
      />
    </>
  );
};

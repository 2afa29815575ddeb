/*
 * Reports the course of a bank check to two places: monitoring, through `tell` and `tellFailure`,
 * and the booking redirect event, through `tellResult`. A check calls `started` first, `stepDone`
 * after each step it completes, then `verified` or `brokenOff` if it gets that far, and `ended`
 * last. Steps go to monitoring only; the start and the outcome go to the redirect event.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { ThreeDSBookingRedirectStatusEnum } from '@/analytics/events/valueTables';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import { type Journey, monitorPayment } from '../monitorPayment';

/** The steps of the check, by the names that both reports know. */
export type BankCheckStep =
  | 'SC_3DS_FLOW_START'
  | 'SC_3DS_PRE_AUTH'
  | 'SC_3DS_TOKEN_TO_NONCE'
  | 'SC_3DS_PERFORM_VERIFICATION'
  | 'SC_3DS_CONTINUE_VERIFICATION'
  | 'SC_3DS_STORE_TOKEN';

type CheckedBooking = Journey & { bookingId: string; partnerId: string | undefined };

const { tell, tellFailure } = monitorPayment(null);

const tellResult = (
  { trafficSource, impressionId, partnerId, bookingId }: CheckedBooking,
  status: keyof typeof ThreeDSBookingRedirectStatusEnum,
  step: BankCheckStep,
  country = '',
) =>
  HotelsActionEvents.logSCThreeDSBookingRedirect(
    trafficSource,
    impressionId,
    ThreeDSBookingRedirectStatusEnum[status],
    partnerId,
    bookingId,
    country,
    EventDetails[step],
  );

export const bankCheckEvents = harmless({
  started: (booking: CheckedBooking, hasToken: boolean, countryOfIssuance: string | undefined) => {
    tell(ActionNames.SC_3DS_ACTION, EventDetails.SC_3DS_FLOW_START, {
      ...booking,
      hasToken,
      countryOfIssuance,
    });
    tellResult(booking, 'START', 'SC_3DS_FLOW_START');
  },

  stepDone: (booking: CheckedBooking, step: BankCheckStep, more: EventRecord = {}) =>
    tell(ActionNames.SC_3DS_ACTION, EventDetails[step], { ...booking, ...more }),

  // FAILED means that the check ran to its end without a confirmation. A check that broke off is
  // an ERROR instead. The step is fixed, because the outcome is told only once the result is
  // saved.
  verified: (booking: CheckedBooking, isSuccess: boolean, countryOfIssuance: string) =>
    tellResult(booking, isSuccess ? 'SUCCESS' : 'FAILED', 'SC_3DS_STORE_TOKEN', countryOfIssuance),

  // Monitoring gets the failure itself but not the step; the redirect event names the step but not
  // the failure.
  brokenOff: (booking: CheckedBooking, step: BankCheckStep, failure: unknown) => {
    tellFailure(ActionNames.SC_3DS_ACTION, EventDetails.SC_3DS_FLOW_ERROR, failure, booking);
    tellResult(booking, 'ERROR', step);
  },

  ended: (booking: CheckedBooking) => tell(ActionNames.SC_3DS_ACTION, EventDetails.SC_3DS_FLOW_END, booking),
});

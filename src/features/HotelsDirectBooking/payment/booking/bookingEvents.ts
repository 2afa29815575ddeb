/*
 * Reports what happens to a booking attempt, from the press of the button to its outcome or
 * failure. Several steps go out twice, as an analytics event with arguments by position and as a
 * monitoring record with named fields; others go to just one of the two. Nothing here changes the
 * store. Most reports are built from a state that the caller passes in, so they describe the
 * attempt even if the store has moved on since.
 */
import { BraintreeTokenizationErrorEvents } from '@/analytics/events/BraintreeTokenizationErrorEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { ThreeDSBookingRedirectStatusEnum } from '@/analytics/events/valueTables';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { describeFailure } from '@/platform/describeFailure';
import type { BookingReply } from '@/services/endpoints/booking';
import type { RootState } from '@/store/rootReducer';
import {
  getChosenRate,
  getRawTotalWithTaxesUsingExperiment,
  selectDBookPartnerId,
} from '@/store/selectors/rates';
import { getSearchId } from '@/store/slices/searchId';
import type { Services } from '@/store/types';
import { getCardType } from '../cards/getCardType';
import { type Journey, journeyOf, monitorPayment } from '../monitorPayment';
import { getForm } from '../paymentSelectors';

const { tell, tellFailure } = monitorPayment('booking');

/** A challenge's address may prove who the traveller is: only where it leads is reported. */
const withoutQuery = (address: string | undefined) => address?.split(/[?#]/)[0];

/**
 * The form's own code comes first; an empty or missing one falls back to the type found from
 * `cardToken`. A form without a payment is read as an empty one.
 */
const cardTypeOf = (state: RootState) => {
  const { cardTypeCode, cardToken } = getForm(state).payment ?? {};
  return cardTypeCode || getCardType(cardToken);
};

/** The states are those of the moment when the attempt began. */
export const bookingEvents = harmless({
  storedCardPays: ({ trafficSource, impressionId }: Journey) => {
    HotelsActionEvents.logCreditCardBookingClick(trafficSource, impressionId);
    tell(ActionNames.BUTTON_CLICKED, EventDetails.CHECKOUT_CREDIT_CARD_BOOKING_CLICKED, {
      trafficSource,
      impressionId,
    });
  },

  // One failure goes to three places: the first two get its message only, monitoring gets the
  // failure itself with the journey. The background logger is handed in by the caller.
  cardNotTokenised: (
    logBackgroundEvent: Services['logBackgroundEvent'],
    { trafficSource, impressionId }: Journey,
    failure: unknown,
  ) => {
    const { message } = describeFailure(failure);
    logBackgroundEvent('BraintreeTokenizationError', { message });
    BraintreeTokenizationErrorEvents.logBraintreeTokenizationError(message);
    tellFailure(ActionNames.BRAINTREE_TOKENIZATION, EventDetails.BRAINTREE_TOKENIZATION_ERROR, failure, {
      trafficSource,
      impressionId,
    });
  },

  /** Booked, or not for a new price. */
  bookingPerformed: (state: RootState, { bookingId, status }: BookingReply, newPrice?: number) => {
    const { trafficSource, impressionId } = journeyOf(state);
    const { hotelId = '', currency } = state.queryParameters;
    const rate = getChosenRate(state);
    const rateRef = rate?.href.rateRef;
    const partnerId = selectDBookPartnerId(state);
    const searchId = getSearchId(state);
    // The total as the passed state has it, so it remains the old price even when the reply
    // brought a new one.
    const originalPrice = getRawTotalWithTaxesUsingExperiment(state);
    // The arguments count by position, so their order must match the event's. There is one place
    // for the price: if 300 became 320, this event gets 320, while the record below keeps both.
    // Without a `cugDeal` the discount is reported as 0.
    HotelsActionEvents.logBookingPerformed(
      bookingId,
      status,
      partnerId,
      hotelId,
      searchId,
      rateRef,
      newPrice ?? originalPrice,
      trafficSource,
      impressionId,
      currency,
      state.redirect.id,
      rate?.cugDeal?.discountPercentage ?? 0,
      rate?.cugDeal?.type,
    );
    // `newPrice` is added only when there is one, so that the record has no such key otherwise.
    // The test is against undefined, which lets a price of 0 through.
    tell(ActionNames.BOOKING_PERFORMED, EventDetails.CHECKOUT_BOOKING_PERFORMED, {
      bookingId,
      bookingStatus: status,
      partnerId,
      hotelId,
      searchId,
      rateRef,
      originalPrice,
      ...(newPrice !== undefined && { newPrice }),
      trafficSource,
      impressionId,
      currency,
    });
  },

  // The start of the bank's check; `answerForwarded` reports its end under the same action name.
  // The booking's id is taken from the reply, as the passed state may not hold it yet.
  challenged: (state: RootState, { bookingId, paymentAuthChallenge }: BookingReply) => {
    const { trafficSource, impressionId } = journeyOf(state);
    const partnerId = selectDBookPartnerId(state);
    // A reply without a challenge is reported with an empty type, since the analytics event takes
    // it by position.
    const challengeType = paymentAuthChallenge?.type ?? '';
    HotelsActionEvents.logThreeDSBookingRedirect(
      trafficSource,
      impressionId,
      ThreeDSBookingRedirectStatusEnum.START,
      partnerId,
      bookingId,
      challengeType,
    );
    tell(ActionNames.THREEDS_BOOKING_REDIRECT, EventDetails.THREEDS_FLOW_START, {
      trafficSource,
      impressionId,
      bookingId,
      partnerId,
      challengeType,
      challengeUrl: withoutQuery(paymentAuthChallenge?.url),
      cardType: cardTypeOf(state),
    });
  },

  // There is no reply at hand here, so the id comes from the booking result in the state, which
  // must have been stored before. Partner and challenge type are the caller's, and should equal
  // those of the start for the two reports to match.
  answerForwarded: (state: RootState, partnerId: string | undefined, challengeType: string) => {
    const { trafficSource, impressionId } = journeyOf(state);
    const { bookingId } = state.booking.result;
    tell(ActionNames.THREEDS_BOOKING_REDIRECT, EventDetails.THREEDS_FLOW_END, {
      bookingId,
      trafficSource,
      impressionId,
      partnerId,
      challengeType,
    });
    HotelsActionEvents.logThreeDSBookingRedirect(
      trafficSource,
      impressionId,
      ThreeDSBookingRedirectStatusEnum.SUCCESS,
      partnerId,
      bookingId,
      challengeType,
    );
  },

  // Goes to monitoring only, under the action name of the bank's check; the event detail tells it
  // apart from that check's start and end.
  notBooked: (state: RootState, { bookingId, status, error, errorReason }: BookingReply) =>
    tell(ActionNames.THREEDS_BOOKING_REDIRECT, EventDetails.THREEDS_UNEXPRCT_STATUS, {
      bookingId,
      bookingStatus: status,
      partnerId: selectDBookPartnerId(state),
      ...journeyOf(state),
      error,
      errorReason,
    }),

  // Goes to analytics only. The HTTP status may be undefined and is passed on as it is.
  cardRefused: (state: RootState, httpStatus: number | undefined) => {
    const { trafficSource, impressionId } = journeyOf(state);
    HotelsActionEvents.logHotelsCheckoutErrorRetryEvents(trafficSource, impressionId, httpStatus);
  },

  // An attempt can fail before any reply, so the id is the one issued for the booking beforehand,
  // and may be empty. `statusCode` is read from the failure, whereas `status` is the caller's own
  // word for the outcome.
  attemptFailed: (state: RootState, failure: unknown, status: string) =>
    tellFailure(ActionNames.RESPONSE_HANDLER, EventDetails.BOOKING_ERROR_HANDLER, failure, {
      bookingId: state.bookingIdResponse.data.id,
      statusCode: describeFailure(failure).status,
      status,
      ...journeyOf(state),
    }),
});

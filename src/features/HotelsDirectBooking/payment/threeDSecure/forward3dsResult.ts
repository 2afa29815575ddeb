import { requestCulture } from '@/platform/culture';
import { updateBooking } from '@/store/actions/booking';
import { BookingStatus } from '@/store/constants';
import type { RootState } from '@/store/rootReducer';
import { getSearchId } from '@/store/slices/searchId';
import { getUserIp } from '@/store/slices/userIp';
import type { AppThunk } from '@/store/types';
import { attemptBooking } from '../booking/attemptBooking';
import { bookingEvents } from '../booking/bookingEvents';
import { dropPaymentForm } from '../booking/dropPaymentForm';
import { isTestBooking } from '../isTestBooking';
import { journeyOf } from '../monitorPayment';
import type { ThreeDsModel } from '../paymentSelectors';

/** What the bank's page answered, for the partner. */
interface ThreeDsResult extends ThreeDsModel {
  urlParams: Record<string, unknown>;
  body: Record<string, unknown>;
  bodyContentType: string;
}

const { market, locale, currency } = requestCulture;

/** Testers end a challenge by themselves. Any web page could send the same: it counts for test bookings only. */
const isTestersAnswer = ({ body, urlParams }: ThreeDsResult, { config }: RootState) =>
  isTestBooking(config) && Boolean(body?.test && urlParams?.test);

/**
 * Hands the bank's answer on, then follows the booking until its end. A challenge has one answer: a second one could
 * turn a confirmed booking into a failure.
 */
export const forward3dsResult =
  (result: ThreeDsResult, challengeType = ''): AppThunk<Promise<void>> =>
  async (dispatch, getState, { hotelsClient }) => {
    const state = getState();
    const { status, bookingId = '', authorization = '', pollingHost } = state.booking.result;
    if (status !== BookingStatus.STATUS_3DSECURE) return;

    if (isTestersAnswer(result, state)) {
      dispatch(
        updateBooking({
          referenceCode: 'MOCKREFERENCE',
          bookingId,
          status: BookingStatus.STATUS_CONFIRMED,
        }),
      );
      dropPaymentForm(dispatch, getState);
      return;
    }

    let isForwarded = false;
    await dispatch(
      attemptBooking({
        prepare: async () => undefined,
        submit: async () => {
          const reply = await hotelsClient.bffForward3dsResult(
            result,
            bookingId,
            authorization,
            market,
            locale,
            currency,
            getSearchId(state),
            getUserIp(state),
            pollingHost,
            journeyOf(state).trafficSource,
            challengeType,
          );
          isForwarded = true;
          return reply;
        },
      }),
    );
    if (isForwarded) bookingEvents.answerForwarded(state, result.partnerId, challengeType);
  };

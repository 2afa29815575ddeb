import { requestCulture } from '@/platform/culture';
import { describeFailure } from '@/platform/describeFailure';
import type { NewestRequests } from '@/services/actions/load';
import type { HotelsClient } from '@/services/createHotelsClient';
import {
  clearBookingId,
  setBookingIdHeaders,
  setBookingIdResult,
  setBookingInitialError,
} from '@/store/actions/booking';
import { setSessionToken } from '@/store/actions/checkout';
import type { RootState } from '@/store/rootReducer';
import { getSearchId } from '@/store/slices/searchId';
import { getUserIp } from '@/store/slices/userIp';
import type { AppThunk } from '@/store/types';
import { isTestBooking } from '../isTestBooking';
import { sessionEvents } from './sessionEvents';

const { market, locale, currency } = requestCulture;

const askForBookingId = async (client: HotelsClient, state: RootState) => {
  const { data } = await client.createBookId(
    market,
    locale,
    currency,
    getSearchId(state),
    getUserIp(state),
    state.queryParameters.trafficSource,
  );
  if (!data.id) throw new Error('booking id is null or undefined.');
  return data;
};

const askForSession = async (client: HotelsClient, state: RootState, bookingId: string) => {
  const { data } = await client.initialUnifiedPayment(
    {
      ...requestCulture,
      bookingId,
      isTest: isTestBooking(state.config),
      searchId: getSearchId(state),
    },
    state.gatewayServedBy,
  );
  return data.sessionToken;
};

const newestOpening: NewestRequests = new WeakMap();

/** The checkout is left: what still fails concerns nobody, and reported later, it would close the next checkout. */
export const abandonOpening = (): AppThunk => (_dispatch, getState) => {
  newestOpening.delete(getState);
};

/**
 * Opens the booking and its payment session, before a card is typed. What fails is shown by the checkout, from
 * `bookingInitialError`. When the checkout is left and opened again, only the newer opening counts: a booking's id
 * never meets another one's session.
 */
export const initialUnifiedPayment =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { hotelsClient }) => {
    const thisOpening = {};
    newestOpening.set(getState, thisOpening);
    const isOvertaken = () => newestOpening.get(getState) !== thisOpening;

    // Until the new number is there, nothing must be booked under the last one.
    dispatch(clearBookingId());
    dispatch(setSessionToken(''));
    const state = getState();
    let bookingId = '';
    try {
      const reply = await askForBookingId(hotelsClient, state);
      if (isOvertaken()) return;
      bookingId = reply.id;
      const gatewayHost = hotelsClient.bffBookingsApi.getGatewayServedbyFromBooking(bookingId);
      dispatch(setBookingIdResult(reply));
      dispatch(setBookingIdHeaders({ 'x-gateway-servedby': gatewayHost }));
    } catch (failure) {
      if (isOvertaken()) return;
      const message = describeFailure(failure).message ?? 'calling create booking id api error';
      sessionEvents.noBookingId(state, failure, message);
      dispatch(setBookingInitialError(message));
      return;
    }

    try {
      const sessionToken = await askForSession(hotelsClient, state, bookingId);
      if (isOvertaken()) return;
      sessionEvents.stepDone(state, 'init', bookingId);
      dispatch(setSessionToken(sessionToken));
    } catch (failure) {
      if (isOvertaken()) return;
      const message = describeFailure(failure).message ?? 'calling initialUnifiedPayment method error';
      sessionEvents.stepFailed(state, 'init', bookingId, failure, message);
      dispatch(setBookingInitialError(message));
    }
  };

import { omit } from 'es-toolkit/object/omit';
import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { requestCulture } from '@/platform/culture';
import { now, ONE_SECOND } from '@/platform/dates';
import { FraudDetectionBridge } from '@/platform/host/FraudDetectionBridge';
import type { RootState } from '@/store/rootReducer';
import { selectDBookPartnerId } from '@/store/selectors/rates';
import { getSearchId } from '@/store/slices/searchId';
import { getUserIp } from '@/store/slices/userIp';
import type { AppThunk, JourneyKey, Services } from '@/store/types';
import { readExpiry } from '../cards/expiryDate';
import { isTestBooking } from '../isTestBooking';
import { journeyOf } from '../monitorPayment';
import { type BookingModel, getCardDetailsList, getFormOptions } from '../paymentSelectors';
import { executeUpdate } from '../session/executeUpdate';
import { check3DSecure } from '../threeDSecure/check3DSecure';
import { attemptBooking } from './attemptBooking';
import {
  cardDataOf,
  enteredPaymentOf,
  generateFormWithToken,
  type TokenisedPayment,
  transformPhoneNumber,
  transformTakeValuesFrom,
} from './bookingRequest';

const { market, locale, currency } = requestCulture;

/** Some partners want to know that the device isn't known for fraud. */
const fraudDetectionOf = async ({ config }: RootState, partnerId: string | undefined) => {
  const { partners = [], timeout = 0 } = config.fraudDetection ?? {};
  if (partnerId === undefined || !partners.includes(partnerId)) return null;
  // The host is given so many seconds. It gets a little longer, to say by itself that they have passed.
  const patience = (timeout + 10) * ONE_SECOND;
  return { token: await withTimeout(() => FraudDetectionBridge.getToken(timeout), patience) };
};

/** The nonce of a card is used up by the next call: the payment service keeps the card under a token. */
const exchangeNonce = async (
  { hotelsClient }: Services,
  state: RootState,
  { cardDetail, cardExpiryDate }: TokenisedPayment,
) => {
  const { data } = await hotelsClient.nonceToToken(
    {
      ...requestCulture,
      nonce: cardDetail.nonce,
      expiryDate: readExpiry(cardExpiryDate) ?? '',
      test: isTestBooking(state.config),
    },
    journeyOf(state).trafficSource,
  );
  const { paymentToken } = data.data;
  if (!paymentToken) throw new Error('The payment service gave no token for the card');
  return paymentToken;
};

/** Only tokens and nonces may leave in a request. */
const WORKING_FIELDS = ['storedToken', 'cardDetail', 'countryOfIssuance', 'cardNumber'] as const;

const prepareBooking = async (
  bookingModel: BookingModel,
  apiToken: string,
  state: RootState,
  services: Services,
) => {
  const { hotelsClient, logBackgroundEvent } = services;
  const bookingId = state.bookingIdResponse.data.id;
  if (!bookingId) throw new Error('booking id is null or undefined.');
  if (!bookingModel.specs.payment) throw new Error('The checkout has no payment');

  const options = getFormOptions(state);
  const entered = enteredPaymentOf(bookingModel.specs.payment, getCardDetailsList(state));
  const cardData = cardDataOf(options, entered);
  const tokenised = await generateFormWithToken(
    options,
    entered,
    cardData,
    apiToken,
    logBackgroundEvent,
    journeyOf(state),
  );
  const partnerId = selectDBookPartnerId(state);
  const fraudDetection = await fraudDetectionOf(state, partnerId);

  // After the tokenising: before it, a copied field could carry the card number.
  const specs = transformTakeValuesFrom(
    options,
    transformPhoneNumber(options, { ...bookingModel.specs, payment: tokenised }),
  );
  const filled = specs.payment as TokenisedPayment;
  const storedToken = filled.storedToken || (await exchangeNonce(services, state, filled));
  const payment = {
    ...filled,
    storedToken,
    cardToken: `token:${storedToken}`,
    cardNumber: cardData.cardNumber,
  };
  const model = { ...bookingModel, specs: { ...specs, payment }, fraudDetection };

  const sc3DS2Result = await check3DSecure(hotelsClient, model, partnerId, bookingId, state);
  const update = state.sessionToken
    ? await executeUpdate(hotelsClient, state, model, storedToken, cardData, apiToken)
    : undefined;

  return {
    model: { ...model, specs: { ...specs, payment: omit(payment, WORKING_FIELDS) } },
    sc3DS2Result,
    sessionToken: update?.data ? state.sessionToken : null,
  };
};

/** The id of the booking that was begun last in each store. */
const begunBookings = new WeakMap<JourneyKey, string>();

/** Whether the booking's number has been used: whoever presses "Book now" again is led to the same booking. */
export const hasBegun = (getState: JourneyKey) => {
  const { id } = getState().bookingIdResponse.data;
  return id !== '' && begunBookings.get(getState) === id;
};

/**
 * Books the chosen room and pays with the card of the form. It never fails: what became of the booking stands in
 * `booking.result`. Each booking id is booked once: the next page can take its time to open, and whoever presses Book
 * again meanwhile must not pay again.
 */
export const executeBooking =
  (
    bookingModel: BookingModel,
    apiToken: string,
    closedUserGroups: (string | number)[] = [],
    pressedAt = now(),
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState, services) => {
    if (hasBegun(getState)) return;
    begunBookings.set(getState, getState().bookingIdResponse.data.id);

    await dispatch(
      attemptBooking({
        begunAt: pressedAt,
        prepare: state => prepareBooking(bookingModel, apiToken, state, services),
        submit: ({ model, sc3DS2Result, sessionToken }, state) => {
          const { data, headers } = state.bookingIdResponse;
          return services.hotelsClient.bffBook(
            model,
            market,
            locale,
            currency,
            isTestBooking(state.config),
            state.checkoutData.data.overrideVersion ?? '',
            getSearchId(state),
            getUserIp(state),
            closedUserGroups,
            sc3DS2Result,
            data.id,
            data.authorization,
            headers['x-gateway-servedby'],
            sessionToken,
            journeyOf(state).trafficSource,
          );
        },
      }),
    );
  };

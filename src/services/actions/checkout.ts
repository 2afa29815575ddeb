import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { requestCulture } from '@/platform/culture';
import { FraudDetectionBridge } from '@/platform/host/FraudDetectionBridge';
import {
  clearCheckoutError,
  setCheckoutData,
  setCheckoutEmail,
  setCheckoutEmailState,
  setCheckoutError,
  setCheckoutFinished,
} from '@/store/actions/checkout';
import type { CheckoutInfo } from '@/store/model/checkout';
import type { RootState } from '@/store/rootReducer';
import { selectDBookPartnerId } from '@/store/selectors/rates';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk, JourneyKey } from '@/store/types';
import type { CheckoutEmailRequest, CheckoutQuery } from '../endpoints/checkout';
import { load, type NewestRequests } from './load';

/** Some partners check the device for fraud. The host starts collecting what they want to know. */
const collectDeviceData = (partnerId: string, { config }: RootState) => {
  if (config.fraudDetection?.partners.includes(partnerId)) FraudDetectionBridge.collectAndSendData();
};

const newestConfiguration: NewestRequests = new WeakMap();

/**
 * The partner's checkout for the chosen rate. The store keeps the former configuration until this one is there;
 * `redirectId`, new at each choice, says whose it is.
 */
export const fetchCheckoutInfo = (checkoutRequest: CheckoutQuery = {}, amount = 0) =>
  load({
    newest: newestConfiguration,
    recover: ({ checkoutData }) =>
      checkoutData.error &&
      (dispatch => {
        dispatch(setCheckoutFinished(false));
        dispatch(clearCheckoutError());
      }),
    ask: async (client, state) => {
      const partnerId = selectDBookPartnerId(state) ?? '';
      collectDeviceData(partnerId, state);
      const { market, locale, currency } = requestCulture;
      const reply = await client.getCheckoutInfo(
        market,
        locale,
        currency,
        partnerId,
        getSearchId(state),
        state.config.hotelsBookingTest === true,
        checkoutRequest,
        amount,
      );
      const { steps } = reply.data as Partial<CheckoutInfo>;
      if (!steps?.length || steps.some(step => !step?.spec?.properties))
        throw new Error('The reply has no form');
      return reply;
    },
    loaded: ({ data }) => [setCheckoutData(data, checkoutRequest.redirectId)],
    failed: message => [setCheckoutError(message || 'unknownException')],
    end: [setCheckoutFinished(true)],
  });

/** What is under way for each e-mail field: a form may have several. */
const emailChecks: Record<string, NewestRequests> = {};

/** The name of an e-mail field whose address is still being checked. */
export const getFieldUnderCheck = (journey: JourneyKey) =>
  Object.keys(emailChecks).find(field => emailChecks[field]!.has(journey));

/** For the form's rules, which can't read the store. Each address is checked anew whenever its field is left. */
const refusedAddresses = new Set<string>();
export const isRefusedAddress = (address: string) => refusedAddresses.has(address);

const noteVerdict =
  (address: string, isEmailValid: boolean): AppThunk =>
  dispatch => {
    if (isEmailValid) refusedAddresses.delete(address);
    else refusedAddresses.add(address);
    dispatch(setCheckoutEmail(isEmailValid));
  };

/** Whether mail reaches the guest. When nobody can say, a remote flag decides whether that counts as a no. */
export const checkoutEmail = (request: CheckoutEmailRequest, field = '') => {
  emailChecks[field] ??= new WeakMap();
  const newest = emailChecks[field];
  return load({
    newest,
    ask: async client => {
      const { data } = await client.checkoutEmail(request);
      if (typeof data.isEmailVaild !== 'boolean')
        throw new Error('The reply doesn’t say whether mail arrives');
      return data.isEmailVaild;
    },
    loaded: isEmailValid => [noteVerdict(request.recipientEmail, isEmailValid)],
    failed: (_, failure) => [
      (dispatch, getState) => {
        logBackgroundEvent('Trips_Hotel_CheckoutEmail_RequestFailed', { ...failure });
        dispatch(noteVerdict(request.recipientEmail, getState().config.checkEmailFailedForError !== true));
      },
    ],
    end: [(_, getState) => newest.delete(getState), setCheckoutEmailState(true)],
  });
};

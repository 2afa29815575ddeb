import { bookingBy } from '@preview/backend/bookings';
import { backendPath, type Trouble } from '@preview/host/settings';
import { openings } from '@preview/openings';
import { BookingSetEvents } from '@/analytics/events/BookingSetEvents';
import { HotelsBookEvents } from '@/analytics/events/HotelsBookEvents';
import { createAppStore } from '@/app/createAppStore';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import type { Config } from '@/platform/configuration';
import { MarketingAnalyticsBridge } from '@/platform/host/MarketingAnalyticsBridge';
import { checkoutPageKey } from '@/platform/screenKeys';
import { fetchCheckoutInfo } from '@/services/actions/checkout';
import { createHotelsClient } from '@/services/createHotelsClient';
import { clearBookingId } from '@/store/actions/booking';
import { setSessionToken } from '@/store/actions/checkout';
import {
  saveForm,
  saveFormConfigOptions,
  saveFormOptions,
  setConfig,
  storeRedirect,
} from '@/store/actions/common';
import type { AppStore } from '@/store/types';
import { ask } from '@/testing/ask';
import { registerCheckoutKinds } from '../components/checkoutForms/fields/checkoutKinds';
import { buildFormFromSpec } from '../components/checkoutForms/schema/buildFormFromSpec';
import '../components/checkoutForms/schema/registerFormFormatsAtStartup';
import { executeBooking } from './booking/executeBooking';
import { selectBookingModel, selectPartial3dsModel } from './paymentSelectors';
import { initialUnifiedPayment } from './session/initialUnifiedPayment';
import { forward3dsResult } from './threeDSecure/forward3dsResult';

// A checkout without its page, for tests of what happens behind it.

registerCheckoutKinds();

/** The code is no number, so that it is found wherever it turns up. */
export const typedCard = {
  cardToken: '4111 1111 1111 1111',
  cardCVV: 'code-737',
  cardExpiryDate: '09/29',
  cardHolderFullName: 'Mary Ann Smith',
  billCountry: 'GB',
  billAddress: { billAddressLine1: '12 Lantern Close' },
};

const typedGuest = (lastName: string) => ({
  multipleNames: [{ firstName: 'Mary', lastName }],
  contact: {
    email: 'mary@post.example',
    phone: { phoneNumber: { dialCode: '44', phoneNumber: '2079460000' } },
  },
});

/** As the first step does whenever it opens. */
export const openBooking = async ({ dispatch }: AppStore) => {
  dispatch(clearBookingId());
  dispatch(setSessionToken(''));
  await dispatch(initialUnifiedPayment());
};

export const fillIn = ({ dispatch }: AppStore, lastName: string, payment: object = typedCard) => {
  dispatch(saveForm('your_details', typedGuest(lastName)));
  dispatch(saveForm('payment', { ...payment }));
};

/**
 * A real store over a sample back end, its checkout opened and filled in. The guest's last name decides how the back end
 * ends the booking.
 */
export const startCheckout = async (
  address: string,
  lastName: string,
  payment: object = typedCard,
  more: Partial<Config> = {},
) => {
  const { prevState } = await openings[checkoutPageKey](ask);
  const config: Partial<Config> = {
    backendForFrontendUrl: address,
    backendForFrontendApiKey: 'secret-key',
    bffVersion: 'v41',
    bookingPollingDelay: 1,
    ...more,
  };
  const store = createAppStore(prevState!, {
    logBackgroundEvent,
    BookingSetEvents,
    HotelsBookEvents,
    MarketingAnalyticsBridge,
    hotelsClient: createHotelsClient(config),
  });
  store.dispatch(setConfig(config));
  store.dispatch(storeRedirect({ id: 'redirect-1', redirectDisableInRN: true }));
  await store.dispatch(fetchCheckoutInfo(store.getState().queryParameters, 100));
  for (const { spec } of store.getState().checkoutData.data.steps) {
    store.dispatch(saveFormConfigOptions(buildFormFromSpec(spec).options.fields ?? {}));
  }
  store.dispatch(saveFormOptions({ 'your_details.contact.phone.dialCode': { hidden: true } }));
  fillIn(store, lastName, payment);
  await openBooking(store);

  /** From now on these endpoints fail, or do what they are asked for without an answer ("timeout"). */
  const trouble = (troubles: Record<string, Trouble>) => {
    config.backendForFrontendUrl = address.replace(/\/backend$/, backendPath(troubles));
  };
  return { store, trouble };
};

export const book = ({ dispatch, getState }: AppStore) =>
  dispatch(
    executeBooking(selectBookingModel(getState()), getState().checkoutData.data.braintreeClientToken ?? ''),
  );

/** What the bank's page answers, as the confirmation hands it on. */
export const answerChallenge = (
  { dispatch, getState }: AppStore,
  body: Record<string, unknown>,
  urlParams = {},
) =>
  dispatch(
    forward3dsResult(
      { ...selectPartial3dsModel(getState()), urlParams, body, bodyContentType: '' },
      '3DS_CHALLENGE',
    ),
  );

export const resultOf = ({ getState }: AppStore) => getState().booking.result;
/** The booking as the sample back end knows it. */
export const bookedBy = ({ getState }: AppStore) => bookingBy(getState().bookingIdResponse.data.id);

import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { requestCulture } from '@/platform/culture';
import { ONE_MINUTE } from '@/platform/dates';
import type { HotelsClient } from '@/services/createHotelsClient';
import type { RootState } from '@/store/rootReducer';
import { getChosenRate, isSameRate } from '@/store/selectors/rates';
import { BANK_CHECK_CANCELLED } from '../booking/bookingErrors';
import type { TokenisedPayment } from '../booking/bookingRequest';
import { splitHolderName } from '../cards/holderName';
import { continuePerformVerification, performVerification, type Verification } from '../cards/tokeniser';
import { isTestBooking } from '../isTestBooking';
import { journeyOf } from '../monitorPayment';
import type { BookingModel } from '../paymentSelectors';
import type { GuestValues, PhoneEntry } from '../savedForm';
import { type BankCheckStep, bankCheckEvents } from './bankCheckEvents';

interface CheckedModel extends Pick<BookingModel, 'href'> {
  specs: { your_details?: GuestValues; payment: TokenisedPayment };
}

/**
 * Only a pre-check names the amount that the partner charges. The rate takes over its reference at a new price, not when
 * the price is the same. The host may have reported another price since: then nobody knows the amount.
 */
const amountOf = ({ href }: CheckedModel, state: RootState) => {
  const checked = state.checkPricesAndAvailability.precheckPrices.rate;
  const total = getChosenRate(state)?.price?.rawTotal ?? 0;
  // The same price may come with pennies there.
  const isSamePrice = Math.abs((checked?.price?.rawTotal ?? total) - total) < 1;
  const holds = href && isSameRate(checked?.href, href) && isSamePrice;
  return String(href?.partnerPrice || (holds && checked?.href.partnerPrice) || '');
};

/** The way banks dial: "+44…" becomes "0044…". A field with a choice of dialling codes holds a record. */
export const toVerificationPhone = (phone: PhoneEntry = {}) => {
  const entry = typeof phone === 'string' ? phone : phone.phoneNumber;
  const number = typeof entry === 'object' ? entry?.phoneNumber : entry;
  return number ? number.replace('+', '00') : null;
};

/** A longer name or line has the whole check refused. */
const shortened = (text: string | undefined) => text?.slice(0, 50);

export const buildVerificationBillingAddress = ({ specs: { your_details, payment } }: CheckedModel) => {
  if (!payment.billAddress) return {};
  const { firstName, lastName } = splitHolderName(payment.cardHolderFullName);
  return {
    givenName: shortened(firstName),
    surname: shortened(lastName),
    streetAddress: shortened(payment.billAddress.billAddressLine1),
    extendedAddress: shortened(payment.billAddress.billAddressLine2),
    line3: '',
    locality: payment.billAddressTownCity,
    region: payment.billState,
    postalCode: payment.billPostCode,
    countryCodeAlpha2: payment.billCountry,
    phoneNumber: toVerificationPhone(your_details?.contact?.phone),
  };
};

/** The traveller may have to find a phone, a code or the bank's own app. */
const PATIENCE = 10 * ONE_MINUTE;

/** Only checks of the second version can be continued. Where the host names none, that is tried. */
const isOtherVersion = (version: string | undefined) => !!version && version.split('.')[0] !== '2';

/**
 * Has the card's bank check the traveller before the booking goes out, where bank and partner know how. True when the
 * check ran to its end and was saved, whatever it found. One that breaks off doesn't stop the booking, unless the
 * traveller said no: then it fails, and nothing may be charged.
 */
export const check3DSecure = async (
  client: HotelsClient,
  model: CheckedModel,
  partnerId: string | undefined,
  bookingId: string,
  state: RootState,
): Promise<boolean> => {
  const { payment, your_details } = model.specs;
  const { storedToken = '', countryOfIssuance } = payment;
  const environment = isTestBooking(state.config) ? 'sandbox' : 'production';
  const booking = { bookingId, partnerId, ...journeyOf(state) };
  let step: BankCheckStep = 'SC_3DS_FLOW_START';

  const run = async () => {
    bankCheckEvents.started(booking, storedToken !== '', countryOfIssuance);
    if (!countryOfIssuance) return false;

    step = 'SC_3DS_PRE_AUTH';
    const { data: preAuth } = await client.threeDSPreAuth({
      ...requestCulture,
      purchaseId: bookingId,
      partner: partnerId,
      issuercc: countryOfIssuance,
      environment,
    });
    const { enabled } = preAuth.data['3ds2'];
    bankCheckEvents.stepDone(booking, step, { sc3DSSupported: enabled });
    if (!enabled) return false;

    step = 'SC_3DS_TOKEN_TO_NONCE';
    const { data: exchange } = await client.tokenToNonce({
      ...requestCulture,
      token: storedToken,
      environment,
    });
    bankCheckEvents.stepDone(booking, step);

    step = 'SC_3DS_PERFORM_VERIFICATION';
    const { contact } = your_details ?? {};
    const verification: Verification = [
      { ...payment.cardDetail, nonce: exchange.data.nonce },
      amountOf(model, state),
      contact?.email ?? '',
      toVerificationPhone(contact?.phone),
      buildVerificationBillingAddress(model),
    ];
    const { threeDSecureInfo } = await performVerification(...verification);
    const threeDSVersion = threeDSecureInfo?.threeDSecureVersion;
    bankCheckEvents.stepDone(booking, step, { threeDSVersion });
    if (isOtherVersion(threeDSVersion)) return false;

    step = 'SC_3DS_CONTINUE_VERIFICATION';
    const { nonce, threeDSecureInfo: found } = await continuePerformVerification(...verification);
    const success = found?.wasVerified === true && found.paresStatus === 'Y';
    bankCheckEvents.stepDone(booking, step, { success });

    step = 'SC_3DS_STORE_TOKEN';
    await client.saveNonce({ ...requestCulture, nonce, purchaseId: bookingId, environment });
    bankCheckEvents.stepDone(booking, step);
    bankCheckEvents.verified(booking, success, countryOfIssuance);
    return true;
  };

  try {
    return await withTimeout(run, PATIENCE);
  } catch (failure) {
    bankCheckEvents.brokenOff(booking, step, failure);
    if ((failure as { saysCancel?: boolean }).saysCancel) throw new Error(BANK_CHECK_CANCELLED);
    return false;
  } finally {
    bankCheckEvents.ended(booking);
  }
};

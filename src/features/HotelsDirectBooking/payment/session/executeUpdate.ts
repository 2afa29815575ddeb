/*
 * Gives the card that pays to the payment session: it tokenises the card data, describes either
 * the stored or the typed card, and sends both with the session token. A gateway-like failure is
 * tried once more; the final failure is logged and thrown with a mark that
 * `isUnifiedPaymentFailure` recognises. Both tries work on the same `state`, so booking id,
 * session token and chosen card can't change in between.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { requestCulture } from '@/platform/culture';
import { describeFailure } from '@/platform/describeFailure';
import type { CardToTokenise } from '@/platform/host/BraintreeBridge';
import type { HotelsClient } from '@/services/createHotelsClient';
import type { HttpFailure } from '@/services/http';
import type { RootState } from '@/store/rootReducer';
import { tokenizeCard } from '../cards/tokeniser';
import {
  getBillingAddressForUnifiedPayment,
  getCardDetials,
  getCardDetialWithModel,
  type PaidWith,
} from '../cards/unifiedPaymentCard';
import { getCardDetailsList, getForm } from '../paymentSelectors';
import { sessionEvents } from './sessionEvents';

/**
 * 503 isn't among them, so it fails at the first try, as does a failure without any status.
 */
const UNIFIED_PAYMENT_RETRY_STATUSES = [500, 502, 504];

/** Tells a refused card of the payment session from other refusals with the same status. */
type MarkedFailure = Omit<HttpFailure, 'response'> & {
  response?: Partial<HttpFailure['response']> & { UNIFIED_PAYMENT_ERROR?: 'unified_payment_error' };
};

export const isUnifiedPaymentFailure = (failure: unknown) =>
  (failure as MarkedFailure | undefined)?.response?.UNIFIED_PAYMENT_ERROR !== undefined;

const marked = (failure: unknown): MarkedFailure => {
  // An Error is marked in place and keeps its identity and message; anything else is wrapped in a
  // new one.
  const error = (
    failure instanceof Error ? failure : new Error(describeFailure(failure).message)
  ) as MarkedFailure;
  // The old response is spread first, so its status survives beside the mark. A failure without a
  // response gets one that holds just the mark.
  error.response = { ...error.response, UNIFIED_PAYMENT_ERROR: 'unified_payment_error' };
  return error;
};

const storedCardOf = (state: RootState, storedToken: string) => {
  // Both conditions count: the token in the form must also be that of the card now selected.
  // Otherwise the card data at hand could belong to a different card.
  const card = getCardDetailsList(state).find(({ selected, token }) => selected && token === storedToken);
  if (!card) throw new Error('The stored card that pays is not the chosen one');
  return card;
};

/** The card in the session's words. A stored card pays only when the form names it. */
const describeCard = (state: RootState, model: PaidWith) => {
  const { storedToken } = getForm(state).payment ?? {};
  const billingAddress = getBillingAddressForUnifiedPayment(model);
  if (!storedToken) return { billingAddress, cardDetails: getCardDetialWithModel(model) };
  const card = storedCardOf(state, storedToken);
  // An empty address on the stored card counts as none, and the one from the booking form is sent
  // instead.
  return {
    billingAddress:
      card.billingAddress && !isEmptyObject(card.billingAddress) ? card.billingAddress : billingAddress,
    cardDetails: getCardDetials(card.cardDetails, card.isNew),
  };
};

/** Sends the card to the payment session. `state` is that of the moment when the booking began. */
export const executeUpdate = async (
  client: HotelsClient,
  state: RootState,
  model: PaidWith,
  savedPaymentMethodToken: string,
  cardData: CardToTokenise,
  apiToken: string,
  attempt = 0,
): Promise<Awaited<ReturnType<HotelsClient['updateUnifiedPayment']>>> => {
  const bookingId = state.bookingIdResponse.data.id;
  try {
    // Inside the `try`, so each attempt gets its own nonce, and a failure to tokenise is logged
    // and marked like one of the session.
    const cvvNonce = await tokenizeCard({ ...cardData, apiToken });
    const reply = await client.updateUnifiedPayment(
      { ...requestCulture, savedPaymentMethodToken, cvvNonce, ...describeCard(state, model) },
      state.sessionToken,
    );
    sessionEvents.stepDone(state, 'update', bookingId);
    return reply;
  } catch (failure) {
    const { status, message = 'calling executeUpdate payment method error' } = describeFailure(failure);
    // After a 502, attempt 0 passes this check and attempt 1 throws, so there are at most two
    // tries.
    if (attempt > 0 || !UNIFIED_PAYMENT_RETRY_STATUSES.includes(status ?? 0)) {
      sessionEvents.stepFailed(state, 'update', bookingId, failure, message);
      throw marked(failure);
    }
  }
  sessionEvents.updateRepeated(state, bookingId);
  // Called outside the `try`: a failure of the second attempt isn't caught here again, and so is
  // logged once.
  return executeUpdate(client, state, model, savedPaymentMethodToken, cardData, apiToken, attempt + 1);
};

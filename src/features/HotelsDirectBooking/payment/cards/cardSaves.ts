import { compact } from 'es-toolkit/array/compact';
import { requestCulture } from '@/platform/culture';
import { saveForm } from '@/store/actions/common';
import type { CardDetails, StoredCard } from '@/store/model/cards';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk } from '@/store/types';
import { securityCodeOf } from '../booking/bookingRequest';
import { bringBackPayer } from '../payer';
import { getForm, getFormOptions } from '../paymentSelectors';
import type { PaymentValues } from '../savedForm';
import { lastFourDigits } from './lastFourDigits';
import { newCardRequest } from './newStoredCard';
import { createCards, updateCards } from './storedCards';

const fullName = ({ firstName, lastName }: Pick<CardDetails, 'firstName' | 'lastName'>) =>
  compact([firstName, lastName]).join(' ');

const changePayment =
  (changes: PaymentValues): AppThunk<void> =>
  (dispatch, getState) => {
    // After a failed booking, the list of stored cards is there instead of the form that does so.
    dispatch(bringBackPayer());
    dispatch(saveForm('payment', { ...getForm(getState()).payment, ...changes }));
  };

/** The booking is made from the form: a stored card pays with what stands there. */
export const payWithStoredCard = ({ token, cardDetails }: StoredCard, securityCode: string) =>
  changePayment({
    cardCVV: securityCode,
    cardExpiryDate: cardDetails.expirationDate,
    cardHolderFullName: fullName(cardDetails),
    storedToken: token,
    cardTypeCode: cardDetails.cardNetwork,
    countryOfIssuance: cardDetails.countryOfIssuance,
  });

interface TypedCard {
  cardToken: string;
  expirationDate: string;
  firstName: string;
  lastName: string;
}

/** Adds a typed card to the traveller's. The form keeps its number: the booking sends it to the tokeniser again. */
export const addCard =
  ({ cardToken, expirationDate, ...holder }: TypedCard, storedPayment: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    dispatch(changePayment({ cardToken, expirationDate, cardHolderFullName: fullName(holder) }));
    const state = getState();
    const request = newCardRequest(state, {
      payment: getForm(state).payment ?? {},
      storedPayment,
      details: { last4Digits: lastFourDigits(cardToken) },
    });
    return dispatch(createCards(request));
  };

/**
 * Keeps the card of the checkout's own form for later bookings, while it pays for this one. `payment` is what goes out
 * with it: an address that an earlier partner asked for may be that of another card. Answers as soon as the host's
 * tokeniser is done with the card: the booking doesn't wait for the back end to store it.
 */
export const saveTypedCard =
  (payment: PaymentValues = {}): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = getState();
    const cvv = securityCodeOf(getFormOptions(state), payment);
    const request = newCardRequest(state, { payment, storedPayment: true, cvv });
    dispatch(createCards(request));
    return request.catch(() => undefined);
  };

export const changeCard =
  (
    { token, cardDetails, billingAddress = null }: StoredCard,
    changes: Partial<CardDetails>,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      updateCards({
        ...requestCulture,
        searchId: getSearchId(getState()),
        token,
        cardDetails: { ...cardDetails, ...changes },
        billingAddress,
      }),
    );

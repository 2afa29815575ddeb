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
import { readExpiry } from './expiryDate';
import { withoutCard } from './formCard';
import { lastFourDigits } from './lastFourDigits';
import { newCardRequest } from './newStoredCard';
import { createCards, forgetCardsForOneBooking, updateCards } from './storedCards';

const fullName = ({ firstName, lastName }: Pick<CardDetails, 'firstName' | 'lastName'>) =>
  compact([firstName, lastName]).join(' ');

const changePayment =
  (changes: PaymentValues): AppThunk<void> =>
  (dispatch, getState) => {
    // After a failed booking the payment form brings the payer back, but a stored card pays without it.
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

/**
 * Adds a typed card to the traveller's. The form keeps its number: the booking sends it to the tokeniser again. The card
 * gets no address: nobody was asked for one, and that in the form may belong to another card. Answers whether the back end
 * has taken it.
 */
export const addCard =
  ({ cardToken, expirationDate, ...holder }: TypedCard, storedPayment: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const payment = { cardToken, expirationDate, cardHolderFullName: fullName(holder) };
    dispatch(changePayment(payment));
    const request = newCardRequest(getState(), {
      payment,
      storedPayment,
      details: { last4Digits: lastFourDigits(cardToken) },
    });
    await dispatch(createCards(request));
    const { form, saveAndRetrieveCards } = getState();
    // The checkout was left before the reply: its form is without the card.
    if (!form.payment?.cardToken) dispatch(forgetCardsForOneBooking());
    if (!saveAndRetrieveCards.createCardError) return true;
    // No field shows the number any more: it would stay in the form unseen.
    if (form.payment?.cardToken === cardToken) dispatch(saveForm('payment', withoutCard(form.payment)));
    return false;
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

/** Answers whether the back end has taken the change. */
export const changeCard =
  (
    { token, cardDetails, billingAddress = null }: StoredCard,
    { expirationDate, ...holder }: Omit<TypedCard, 'cardToken'>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(
      updateCards({
        ...requestCulture,
        searchId: getSearchId(getState()),
        token,
        cardDetails: { ...cardDetails, ...holder, expirationDate: readExpiry(expirationDate) },
        billingAddress,
      }),
    );
    return !getState().saveAndRetrieveCards.updateCardError;
  };

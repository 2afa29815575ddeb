/*
 * Plays paying with stored cards from the rendered list through to the booking, against a sample
 * back end that the tests share. openPayment starts a checkout, loads the cards into its store and
 * renders PaymentStep, which keeps the state that the list reports to. Small helpers then type,
 * tick and add cards as a traveller would. The tests judge by the screen, by spied calls to the
 * client and to Braintree, and by what the store and the booking hold afterwards.
 */
import { startSampleBackend } from '@preview/backend/server';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert, Modal } from 'react-native';
import { Provider } from 'react-redux';
import { useAlertInFront } from '@/app/useAlertInFront';
import { requestCulture } from '@/platform/culture';
import { BraintreeBridge } from '@/platform/host/BraintreeBridge';
import { LmrText } from '@/shared/kit/LmrText';
import { setCheckoutData } from '@/store/actions/checkout';
import { saveForm } from '@/store/actions/common';
import { setRetrieveCardData } from '@/store/actions/payment';
import type { AppStore } from '@/store/types';
import { turnApp } from '@/testing/turnApp';
import { retrieveCards } from '../../../payment/cards/storedCards';
import { getCardDetailsList } from '../../../payment/paymentSelectors';
import { book, bookedBy, openBooking, resultOf, startCheckout } from '../../../payment/testing';
import { watchSecrets } from '../../../payment/watchSecrets';
import { CheckoutAlert } from '../CheckoutAlert';
import { SavedCardsListContainer } from './SavedCardsListContainer';

let backend: Awaited<ReturnType<typeof startSampleBackend>>;
beforeAll(async () => {
  backend = await startSampleBackend();
});
afterAll(() => backend.close());

/**
 * Grouped in fours, as the number input's mask writes it. addCard types it without blanks, yet the
 * tokenising is expected to receive this form.
 */
const americanExpress = '3782 8224 6310 005';
const watch = watchSecrets([americanExpress]);

/** What the checkout does with the list. */
const PaymentStep = () => {
  // Starts as true, so a "Can’t pay" right after rendering proves that the list itself has
  // reported.
  const [canPay, setCanPay] = useState(true);
  // While a card is being saved the list is unmounted, and it comes back with fresh state. canPay
  // lives out here and outlasts that.
  const [hasFinished, setHasFinished] = useState(true);
  return (
    <CheckoutAlert value={useAlertInFront()}>
      <LmrText>{canPay ? 'Can pay' : 'Can’t pay'}</LmrText>
      {hasFinished && (
        <SavedCardsListContainer
          changeCreateCardStatus={setHasFinished}
          changeModifiedOnPaymentError={changeModifiedOnPaymentError}
          getCurrentCvvValidationInput={() => {}}
          getCvvValidationResult={setCanPay}
          preForm={null}
        />
      )}
    </CheckoutAlert>
  );
};
const changeModifiedOnPaymentError = jest.fn();

const openPayment = async (lastName = 'Smith') => {
  const { store } = await startCheckout(backend.address, lastName, {});
  watch(store);
  // The cards are in the store before the first render, so the list finds its chosen card when it
  // mounts.
  await store.dispatch(retrieveCards(requestCulture));
  render(
    <Provider store={store}>
      <PaymentStep />
    </Provider>,
  );
  return store;
};

/** What the back end is asked for from now on. */
const spyOnClient = ({ dispatch }: AppStore, call: 'cardCreate' | 'updateCard') =>
  jest.spyOn(
    dispatch((_dispatch, _getState, { hotelsClient }) => hotelsClient),
    call,
  );

/**
 * getByLabelText throws when several inputs match, so typing a security code also checks that a
 * single one is on screen.
 */
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/** A screen reader's only way: it passes over the row beside the box. */
const tick = (number: string) =>
  fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(`^•••• ${number}`) }));
const paidWith = (store: AppStore) => bookedBy(store).model.specs as { payment?: object };

test('a stored card pays with its own code, whichever was looked at meanwhile, and its bank checks it', async () => {
  // A spy without a mocked result still runs the method, so the calls can be counted while the
  // payment goes its usual way.
  const tokenise = jest.spyOn(BraintreeBridge, 'tokenizeCard');
  const verify = jest.spyOn(BraintreeBridge, 'performVerification');
  const store = await openPayment();
  screen.getByText('Can’t pay');
  fireEvent.press(screen.getByText('•••• 5454'));
  type('Security code', '12');
  // Two digits are too few for this card.
  screen.getByText('Can’t pay');
  // Copied, with marks that nobody sees.
  type('Security code', '\u202D123\u202C');
  // With the two invisible marks the text has five characters. toPlainText leaves 123, which
  // counts.
  screen.getByText('Can pay');
  tick('4242');
  screen.getByText('Can’t pay');
  type('Security code', '456');
  // The input of 5454 kept its 123 while hidden, so the card can pay again at once. The 456
  // belongs to 4242 and mustn't be sent.
  tick('5454');
  screen.getByText('Can pay');

  await act(() => book(store));
  expect(resultOf(store).status).toBe('CONFIRMED');
  expect(paidWith(store).payment).toEqual({
    cardToken: 'token:card-2',
    cardCVV: 'sample-nonce',
    cardExpiryDate: expect.stringMatching(/^03\/\d\d$/),
    cardHolderFullName: 'Maria Albuquerque',
    cardTypeCode: 'master-card',
  });
  // The set leaves open how often the code was tokenised, but no other code may be among the
  // calls.
  expect(new Set(tokenise.mock.calls.map(([, code]) => code))).toEqual(new Set(['123']));
  expect(verify).toHaveBeenCalledTimes(1);
  screen.getByText('Can’t pay');
  // Once the saved code is gone from the payment form, the container gives the list a new key, and
  // the inputs start empty.
  expect(screen.getByLabelText('Security code').props.value).toBe('');
});

const addCard = (number = americanExpress) => {
  fireEvent.press(screen.getByText('Add a card'));
  type('Card number', number.replaceAll(' ', ''));
  // The mask adds the slash: the booking is expected to carry 08/44.
  type('Expires', '0844');
  type('First name', 'Mary Ann');
  type('Last name', 'Smith');
  // Done is pressed twice in a row on purpose. The test of an added card expects a single
  // cardCreate call all the same.
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByText('Done'));
};

test('a card added after another one’s code was typed pays as itself, and is kept without anybody’s address', async () => {
  const tokenise = jest.spyOn(BraintreeBridge, 'tokenizeCardDetails');
  const store = await openPayment();
  // Puts an address into the payment form, so that the null expected below shows it isn't taken
  // over into the stored card.
  store.dispatch(saveForm('payment', { billAddress: { billAddressLine1: '12 Lantern Close' } }));
  const create = spyOnClient(store, 'cardCreate');
  type('Security code', '123');

  addCard();
  await screen.findByText('•••• 0005');
  expect(create.mock.calls.map(([{ billingAddress }]) => billingAddress)).toEqual([null]);
  await screen.findByText('Can’t pay');
  // Three digits were enough for the card before, but an American Express code has four: 123 is
  // refused and 1234 accepted.
  type('Security code', '123');
  screen.getByText('Can’t pay');
  type('Security code', '1234');

  await act(() => book(store));
  expect(resultOf(store).status).toBe('CONFIRMED');
  expect(paidWith(store).payment).toMatchObject({
    cardToken: 'token:card-0005',
    cardExpiryDate: '08/44',
    cardHolderFullName: 'Mary Ann Smith',
  });
  expect(tokenise).toHaveBeenLastCalledWith(
    expect.objectContaining({ cardNumber: americanExpress, expirationMonth: '08' }),
    expect.anything(),
  );
});

test('a card that the partner doesn’t take can’t be added, and its owner learns why', async () => {
  await openPayment();
  addCard('3530 1113 3330 0000');
  // This message comes up just for a number that is right in itself but of a brand not accepted. A
  // mistyped one would get the field's usual error.
  screen.getByText('NIDO doesn’t accept this card. Please use another.');
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
});

test.each([
  ['added', 'cardCreate', addCard],
  [
    'changed',
    'updateCard',
    () => {
      fireEvent.press(screen.getByLabelText('Card details, •••• 4242'));
      type('Expires', '12/44');
      fireEvent.press(screen.getByText('Done'));
    },
  ],
] as const)('a card that can’t be %s doesn’t vanish in silence', async (_, call, save) => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const store = await openPayment();
  const cards = getCardDetailsList(store.getState());
  // The request itself succeeds and the failure stands in the answer's body. A request that throws
  // is played in the next test.
  const ask = spyOnClient(store, call).mockResolvedValue({ data: { data: { code: 500 } } } as never);
  // In the background the alert has to wait. It is expected as soon as the app is active again,
  // not before.
  turnApp('background');
  save();
  await waitFor(() => expect(ask).toHaveBeenCalled());
  await screen.findByText('Your cards');
  expect(alert).not.toHaveBeenCalled();
  turnApp('active');
  expect(alert).toHaveBeenCalledWith('Something went wrong', expect.anything());
  expect(getCardDetailsList(store.getState())).toEqual(cards);
  // The card's form slides away meanwhile.
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(Modal).length).toBe(0));
});

test('once the checkout is left, no alert about its card comes up elsewhere', async () => {
  // spyOn hands back a spy that is already in place, so calls left from an earlier test are
  // cleared first.
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockReturnValue();
  const store = await openPayment();
  // The screen goes away while the request is under way, and the failure arrives after that.
  spyOnClient(store, 'cardCreate').mockImplementation(async () => {
    screen.unmount();
    throw new Error('500');
  });
  addCard();
  // Waits until the error has reached the store. Checked earlier, a missing alert would prove
  // nothing.
  await waitFor(() => expect(store.getState().saveAndRetrieveCards.createCardError).toBeTruthy());
  expect(alert).not.toHaveBeenCalled();
});

test('a code doesn’t count for another card that the loaded list chooses', async () => {
  const store = await openPayment();
  type('Security code', '123');
  screen.getByText('Can pay');
  const [, other] = getCardDetailsList(store.getState());
  act(() => {
    // The new list holds just the second card, marked as selected, while 123 was typed for the
    // first.
    store.dispatch(setRetrieveCardData({ data: { cardDetailsList: [{ ...other!, selected: true }] } }));
  });
  screen.getByText('Can’t pay');
});

test('after a refused payment the code is to be typed again, and Book can be pressed', async () => {
  const store = await openPayment('Refused');
  type('Security code', '123');
  await act(() => book(store));
  screen.getByText('Can’t pay');
  expect(changeModifiedOnPaymentError).toHaveBeenCalledWith(false);
  // The emptied input shows the reason for the refusal, though nobody has typed in it since.
  screen.getByText(/^Three digits on the back/);

  await act(() => openBooking(store));
  // The same code counts again, so the refusal doesn't cling to the digits.
  type('Security code', '123');
  screen.getByText('Can pay');
});

test('a name that a Japanese keyboard still converts stays as it is until it is left', async () => {
  await openPayment();
  fireEvent.press(screen.getByLabelText('Card details, •••• 5454'));
  const name = screen.getByLabelText('Last name');
  // The last character is a full-width 2. It becomes a plain 2 when editing ends, since a change
  // during typing would disturb the keyboard's conversion.
  type('Last name', 'すずき２');
  expect(name).toHaveProp('value', 'すずき２');
  fireEvent(name, 'endEditing');
  expect(name).toHaveProp('value', 'すずき2');
});

// Without a pattern the date check judges alone. With this one 13/44 matches, being two digits, a
// slash and two digits, and has to be refused for its month.
test.each([undefined, '^\\d\\d/\\d\\d$'])(
  'a stored card can be changed, unless an entry is wrong, and keeps its address, where the expiry’s pattern is %s',
  async pattern => {
    const store = await openPayment();
    // Works on a copy, so that the state in the store isn't changed behind its back.
    const form = structuredClone(store.getState().checkoutData.data);
    Object.assign(form.steps[1]!.spec.properties!.cardExpiryDate!, { pattern });
    act(() => void store.dispatch(setCheckoutData(form)));
    const expiry = () => store.getState().saveAndRetrieveCards.cardsInfo.data.cardDetailsList[0]?.cardDetails;
    const update = spyOnClient(store, 'updateCard');
    fireEvent.press(screen.getByLabelText('Card details, •••• 4242'));
    expect(screen.getByLabelText('Last name').props.value).toBe('Albuquerque');
    type('Expires', '13/44');
    expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
    type('Expires', '12/44');
    fireEvent.press(screen.getByText('Done'));
    await screen.findByText('12/44');
    // Only the expiry was typed, so the name and last digits must come through the update
    // unchanged.
    expect(expiry()).toMatchObject({ expirationDate: '12/44', lastName: 'Albuquerque', last4Digits: '4242' });
    const { billingAddress } = update.mock.lastCall![0];
    expect(billingAddress).toMatchObject({ addressLine1: '12 Lantern Close' });
  },
);

/*
 * Runs the thunks of the stored cards against a store with a fake client, and reads the outcome
 * through `getCardDetailsList`, mostly as a short text such as "1* 2". The tests about timing hold
 * the reply back with `waiting()`: they dispatch the request, change the store, answer, and only
 * then await the thunk. That order matters, because a reply has to be applied to the list as it is
 * on arrival, not as it was when asked for.
 */
import { answering, createStoreWithClient, failing, waiting } from '@/services/testing';
import { saveForm } from '@/store/actions/common';
import { setUpdateCardData } from '@/store/actions/payment';
import type { StoredCard } from '@/store/model/cards';
import type { RootAction } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { getCardDetailsList } from '../paymentSelectors';
import { chooseCard } from './cardChoice';
import { claimCards, createCards, retrieveCards, updateCards } from './storedCards';

const culture = { market: 'UK', locale: 'en-GB', currency: 'GBP' };
const one: StoredCard = { token: '1', cardDetails: { last4Digits: '0001' }, selected: true };
const two: StoredCard = { token: '2', cardDetails: { last4Digits: '0002' }, selected: false };
const request = { ...culture, storedPayment: true, token: 'nonce', cardDetails: { last4Digits: '0003' } };

/**
 * Names no owner for the cards. A test that needs one dispatches `claimCards` first, which also
 * empties the list.
 */
const storeOf = (cards: StoredCard[], calls: object) =>
  createStoreWithClient({ saveAndRetrieveCards: { cardsInfo: { data: { cardDetailsList: cards } } } }, calls);
type Store = ReturnType<typeof storeOf>;
/**
 * Dispatches the action that `selectCard` ends in, but without its checks of the owner and of a
 * card being typed.
 */
const choose = ({ dispatch, getState }: Store, token: string) =>
  dispatch(
    setUpdateCardData({ data: { cardDetailsList: chooseCard(getCardDetailsList(getState()), token) } }),
  );
/** "1 2*": the second one is chosen. */
const listOf = ({ getState }: Store) =>
  getCardDetailsList(getState())
    .map(({ token, selected }) => token + (selected ? '*' : ''))
    .join(' ');

test('a new card is added as the one that pays', async () => {
  const store = storeOf([one, two], { cardCreate: answering({ data: { token: '3' } }) });
  await store.dispatch(createCards(request));
  expect(listOf(store)).toBe('1 2 3*');
  // The request has `storedPayment: true`, so `isForOneBooking` must be absent; `toEqual` would
  // fail if it were set.
  expect(getCardDetailsList(store.getState())[2]).toEqual({
    token: '3',
    cardDetails: request.cardDetails,
    selected: true,
    isNew: true,
  });
});

// The last row needs no endpoint: `ask` awaits the request first, so the rejection ends it before
// `cardCreate` is reached.
test.each<[string, object, Parameters<typeof createCards>[0]]>([
  ['the back end gives it no token', { cardCreate: answering({ data: {} }) }, request],
  ['the call fails', { cardCreate: failing('no') }, request],
  ['the tokeniser refuses it', {}, Promise.reject(new Error('no'))],
])('a new card isn’t added when %s', async (_, calls, card) => {
  const store = storeOf([one, two], calls);
  await store.dispatch(createCards(card));
  expect(listOf(store)).toBe('1* 2');
  // The finished flag is set after a failure too.
  expect(store.getState().saveAndRetrieveCards).toMatchObject({
    createCardError: true,
    createCardFinishedLoading: true,
  });
});

// The reply itself marks card 1 as selected, so "1 2*" shows that the later choice wins over it.
// When card 2 is missing from the reply, it is dropped and the reply's own choice stands, "1*",
// unless it is new: then it is put behind the loaded ones. An empty or failed reply leaves the
// list untouched.
test.each<[string, object, string, Partial<StoredCard>?]>([
  ['the same cards', { code: 200, cardDetailsList: [one, two] }, '1 2*'],
  ['others', { code: 200, cardDetailsList: [one] }, '1*'],
  // It needn't be kept with the back end.
  ['all but the new one', { code: 200, cardDetailsList: [one] }, '1 2*', { isNew: true }],
  ['none', { code: 200, cardDetailsList: [] }, '1 2*'],
  ['a failure in its body', { code: 500 }, '1 2*'],
])('a card chosen while %s are loaded stays chosen, if it is there', async (_, data, expected, more = {}) => {
  const { call, answer } = waiting();
  const store = storeOf([one, { ...two, ...more }], { retrieveCard: call });
  const loading = store.dispatch(retrieveCards(culture));
  choose(store, '2');
  answer({ data });
  await loading;
  expect(listOf(store)).toBe(expected);
});

describe.each<[string, RootAction | AppThunk<void>]>([
  ['somebody else has signed in', claimCards('john')],
  // The payment was refused: the form is back before the card is stored that was typed first.
  ['another card is being typed', saveForm('payment', { cardToken: '5555' })],
])('once %s', (_, event) => {
  test.each([
    ['retrieveCard', retrieveCards(culture), { data: { code: 200, cardDetailsList: [one] } }],
    ['cardCreate', createCards(request), { data: { token: '3' } }],
  ])('what %s answers doesn’t become a list', async (endpoint, ask, reply) => {
    const { call, answer } = waiting();
    const store = storeOf([one, two], { [endpoint]: call });
    // Sets the owner and empties the list, and both events depend on it. Signing in as "john" then
    // makes the owner differ from the one who asked, and a typed card holds the reply back only
    // while the list is empty.
    store.dispatch(claimCards('maria'));
    const asking = store.dispatch(ask);
    store.dispatch(event);
    answer(reply);
    await asking;
    expect(listOf(store)).toBe('');
  });
});

// The call itself succeeds in both rows; a code other than 200 in the body makes `ask` throw, so
// the old digits stay.
test.each([
  [200, '0009'],
  [500, '0001'],
])('a change that is answered by %d leaves the card with %s', async (code, last4Digits) => {
  const { call, answer } = waiting();
  const store = storeOf([one, two], { updateCard: call });
  const change = { ...culture, token: '1', cardDetails: { last4Digits: '0009' } };
  const saving = store.dispatch(updateCards(change));
  // Chosen while the change is on its way: a reply written over a copy from the time of asking
  // would bring back "1* 2".
  choose(store, '2');
  answer({ data: { code } });
  await saving;
  expect(listOf(store)).toBe('1 2*');
  expect(getCardDetailsList(store.getState())[0]?.cardDetails).toEqual({ last4Digits });
});

test.each([
  ['cardCreate', 'createCardError', createCards(request), { token: '3' }],
  ['retrieveCard', 'retrieveCardError', retrieveCards(culture), { code: 200 }],
  ['updateCard', 'updateCardError', updateCards({ ...culture, token: '1', cardDetails: {} }), { code: 200 }],
] as const)(
  'after a failure, %s can be asked again, and tells of none',
  async (endpoint, failure, ask, data) => {
    // Only the first call is rejected; the second gets `data`, which suffices for success: a token
    // for a new card, code 200 for the others, even without a list.
    const call = answering({ data }).mockRejectedValueOnce(new Error('Lost'));
    const store = storeOf([one], { [endpoint]: call });
    const hasFailed = () => store.getState().saveAndRetrieveCards[failure];
    await store.dispatch(ask);
    expect(hasFailed()).toBe(true);
    await store.dispatch(ask);
    expect(hasFailed()).toBe(false);
  },
);

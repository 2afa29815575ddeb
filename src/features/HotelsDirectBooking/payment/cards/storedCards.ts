import { load } from '@/services/actions/load';
import type { CardCreateRequest, RetrieveCardRequest, UpdateCardRequest } from '@/services/endpoints/payment';
import {
  clearCardCreateError,
  clearRetrieveCardError,
  clearUpdateCardError,
  setCardCreateData,
  setCardCreateError,
  setCardCreateFinished,
  setRetrieveCardData,
  setRetrieveCardError,
  setRetrieveCardFinished,
  setUpdateCardData,
  setUpdateCardError,
  setUpdateCardFinished,
} from '@/store/actions/payment';
import type { CardsInfo, StoredCard, Traveller } from '@/store/model/cards';
import type { RootAction, RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { journeyOf } from '../monitorPayment';
import { getCardDetailsList, getForm } from '../paymentSelectors';
import { chooseCard } from './cardChoice';
import { isCardTyped } from './formCard';
import { storedCardEvents } from './storedCardEvents';

type Cards = readonly StoredCard[];

/**
 * The reply changes the list as it is by then: the traveller may have chosen another card meanwhile. It changes nothing
 * once the list belongs to somebody else than the one who asked, nor does it put a list in the place of the form while a
 * card is being typed there: that one stays, and pays. Beside a list, what was typed is one of its cards.
 */
const changeCards =
  (
    setCards: (cardsInfo: CardsInfo) => RootAction,
    { saveAndRetrieveCards: asked }: RootState,
    change: (cards: Cards) => Cards,
  ): AppThunk<void> =>
  (dispatch, getState) => {
    const state = getState();
    const { owner } = state.saveAndRetrieveCards.cardsInfo;
    const cards = getCardDetailsList(state);
    const isTyping = cards.length === 0 && isCardTyped(getForm(state).payment);
    if (owner !== asked.cardsInfo.owner || isTyping) return;
    dispatch(setCards({ owner, data: { cardDetailsList: [...change(cards)] } }));
  };

/** No other card than this one pays from now on. */
export const selectCard =
  (token: string | undefined): AppThunk<void> =>
  (dispatch, getState) =>
    dispatch(changeCards(setUpdateCardData, getState(), cards => chooseCard(cards, token)));

/**
 * Leaves the store only the cards of whoever is signed in by now. Even those go while another card is being typed: it
 * stays, and pays.
 */
export const claimCards =
  (traveller: Traveller): AppThunk<void> =>
  (dispatch, getState) => {
    const state = getState();
    const { owner } = state.saveAndRetrieveCards.cardsInfo;
    if (owner === traveller && !isCardTyped(getForm(state).payment)) return;
    dispatch(setRetrieveCardData({ owner: traveller, data: { cardDetailsList: [] } }));
  };

/** Leaves the cards that the traveller wants to be offered again. */
export const forgetCardsForOneBooking = (): AppThunk<void> => (dispatch, getState) =>
  dispatch(
    changeCards(setUpdateCardData, getState(), cards =>
      cards.filter(({ isForOneBooking }) => !isForOneBooking),
    ),
  );

const report =
  (tell: (state: RootState) => void): AppThunk<void> =>
  (_dispatch, getState) =>
    tell(getState());

/**
 * Adds a card to those of the traveller, as the one that pays. A request that couldn't even be made, because the host's
 * tokeniser refused the card, counts like one that failed.
 */
export const createCards = (request: CardCreateRequest | Promise<CardCreateRequest>) =>
  load({
    start: [setCardCreateFinished(false)],
    recover: ({ saveAndRetrieveCards }) => saveAndRetrieveCards.createCardError && clearCardCreateError(),
    ask: async (client, state): Promise<StoredCard> => {
      const card = await request;
      const { trafficSource } = journeyOf(state);
      const { data } = await client.cardCreate(card, state.gatewayServedBy, trafficSource);
      // Without a name of its own it can't pay: another card would, in its place.
      if (!data.data.token) throw new Error('The new card got no token');
      const { cardDetails, billingAddress, storedPayment } = card;
      return {
        token: data.data.token,
        cardDetails,
        ...(billingAddress && { billingAddress }),
        ...(!storedPayment && { isForOneBooking: true }),
      };
    },
    loaded: (card, asked) => [
      changeCards(setCardCreateData, asked, cards => [
        ...chooseCard(cards, undefined).filter(({ token }) => token !== card.token),
        { ...card, selected: true, isNew: true },
      ]),
      report(state => storedCardEvents.done(state, 'create')),
    ],
    failed: (message, _, failure) => [
      setCardCreateError(message || 'unknownException'),
      report(state => storedCardEvents.failed(state, 'create', failure)),
    ],
    end: [setCardCreateFinished(true)],
  });

/** The choice outlives the loading, even that of a new card which isn't to be kept for later bookings. */
const keepChoice = (loaded: Cards, before: Cards): Cards => {
  const chosen = before.find(({ selected }) => selected);
  if (!chosen) return loaded;
  if (loaded.some(({ token }) => token === chosen.token)) return chooseCard(loaded, chosen.token);
  return chosen.isNew ? [...chooseCard(loaded, undefined), chosen] : loaded;
};

export const retrieveCards = (request: RetrieveCardRequest) =>
  load({
    start: [setRetrieveCardFinished(false)],
    recover: ({ saveAndRetrieveCards }) => saveAndRetrieveCards.retrieveCardError && clearRetrieveCardError(),
    ask: (client, state) =>
      client.retrieveCard(request, state.gatewayServedBy, journeyOf(state).trafficSource),
    loaded: ({ data: { data } }, asked) => {
      const cardsInReply = data.code === 200 ? (data.cardDetailsList ?? []) : [];
      // A card without a name of its own can't pay.
      const loaded = cardsInReply
        .filter(({ token }) => token)
        .map(card => ({ ...card, cardDetails: card.cardDetails ?? {} }));
      return [
        changeCards(setRetrieveCardData, asked, cards =>
          loaded.length === 0 ? cards : keepChoice(loaded, cards),
        ),
        report(state => storedCardEvents.done(state, 'retrieve')),
      ];
    },
    failed: (message, _, failure) => [
      setRetrieveCardError(message || 'unknownException'),
      report(state => storedCardEvents.failed(state, 'retrieve', failure)),
    ],
    end: [setRetrieveCardFinished(true)],
  });

export const updateCards = (request: UpdateCardRequest) =>
  load({
    start: [setUpdateCardFinished(false)],
    recover: ({ saveAndRetrieveCards }) => saveAndRetrieveCards.updateCardError && clearUpdateCardError(),
    ask: async (client, state) => {
      const { trafficSource } = journeyOf(state);
      const { data } = await client.updateCard(request, state.gatewayServedBy, trafficSource);
      if (data.data.code !== 200) throw new Error('The card was not changed');
    },
    loaded: (_, asked) => {
      const { token, cardDetails } = request;
      return [
        changeCards(setUpdateCardData, asked, cards =>
          cards.map(card => (card.token === token ? { ...card, cardDetails } : card)),
        ),
        report(state => storedCardEvents.done(state, 'update')),
      ];
    },
    failed: (message, _, failure) => [
      setUpdateCardError(message || 'unknownException'),
      report(state => storedCardEvents.failed(state, 'update', failure)),
    ],
    end: [setUpdateCardFinished(true)],
  });

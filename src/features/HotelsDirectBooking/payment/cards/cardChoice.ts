import type { StoredCard } from '@/store/model/cards';
import { CARD_NETWORK_NAME_KEYS } from './cardNetworks';
import { isCardExpired } from './cardNumberRules';

// Which stored card pays, and which can.

type Cards = readonly StoredCard[];
/** Keys of the brands that the chosen rate's partner takes. */
export type AcceptedBrands = readonly string[];

/** The card with this token pays, and no other. */
export const chooseCard = (cards: Cards, chosenToken: string | undefined): StoredCard[] =>
  cards.map(card => ({ ...card, selected: card.token === chosenToken }));

/** Cards of the back end name their network by its key, those made in the app as people do. */
export const brandOfNetwork = (cardNetwork = ''): string =>
  CARD_NETWORK_NAME_KEYS[cardNetwork] ?? cardNetwork.toLowerCase().replace(' ', '-');

/** Where the rate names no brand, the partner itself will say whether it takes a card. */
export const isAcceptedBrand = (brand: string | null, accepted: AcceptedBrands): boolean =>
  accepted.length === 0 || accepted.includes(brand ?? '');

/** Not every brand has a name for new cards. Their number was checked a moment ago. */
export const checkAcceptedCard = (
  { cardDetails: { cardNetwork }, isNew = false }: StoredCard,
  accepted: AcceptedBrands,
): boolean => isAcceptedBrand(brandOfNetwork(cardNetwork), accepted) || (!cardNetwork && isNew);

export const isSelectableCard = (card: StoredCard, accepted: AcceptedBrands): boolean =>
  checkAcceptedCard(card, accepted) && !isCardExpired(card.cardDetails.expirationDate);

/** The card that pays when nobody has said otherwise: the one chosen before, if it still can, else the first that can. */
export const getDefaultCard = (cards: Cards, accepted: AcceptedBrands): StoredCard | undefined => {
  const selectable = cards.filter(card => isSelectableCard(card, accepted));
  return selectable.find(({ selected }) => selected) ?? selectable[0];
};

const SHOWN_CARDS = 10;

/**
 * More aren't listed, but the card that pays always is: it may have been added after ten others. `keptToken` keeps it in
 * its place once another one is chosen.
 */
export const cardsOnShow = (cards: Cards, keptToken?: string): StoredCard[] => {
  const shown = cards.slice(0, SHOWN_CARDS);
  const others = cards.slice(SHOWN_CARDS);
  const added = others.find(({ selected }) => selected) ?? others.find(({ token }) => token === keptToken);
  return added ? [...shown.slice(0, -1), added] : shown;
};

export const isListFull = (cards: Cards): boolean => cards.length >= SHOWN_CARDS;

/** Printed on the front of an American Express card, on the back of all others. */
export const isSecurityCode = (code: string, brand: string): boolean =>
  (brand === 'american-express' ? /^[0-9]{4}$/ : /^[0-9]{3}$/).test(code);

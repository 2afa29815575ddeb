/*
 * Keeps the text of four card fields, with a verdict on each, in local state and makes a store
 * action of them only on saving. The entries start from `editCard` or as missing, the fields
 * report through `updateCardData`, and `save` chooses between changing and adding a card.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';
import { useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import type { StoredCard } from '@/store/model/cards';
import { addCard, changeCard } from '../../../payment/cards/cardSaves';

type Part = 'cardToken' | 'expirationDate' | 'firstName' | 'lastName';
type Entries = Record<Part, { text: string; isValid: boolean }>;

const missing = { text: '', isValid: false };
const newCard: Entries = {
  cardToken: missing,
  expirationDate: missing,
  firstName: missing,
  lastName: missing,
};

/** What is stored counts as right until it is changed. */
const entriesOf = ({ cardDetails }: StoredCard): Entries => {
  const stored = (text = '') => ({ text, isValid: true });
  return {
    cardToken: stored(),
    expirationDate: stored(cardDetails.expirationDate),
    firstName: stored(cardDetails.firstName),
    lastName: stored(cardDetails.lastName),
  };
};

/** What is typed of a card, until it is saved. Without `editCard` it is a new one. */
export const useCardEntries = (editCard: StoredCard | undefined) => {
  const dispatch = useAppDispatch();
  // Read once: another `editCard` on a later render doesn't refill the entries.
  const [entries, setEntries] = useState(() => (editCard ? entriesOf(editCard) : newCard));
  const [isToBeKept, setIsToBeKept] = useState(false);

  return {
    entries,
    isComplete: Object.values(entries).every(({ isValid }) => isValid),
    // Builds on the entries before, so two reports within one render don't undo each other.
    updateCardData: (part: Part) => (text: string, isValid: boolean) =>
      setEntries(before => ({ ...before, [part]: { text, isValid } })),
    toggleSaveThisCard: setIsToBeKept,
    save: () => {
      const card = mapValues(entries, ({ text }) => text);
      // The token of an edited card is left out: its entry is empty though it counts as valid.
      return dispatch(editCard ? changeCard(editCard, omit(card, ['cardToken'])) : addCard(card, isToBeKept));
    },
  };
};

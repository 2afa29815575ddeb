import { useEffect, useEffectEvent, useRef } from 'react';
import { makeRoom } from '@/shared/kit/motion';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import type { StoredCard } from '@/store/model/cards';
import { getAcceptedCardsWithNetworks } from '@/store/selectors/rates';
import { getDefaultCard } from '../../../payment/cards/cardChoice';
import { payWithStoredCard } from '../../../payment/cards/cardSaves';
import { selectCard } from '../../../payment/cards/storedCards';
import { getCardDetailsList } from '../../../payment/paymentSelectors';

const isChosen = ({ selected }: StoredCard) => selected === true;

/**
 * Which stored card pays, with the security codes typed so far. The checkout is told whether the chosen card's code is
 * good: then the payment form holds it already.
 */
export const useCardChoice = (getCvvValidationResult: (isValid: boolean) => void) => {
  const { getState } = useAppStore();
  const dispatch = useAppDispatch();
  const cards = useAppSelector(getCardDetailsList);
  const acceptedBrands = useAppSelector(getAcceptedCardsWithNetworks).map(({ key }) => key);
  const chosenToken = cards.find(isChosen)?.token;

  const goodCodes = useRef<Record<string, string>>({});
  const choose = (card: StoredCard | undefined) => {
    dispatch(selectCard(card?.token));
    const code = card && goodCodes.current[card.token];
    if (code) dispatch(payWithStoredCard(card, code));
    getCvvValidationResult(Boolean(code));
  };

  const defaultCard = getDefaultCard(cards, acceptedBrands);
  const canPay = defaultCard?.token === chosenToken;
  const checkChoice = useEffectEvent(() => {
    if (canPay) getCvvValidationResult(Boolean(goodCodes.current[chosenToken ?? '']));
    else choose(defaultCard);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the cards are loaded again, without the chosen one
  useEffect(checkChoice, [canPay, chosenToken]);

  return {
    cards,
    acceptedBrands,
    chosenToken,
    changeSelectedCard: (card: StoredCard) => {
      makeRoom();
      choose(card);
    },
    updatePaymentCvv: (card: StoredCard, code: string, isValid: boolean) => {
      goodCodes.current[card.token] = isValid ? code : '';
      // The input that is being left may belong to the card chosen before.
      if (getCardDetailsList(getState()).find(isChosen)?.token !== card.token) return;
      if (isValid) dispatch(payWithStoredCard(card, code));
      getCvvValidationResult(isValid);
    },
  };
};

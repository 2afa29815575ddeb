import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { isListFull } from '@/features/HotelsDirectBooking/payment/cards/cardChoice';
import { getCardDetailsList, getForm } from '@/features/HotelsDirectBooking/payment/paymentSelectors';
import { useAppSelector } from '@/store/hooks';
import type { StoredCard } from '@/store/model/cards';
import { CardDetailsModal } from './CardDetailsModal';
import type { SecurityCodeInput } from './SavedCardCvvInput';
import { SavedCardsList } from './SavedCardsList';
import { useRefusal } from './useRefusal';

interface SavedCardsListContainerProps {
  /** Stands above the inputs where a card is added. */
  preForm: ReactNode;
  /** Whether the chosen card can pay: its security code is typed, and stands in the payment form. */
  getCvvValidationResult: (isValid: boolean) => void;
  getCurrentCvvValidationInput: (input: SecurityCodeInput) => void;
  /** False while a card is being saved, also when this list is gone by then. */
  changeCreateCardStatus: (hasFinished: boolean) => void;
  changeModifiedOnPaymentError: (isUnmodified: boolean) => void;
}

/**
 * Counts how often the security codes had to be typed anew: after a refused payment, and when a booking has taken the
 * saved code with it. The codes on screen must go then, or they would look as if they could still pay.
 */
const useFreshStarts = (wasRefused: boolean) => {
  const hasCode = useAppSelector(state => Boolean(getForm(state).payment?.cardCVV));
  const isCodeMissing = wasRefused || !hasCode;
  const [{ starts, wasMissing }, setCount] = useState({ starts: 0, wasMissing: isCodeMissing });
  if (isCodeMissing !== wasMissing) {
    setCount({ starts: isCodeMissing ? starts + 1 : starts, wasMissing: isCodeMissing });
  }
  return starts;
};

/** Paying with a stored card, in place of the payment form. */
export const SavedCardsListContainer = ({
  preForm,
  getCvvValidationResult,
  getCurrentCvvValidationInput,
  changeCreateCardStatus,
  changeModifiedOnPaymentError,
}: SavedCardsListContainerProps) => {
  const isFull = useAppSelector(state => isListFull(getCardDetailsList(state)));
  const { wasRefused } = useRefusal();
  const starts = useFreshStarts(wasRefused);
  const allowBooking = useEffectEvent(() => changeModifiedOnPaymentError(false));
  useEffect(() => {
    if (wasRefused) allowBooking();
  }, [wasRefused]);

  const [modal, setModal] = useState<{ isShown: boolean; showings: number; card?: StoredCard }>({
    isShown: false,
    showings: 0,
  });
  return (
    <>
      <SavedCardsList
        key={starts}
        getCurrentCvvValidationInput={getCurrentCvvValidationInput}
        getCvvValidationResult={getCvvValidationResult}
        openDetailsModal={card => setModal({ isShown: true, showings: modal.showings + 1, card })}
      />
      <CardDetailsModal
        key={`details ${modal.showings}`}
        changeCreateCardStatus={changeCreateCardStatus}
        closeDetailsModal={() => setModal({ ...modal, isShown: false })}
        editCard={modal.card}
        isReachLimit={isFull}
        preForm={preForm}
        showCardDetailsModal={modal.isShown}
      />
    </>
  );
};

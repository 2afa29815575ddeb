import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { StoredCard } from '@/store/model/cards';
import { isListFull } from '../../../payment/cards/cardChoice';
import { getCardDetailsList, getForm } from '../../../payment/paymentSelectors';
import { useFreshStarts } from '../form/useFreshStarts';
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
  /** False while a card is being saved, even when this list is gone by then. */
  changeCreateCardStatus: (hasFinished: boolean) => void;
  changeModifiedOnPaymentError: (isUnmodified: boolean) => void;
}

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
  const hasCode = useAppSelector(state => Boolean(getForm(state).payment?.cardCVV));
  // The codes on screen must go with the saved one, or they would look as if they could still pay.
  const starts = useFreshStarts(wasRefused || !hasCode);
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

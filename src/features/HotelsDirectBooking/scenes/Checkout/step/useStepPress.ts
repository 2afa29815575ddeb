/*
 * Takes a press on a step's button through to the next step or to the booking. It first lets open
 * editing and the e-mail check finish, then checks either the stored card or the form, and only
 * then clears the last payment failure and moves on. Because the traveller can leave during the
 * waits, it asks again after the editing and after the network check whether this step is still
 * the current one.
 */
import { type RefObject, useContext, useRef, useState } from 'react';
import { isOffline } from '@/platform/isOffline';
import { getFieldUnderCheck } from '@/services/actions/checkout';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useLatest } from '@/shared/kit/useLatest';
import { clearCheckAllValidity, setCheckAllValidity, updateCheckout } from '@/store/actions/checkout';
import { useAppStore } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import type { FormHandle } from '../../../components/checkoutForms/fields/FormView';
import { checkoutEvents } from '../checkoutEvents';
import { clearPaymentFailure } from '../checkoutSession';
import { paysWithStoredCard } from '../checkoutState';
import { prefillPayer } from '../form/cardHolder';
import { bookAndNavigate } from './book';
import { finishEditing } from './finishEditing';
import type { StepScroll } from './useStepScroll';
import type { useStoredCard } from './useStoredCard';

interface StepPress {
  index: number;
  form: RefObject<FormHandle | null>;
  rate: Rate;
  isLoggedIn: boolean;
  scroll: StepScroll;
  storedCard: ReturnType<typeof useStoredCard>;
  onAccepted: () => void;
}

/** What the button at the foot of a step does: on to the next one, and from the last one to the booking. */
export const useStepPress = ({ index, form, scroll, storedCard, onAccepted, ...booking }: StepPress) => {
  const store = useAppStore();
  // Holds rate and isLoggedIn. They are read when the booking is made, so a rate replaced during
  // the waits is booked as it stands by then.
  const latestBooking = useLatest(booking);
  const savesCard = useRef(false);
  const [isOfflineDialogOpen, setIsOfflineDialogOpen] = useState(false);

  const isBusy = useRef(false);
  const inFront = useLatest(useContext(PageInFront));
  /** False once the traveller has gone back or left, has a question to answer, or has booked. */
  const isStillHere = () => inFront.current && store.getState().checkoutData.currentStep === index;

  const hasStoredCards = () => paysWithStoredCard(store.getState(), latestBooking.current.isLoggedIn);

  const book = async () => {
    const hasNoNetwork = await isOffline();
    // Also keeps the offline dialog from opening over a page the traveller has moved on to.
    if (!isStillHere()) return;
    if (hasNoNetwork) return setIsOfflineDialogOpen(true);
    // Where stored cards pay, no typed card is saved, whatever the switch said last.
    bookAndNavigate(store, { ...latestBooking.current, savesCard: !hasStoredCards() && savesCard.current });
  };

  const navigateForward = async () => {
    store.dispatch(clearPaymentFailure());
    // With four steps, index 3 books, while index 1 asks for step 2.
    if (index + 1 === store.getState().checkoutData.data.steps.length) return book();
    checkoutEvents.nextTapped(store.getState());
    store.dispatch(updateCheckout(index + 1));
  };

  // Gives the path of the first mistake, with ['your_details', 'contact', 'phone'] becoming
  // 'your_details.contact.phone', the form in which scroll looks fields up. Without a mistake it
  // names a field still being checked, or undefined if there is none.
  const findObstacle = (filledIn: FormHandle) => {
    const [mistake] = filledIn.validate().errors;
    return mistake ? mistake.path.join('.') : getFieldUnderCheck(store.getState);
  };

  const press = async () => {
    // Comes before the wait in finishEditing, which leaves the code field time to report before
    // canPay is asked.
    storedCard.finishCode();
    const doesMailArrive = await finishEditing(store, () =>
      scroll.toField(getFieldUnderCheck(store.getState)),
    );
    if (!isStillHere()) return;
    // The first step goes through its form in any case. On later ones a stored card replaces the
    // form's checks, and only its security code has to be right.
    if (index > 0 && hasStoredCards()) {
      if (storedCard.canPay()) await navigateForward();
      else scroll.toMistake(storedCard.codeField());
      return;
    }
    // The checkout was left meanwhile.
    if (!form.current) return;
    const obstacle = findObstacle(form.current);
    if (obstacle !== undefined || !doesMailArrive) {
      store.dispatch(setCheckAllValidity());
      scroll.toMistake(obstacle);
      return;
    }
    store.dispatch(clearCheckAllValidity());
    if (index === 0) store.dispatch(prefillPayer());
    onAccepted();
    await navigateForward();
    checkoutEvents.nextStepTapped(store.getState());
  };

  return {
    /**
     * Ignores further presses until this one is dealt with. After a booking that is when the form is back: the host may
     * take its time to open the next page.
     */
    onButtonPressed: async () => {
      if (isBusy.current || !isStillHere()) return;
      isBusy.current = true;
      // The flag is lowered even when the press fails; otherwise the button would stay dead for
      // good.
      await press().finally(() => {
        isBusy.current = false;
      });
    },
    isOfflineDialogOpen,
    closeOfflineDialog: () => setIsOfflineDialogOpen(false),
    toggleSaveThisCard: (isToBeSaved: boolean) => {
      savesCard.current = isToBeSaved;
    },
  };
};

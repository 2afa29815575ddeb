/*
 * Draws one step of the checkout and ties its hooks together. The form, the scrolling, the stored
 * card, a refused payment and the button press each have a hook, and what one returns goes into
 * the next: the scroll commands reach the failure and press hooks, and their results end up in the
 * footer's button. Header, payment details and footer share one sheet object, so whichever opens
 * it, the same bottom sheet answers. While a card is being stored, a spinner stands in for the
 * form and the price footer is gone.
 */
import { memo, useContext, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { KeyboardRoom } from '@/shared/kit/KeyboardRoom';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { PageInFront } from '@/shared/kit/pageInFront';
import type { PressGuard } from '@/shared/kit/pressGuard';
import { colors, tokens } from '@/shared/kit/tokens';
import { useLowWindow } from '@/shared/kit/useLowWindow';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { translate } from '@/shared/translations/translate';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import type { StepSchema } from '@/store/model/checkout';
import type { Rate } from '@/store/model/prices';
import type { FormHandle } from '../../../components/checkoutForms/fields/FormView';
import { panelColumn } from '../../../components/page/panelColumn';
import { CheckoutDialog } from '../CheckoutDialog';
import { checkoutEvents, getAnalyticsEventPrefix } from '../checkoutEvents';
import { CheckoutPriceFooter } from '../footer/CheckoutPriceFooter';
import type { FooterProps } from '../footer/footerProps';
import { useHasPriceDropped } from '../footer/useHasPriceDropped';
import { prefillPayer } from '../form/cardHolder';
import { StepForm } from '../form/StepForm';
import { useBuiltForm } from '../form/useBuiltForm';
import { type HeaderBarHandle, HeaderBarWithStickySummary } from '../HeaderBarWithStickySummary';
import { PaymentContent } from '../paymentStep/PaymentContent';
import { usePaymentOpening } from '../paymentStep/usePaymentOpening';
import { CheckoutPaymentDetail } from '../roomCard/CheckoutPaymentDetail';
import { CheckoutRoomSummaryCard } from '../roomCard/CheckoutRoomSummaryCard';
import { SaveContactNumber } from './SaveContactNumber';
import { StepBanners } from './StepBanners';
import { StepSheetView } from './StepSheetView';
import { useStepSheet } from './stepSheet';
import { usePaymentFailure } from './usePaymentFailure';
import { useStepPress } from './useStepPress';
import { useStepScroll } from './useStepScroll';
import { useStoredCard } from './useStoredCard';

interface CheckoutStepProps {
  /**
   * Counted from 0, as in checkoutData.data.steps and checkoutData.currentStep.
   */
  index: number;
  spec: StepSchema;
  rate: Rate;
  isLoggedIn: boolean;
  /** Shared by all steps, or the second of two quick presses on Next would book. */
  guardPress: PressGuard;
  onBack: () => void;
}

/**
 * Wrapped in memo below, so a render of the parent reaches the step only when one of these props
 * has changed by identity. Changes of the store, the context or its own state still redraw it.
 */
const DrawnStep = ({ index, spec, rate, isLoggedIn, guardPress, onBack }: CheckoutStepProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const isLow = useLowWindow();
  const dispatch = useAppDispatch();
  const isPayment = spec.id === 'payment';
  // With three steps, index 2 gives 2 + 1 === 3, so the button books and carries the lock; index 1
  // gives false, and the button leads on.
  const isLast = useAppSelector(({ checkoutData }) => index + 1 === checkoutData.data.steps.length);
  const leadsWithTotalCost = useAppSelector(({ config }) => config.hotelsTotalCostUpfrontEnabled);
  const isInFront = useContext(PageInFront);
  // True from the start, so that the form shows at once. False unmounts the scroll view with the
  // form inside it, and the refs to them are null until it turns true again.
  const [createCardFinished, changeCreateCardStatus] = useState(true);

  const formView = useRef<FormHandle>(null);
  // Has to come before useStepScroll, which registers its own way of scrolling with this
  // focusService.
  const { form, focusService, checkCardCountry } = useBuiltForm(spec, rate);
  usePaymentOpening(isPayment, checkCardCountry);
  const { scrollView, content, scroll } = useStepScroll(focusService);
  const storedCard = useStoredCard();
  // Gets codeField as a function, because the native field is looked up only at the moment a
  // refusal has to be shown.
  const { wouldFailAgain, changeModifiedOnPaymentError, noteChange } = usePaymentFailure(
    scroll,
    storedCard.codeField,
  );
  const press = useStepPress({
    index,
    form: formView,
    rate,
    isLoggedIn,
    scroll,
    storedCard,
    // True stands for "not modified since". Setting it when a form is accepted arms the lock
    // again: if the booking that follows is refused, the button stays disabled until the traveller
    // changes something.
    onAccepted: () => changeModifiedOnPaymentError(true),
  });

  const stepSheet = useStepSheet();
  // Goes to the footer on the page and to the bottom sheet alike, so that both show the same rate
  // and the same button in the same state.
  const footer: FooterProps = {
    rate,
    hasPriceDropped: useHasPriceDropped(),
    currentStep: index,
    analyticsEventPrefix: useAppSelector(getAnalyticsEventPrefix),
    button: {
      title: translate(isLast ? 'hdb_book_button_title' : 'hdb_next_button_title'),
      hasLock: isLast,
      isDisabled: wouldFailAgain,
      // Two guards work here: guardPress spans the steps, while the busy flag inside
      // onButtonPressed belongs to this step alone and lasts until its press is dealt with.
      onPress: () => guardPress(press.onButtonPressed),
    },
    sheet: stepSheet.sheet,
  };
  const header = useRef<HeaderBarHandle>(null);
  // Looks the header up at the time of the press, so the callback can be handed out before the
  // header is mounted.
  const openRateDetails = useSteadyCallback(() => header.current?.openBottomSheet());
  const stepForm = (
    <StepForm
      ref={formView}
      form={form}
      onChange={path => {
        // Any change of the form counts as an attempt to mend a refusal. One that names a field
        // has its booking errors cleared, any other just unlocks the button.
        noteChange();
        // The fields for the other person appear at the end.
        if (path[0] === 'bookingForOther') scroll.toEnd();
      }}
      onRestart={() => {
        // Jumps without animation. On the payment step the payer is then filled in once more,
        // since otherwise that happens only when the first step is accepted.
        scroll.toTop();
        if (isPayment) dispatch(prefillPayer());
      }}
      stepId={spec.id ?? ''}
    />
  );

  return (
    <PageUnderSheet sheet={<StepSheetView footer={footer} stepSheet={stepSheet} />} style={styles.page}>
      <HeaderBarWithStickySummary ref={header} onBack={onBack} sheet={stepSheet.sheet} />
      {createCardFinished ? (
        <ScrollView
          ref={scrollView}
          automaticallyAdjustKeyboardInsets
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          // An iPhone's clock leads nowhere where the steps below answer it, too.
          scrollsToTop={isInFront}
        >
          <View ref={content}>
            {!isPayment && <CheckoutRoomSummaryCard onPress={openRateDetails} rate={rate} />}
            {isPayment && leadsWithTotalCost && <CheckoutPaymentDetail rate={rate} sheet={stepSheet.sheet} />}
            <View style={styles.form}>
              {isPayment ? (
                <PaymentContent
                  form={stepForm}
                  isLoggedIn={isLoggedIn}
                  rate={rate}
                  spec={spec}
                  storedCards={{
                    ...storedCard.callbacks,
                    changeCreateCardStatus,
                    changeModifiedOnPaymentError,
                  }}
                  toggleSaveThisCard={press.toggleSaveThisCard}
                />
              ) : (
                stepForm
              )}
              {!isPayment && isLoggedIn && <SaveContactNumber />}
            </View>
          </View>
        </ScrollView>
      ) : (
        <View style={styles.waiting}>
          <LmrSpinner />
        </View>
      )}
      {/* Lifted over the keyboard as well, banners and price would leave the form no room. */}
      {isLow && <KeyboardRoom />}
      <StepBanners isWaiting={!createCardFinished} openRateDetails={openRateDetails} rate={rate} />
      {createCardFinished && <CheckoutPriceFooter {...footer} />}
      <SafeAreaView edges={['bottom']} style={styles.foot} />
      {!isLow && <KeyboardRoom />}
      <UpdateReport />
      <CheckoutDialog
        actions={[
          { text: translate('BC_error_ok_button'), type: 'primary', callback: press.closeOfflineDialog },
        ]}
        isOpen={press.isOfflineDialogOpen}
        text="hdb_internet_connection_not_working"
        title="hdb_sorry_lost_you"
      />
    </PageUnderSheet>
  );
};

/** One page of the partner's form, with what is being booked above it and the price below. */
export const CheckoutStep = memo(DrawnStep);

/** Reports every change of the checkout, each key that is typed among them. */
const UpdateReport = () => {
  const store = useAppStore();
  // The selected value isn't used. Selecting it makes this small component render whenever the
  // form object is replaced, without drawing the whole step again for each key.
  useAppSelector(({ form }) => form);
  // Has no dependency list, so it runs after every render, the first included, and reads the state
  // as it is by then.
  useEffect(() => {
    checkoutEvents.checkoutUpdated(store.getState());
  });
  return null;
};

const sheet = LmrDynamicStyleSheet.create({
  page: { backgroundColor: colors.backgroundColor },
  form: { ...panelColumn, paddingVertical: tokens.spacingLg, gap: tokens.spacingLg },
  waiting: { flex: 1, justifyContent: 'center' },
  /** Keeps clear of the phone's own bar. Without any height, Android would leave no room for that. */
  foot: { minHeight: 1 },
});

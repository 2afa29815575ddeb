/*
 * Shows the checkout steps and decides when they may be used. The store holds the current step
 * index and the list of steps; `StepStack` gets both the index and `renderStep`, which turns an
 * index into either a loading view or a checked, usable step. Back presses from the steps and from
 * the device meet in `goBack`, which moves one step back or, on the first step, toggles the
 * question about leaving. The dialogs for a lost or dearer rate, that question, a booking under
 * way and a departure each turn `PageInFront` off for the steps.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nameInCrashReports } from '@/app/crashReport';
import type { ModuleVisibilityProperties } from '@/app/ModuleVisibility';
import { useAlertInFront } from '@/app/useAlertInFront';
import { Later } from '@/shared/kit/Later';
import { PageInFront, useBackButton } from '@/shared/kit/pageInFront';
import { DOUBLE_TAP, usePressGuard } from '@/shared/kit/pressGuard';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { CheckoutAlert } from './CheckoutAlert';
import { checkoutEvents, getAnalyticsEventPrefix } from './checkoutEvents';
import { navigateBack } from './checkoutSession';
import { isConfigurationLoaded, isRateGone } from './checkoutState';
import { LoadingStep } from './LoadingStep';
import { RetainPopup } from './leave/RetainPopup';
import { AvailabilityAndPriceCheckOnCheckoutPage } from './preCheck/AvailabilityAndPriceCheckOnCheckoutPage';
import { ChangeDialog } from './preCheck/ChangeDialog';
import { CHECK_LEVEL, type Outcome, TEST_STATUS } from './preCheck/testOutcome';
import { useDearerPrice } from './preCheck/useDearerPrice';
import { StepStack } from './StepStack';
import { CheckoutStep } from './step/CheckoutStep';
import { useCardRules } from './useCardRules';
import { useCheckoutSession } from './useCheckoutSession';
import { useLastRate } from './useLastRate';
import { useLeavingAlerts } from './useLeavingAlerts';

const soldOut: Outcome = { status: TEST_STATUS.ENTITY_UNAVAILABLE, level: CHECK_LEVEL.RATE };
/**
 * Built once outside the component, like the one above, so each dialog gets the same object on
 * every render.
 */
const dearer: Outcome = { status: TEST_STATUS.PRICE_INCREASED, level: CHECK_LEVEL.RATE };

/** Books a room in two steps: who is staying, and how it is paid. */
export const CheckoutPage = ({ screenIsInForeground = true }: Partial<ModuleVisibilityProperties>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const rate = useLastRate();
  const isGone = useAppSelector(isRateGone);
  // Only ever set to true here, so once the traveller leaves, the dialogs below stay closed for as
  // long as this page is mounted.
  const [isLeaving, setIsLeaving] = useState(false);
  const { isDearer, accept } = useDearerPrice(rate);
  const isLoaded = useAppSelector(isConfigurationLoaded);
  // No more of it: the rest changes while the traveller types.
  const currentStep = useAppSelector(({ checkoutData }) => checkoutData.currentStep);
  const steps = useAppSelector(({ checkoutData }) => checkoutData.data.steps);
  const analyticsEventPrefix = useAppSelector(getAnalyticsEventPrefix);
  const { isLoggedIn, isBooking } = useCheckoutSession();
  // Made here and handed to each step, so presses on different steps pass through one guard. Back
  // presses have their own.
  const guardPress = usePressGuard();
  useLeavingAlerts();
  const alert = useAlertInFront();
  useCardRules();

  const isInFront = useContext(PageInFront);
  const [isRetainPopupOpen, setRetainPopup] = useState(false);
  // The second of two quick presses on "back" isn't meant for the step below.
  const guardBack = usePressGuard(DOUBLE_TAP);
  const goBack = useSteadyCallback(() =>
    guardBack(() => {
      // At index 1 this goes back to index 0. At index 0 the first press opens the question and
      // the next one closes it.
      if (currentStep > 0) dispatch(navigateBack());
      else setRetainPopup(!isRetainPopupOpen);
    }),
  );
  useBackButton(() => {
    goBack();
    // A press that only closes the question isn't reported.
    if (!isRetainPopupOpen) checkoutEvents.androidBackTapped(store.getState());
    return true;
  });

  const leave = () => setIsLeaving(true);
  /** Another page is about to open or to come back: here nothing is asked any more. */
  const isOver = isBooking || isLeaving;
  const renderStep = (index: number) => {
    const spec = steps[index]?.spec;
    // An index beyond the list gives no spec and lands here too. The loading view also gets
    // `goBack`, so the traveller isn't stuck while waiting.
    if (!isLoaded || !rate || !spec) return <LoadingStep onBack={goBack} />;
    return (
      <AvailabilityAndPriceCheckOnCheckoutPage
        isFirstStep={index === 0}
        onLeave={leave}
        screenIsInForeground={screenIsInForeground}
      >
        <CheckoutStep
          guardPress={guardPress}
          index={index}
          isLoggedIn={isLoggedIn}
          onBack={goBack}
          rate={rate}
          spec={spec}
        />
      </AvailabilityAndPriceCheckOnCheckoutPage>
    );
  };
  // A lost rate outranks a dearer one: if `isGone` and `isDearer` are both true, only the first
  // dialog opens, and it offers no way to continue.
  return (
    <View style={styles.page}>
      {/* Nothing is booked beneath an open question. */}
      <PageInFront value={isInFront && !isOver && !isGone && !isDearer && !isRetainPopupOpen}>
        <CheckoutAlert value={alert}>
          <StepStack current={currentStep} renderStep={renderStep} />
        </CheckoutAlert>
      </PageInFront>
      {/* One for each, as the host's dialog needn't change its words while it is open. */}
      <ChangeDialog
        isOpen={isGone && !isOver && screenIsInForeground}
        onChooseAnother={leave}
        outcome={soldOut}
      />
      <ChangeDialog
        isOpen={isDearer && !isGone && !isOver && screenIsInForeground}
        onChooseAnother={leave}
        onContinue={accept}
        outcome={dearer}
      />
      <Later>
        <RetainPopup
          analyticsEventPrefix={analyticsEventPrefix}
          isRetainPopupOpen={isRetainPopupOpen}
          navigateBack={() => dispatch(navigateBack())}
          setRetainPopup={setRetainPopup}
        />
      </Later>
    </View>
  );
};
// The string differs from the component's name, so renaming the component doesn't change it.
nameInCrashReports('CheckoutForm', CheckoutPage);

const styles = StyleSheet.create({ page: { flex: 1 } });

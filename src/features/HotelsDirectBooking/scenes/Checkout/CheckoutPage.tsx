import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nameInCrashReports } from '@/app/crashReport';
import type { ModuleVisibilityProperties } from '@/app/ModuleVisibility';
import { useBackButton } from '@/shared/kit/pageInFront';
import { usePressGuard } from '@/shared/ui/pressGuard';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { useLastRate } from '../../components/useLastRate';
import { checkoutEvents, getAnalyticsEventPrefix } from './checkoutEvents';
import { navigateBack } from './checkoutSession';
import { isConfigurationLoaded, isRateGone } from './checkoutState';
import { LoadingStep } from './LoadingStep';
import { RetainPopup } from './leave/RetainPopup';
import { AvailabilityAndPriceCheckOnCheckoutPage } from './preCheck/AvailabilityAndPriceCheckOnCheckoutPage';
import { ChangeDialog } from './preCheck/ChangeDialog';
import { CHECK_LEVEL, type Outcome, TEST_STATUS } from './preCheck/testOutcome';
import { StepStack } from './StepStack';
import { CheckoutStep } from './step/CheckoutStep';
import { useCardRules } from './useCardRules';
import { useCheckoutSession } from './useCheckoutSession';
import { useLeavingAlerts } from './useLeavingAlerts';

const soldOut: Outcome = { status: TEST_STATUS.ENTITY_UNAVAILABLE, level: CHECK_LEVEL.RATE };

/** Books a room in two steps: who is staying, and how it is paid. */
export const CheckoutPage = ({ screenIsInForeground = true }: Partial<ModuleVisibilityProperties>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const rate = useLastRate();
  const isGone = useAppSelector(isRateGone);
  const [isLeaving, setIsLeaving] = useState(false);
  const isForSale = !isGone && !isLeaving;
  const isLoaded = useAppSelector(isConfigurationLoaded);
  const { currentStep, data } = useAppSelector(({ checkoutData }) => checkoutData);
  const analyticsEventPrefix = useAppSelector(getAnalyticsEventPrefix);
  const isLoggedIn = useCheckoutSession();
  const guardPress = usePressGuard();
  useLeavingAlerts();
  useCardRules();

  const [isRetainPopupOpen, setRetainPopup] = useState(false);
  const goBack = () => {
    if (currentStep > 0) dispatch(navigateBack());
    else setRetainPopup(!isRetainPopupOpen);
  };
  useBackButton(() => {
    goBack();
    checkoutEvents.androidBackTapped(store.getState());
    return true;
  });

  const leave = () => setIsLeaving(true);
  const steps =
    isLoaded && rate
      ? data.steps.slice(0, currentStep + 1).map(({ spec }, index) => (
          <Fragment key={spec.id}>
            <CheckoutStep
              guardPress={guardPress}
              index={index}
              isLoggedIn={isLoggedIn}
              onBack={goBack}
              rate={rate}
              spec={spec}
            />
            <AvailabilityAndPriceCheckOnCheckoutPage
              isFirstStep={index === 0}
              onLeave={leave}
              screenIsInForeground={screenIsInForeground && isForSale && index === currentStep}
            />
          </Fragment>
        ))
      : [<LoadingStep key="loading" onBack={goBack} />];
  return (
    <View style={styles.page}>
      <StepStack steps={steps} />
      <ChangeDialog
        isOpen={isGone && !isLeaving && screenIsInForeground}
        onChooseAnother={leave}
        outcome={soldOut}
      />
      <RetainPopup
        analyticsEventPrefix={analyticsEventPrefix}
        isRetainPopupOpen={isRetainPopupOpen}
        navigateBack={() => dispatch(navigateBack())}
        setRetainPopup={setRetainPopup}
      />
    </View>
  );
};
nameInCrashReports('CheckoutForm', CheckoutPage);

const styles = StyleSheet.create({ page: { flex: 1 } });

import { type ReactNode, useContext, useEffect, useState } from 'react';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useAppStore } from '@/store/hooks';
import { ChangeDialog } from './ChangeDialog';
import { PriceWatch } from './PriceWatch';
import type { Outcome } from './testOutcome';

interface AvailabilityAndPriceCheckProps {
  isFirstStep: boolean;
  /** Also false while another app is in front. */
  screenIsInForeground: boolean;
  onLeave: () => void;
  children: ReactNode;
}

/** Around a step: makes sure, while it is filled in, that its room is still available at the price on show. */
export const AvailabilityAndPriceCheckOnCheckoutPage = ({
  isFirstStep,
  screenIsInForeground,
  onLeave,
  children,
}: AvailabilityAndPriceCheckProps) => {
  const store = useAppStore();
  const [change, setChange] = useState<{ outcome: Outcome; isOpen: boolean }>();
  const [watch] = useState(
    () => new PriceWatch(store, isFirstStep, outcome => setChange({ outcome, isOpen: true })),
  );

  const isInFront = useContext(PageInFront);
  const isWatching = isInFront && screenIsInForeground;
  useEffect(() => {
    watch.setInFront(isWatching);
    return () => watch.setInFront(false);
  }, [watch, isWatching]);

  const close = () => setChange(change && { ...change, isOpen: false });
  return (
    <>
      <PageInFront value={isInFront && !change?.isOpen}>{children}</PageInFront>
      {change && (
        // Below another page a dialog stays open. To another question of the checkout, this one gives way.
        <PageInFront value={screenIsInForeground}>
          <ChangeDialog
            isOpen={change.isOpen && isWatching}
            onChooseAnother={() => {
              close();
              onLeave();
              watch.accept(change.outcome);
            }}
            onContinue={() => {
              close();
              watch.goOn(change.outcome);
            }}
            outcome={change.outcome}
          />
        </PageInFront>
      )}
    </>
  );
};

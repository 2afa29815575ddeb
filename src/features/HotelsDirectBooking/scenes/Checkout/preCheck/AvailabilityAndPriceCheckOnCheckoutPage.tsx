import { useEffect, useState } from 'react';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { ChangeDialog } from './ChangeDialog';
import { PriceWatch } from './PriceWatch';
import type { Outcome } from './testOutcome';

interface AvailabilityAndPriceCheckProps {
  isFirstStep: boolean;
  /** Its step is what the traveller sees, and the rate is still on offer. */
  screenIsInForeground: boolean;
  onLeave: () => void;
}

/** Makes sure, while a step is filled in, that its room can still be had at the price on show. */
export const AvailabilityAndPriceCheckOnCheckoutPage = ({
  isFirstStep,
  screenIsInForeground,
  onLeave,
}: AvailabilityAndPriceCheckProps) => {
  const store = useAppStore();
  const [change, setChange] = useState<{ outcome: Outcome; isOpen: boolean }>();
  const [watch] = useState(
    () => new PriceWatch(store, isFirstStep, outcome => setChange({ outcome, isOpen: true })),
  );

  const isWatching = useAppSelector(({ disablePrecheck }) => !disablePrecheck) && screenIsInForeground;
  useEffect(() => watch.setInFront(isWatching), [watch, isWatching]);
  useEffect(() => () => watch.stop(), [watch]);

  if (!change) return null;
  const { outcome, isOpen } = change;
  const close = () => setChange({ outcome, isOpen: false });
  return (
    <ChangeDialog
      isOpen={isOpen && isWatching}
      onChooseAnother={() => {
        close();
        onLeave();
        watch.accept(outcome);
      }}
      onContinue={() => {
        close();
        watch.goOn(outcome);
      }}
      outcome={outcome}
    />
  );
};

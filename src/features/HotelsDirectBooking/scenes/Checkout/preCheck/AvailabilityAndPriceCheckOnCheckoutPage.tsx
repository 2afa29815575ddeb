import { type ReactNode, useContext, useEffect, useState } from 'react';
import { popToHotelDetails } from '@/app/navigation';
import { PageInFront } from '@/shared/kit/pageInFront';
import { translate } from '@/shared/translations/translate';
import { useAppStore } from '@/store/hooks';
import { CheckoutDialog } from '../CheckoutDialog';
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
  const [isNightOver, setNightOver] = useState(false);
  const [watch] = useState(
    () =>
      new PriceWatch(
        store,
        isFirstStep,
        outcome => setChange({ outcome, isOpen: true }),
        () => setNightOver(true),
      ),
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
      <PageInFront value={isInFront && !isNightOver && !change?.isOpen}>{children}</PageInFront>
      {change && (
        // Below another page a dialog stays open. To another question of the checkout, this one gives way.
        <PageInFront value={screenIsInForeground}>
          <ChangeDialog
            isOpen={change.isOpen && isWatching && !isNightOver}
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
      <CheckoutDialog
        actions={[
          {
            text: translate('hdb_refresh'),
            type: 'primary',
            callback: () => {
              onLeave();
              // There, the stay goes on from tonight.
              popToHotelDetails();
            },
          },
        ]}
        isOpen={isNightOver && isWatching}
        text="hdb_search_expired_15_mins"
        title="hdb_welcome_back"
      />
    </>
  );
};

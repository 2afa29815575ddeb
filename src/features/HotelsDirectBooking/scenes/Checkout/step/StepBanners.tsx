import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLowWindow } from '@/shared/kit/useLowWindow';
import { setCheckRatePriceDropFlag } from '@/store/actions/priceChecks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { isPolicyChange } from '@/store/slices/checkPricesAndAvailability';
import { ConfidenceMessages } from '../banners/ConfidenceMessages';
import { PolicyChangeBanner } from '../banners/PolicyChangeBanner';
import { RatePriceDropBanner } from '../banners/RatePriceDropBanner';

type StepBannersProps = {
  rate: Rate;
  /** The step waits for a card to be stored: only news is shown meanwhile. */
  isWaiting: boolean;
  openRateDetails: () => void;
};

/** News of the rate, and what speaks for it. */
export const StepBanners = ({ rate, isWaiting, openRateDetails }: StepBannersProps) => {
  const dispatch = useAppDispatch();
  const { ratePriceDropFlag, policyChanged } = useAppSelector(state => state.checkPricesAndAvailability);
  const isLow = useLowWindow();
  const [readChange, setReadChange] = useState<string | null>(null);
  // What has changed back since would be news again.
  if (readChange !== null && readChange !== policyChanged) setReadChange(null);
  const showsPolicyChange = isPolicyChange(policyChanged) && policyChanged !== readChange;
  return (
    <>
      <RatePriceDropBanner
        onDismiss={() => dispatch(setCheckRatePriceDropFlag(false))}
        // One after the other where both would cover the form.
        show={ratePriceDropFlag && !(isLow && showsPolicyChange)}
      />
      <PolicyChangeBanner
        onDismiss={() => setReadChange(policyChanged)}
        readMore={openRateDetails}
        show={showsPolicyChange}
        type={policyChanged ?? undefined}
      />
      {!showsPolicyChange && (
        // Hidden instead of left out, so that messages that were closed stay closed.
        <View style={(isLow || isWaiting) && styles.hidden}>
          <ConfidenceMessages
            creditCardText={rate.creditCardText}
            freeCancellText={rate.freeMessageForRefundable}
          />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ hidden: { display: 'none' } });

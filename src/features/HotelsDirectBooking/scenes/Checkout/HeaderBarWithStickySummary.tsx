import { memo, type Ref, useImperativeHandle } from 'react';
import { HeadingsAround } from '@/shared/kit/leadReader';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { useAppSelector } from '@/store/hooks';
import { getHotelName } from '@/store/selectors/hotelContent';
import { getAnalyticsEventPrefix } from './checkoutEvents';
import type { StepSheet } from './step/stepSheet';

export interface HeaderBarHandle {
  /** Opens all there is to know about the rate. */
  openBottomSheet(): void;
}

type HeaderBarWithStickySummaryProps = {
  ref?: Ref<HeaderBarHandle>;
  onBack: () => void;
  /** Missing while the step loads. */
  sheet?: StepSheet;
};

/** The hotel's name, and the way back. */
export const HeaderBarWithStickySummary = memo(({ ref, onBack, sheet }: HeaderBarWithStickySummaryProps) => {
  const eventName = `${useAppSelector(getAnalyticsEventPrefix)}_BackTapped`;
  useImperativeHandle(ref, () => ({ openBottomSheet: () => sheet?.open('rateDetails') }));
  return (
    // The same on both steps: a screen reader is led to the first heading below, which says what this one is about.
    <HeadingsAround value={undefined}>
      <HeaderBar
        bottomLine
        leftButton={{ icon: 'back', onPress: onBack, eventName }}
        titleText={useAppSelector(getHotelName)}
      />
    </HeadingsAround>
  );
});

import { BottomSheet } from '@/shared/kit/BottomSheet';
import { useLowWindow } from '@/shared/kit/useLowWindow';
import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import {
  RateDetailBottomSheet,
  rateDetailSheetHeight,
} from '../../../components/rates/rateDetails/RateDetailBottomSheet';
import type { FooterProps } from '../footer/footerProps';
import { PriceBreakdownSheet } from '../footer/PriceBreakdownSheet';
import type { useStepSheet } from './stepSheet';

type StepSheetViewProps = { stepSheet: ReturnType<typeof useStepSheet>; footer: FooterProps };

/** The step's bottom sheet. It gets the current rate, so that no old price stands beside a button that books. */
export const StepSheetView = ({ stepSheet, footer }: StepSheetViewProps) => {
  const { ref, sheet, content, onSnap } = stepSheet;
  const leadsWithTotalCost = useAppSelector(({ config }) => Boolean(config.hotelsTotalCostUpfrontEnabled));
  // Three nights, a city tax and what is paid when. On a phone held sideways, title and button would fill most of that.
  const isBreakdownShort = !useLowWindow() && content === 'priceBreakdown' && !leadsWithTotalCost;
  return (
    <BottomSheet
      ref={ref}
      dimsBackground
      onSnap={onSnap}
      snapPoints={[isBreakdownShort ? '60%' : rateDetailSheetHeight, 0]}
    >
      {content === 'rateDetails' && <ChosenRateDetails closeBottomSheet={sheet.close} rate={footer.rate} />}
      {content === 'priceBreakdown' && <PriceBreakdownSheet {...footer} />}
    </BottomSheet>
  );
};

const ChosenRateDetails = ({ rate, closeBottomSheet }: { rate: Rate; closeBottomSheet: () => void }) => (
  <RateDetailBottomSheet
    childrenAndExtraBed={useAppSelector(({ hotelStatic }) => hotelStatic.hotel.childrenAndExtraBed)}
    closeBottomSheet={closeBottomSheet}
    policyChanged={
      useAppSelector(({ checkPricesAndAvailability }) => checkPricesAndAvailability.policyChanged) ?? ''
    }
    roomTypes={useAppSelector(selectRoomTypes)}
    selectedRate={rate}
  />
);

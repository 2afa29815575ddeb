/*
 * Fills a step's bottom sheet with the rate details or the price breakdown, whichever the sheet
 * state names. The first snap point is the open height and the second, 0, is closed; these are the
 * indexes 0 and 1 that the sheet's open and close snap to and that onSnap reads back.
 */
import { BottomSheet } from '@/shared/kit/BottomSheet';
import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import { priceBreakdownHeight } from '../../../components/rates/priceBreakdown/PriceBreakdown';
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
  // Only a breakdown without the total cost upfront takes the lower height. Before the first
  // opening content is null, which gives the height of the rate details with nothing drawn inside.
  const isBreakdownShort = content === 'priceBreakdown' && !leadsWithTotalCost;
  return (
    <BottomSheet
      ref={ref}
      dimsBackground
      onSnap={onSnap}
      snapPoints={[isBreakdownShort ? priceBreakdownHeight : rateDetailSheetHeight, 0]}
    >
      {content === 'rateDetails' && <ChosenRateDetails closeBottomSheet={sheet.close} rate={footer.rate} />}
      {content === 'priceBreakdown' && <PriceBreakdownSheet {...footer} />}
    </BottomSheet>
  );
};

/**
 * Its store reads run only while the rate details are the content. A missing policyChanged is
 * passed on as an empty string.
 */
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

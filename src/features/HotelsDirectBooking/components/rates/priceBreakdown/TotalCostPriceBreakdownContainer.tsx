/*
 * Reads the nights from the store and adds them after the caller's props, so the store's number
 * wins.
 */
import { useAppSelector } from '@/store/hooks';
import { getStayNights } from '@/store/selectors/stayDates';
import { TotalCostPriceBreakdown, type TotalCostPriceBreakdownProps } from './TotalCostPriceBreakdown';

export const TotalCostPriceBreakdownContainer = (props: Omit<TotalCostPriceBreakdownProps, 'nights'>) => (
  <TotalCostPriceBreakdown {...props} nights={useAppSelector(getStayNights)} />
);

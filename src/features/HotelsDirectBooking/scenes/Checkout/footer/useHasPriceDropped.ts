import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';

/** Whether the rate has become cheaper while its step was open, even after the banner that said so was closed. */
export const useHasPriceDropped = (): boolean => {
  const isToldNow = useAppSelector(state => state.checkPricesAndAvailability.ratePriceDropFlag);
  const [hasDropped, setHasDropped] = useState(isToldNow);
  if (isToldNow && !hasDropped) setHasDropped(true);
  return hasDropped;
};

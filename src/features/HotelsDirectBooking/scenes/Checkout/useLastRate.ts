import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getChosenRate } from '@/store/selectors/rates';

/**
 * The chosen rate. When the hotel's page below loads newer prices that lack it, the last one stays on show: without it
 * the checkout would have nothing to show.
 */
export const useLastRate = () => {
  const rate = useAppSelector(getChosenRate);
  const [last, setLast] = useState(rate);
  if (rate && rate !== last) setLast(rate);
  return rate ?? last;
};

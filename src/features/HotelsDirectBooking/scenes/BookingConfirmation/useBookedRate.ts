import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getChosenRate } from '@/store/selectors/rates';

/** The rate as it was booked: the hotel's page below goes on loading prices, and may lose it or change what it costs. */
export const useBookedRate = () => {
  const rate = useAppSelector(getChosenRate);
  const [booked, setBooked] = useState(rate);
  if (!booked && rate) setBooked(rate);
  return booked;
};

import { useState } from 'react';
import { getPriceDiff } from '@/platform/money';
import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { isAccepted } from './replacePrices';

/**
 * Newer prices that the hotel's page below loads by itself can make the rate dearer, too. Answers whether that is still
 * to be told.
 */
export const useDearerPrice = (rate: Rate | null) => {
  const isKnown = isAccepted(useAppSelector(({ hotelPrices }) => hotelPrices.prices));
  const total = rate?.price?.rawTotal ?? 0;
  const [toldTotal, setToldTotal] = useState(total);
  if (total < toldTotal || (isKnown && total !== toldTotal)) setToldTotal(total);
  return {
    isDearer: !isKnown && getPriceDiff(toldTotal, total).rate > 0,
    accept: () => setToldTotal(total),
  };
};

import { createContext } from 'react';
import type { HotelOnList } from '@/app/payloads';

/**
 * What the list that the hotel was chosen from knew of it. The details page hands it down to its prices, which
 * compare themselves with it.
 */
export const KnownFromList = createContext<
  Pick<HotelOnList, 'dayViewPrice' | 'dayViewCheapestOfferPartnerId'>
>({});

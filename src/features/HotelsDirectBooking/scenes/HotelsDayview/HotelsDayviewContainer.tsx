/*
 * Brings together what the results screen shows at its start and what the store holds. The search
 * parameters and filters are settled into one opening, which goes to the view with the stored
 * results and the store itself.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { ModuleVisibilityProperties } from '@/app/ModuleVisibility';
import type { ResultsOpening } from '@/app/payloads';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { HotelsDayview } from './HotelsDayview';
import { settleOpening } from './openingSearch';
import { pickStoredResults } from './storedResults';

type HotelsDayviewContainerProps = Pick<
  ResultsOpening,
  'searchParameters' | 'preFilters' | 'discountsEnabled'
> &
  Partial<ModuleVisibilityProperties>;

export const HotelsDayviewContainer = ({
  searchParameters,
  preFilters,
  discountsEnabled = false,
  screenIsInForeground = true,
}: HotelsDayviewContainerProps) => {
  // Settled on the first render only: props that change later leave this opening as it is.
  const [opening] = useState(() => settleOpening(searchParameters, preFilters));
  return (
    <HotelsDayview
      opening={opening}
      stored={useAppSelector(pickStoredResults, shallowEqual)}
      store={useAppStore()}
      screenIsInForeground={screenIsInForeground}
      discountsEnabled={discountsEnabled}
    />
  );
};

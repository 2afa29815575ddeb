import { useState } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { ModuleVisibilityProperties } from '@/app/ModuleVisibility';
import type { AppStore } from '@/store/types';
import type { DayViewProperties } from './deeplinkPropsTransformer';
import { HotelsDayview } from './HotelsDayview';
import { settleOpening } from './openingSearch';
import { pickStoredResults } from './storedResults';

type HotelsDayviewContainerProps = Pick<
  DayViewProperties,
  'searchParameters' | 'preFilters' | 'discountsEnabled'
> &
  Partial<ModuleVisibilityProperties>;

export const HotelsDayviewContainer = ({
  searchParameters,
  preFilters,
  discountsEnabled = false,
  screenIsInForeground = true,
}: HotelsDayviewContainerProps) => {
  const [opening] = useState(() => settleOpening(searchParameters, preFilters));
  return (
    <HotelsDayview
      opening={opening}
      stored={useSelector(pickStoredResults, shallowEqual)}
      store={useStore() as AppStore}
      screenIsInForeground={screenIsInForeground}
      discountsEnabled={discountsEnabled}
    />
  );
};

import { useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { ModuleVisibilityProperties } from '@/app/ModuleVisibility';
import type { AppDispatch } from '@/store/types';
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
      dispatch={useDispatch<AppDispatch>()}
      screenIsInForeground={screenIsInForeground}
      discountsEnabled={discountsEnabled}
    />
  );
};

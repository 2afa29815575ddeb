import { useEffect, useEffectEvent, useMemo } from 'react';
import { nameInCrashReports } from '@/app/crashReport';
import { requestCulture } from '@/platform/culture';
import { getTaxiHelper } from '@/services/actions/taxiHelper';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TaxiHelperPage } from './TaxiHelperPage';
import { taxiCardOf } from './taxiCard';

/** Loads the hotel's card each time that it opens. If that fails, an earlier one of the same journey stays. */
export const TaxiHelper = ({ hotelId }: { hotelId: string }) => {
  const { results, finishedLoading } = useAppSelector(state => state.taxiHelper);
  const dispatch = useAppDispatch();
  const load = () => dispatch(getTaxiHelper({ ...requestCulture, hotelId }));

  const loadAtOnce = useEffectEvent(load);
  useEffect(() => {
    loadAtOnce();
  }, []);

  const card = useMemo(() => taxiCardOf(results), [results]);
  return <TaxiHelperPage card={card} hotelId={hotelId} isLoading={!finishedLoading} onRetry={load} />;
};
nameInCrashReports('TaxiHelper', TaxiHelper);

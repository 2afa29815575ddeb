import { useRef } from 'react';
import { popPage } from '@/app/navigation';
import { useAlertInFront } from '@/app/useAlertInFront';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';
import { hotelsBrowsedEvents } from './hotelsBrowsedEvents';

/** Tells the traveller of the first thing that goes wrong, whatever fails after it; "OK" leaves the page. */
export const useFailure = (search: SearchParameters) => {
  const hasTold = useRef(false);
  const alert = useAlertInFront();
  return useSteadyCallback((error: string) => {
    if (hasTold.current) return;
    hasTold.current = true;
    hotelsBrowsedEvents.failed(error, search);
    alert(translate('hdb_something_went_wrong'), translate('hdb_working_hard_to_fix'), [
      { text: 'OK', onPress: popPage },
    ]);
  });
};

import { useEffect } from 'react';
import { reporterOf } from '@/analytics/screenEvents';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { makeRoom } from '@/shared/kit/motion';
import { useRowState } from './rowMemory';

/**
 * A panel among the hotels that the traveller can close. It reports under its own name that it has come and gone. Of
 * panels that come on every page of hotels, each is closed by itself.
 */
export const useDismissal = (name: 'Quick_Filter' | 'Poi_Recommend_Card', pageIndex = 0) => {
  const { value: isDismissed, setValue: setIsDismissed, isNew } = useRowState(`${name} ${pageIndex}`, false);

  const log = (deed: 'Rendered' | 'Closed' | 'Tapped', record: EventRecord = {}) =>
    reporterOf(hotelDayViewPageKey).log(`${name}_${deed}`, record);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reported once, also when there is nothing to show
  useEffect(() => {
    if (isNew) log('Rendered');
  }, []);

  const dismiss = () => {
    log('Closed');
    makeRoom();
    setIsDismissed(true);
  };

  return { isDismissed, dismiss, log };
};

import { useEffect, useState } from 'react';
import { reporterOf } from '@/analytics/screenEvents';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { makeRoom } from '@/shared/kit/motion';

/** A panel among the hotels that the traveller can close. It reports under its own name that it has come and gone. */
export const useDismissal = (name: 'Quick_Filter' | 'Poi_Recommend_Card') => {
  const [isDismissed, setIsDismissed] = useState(false);

  const log = (deed: 'Rendered' | 'Closed' | 'Tapped', record: EventRecord = {}) =>
    reporterOf(hotelDayViewPageKey).log(`${name}_${deed}`, record);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reported once, also when there is nothing to show
  useEffect(() => log('Rendered'), []);

  const dismiss = () => {
    log('Closed');
    makeRoom();
    setIsDismissed(true);
  };

  return { isDismissed, dismiss, log };
};

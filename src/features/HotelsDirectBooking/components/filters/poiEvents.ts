import { harmless } from '@/analytics/harmless';
import { reporterOf } from '@/analytics/screenEvents';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { PoiOption } from '@/store/model/poi';

const { eventName, log } = reporterOf(hotelDayViewPageKey);

/** What the choice of a point of interest reports. */
export const poiEvents = harmless({
  quickSelectorShown: () => log('Poi_QuickSelector_Rendered'),
  quickOptionPressed: (poi: PoiOption) => log('Poi_QuickSelector_Tapped', { poi }),
  listOptionPressed: (poi: PoiOption) => log('Poi_List_Option_Tapped', { poi }),
  /** Sent by the list's own bar. */
  listClosed: `${eventName}_PoiListModal_CloseTapped`,
});

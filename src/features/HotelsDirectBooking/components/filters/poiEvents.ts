import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { PoiOption } from '@/store/model/poi';

const eventName = (name: string) => `${analyticsPrefix}DayView_${name}`;

/** What the choice of a point of interest reports. */
export const poiEvents = {
  quickSelectorShown: () => logBackgroundEvent(eventName('Poi_QuickSelector_Rendered'), {}),
  quickOptionPressed: (poi: PoiOption) => logBackgroundEvent(eventName('Poi_QuickSelector_Tapped'), { poi }),
  listOptionPressed: (poi: PoiOption) => logBackgroundEvent(eventName('Poi_List_Option_Tapped'), { poi }),
  /** Sent by the list's own bar. */
  listClosed: eventName('PoiListModal_CloseTapped'),
};

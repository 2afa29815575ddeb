import { harmless } from '@/analytics/harmless';
import { reporterOf } from '@/analytics/screenEvents';
import { hotelTaxiHelperKey } from '@/platform/screenKeys';
import type { MapApplication } from './mapApplications';

const { log } = reporterOf(hotelTaxiHelperKey);

/** Both the page and the large map over it lead to a map application. */
export type DirectionsPlace = 'page' | 'map';
const prefixes = { page: '', map: 'NaviModal_' } as const;

export type CopiedInfo = 'hotels' | 'location';

export const taxiHelperEvents = harmless({
  directionsPressed: (place: DirectionsPlace, supportedNavigationApp: MapApplication[]) =>
    log(`${prefixes[place]}onNavigationPress`, { supportedNavigationApp }),

  /** Without an application the traveller thought better of it. */
  applicationChosen: (place: DirectionsPlace, app: MapApplication | undefined) =>
    log(`${prefixes[place]}onMapOptionPress`, { app }),

  copied: (info: CopiedInfo, hotelId: string) => log(`${info}_copy_info`, { hotelId }),

  mapShown: (isVisible: boolean) => log(`NaviModal_${isVisible ? 'show' : 'dismiss'}`),
});

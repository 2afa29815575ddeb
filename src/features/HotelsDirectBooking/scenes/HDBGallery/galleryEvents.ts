import { harmless } from '@/analytics/harmless';
import { eventNameOn } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';

/** The gallery reports under the name of the page that opened it. */
export const closeEventName = (analyticsScreen: string) =>
  eventNameOn(analyticsScreen, 'ImageGallery_CloseTapped');

export const galleryEvents = harmless({
  swiped: (analyticsScreen: string) =>
    logBackgroundEvent(eventNameOn(analyticsScreen, 'ImageGallery_Swiped'), {}),
});

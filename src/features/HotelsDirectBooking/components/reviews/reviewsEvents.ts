import { harmless } from '@/analytics/harmless';
import { reporterOf } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { newHotelReviewsPageKey } from '@/platform/screenKeys';

/** The reviews page in events; also for reviews that stand on other pages. */
export const newHotelReviews = 'newHotelReviews';

const { log } = reporterOf(newHotelReviewsPageKey);

export const reviewsEvents = harmless({
  /** The "appE_" inside the name is how the reports know it. */
  pictureTapped: () =>
    logBackgroundEvent(`${analyticsPrefix}appE_${newHotelReviews}_Review_Image_Tapped`, {}),

  filterApplied: (type: string, id: string) => log('Filter_Apply_Tapped_New', { type, ids: id }),
});

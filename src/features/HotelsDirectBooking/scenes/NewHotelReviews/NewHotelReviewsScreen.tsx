/*
 * Wraps the reviews page in `AppRoot`, which receives all the properties, while the page itself
 * gets just the three it reads.
 */
import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { newHotelReviewsPageKey } from '@/platform/screenKeys';
import { NewHotelReviewsPage } from './NewHotelReviewsPage';

type Properties = PageProperties[typeof newHotelReviewsPageKey] & HostProperties;

/** What guests say of a hotel. */
export default function NewHotelReviewsScreen(properties: Properties) {
  // Picked by name so that host properties don't reach the page; a new page property has to be
  // added here and below.
  const { hotelReviews, reviewRatingSummary, HDScrollPosition } = properties;
  return (
    <AppRoot {...properties}>
      <NewHotelReviewsPage
        hotelReviews={hotelReviews}
        reviewRatingSummary={reviewRatingSummary}
        HDScrollPosition={HDScrollPosition}
      />
    </AppRoot>
  );
}

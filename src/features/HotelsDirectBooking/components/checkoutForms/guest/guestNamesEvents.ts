import { harmless } from '@/analytics/harmless';
import { reporterOf } from '@/analytics/screenEvents';
import { checkoutPageKey } from '@/platform/screenKeys';

const { log } = reporterOf(checkoutPageKey);

export const guestNamesEvents = harmless({
  /** `total` counts the guests before the press. */
  addTapped: (maxGuests: number, total: number) => log('CheckoutPage_AddGuest_Tapped', { maxGuests, total }),
  /** `total` counts the guests before one left; places begin with 1. */
  removed: (maxGuests: number, total: number, currentIndex: number) =>
    log('CheckoutPage_MinusGuest_Tapped', { maxGuests, total, currentIndex }),
  guidelinesOpened: (maxGuests: number) => log('CheckoutPage_Guest_GuideLines_Open', { maxGuests }),
  guidelinesClosed: (maxGuests: number) => log('CheckoutPage_Guest_GuideLines_Close', { maxGuests }),
});

/*
 * Joins the endpoint groups into one flat object of functions. A single backend, made from the
 * HTTP client and the configuration, goes to each group, so the groups share its addresses,
 * headers and settings.
 */
import type { Config } from '@/platform/configuration';
import type { HttpClient } from '../http';
import { createBackend } from './backend';
import { bookingEndpoints } from './booking';
import { bookingManagementEndpoints } from './bookingManagement';
import { checkoutEndpoints } from './checkout';
import { hotelEndpoints } from './hotel';
import { cardEndpoints, threeDSecureEndpoints, unifiedPaymentEndpoints } from './payment';
import { reviewEndpoints, translationEndpoints } from './reviews';
import { searchEndpoints } from './search';
import { viewHistoryEndpoints } from './viewHistory';

/** Every endpoint of the back end, over one HTTP client. */
export const createHotelsBffApi = (httpClient: HttpClient, config: Partial<Config> = {}) => {
  const backend = createBackend(httpClient, config);
  // The groups are spread into one object, so their function names must differ: on a clash the
  // later group silently replaces the earlier one.
  return {
    ...searchEndpoints(backend),
    ...hotelEndpoints(backend),
    ...reviewEndpoints(backend),
    ...translationEndpoints(backend),
    ...checkoutEndpoints(backend),
    ...cardEndpoints(backend),
    ...threeDSecureEndpoints(backend),
    ...unifiedPaymentEndpoints(backend),
    ...bookingEndpoints(backend),
    ...bookingManagementEndpoints(backend),
    ...viewHistoryEndpoints(backend),
  };
};

export type HotelsBffApi = ReturnType<typeof createHotelsBffApi>;

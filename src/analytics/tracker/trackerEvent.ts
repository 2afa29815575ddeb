import type { Numeric, Text } from '@/analytics/events/values';

/** The traveller goes on to book. The host's reports rely on the spelling of every field. */
export interface HotelsBookPayload {
  /** For a partner: 1 for a deal, 0 for none. In the app always the text "0". */
  DiscountedPrice: 0 | 1 | '0';
  dbookAvailable: boolean;
  PartnerID: Text;
  PartnerName: Text;
  PriceInGBP: Numeric;
  PricePerRoom?: Numeric;
  PricePerRoomTotal?: Numeric;
  SelectionIndex: null;
  adults: Numeric;
  checkinDate: Text;
  checkoutDate: Text;
  currency: string;
  locale: string;
  market: string;
  rooms: Numeric;
  DestinationPlaceName: Text;
  DestinationPlaceId: Text;

  // On a partner's site
  DeeplinkURL?: Text;
  children?: number;
  childrenAges?: string;
  impressionId?: Text;

  // In the app
  RedirectId?: Text;
  deeplink?: null;
  HotelId?: Text;
  AppName?: string;
  AppVersion?: string;
  requestId?: Text;
}

/** What the back end answered to a booking. */
export interface BookingStatusPayload {
  description: string;
  status: Text;
  PartnerID: Text;
  HotelId: Text;
  RedirectId: Text;
  currency: string;
  locale: string;
  market: string;
}

export interface BookingErrorPayload extends BookingStatusPayload {
  error: Text;
}

export type TrackerEvent =
  | { name: 'HotelsBook'; payload: HotelsBookPayload }
  | { name: 'BOOKING_UPDATED_SET'; payload: BookingStatusPayload }
  | { name: 'BOOKING_ERROR_SET'; payload: BookingErrorPayload }
  | { name: 'CHECKOUT_ERROR_SET'; payload: { description: string; error: string } }
  | { name: 'CHECKOUT_FINISHED_SET'; payload: { description: string } }
  | { name: 'CHECKOUT_STEP_UPDATE'; payload: { description: string; checkoutStepNumber: string } };

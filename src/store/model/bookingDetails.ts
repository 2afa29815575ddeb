/** One booking, as booking management reads it. Every part is an empty record until it has loaded. */
export interface BookingDetails {
  travelersInfo: Partial<TravelersInfo>;
  bookingInfo: Partial<BookingInfo>;
  hotelInfo: Partial<BookedHotel>;
  partnerInfo: { partnerId?: string; partnerName?: string };
  cancellationInfo: { cancelPolicy?: CancelPolicy; refundDetails?: RefundDetails };
  statusInfo: Partial<BookingStatusInfo>;
}

export interface Guest {
  firstName: string;
  lastName: string;
}

export interface TravelersInfo extends Guest {
  otherGuests: Guest[];
  email: string;
  phoneNumber: string;
}

export interface BookingInfo {
  /** The partner's booking reference. */
  reference: string;
  /** "YYYY-MM-DD" */
  checkIn: string;
  checkOut: string;
  checkinTime: string;
  checkoutTime: string;
  adults: number;
  rooms: number;
  childrenAges: number[];
  /** Of every amount of the booking. */
  currency: string;
  /** The booking's e-mails may be sent again. */
  isSendEmail: boolean;
}

export interface BookedHotel {
  hotelId: string;
  name: string;
  stars: number;
  address: string;
  /** Longitude first. */
  coordinates: number[];
  images: { dynamic: string; category: string }[];
  roomInfo: BookedRoom;
  rateInfo: BookedRate;
  priceInfo: BookedPrice;
}

export interface BookedRoom {
  name?: string;
  /** "m2", or else square feet. */
  size?: { unit: string; min: number };
  bedsInfo?: { title: string };
  amenities?: { code: string; title: string }[];
}

export interface BookedRate {
  /** `baselineDelta` "neutral": no meals included. */
  mealPlan?: { title: string; baselineDelta: string };
  mealDetails?: { date: string; mealsInfo: string }[];
  paymentType?: { key: 'PayOnArrival' | 'Prepaid' | (string & {}); title: string };
}

export interface BookedPrice {
  price: number;
  amountString?: string;
  discount?: {
    originalPrice: number;
    discountType: 'ClosedUserGroup' | 'Coupon' | (string & {});
    discountCode?: string;
  };
  /** A fee that isn't included is paid on top of `price`. */
  taxesAndFees?: { title?: string; price: number; currency: string; isIncluded: boolean }[];
}

export interface CancelPolicy {
  cancelPossible: boolean;
  description: string;
  shortDescription: string;
}

export interface BookingStatusInfo {
  status: string;
  statusText: string;
  /** Kit icon name. */
  icon: string;
  /** Kit badge type. */
  iconType: string;
}

/** Where a refund stands; an empty record when there is none. */
export interface RefundDetails {
  refundAmount?: { total: number; currency?: string };
  /** First step first. */
  refundSteps?: RefundStep[];
}

export interface RefundStep {
  /** The step's name, as shown. */
  refundStatus: string;
  stepStatus: 'not_started' | 'finished' | (string & {});
  /** UTC. */
  timestamp?: string;
  details?: string;
  /** True on the step with which the refund succeeded. */
  refundSuccess?: boolean;
}

export interface BookingCancellation {
  cancelStatus: 'success' | 'failure' | (string & {});
  description: string;
  supportWebAddress: string;
}

export interface BookingEmailResult {
  sendEmailStatus: 'Success' | 'Fail' | (string & {});
  errorMessage: string;
  supportWebAddress: string;
}

import type { ConfigState } from '@/store/slices/config';

/** Nothing is charged, and the partner keeps no room. */
export const isTestBooking = ({ environment, hotelsBookingTest }: ConfigState) =>
  environment === 'test' || hotelsBookingTest === true;

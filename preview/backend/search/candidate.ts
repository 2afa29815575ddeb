import type { SampleHotel } from '../data/hotels';
import type { SampleOffer } from '../data/offers';

/** A hotel of the searched area with what can still be booked there, the cheapest offer first. */
export interface Candidate {
  hotel: SampleHotel;
  offers: SampleOffer[];
  /** From the searched place. */
  kilometres: number;
  /** It lies outside the searched place, and is shown when that has no more. */
  isOutside: boolean;
}

/** For `map`: every second hotel's prices are still to come. */
export const withoutSomeOffers = (candidate: Candidate, index: number): Candidate =>
  index % 2 ? { ...candidate, offers: [] } : candidate;

/** For the whole stay; a hotel without offers has none. */
export const totalOf = ({ offers }: Candidate) => offers[0]?.total;

import { ONE_MINUTE } from '@/platform/dates';
import type { BookingResult } from '@/store/slices/booking';
import type { HttpFailure } from '../http';

// A failed call tells of the call, not of the booking: the room may be booked all the same. To take such a failure for
// the booking's end would invite the traveller to book and pay twice. Here stands which failure counts, and when.

/** The card processor refused the card: the reply says so whatever its status. */
export const isCardRefusal = ({ response }: HttpFailure): boolean => {
  const { data } = (response?.data ?? {}) as { data?: { BRAINTREE_ERROR?: unknown } | null };
  return Boolean(data?.BRAINTREE_ERROR);
};

/** How a payment is refused, and 429 for too many requests. */
const REFUSALS = [409, 422, 429];

/** Tells of the booking itself, whichever of its calls is answered so. */
export const isRefusal = (failure: HttpFailure) =>
  isCardRefusal(failure) || REFUSALS.includes(failure.response?.status ?? 0);

/** Those of a gateway on the way: they are no reply of the back end. */
const GATEWAY_TROUBLES = [502, 503, 504];

const hasNoReply = ({ response }: HttpFailure) => !response || GATEWAY_TROUBLES.includes(response.status);

/** What a check of the booking found. */
interface Finding {
  /** The booking's own, if it is known. */
  status: BookingResult['status'];
  isNotFound: boolean;
  /** Milliseconds from the call in doubt to this check. */
  after: number;
}

/** A call has failed, and yet the room may be booked. */
export interface Doubt {
  /** Counts as soon as it is sure that nothing was booked. */
  failure: HttpFailure;
  isNothingBooked: (finding: Finding) => boolean;
}

/** What a failed submission leaves open. A failure that counts at once is thrown again. */
export const doubtSubmission = (failure: HttpFailure): Doubt => {
  if (isCardRefusal(failure)) throw failure;
  // It may still be under way: the back end can take longer than anybody waits for its reply.
  if (hasNoReply(failure))
    return { failure, isNothingBooked: ({ isNotFound, after }) => isNotFound && after >= ONE_MINUTE };
  // The partner may have got it before the back end stumbled.
  if (failure.response?.status === 500) return { failure, isNothingBooked: ({ isNotFound }) => isNotFound };
  throw failure;
};

/** What it leaves open when the answer of the traveller's bank can't be handed on. */
export const doubtBankAnswer = (failure: HttpFailure): Doubt | undefined => {
  if (isRefusal(failure)) throw failure;
  // Whatever the booking says next is followed, be it the bank's question once more.
  if (hasNoReply(failure)) return undefined;
  return { failure, isNothingBooked: ({ status }) => status === '3DSECURE' };
};

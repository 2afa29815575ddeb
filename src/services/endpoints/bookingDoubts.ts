import { ONE_MINUTE, ONE_SECOND } from '@/platform/dates';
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

/** Above 500, a gateway on the way speaks: that is no reply of the back end. */
const hasNoReply = ({ response }: HttpFailure) => !response || response.status > 500;

/** What a check finds: the booking, or a failed reply; nothing when there is no reply. */
type Finding = Pick<BookingResult, 'status' | 'paymentAuthChallenge'> | HttpFailure['response'];

/** A call has failed, and yet it may have been taken, or still be under way. */
export interface Doubt {
  /** Whether that is what a check finds as long as the call isn't taken. */
  isUntaken: (finding: Finding) => boolean;
  /** For so many milliseconds that says nothing: the back end can take longer than anybody waits for its reply. */
  patience: number;
  /** What it means from then on: nothing was booked. Without a failure, the finding itself counts. */
  failure?: HttpFailure;
}

/**
 * Whether a check so many milliseconds after the call comes too early to tell. Throws the call's failure as soon as it
 * is sure that nothing was booked.
 */
export const staysInDoubt = (
  { isUntaken, patience, failure }: Doubt,
  finding: Finding,
  passed: number,
): boolean => {
  if (!isUntaken(finding)) return false;
  if (passed < patience) return true;
  if (failure) throw failure;
  return false;
};

const isNotFound = (finding: Finding) => finding?.status === 404;

/** What a failed submission leaves open. A failure that counts at once is thrown again. */
export const doubtSubmission = (failure: HttpFailure): Doubt => {
  if (isCardRefusal(failure)) throw failure;
  if (hasNoReply(failure)) return { isUntaken: isNotFound, patience: ONE_MINUTE, failure };
  // The partner may have got it before the back end stumbled: the booking is there some seconds later.
  if (failure.response?.status === 500) return { isUntaken: isNotFound, patience: 10 * ONE_SECOND, failure };
  throw failure;
};

/** After an unseen check, the bank often has a question for the traveller: that one is new. */
const isAskedAgain =
  (challengeType: string | undefined) =>
  (finding: Finding): boolean =>
    finding?.status === '3DSECURE' && finding.paymentAuthChallenge?.type === challengeType;

/**
 * What it leaves open when the answer of the traveller's bank couldn't be handed on, or when the reply, without a
 * failure, says nothing. No question of the bank's can be answered twice: it comes again only if its answer was lost.
 */
export const doubtBankAnswer = (failure: HttpFailure | null, challengeType: string | undefined): Doubt => {
  if (failure && isRefusal(failure)) throw failure;
  const isUntaken = isAskedAgain(challengeType);
  if (!failure || hasNoReply(failure)) return { isUntaken, patience: ONE_MINUTE };
  const mayBeTaken = failure.response?.status === 500;
  return { isUntaken, patience: mayBeTaken ? ONE_MINUTE : 0, failure };
};

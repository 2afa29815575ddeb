import { delay } from 'es-toolkit/promise/delay';
import { attemptAsync } from 'es-toolkit/util/attemptAsync';
import { ONE_MINUTE } from '@/platform/dates';
import { usableDelay } from '@/platform/delays';
import type { BookingResult } from '@/store/slices/booking';
import type { HttpFailure, HttpResponse } from '../http';
import { always, path, whenPresent } from './address';
import type { Backend } from './backend';
import { type Doubt, doubtBankAnswer, doubtSubmission, isRefusal, staysInDoubt } from './bookingDoubts';
import type { Culture } from './culture';
import { getGatewayServedbyFromBooking } from './regionGatewayHosts';

export interface BookingIdReply {
  /** Begins with the region that holds the booking: "eu-west-1:…". */
  id: string;
  /** Every later call of the same booking carries it. */
  authorization: string;
}

/** What the back end says of a booking, with what the next call of the same booking needs. */
export interface BookingReply extends BookingResult {
  /** With the status "PRICE CHANGE": the new total. */
  rate?: { cost: { totalWithTax: { traveller: number } } };
}

interface BookingBody extends Omit<BookingReply, 'referenceCode' | 'bookingId'> {
  reference?: string;
  id?: string;
}

/** What every call of one booking repeats. */
interface Booking {
  culture: Culture;
  bookingId: string;
  authorization: string;
  travellerId: string;
  searchId: string;
  userIp: string;
  /** Serves the calls when the booking's region has no gateway of its own. */
  gatewayHost?: string;
  source?: string;
}

const POLLING_DELAY = 3000;
/** The outcome of a booking may stay unknown for this long. */
const PATIENCE = 10 * ONE_MINUTE;
/** A check and the pause after it take less, unless the phone sleeps. */
const LONGEST_TURN = ONE_MINUTE;

/** As many checks in a row may get lost in a tunnel. After more of them, in an outage, each pause is a little longer. */
const STEADY_CHECKS = 10;

/** The form for the card's bank, which gets its empty fields, too. */
const BANK_FORM = 'body';

const isLost = ({ response }: HttpFailure) => !response || response.status >= 500;

const isUnsettled = ({ status }: { status?: string }) => status === 'PENDING' || status === '3DS_PENDING';

const buildBookingResponse = (
  { reference, id, ...body }: BookingBody,
  { bookingId, authorization, gatewayHost }: Booking,
): BookingReply => ({
  ...body,
  referenceCode: reference,
  // Without it, the answer to the bank's question would go nowhere.
  bookingId: id || bookingId,
  authorization,
  pollingHost: gatewayHost,
});

export const bookingEndpoints = ({ config, send, appHeaders, testFlag }: Backend) => {
  const travellerHeaders = ({
    travellerId,
    userIp,
    searchId,
    source,
  }: Pick<Booking, 'travellerId' | 'userIp' | 'searchId' | 'source'>) => ({
    ...appHeaders(),
    'x-quorvel-traveller-id': travellerId,
    'x-user-ip': userIp,
    'search-id': searchId,
    source,
  });

  const bookingHeaders = (booking: Booking) => ({
    ...travellerHeaders(booking),
    authorization: booking.authorization,
    'x-gateway-servedby':
      getGatewayServedbyFromBooking(booking.bookingId) || booking.gatewayHost || undefined,
  });

  const checkBooking = async (booking: Booking) => {
    const { data } = await send<BookingBody | null>({
      culture: booking.culture,
      keepNullsIn: BANK_FORM,
      endpoint: path`/getBooking/${booking.bookingId}`,
      query: testFlag(),
      headers: bookingHeaders(booking),
    });
    if (!data?.status) throw new Error('The reply says nothing of the booking');
    return buildBookingResponse(data, booking);
  };

  /**
   * Asks until the booking's outcome is known, or nobody has been able to tell it for too long. `doubt` is what the call
   * before has left open.
   */
  const pollBooking = async (booking: Booking, doubt?: Doubt): Promise<BookingReply> => {
    const pause = usableDelay(config.bookingPollingDelay ?? 0, POLLING_DELAY);
    /** Milliseconds since the call before. */
    let passed = 0;
    /** When there was word of the booking, counted likewise. */
    let heardAt = 0;
    let lostInRow = 0;
    /** Once the booking was on its way, the call before has been taken. */
    let isTaken = false;
    while (true) {
      // Not by the clock, which may be set meanwhile.
      const askedAt = performance.now();
      const [failure, reply] = await attemptAsync<BookingReply, HttpFailure>(() => checkBooking(booking));
      if (failure && isRefusal(failure)) throw failure;
      lostInRow = failure && isLost(failure) ? lostInRow + 1 : 0;
      const finding = reply ?? failure?.response;
      const isInDoubt = doubt !== undefined && !isTaken && staysInDoubt(doubt, finding, passed);

      if (reply && !isInDoubt) {
        if (!isUnsettled(reply)) return reply;
        isTaken = true;
        heardAt = passed;
      } else if (passed - heardAt >= PATIENCE) {
        return buildBookingResponse({ status: 'UNCONFIRMED' }, booking);
      }
      const patienceLeft = heardAt + PATIENCE - passed;
      await delay(Math.min(pause * Math.max(lostInRow / STEADY_CHECKS, 1), patienceLeft));
      // A phone that slept for an hour hasn't asked for an hour, and often finds no network as it wakes.
      passed += Math.min(performance.now() - askedAt, LONGEST_TURN);
    }
  };

  return {
    getGatewayServedbyFromBooking,

    createBookingId: async (
      market: string,
      locale: string,
      currency: string,
      travellerId: string,
      searchId: string,
      userIp: string,
      source?: string,
    ) =>
      send<BookingIdReply>({
        method: 'POST',
        culture: { market, locale, currency },
        endpoint: '/createBookingId',
        query: testFlag(),
        body: {},
        headers: travellerHeaders({ travellerId, searchId, userIp, source }),
      }),

    /** Submits the booking, then asks until its outcome is known. */
    book: async (
      model: object,
      market: string,
      locale: string,
      currency: string,
      isTest: boolean,
      travellerId: string,
      overrideVersion: string | undefined,
      searchId: string,
      userIp: string,
      closedUserGroups: (string | number)[] | undefined,
      loggedIn: boolean,
      sc3DS2Result: boolean,
      bookingId: string,
      authorization: string,
      gatewayHost?: string,
      sessionToken?: string | null,
      source?: string,
    ) => {
      const culture = { market, locale, currency };
      const booking: Booking = {
        culture,
        bookingId,
        authorization,
        travellerId,
        searchId,
        userIp,
        gatewayHost,
        source,
      };
      const doubt = await send({
        method: 'PUT',
        culture,
        endpoint: path`/createBooking/${bookingId}`,
        query: [
          ...always({ billingAddressEnabled: true, brazilBillingAddressEnabled: true }),
          ...whenPresent({ test: isTest, overrideVersion, cugOverride: closedUserGroups?.join() }),
        ],
        body: { model, sc3DS2Result },
        headers: {
          ...bookingHeaders(booking),
          'x-quorvel-traveller-logged-in': String(loggedIn),
          'data-collection-url': config.dataCollectionUrl,
          'x-payment-session-token': sessionToken || undefined,
        },
        ignoresReply: true,
      }).then(() => undefined, doubtSubmission);
      return pollBooking(booking, doubt);
    },

    /** Hands on what the traveller's bank answered; goes on asking if that didn't settle the booking. */
    forward3dsResult: async (
      model: object,
      bookingId: string,
      authorization: string,
      market: string,
      locale: string,
      currency: string,
      travellerId: string,
      searchId: string,
      userIp: string,
      pollingHost?: string,
      source?: string,
      challengeType?: string,
    ) => {
      const culture = { market, locale, currency };
      const booking: Booking = {
        culture,
        bookingId,
        authorization,
        travellerId,
        searchId,
        userIp,
        gatewayHost: pollingHost,
        source,
      };
      const [failure, reply] = await attemptAsync<HttpResponse<BookingBody | null>, HttpFailure>(() =>
        send({
          method: 'POST',
          culture,
          keepNullsIn: BANK_FORM,
          endpoint: path`/forward3DSBooking/${bookingId}`,
          query: testFlag(),
          body: { model },
          headers: { ...bookingHeaders(booking), 'data-collection-url': config.dataCollectionUrl },
        }),
      );
      if (!reply?.data?.status) return pollBooking(booking, doubtBankAnswer(failure, challengeType));
      return isUnsettled(reply.data) ? pollBooking(booking) : buildBookingResponse(reply.data, booking);
    },
  };
};

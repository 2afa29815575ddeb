import { delay } from 'es-toolkit/promise/delay';
import { usableDelay } from '@/platform/delays';
import type { BookingResult } from '@/store/slices/booking';
import type { HttpFailure } from '../http';
import { always, path, whenPresent } from './address';
import type { Backend } from './backend';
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
const MOST_UNANSWERED_CHECKS = 3;

const isUnsettled = ({ status }: { status?: string }) => status === 'PENDING' || status === '3DS_PENDING';

const wasAnswered = (failure: HttpFailure) => failure.response !== undefined;

const buildBookingResponse = (
  reply: BookingBody | null,
  { authorization, gatewayHost }: Booking,
): BookingReply => {
  const { reference, id, ...body } = reply ?? {};
  return { ...body, referenceCode: reference, bookingId: id, authorization, pollingHost: gatewayHost };
};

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
      endpoint: path`/getBooking/${booking.bookingId}`,
      query: testFlag(),
      headers: bookingHeaders(booking),
    });
    return buildBookingResponse(data, booking);
  };

  /**
   * Asks until the booking's outcome is known. The booking has been accepted by now: to take one lost check for a
   * failure would invite the traveller to book twice.
   */
  const pollBooking = async (booking: Booking): Promise<BookingReply> => {
    const pause = usableDelay(config.bookingPollingDelay ?? 0, POLLING_DELAY);
    let unansweredChecks = 0;
    while (true) {
      try {
        const result = await checkBooking(booking);
        if (!isUnsettled(result)) return result;
        unansweredChecks = 0;
      } catch (failure) {
        if (wasAnswered(failure as HttpFailure) || unansweredChecks === MOST_UNANSWERED_CHECKS) throw failure;
        unansweredChecks += 1;
      }
      await delay(pause);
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
      await send({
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
      });
      return pollBooking(booking);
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
      const { data } = await send<BookingBody | null>({
        method: 'POST',
        culture,
        endpoint: path`/forward3DSBooking/${bookingId}`,
        query: testFlag(),
        body: { model },
        headers: { ...bookingHeaders(booking), 'data-collection-url': config.dataCollectionUrl },
      });
      const result = buildBookingResponse(data, booking);
      return isUnsettled(result) ? pollBooking(booking) : result;
    },
  };
};

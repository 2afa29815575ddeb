/*
 * Builds the calls about a booking that exists already: reading its details, cancelling it, having
 * an email sent and asking for the state of a refund. The factory takes `send` and `buildHeaders`
 * from the back end it is given and keeps nothing between calls, so these need no order among
 * themselves. Each method hands its request over as the culture, and what else the call needs goes
 * into the address, the query or the body.
 */
import { pick } from 'es-toolkit/object/pick';
import type {
  BookingCancellation,
  BookingDetails,
  BookingEmailResult,
  RefundDetails,
} from '@/store/model/bookingDetails';
import { always, path } from './address';
import { type Backend, bearer } from './backend';
import type { Culture } from './culture';

export interface BookingDetailsRequest extends Culture {
  quorvelBookingId: string;
}

/**
 * The id comes from the details request, so both calls name a booking by the same field.
 */
export interface CancelBookingRequest extends BookingDetailsRequest {
  websiteId: string;
  bookingReference: string;
}

export interface BookingEmailRequest extends Culture {
  emailType: string;
  websiteId: string;
  orderID: string;
  recipientEmail: string;
  /** For the invoice. */
  companyName?: string;
}

export interface RefundStatusRequest extends Culture {
  websiteId: string;
  bookingReference: string;
}

/** `status` repeats an HTTP status; a reply without it is a success. */
interface StatusReply<Data> {
  status?: number;
  data: Data;
}
export type CancelBookingReply = StatusReply<BookingCancellation>;
export type BookingEmailReply = StatusReply<BookingEmailResult>;
/** With nulls as long as there is no refund yet. */
export type RefundStatusReply = StatusReply<{ refundDetails?: RefundDetails | null } | null>;

export const bookingManagementEndpoints = ({ send, buildHeaders }: Backend) => {
  // `Authorization` stands after the spread, so it replaces a header of that very name from
  // `buildHeaders`. The access token is optional in the methods below: without one, `bearer` is
  // handed undefined.
  const identified = (travellerId: string, travellerContext: string, accessToken: string | undefined) => ({
    ...buildHeaders({ travellerId, travellerContext }),
    Authorization: bearer(accessToken),
  });

  return {
    // The reply is typed as partial, so a caller has to reckon with the absence of any field.
    getBookingDetailsV2: async (
      request: BookingDetailsRequest,
      travellerId: string,
      travellerContext: string,
      accessToken?: string,
    ) =>
      send<Partial<BookingDetails>>({
        culture: request,
        endpoint: '/bookingDetailsV2',
        query: always({ quorvelBookingId: request.quorvelBookingId }),
        headers: identified(travellerId, travellerContext, accessToken),
      }),

    // The booking's id goes out twice, in the address and in the body. `pick` keeps the culture's
    // fields out of the body.
    cancelBooking: async (
      request: CancelBookingRequest,
      travellerId: string,
      travellerContext: string,
      accessToken?: string,
    ) =>
      send<CancelBookingReply>({
        method: 'POST',
        culture: request,
        endpoint: path`/cancelbooking/${request.quorvelBookingId}`,
        body: pick(request, ['quorvelBookingId', 'websiteId', 'bookingReference']),
        headers: identified(travellerId, travellerContext, accessToken),
      }),

    // An empty company name becomes undefined, so that "" is never passed on as a name.
    bookingEmail: async (
      request: BookingEmailRequest,
      travellerId: string,
      travellerContext: string,
      accessToken?: string,
    ) =>
      send<BookingEmailReply>({
        method: 'POST',
        culture: request,
        endpoint: '/bookingemail',
        body: {
          ...pick(request, ['emailType', 'websiteId', 'orderID', 'recipientEmail']),
          companyName: request.companyName || undefined,
        },
        headers: identified(travellerId, travellerContext, accessToken),
      }),

    // For website "W1" and reference "B7" the address is "/refundstatus/W1/B7". With an empty
    // reference it is "/refundstatus/W1/", and the slash at the end stays.
    getRefundStatus: async (
      request: RefundStatusRequest,
      travellerId: string,
      travellerContext: string,
      accessToken?: string,
    ) =>
      send<RefundStatusReply>({
        culture: request,
        keepNullsIn: 'data',
        // A booking that the partner hasn't named yet has a refund too.
        endpoint:
          path`/refundstatus/${request.websiteId}/` +
          (request.bookingReference ? path`${request.bookingReference}` : ''),
        headers: identified(travellerId, travellerContext, accessToken),
      }),
  };
};

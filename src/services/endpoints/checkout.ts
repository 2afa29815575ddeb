/*
 * Builds the calls of the checkout: its configuration for a chosen rate, the check of an email
 * address and the handing over of a phone number. The configuration call takes the culture as
 * separate arguments and puts its headers together itself, while the other two take a request and
 * leave most headers to `buildHeaders`. Nothing is kept between calls.
 */
import { pick } from 'es-toolkit/object/pick';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import type { CheckoutInfo } from '@/store/model/checkout';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { AuthorizationHeaders } from '../identityManager';
import { always, path, whenPresent } from './address';
import type { Backend } from './backend';
import type { Culture } from './culture';

/** The chosen rate's stay and the back end's own values for it. */
export interface CheckoutQuery {
  hotelId?: string;
  checkinDate?: string;
  checkoutDate?: string;
  adults?: number | string;
  rooms?: number | string;
  childrenAges?: string;
  /**
   * Sent joined by commas, as `cugOverride`.
   */
  closedUserGroups?: (string | number)[];
  redirectId?: string;
  requestId?: string;
  paymentCode?: string | null;
  /**
   * Goes out as the `source` header, not in the address.
   */
  trafficSource?: string;
}

export interface CheckoutEmailRequest extends Culture {
  recipientEmail: string;
}

export interface CheckoutEmailReply {
  /** Spelled so by the back end. */
  isEmailVaild: boolean;
}

export interface ContactPhoneNumberRequest extends Culture {
  searchId?: string;
  countryCode: string;
  phoneNumber: string;
}

/**
 * Translates the query's names into those of the address, such as `checkinDate` into `checkin`.
 * Groups [12, 7] become "12,7", an empty list becomes "", and no list stays undefined.
 */
const rateParameters = (query: CheckoutQuery, amount: number | undefined) => [
  ...always({
    hotelId: query.hotelId,
    checkin: query.checkinDate,
    checkout: query.checkoutDate,
    adults: query.adults,
    rooms: query.rooms,
    childrenAges: query.childrenAges,
    billingAddressEnabled: true,
    brazilBillingAddressEnabled: true,
  }),
  ...whenPresent({
    cugOverride: query.closedUserGroups?.join(),
    redirectId: query.redirectId,
    requestId: query.requestId,
    amount,
    paymentCode: query.paymentCode,
  }),
];

export const checkoutEndpoints = ({ send, appHeaders, buildHeaders }: Backend) => ({
  // Without a query the rate's parameters are left out, and `amount` with them, since it travels
  // nowhere else. Keys are counted, not values: a query of `{ hotelId: undefined }` counts as one.
  // Among the headers the later entry wins, so the authorization headers can replace those of the
  // app, and the ones written out below replace both.
  getCheckoutInfo: async (
    market: string,
    locale: string,
    currency: string,
    partnerId: string,
    travellerId: string,
    searchId: string,
    authorizationHeaders: AuthorizationHeaders = {},
    isTest = false,
    query: CheckoutQuery = {},
    amount?: number,
  ) =>
    send<CheckoutInfo>({
      culture: { market, locale, currency },
      // A field that begins with null begins without a value, not with an empty text.
      keepNullsIn: 'default',
      endpoint: path`/partners/${partnerId}/checkoutconfig`,
      query: [
        ...(Object.keys(query).length > 0 ? rateParameters(query, amount) : []),
        ...whenPresent({ test: isTest }),
      ],
      headers: {
        ...appHeaders(),
        ...authorizationHeaders,
        'x-quorvel-traveller-id': travellerId,
        source: query.trafficSource,
        'search-id': searchId,
        osName: DeviceFacts.os_name,
        osVersion: DeviceFacts.os_version,
        deviceType: DeviceFacts.device_type,
      },
    }),

  // Only the address to be checked goes into the body; the culture is passed on apart from it.
  checkoutEmail: async (request: CheckoutEmailRequest, travellerId: string, travellerContext: string) =>
    send<CheckoutEmailReply>({
      method: 'POST',
      culture: request,
      endpoint: '/checkoutemail',
      body: pick(request, ['recipientEmail']),
      headers: buildHeaders({ travellerId, travellerContext }),
    }),

  // Here the access token comes before the traveller's id and context. When all three are texts,
  // the compiler won't notice them in the wrong order. The search id goes to the headers and stays
  // out of the body.
  postContactPhoneNumber: async (
    request: ContactPhoneNumberRequest,
    accessToken: string | undefined,
    travellerId: string,
    travellerContext: string,
    gatewayServedBy?: GatewayServedBy,
    loggedIn?: boolean,
  ) =>
    send<unknown>({
      method: 'POST',
      culture: request,
      endpoint: '/contactPhoneNumber/',
      body: pick(request, ['countryCode', 'phoneNumber']),
      headers: {
        ...buildHeaders({
          travellerId,
          travellerContext,
          gatewayServedBy,
          searchId: request.searchId,
          loggedIn,
        }),
        'x-hd-access-token': accessToken,
      },
    }),
});

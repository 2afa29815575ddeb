/*
 * Builds the POST calls for cards, for 3-D Secure and for the unified payment. The first two
 * groups make their methods from a small factory each, which is given an endpoint and the list of
 * fields that may go into the body. The unified payment has an order: its first call yields a
 * session token, and the update must be given one. The module keeps no token or nonce itself, so
 * callers carry them from one call to the next.
 */
import { pick } from 'es-toolkit/object/pick';
import type { CardBillingAddress, CardDetails, StoredCard } from '@/store/model/cards';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import { type Backend, bearer } from './backend';
import type { Culture } from './culture';

/**
 * What the card calls have in common. `searchId` is read for the headers and is in none of the
 * lists of sent fields, so it doesn't reach the body.
 */
export interface RetrieveCardRequest extends Culture {
  searchId?: string;
}

export interface UpdateCardRequest extends RetrieveCardRequest {
  /** The stored card's. */
  token: string;
  cardDetails: CardDetails;
  billingAddress?: CardBillingAddress | null;
}

/** Here `token` is the tokeniser's nonce of the new card. */
export interface CardCreateRequest extends UpdateCardRequest {
  /** The card is kept for later checkouts. */
  storedPayment: boolean;
}

export interface CardCreateReply {
  data: { token: string };
}
export interface UpdateCardReply {
  data: { code: number };
}
export interface RetrieveCardReply {
  /** A `code` of 200 is a success. */
  data: { code: number; cardDetailsList: StoredCard[] };
}

/**
 * The 3-D Secure requests that name an environment use these words; `nonceToToken` and the unified
 * payment take a boolean instead.
 */
type PaymentEnvironment = 'sandbox' | 'production';

interface ThreeDSPreAuthRequest extends Culture {
  /** Country that issued the card. */
  issuercc?: string;
  partner?: string;
  /** The booking's id. */
  purchaseId: string;
  environment: PaymentEnvironment;
}
export interface ThreeDSPreAuthReply {
  data: { '3ds2': { enabled: boolean } };
}

interface TokenToNonceRequest extends Culture {
  token: string;
  environment: PaymentEnvironment;
}
export interface TokenToNonceReply {
  data: { nonce: string };
}

interface NonceToTokenRequest extends Culture {
  nonce: string;
  expiryDate: string;
  test: boolean;
}
export interface NonceToTokenReply {
  data: { paymentToken: string };
}

interface SaveNonceRequest extends Culture {
  nonce: string;
  /** The booking's id. */
  purchaseId: string;
  environment: PaymentEnvironment;
}

export interface InitialUnifiedPaymentRequest extends Culture {
  bookingId: string;
  isTest: boolean;
  searchId?: string;
}
export interface InitialUnifiedPaymentReply {
  /**
   * To be kept by the caller: `updateUnifiedPayment` takes it as an argument of its own, not as
   * part of its request.
   */
  sessionToken: string;
}

export interface UpdateUnifiedPaymentRequest extends Culture {
  savedPaymentMethodToken: string;
  /** Nonce of the card with its security code. */
  cvvNonce: string;
  billingAddress?: object | null;
  cardDetails?: object | null;
}

export const cardEndpoints = ({ send, buildHeaders, testFlag }: Backend) => {
  // Makes a card method from its endpoint and the fields to send. `sent` is typed by the request's
  // keys, so a misspelt name doesn't compile. A field missing from the list does compile, and is
  // silently left out of the body: a new request field has to be added in both places.
  const cardCall =
    <Request extends RetrieveCardRequest, Reply>(endpoint: string, sent: (keyof Request)[]) =>
    async (
      request: Request,
      accessToken: string | undefined,
      travellerId: string,
      travellerContext: string,
      gatewayServedBy?: GatewayServedBy,
      loggedIn?: boolean,
      source?: string,
    ) => {
      const { searchId } = request;
      // `testFlag` is asked at each call, not once when the endpoints are built. The access token
      // is passed on just as it was given, while the unified payment calls put theirs through
      // `bearer`.
      return send<Reply>({
        method: 'POST',
        culture: request,
        endpoint,
        query: testFlag(),
        body: pick(request, sent),
        headers: {
          ...buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId, loggedIn, source }),
          'x-hd-access-token': accessToken,
        },
      });
    };

  // Both type arguments are written out because the reply's type can't be inferred from the
  // arguments, and TypeScript doesn't infer one while the other is given. The empty list for
  // `retrieveCard` makes its body `{}`: the traveller is told by the headers alone.
  return {
    cardCreate: cardCall<CardCreateRequest, CardCreateReply>('/cardCreate', [
      'storedPayment',
      'token',
      'cardDetails',
      'billingAddress',
    ]),
    updateCard: cardCall<UpdateCardRequest, UpdateCardReply>('/updateCard', [
      'token',
      'cardDetails',
      'billingAddress',
    ]),
    retrieveCard: cardCall<RetrieveCardRequest, RetrieveCardReply>('/retrieveCard', []),
  };
};

export const threeDSecureEndpoints = ({ send, buildHeaders }: Backend) => {
  // The counterpart of `cardCall` with less around it: no access token, no test flag and no search
  // id. The same rule holds for `sent`: what isn't listed isn't sent.
  const verificationCall =
    <Request extends Culture, Reply>(endpoint: string, sent: (keyof Request)[]) =>
    async (request: Request, travellerId: string, travellerContext: string) =>
      send<Reply>({
        method: 'POST',
        culture: request,
        endpoint,
        body: pick(request, sent),
        headers: buildHeaders({ travellerId, travellerContext }),
      });

  // The reply of `saveNonce` is typed unknown, so a caller learns from it only whether the call
  // went through.
  return {
    threeDSPreAuth: verificationCall<ThreeDSPreAuthRequest, ThreeDSPreAuthReply>('/preauth', [
      'issuercc',
      'partner',
      'purchaseId',
      'environment',
    ]),
    tokenToNonce: verificationCall<TokenToNonceRequest, TokenToNonceReply>('/tokenToNonce', [
      'token',
      'environment',
    ]),
    saveNonce: verificationCall<SaveNonceRequest, unknown>('/save3DS2', [
      'nonce',
      'purchaseId',
      'environment',
    ]),

    // Written out because it takes a `source` for the headers, which the methods from
    // `verificationCall` have no argument for.
    nonceToToken: async (
      request: NonceToTokenRequest,
      travellerId: string,
      travellerContext: string,
      source?: string,
    ) =>
      send<NonceToTokenReply>({
        method: 'POST',
        culture: request,
        endpoint: '/nonceToToken',
        body: pick(request, ['nonce', 'expiryDate', 'test']),
        headers: buildHeaders({ travellerId, travellerContext, source }),
      }),
  };
};

export const unifiedPaymentEndpoints = ({ send, buildHeaders }: Backend) => ({
  // Has to come first, since its reply holds the session token. The content type is set after the
  // spread and so replaces an equally named header from `buildHeaders`. The search id goes to the
  // headers only.
  initialUnifiedPayment: async (
    request: InitialUnifiedPaymentRequest,
    travellerId: string,
    travellerContext: string,
    gatewayServedBy?: GatewayServedBy,
    accessToken?: string,
  ) =>
    send<InitialUnifiedPaymentReply>({
      method: 'POST',
      culture: request,
      endpoint: '/unifiedPayment/initial',
      body: pick(request, ['bookingId', 'isTest']),
      headers: {
        ...buildHeaders({
          travellerId,
          travellerContext,
          gatewayServedBy,
          searchId: request.searchId,
        }),
        'content-type': 'application/json',
        'x-hd-access-token': bearer(accessToken),
      },
    }),

  // The session token travels as a header and stays out of the body. It stands before the
  // traveller's id and context, all of them texts, so a wrong order would still compile. A null
  // billing address or null card details are picked into the body as null, unlike fields that the
  // request doesn't have.
  updateUnifiedPayment: async (
    request: UpdateUnifiedPaymentRequest,
    sessionToken: string,
    travellerId: string,
    travellerContext: string,
    accessToken?: string,
  ) =>
    send<unknown>({
      method: 'POST',
      culture: request,
      endpoint: '/unifiedPayment/update',
      body: pick(request, ['savedPaymentMethodToken', 'cvvNonce', 'billingAddress', 'cardDetails']),
      headers: {
        ...buildHeaders({ travellerId, travellerContext }),
        'grpc-metadata-x-payment-session-token': sessionToken,
        'x-hd-access-token': bearer(accessToken),
      },
    }),
});

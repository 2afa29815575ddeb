/*
 * Answers the preview's payment requests with made-up cards, tokens and nonces, without charging
 * anything. The one thing that requests share is the map of kept cards: creating a card can put
 * one in, and retrieving cards lists them after the samples. The map belongs to the module, so
 * kept cards last as long as it stays loaded. The other replies are fixed, except the
 * pre-authorisation, which depends on the issuing country.
 */
import type {
  CardCreateReply,
  CardCreateRequest,
  InitialUnifiedPaymentReply,
  NonceToTokenReply,
  RetrieveCardReply,
  ThreeDSPreAuthReply,
  TokenToNonceReply,
  UpdateCardReply,
} from '@/services/endpoints/payment';
import type { StoredCard } from '@/store/model/cards';
import { post } from '../router';

/** Sample cards can pay whatever the year. */
const inTwoYears = (month: string) => `${month}/${(new Date().getFullYear() + 2) % 100}`;

/**
 * Built anew on each call, so the expiry dates follow the current year and no caller can alter a
 * shared sample. In 2030 the first card would expire in 09/32.
 */
const storedCards = (): StoredCard[] => [
  {
    token: 'card-1',
    selected: true,
    cardDetails: {
      expirationDate: inTwoYears('09'),
      firstName: 'Maria',
      lastName: 'Albuquerque',
      cardNetwork: 'visa',
      cardType: 'Credit',
      commercial: 'No',
      last4Digits: '4242',
      countryOfIssuance: 'GBR',
    },
    billingAddress: {
      country: 'GB',
      town: 'Edinburgh',
      postCode: 'EH1 1AA',
      addressLine1: '12 Lantern Close',
    },
  },
  {
    token: 'card-2',
    selected: false,
    cardDetails: {
      expirationDate: inTwoYears('03'),
      firstName: 'Maria',
      lastName: 'Albuquerque',
      cardNetwork: 'master-card',
      cardType: 'Debit',
      commercial: 'No',
      last4Digits: '5454',
      countryOfIssuance: 'PRT',
    },
    billingAddress: null,
  },
];

/** What travellers have kept since the preview began. */
const keptCards = new Map<string, StoredCard>();

/** The banks of this country don't ask for a verification. */
const trustingCountry = 'GBR';

export const routes = [
  post('/cardCreate', ({ body }) => {
    const { token: nonce, storedPayment, cardDetails, billingAddress } = body as CardCreateRequest;
    const last4Digits = nonce.slice(-4);
    // A nonce that ends in 1234 gives card-1234. Another nonce with the same ending gives the same
    // token, so its card takes the place of the one kept before.
    const token = `card-${last4Digits}`;
    // The digits come after the spread to win over any that the request sent. The reply carries a
    // token whether or not the card is kept.
    if (storedPayment)
      keptCards.set(token, { token, cardDetails: { ...cardDetails, last4Digits }, billingAddress });
    return { body: { data: { token } } satisfies CardCreateReply };
  }),
  post('/updateCard', () => ({ body: { data: { code: 200 } } satisfies UpdateCardReply })),
  /** Only a traveller who is signed in has cards, and in Germany none but those that were kept. */
  post('/retrieveCard', ({ headers, market }) => {
    const cards = [...(market === 'DE' ? [] : storedCards()), ...keptCards.values()];
    // Without the access token header the list is empty, but the code is still 200.
    const cardDetailsList = headers['x-hd-access-token'] ? cards : [];
    return { body: { data: { code: 200, cardDetailsList } } satisfies RetrieveCardReply };
  }),

  post('/preauth', ({ body }) => {
    const { issuercc } = body as { issuercc?: string };
    // A missing or empty country leaves verification off, and so does GBR; PRT turns it on.
    const enabled = Boolean(issuercc) && issuercc !== trustingCountry;
    return { body: { data: { '3ds2': { enabled } } } satisfies ThreeDSPreAuthReply };
  }),
  post('/tokenToNonce', () => ({ body: { data: { nonce: 'nonce-1' } } satisfies TokenToNonceReply })),
  post('/nonceToToken', () => ({ body: { data: { paymentToken: 'token-1' } } satisfies NonceToTokenReply })),
  post('/save3DS2', () => ({ body: { status: 200 } })),

  post('/unifiedPayment/initial', () => ({
    body: { sessionToken: 'session-1' } satisfies InitialUnifiedPaymentReply,
  })),
  post('/unifiedPayment/update', () => ({ body: { status: 200 } })),
];

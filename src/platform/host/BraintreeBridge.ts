/*
 * Types the host's card calls and looks the module up on import, which throws where the host lacks
 * it.
 */
import { hostModule } from './hostModule';

export interface TokenisedCardDetail {
  nonce: string;
  binData: {
    /** Three letters: "CAN". */
    countryOfIssuance?: string;
    debit: string;
    commercial: string;
  };
}

export interface CardToTokenise {
  cardNumber: string;
  cvv?: string;
  expirationMonth?: string;
  expirationYear?: string;
}

export interface ThreeDSecureInfo {
  threeDSecureVersion?: string;
  wasVerified?: boolean;
  /** "Y" when the cardholder was authenticated. */
  paresStatus?: string;
}

/** Card numbers come with their blanks, as the traveller reads them: "4111 1111 1111 1111". */
export interface BraintreeModule {
  tokenizeCard(cardNumber: string, cvv: string | undefined, clientToken: string): Promise<string>;
  tokenizeCardDetails(card: CardToTokenise, clientToken: string): Promise<TokenisedCardDetail>;
  /**
   * Takes the whole answer of tokenizeCardDetails; the bare string from tokenizeCard doesn't fit.
   * Its own answer carries no nonce, only the 3-D Secure result.
   */
  performVerification(
    cardDetail: TokenisedCardDetail,
    amount: string,
    email: string,
    phoneNumber: string | null,
    billingAddress: object,
  ): Promise<{ threeDSecureInfo: ThreeDSecureInfo }>;
  /**
   * Without arguments, it leaves the host to know which verification goes on. This answer does
   * bring a nonce.
   */
  continuePerformVerification(): Promise<{ nonce: string; threeDSecureInfo: ThreeDSecureInfo }>;
}

export const BraintreeBridge = hostModule<BraintreeModule>('BraintreeBridge');

/** The id of the traveller who is signed in; null when nobody is. */
export type Traveller = string | null;

/** The cards that a signed-in traveller keeps with the back end. */
export interface CardsInfo {
  /**
   * Whose they are; undefined until the host has said so. Nobody else may see them, or pay with them. The checkout's form
   * is filled in for the same traveller.
   */
  owner?: Traveller;
  data: { code?: number; cardDetailsList: StoredCard[] };
}

export interface StoredCard {
  /** The back end's name for the card. */
  token: string;
  cardDetails: CardDetails;
  billingAddress?: CardBillingAddress | null;
  /** The card that pays: at most one. */
  selected?: boolean;
  /** Made in the app: `cardNetwork` holds a display name, not a brand key. */
  isNew?: boolean;
  /** The traveller doesn't want it kept: it goes with the checkout. */
  isForOneBooking?: boolean;
}

export interface CardDetails {
  /** "MM/YY" */
  expirationDate?: string;
  firstName?: string;
  lastName?: string;
  title?: string;
  cardNetwork?: string;
  cardType?: 'Credit' | 'Debit' | 'Unknown' | (string & {});
  commercial?: string;
  last4Digits?: string;
  countryOfIssuance?: string;
}

export interface CardBillingAddress {
  country?: string;
  state?: string;
  town?: string;
  postCode?: string;
  addressLine1?: string;
  addressLine2?: string;
}

/**
 * The prices reply for one hotel, one stay and one party. Texts arrive worded and formatted for the
 * traveller's locale and currency and are shown as they are; raw numbers are for comparing and counting.
 */
export interface Prices {
  cheapestPrice?: CheapestPrice;
  /** The direct-booking offer, cheapest first at every level; empty or missing: partner offers only. */
  roomTypes?: RoomType[];
  roomFilters?: RoomFilter[];
  /** null: the reply has no partner offers. Missing: no reply yet. The details page tells the two apart. */
  metaInfo?: PartnerOffers | null;
  /** Offers of all providers, direct-booking ones among them. */
  otaRates?: RateItem[];
  mostPopularRates?: RateItem[];
  isShowMostPopularSeeAll?: boolean;
  noOfferPartners?: NoOfferPartner[];
  /** Text shown under partner offers. */
  policyInfo?: string;
  /** Currency code that the web checkout gets. */
  localCurrency?: string;
  correlationId?: string;
  searchId?: string;
  requestId?: string;
}

/** "dbook": booked in the app; "meta": booked on a partner's site. */
export type FunnelType = 'dbook' | 'meta';

/** "positive" is worth pointing out; "neutral" is the usual case. */
export type BaselineDelta = 'positive' | 'neutral' | (string & {});

/** The best offer of all partners. */
export interface CheapestPrice {
  price?: string;
  perNight?: string;
  totalWithTaxes?: string;
  rawPrice?: number;
  /** What every offer's difference to the cheapest is measured against. */
  rawLowestPrice?: number;
  partnerId?: string;
  funnelType?: FunnelType;
  cugDeal?: CugDeal;
  couponDeal?: CouponDeal;
  rateAttributes?: RateAttribute[];
}

export interface RateAttribute {
  key: string;
  value: string;
  title: string;
  baselineDelta: BaselineDelta;
}

export interface RoomType {
  id: string;
  name?: string;
  sizeString?: string;
  floors?: string;
  bedsString?: string;
  /** Alternatives: one of these bed arrangements. */
  baseRoomBedsString?: string[];
  photos?: RoomPhoto[];
  amenities?: RoomAmenity[];
  rateGroups?: RateGroup[];
  /** Rates outside any group: their coupons count for the hotel, but no list shows them. */
  rates?: Rate[];
}

export interface RoomPhoto {
  url?: string;
  /** Name of the partner that supplied the picture. */
  fromPartner?: string;
}

export interface RoomAmenity {
  value: string;
  /** Kit icon name. */
  icon?: string;
}

/** The rates of one room type that share the same selling points. */
export interface RateGroup {
  /** Identifies the group; each of its rates carries it too. */
  commendatoryFlag: string;
  commendatoryValues: string[];
  photos?: RoomPhoto[];
  rates: Rate[];
}

/** What identifies a rate. The same three references in two groups are the same rate. */
export interface RateReference {
  partnerRef: string;
  roomRef: string;
  rateRef: string;
  paymentType?: 'PayOnArrival' | (string & {});
  /** What the partner charges, in its own currency; known after a pre-check. */
  partnerPrice?: string | number;
  partnerCurrency?: string;
}

/** A rate that is booked in the app. */
export interface Rate {
  href: RateReference;
  hrefHash?: string;
  /** What the reference said before a new price: see `isPaidOnArrival`. */
  paymentType?: RateReference['paymentType'];
  offerType: FunnelType;
  /** `id` of the rate's room type. */
  roomId?: string;
  roomName?: string;
  commendatoryFlag?: string;
  price?: Price;
  /** The price before it dropped. */
  dropPrice?: Price;
  partner?: RatePartner;
  /** Some replies name the deal `cugRate`; `cugDeal` wins where both are there. */
  cugDeal?: CugDeal;
  cugRate?: CugDeal;
  couponDeal?: CouponDeal;
  closedUserGroups?: (string | number)[];
  /** The back end's own values, handed back with the pre-check, the checkout and the booking. */
  bookingData?: string;
  paymentCode?: string;
  trackingId?: string;
  rateFeatures?: RateFeature[];
  rateBriefFeatures?: RateFeature[];
  /** Known after a pre-check. */
  roomDetail?: RoomDetail;
  /** The rate is labelled as booked directly, with `directLabel`, instead of with the partner's logo. */
  showDirect?: boolean;
  directLabel?: string;
  bedsString?: string;
  extraBed?: string;
  creditCardText?: string;
  freeMessageForRefundable?: string;
  cancellationPolicy?: string;
  cancellationPolicyShortDescription?: string;
  benefits?: string[];
  photos?: RoomPhoto[];
  priceIncludes?: { name: string }[];
  guaranteePolicy?: GuaranteePolicy;
  /** The rate in one line, for the sticky header. */
  stickySummary?: string;
  acceptedCards?: AcceptedCard[] | null;
}

export interface RatePartner {
  partnerId: string;
  name: string;
  /** Address of the plain logo. */
  logo?: string;
}

/** A payment card that the partner takes: `code` is a card code such as "visa". */
export interface AcceptedCard {
  name: string;
  code: string;
}

/** The partner blocks a deposit on the card instead of charging it. */
export interface GuaranteePolicy {
  description?: string;
  depositAmount?: string;
}

export interface RateFeature {
  key:
    | 'bedType'
    | 'mealPlan'
    | 'cancellationPolicy'
    | 'confirmationType'
    | 'maxOccupancy'
    | 'paymentPolicy'
    | 'smoking'
    | 'windows'
    | (string & {});
  value?: string;
  title: string;
  /** Kit icon name. */
  icon?: string;
  /** Colour of a feature that isn't neutral. */
  color?: string;
  baselineDelta?: BaselineDelta;
  /** `date` ("YYYY-MM-DD") stands on the lines of a meal plan. */
  descriptions?: { text?: string; date?: string }[];
}

/** The room as the partner describes it in its pre-check. */
export interface RoomDetail {
  name?: string;
  /** Address templates holding "WxH". */
  photos?: Pick<RoomPhoto, 'url'>[];
  rates?: {
    cancellationPolicy?: { description?: string | null };
    rateSummary?: Pick<RateFeature, 'key' | 'title' | 'baselineDelta' | 'color' | 'icon'>[];
  }[];
}

/** The price of a rate. */
export interface Price {
  total?: string;
  perNight?: string;
  base?: string;
  baseTotal?: string;
  totalWithTaxes?: string;
  perNightWithTaxes?: string;
  perNightWithoutTaxes?: string;
  /** Rates are in the order of this number. */
  rawTotal?: number;
  rawPerNight?: number;
  rawTotalWithTaxes?: number;
  isPriceIncludeTaxes?: boolean;
  /** One entry a night; `date` is "YYYY-MM-DD". */
  daily?: { date: string; price: string }[];
  surcharges?: { title?: string; totalTaxes?: string; content?: { name: string; amount: string }[] };
  /** When the stay is paid: an amount, or an amount with its colour and explanation. */
  paymentScheduleBreakdown?: {
    totalWithTaxes?: string;
    payNow?: string | ScheduledPayment;
    payOnArrival?: string | ScheduledPayment;
  };
  /** The same split with its cost items, for the display that leads with the total cost. */
  payNow?: { text?: string; surcharges?: CostItem[] };
  payOnArrival?: {
    text?: string;
    /** The amount in the hotel's currency, and what `info` says about the exchange. */
    localAmountText?: string;
    info?: { text?: string };
    surcharges?: CostItem[];
  };
}

export interface ScheduledPayment {
  text: string;
  color?: string;
  baselineDelta?: BaselineDelta;
  info?: { text?: string };
}

export interface CostItem {
  name: string;
  amount: string;
  subtitle?: string;
}

/** A discount for a closed user group: travellers who are signed in, have booked before, and so on. */
export interface CugDeal {
  /** Six types have a picture of their own; the others show `icons`. */
  type?: string;
  discount?: string;
  discountPercentage?: number;
  priceWithoutDiscount?: string;
  /** Kit icon names. */
  icons?: string[];
  cugWithoutLabel?: string;
  description?: string;
  saveAmount?: string;
  /** Explains a deal for travellers who also fly. */
  FSSInfo?: { title: string; text: string[] };
}

export interface CouponDeal {
  /** A value of DISCOUNT_TYPE: only a direct discount shows a badge. */
  discountType?: number;
  discount?: string;
  discountPercentage?: number;
  priceWithoutCoupon?: string;
  expirationDateTime?: string;
  saveAmount?: string;
}

export interface PartnerOffers {
  rates?: RateItem[];
  /** Text of the button that leads to a partner. */
  ratesCta?: string;
}

/** One provider's offer as lists of providers show it. */
export interface RateItem {
  partnerId: string;
  partnerName: string;
  partnerLogo?: string;
  price?: string;
  rawPrice?: number;
  /** Pounds sterling, for analytics. */
  rawPriceGbp?: number;
  funnelType?: FunnelType;
  /** The partner's page. An offer without it leads to the direct-booking rates. */
  deeplink?: string;
  /** A text; the whole room type on direct-booking entries of the popular rates. */
  roomType?: string | RoomType;
  roomPolicies?: string;
  cugRate?: CugDeal;
  coupon?: { priceWithoutCoupon?: string };
  /** The offer is the hotel's own: its name stands in place of a partner's logo. */
  isShowHotelName?: boolean;
  officialPriceLabel?: string;
  /** On direct-booking offers. */
  href?: Pick<RateReference, 'partnerRef' | 'rateRef'>;
}

export interface NoOfferPartner {
  partnerId?: string;
  partnerName?: string;
  partnerLogo?: string;
  /** Spelled so by the back end; 1 or true for the hotel's official site. */
  is_Official?: number | boolean;
}

/** Narrows the room types on the details page, which sets `selected` on this very record. */
export interface RoomFilter {
  /** The rate feature it looks at. */
  key: string;
  filterName: string;
  selected: boolean;
  /** On the filter with the key "bedType" only. */
  bedTypes?: BedType[];
}

export interface BedType {
  title: string;
  value: string;
}

/** What a partner answers when asked whether a rate can still be booked, and at which price. */
export interface PrecheckPrices {
  /** The back end has switched pre-checks off: compare whole price lists instead. */
  preCheckDisabled?: boolean;
  /** Missing or empty when the rate has gone. */
  rate?: PrecheckedRate;
  priceCheck?: { result: 'EQUAL' | 'EXPENSIVE' | 'CHEAPER' };
}

export interface PrecheckedRate
  extends Pick<
    Rate,
    'href' | 'hrefHash' | 'price' | 'cugDeal' | 'cugRate' | 'couponDeal' | 'bookingData' | 'roomDetail'
  > {
  /** "bad", "good" or "neutral", in any case. */
  policyChange?: string;
}

/** One guest review, as the back end delivers it; a translation has the same form. */
export interface Review {
  hotelId?: string;
  reviewId: string;
  /** The review's id at its partner: translations are asked for by it. */
  partnerReviewId?: string;
  /** "h_vs" or "d_ct". */
  partner?: string;
  partnerLogo?: string;
  /** The review's page on the partner's site. */
  link?: string;
  locale?: string;
  userIcon?: string;
  userIconColor?: string;
  userType?: string;
  userLocation?: string;
  countryName?: string;
  countryImage?: string;
  tripType?: string;
  checkinDate?: string;
  /** The label before the month of the stay. */
  checkinDateDesc?: string;
  rating?: number | string;
  formatRating?: string;
  /** Top of the scale. */
  totalRating?: number;
  scoreDesc?: string;
  /** The text is itself a machine translation. */
  isShowMachineTranslation?: boolean;
  /** The text is in another language than the traveller's. */
  isNeedMachineTranslation?: boolean;
  /** Helpful votes. */
  likeNum?: number;
  review?: ReviewText;
  /** The hotel's answer. */
  reply?: ReviewText;
  additionalReview?: ReviewText;
}

export interface ReviewText {
  title?: string;
  text?: string;
  commentDate?: string;
  /** The label before the date of writing. */
  commentDateDesc?: string;
  images?: ReviewImage[];
}

export interface ReviewImage {
  /** Address template holding "WxH" for the wanted size. */
  url?: string;
  type?: string;
}

/** A reply of the reviews endpoint. After a failure the store holds an empty record in its place. */
export interface ReviewsResults {
  reviews?: Review[];
  filters?: ReviewFilterGroup[];
  title?: string;
  cta?: string;
  summaryCTA?: string;
  dialogTitle?: string;
  dialogDescription?: string;
  dialogCTA?: string;
  pageTitle?: string;
  pageCTA?: string;
  searchStatus?: ReviewsSearchStatus;
}

export interface ReviewsSearchStatus {
  /** No further page is to be asked for. */
  completed: boolean;
  total: number;
  totalDesc: string;
  /** In the order of their tabs. */
  reviewPartner?: { partnerId: string }[];
}

/** A group of filters that the reviews can be narrowed by. */
export interface ReviewFilterGroup {
  /** "guest_type", "filter_locale", "sort" or "tags". */
  type: string;
  title: string;
  /** `title` stands on the group's chip, `label` in its list. */
  values: { id: string; title: string; label: string; count: number }[];
}

/** The chosen options of one group. */
export interface AppliedReviewFilter {
  type: string;
  ids: string[];
}

/** Which review's translation is on its way. */
export interface TranslationsLoading {
  partnerReviewId: string;
  isLoading: boolean;
}

export interface DescriptionTranslation {
  content: string;
  translated: boolean;
}

export interface PolicyTranslation {
  translated: boolean;
  /** The policy's `key`. */
  key: string;
  values: { title?: string; content: string | string[] }[];
}

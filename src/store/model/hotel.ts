/** A hotel's content; an empty record until it has loaded. Texts arrive worded for the traveller's locale. */
export interface HotelContent {
  general?: {
    name?: string;
    stars?: number | string;
    /** Address of the brand's logo, shown with the direct-booking offer in place of the partner's. */
    brandLogo?: string;
  };
  location?: HotelLocation;
  /** Distance from the searched place. */
  distance?: string;
  gallery?: { images?: GalleryImage[]; categories?: GalleryCategory[] };
  reviewRatingSummary?: ReviewRatingSummary;
  /** What guests posted on social networks. */
  ugc?: { posts?: SocialPost[] };
  goodToKnow?: {
    description?: HotelDescription;
    checkinTime?: LabelledTime;
    checkoutTime?: LabelledTime;
    policies?: HotelPolicies;
  };
  amenities?: { contentV2?: AmenityGroup[] };
  childrenAndExtraBed?: ChildrenAndExtraBed;
  loyalty?: { title?: string; logo?: string; text?: string; content?: object[] };
}

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface HotelLocation {
  address?: string;
  shortAddress?: string;
  coordinates?: Coordinates;
  rawAddress?: RawAddress;
}

/** The parts of the address; `adm1` is the region. */
export interface RawAddress {
  cityId?: string;
  city?: string;
  adm1?: string;
  nation?: string;
}

export interface GalleryImage {
  /** Address template holding "WxH" for the wanted size. */
  dynamic?: string;
  thumbnail?: string;
  uri?: string;
  /** "Traveller", "Video", "Others" or the name of a category. */
  category: string;
  /** On travellers' photos: who travelled, as a key and as shown. */
  guest_type?: string;
  travel_type_info?: string;
}

export interface GalleryCategory {
  /** Matches the pictures' `category`. */
  name: string;
  displayName?: string;
}

export interface ReviewRatingSummary {
  /** 0 to 5 in half steps, as text ("4.5"): it also picks the rating picture. */
  score?: string;
  formatScore?: string;
  /** The score in words, for hotels without a provider logo. */
  scoreDesc?: string;
  /** Never loaded; tells which provider rated. */
  scoreLogoImageUrl?: string;
  formatCountString?: string;
  categories?: RatingCategory[];
  highScoreReviews?: ConfidenceMessage[];
}

export interface RatingCategory {
  type: string;
  score: number | string;
  formatScore?: string;
  name?: string;
  /** Name of a kit colour. */
  color?: string;
}

/** A short reassuring text. `{tag}`…`{/tag}` marks its emphasised parts. */
export interface ConfidenceMessage {
  type: string;
  /** Kit icon name. */
  icon: string;
  text: string;
}

export interface SocialPost {
  icon: 'twitter' | 'instagram' | (string & {});
  author: string;
  imageUrl: string;
  text?: string;
  postUrl: string;
}

export interface HotelDescription {
  content?: string;
  /** Address of a picture. */
  image?: string;
  /** Locale of `content`. */
  locale?: string;
  needTranslation?: boolean;
  /** `content` is itself a machine translation. */
  translated?: boolean;
}

export interface LabelledTime {
  title: string;
  time: string;
}

export interface HotelPolicies {
  title?: string;
  content?: HotelPolicy[];
}

export interface HotelPolicy {
  key:
    | 'AvailableBeds'
    | 'AdditionalBeds'
    | 'Breakfast'
    | 'PaymentMethod'
    | 'ImportantNoticeFromTheHotel'
    | 'ImportantNoticeAboutTheCity'
    | (string & {});
  /** The heading as shown. */
  type: string;
  /** Kit icon name. */
  icon?: string;
  values?: HotelPolicyValue[];
  /** On the breakfast policy only. */
  details?: { type: string; values: { content: string }[] }[];
  needTranslation?: boolean;
  locale?: string;
  translated?: boolean;
}

export interface HotelPolicyValue {
  title?: string;
  /** A list of card names on the payment policy, a text on every other. */
  content: string | string[];
  /** On bed policies only. */
  is_free?: boolean | null;
}

export interface AmenityGroup {
  /** For example "PopularAndEssential" or "ExclusiveFacilities". */
  id: string;
  /** The heading as shown. */
  category?: string;
  items?: Amenity[];
}

export interface Amenity {
  id?: string;
  /** Kit icon name. */
  icon?: string;
  description: string;
}

export interface ChildrenAndExtraBed {
  title?: string;
  content?: {
    key: 'ChildrenAndAvailableBeds' | 'HotelRemarks' | (string & {});
    title?: string;
    values?: { title?: string; content: string }[];
  }[];
}

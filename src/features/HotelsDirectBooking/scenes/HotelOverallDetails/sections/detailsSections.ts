import type { HotelContent, HotelDescription, ReviewRatingSummary } from '@/store/model/hotel';
import type { Prices } from '@/store/model/prices';
import type { ReviewsResults } from '@/store/model/reviews';
import type { ScrollAnchor } from '@/store/slices/hotelStatic';
import { isScore } from '../../../components/hotelContent/isScore';

export type SectionName =
  | 'titleBox'
  | 'reviewsBar'
  | 'menuAddress'
  | 'ratesUnavailable'
  | 'seeRates'
  | 'availableDeals'
  | 'hotelRating'
  | 'reviews'
  | 'socialScrapbook'
  | 'location'
  | 'description'
  | 'amenities'
  | 'goodToKnow'
  | 'recommendGeneralSimilarHotels';

/** One part of the page, with all that its frame shows. */
export interface DetailsSection {
  name: SectionName;
  /** Key of the translation. */
  title?: string;
  /** Stands beside the title. */
  badge?: string;
  /** The places to scroll to that begin here. */
  anchors: readonly ScrollAnchor[];
  divider: Divider;
}

/**
 * The line below a section. It is darker on the page's own background; between a card and that background only the dark
 * appearance has one.
 */
export type Divider = 'none' | 'line' | 'darkerLine' | 'lineInTheDark';

/** What the list of sections depends on. */
export interface DetailsContents {
  hotel: HotelContent;
  /** Never those of a stay that was shown before. */
  prices: Prices;
  hotelReviews: ReviewsResults;
  hasOtherHotels: boolean;
}

type Draft = Omit<DetailsSection, 'divider' | 'anchors'> & { anchors?: readonly ScrollAnchor[] };

/** Constants, so that a section that stays the same isn't drawn anew. */
const NO_ANCHORS: readonly ScrollAnchor[] = [];
const SEE_RATES: readonly ScrollAnchor[] = ['seeRates'];
const DEALS: readonly ScrollAnchor[] = ['availableDeals'];
const DEALS_AND_RATES: readonly ScrollAnchor[] = ['availableDeals', 'seeRates'];
const RATING: readonly ScrollAnchor[] = ['hotelRating'];
const LOCATION: readonly ScrollAnchor[] = ['location'];
const DESCRIPTION: readonly ScrollAnchor[] = ['hotelDescription'];

// Prices

const hasDeals = ({ cheapestPrice, otaRates }: Prices) =>
  Boolean(cheapestPrice?.price) && Boolean(otaRates?.some(({ funnelType }) => funnelType === 'dbook'));

/**
 * Until there are prices, the place of the best one is kept. While they are refreshed, those on show stay: a room that
 * somebody looks at doesn't vanish.
 */
const priceSections = (prices: Prices): Draft[] => {
  const hasPartnerOffers = prices.metaInfo !== null;
  if (!hasDeals(prices)) {
    return [hasPartnerOffers ? { name: 'seeRates', anchors: SEE_RATES } : { name: 'ratesUnavailable' }];
  }
  // When the best price is booked in the app, the tab for the prices scrolls to the rooms.
  const isBestPriceHere = prices.cheapestPrice?.funnelType === 'dbook';
  const deals: Draft = { name: 'availableDeals', anchors: isBestPriceHere ? DEALS_AND_RATES : DEALS };
  if (!hasPartnerOffers) return [deals];
  return [
    { name: 'seeRates', anchors: isBestPriceHere ? NO_ANCHORS : SEE_RATES },
    { ...deals, title: 'hdb_label_bookOnQuorvel' },
  ];
};

export const showsPrices = (name: SectionName) => name === 'seeRates' || name === 'availableDeals';

// What guests say

/** The summary of a hotel that nobody has rated yet is there, but says nothing. */
const isRated = ({ reviewRatingSummary }: HotelContent) => isScore(reviewRatingSummary?.formatScore);

const hasReviews = ({ reviews }: ReviewsResults) => Boolean(reviews?.length);

const reviewSections = ({ hotel, hotelReviews }: DetailsContents): Draft[] => {
  const sections: Draft[] = [];
  if (isRated(hotel)) {
    sections.push({ name: 'hotelRating', title: 'hdb_reviews_hotel_rating', anchors: RATING });
  }
  if (hasReviews(hotelReviews)) {
    sections.push({
      name: 'reviews',
      title: 'hdb_new_reviews_title',
      anchors: isRated(hotel) ? NO_ANCHORS : RATING,
    });
  }
  if (hotel.ugc?.posts?.length) sections.push({ name: 'socialScrapbook', title: 'hdb_guests_on_social' });
  return sections;
};

// Where it is and what it has

/** Praises the place of a hotel that guests like. */
const locationTitle = ({ score = '' }: ReviewRatingSummary) => {
  const rating = Number.parseFloat(score);
  if (rating >= 5) return 'hdb_hotels_details_exceptional_location';
  if (rating >= 4.5) return 'hdb_hotels_details_excellent_location';
  if (rating >= 4) return 'hdb_hotels_detail_good_location';
  return 'HOTELS_LABEL_DETAIL_Section_Location';
};

const saysSomething = ({ content, image }: HotelDescription = {}) => Boolean(content || image);

const contentSections = (hotel: HotelContent): Draft[] => {
  const { location, reviewRatingSummary, goodToKnow, amenities } = hotel;
  const sections: Draft[] = [];
  if (location?.address || location?.coordinates) {
    sections.push({
      name: 'location',
      title: reviewRatingSummary && locationTitle(reviewRatingSummary),
      badge: isRated(hotel) ? reviewRatingSummary?.formatScore : undefined,
      anchors: LOCATION,
    });
  }
  if (saysSomething(goodToKnow?.description)) {
    sections.push({ name: 'description', title: 'hdb_hotel_description', anchors: DESCRIPTION });
  }
  if (amenities?.contentV2?.length) sections.push({ name: 'amenities', title: 'hdb_amenities' });
  const hasTimes = Boolean(goodToKnow?.checkinTime?.time && goodToKnow.checkoutTime?.time);
  if (hasTimes || goodToKnow?.policies?.content?.length) {
    sections.push({ name: 'goodToKnow', title: 'hdb_hotel_policies' });
  }
  return sections;
};

// Dividers

/** These sections lie on the page's own background, all others on a card. */
export const isOnPage = (name: SectionName) =>
  name === 'availableDeals' || name === 'recommendGeneralSimilarHotels';

const dividerBetween = ({ name }: Draft, next: Draft | undefined): Divider => {
  if (!next || name === 'titleBox') return 'none';
  if (isOnPage(name) !== isOnPage(next.name)) return 'lineInTheDark';
  return isOnPage(name) ? 'darkerLine' : 'line';
};

/** Everything that stands below the photos, from top to bottom. */
export const detailsSections = (contents: DetailsContents): DetailsSection[] => {
  const { hotel, prices, hasOtherHotels } = contents;
  const sections: Draft[] = [{ name: 'titleBox' }];
  if (isRated(hotel)) sections.push({ name: 'reviewsBar' });
  if (hotel.location?.address) sections.push({ name: 'menuAddress' });
  sections.push(...priceSections(prices), ...reviewSections(contents), ...contentSections(hotel));
  if (hasOtherHotels) {
    sections.push({
      name: 'recommendGeneralSimilarHotels',
      title: 'hdb_label_recommendGeneralSimilarHotels',
    });
  }
  return sections.map((section, place) => ({
    anchors: NO_ANCHORS,
    ...section,
    divider: dividerBetween(section, sections[place + 1]),
  }));
};

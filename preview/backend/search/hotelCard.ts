/*
 * Turns a found hotel and the search criteria into the card that a list of results shows. The card
 * starts with what needs no offer, then takes the distance texts, and last the fields of the
 * cheapest wanted offer. A hotel without such an offer therefore keeps its name, pictures and
 * distance but shows no price. Amounts and review counts follow the locale of the request.
 */
import type { ColorName } from '@/shared/kit/tokens';
import type { HotelRateFeature, ReviewSummary, SearchResultHotel } from '@/store/model/search';
import { pictureAddress, type SampleHotel } from '../data/hotels';
import type { SampleOffer } from '../data/offers';
import { cardDeals } from '../deals';
import { amountOf, beforeDeal } from '../rates';
import type { BackendRequest } from '../router';
import { count, kilometres, money, scoreInWords } from '../wording';
import type { Candidate } from './candidate';
import type { SearchCriteria } from './criteria';
import { wantedOffers } from './facets';
import { kilometresFromPoint } from './findHotels';

const reviewSummaryOf = (
  { score, reviewCount }: SampleHotel,
  request: Pick<BackendRequest, 'locale'>,
): ReviewSummary | undefined => {
  // Without reviews there is no summary at all, rather than a score that nobody gave.
  if (reviewCount === 0) return undefined;
  return {
    value: score,
    formatValue: score.toFixed(1),
    count: reviewCount,
    formatCount: count(reviewCount, request),
    description: scoreInWords(score),
  };
};

const good: ColorName = 'colorFern';
const usual: ColorName = 'colorZephGrayTint02';

/**
 * Each feature that an offer lacks adds an empty list, so the result has no gaps and keeps this
 * order.
 */
const featuresOf = (offer: SampleOffer): HotelRateFeature[] => [
  ...(offer.freeCancellation
    ? [{ key: 'RoomRates_option_freeCancellation', text: 'Free cancellation', color: good }]
    : []),
  ...(offer.breakfastIncluded
    ? [{ key: 'RoomRates_option_breakfast', text: 'Breakfast included', color: good }]
    : []),
  ...(offer.payOnArrival
    ? [{ key: 'RoomRates_option_payOnArrival', text: 'Pay on arrival', color: usual }]
    : []),
];

const offerTypesOf = (offers: SampleOffer[]): SearchResultHotel['offerTypes'] => {
  // The set holds each funnel type once: two offers of one type give that type, two different
  // types give 'dbookAndMeta', and no offers give 'meta'.
  const [first = 'meta', second] = new Set(offers.map(({ partner }) => partner.funnelType));
  return second ? 'dbookAndMeta' : first;
};

const offerFields = (candidate: Candidate, criteria: SearchCriteria): Partial<SearchResultHotel> => {
  const { hotel } = candidate;
  const offers = wantedOffers(candidate.offers, criteria.filters);
  // The first offer counts as the cheapest, which holds only while the offers come in ascending
  // order of price.
  const [cheapest] = offers;
  // Nothing is overwritten then, so the card keeps its empty rateFeatures.
  if (!cheapest) return {};
  const amount = amountOf(cheapest, criteria.nightType);
  return {
    price: money(amount, criteria.request),
    rawPrice: amount,
    cheapestOffer: cheapest.partner.funnelType,
    cheapestOfferPartnerId: cheapest.partner.id,
    cheapestOfferPartnerName: cheapest.partner.name,
    cheapestOfferRateId: cheapest.id,
    offerTypes: offerTypesOf(offers),
    rateFeatures: featuresOf(cheapest),
    ...cardDeals(hotel.deal, beforeDeal(cheapest, criteria)),
  };
};

const distanceTexts = (candidate: Candidate, criteria: SearchCriteria) => {
  const { place, isAroundDevice, pointOfInterest } = criteria;
  const from = place.kind === 'City' ? 'the centre' : place.name;
  const point = pointOfInterest?.id === 'citycenter' ? 'the centre' : pointOfInterest?.name;
  return {
    distance: `${kilometres(candidate.kilometres)} from ${isAroundDevice ? 'you' : from}`,
    relevantPoiDistance:
      pointOfInterest && `${kilometres(kilometresFromPoint(candidate, criteria))} from ${point}`,
  };
};

export const hotelCard = (candidate: Candidate, criteria: SearchCriteria): SearchResultHotel => {
  const { hotel } = candidate;
  const images = hotel.pictures.map(picture => pictureAddress(criteria.request.origin, picture));
  // Coordinates go longitude first. A hotel without pictures has an undefined hotelImage and
  // heroImage.
  return {
    hotelId: hotel.id,
    name: hotel.name,
    stars: hotel.stars,
    coordinates: [hotel.longitude, hotel.latitude],
    images,
    hotelImage: images[0],
    heroImage: images[0],
    reviewSummary: reviewSummaryOf(hotel, criteria.request),
    isUpSorted: criteria.upSorted.includes(hotel.id),
    rateFeatures: [],
    ...distanceTexts(candidate, criteria),
    ...offerFields(candidate, criteria),
  };
};

/*
 * Recommends hotels for the searched place, either by general criteria such as popularity or by
 * kind of guest. The presence of recommendTypes in the query decides which of the two is sent.
 * Both start from the same candidates with offers, rank them, keep the best eight and turn each
 * into a card cut down from that of the search results.
 */
import { pick } from 'es-toolkit/object';
import type {
  GeneralHotels,
  GuestHotels,
  RecommendationsReply,
  RecommendedHotel,
} from '@/store/model/recommendations';
import { get } from '../router';
import type { Candidate } from '../search/candidate';
import { criteriaOf, type SearchCriteria } from '../search/criteria';
import { narrow } from '../search/facets';
import { findCandidates } from '../search/findHotels';
import { hotelCard } from '../search/hotelCard';
import { count } from '../wording';

const most = 8;

/** What a recommendation shares with the card of a search result. */
const cardFields = [
  'hotelId',
  'name',
  'heroImage',
  'stars',
  'distance',
  'price',
  'rawPrice',
  'cug',
  'coupon',
  'cheapestOfferPartnerName',
] as const;

const recommended = (candidate: Candidate, criteria: SearchCriteria): RecommendedHotel => {
  const card = hotelCard(candidate, criteria);
  const { reviewCount, score } = candidate.hotel;
  // For a score of 4.6 and 1000 reviews the positive count is 4600 / 5.2, rounded to 885. A card
  // without a review summary gets none here either.
  return {
    ...pick(card, cardFields),
    reviewSummary: card.reviewSummary && {
      ...card.reviewSummary,
      positiveCount: Math.round((reviewCount * score) / 5.2),
    },
    priceType: criteria.nightType,
  };
};

/**
 * Higher ranks come first. The numbers are compared within one criterion, so the criteria need not
 * share a scale.
 */
type Rank = (candidate: Candidate) => number;

/** The general criteria that the app asks for by name, the preferred one first. */
const criteriaByType: Record<string, { title: string; rank: Rank }> = {
  popular: { title: 'Popular right now', rank: ({ hotel }) => hotel.reviewCount },
  highest: { title: 'Guests love these', rank: ({ hotel }) => hotel.score },
  recommend: { title: 'Well worth a look', rank: ({ hotel }) => hotel.scores.value * hotel.score },
  booked: { title: 'Booked again and again', rank: ({ hotel }) => hotel.scores.location * hotel.reviewCount },
};

/**
 * Sorts a copy, because the same candidates are ranked again for the next criterion or guest.
 * Equal ranks keep the order of the search.
 */
const best = (candidates: Candidate[], rank: Rank) =>
  candidates.toSorted((one, other) => rank(other) - rank(one)).slice(0, most);

const generalHotels = (types: string[], candidates: Candidate[], criteria: SearchCriteria): GeneralHotels => {
  // Goes through the table rather than the request, so the table sets the order and unknown types
  // drop out. A request for booked,popular gives popular, then booked, and popular becomes the
  // general type. If nothing is known, the list is empty and the general type undefined.
  const wanted = Object.entries(criteriaByType).filter(([type]) => types.includes(type));
  return {
    discoverMoreText: 'Discover more',
    generalHotelsList: Object.fromEntries(
      wanted.map(([type, { title, rank }]) => [
        type,
        { hotelsTitle: title, hotels: best(candidates, rank).map(hotel => recommended(hotel, criteria)) },
      ]),
    ),
    displayGeneralTypeSort: wanted.map(([type]) => type),
    generalType: wanted[0]?.[0],
    position: 11,
  };
};

const guests = [
  { type: 'couple', title: 'Couples', who: 'couples' },
  { type: 'family', title: 'Families', who: 'families' },
  { type: 'solo', title: 'On your own', who: 'solo travellers' },
  { type: 'business', title: 'Business', who: 'business travellers' },
];

/**
 * Children decide first: one adult with a child is a family. Without children, one adult travels
 * solo and any other number counts as a couple. The business tab is never preselected.
 */
const guessGuest = ({ stay }: SearchCriteria) => {
  if (stay.childrenAges.length > 0) return 'family';
  return stay.adults === 1 ? 'solo' : 'couple';
};

/**
 * Each tab narrows the candidates to its own kind of guest before ranking, so a hotel can appear
 * under several tabs and a tab can hold fewer than eight. The count shown is a third of the
 * hotel's reviews: 1000 give 333.
 */
const guestHotels = (candidates: Candidate[], criteria: SearchCriteria): GuestHotels => {
  const guessedGuest = guessGuest(criteria);
  return {
    guestHotelsTitle: 'Travellers like you stayed here',
    guestHotelsTabs: guests.map(({ type, title }) => ({ type, title, selected: type === guessedGuest })),
    guestHotelsList: guests.map(({ type, who }) => ({
      type,
      hotels: best(narrow(candidates, [{ type: 'guest_type', ids: [type] }]), ({ hotel }) => hotel.score).map(
        candidate => ({
          ...recommended(candidate, criteria),
          guestReviewCount: `Liked by ${count(Math.round(candidate.hotel.reviewCount / 3), criteria.request)} ${who}`,
        }),
      ),
    })),
    guessedGuest,
    position: 5,
  };
};

export const routes = [
  get('/recommendHotelsV2', request => {
    const criteria = criteriaOf(request);
    // Hotels without offers go before the ranking, or they would take up some of the eight places.
    const candidates = findCandidates(criteria).filter(({ offers }) => offers.length > 0);
    // An absent parameter means guest recommendations. One that is present but empty still counts
    // as general, with no type that matches.
    const types = request.query.get('recommendTypes')?.split(',');
    const body: RecommendationsReply = types
      ? { generalHotels: generalHotels(types, candidates, criteria) }
      : { guestHotels: guestHotels(candidates, criteria) };
    return { body };
  }),
];

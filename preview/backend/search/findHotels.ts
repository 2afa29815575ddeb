import type { MapRegion } from '@/store/model/search';
import type { SampleDestination } from '../data/destinations';
import { hotelsIn, kilometresBetween, type Position, type SampleHotel } from '../data/hotels';
import { offersOf } from '../data/offers';
import { withCampaign } from '../deals';
import { type Candidate, totalOf } from './candidate';
import type { SearchCriteria } from './criteria';

const isInRegion = (hotel: Position, { latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  Math.abs(hotel.latitude - latitude) <= latitudeDelta / 2 &&
  Math.abs(hotel.longitude - longitude) <= longitudeDelta / 2;

/** Around a sight or a station, as far as one likes to walk. From an airport everybody drives. */
const walkingDistance = 1.5;

const liesOutside = (hotel: SampleHotel, kilometres: number, { place, isAroundDevice }: SearchCriteria) => {
  if (isAroundDevice || ['City', 'Hotel', 'Airport'].includes(place.kind)) return false;
  return place.kind === 'District' ? hotel.district.id !== place.id : kilometres > walkingDistance;
};

export const candidateOf = (found: SampleHotel, criteria: SearchCriteria): Candidate => {
  const { place, stay, hasCampaign, request } = criteria;
  const hotel = hasCampaign ? withCampaign(found) : found;
  const kilometres = kilometresBetween(hotel, place);
  return {
    hotel,
    offers: offersOf(hotel, stay, request.currency),
    kilometres,
    isOutside: liesOutside(hotel, kilometres, criteria),
  };
};

/** Every hotel of the searched area with its offers, before any filter. */
export const findCandidates = (criteria: SearchCriteria): Candidate[] => {
  const { place, region } = criteria;
  return hotelsIn(place.city?.id ?? '')
    .filter(hotel => hotel.id !== place.id && (!region || isInRegion(hotel, region)))
    .map(hotel => candidateOf(hotel, criteria));
};

/** "12.4964,41.9028": longitude first. */
const positionOf = (coordinate: string): Position | undefined => {
  const [longitude = 0, latitude = 0] = coordinate.split(',').map(Number);
  return longitude && latitude ? { latitude, longitude } : undefined;
};

/** From the chosen point of interest, or from the searched place when none is chosen. */
export const kilometresFromPoint = (
  { hotel, kilometres }: Candidate,
  { pointOfInterest }: SearchCriteria,
) => {
  const position = positionOf(pointOfInterest?.coordinate ?? '');
  return position ? kilometresBetween(hotel, position) : kilometres;
};

type Rank = (candidate: Candidate) => number;

const byTotal: Rank = candidate => totalOf(candidate) ?? Number.POSITIVE_INFINITY;

/** A city's hotels come in an order that shows what there is; around any other place the nearest come first. */
const byRelevance =
  ({ kind }: SampleDestination): Rank =>
  ({ offers, kilometres }) => {
    if (offers.length === 0) return Number.POSITIVE_INFINITY;
    return kind === 'City' ? 0 : kilometres;
  };

/** The smallest rank comes first. */
const rankOf = (criteria: SearchCriteria): Rank => {
  const ranks: Record<string, Rank> = {
    price: byTotal,
    '-price': candidate => -(totalOf(candidate) ?? 0),
    distance: candidate => kilometresFromPoint(candidate, criteria),
    '-rating': ({ hotel }) => -hotel.score,
    '-hotel_rating': ({ hotel }) => -hotel.score,
    '-stars': ({ hotel }) => -hotel.stars,
    '-relevance': byRelevance(criteria.place),
  };
  return ranks[criteria.sorting] ?? ranks['-relevance']!;
};

/** The traveller's order; what was asked to come first does so, and what lies outside the place comes last. */
export const sorted = (candidates: Candidate[], criteria: SearchCriteria): Candidate[] => {
  const rank = rankOf(criteria);
  const group = ({ hotel, isOutside }: Candidate) =>
    criteria.upSorted.includes(hotel.id) ? -1 : Number(isOutside);
  return candidates
    .map(candidate => ({ candidate, group: group(candidate), rank: rank(candidate) }))
    .sort((one, other) => one.group - other.group || (one.rank === other.rank ? 0 : one.rank - other.rank))
    .map(({ candidate }) => candidate);
};

export const sortOptions = [
  { type: '-relevance', optionName: 'Best' },
  { type: 'price', optionName: 'Lowest price' },
  { type: '-hotel_rating', optionName: 'Highest guest rating' },
  { type: 'distance', optionName: 'Distance' },
  { type: '-stars', optionName: 'Most stars' },
];

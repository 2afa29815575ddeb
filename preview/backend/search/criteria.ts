/*
 * Reads a search request's query into one object of criteria. The filters are parsed first,
 * because the night type and the point of interest are found inside them; the place comes from an
 * id or, without one, from the coordinates.
 */
import type { AppliedFilter, NightType } from '@/store/model/filters';
import type { PoiOption } from '@/store/model/poi';
import type { MapRegion } from '@/store/model/search';
import { cities } from '../data/cities';
import { destinationById, nearestTo, type SampleDestination } from '../data/destinations';
import type { SampleStay } from '../data/offers';
import type { BackendRequest } from '../router';
import { stayOf } from '../stay';

export interface SearchCriteria {
  request: BackendRequest;
  place: SampleDestination;
  isAroundDevice: boolean;
  stay: SampleStay;
  filters: AppliedFilter[];
  nightType: NightType;
  /** Distances are measured from here as well. */
  pointOfInterest?: PoiOption;
  sorting: string;
  /** The part of the map that was searched. */
  region?: MapRegion;
  /**
   * Ids from a comma-separated parameter, empty when it is missing.
   */
  upSorted: string[];
  hasCampaign: boolean;
}

/**
 * Missing or empty text gives null and broken JSON undefined, so callers must be ready for both.
 */
const parsed = (text: string | null): unknown => {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return undefined;
  }
};

/** Some requests carry them encoded twice. */
export const filtersOf = (query: BackendRequest['query']): AppliedFilter[] => {
  const text = query.get('filters') ?? '';
  // `URLSearchParams` has already decoded once. A JSON list starts with "[", so a leading "%"
  // shows that a second layer is left.
  const filters = parsed(text.startsWith('%') ? decodeURIComponent(text) : text);
  return Array.isArray(filters) ? filters : [];
};

/**
 * The first filter that names a night type decides; without one, prices are per night.
 */
export const nightTypeOf = (filters: AppliedFilter[]): NightType =>
  filters.find(({ nightType }) => nightType)?.nightType ?? 'per';

const placeAt = (query: BackendRequest['query']): SampleDestination => {
  const position = { latitude: Number(query.get('latitude')), longitude: Number(query.get('longitude')) };
  const city = nearestTo(position, cities);
  // The order of the spreads counts: id and name stay those of the nearest district, while the
  // given position replaces the district's own.
  return { ...nearestTo(position, city.districts), ...position, kind: 'District', city };
};

/** Around the place that the request names, unless another is given. */
export const criteriaOf = (
  request: BackendRequest,
  placeId = request.query.get('entityId'),
): SearchCriteria => {
  // An id passed by the caller wins over the query's `entityId`. Passing null forces the search by
  // coordinates.
  const { query } = request;
  const filters = filtersOf(query);
  return {
    request,
    place: placeId ? destinationById(placeId) : placeAt(query),
    isAroundDevice: !placeId,
    stay: stayOf(query),
    filters,
    nightType: nightTypeOf(filters),
    pointOfInterest: filters.find(({ poi }) => poi)?.poi ?? undefined,
    sorting: query.get('sorting') || '-relevance',
    region: (parsed(query.get('mapCenter')) as MapRegion | null | undefined) ?? undefined,
    upSorted: query.get('upsortHotels')?.split(',') ?? [],
    hasCampaign: Boolean(query.get('campaignId')),
  };
};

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
  upSorted: string[];
  hasCampaign: boolean;
}

const parsed = (text: string | null): unknown => {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return undefined;
  }
};

export const filtersOf = (query: BackendRequest['query']): AppliedFilter[] => {
  const filters = parsed(query.get('filters'));
  return Array.isArray(filters) ? filters : [];
};

const placeOf = (query: BackendRequest['query']): SampleDestination => {
  const entityId = query.get('entityId');
  if (entityId) return destinationById(entityId);
  const position = { latitude: Number(query.get('latitude')), longitude: Number(query.get('longitude')) };
  const city = nearestTo(position, cities);
  return { ...nearestTo(position, city.districts), ...position, kind: 'District', city };
};

export const criteriaOf = (request: BackendRequest): SearchCriteria => {
  const { query } = request;
  const filters = filtersOf(query);
  return {
    request,
    place: placeOf(query),
    isAroundDevice: !query.get('entityId'),
    stay: stayOf(query),
    filters,
    nightType: filters.find(({ nightType }) => nightType)?.nightType ?? 'per',
    pointOfInterest: filters.find(({ poi }) => poi)?.poi ?? undefined,
    sorting: query.get('sorting') || '-relevance',
    region: (parsed(query.get('mapCenter')) as MapRegion | null | undefined) ?? undefined,
    upSorted: query.get('upsortHotels')?.split(',') ?? [],
    hasCampaign: Boolean(query.get('campaignId')),
  };
};

/*
 * Describes places and stretches of map in the app's search format. A destination becomes an
 * entity, alone or with the places around it; hotel positions become a boundary, and that a region
 * with centre and span.
 */
import type { MapBoundary, MapRegion, SearchEntity } from '@/store/model/search';
import { cityItself, type SampleDestination } from '../data/destinations';
import type { Position } from '../data/hotels';

const pointsOfInterest = ['Landmark', 'Museum', 'Park', 'TrainStation', 'Airport', 'Beach'];

export const entityOf = ({ id, name, kind, latitude, longitude }: SampleDestination): SearchEntity => {
  // Longitude comes first in this pair, unlike in the map types below.
  const centre = { coordinates: [longitude, latitude] };
  return {
    entity_id: id,
    entity_type: kind,
    mapping_entity_type: kind,
    levelOfEntityType: pointsOfInterest.includes(kind) ? 'POI' : kind,
    name,
    official_center: centre,
    centroid: centre,
  };
};

/** The places that a place lies in, the largest first. */
export const locationOf = ({ city, hotel }: SampleDestination): SearchEntity[] =>
  city
    ? [
        { entity_id: `${city.id}99`, entity_type: 'Nation', name: city.country },
        entityOf(cityItself(city)),
        ...(hotel ? [entityOf({ ...hotel.district, kind: 'District' })] : []),
      ]
    : [];

/** Degrees around the outermost hotels, so that no pin sticks to the edge. */
const margin = 0.005;

/**
 * Needs at least one position: for an empty list `Math.max` gives minus infinity, and the boundary
 * means nothing.
 */
export const boundaryAround = (positions: Position[]): MapBoundary => {
  const latitudes = positions.map(({ latitude }) => latitude);
  const longitudes = positions.map(({ longitude }) => longitude);
  return {
    n_e_lat: Math.max(...latitudes) + margin,
    n_e_lng: Math.max(...longitudes) + margin,
    s_w_lat: Math.min(...latitudes) - margin,
    s_w_lng: Math.min(...longitudes) - margin,
  };
};

/**
 * Latitudes 51.50 and 51.52 are widened to 51.495 and 51.525, which gives a centre of 51.51 and a
 * delta of 0.03.
 */
export const regionOf = ({ n_e_lat, n_e_lng, s_w_lat, s_w_lng }: MapBoundary): MapRegion => ({
  latitude: (n_e_lat + s_w_lat) / 2,
  longitude: (n_e_lng + s_w_lng) / 2,
  latitudeDelta: n_e_lat - s_w_lat,
  longitudeDelta: n_e_lng - s_w_lng,
});

import type { Coordinates } from './hotel';

/** One point of interest of the point-of-interest filter. Two options are the same when their ids are. */
export interface PoiOption {
  /** Digits; "citycenter" for the centre of the searched city. */
  id: string;
  name: string;
  /** Groups the options; a key of `translations` and `poiTypeIconMapping`. */
  type: string;
  /** Name of a kit icon. */
  icon: string;
  /** Longitude and latitude joined by a comma, or empty. */
  coordinate: string;
  image_url: string;
  /** The finer kind, such as "Airport" among the means of transport. */
  sub_poi_type: string;
}

/** The place that the offered points of interest belong to. */
export interface PoiFilterEntity {
  id: string;
  name: string;
  type: string;
  /** Coordinates joined by commas, or empty. */
  coordinate: string;
}

/** The point-of-interest filter as a search reply offers it. */
export interface PoiFilter {
  entity: PoiFilterEntity | null;
  /** Offered first: the city centre, the searched point or the traveller's position. */
  defaultPoiItem: PoiOption | null;
  poiFilterTitle: string;
  poiRecommendCardTitle: string;
  /** Option type → icon name; its order is that of the groups in the picker. */
  poiTypeIconMapping: Record<string, string>;
  /** Option type → title of its group. */
  translations: Record<string, string>;
  quickSelectOptions: PoiOption[];
  allOptions: PoiOption[];
  /** The points recommended after each page of results. */
  clusterList: PoiOption[][];
  QUICKSELECT_OPTIONS_LIMIT: number;
}

/** A point of interest drawn on the map of a search. */
export interface MapPoi {
  id: number | string;
  name: string;
  /** Longitude first. */
  coordinate: [longitude: number, latitude: number];
}

export interface NearbyPoi {
  entityId: string;
  poiName: string;
  poiType: string;
  coordinate: Coordinates;
  imageUrls?: string[];
  formatReviewScore?: string;
  reviewCount?: number | string;
  /** Worded for the traveller's locale, as every `distanceFromHotel`. */
  distanceFromHotel: string;
}

export interface NearbyTransportation {
  id: string;
  name: string;
  /** Empty until the surroundings have loaded. */
  type: 'BusStation' | 'TrainStation' | 'MetroStation' | 'Airport' | '';
  coordinate: Coordinates;
  linearDistance: number;
  distanceFromHotel: string;
}

/** What lies around a hotel. */
export interface NearbyPlaces {
  poiInfo: NearbyPoi[];
  transportations: NearbyTransportation[];
  nearestTransportation: { description: string; nearestOne: NearbyTransportation };
  attractionsSummary: string;
}

export interface NamedPlace {
  id: string;
  name: string;
}

/** The district and city at a position; an empty record after a failed look-up. */
export interface LocatedPlace {
  district?: NamedPlace | null;
  city?: NamedPlace | null;
  /** Latitude, a comma and longitude. */
  lat_lon?: string | null;
}

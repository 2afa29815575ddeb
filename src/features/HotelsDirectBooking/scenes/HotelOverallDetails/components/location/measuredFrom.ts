import type { IconName } from '@/shared/kit/LmrIcon';
import { POI } from '@/store/constants';
import type { AppliedFilter } from '@/store/model/filters';
import type { SearchEntity } from '@/store/model/search';
import { ICON_MAPPING } from '../../../../components/hotelContent/nearbyPlaceTypes';

/** The point of interest that the traveller has chosen to measure distances from. */
export const chosenPoint = (filters: AppliedFilter[]) =>
  filters.find(({ type, poi }) => type === POI && poi)?.poi;

/** The id of the point of interest that was searched; empty for a city. */
export const searchedPoint = ({ levelOfEntityType, entity_id }: SearchEntity): string =>
  (levelOfEntityType === 'POI' && entity_id) || '';

/** The icon of the place that the hotel's distance is measured from: the city centre, unless another was chosen. */
export const iconOfDistance = (filters: AppliedFilter[]): IconName => {
  const point = chosenPoint(filters);
  if (!point) return 'city-center';
  return ICON_MAPPING[point.type] ?? ICON_MAPPING[point.sub_poi_type] ?? 'landmark';
};

/** The id of that place on the map; empty for the city centre. A searched point of interest wins over a chosen one. */
export const placeOfDistance = (filters: AppliedFilter[], entity: SearchEntity): string =>
  searchedPoint(entity) || chosenPoint(filters)?.id || '';

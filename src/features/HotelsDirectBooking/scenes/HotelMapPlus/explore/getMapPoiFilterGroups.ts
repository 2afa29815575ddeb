import { translate } from '@/shared/translations/translate';
import type { PoiFilter, PoiOption } from '@/store/model/poi';

export interface PoiFilterGroup {
  /** Absent when the back end has no title for the type. */
  displayPoiType?: string;
  poiType: string;
  poiList: PoiOption[];
  icon: string;
}

const isAirport = ({ sub_poi_type }: PoiOption) => sub_poi_type === 'Airport';

/** The points of interest of the searched place by their kind, airports first. Each run of one type is a group. */
export const getMapPoiFilterGroups = ({
  allOptions = [],
  translations = {},
}: Partial<Pick<PoiFilter, 'allOptions' | 'translations'>> = {}): PoiFilterGroup[] => {
  const groups: PoiFilterGroup[] = [];
  const airports: PoiOption[] = [];
  for (const option of allOptions) {
    const { type, icon } = option;
    let group = groups.at(-1);
    if (!group || group.poiType !== type) {
      group = { displayPoiType: translations[type], poiType: type, poiList: [], icon };
      groups.push(group);
    }
    (type === 'Transportation' && isAirport(option) ? airports : group.poiList).push(option);
  }
  if (airports.length === 0) return groups;
  const title = translate('hdb_nearby_map_poi_Airport');
  return [{ displayPoiType: title, poiType: 'Airport', poiList: airports, icon: 'airports' }, ...groups];
};

import type { PoiFilter, PoiOption } from '@/store/model/poi';

interface PoiSection {
  type: string;
  title: string;
  icon: string;
  points: PoiOption[];
}

/** The points of interest by their type, in the order of the types' icons. */
export const poiSections = ({ poiTypeIconMapping, translations, allOptions }: PoiFilter): PoiSection[] =>
  Object.entries(poiTypeIconMapping)
    .map(([type, icon]) => ({
      type,
      title: translations[type] ?? '',
      icon,
      points: allOptions.filter(point => point.type === type),
    }))
    .filter(({ points }) => points.length > 0);

import { partition } from 'es-toolkit/array/partition';
import type { AmenityGroup } from '@/store/model/hotel';

const EXCLUSIVE = 'ExclusiveFacilities';
/** A summary of the other groups, which the details page shows already. Some hotels have nothing else. */
const SUMMARY = 'PopularAndEssential';

/** What sets the hotel apart comes first. A group that names nothing is as good as none. */
export const shownAmenities = (amenities: AmenityGroup[] = []): AmenityGroup[] => {
  const filled = amenities.filter(({ items = [] }) => items.length > 0);
  const [summary, groups] = partition(filled, ({ id }) => id === SUMMARY);
  return groups.length > 0 ? partition(groups, ({ id }) => id === EXCLUSIVE).flat() : summary;
};

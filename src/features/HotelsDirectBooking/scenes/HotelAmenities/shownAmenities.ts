import { partition } from 'es-toolkit/array/partition';
import type { AmenityGroup } from '@/store/model/hotel';

const EXCLUSIVE = 'ExclusiveFacilities';
/** A summary of the other groups, which the details page shows already. Some hotels have nothing else. */
const SUMMARY = 'PopularAndEssential';

/** What sets the hotel apart comes first. */
export const shownAmenities = (amenities: AmenityGroup[] = []): AmenityGroup[] => {
  const [summary, groups] = partition(amenities, ({ id }) => id === SUMMARY);
  return groups.length > 0 ? partition(groups, ({ id }) => id === EXCLUSIVE).flat() : summary;
};

import { partition } from 'es-toolkit/array/partition';
import type { AmenityGroup } from '@/store/model/hotel';

const EXCLUSIVE = 'ExclusiveFacilities';
/** A summary of the other groups, which the details page shows already. */
const SUMMARY = 'PopularAndEssential';

/** What sets the hotel apart comes first. */
export const shownAmenities = (amenities: AmenityGroup[] = []): AmenityGroup[] =>
  partition(
    amenities.filter(({ id }) => id !== SUMMARY),
    ({ id }) => id === EXCLUSIVE,
  ).flat();

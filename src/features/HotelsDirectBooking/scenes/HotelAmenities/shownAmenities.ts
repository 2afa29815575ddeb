import { partition } from 'es-toolkit/array/partition';
import type { AmenityGroup } from '@/store/model/hotel';

/** Items of a group that show before the traveller asks for more. */
export const ITEMS_WHEN_FOLDED = 10;

const EXCLUSIVE = 'ExclusiveFacilities';
/** A summary of the other groups, which the details page shows already. */
const SUMMARY = 'PopularAndEssential';

/** What sets the hotel apart comes first. */
export const shownAmenities = (amenities: AmenityGroup[] = []): AmenityGroup[] =>
  partition(
    amenities.filter(({ id }) => id !== SUMMARY),
    ({ id }) => id === EXCLUSIVE,
  ).flat();

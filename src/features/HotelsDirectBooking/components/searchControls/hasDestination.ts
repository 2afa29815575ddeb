/*
 * A search has a destination through its entity id or through both coordinates, where 0 counts
 * too.
 */
import type { SearchParameters } from '@/store/model/search';

export const hasDestination = ({ entityId, latitude, longitude }: SearchParameters): boolean =>
  Boolean(entityId) || (latitude != null && longitude != null);

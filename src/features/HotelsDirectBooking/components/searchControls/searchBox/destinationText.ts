import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';

/** The destination as the search box shows it. */
interface DestinationText {
  text: string;
  /** The name last taken from the search. Until another one comes, what the traveller types stays. */
  takenName: string;
}

export const noDestination: DestinationText = { text: '', takenName: '' };

/** What the last search found the place to be. */
export type FoundPlace = { name?: string };

/** The same record as long as there is nothing to take. */
export const followDestination = (
  held: DestinationText,
  { entityName, entityId, placeId, latitude }: SearchParameters,
  found?: FoundPlace,
): DestinationText => {
  const hasPosition = latitude != null;
  // Around the traveller there may be no place that anybody knows.
  const name = entityName || found?.name || (hasPosition && translate('hdb_current_location'));
  // A link can name the place by its id alone. The back end's name for it then comes late, and must not replace
  // what the traveller has typed by then.
  const canTake = entityName ? entityId || placeId || hasPosition : held.text === held.takenName;
  return name && canTake && name !== held.takenName ? { text: name, takenName: name } : held;
};

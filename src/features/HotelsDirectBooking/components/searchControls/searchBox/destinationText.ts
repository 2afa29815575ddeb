import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';

/** The destination as the search box shows it. */
interface DestinationText {
  text: string;
  /** The name last taken from the search. Until another one comes, what the traveller types stays. */
  takenName: string;
  /** Around which the named place was searched, if it was. */
  position?: string;
}

export const noDestination: DestinationText = { text: '', takenName: '' };

/** What the last search found the place to be. */
export type FoundPlace = { name?: string };

/** The same record as long as there is nothing to take. */
export const followDestination = (
  held: DestinationText,
  { entityName, entityId, placeId, latitude, longitude }: SearchParameters,
  found?: FoundPlace,
): DestinationText => {
  const position = latitude == null ? undefined : `${latitude},${longitude}`;
  // Around the traveller there may be no place that anybody knows. But a name that was found for the position stays
  // while other dates or filters are searched: until their reply there is none.
  const name =
    entityName ||
    found?.name ||
    (position && position !== held.position && translate('hdb_current_location'));
  // A link can name the place by its id alone. The back end's name for it then comes late, and must not replace
  // what the traveller has typed by then.
  const canTake = entityName ? entityId || placeId || position : held.text === held.takenName;
  return name && canTake && name !== held.takenName ? { text: name, takenName: name, position } : held;
};

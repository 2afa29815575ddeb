import type { SearchParameters } from '@/store/model/search';

/** The destination as the search box shows it. */
export interface DestinationText {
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
  { entityName, entityId, placeId }: SearchParameters,
  found?: FoundPlace,
): DestinationText => {
  // A link can name the place by its id alone. The back end's name for it fills the empty box, once.
  const canFill = !entityName && !held.text && !held.takenName;
  const name = canFill ? found?.name : (entityId || placeId) && entityName;
  return name && name !== held.takenName ? { text: name, takenName: name } : held;
};

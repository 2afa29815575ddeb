import type { PoiOption } from '@/store/model/poi';
import type { SearchResults } from '@/store/model/search';

/** What the sort-and-filter modal is given from outside. */
export interface ModalSurroundings {
  isShown: boolean;
  searchResults: SearchResults;
  sortType: string;
  entityId: string | null | undefined;
  /** The point of interest in force. */
  appliedPoi: PoiOption | null | undefined;
  defaultPoi: PoiOption | null;
}

/** What the modal itself holds, open or closed. */
interface ModalChoices {
  sortType: string;
  /** Where distances are to be measured from; waits here until the modal applies or a filter is written. */
  poi: PoiOption | null;
  writtenPoi: PoiOption | null;
  /** Of the last search that was completed: its sort options stay on offer while the next one runs. */
  listedResults: SearchResults;
  /** As last taken over from outside, or written here. */
  taken: Pick<ModalSurroundings, 'appliedPoi' | 'entityId'>;
}

export const openingChoices = ({
  searchResults,
  sortType,
  appliedPoi,
  entityId,
}: ModalSurroundings): ModalChoices => ({
  sortType,
  poi: null,
  writtenPoi: null,
  listedResults: searchResults,
  taken: { appliedPoi, entityId },
});

const isSamePoi = (one: PoiOption | null | undefined, other: PoiOption | null | undefined) =>
  one?.id === other?.id;

/**
 * The modal's choices after what has changed around it: a sort or a point of interest may be set outside the modal,
 * and a search brings the points of its place. Only the first rule that applies counts at each drawing. The same record
 * comes back when none does.
 */
export const takeOver = (held: ModalChoices, around: ModalSurroundings): ModalChoices => {
  const { poi, writtenPoi, taken } = held;
  const { isShown, searchResults, sortType, entityId, appliedPoi, defaultPoi } = around;
  const isComplete = searchResults.searchStatus?.status === 'COMPLETED';
  const isWaiting = !isSamePoi(poi, writtenPoi);
  const isOtherPlace = entityId !== taken.entityId;
  const current = { ...held, listedResults: searchResults };

  // Right after the choice of another place, the results are still those of the place before.
  if (isOtherPlace && isComplete && searchResults !== held.listedResults) {
    // A point in force has been chosen for this place. Any other belongs to the place before.
    const point = appliedPoi ?? defaultPoi;
    return { ...current, poi: point, writtenPoi: point, taken: { appliedPoi, entityId } };
  }
  if (isComplete && sortType !== held.sortType) return { ...current, sortType };
  if (isComplete && !isWaiting && !isSamePoi(appliedPoi, taken.appliedPoi)) {
    const applied = appliedPoi ?? null;
    return { ...current, poi: applied, writtenPoi: applied, taken: { ...taken, appliedPoi } };
  }
  const isOutdated = isOtherPlace && writtenPoi && !isSamePoi(writtenPoi, defaultPoi);
  if (defaultPoi && ((isComplete && !poi) || isOutdated)) {
    return { ...current, poi: defaultPoi, writtenPoi: defaultPoi };
  }
  if (isComplete && !isShown && isWaiting) return { ...current, poi: writtenPoi };
  return isComplete && searchResults !== held.listedResults ? current : held;
};

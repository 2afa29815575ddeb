import { createContext, useMemo, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { BedType, RoomFilter } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import { bedTypesText, narrowRooms, sortFilters } from './roomFilters';

/** What the traveller has chosen among the rooms. */
interface Choice {
  /** The prices' own records, which the chips write into, in the order of the chips. */
  filters: RoomFilter[];
  /** What narrows the rooms on show: bed types count only once they are confirmed. */
  applied: { filters: RoomFilter[]; bedTypes: BedType[] };
  bedTypes: BedType[];
  /** Ids of the room types whose cards are open; missing as long as that was left to the page. */
  expanded?: string[];
}

const NO_FILTERS: RoomFilter[] = [];
const nothingApplied = { filters: NO_FILTERS, bedTypes: [] };

/** The rooms with what is chosen among them. New prices bring all rooms back, and another stay opens the first one. */
export const useRoomChoice = () => {
  const roomTypes = useAppSelector(selectRoomTypes);
  const roomFilters = useAppSelector(({ hotelPrices }) => hotelPrices.prices.roomFilters ?? NO_FILTERS);

  const [choice, setChoice] = useState<Choice>({
    filters: roomFilters,
    applied: nothingApplied,
    bedTypes: [],
  });
  const [knownFilters, setKnownFilters] = useState(roomFilters);
  if (roomFilters !== knownFilters) {
    setKnownFilters(roomFilters);
    setChoice(choice => ({ ...choice, filters: roomFilters, applied: nothingApplied }));
  }
  if (choice.expanded && roomTypes.length === 0) setChoice(choice => ({ ...choice, expanded: undefined }));

  const { filters, applied, bedTypes } = choice;
  const shownRooms = useMemo(
    () => narrowRooms(roomTypes, applied.filters, applied.bedTypes),
    [roomTypes, applied],
  );
  const firstId = roomTypes[0]?.id;
  const expanded = useMemo(
    () => choice.expanded ?? (firstId === undefined ? [] : [firstId]),
    [choice.expanded, firstId],
  );

  const [operations] = useState(() => ({
    sortFilter: (index: number) =>
      setChoice(choice => {
        const filters = sortFilters(choice.filters, index);
        const chosen = filters.filter(({ selected }) => selected);
        return { ...choice, filters, applied: { filters: chosen, bedTypes: choice.bedTypes } };
      }),
    getBedTypesSelected: (bedTypes: BedType[]) => setChoice(choice => ({ ...choice, bedTypes })),
    updateExpandedAvailableDeals: (expanded: string[]) => setChoice(choice => ({ ...choice, expanded })),
  }));

  return useMemo(
    () => ({
      ...operations,
      roomTypes: shownRooms,
      roomFilters: filters,
      bedTypeSelected: bedTypes,
      bedTypeSelectedString: bedTypesText(bedTypes),
      expandedAvailableDeals: expanded,
    }),
    [operations, shownRooms, filters, bedTypes, expanded],
  );
};

export type RoomChoice = ReturnType<typeof useRoomChoice>;

/** Hands it past the sections that it doesn't concern: they aren't drawn anew for it. */
export const RoomChoiceContext = createContext<RoomChoice | null>(null);

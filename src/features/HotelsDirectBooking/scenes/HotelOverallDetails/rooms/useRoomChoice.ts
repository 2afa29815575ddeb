import { createContext, useMemo, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { BedType, RoomFilter } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import { bedTypesText, narrowRooms, sortFilters } from './roomFilters';

/** What the traveller has chosen among the rooms. */
interface Choice {
  /** The very records of the prices, in the order of their chips, which set `selected` on them. */
  filters: RoomFilter[];
  /** What narrows the rooms on show: bed types count only once they are confirmed. */
  applied: { filters: RoomFilter[]; bedTypes: BedType[] };
  bedTypes: BedType[];
  /** Ids of the room types whose cards are open; missing until the traveller opens or closes one. */
  expanded?: string[];
}

const NO_FILTERS: RoomFilter[] = [];
const nothingApplied = { filters: NO_FILTERS, bedTypes: [] };

/**
 * The rooms on show, and what is chosen among them. New prices show all rooms again, and a new stay opens its first
 * one.
 */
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

/** A context, so that a new choice redraws only the section with the rooms. */
export const RoomChoiceContext = createContext<RoomChoice | null>(null);

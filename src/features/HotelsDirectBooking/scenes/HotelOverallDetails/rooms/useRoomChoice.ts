import { createContext, useMemo, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { BedType, Prices, RoomFilter } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import { bedTypesText, keepChosen, narrowRooms, sortFilters } from './roomFilters';

/** What the traveller has chosen among the rooms. */
interface Choice {
  /** In the order of their chips, which set `selected` on these very records. */
  filters: RoomFilter[];
  bedTypes: BedType[];
  /** Ids of the room types whose cards are open; missing until the traveller opens or closes one. */
  expanded?: string[];
}

const nothingChosen: Choice = { filters: [], bedTypes: [] };

/** The choice among newer prices. A new stay begins without any: there, nothing is chosen. */
const choiceAmong = ({ roomTypes = [], roomFilters = [] }: Prices, last: Choice): Choice =>
  roomTypes.length === 0 ? nothingChosen : { ...last, filters: keepChosen(roomFilters, last.filters) };

/** The rooms on show, and what is chosen among them. */
export const useRoomChoice = () => {
  const prices = useAppSelector(state => state.hotelPrices.prices);
  const roomTypes = useAppSelector(selectRoomTypes);

  const [choice, setChoice] = useState(() => choiceAmong(prices, nothingChosen));
  const [knownPrices, setKnownPrices] = useState(prices);
  if (prices !== knownPrices) {
    setKnownPrices(prices);
    setChoice(choiceAmong(prices, choice));
  }

  const { filters, bedTypes } = choice;
  const shownRooms = useMemo(() => narrowRooms(roomTypes, filters, bedTypes), [roomTypes, filters, bedTypes]);

  // Until a card is opened or closed, that of the first room is open, and stays so as long as that room is on show:
  // another order must not close what somebody is looking at.
  const [lastOpenId, setOpenId] = useState<string>();
  const openId = (shownRooms.find(({ id }) => id === lastOpenId) ?? shownRooms[0])?.id;
  if (openId !== lastOpenId) setOpenId(openId);
  const expanded = useMemo(
    () => choice.expanded ?? (openId === undefined ? [] : [openId]),
    [choice.expanded, openId],
  );

  const [operations] = useState(() => ({
    sortFilter: (index: number) =>
      setChoice(choice => ({ ...choice, filters: sortFilters(choice.filters, index) })),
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

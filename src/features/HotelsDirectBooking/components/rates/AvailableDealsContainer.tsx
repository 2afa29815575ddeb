import { StyleSheet, View } from 'react-native';
import { makeRoom } from '@/shared/kit/motion';
import { tokens } from '@/shared/kit/tokens';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { useAppSelector } from '@/store/hooks';
import type { RoomFilter, RoomType } from '@/store/model/prices';
import { getNightType } from '@/store/selectors/prices';
import type { SheetContent } from '../page/ContentSheet';
import { RatesUnavailable } from './RatesUnavailable';
import { RoomFilterChips } from './RoomFilterChips';
import { RoomTypeCard } from './roomTypes/RoomTypeCard';

type AvailableDealsContainerProps = {
  /** Those that the room filters leave; all of them without filters. */
  roomTypes: RoomType[];
  /** In the order of their chips. The chips set `selected` on these very records. */
  roomFilters: RoomFilter[];
  /** To be called with a chip's place after its `selected` was set: sorts the chips and narrows the rooms. */
  sortFilter: (index: number) => void;
  HDRoomMappingFiltersEnabled: boolean;

  /** What the chip of the bed types reads; empty while none are chosen. */
  bedTypeSelectedString: string;
  openRoomTypeBottomSheet: (height: number) => void;

  /** Ids of the room types whose cards are open. */
  expandedAvailableDeals: string[];
  updateExpandedAvailableDeals: (ids: string[]) => void;

  /** The page's sheet, for whatever a card explains. */
  openBottomSheet: (sheet: SheetContent) => void;
  closeBottomSheet: () => void;
};

/** The rooms that can be booked in the app, below the chips that narrow them. */
export const AvailableDealsContainer = ({
  roomTypes,
  roomFilters,
  sortFilter,
  HDRoomMappingFiltersEnabled,
  bedTypeSelectedString,
  expandedAvailableDeals,
  updateExpandedAvailableDeals,
  openBottomSheet,
  closeBottomSheet,
  openRoomTypeBottomSheet,
}: AvailableDealsContainerProps) => {
  const nightType = useAppSelector(getNightType);
  const hasFilters = HDRoomMappingFiltersEnabled && roomFilters.length > 0;

  // Steady, so that only the card that opens or closes is drawn anew.
  const toggle = useSteadyCallback((id: string) => {
    makeRoom();
    const others = expandedAvailableDeals.filter(open => open !== id);
    updateExpandedAvailableDeals(others.length < expandedAvailableDeals.length ? others : [...others, id]);
  });

  return (
    <View style={styles.list}>
      {hasFilters && (
        <View style={styles.filters}>
          <RoomFilterChips
            roomFilters={roomFilters}
            bedTypeSelectedString={bedTypeSelectedString}
            sortFilter={sortFilter}
            openRoomTypeBottomSheet={openRoomTypeBottomSheet}
          />
        </View>
      )}
      {hasFilters && roomTypes.length === 0 && <RatesUnavailable />}
      {roomTypes.map(roomType => (
        <RoomTypeCard
          key={roomType.id}
          roomType={roomType}
          nightType={nightType}
          isOpen={expandedAvailableDeals.includes(roomType.id)}
          onToggle={toggle}
          openBottomSheet={openBottomSheet}
          closeBottomSheet={closeBottomSheet}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: tokens.spacingMd },
  filters: { marginBottom: tokens.spacingMd },
});

/*
 * Lists the bed types as checkboxes under a header with "Clear" and "Done". The choice itself
 * belongs to the caller: each press hands a whole new list to `getBedTypesSelected`, and the ticks
 * follow when that list comes back as `bedTypeSelected`. "Clear" hands over an empty list and
 * leaves the sheet open. "Done" closes the sheet, marks the filter's record and then has the
 * caller sort.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { TOUCH_SIZE } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { BedType, RoomFilter } from '@/store/model/prices';
import { SheetScrollView } from './rateDetails/SheetScrollView';

type BedTypeFilterSheetProps = {
  /**
   * Each gets a row, keyed by its `value`, which therefore has to be unique.
   */
  bedTypes: BedType[];
  bedTypeSelected: BedType[];
  getBedTypesSelected: (bedTypes: BedType[]) => void;
  /** In the order of their chips; "Done" sets `selected` on the record that has the bed types. */
  roomFilters: RoomFilter[];
  /** To be called with that record's place. */
  sortFilter: (index: number) => void;
  closeRoomTypeBottomSheet: () => void;
};

/** Where bed types are chosen. They narrow the rooms only once they are confirmed. */
export const BedTypeFilterSheet = ({
  bedTypes,
  bedTypeSelected,
  getBedTypesSelected,
  roomFilters,
  sortFilter,
  closeRoomTypeBottomSheet,
}: BedTypeFilterSheetProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Compares by `value`, not by identity, so a choice still counts when the records were built
  // anew.
  const isSelected = ({ value }: BedType) => bedTypeSelected.some(selected => selected.value === value);

  // Takes a chosen type out and adds another at the end: with Twin chosen, pressing Double gives
  // Twin and Double, and pressing Twin gives an empty list. Both ways make a new array and leave
  // the caller's own untouched.
  const selectBedType = (bedType: BedType) =>
    getBedTypesSelected(
      isSelected(bedType)
        ? bedTypeSelected.filter(({ value }) => value !== bedType.value)
        : [...bedTypeSelected, bedType],
    );

  const confirmBedType = () => {
    closeRoomTypeBottomSheet();
    // Looks from the end for a filter whose list of bed types isn't empty; a missing list and an
    // empty one both count as none. With meals first and beds second, the place is 1.
    const place = Math.max(
      roomFilters.findLastIndex(filter => filter.bedTypes?.length),
      0,
    );
    const filter = roomFilters[place];
    // In the record itself, which the page goes on to read.
    if (filter) filter.selected = bedTypeSelected.length > 0;
    // Has to come after `selected` is set, because it passes only the place and the caller reads
    // the rest from the record. Choosing nothing and pressing "Done" runs the same way, with
    // `selected` false, which takes the filter off.
    sortFilter(place);
  };

  return (
    <>
      <View style={styles.header}>
        <LmrTextButton
          title={translate('hdb_clear')}
          onPress={() => getBedTypesSelected([])}
          style={styles.side}
        />
        <LmrText weight="emphasized" accessibilityRole="header" style={styles.title}>
          {translate('hdb_bed_type')}
        </LmrText>
        <LmrTextButton
          title={translate('hdb_done')}
          onPress={confirmBedType}
          style={[styles.side, styles.end]}
        />
      </View>
      <SheetScrollView>
        {bedTypes.map(bedType => (
          <LmrTouchable
            key={bedType.value}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isSelected(bedType) }}
            onPress={() => selectBedType(bedType)}
            style={styles.bedType}
          >
            <LmrText style={styles.name}>{bedType.title}</LmrText>
            {isSelected(bedType) && <LmrIcon icon="tick" style={styles.tick} />}
          </LmrTouchable>
        ))}
      </SheetScrollView>
    </>
  );
};

/**
 * In a row the name takes all the spare width, which keeps the tick at the end. Heights are
 * minimums, so that large text can make a row grow.
 */
const sheet = LmrDynamicStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    minHeight: TOUCH_SIZE,
    paddingHorizontal: tokens.spacingBase,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: colors.lineColor,
  },
  /** Both as wide: the title stands in the middle. */
  side: { flex: 1 },
  end: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, textAlign: 'center', lineHeight: tokens.lineHeightBase },
  bedType: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    minHeight: 55,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: colors.lineColor,
  },
  name: { flex: 1, lineHeight: tokens.lineHeightBase },
  tick: { color: colors.primaryColor },
});

/*
 * Lays out the groups of amenities on the left and the amenities of the open group on the right.
 * It keeps no state: which group is open and what is chosen come in as props, a press on a group
 * is reported to the parent, and a press on an amenity is dispatched to the store. Both columns
 * are drawn from the same grouping, so a group without anything on offer can't be opened.
 */
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrFlatList, LmrFlatListItem, LmrFlatListItemSeparator } from '@/shared/kit/LmrFlatList';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppDispatch } from '@/store/hooks';
import type { FilterFacetValue } from '@/store/model/filters';
import { AmenityIcon } from './AmenityIcon';
import { pressAmenity } from './amenityActions';
import { amenityGroupsOf, chosenAfterPress, inGroupOrder } from './amenityGroups';
import type { AmenitiesGroup } from './amenityTables';

type GroupRowProps = { groupKey: AmenitiesGroup; isOpen: boolean; hasChosen: boolean; onPress: () => void };

const GroupRow = ({ groupKey, isOpen, hasChosen, onPress }: GroupRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The key is put together from the group, so each group needs a translation under that prefix.
  const title = translate(`hdb_amenity_group_${groupKey}`);
  return (
    <LmrTouchable
      accessibilityLabel={title}
      accessibilityState={{ selected: isOpen }}
      onPress={onPress}
      style={[styles.group, isOpen && styles.openGroup]}
    >
      {hasChosen && <View style={styles.dot} />}
      <LmrText textStyle="sm" weight={isOpen ? 'emphasized' : undefined} style={styles.groupTitle}>
        {title}
      </LmrText>
    </LmrTouchable>
  );
};

/** The list's own margin would leave too little room for the name. */
const RowIcon = ({ amenityId }: { amenityId: string }) => (
  <AmenityIcon amenityId={amenityId} style={{ marginEnd: tokens.spacingSm + tokens.spacingMd }} />
);

type AmenityColumnsProps = {
  amenities: FilterFacetValue[];
  /**
   * Ids from all groups, not just the open one: the rows on the left use them for their dots.
   */
  chosen: string[];
  /** The first one that is on offer unless given. */
  openGroup?: AmenitiesGroup;
  /**
   * The parent holds the open group, which lets its Clear go back to the first one.
   */
  onOpenGroup: (group: AmenitiesGroup) => void;
  analyticsScreen: string;
};

/** The groups of amenities, and beside them what the open one holds. */
export const AmenityColumns = ({
  amenities,
  chosen,
  openGroup,
  onOpenGroup,
  analyticsScreen,
}: AmenityColumnsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  // Depends on the offer alone, so choosing an amenity doesn't group everything again.
  const groups = useMemo(() => amenityGroupsOf(amenities), [amenities]);
  // The wanted group may be unset or may have lost its last amenity to a new search; then the
  // first one opens. With no groups at all this is undefined, and the list on the right stays
  // empty.
  const open = groups.find(({ key }) => key === openGroup) ?? groups[0];

  const press = (amenity: FilterFacetValue) => {
    // Going through the groups also drops ids that are no longer on offer. With WifiService and
    // Bar chosen and only Bar and Sauna left, a press on Sauna gives Bar, Sauna.
    const ids = inGroupOrder(groups, chosenAfterPress(chosen, amenity.id));
    dispatch(pressAmenity({ amenity, ids, component: 'AmenitiesModal', analyticsScreen }));
  };

  // The list's key changes with the group, so each group starts with a new list at its top. A
  // press leaves data as it is, so extraData is what makes the rows show the new choice.
  return (
    <View style={styles.columns}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.groups}>
        {groups.map(({ key, amenities }) => (
          <GroupRow
            key={key}
            groupKey={key}
            hasChosen={amenities.some(({ id }) => chosen.includes(id))}
            isOpen={key === open?.key}
            onPress={() => onOpenGroup(key)}
          />
        ))}
      </ScrollView>
      <LmrFlatList
        key={open?.key}
        data={open?.amenities ?? []}
        extraData={chosen}
        ItemSeparatorComponent={LmrFlatListItemSeparator}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <LmrFlatListItem
            image={<RowIcon amenityId={item.id} />}
            onPress={() => press(item)}
            selected={chosen.includes(item.id)}
            title={item.label}
          />
        )}
        style={styles.amenities}
      />
    </View>
  );
};

/**
 * Width of the mark on groups with something chosen. It is placed outside the flow, midway in the
 * row's start padding, so titles don't shift when it appears.
 */
const DOT = 6;

const sheet = LmrDynamicStyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  groups: { flexGrow: 0, width: '40%', backgroundColor: colors.backgroundSecondaryColor },
  amenities: { flexGrow: 0, width: '60%' },
  group: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: tokens.spacingMd,
    paddingStart: tokens.spacingBase,
    paddingEnd: tokens.spacingMd,
  },
  openGroup: { backgroundColor: colors.backgroundColor },
  dot: {
    position: 'absolute',
    start: (tokens.spacingBase - DOT) / 2,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: ink.colorCrimson,
  },
  groupTitle: { flex: 1, lineHeight: tokens.lineHeightSm },
});

/*
 * Shows groups of points of interest as titled rows of chips in a scrolling list, and hands the
 * pressed one up through onChoose. Each group cuts its own chips short and keeps its own switch
 * between the short and the full list, so opening one leaves the others as they are. Groups appear
 * in the order they come in, and empty ones are skipped.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LmrChip } from '@/shared/kit/LmrChip';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { useListInSheet } from '@/shared/kit/listInSheet';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { POI_FILTER_ITEM_NUMBER } from '@/store/constants';
import type { PoiOption } from '@/store/model/poi';
import type { PoiFilterGroup } from './getMapPoiFilterGroups';

type Choice = { onChoose: (poi: PoiOption) => void };

const MapPoiFilterGroup = ({ group, onChoose }: Choice & { group: PoiFilterGroup }) => {
  const { displayPoiType, poiList, icon } = group;
  // Lives as long as the group's key, made of its type and its place in the list: a group that
  // moves to another place starts folded again.
  const [showsAll, setShowsAll] = useState(false);
  // A list no longer than the limit comes through whole. The button below needs a longer one, so a
  // list of exactly POI_FILTER_ITEM_NUMBER has no button.
  const shown = showsAll ? poiList : poiList.slice(0, POI_FILTER_ITEM_NUMBER);
  return (
    <View style={styles.group}>
      <View style={styles.title}>
        {isIconName(icon) && <LmrIcon icon={icon} small />}
        <LmrText accessibilityRole="header" weight="emphasized">
          {displayPoiType}
        </LmrText>
      </View>
      <View style={styles.chips}>
        {shown.map(poi => (
          <LmrChip key={`PoiFilterItem-${poi.id}`} label={poi.name} onPress={() => onChoose(poi)} />
        ))}
      </View>
      {poiList.length > POI_FILTER_ITEM_NUMBER && (
        <LmrTextButton
          accessibilityState={{ expanded: showsAll }}
          onPress={() => setShowsAll(!showsAll)}
          title={translate(showsAll ? 'hdb_label_viewLess' : 'hdb_label_viewMore')}
        />
      )}
    </View>
  );
};

/** Where to look on the map. */
export const MapPoiFilterList = ({ groups, onChoose }: Choice & { groups: readonly PoiFilterGroup[] }) => (
  <ScrollView contentContainerStyle={styles.list} {...useListInSheet()}>
    {groups.map(
      (group, place) =>
        // The stations' group may have had nothing but airports.
        group.poiList.length > 0 && (
          // A type can come back after another one.
          <MapPoiFilterGroup key={`${group.poiType}-${place}`} group={group} onChoose={onChoose} />
        ),
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { gap: tokens.spacingLg, paddingHorizontal: tokens.spacingBase, paddingBottom: tokens.spacingXl },
  group: { gap: tokens.spacingMd, alignItems: 'flex-start' },
  title: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
});

/*
 * Shows a full-screen list of points of interest in sections, each with a heading and chips, and
 * hands the chosen one back to its owner. The default point stands on top when the options don't
 * contain it. A choice is reported, put into the store if the quick options lack it, passed to
 * setSelectedPoi and then closes the list. The selection itself is not kept here.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrFlatList } from '@/shared/kit/LmrFlatList';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { setPoiQuickSelectOption } from '@/store/actions/poi';
import { useAppDispatch } from '@/store/hooks';
import type { PoiFilter, PoiOption } from '@/store/model/poi';
import { PoiChip } from './PoiChip';
import { poiEvents } from './poiEvents';
import { poiSections } from './poiSections';

/**
 * Shared with the quick selector, which passes its own props on to the list unchanged.
 */
export type PoiChoiceProps = {
  poiFilter: PoiFilter;
  /**
   * Must be present, as its id is read for every chip.
   */
  selectedPoiItem: PoiOption;
  setSelectedPoi: (poi: PoiOption) => void;
};

type PoiListModalProps = PoiChoiceProps & { visible: boolean; onCloseModal: () => void };

/** All points of interest of the place, by their type. */
export const PoiListModal = ({
  poiFilter,
  selectedPoiItem,
  setSelectedPoi,
  visible,
  onCloseModal,
}: PoiListModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  const { defaultPoiItem, allOptions, quickSelectOptions } = poiFilter;
  // Keeps the default point from being drawn twice. With the default 'a' and the options 'a' and
  // 'b' it stays in its section and topPoi is null; with 'b' and 'c' it gets the place on top.
  // Without a default there is nothing on top.
  const isListed = allOptions.some(({ id }) => id === defaultPoiItem?.id);
  const topPoi = isListed ? null : defaultPoiItem;

  // Unlike in the quick selector, a press on the selected point is not ignored: it is reported
  // too, and closes the list.
  const choose = (poi: PoiOption) => {
    poiEvents.listOptionPressed(poi);
    // Comparing objects is enough for topPoi, because its chip is made from that same object. The
    // quick options are compared by id.
    const isOffered = poi === topPoi || quickSelectOptions.some(({ id }) => id === poi.id);
    if (!isOffered) dispatch(setPoiQuickSelectOption(poi));
    setSelectedPoi(poi);
    onCloseModal();
  };

  // Also passed straight to map, which adds the index as a second argument, so a second parameter
  // here would receive it.
  const chip = (poi: PoiOption) => (
    <PoiChip
      key={poi.id}
      hasIcon={poi === topPoi}
      onPress={() => choose(poi)}
      poi={poi}
      selected={poi.id === selectedPoiItem.id}
    />
  );

  // A section has a line above it only if something precedes it: the first one has none unless
  // topPoi is shown.
  return (
    <FullScreenModal isVisible={visible} onBackButtonPress={onCloseModal}>
      <NavigationBar
        fullScreen
        icon="chevron-left"
        onPress={onCloseModal}
        onPressEventName={poiEvents.listClosed}
        titleText={poiFilter.poiFilterTitle}
      />
      <LmrFlatList
        contentContainerStyle={styles.list}
        data={poiSections(poiFilter)}
        keyExtractor={({ type }) => type}
        ListHeaderComponent={topPoi && <View style={[styles.chips, styles.top]}>{chip(topPoi)}</View>}
        renderItem={({ item: { title, icon, points }, index }) => (
          <View style={[styles.section, (topPoi || index > 0) && styles.line]}>
            <View style={styles.head}>
              {isIconName(icon) && <LmrIcon icon={icon} small />}
              <LmrText accessibilityRole="header" weight="emphasized" style={styles.title}>
                {title}
              </LmrText>
            </View>
            <View style={styles.chips}>{points.map(chip)}</View>
          </View>
        )}
        showsVerticalScrollIndicator={false}
      />
    </FullScreenModal>
  );
};

/**
 * The column fills narrow screens and stays centred at widths.text on wider ones.
 */
const sheet = LmrDynamicStyleSheet.create({
  list: {
    width: '100%',
    maxWidth: widths.text,
    alignSelf: 'center',
    paddingHorizontal: tokens.spacingBase,
    paddingBottom: tokens.spacingXl,
  },
  top: { paddingVertical: tokens.spacingLg },
  section: { gap: tokens.spacingSm + tokens.spacingMd, paddingVertical: tokens.spacingLg },
  line: { borderTopWidth: tokens.borderSizeSm, borderColor: colors.lineColor },
  head: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  title: { flex: 1, lineHeight: tokens.lineHeightBase },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
});

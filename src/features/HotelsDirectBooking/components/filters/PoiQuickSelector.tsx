/*
 * Draws a panel with a few quick points of interest as chips and a button that opens the full
 * list. Both ways of choosing end in the same setSelectedPoi, so the selection stays with the
 * owner; only whether the list is open is kept here.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { PoiOption } from '@/store/model/poi';
import { PoiChip } from './PoiChip';
import { type PoiChoiceProps, PoiListModal } from './PoiListModal';
import { poiEvents } from './poiEvents';

/** The points of interest that most travellers measure distances from, and the way to all others. */
export const PoiQuickSelector = (props: PoiChoiceProps) => {
  // Kept whole as well, to be spread onto PoiListModal below.
  const { poiFilter, selectedPoiItem, setSelectedPoi } = props;
  const styles = useLmrDynamicStyleSheet(sheet);
  const [isListOpen, setIsListOpen] = useState(false);
  // Runs once for each mounting. The function is itself the effect, so anything it returned would
  // be taken by React as the cleanup.
  useEffect(poiEvents.quickSelectorShown, []);

  const choose = (poi: PoiOption) => {
    // The selected point can't be unselected by a second press, and such a press sends no event.
    if (poi.id === selectedPoiItem.id) return;
    poiEvents.quickOptionPressed(poi);
    setSelectedPoi(poi);
  };

  // The list stays in the tree and is only shown or hidden. It calls onCloseModal by itself after
  // a choice.
  return (
    <View style={styles.panel}>
      <View style={styles.pointer} />
      <View style={styles.head}>
        <LmrText textStyle="sm" weight="emphasized" style={styles.title}>
          {poiFilter.poiFilterTitle}
        </LmrText>
        <LmrTextButton onPress={() => setIsListOpen(true)} title={translate('hdb_label_viewMore')} />
      </View>
      <View style={styles.chips}>
        {poiFilter.quickSelectOptions.slice(0, poiFilter.QUICKSELECT_OPTIONS_LIMIT).map(poi => (
          <PoiChip
            key={poi.id}
            hasIcon
            onPress={() => choose(poi)}
            poi={poi}
            selected={poi.id === selectedPoiItem.id}
          />
        ))}
      </View>
      <PoiListModal {...props} onCloseModal={() => setIsListOpen(false)} visible={isListOpen} />
    </View>
  );
};

/**
 * Side of the square before it is turned. With 12 it starts 6 above the panel, so its centre lies
 * on the upper edge and its corner stands out by about 8.5.
 */
const POINTER = 12;

/**
 * The pointer and the panel need the same background colour, or the lower half of the square would
 * show inside the panel.
 */
const sheet = LmrDynamicStyleSheet.create({
  panel: {
    gap: tokens.spacingSm + tokens.spacingMd,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundSecondaryColor,
  },
  /** Half of a square that stands on its corner. */
  pointer: {
    position: 'absolute',
    top: -POINTER / 2,
    start: tokens.spacingLg,
    width: POINTER,
    height: POINTER,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.backgroundSecondaryColor,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingBase },
  title: { flex: 1, lineHeight: tokens.lineHeightSm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
});

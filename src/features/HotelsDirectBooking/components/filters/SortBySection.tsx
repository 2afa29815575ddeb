/*
 * Shows the current sort order in a field that opens a list of orders, and below it a picker for
 * the point from which distances are measured. A new order is handed to the owner as soon as it is
 * chosen. The point takes another path: the picker reports it through setSelectedPoi, and writePoi
 * runs only on the apply signal. The only state kept here is whether the list is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSelectField } from '@/shared/kit/LmrSelectField';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { PoiFilter, PoiOption } from '@/store/model/poi';
import type { SortOption } from '@/store/model/search';
import { OptionsSemiModal } from './OptionsSemiModal';
import { PoiQuickSelector } from './PoiQuickSelector';
import { currentSortOption } from './sortOptions';
import { useSectionSignals } from './useSectionSignals';

type SortBySectionProps = {
  sortOptions?: SortOption[];
  sortType: string;
  /** Called for another order only. */
  onSortTypeChosen: (sortType: string) => void;
  hotelsPoiFilterEnabled?: boolean;
  poiFilter: PoiFilter;
  /**
   * While this is null the point picker stays hidden, even when sorting by distance.
   */
  selectedPoiItem: PoiOption | null;
  setSelectedPoi: (poi: PoiOption) => void;
  /** Puts the point in force. Called when the other sections write their choices, so that one search follows. */
  writePoi: () => void;
};

/** The order of the results, and where distances are measured from when they decide on it. */
export const SortBySection = ({
  sortOptions = [],
  sortType,
  onSortTypeChosen,
  hotelsPoiFilterEnabled = false,
  poiFilter,
  selectedPoiItem,
  setSelectedPoi,
  writePoi,
}: SortBySectionProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [isChoosing, setIsChoosing] = useState(false);
  const current = currentSortOption(sortOptions, sortType);
  // Falls back to the given sortType when no option is found, for instance while sortOptions is
  // empty. The comparisons below then still have a type to work with.
  const currentType = current?.type ?? sortType;
  const toggle = () => setIsChoosing(isOpen => !isOpen);
  useSectionSignals({ apply: writePoi });

  const choose = (type: string) => {
    // Picking the order already in force just closes the list, and the owner isn't called.
    if (type !== currentType) onSortTypeChosen(type);
    setIsChoosing(false);
  };

  // A choice needs at least two quick options, since a single one leaves nothing to pick, and the
  // full list mustn't be empty. All of this counts only while the feature is enabled.
  const offersPoints =
    hotelsPoiFilterEnabled && poiFilter.quickSelectOptions.length > 1 && poiFilter.allOptions.length > 0;

  const title = translate('hdb_reviews_filter_sort_by');
  return (
    <View style={styles.section}>
      <LmrText accessibilityRole="header" textStyle="lg" weight="emphasized" style={styles.title}>
        {title}
      </LmrText>
      <LmrSelectField
        accessibilityLabel={[title, current?.optionName].filter(Boolean).join(', ')}
        label={current?.optionName}
        onPress={toggle}
      />
      {currentType === 'distance' && offersPoints && selectedPoiItem && (
        <PoiQuickSelector
          poiFilter={poiFilter}
          selectedPoiItem={selectedPoiItem}
          setSelectedPoi={setSelectedPoi}
        />
      )}
      <OptionsSemiModal
        actionLeftButtonLabel=""
        actionTitle={title}
        isVisible={isChoosing}
        onBackdropPress={toggle}
        onSortOptionSelected={choose}
        selectedSortType={currentType}
        sortOptions={sortOptions}
      />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  section: { paddingTop: tokens.spacingLg, gap: tokens.spacingBase },
  title: { lineHeight: tokens.lineHeightLg },
});

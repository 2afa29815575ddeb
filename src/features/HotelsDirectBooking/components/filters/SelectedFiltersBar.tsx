/*
 * Draws the chosen filters as removable chips in one of two layouts. One is a single row that
 * scrolls sideways; the other is a centred block that wraps, under a title that invites to remove
 * filters. Both draw their chips through the same component, so removal is guarded alike. Nothing
 * is stored here: taps go out through dismiss and resetAllFilters, and the owner passes the
 * shortened list back in.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CHIP_REACH, LmrChip } from '@/shared/kit/LmrChip';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { DOUBLE_TAP, usePressGuard } from '@/shared/kit/pressGuard';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { SelectedFilter } from '@/store/model/filters';
import { chipLabel } from './chipsBar';

type SelectedFiltersBarProps = {
  selectedFilters: SelectedFilter[];
  /** As many as there are without any filter. */
  totalHotels?: number;
  /**
   * Picks the block with its invitation instead of the row; false when left out.
   */
  isShowBelow?: boolean;
  /**
   * Matters in the block only: it changes the title, offers the reset from two chips on instead of
   * three, and leaves out the inner scroller.
   */
  isShowInFooter?: boolean;
  dismiss: (chip: SelectedFilter) => void;
  resetAllFilters: () => void;
};

const FilterChips = ({
  selectedFilters,
  dismiss,
}: Pick<SelectedFiltersBarProps, 'selectedFilters' | 'dismiss'>) => {
  // The next chip comes up under the finger, and a second tap would take that filter away, too.
  const guardRemoval = usePressGuard(DOUBLE_TAP);
  // The key joins type and id, because ids need to be unique only within their type.
  return selectedFilters.map(chip => (
    <LmrChip
      key={`${chip.type} ${chip.id}`}
      label={chipLabel(chip)}
      onPress={() => guardRemoval(() => dismiss(chip))}
      selected
      style={styles.chip}
      trailingAccessoryView={<LmrIcon icon="close" small />}
    />
  ));
};

/** One row above the results. */
const ChipRow = ({ resetAllFilters, ...chips }: SelectedFiltersBarProps) => (
  <ScrollView
    contentContainerStyle={styles.row}
    {...sidewaysRow}
    keyboardShouldPersistTaps="handled"
    style={styles.scroller}
  >
    {chips.selectedFilters.length > 2 && (
      <LmrTextButton onPress={resetAllFilters} title={translate('LABEL_DAYVIEW_FILTERS_clear_all')} />
    )}
    <FilterChips {...chips} />
  </ScrollView>
);

/** Where hotels are missing: invites to take filters back. */
const ChipBlock = ({ isShowInFooter, totalHotels, resetAllFilters, ...chips }: SelectedFiltersBarProps) => {
  // Serves as the greatest height of the scroller and as the padding under its content. In a
  // window 800 high both are 400, so the last line can be scrolled well clear of whatever floats
  // over the lower part.
  const halfWindow = useWindowDimensions().height / 2;
  const count = chips.selectedFilters.length;
  // Built once and placed below either directly or inside a scroller, so both cases show the same
  // chips and reset button.
  const block = (
    <View style={styles.block}>
      <FilterChips {...chips} />
      {count > (isShowInFooter ? 1 : 2) && (
        <LmrTextButton
          onPress={resetAllFilters}
          style={styles.reset}
          title={translate('hdb_searchPageError_label_filters_clear_show_hotels', totalHotels)}
        />
      )}
    </View>
  );
  // Only a block with three or more chips outside the footer gets its own scroller; a shorter one,
  // or one in the footer, takes the height it needs.
  return (
    <View style={styles.invitation}>
      <LmrText accessibilityRole="header" weight="emphasized" style={styles.title}>
        {translate(
          isShowInFooter
            ? 'hdb_searchPageError_label_filters_remove_see_more_options'
            : 'hdb_searchPageError_label_filters_remove_try_again',
        )}
      </LmrText>
      {isShowInFooter || count <= 2 ? (
        block
      ) : (
        <ScrollView
          // The floating buttons may lie over the last line.
          contentContainerStyle={{ paddingBottom: halfWindow }}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          style={{ maxHeight: halfWindow }}
        >
          {block}
        </ScrollView>
      )}
    </View>
  );
};

/**
 * The total falls back to 0, so that the reset button's text has a number even before any results
 * are there.
 */
export const SelectedFiltersBar = ({
  isShowBelow = false,
  totalHotels = 0,
  ...rest
}: SelectedFiltersBarProps) =>
  isShowBelow ? <ChipBlock totalHotels={totalHotels} {...rest} /> : <ChipRow {...rest} />;

const styles = StyleSheet.create({
  // The row mustn't cut off the margin in which a chip can be pressed.
  scroller: { marginVertical: -CHIP_REACH },
  row: {
    alignItems: 'center',
    gap: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    paddingVertical: CHIP_REACH,
  },
  invitation: { width: '100%' },
  title: {
    paddingTop: tokens.spacingBase,
    paddingBottom: tokens.spacingSm + tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    textAlign: 'center',
    lineHeight: tokens.lineHeightBase,
  },
  block: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: tokens.spacingSm + tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
  },
  chip: { maxWidth: '100%' },
  /** In a line of its own. */
  reset: { width: '100%', justifyContent: 'center', paddingTop: tokens.spacingSm },
});

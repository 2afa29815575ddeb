import { Platform, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';
import type { SearchResults } from '@/store/model/search';

type FilterApplyFooterProps = {
  /** What the search with the filters chosen so far has found. */
  searchResults?: SearchResults;
  /** That search has failed: its hotels aren’t waited for. */
  hasFailed?: boolean;
  /** The variant of an experiment: with any but "A" the button needn't wait for the search. */
  hotelsSearchPerformanceImprovement?: string;
  onPressApply: () => void;
};

/** The bar at the bottom of a filter modal: shows how many hotels are left, and goes to them. */
export const FilterApplyFooter = ({
  searchResults = {},
  hasFailed = false,
  hotelsSearchPerformanceImprovement = 'A',
  onPressApply,
}: FilterApplyFooterProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { searchStatus, totalHotelsFiltered = 0 } = searchResults;
  const isComplete = searchStatus?.status === 'COMPLETED';
  const needsHotels = hotelsSearchPerformanceImprovement === 'A' && !hasFailed;

  if (needsHotels && !isComplete) {
    return (
      <View style={styles.bar}>
        <View style={[styles.button, styles.waiting]}>
          <LmrSpinner small={Platform.OS === 'android'} type="light" />
        </View>
      </View>
    );
  }
  const isUseless = needsHotels && totalHotelsFiltered === 0;
  const invitation = translate('hdb_filters_label_showResultsX', isComplete ? totalHotelsFiltered : '');
  return (
    <View style={styles.bar}>
      <LmrButton
        disabled={isUseless}
        large
        style={styles.button}
        onPress={() => onPressApply()}
        // Without a number two blanks are left around its place.
        title={isUseless ? translate('hdb_filters_search_result_unavailable') : invitation.replace('  ', ' ')}
      />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  bar: {
    padding: tokens.spacingBase,
    backgroundColor: colors.backgroundColor,
    borderTopWidth: tokens.borderSizeSm,
    borderColor: colors.lineColor,
  },
  button: { width: '100%', maxWidth: widths.form, alignSelf: 'center' },
  waiting: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.colorFern,
  },
});

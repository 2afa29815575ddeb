/*
 * Draws what can stand below the last hotel: a spinner while more are loading, or a note that
 * there are no more. The note's wording depends on whether filters are set. The chips for removing
 * filters hang on a flag of their own, so the row that describes the end decides about them
 * separately.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { SelectedFiltersBarContainer } from '../../../components/filters/SelectedFiltersBarContainer';
import type { ResultRow } from './resultRows';

/** More hotels are on their way. */
export const LoadingMore = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.loading}>
      <LmrSpinner />
    </View>
  );
};

/**
 * Taken from the row type, so that a field added to the 'end' row arrives here as a prop without a
 * second declaration. `type` is dropped because it only tells the rows apart.
 */
type EndOfResultsProps = Omit<Extract<ResultRow, { type: 'end' }>, 'type'>;

/** Says why the list ends here, and offers to take filters back. */
export const EndOfResults = ({ placeName, hasFilters, offersFilterChips }: EndOfResultsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.end}>
      <View style={styles.note}>
        <Rule style={styles.line} />
        {hasFilters ? (
          <LmrText textStyle="sm" style={[styles.text, styles.large]}>
            {translate('hdb_searchPageError_label_filters_not_find_search_any_more')}
          </LmrText>
        ) : (
          <LmrText textStyle="xs" style={styles.text}>
            {translate('hdb_searchPageError_label_filters_not_find_any_more_near_location', placeName)}
          </LmrText>
        )}
        <Rule style={styles.line} />
      </View>
      {offersFilterChips && <SelectedFiltersBarContainer isShowBelow isShowInFooter />}
    </View>
  );
};

/**
 * The short rules to the left and right of the note keep this width; the text between them shrinks
 * and wraps instead.
 */
const LINE_WIDTH = 24;

/**
 * `large` only replaces the line height of `text`, so it has to come after it in the style array.
 * It belongs to the note about filters, which is set in the bigger 'sm' type.
 */
const sheet = LmrDynamicStyleSheet.create({
  /** The floating buttons stand over the end of the list. */
  loading: { alignItems: 'center', paddingTop: tokens.spacingMd, paddingBottom: 3 * tokens.spacingXxl },
  end: { paddingTop: tokens.spacingBase, paddingBottom: 36.5 * tokens.spacingSm, gap: tokens.spacingBase },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
  },
  line: { width: LINE_WIDTH },
  text: {
    flexShrink: 1,
    textAlign: 'center',
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightXs,
  },
  large: { lineHeight: tokens.lineHeightSm },
});

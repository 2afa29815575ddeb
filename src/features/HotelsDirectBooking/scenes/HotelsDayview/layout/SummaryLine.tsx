import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { PROGRESS_BAR_HEIGHT, ProgressBar } from '../../../components/page/ProgressBar';
import type { SheetOperations } from '../../../components/page/useSharedSheet';
import { ResultsSummary } from '../components/ResultsSummary';
import { hasReply } from '../hasReply';
import type { ResultsState } from '../resultsScreen';

/** The fast search names the partners that it asks, so it has something to say before there is a summary. */
const hasSomethingToSay = ({
  hotelsSearchPerformanceImprovement,
  searchResults,
  resultsSummary,
}: ResultsState) =>
  hotelsSearchPerformanceImprovement === 'B' ? Boolean(searchResults.partners) : Boolean(resultsSummary);

type SummaryLineProps = { state: ResultsState; sheet: SheetOperations };

/** How many hotels there are, and how far the search has got. It looks like a part of the search header above it. */
export const SummaryLine = ({ state, sheet }: SummaryLineProps) => {
  const styles = useLmrDynamicStyleSheet(styleSheet);
  const isWithoutPolicy = !state.pricePolicy && hasReply(state.searchResults);
  return (
    <View style={styles.ground}>
      <View style={[styles.row, isWithoutPolicy && styles.atEnd]}>
        {hasSomethingToSay(state) && (
          <ResultsSummary
            resultsSummary={state.resultsSummary}
            selectedSortType={state.filterSortType}
            searchFinished={state.searchFinished}
            market={state.cultureParameters.market}
            hotelsSearchPerformanceImprovement={state.hotelsSearchPerformanceImprovement}
            partners={state.searchResults.partners}
            {...sheet}
          />
        )}
      </View>
      <ProgressBar percentage={state.searchResultsHasError ? 100 : state.completionPercentage} />
    </View>
  );
};

const ROW_HEIGHT = 2.25 * tokens.spacingBase;

/** While its text takes one line. */
export const SUMMARY_HEIGHT = ROW_HEIGHT + PROGRESS_BAR_HEIGHT;

const styleSheet = LmrDynamicStyleSheet.create({
  ground: { backgroundColor: { light: colors.colorZephGray, dark: colors.colorBlackTint01 } },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ROW_HEIGHT,
    paddingHorizontal: tokens.spacingBase,
  },
  atEnd: { justifyContent: 'flex-end' },
});

/*
 * Draws the single line above the hotel results, in one of two forms. In variant "B" a running
 * search shows the partner and the opacity that useSearchingPartner returns; otherwise the
 * finished summary text stands there, as a rule with an information icon beside it. A tap on that
 * icon is logged, then the screen's bottom sheet is opened and filled with AboutResultsSheet
 * through the callbacks in the props. The sheet belongs to the parent, so nothing here keeps track
 * of whether it is open.
 */
import type { ReactElement } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { reporterOf } from '@/analytics/screenEvents';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { LiveText } from '@/shared/kit/LiveText';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { getThemeAttributes, useLmrTheme } from '@/shared/kit/theme';
import { tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import { DEFAULT_SORT } from '@/store/slices/filterSortType';
import { highestSheet } from '../../../components/page/useSharedSheet';
import { AboutResultsSheet } from './AboutResultsSheet';
import { useSearchingPartner } from './useSearchingPartner';

export type ResultsSummaryProps = {
  /** How many hotels there are, and where. */
  resultsSummary?: string;
  /**
   * Only compared with DEFAULT_SORT, to tell the sheet whether the default order is in force.
   */
  selectedSortType: string;
  searchFinished: boolean;
  /** The culture's market code in upper case. */
  market: string;
  /** "B" names the partners being searched until the summary is final. */
  hotelsSearchPerformanceImprovement?: string;
  partners?: readonly string[];
  openBottomSheet: () => void;
  closeBottomSheet: () => void;
  /** Gives the screen's bottom sheet its height and content. */
  getRenderContent: (height: number, content: ReactElement) => void;
};

/**
 * Without theme attributes both entries are falsy, which React Native skips in a style array, so
 * the text and the icon keep their own colours.
 */
const useHeaderColors = () => {
  const themed = getThemeAttributes(
    ['dayviewHeaderTextColor', 'dayviewSortMapResultsLinkTextColour'],
    useLmrTheme(),
  );
  return {
    text: themed && { color: themed.dayviewHeaderTextColor },
    icon: themed && { color: themed.dayviewSortMapResultsLinkTextColour },
  };
};

/** The line above the results that sums them up. */
export const ResultsSummary = ({
  resultsSummary,
  selectedSortType,
  searchFinished,
  market,
  hotelsSearchPerformanceImprovement,
  partners,
  openBottomSheet,
  closeBottomSheet,
  getRenderContent,
}: ResultsSummaryProps) => {
  const colors = useHeaderColors();
  // Turns false as soon as searchFinished is true, which swaps the partner line for the summary.
  // The hook below gets the same flag and has to stay above the early return, because hooks must
  // run in the same order on each render.
  const isNamingPartners = hotelsSearchPerformanceImprovement === 'B' && !searchFinished;
  const { partner, opacity } = useSearchingPartner(partners, isNamingPartners);

  if (isNamingPartners) {
    return (
      <Animated.View style={[styles.row, { opacity }]}>
        <LmrText textStyle="sm" style={[styles.text, colors.text]}>
          {translate('hdb_dayview_searchingProvider_text', partner)}
        </LmrText>
      </Animated.View>
    );
  }

  // The element is built at the moment of the tap, so sortedBest holds the sort order of that
  // moment; a later change of order does not reach content already handed over.
  const explain = () => {
    reporterOf(hotelDayViewPageKey).log('PricesInfo_Tapped');
    openBottomSheet();
    getRenderContent(
      highestSheet(),
      <AboutResultsSheet sortedBest={selectedSortType === DEFAULT_SORT} onClose={closeBottomSheet} />,
    );
  };
  // In the market "FR" the icon is left out, and with it the way from this line to the sheet.
  return (
    <View style={styles.row}>
      <LiveText accessibilityRole="header" textStyle="sm" style={[styles.text, colors.text]}>
        {resultsSummary}
      </LiveText>
      {market !== 'FR' && (
        <LmrTouchable
          accessibilityLabel={translate('hdb_more_info_search_results')}
          hitSlop={reachAround(tokens.spacingBase)}
          onPress={explain}
        >
          <LmrIcon icon="information-circle" small style={colors.icon} />
        </LmrTouchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 1.5 * tokens.spacingSm },
  text: { flexShrink: 1, lineHeight: tokens.lineHeightSm },
});

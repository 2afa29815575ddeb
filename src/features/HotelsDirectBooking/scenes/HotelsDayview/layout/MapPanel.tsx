import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { PAGE_SIZE } from '../../../components/searchControls/hotelSearchRequest';
import { MapWindow } from '../components/MapWindow';
import { hasReply } from '../hasReply';
import type { ResultsState } from '../resultsScreen';

/** Under variant "A" the hotels show only when all are there; otherwise as soon as the first page is. */
const isFirstPageReady = ({
  searchResults,
  searchFinished,
  hotelsSearchPerformanceImprovement,
}: ResultsState) =>
  hotelsSearchPerformanceImprovement === 'A'
    ? searchFinished
    : searchResults.searchStatus?.firstPageStatus === 'COMPLETED';

type MapPanelProps = { state: ResultsState; onPress: () => void };

/** A strip of map with the hotels found. Screen readers pass over it: there is nothing in it to be read. */
export const MapPanel = ({ state, onPress }: MapPanelProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { searchStatus, hotels = [], hotelsCoordinates, mapBoundary, hotelsRegion } = state.searchResults;
  const isReady = isFirstPageReady(state);
  const isStillFilling =
    isReady && searchStatus?.firstPageStatus !== 'COMPLETED' && hotels.length < PAGE_SIZE;
  return (
    <LmrTouchable
      aria-hidden
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      tabIndex={-1}
      onPress={onPress}
      // An iPhone's map would keep the press to itself, and tell of it late.
      pointerEvents="box-only"
      style={styles.frame}
    >
      <MapWindow
        coordinates={isReady ? hotelsCoordinates : undefined}
        boundary={hasReply(state.searchResults) ? mapBoundary : undefined}
        region={hotelsRegion}
        searchFinished={!isStillFilling}
      />
    </LmrTouchable>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  frame: {
    height: 2 * tokens.spacingXxl,
    marginTop: tokens.spacingBase,
    marginHorizontal: tokens.spacingMd,
    overflow: 'hidden',
    borderWidth: tokens.borderSizeXl,
    borderRadius: tokens.spacingMd,
    borderColor: { light: colors.colorWhite, dark: colors.colorBlackTint04 },
    boxShadow: tokens.cardShadow,
  },
});

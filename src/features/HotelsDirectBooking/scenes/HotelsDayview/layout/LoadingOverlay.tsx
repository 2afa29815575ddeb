import { DISCOUNT_TRAFFICSOURCES } from '@/store/constants';
import { DiscountLoadingModal } from '../components/DiscountLoadingModal';
import { LoadingView } from '../components/LoadingView/LoadingView';
import type { ResultsState } from '../resultsScreen';

/** From the status bar to the lower edge of the search header. */
const SEARCH_CONTROLS_HEIGHT = 89;

/** Covers the results while a search starts; travellers from a discount campaign see their deals looked up. */
export const LoadingOverlay = ({ state }: { state: ResultsState }) => {
  const { searchParameters, noNeedDisplayLoadingBar, hotelsSearchPerformanceImprovement } = state;
  // The fast search names its partners in the summary line instead.
  if (hotelsSearchPerformanceImprovement === 'B') return null;
  const { campaignId, trafficSource = '' } = searchParameters;
  const Overlay =
    campaignId && DISCOUNT_TRAFFICSOURCES.includes(trafficSource) ? DiscountLoadingModal : LoadingView;
  return (
    <Overlay
      searchControlsHeight={SEARCH_CONTROLS_HEIGHT}
      noNeedDisplayLoadingBar={noNeedDisplayLoadingBar}
    />
  );
};

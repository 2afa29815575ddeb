import { DiscountLoadingModal } from '../components/LoadingView/DiscountLoadingModal';
import { LoadingView } from '../components/LoadingView/LoadingView';
import { isFromCampaign } from '../openingSearch';
import type { ResultsState } from '../resultsScreen';

type LoadingOverlayProps = {
  state: ResultsState;
  /** Where the summary of the results ends: it goes on showing how far the search has got. */
  top: number;
};

/** Covers the results while a search starts; travellers from a discount campaign see their deals looked up. */
export const LoadingOverlay = ({ state, top }: LoadingOverlayProps) => {
  const { searchParameters, noNeedDisplayLoadingBar, hotelsSearchPerformanceImprovement } = state;
  // The fast search names its partners in the summary line instead.
  if (hotelsSearchPerformanceImprovement === 'B') return null;
  const Overlay =
    searchParameters.campaignId && isFromCampaign(searchParameters) ? DiscountLoadingModal : LoadingView;
  return <Overlay noNeedDisplayLoadingBar={noNeedDisplayLoadingBar} top={top} />;
};

import { useDispatch, useSelector } from 'react-redux';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/types';
import { dismissChip, resetAllFilters } from './filterActions';
import { SelectedFiltersBar } from './SelectedFiltersBar';

type SelectedFiltersBarContainerProps = {
  /** Under a text that says that the filters leave no hotel. */
  isShowBelow?: boolean;
  /** At the end of the list; only together with `isShowBelow`. */
  isShowInFooter?: boolean;
};

/** The filters in force, each with a way to take it back. Draws nothing while there is none. */
export const SelectedFiltersBarContainer = ({
  isShowBelow = false,
  isShowInFooter = false,
}: SelectedFiltersBarContainerProps) => {
  const dispatch = useDispatch<AppDispatch>();
  const chips = useSelector((state: RootState) => state.selectedFiltersForDayview);
  const totalHotels = useSelector((state: RootState) => state.searchResults.results?.totalHotels);
  if (chips.length === 0) return null;
  return (
    <SelectedFiltersBar
      dismiss={chip => dispatch(dismissChip(chip))}
      isShowBelow={isShowBelow}
      isShowInFooter={isShowInFooter}
      resetAllFilters={() => {
        logBackgroundEvent(`${analyticsPrefix}DayView_resetAllFilters`, { isShowBelow, isShowInFooter });
        dispatch(resetAllFilters());
      }}
      selectedFilters={chips}
      totalHotels={totalHotels}
    />
  );
};

import { reporterOf } from '@/analytics/screenEvents';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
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
  const dispatch = useAppDispatch();
  const chips = useAppSelector(state => state.selectedFiltersForDayview);
  const totalHotels = useAppSelector(state => state.searchResults.results?.totalHotels);
  if (chips.length === 0) return null;
  return (
    <SelectedFiltersBar
      dismiss={chip => dispatch(dismissChip(chip))}
      isShowBelow={isShowBelow}
      isShowInFooter={isShowInFooter}
      resetAllFilters={() => {
        reporterOf(hotelDayViewPageKey).log('resetAllFilters', { isShowBelow, isShowInFooter });
        dispatch(resetAllFilters());
      }}
      selectedFilters={chips}
      totalHotels={totalHotels}
    />
  );
};

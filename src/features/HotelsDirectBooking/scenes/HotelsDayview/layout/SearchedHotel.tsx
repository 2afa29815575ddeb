import { translate } from '@/shared/translations/translate';
import { NearbyDivider } from '../components/NearbyDivider';
import { NoResultsView } from '../components/NoResultsView';
import { ResultHotel, useSearchOfHotels } from '../components/ResultHotel';
import { leaveHotelsOut } from '../filterState';
import type { ResultsScreen } from '../resultsScreen';

/** The hotel that the traveller searched for by name, above those around it. */
export const SearchedHotel = ({ state, operations }: ResultsScreen) => {
  const { hotelPivot, nightsForPrice, searchStatus, entity } = state.searchResults;
  const search = useSearchOfHotels(state);
  const isCompleted = searchStatus?.status === 'COMPLETED';
  return (
    <>
      {hotelPivot && (
        <ResultHotel
          hotel={hotelPivot}
          place={0}
          index={0}
          search={search}
          operations={operations}
          nightsForPrice={nightsForPrice}
          searchCompleted={isCompleted}
        />
      )}
      {/* Until the search is complete the hotel may still come. Where nothing is near it, the list says so. */}
      {!hotelPivot && isCompleted && state.hasHotel && (
        <NoResultsView
          searchForHotelText={translate('hdb_searchPageError_label_filters_no_hotels_view_other_options')}
          showResetFilters={leaveHotelsOut(state.queryFilters)}
        />
      )}
      {state.hasHotel && <NearbyDivider placeName={entity?.name} />}
    </>
  );
};

import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { NoResultsView } from '../components/NoResultsView';
import { OtherHotelsTitle } from '../components/OtherHotels';
import { ResultHotel, useSearchOfHotels } from '../components/ResultHotel';
import { hasActiveFilters } from '../filterState';
import type { ResultsScreen } from '../resultsScreen';

/** The hotel that the traveller searched for by name, above those around it. */
export const SearchedHotel = ({ state, operations }: ResultsScreen) => {
  const { hotelPivot, nightsForPrice, searchStatus, entity } = state.searchResults;
  const search = useSearchOfHotels(state);
  return (
    <>
      {hotelPivot ? (
        <ResultHotel
          hotel={hotelPivot}
          place={0}
          index={0}
          search={search}
          operations={operations}
          nightsForPrice={nightsForPrice}
          searchCompleted={searchStatus?.status === 'COMPLETED'}
        />
      ) : (
        <NoResultsView
          message=""
          searchForHotelText={translate('hdb_searchPageError_label_filters_no_hotels_view_other_options')}
          showResetFilters={hasActiveFilters(state.queryFilters)}
        />
      )}
      {entity?.name && state.hasHotel && (
        <View style={styles.title}>
          <OtherHotelsTitle placeName={entity.name} />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  title: {
    paddingTop: tokens.spacingMd,
    paddingBottom: tokens.spacingBase,
    paddingHorizontal: tokens.spacingBase,
  },
});

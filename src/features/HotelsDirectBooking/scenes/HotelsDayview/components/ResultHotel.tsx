import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { tokens } from '@/shared/kit/tokens';
import { HOTELSTRAFFICSOURCE } from '@/store/constants';
import type { SearchResultHotel } from '@/store/model/search';
import { HotelCardContainer } from '../../../components/hotelCard/HotelCardContainer';
import { isWholeStayPrice, priceSuffix } from '../../../components/hotelCard/hotelCardRules';
import { queryOfCard } from '../../../components/hotelCard/hotelDetailsHandOver';
import type { ResultsOperations, ResultsState } from '../resultsScreen';
import { HostHotelCard, isDrawnByHost } from './HostHotelCard';

const NO_FILTERS: never[] = [];

/** What a hotel's card needs to know of the search that found it. */
const searchOfHotels = (state: ResultsState) => {
  const { searchStatus, requestId, filters = NO_FILTERS } = state.searchResults;
  return {
    searchParameters: state.searchParameters,
    filterSortType: state.filterSortType,
    sortingVersion: state.sortingVersion,
    searchId: searchStatus?.searchId,
    requestId,
    availableFilters: filters,
    appliedFilters: state.appliedFilters,
    hasCoupon: state.hasCoupon,
    hotelsDayviewCardStyle: state.hotelsDayviewCardStyle,
    isDrawnByHost: isDrawnByHost(state),
    isWholeStay: isWholeStayPrice(state.priceType, state.nights),
    isLoadingPrices: searchStatus?.firstPageStatus === 'PENDING',
  };
};
export type SearchOfHotels = ReturnType<typeof searchOfHotels>;

/** The same record for as long as nothing in it changes: the cards are drawn again for a new one. */
export const useSearchOfHotels = (state: ResultsState): SearchOfHotels => {
  const [held, setHeld] = useState(() => searchOfHotels(state));
  const next = searchOfHotels(state);
  if (shallowEqual(held, next)) return held;
  setHeld(next);
  return next;
};

type ResultHotelProps = {
  hotel: SearchResultHotel;
  /** Among the hotels of the list, from 0. */
  place: number;
  /** The same, with a searched hotel above the list counted in. */
  index: number;
  search: SearchOfHotels;
  operations: ResultsOperations;
  /** What the price is for, where the back end says it itself. */
  nightsForPrice?: string;
  /** No price can come any more. */
  searchCompleted?: boolean;
  testID?: string;
};

/** One hotel of the results, on our card or on the host's. */
export const ResultHotel = ({
  hotel,
  place,
  index,
  search,
  operations,
  nightsForPrice = priceSuffix(search.isWholeStay),
  searchCompleted = true,
  testID,
}: ResultHotelProps) => {
  const isFirst = index === 0;
  if (search.isDrawnByHost) {
    return (
      <View style={isFirst && styles.first}>
        <HostHotelCard
          hotel={hotel}
          nightsForPrice={nightsForPrice}
          isLoadingPrices={search.isLoadingPrices}
          onImageSwipe={operations.onNativeHotelCardImageSwipe}
          onPress={() => operations.onNativeHotelCardPress(hotel, place)}
        />
      </View>
    );
  }
  const { hotelId, name, isUpSorted, ...offer } = hotel;
  const comesWithFlight = search.searchParameters.trafficSource === HOTELSTRAFFICSOURCE.flightPQS;
  return (
    <HotelCardContainer
      {...offer}
      hotelName={name}
      index={index}
      firstItem={isFirst}
      isUpSorted={isUpSorted && !comesWithFlight}
      queryParameters={queryOfCard(hotelId, search)}
      searchId={search.searchId}
      searchCompleted={searchCompleted}
      requestId={search.requestId}
      selectedSortType={search.filterSortType}
      availableFilters={search.availableFilters}
      appliedFilters={search.appliedFilters}
      hasCoupon={search.hasCoupon}
      hotelsDayviewCardStyle={search.hotelsDayviewCardStyle}
      needLogImageLoadedTime
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({ first: { marginTop: tokens.spacingBase } });

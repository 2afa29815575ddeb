import { goToHotelsBrowsed, goToHotelsMapplus } from '@/app/navigation';
import { now } from '@/platform/dates';
import { recentSearchBridge } from '@/platform/recentSearchBridge';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { getAutoSuggestion } from '@/services/actions/autosuggest';
import { setSearchParameters } from '@/store/actions/common';
import {
  setFilter,
  setFilterSortType,
  setSelectedAllFilters,
  setSelectedFilter,
  setSelectedFilterForDayview,
} from '@/store/actions/filters';
import { setSearchStartFinishCycleId } from '@/store/actions/search';
import { PRICE_BUCKETS } from '@/store/constants';
import { isUnchanged } from '@/store/keepUnchanged';
import type { SearchParameters } from '@/store/model/search';
import { nightsOr } from '@/store/selectors/stayDates';
import { DEFAULT_SORT } from '@/store/slices/filterSortType';
import { resetAllFilters } from '../../../components/filters/filterActions';
import { forOtherNights } from '../../../components/filters/priceRange';
import { queryOfCard } from '../../../components/hotelCard/hotelDetailsHandOver';
import { pressNativeHotelCard } from '../../../components/hotelCard/pressHotelCard';
import { dayviewEvents } from '../dayviewEvents';
import { hotelsBrowsedHandOver, mapHandOver } from '../handOver';
import type { ResultsOperations } from '../resultsScreen';
import { searchAgain } from './searchAgain';
import { differ } from './searchCycle';
import type { Visit } from './visit';

const nightsOf = ({ checkin, checkout }: SearchParameters) => nightsOr(1)(checkin, checkout);

/** What the traveller can do on the results screen. */
export const createOperations = (visit: Visit): ResultsOperations => {
  const { change, hotels } = visit;
  const { dispatch, getState } = visit.store;

  const clearAllFilters = () => {
    dispatch(resetAllFilters());
    dispatch(setFilter({ type: PRICE_BUCKETS, ids: [], price_min: null, price_max: null, nightType: 'per' }));
  };

  const keepPriceOfNight = (nightsBefore: number, nights: number) => {
    const prices = getState().filters[PRICE_BUCKETS];
    if (prices && nights !== nightsBefore) dispatch(setFilter(forOtherNights(prices, nights / nightsBefore)));
  };

  return {
    onParametersChanged: edited => {
      if (!edited) return;
      const { searchParameters: held, sortingVersion, awaitsDiscount } = visit.state;
      const isOtherPlace = differ(held, edited, 'entityName', 'entityId');
      const isOtherSearch =
        isOtherPlace || differ(held, edited, 'checkin', 'checkout', 'rooms', 'adults', 'childrenAges');
      const searchParameters = {
        ...edited,
        sortingVersion,
        // Hotels to put first belong to the search that named them.
        upsortHotels: isOtherSearch ? '' : edited.upsortHotels,
        searchText: edited.searchText || edited.entityName,
      };
      // What the screen has changed itself comes back from the search controls.
      if (isUnchanged(held, searchParameters)) return;

      if (isOtherPlace) {
        dispatch(setFilterSortType(DEFAULT_SORT));
        clearAllFilters();
      } else {
        keepPriceOfNight(nightsOf(held), nightsOf(searchParameters));
      }
      change({ searchParameters, awaitsDiscount: awaitsDiscount && !isOtherSearch });
      dispatch(setSearchParameters(searchParameters));
      recentSearchBridge.storeRecentSearch(searchParameters);
    },

    toggleLocationModal: (autoFocus = false) =>
      change(({ showLocationModal }) => ({
        showLocationModal: !showLocationModal,
        locationInputAutoFocus: autoFocus,
      })),

    getAutoSuggestion: request => dispatch(getAutoSuggestion(request, hotelDayViewPageKey)),

    setSelectedSortType: sortType => dispatch(setFilterSortType(sortType)),
    clearFilters: clearAllFilters,
    setFilter: filter => dispatch(setFilter(filter)),
    setSelectedFilter: chip => dispatch(setSelectedFilter(chip)),
    setSelectedAllFilters: chips => dispatch(setSelectedAllFilters(chips)),
    setSelectedFilterForDayview: chips => dispatch(setSelectedFilterForDayview(chips)),

    tryGetMoreHotels: () => hotels.getMore(visit.state),
    setRecommendGuestHotelsEnabled: showGuestHotels => change({ showGuestHotels }),
    setRecommendGeneralHotelsEnabled: showGeneralHotels => change({ showGeneralHotels }),

    onPressMap: () => {
      dayviewEvents.mapPressed(visit.state.searchParameters);
      goToHotelsMapplus(mapHandOver(visit.state));
    },

    pressHotelsBrowsed: () => {
      goToHotelsBrowsed(hotelsBrowsedHandOver(visit.state, getState().gatewayServedBy));
      dayviewEvents.hotelsBrowsedPressed(visit.state);
    },

    onNativeHotelCardPress: (hotel, index) => {
      const { searchResults, appliedFilters, hasCoupon } = visit.state;
      const card = {
        ...hotel,
        index,
        queryParameters: queryOfCard(hotel.hotelId, visit.state),
        searchId: searchResults.searchStatus?.searchId,
        appliedFilters,
        hasCoupon,
      };
      pressNativeHotelCard(card, getState(), searchResults.hotelPivot ? index + 1 : index);
    },

    onNativeHotelCardImageSwipe: () => dayviewEvents.nativeCardSwiped(visit.state.searchParameters),

    setSearchResultsShouldRefresh: () => searchAgain(visit),
    updateDayviewSearchhCompletedTime: () => change({ dayviewSearchCompletedTime: now() }),
    setSearchStartFinishCycleId: cycleId => dispatch(setSearchStartFinishCycleId(cycleId)),
  };
};

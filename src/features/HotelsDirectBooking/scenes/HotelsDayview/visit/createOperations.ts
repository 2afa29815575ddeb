/*
 * Turns a visit into the set of callbacks that the results screen hands to its controls. Each one
 * either changes the screen's own state, dispatches to the store, or passes the visit's state on
 * to navigation, events and the paged search. None starts a search itself: followChanges notices
 * what has changed and does so.
 */
import { goToHotelsBrowsed, goToHotelsMapplus } from '@/app/navigation';
import { now } from '@/platform/dates';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { getAutoSuggestion } from '@/services/actions/autosuggest';
import {
  setFilter,
  setFilterSortType,
  setSelectedAllFilters,
  setSelectedFilter,
  setSelectedFilterForDayview,
} from '@/store/actions/filters';
import { setSearchStartFinishCycleId } from '@/store/actions/search';
import { queryOfCard } from '../../../components/hotelCard/hotelDetailsHandOver';
import { pressNativeHotelCard } from '../../../components/hotelCard/pressHotelCard';
import { dayviewEvents } from '../dayviewEvents';
import { hotelsBrowsedHandOver, mapHandOver } from '../handOver';
import type { ResultsOperations } from '../resultsScreen';
import { changeSearch, clearAllFilters } from './changeSearch';
import { searchAgain } from './searchAgain';
import type { Visit } from './visit';

/** What the traveller can do on the results screen. */
export const createOperations = (visit: Visit): ResultsOperations => {
  // Only what stays the same for the visit is taken out here. The callbacks read visit.state when
  // they are called, since a copy made now would soon be out of date.
  const { change, hotels } = visit;
  const { dispatch, getState } = visit.store;

  return {
    onParametersChanged: edited => edited && changeSearch(visit, edited),

    // Works on the state as it is when the change is applied, so two calls in a row open and close
    // the input again.
    toggleLocationModal: (autoFocus = false) =>
      change(({ showLocationModal }) => ({
        showLocationModal: !showLocationModal,
        locationInputAutoFocus: autoFocus,
      })),

    getAutoSuggestion: request => dispatch(getAutoSuggestion(request, hotelDayViewPageKey)),

    setSelectedSortType: sortType => dispatch(setFilterSortType(sortType)),
    clearFilters: () => dispatch(clearAllFilters()),
    setFilter: filter => dispatch(setFilter(filter)),
    setSelectedFilter: chip => dispatch(setSelectedFilter(chip)),
    setSelectedAllFilters: chips => dispatch(setSelectedAllFilters(chips)),
    setSelectedFilterForDayview: chips => dispatch(setSelectedFilterForDayview(chips)),

    // Can be called as often as the list likes: getMore decides whether a page is due.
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

    // The card carries what the details page needs of this search along with the hotel itself.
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
      // A pivot hotel takes the first position, so the list's hotel at index 0 is then passed as
      // 1. The card's own index stays 0.
      pressNativeHotelCard(card, getState(), searchResults.hotelPivot ? index + 1 : index);
    },

    onNativeHotelCardImageSwipe: () => dayviewEvents.nativeCardSwiped(visit.state.searchParameters),

    // Goes through searchAgain rather than setting the flag directly, because a stay whose first
    // night is over has to be moved first.
    setSearchResultsShouldRefresh: () => searchAgain(visit),
    updateDayviewSearchhCompletedTime: () => change({ dayviewSearchCompletedTime: now() }),
    setSearchStartFinishCycleId: cycleId => dispatch(setSearchStartFinishCycleId(cycleId)),
  };
};

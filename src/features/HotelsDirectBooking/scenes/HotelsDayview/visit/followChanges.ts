/*
 * Compares the screen's state before and after each drawing and carries out what the difference
 * calls for. A drawing is first reported, which covers failures, loading times and coupons; then
 * stepsAfterChange names the steps that are due and the table below runs them. The steps share
 * what is kept for the whole visit: the work still unfinished, the last cycle id and the timing of
 * the current search. Many steps change the state again, which leads to another drawing and
 * another pass.
 */
import { Platform } from 'react-native';
import { requestCulture } from '@/platform/culture';
import { addDays, now, toDayText } from '@/platform/dates';
import { createUuid } from '@/platform/uuid';
import { getHolidays, getIndicativePricing } from '@/services/actions/calendarPrices';
import { getGeneralHotels, getGuestHotels } from '@/services/actions/recommendedHotels';
import { closeMap, giveMapBack } from '@/services/actions/whoFillsTheMap';
import { setHasCoupon } from '@/store/actions/common';
import { setFilter, setSelectedAllFilters, setSelectedFilterForDayview } from '@/store/actions/filters';
import { setSearchStartFinishCycleId } from '@/store/actions/search';
import { isNightOver } from '@/store/isNightOver';
import { isUnderWay, type SearchParameters } from '@/store/model/search';
import { hasDestination } from '../../../components/searchControls/hasDestination';
import { dayviewEvents } from '../dayviewEvents';
import type { Opening } from '../openingSearch';
import type { ResultsState } from '../resultsScreen';
import { ContentTiming } from './contentTiming';
import { followFailures } from './followFailures';
import { choosePreFilters } from './preFilters';
import { searchAgain } from './searchAgain';
import { type CycleStep, changesOnlyFilters, differ, stepsAfterChange } from './searchCycle';
import { recommendationsRequest } from './searchRequest';
import type { Visit } from './visit';

/**
 * End of the period that getPriceHints asks for, counted in days from today.
 */
const PRICE_HINT_DAYS = 180;
/** Coupons further down the list don't count as seen. */
const HOTELS_AT_THE_TOP = 3;

/** Filters that came with a place are of no use for the one that the traveller has chosen meanwhile. */
const isForOtherPlace = ({ search }: Opening, searched: SearchParameters) =>
  Boolean(search && hasDestination(search) && differ(search, searched, 'entityId', 'latitude', 'longitude'));

/**
 * Does what a change of the screen calls for: searches, asks for what belongs to a search, and reports how far it has
 * come. Answers a function for the screen to call after every drawing but the first.
 */
export const followChanges = (visit: Visit) => {
  const { opening, hotels, change } = visit;
  const { dispatch } = visit.store;
  const timing = new ContentTiming();
  const checkForFailure = followFailures(visit);
  // The rules in searchCycle read this object and the steps below alter it. Presets are pending
  // once for the visit, and only if it was opened with some; recommendations become pending with
  // each search that starts.
  const unfinished = { preFilters: Object.keys(opening.preFilters).length > 0, recommendations: false };
  // Id of the last cycle in which a search really started. It keeps cycleStarted from being
  // reported twice and labels the finished search.
  let lastCycleId = '';
  let hasLookedForCoupons = false;

  // Runs for the first complete results of the visit only; later searches leave hasCoupon as it
  // was set then. An absent coupon and an empty object both count as none.
  const lookForCoupons = (state: ResultsState) => {
    if (hasLookedForCoupons) return;
    hasLookedForCoupons = true;
    const { hotels = [] } = state.searchResults;
    const hasCoupon = hotels
      .slice(0, HOTELS_AT_THE_TOP)
      .some(({ coupon }) => Object.keys(coupon ?? {}).length > 0);
    dispatch(setHasCoupon(hasCoupon));
    dayviewEvents.couponsSeen(state, hasCoupon);
  };

  const reportDrawing = (state: ResultsState) => {
    const { searchResults, searchParameters } = state;
    // Comes before the check for a status, since a search can fail before it has one.
    checkForFailure(state);
    if (!searchResults.searchStatus) return;
    // Until this has been called, getMore asks for no further page.
    if (!isUnderWay(searchResults.searchStatus.status)) hotels.settleFirstPage();
    for (const { content, loadingTime } of timing.shown(searchResults)) {
      dayviewEvents.contentLoaded(content, loadingTime, searchParameters);
      if (content === 'fullContent') {
        lookForCoupons(state);
        // Sent once for each search, because timing.shown reports fullContent once between two
        // starts.
        change({ dayviewSearchFinished: true, dayviewSearchCompletedTime: now() });
      }
    }
  };

  // Keyed by CycleStep, so a rule added in searchCycle doesn't compile until it has a step here.
  const steps: Record<CycleStep, (before: ResultsState, state: ResultsState) => void> = {
    closeMap: () => dispatch(closeMap()),

    loadSavedHotels: () => visit.savedHotels.load(),

    // After searchAgain has moved a stay that is over, the changed parameters bring this step
    // round again with a valid first night.
    startSearch: (before, state) => {
      // Filters can be pressed in the morning, too.
      if (isNightOver(state.searchParameters.checkin)) return searchAgain(visit);
      // Several searches may share one cycle, such as those with the id that the store already
      // holds. The event goes out for the first of them only.
      const cycleId = state.searchStartFinishCycleId || createUuid();
      dispatch(setSearchStartFinishCycleId(cycleId));
      if (cycleId !== lastCycleId) dayviewEvents.cycleStarted(state, cycleId);
      lastCycleId = cycleId;
      // Must precede the request, so that loading times count from here and the last search's
      // flags are gone.
      timing.start();
      dayviewEvents.searched(state);
      // No map lies above them any more, though the phone may not have removed the last one yet.
      if (state.screenIsInForeground) dispatch(giveMapBack());
      hotels.start(state, cycleId);
      unfinished.recommendations = true;
      const hadSights = visit.store.getState().poiFilter.clusterList.length > 0;
      // Unless searchResultsShouldRefresh is cleared, isNewSearch would hold at the next drawing
      // too and search again without end. gotoTopFlag is flipped, not set, so that it changes with
      // every search. The loading bar is spared only where nothing but filters or sorting differ.
      change(({ gotoTopFlag }) => ({
        searchResultsShouldRefresh: false,
        gotoTopFlag: !gotoTopFlag,
        noNeedDisplayLoadingBar: changesOnlyFilters(before, state),
        hadSights,
        dayviewSearchFinished: false,
        dayviewSearchCompletedTime: null,
      }));
    },

    getPriceHints: (_, { searchParameters: { entityId, placeId } }) => {
      const today = now();
      dispatch(
        getIndicativePricing({
          ...requestCulture,
          entityId: entityId || placeId,
          startDate: toDayText(today),
          endDate: toDayText(addDays(today, PRICE_HINT_DAYS)),
        }),
      );
    },

    getHolidays: (_, { searchParameters: { entityId } }) => {
      if (Platform.OS === 'android') dispatch(getHolidays({ ...requestCulture, entityId }));
    },

    applyPreFilters: (_, { searchParameters, searchResults, appliedFilters, selectedFilters }) => {
      // Cleared before the place is checked: presets get one chance, and those for another place
      // are dropped for good.
      unfinished.preFilters = false;
      if (isForOtherPlace(opening, searchParameters)) return;
      dayviewEvents.preFiltersApplied(opening.preFilters);
      // What the traveller has chosen meanwhile stays as it is.
      const chosen = choosePreFilters(opening.preFilters, searchResults.filters ?? []).filter(
        ([type]) => !appliedFilters[type]?.ids.length,
      );
      // Where this alters queryFilters, the next pass starts a search with the presets in it.
      for (const [type, chips] of chosen) dispatch(setFilter({ type, ids: chips.map(({ id }) => id) }));
      // Chips chosen by hand come first, and both selections receive the same list.
      const chips = [...selectedFilters, ...chosen.flatMap(([, chips]) => chips)];
      dispatch(setSelectedFilterForDayview(chips));
      dispatch(setSelectedAllFilters(chips));
    },

    getRecommendations: (_, state) => {
      // Also done when no search id is found below, so these results aren't tried again.
      unfinished.recommendations = false;
      change({ showGuestHotels: true, showGeneralHotels: true });
      const searchId = state.searchResults.searchStatus?.searchId;
      if (!searchId) return;
      const request = recommendationsRequest(state, searchId);
      dispatch(getGuestHotels(request));
      dispatch(getGeneralHotels({ ...request, recommendTypes: 'recommend,booked,popular,highest' }));
    },

    // Not with the store's id: a choice that changed nothing has set another, for a search that never started.
    logSearchFinished: (_, state) =>
      dayviewEvents.searchFinished({ ...state, searchStartFinishCycleId: lastCycleId }),
  };

  // stepsAfterChange picks all steps before the first one runs, so what a step changes counts from
  // the next pass on. The order is that of the rules: back in front with a refresh due, closeMap
  // runs before startSearch gives the map back.
  return (before: ResultsState, state: ResultsState) => {
    if (state.queryCanBePerformed) reportDrawing(state);
    for (const step of stepsAfterChange(before, state, unfinished)) steps[step](before, state);
  };
};

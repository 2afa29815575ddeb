/*
 * Gets a visit going after the first drawing: sets the starting filters, reports the opening and
 * decides what becomes of the search that came with it. A complete one is taken up, while a
 * missing or unusable one leads to the place input. Taking up puts the search into the screen's
 * state, and the pass in followChanges that sees this change starts the requests. A campaign's
 * search is held back until its discount has been asked for.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { requestCulture } from '@/platform/culture';
import { now, toDayText } from '@/platform/dates';
import { recentSearchBridge } from '@/platform/recentSearchBridge';
import { getHolidays } from '@/services/actions/calendarPrices';
import { fetchCreateDiscount } from '@/services/actions/discount';
import { clearPriceIndicatorResults } from '@/store/actions/calendar';
import { setSearchParameters } from '@/store/actions/common';
import { setFilter, setFilterSortType } from '@/store/actions/filters';
import { PRICE_BUCKETS } from '@/store/constants';
import type { NightType } from '@/store/model/filters';
import type { SearchParameters } from '@/store/model/search';
import { hasDestination } from '../../../components/searchControls/hasDestination';
import { dayviewEvents } from '../dayviewEvents';
import { isUnusable } from './searchCycle';
import type { Visit } from './visit';

const askForSearch = ({ change }: Visit) => change({ showLocationModal: true });

/** The next search starts from it, wherever this one came from. */
const rememberSearch = (search: SearchParameters) =>
  recentSearchBridge.storeRecentSearch({
    ...search,
    upsortedHotels: null,
    campaignId: '',
    trafficSource: '',
  });

/** The search box shows the place's name when the search brings no text of its own. */
const searchFor = (search: SearchParameters, { state: { sortingVersion }, change }: Visit) =>
  change({
    searchParameters: { ...search, searchText: search.searchText || search.entityName, sortingVersion },
  });

/** A campaign's prices need its discount. Meanwhile the traveller may have searched for something else. */
const createDiscount = async (search: SearchParameters, visit: Visit) => {
  const { entityId, checkin, checkout, adults, rooms, campaignId, trafficSource } = search;
  // While this is set, isNewSearch refuses every search, so no prices are fetched ahead of the
  // discount.
  visit.change({ awaitsDiscount: true });
  await visit.store.dispatch(
    fetchCreateDiscount({
      ...requestCulture,
      entityId: entityId ?? '',
      checkin,
      checkout,
      adults,
      rooms,
      campaignId,
      trafficSource,
      bookingDate: toDayText(now()),
    }),
  );
  // changeSearch unsets the flag when the traveller searches for something else. Then that search
  // has already gone its own way and needs no refresh from here.
  if (visit.state.awaitsDiscount) visit.change({ awaitsDiscount: false, searchResultsShouldRefresh: true });
};

/**
 * Storage can hold any text or nothing, so only the two known values pass.
 */
const isNightType = (text: string | null): text is NightType => text === 'per' || text === 'total';

const restorePriceType = async (visit: Visit) => {
  // A failed read counts as nothing stored, and the price type set at the opening stays.
  const nightType = await AsyncStorage.getItem('HotelsDayViewPriceType').catch(() => null);
  if (!isNightType(nightType)) return;
  // Read after the wait, so that a price range chosen meanwhile survives and only the night type
  // is replaced.
  const priceFilter = visit.state.appliedFilters[PRICE_BUCKETS] ?? { type: PRICE_BUCKETS, ids: [] };
  visit.store.dispatch(setFilter({ ...priceFilter, nightType }));
};

const takeUp = async (search: SearchParameters, visit: Visit) => {
  const { state } = visit;
  const { dispatch } = visit.store;
  searchFor(search, visit);
  // Not awaited, as holidays and price type needn't wait for it. Its first lines still run at
  // once, so awaitsDiscount is set in the same turn as the search.
  if (search.campaignId) createDiscount(search, visit);
  dayviewEvents.searchTakenUp(search);
  dispatch(setSearchParameters(search));
  if (Platform.OS === 'android') {
    dispatch(getHolidays({ ...requestCulture, entityId: search.entityId ?? '' }));
  }
  await restorePriceType(visit);
  if (!state.indicativePricingInHotelMonthlyCalendarExperiment) dispatch(clearPriceIndicatorResults());
};

/** What happens once, when the screen has first been drawn. Without a usable search the place input opens. */
export const openResults = (visit: Visit): void => {
  const { opening, state } = visit;
  const { search, sortType, presetFailure } = opening;
  const { dispatch } = visit.store;
  // Has to come before takeUp, whose restorePriceType may put the stored price type in place of
  // this one.
  dispatch(setFilter({ type: PRICE_BUCKETS, ids: [], nightType: 'per' }));
  if (sortType) dispatch(setFilterSortType(sortType));

  if (presetFailure) dayviewEvents.presetsUnreadable(presetFailure, state.searchParameters);
  dayviewEvents.pageLoaded(state.searchParameters);
  if (state.savedHotelsDayViewEnabled) visit.savedHotels.refresh();

  // Without a search the recent one stays stored as it is.
  if (!search) {
    dayviewEvents.searchMissing();
    askForSearch(visit);
    return;
  }
  rememberSearch(search);
  if (isUnusable(search)) {
    dayviewEvents.searchUnusable(search);
    // Takes back what rememberSearch has just stored, so that the next search doesn't start from
    // an unusable one. The order of the two matters.
    recentSearchBridge.storeRecentSearch(null);
    askForSearch(visit);
  } else if (Platform.OS === 'ios' && !hasDestination(search)) {
    dayviewEvents.searchMissing();
    // Only the place is asked for: stay and guests are known.
    searchFor(search, visit);
    askForSearch(visit);
  } else {
    // On Android a search without a destination comes here as well; canPerformQuery keeps it from
    // being sent.
    takeUp(search, visit);
  }
};

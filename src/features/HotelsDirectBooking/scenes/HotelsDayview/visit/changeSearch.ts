/*
 * Takes over an edited search for the visit, together with the filters and sorting that can go
 * with it. The stay is first moved to start from tonight if need be, then compared with the search
 * held so far, and an edit that changes nothing ends there. Sorting and filters are settled before
 * the screen's state, the store and the recent searches receive the new parameters.
 */
import { recentSearchBridge } from '@/platform/recentSearchBridge';
import { setSearchParameters } from '@/store/actions/common';
import { setFilter, setFilterSortType } from '@/store/actions/filters';
import { PRICE_BUCKETS } from '@/store/constants';
import { isUnchanged } from '@/store/keepUnchanged';
import type { SearchParameters } from '@/store/model/search';
import { nightsOr } from '@/store/selectors/stayDates';
import { DEFAULT_SORT } from '@/store/slices/filterSortType';
import type { AppThunk } from '@/store/types';
import { resetAllFilters } from '../../../components/filters/filterActions';
import { forOtherNights } from '../../../components/filters/priceRange';
import { fromTonight } from '../../../components/searchControls/readStay';
import { differ } from './searchCycle';
import type { Visit } from './visit';

export const clearAllFilters = (): AppThunk => dispatch => {
  dispatch(resetAllFilters());
  dispatch(setFilter({ type: PRICE_BUCKETS, ids: [], price_min: null, price_max: null, nightType: 'per' }));
};

const nightsOf = ({ checkin, checkout }: SearchParameters) => nightsOr(1)(checkin, checkout);

/**
 * The price range is read from the store when the thunk runs. Going from 2 nights to 4 passes the
 * factor 2 to forOtherNights; an equal number of nights leaves the filter alone.
 */
const keepPriceOfNight =
  (nightsBefore: number, nights: number): AppThunk =>
  (dispatch, getState) => {
    const prices = getState().filters[PRICE_BUCKETS];
    if (prices && nights !== nightsBefore) dispatch(setFilter(forOtherNights(prices, nights / nightsBefore)));
  };

/** Goes on with a search as it was edited, from tonight if its first night is over. */
export const changeSearch = (
  { state: { searchParameters: held, sortingVersion, awaitsDiscount }, store: { dispatch }, change }: Visit,
  edited: SearchParameters,
) => {
  const wanted = fromTonight(edited);
  const isOtherPlace = differ(held, wanted, 'entityName', 'entityId');
  // A place renamed or replaced counts, and so does another stay or party. Other fields, such as
  // searchText, can change without making it another search.
  const isOtherSearch =
    isOtherPlace || differ(held, wanted, 'checkin', 'checkout', 'rooms', 'adults', 'childrenAges');
  const searchParameters = {
    ...wanted,
    sortingVersion,
    // Hotels to put first belong to the search that named them.
    upsortHotels: isOtherSearch ? '' : wanted.upsortHotels,
    searchText: wanted.searchText || wanted.entityName,
  };
  // What the screen has changed itself comes back from the search controls.
  if (isUnchanged(held, searchParameters)) return;

  if (isOtherPlace) {
    dispatch(setFilterSortType(DEFAULT_SORT));
    dispatch(clearAllFilters());
  } else {
    dispatch(keepPriceOfNight(nightsOf(held), nightsOf(searchParameters)));
  }
  // Another search stops waiting for the campaign's discount, so that it can start at once;
  // createDiscount then finds awaitsDiscount unset and asks for no refresh.
  change({ searchParameters, awaitsDiscount: awaitsDiscount && !isOtherSearch });
  dispatch(setSearchParameters(searchParameters));
  recentSearchBridge.storeRecentSearch(searchParameters);
};

/*
 * Joins the slices into the one reducer of a store and derives the types of its state and actions
 * from the same object, so that state, actions and reducer can't drift apart. A new store gets its
 * state from `createInitialState`, which runs the reducer once over whatever the previous screen
 * handed over; from then on `rootReducer` answers each dispatched action. Two kinds of action are
 * added to `RootAction` by hand, because they don't come from an entry in `slices`: those of
 * `saveHotelsViewHistory`, imported as a type only, and `GoToSiteAction`.
 */
import type { Reducer } from 'redux';
import type { GoToSiteAction } from './actions/common';
import { type ActionOf, combineSlices, type StateOf } from './combineSlices';
import { appState } from './slices/appState';
import { autosuggest } from './slices/autosuggest';
import { booking } from './slices/booking';
import { bookingCancelInfo } from './slices/bookingCancelInfo';
import { bookingDetailV2 } from './slices/bookingDetailV2';
import { bookingEmailResult } from './slices/bookingEmailResult';
import { bookingIdResponse } from './slices/bookingIdResponse';
import { checkoutData } from './slices/checkoutData';
import { checkPricesAndAvailability } from './slices/checkPricesAndAvailability';
import { config } from './slices/config';
import { correlationId } from './slices/correlationId';
import { covidFilter } from './slices/covidFilter';
import { createDiscount } from './slices/createDiscount';
import { currentLocation } from './slices/currentLocation';
import { dayViewCheapestOfferRateId } from './slices/dayViewCheapestOfferRateId';
import { deleteHotelsViewHistory } from './slices/deleteHotelsViewHistory';
import { descriptionTranslation } from './slices/descriptionTranslation';
import { disablePrecheck } from './slices/disablePrecheck';
import { filterSortType } from './slices/filterSortType';
import { filters } from './slices/filters';
import { filtersSeeMoreStatus } from './slices/filtersSeeMoreStatus';
import { form } from './slices/form';
import { formConfigOptions } from './slices/formConfigOptions';
import { formOptions } from './slices/formOptions';
import { gatewayServedBy } from './slices/gatewayServedBy';
import { getHotelsViewHistory } from './slices/getHotelsViewHistory';
import { hasCoupon } from './slices/hasCoupon';
import { holidays } from './slices/holidays';
import { hotelMap } from './slices/hotelMap';
import { hotelMapPlus } from './slices/hotelMapPlus';
import { hotelPrices } from './slices/hotelPrices';
import { hotelReviews } from './slices/hotelReviews';
import { hotelStatic } from './slices/hotelStatic';
import { indiciativePricing } from './slices/indiciativePricing';
import { locationInfo } from './slices/locationInfo';
import { multiHotels } from './slices/multiHotels';
import { nearbyMap } from './slices/nearbyMap';
import { newReviewTranslations } from './slices/newReviewTranslations';
import { openedFromHotelsBrowsed } from './slices/openedFromHotelsBrowsed';
import { openedFromHotelsDayView } from './slices/openedFromHotelsDayView';
import { openedFromHotelsDetailForIOS } from './slices/openedFromHotelsDetailForIOS';
import { openedFromHotelsMap } from './slices/openedFromHotelsMap';
import { payment } from './slices/payment';
import { poiFilter } from './slices/poiFilter';
import { policyTranslation } from './slices/policyTranslation';
import { queryParameters } from './slices/queryParameters';
import { recommendGeneralHotels } from './slices/recommendGeneralHotels';
import { recommendGuestHotels } from './slices/recommendGuestHotels';
import { redirect } from './slices/redirect';
import { refundStatus } from './slices/refundStatus';
import { reviewsFilters } from './slices/reviewsFilters';
import { reviewTranslations } from './slices/reviewTranslations';
import { saveAndRetrieveCards } from './slices/saveAndRetrieveCards';
import type { saveHotelsViewHistory } from './slices/saveHotelsViewHistory';
import { searchId } from './slices/searchId';
import { searchParameters } from './slices/searchParameters';
import { searchResults } from './slices/searchResults';
import { searchResultsFilters } from './slices/searchResultsFilters';
import { searchStartFinishCycleId } from './slices/searchStartFinishCycleId';
import { selectedFilters } from './slices/selectedFilters';
import { selectedFiltersForDayview } from './slices/selectedFiltersForDayview';
import { selectedGalleryCategory } from './slices/selectedGalleryCategory';
import { selectedRateIndex } from './slices/selectedRateIndex';
import { selectedRoomIndex } from './slices/selectedRoomIndex';
import { selectedRoomRateIds } from './slices/selectedRoomRateIds';
import { sessionToken } from './slices/sessionToken';
import { similarHotels } from './slices/similarHotels';
import { taxiHelper } from './slices/taxiHelper';
import { userIp } from './slices/userIp';

/**
 * Each key is the name of a part of the state: selectors read it (`state.searchResults`) and
 * screens hand slices over by it. Renaming one therefore loses what is still handed over under the
 * old name, without an error, just as `dayViewPrice: 5` in the tests never reaches the state. To
 * add a slice, import it, enter it here and put its name at the same place in the list of
 * rootReducer.test.ts, which compares the order too. An entry also widens `RootState` and
 * `RootAction`. `saveHotelsViewHistory` has no entry, so its actions leave the state as it was.
 */
const slices = {
  appState,
  booking,
  bookingIdResponse,
  checkoutData,
  sessionToken,
  config,
  form,
  formOptions,
  formConfigOptions,
  queryParameters,
  searchParameters,
  redirect,
  selectedRateIndex,
  selectedRoomIndex,
  selectedRoomRateIds,
  selectedGalleryCategory,
  hotelStatic,
  multiHotels,
  hotelPrices,
  searchId,
  userIp,
  dayViewCheapestOfferRateId,
  gatewayServedBy,
  filters,
  selectedFilters,
  selectedFiltersForDayview,
  filtersSeeMoreStatus,
  searchStartFinishCycleId,
  filterSortType,
  covidFilter,
  poiFilter,
  autosuggest,
  searchResults,
  checkPricesAndAvailability,
  openedFromHotelsDayView,
  openedFromHotelsMap,
  openedFromHotelsBrowsed,
  openedFromHotelsDetailForIOS,
  hotelReviews,
  reviewsFilters,
  hotelMap,
  reviewTranslations,
  newReviewTranslations,
  currentLocation,
  indiciativePricing,
  payment,
  bookingDetailV2,
  bookingCancelInfo,
  bookingEmailResult,
  refundStatus,
  holidays,
  descriptionTranslation,
  similarHotels,
  recommendGeneralHotels,
  recommendGuestHotels,
  locationInfo,
  hasCoupon,
  taxiHelper,
  hotelMapPlus,
  searchResultsFilters,
  nearbyMap,
  saveAndRetrieveCards,
  createDiscount,
  policyTranslation,
  disablePrecheck,
  getHotelsViewHistory,
  deleteHotelsViewHistory,
  correlationId,
};

/** The whole state of one journey. Two slices hold secrets (`form`, `config`): never log or store a state. */
export interface RootState extends StateOf<typeof slices> {}

/** What a screen may hand to the store of the next one: whole slices, none of them merged. */
export type PrevState = Partial<RootState>;

/** Every action that a store may get. */
export type RootAction =
  ActionOf<typeof slices> | Parameters<typeof saveHotelsViewHistory>[1] | GoToSiteAction;

/**
 * Kept apart from `rootReducer` so that `createInitialState` can call it with a bare init action,
 * outside the narrower signature below. That first run passes through every slice: one that is
 * missing starts from its initial value, and one that was handed over still meets its own reducer.
 * For example, an `appState` of `{ navigationStartTimestamp: 1000 }` comes out with `closedAt`
 * added. A slice must therefore cope with an unknown action type, and with a handed-over value
 * that lacks some of its fields.
 */
const reduce = combineSlices(slices);

/**
 * The third type argument is the state that a store may start from: a `PrevState`, in which any
 * slice may be absent, while the result is always a whole `RootState`. The annotation also makes
 * the compiler check that the combined reducer really fits the named types, and it limits
 * dispatches to `RootAction`, so a payload under a wrong key is refused.
 */
export const rootReducer: Reducer<RootState, RootAction, PrevState> = reduce;

/** The first state of a store: the slices handed over as they are, all others with their initial values. */
export const createInitialState = (prevState: PrevState = {}): RootState =>
  reduce(prevState, { type: '@@hotels/INIT' });

/*
 * Checks the root reducer through the two ways it is used: building a first state from handed-over
 * slices, and dispatching actions to a fresh test store. Expectations are read from the state
 * itself or through a slice's own selector. Some slices stamp the time while reducing, so the
 * clock stands still at `NOW` for every test. The last test mostly concerns types: the type
 * checker judges it, and its run-time expectations only back that up.
 */
import {
  clearForm,
  clearFormField,
  overrideForm,
  saveForm,
  setGatewayServedBy,
  setSearchId,
  setUserIp,
  updateAppState,
} from './actions/common';
import { setSaveHotelsViewHistoryErrorMessage } from './actions/viewHistory';
import * as actionTypes from './actionTypes';
import { createInitialState } from './rootReducer';
import { getSearchId } from './slices/searchId';
import { getUserIp } from './slices/userIp';
import { createTestStore } from './testing';

/**
 * Months count from 0, so this is 3 June 2030 at noon, local time.
 */
const NOW = new Date(2030, 5, 3, 12);

/** Screens hand slices over by these names: a renamed one would be dropped without a word. */
const SLICES =
  'appState booking bookingIdResponse checkoutData sessionToken config form formOptions ' +
  'formConfigOptions queryParameters searchParameters redirect selectedRateIndex selectedRoomIndex ' +
  'selectedRoomRateIds selectedGalleryCategory hotelStatic multiHotels hotelPrices searchId userIp ' +
  'dayViewCheapestOfferRateId gatewayServedBy filters selectedFilters selectedFiltersForDayview ' +
  'filtersSeeMoreStatus searchStartFinishCycleId filterSortType covidFilter poiFilter autosuggest ' +
  'searchResults checkPricesAndAvailability openedFromHotelsDayView openedFromHotelsMap ' +
  'openedFromHotelsBrowsed openedFromHotelsDetailForIOS hotelReviews reviewsFilters hotelMap ' +
  'reviewTranslations newReviewTranslations currentLocation indiciativePricing payment bookingDetailV2 ' +
  'bookingCancelInfo bookingEmailResult refundStatus holidays descriptionTranslation similarHotels ' +
  'recommendGeneralHotels recommendGuestHotels locationInfo hasCoupon taxiHelper hotelMapPlus ' +
  'searchResultsFilters nearbyMap saveAndRetrieveCards createDiscount policyTranslation ' +
  'disablePrecheck getHotelsViewHistory deleteHotelsViewHistory correlationId';

// `closedAt` and `setTime` come from the clock; only a stopped one lets them be compared with
// `NOW` exactly.
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
});
afterEach(() => {
  jest.useRealTimers();
});

// Slices are not completed from their initial values: `searchResults` keeps its single field.
// `closedAt` is in the result because the reducers already run once while the state is built.
test('a handed-over slice is taken as it is, and a key that names no slice is dropped', () => {
  const handOver = {
    correlationId: 'id',
    searchResults: { entity: { entity_id: '1' } },
    appState: { navigationStartTimestamp: 1000 },
    dayViewPrice: 5,
  };
  const state = createInitialState(handOver);

  // Arrays are compared in order, so a new slice has to stand at the same place in `SLICES` as in
  // the reducer's own list.
  expect(Object.keys(state)).toEqual(SLICES.split(' '));
  expect(state.searchResults).toEqual({ entity: { entity_id: '1' } });
  expect(state.appState).toEqual({ navigationStartTimestamp: 1000, closedAt: NOW });
});

// A Set folds equal values into one. Two types with the same value would make reducers answer each
// other's actions.
test('every action type has a value of its own', () => {
  const values = Object.values(actionTypes);
  expect(new Set(values).size).toBe(values.length);
});

test('a reply without the value that it should bring leaves a working store', () => {
  const { dispatch, getState } = createTestStore();
  const given = () => [getSearchId(getState()), getUserIp(getState())];
  expect(given()).toEqual(['', '']);

  dispatch(setSearchId('S1'));
  dispatch(setUserIp('10.0.0.1'));
  expect(given()).toEqual(['S1', '10.0.0.1']);

  dispatch(setSearchId(undefined));
  dispatch(setUserIp(undefined));
  dispatch(setGatewayServedBy(undefined));
  expect(given()).toEqual(['', '']);
  // The time is set even though no host came with the reply.
  expect(getState().gatewayServedBy).toEqual({ host: null, setTime: NOW.getTime() });
});

test('the time of leaving the app is filled in by the next action', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(updateAppState({ closedAt: null }));
  expect(getState().appState.closedAt).toBeNull();
  dispatch(setSearchId('S1'));
  expect(getState().appState.closedAt).toEqual(NOW);
});

// `clearFormField` empties one field and keeps its neighbours, `clearForm` leaves an empty record
// under the form's name, and `overrideForm` drops each form it isn't given, here `contact`.
test('forms are replaced one by one, or all at once', () => {
  const { dispatch, getState } = createTestStore();
  const forms = { contact: { email: 'a@b.c' }, payment: { cvv: '123', name: 'A B' } };
  dispatch(saveForm('contact', forms.contact));
  dispatch(saveForm('payment', forms.payment));
  expect(getState().form).toEqual(forms);

  dispatch(clearFormField('payment', 'cvv', getState().form));
  expect(getState().form).toEqual({ contact: forms.contact, payment: { cvv: '', name: 'A B' } });

  dispatch(clearForm('payment'));
  expect(getState().form).toEqual({ contact: forms.contact, payment: {} });

  dispatch(overrideForm({ payment: forms.payment }));
  expect(getState().form).toEqual({ payment: forms.payment });
});

test('saving a viewed hotel changes nothing on show', () => {
  const { dispatch, getState } = createTestStore();
  const before = getState();
  dispatch(setSaveHotelsViewHistoryErrorMessage('failed'));
  expect(getState()).toEqual(before);
});

test('a wrong path, payload or hand-over does not compile', () => {
  const { dispatch, getState } = createTestStore();
  // @ts-expect-error: no such field
  expect(getState().hotelPrices.price).toBeUndefined();
  // @ts-expect-error: may not be a text yet
  const header: string = getState().searchId;
  // Before a search the slice is an empty object, which `getSearchId` turns into an empty text.
  expect(header).toEqual({});
  // @ts-expect-error: the payload's key is `searchId`
  dispatch({ type: actionTypes.SEARCH_ID_SET, id: 'S1' });
});

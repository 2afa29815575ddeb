/*
 * Checks, through a whole store, the points in which slices with similar loading logic differ:
 * what a failure drops, whether a recovery forgets the message, and what a clear puts back. Going
 * through the store also shows when one action reaches several slices. Two further tests cover
 * replies equal to the data held, which must keep their references, and the order in which review
 * filters are written out.
 */
import {
  clearBookingDetailV2Error,
  clearRefundStatusError,
  setBookingDetailV2Error,
  setRefundStatus,
  setRefundStatusError,
} from '../actions/bookingDetails';
import { clearHolidayResults, setHolidayError, setHolidayFinishLoading } from '../actions/calendar';
import { setMultiHotels } from '../actions/hotel';
import {
  clearPaymentError,
  setCardCreateData,
  setPaymentError,
  setRetrieveCardData,
} from '../actions/payment';
import {
  clearCheckHotelPricesError,
  clearCheckRatePriceError,
  clearCheckRatePriceReadyFlag,
  setCheckHotelPricesError,
  setCheckPrecheckRatePrices,
} from '../actions/priceChecks';
import {
  setRecommendGeneralHotels,
  setRecommendGeneralHotelsError,
  setSimilarHotels,
  setSimilarHotelsError,
} from '../actions/recommendations';
import {
  cleanHotelPolicyTranslation,
  clearDescriptionTranslation,
  setDescriptionTranslationError,
  setDescriptionTranslationFinishedLoading,
  setHotelPolicyTranslation,
  setHotelPolicyTranslationError,
  setNewReviewTranslationsLoading,
  setReviewsFilters,
  setReviewTranslations,
} from '../actions/reviews';
import { clearHotelsViewHistoryError, setHotelsViewHistoryErrorMessage } from '../actions/viewHistory';
import type { RootAction, RootState } from '../rootReducer';
import { createTestStore } from '../testing';

/**
 * Copied by spreading where a test needs an equal but separate object.
 */
const hotel = { hotelId: '1', name: 'Sea View' };
const rate = { preCheckDisabled: false };
/**
 * The token is the only difference between two such replies, so it shows which of them is held.
 */
const cards = (token: string) => ({ data: { cardDetailsList: [{ token, cardDetails: {} }] } });

/**
 * Expectations are keyed by slice name in the root state; a case names only the slices it is
 * about.
 */
type Case = [what: string, actions: RootAction[], expected: { [Key in keyof RootState]?: object }];

// Recovery has two forms: refund status and payment set the message to null, while booking
// details, view history and price checks keep it. Where a clear is tested, earlier actions first
// move a field off its starting value: `finishedLoading` is set to true for holidays, which start
// with false, and to false for the description's translation, which starts with true. For the
// cards the order of the actions is the point: "new" and then "stored" leaves "stored".
test.each<Case>([
  [
    'similar hotels are dropped by a failure',
    [setSimilarHotels([hotel]), setSimilarHotelsError('failed')],
    { similarHotels: { data: [], error: true, errorMessage: 'failed' } },
  ],
  [
    'so are recommended ones',
    [
      setRecommendGeneralHotels({ generalHotels: { generalType: 'popular' } }),
      setRecommendGeneralHotelsError('failed'),
    ],
    { recommendGeneralHotels: { generalHotels: {}, error: true } },
  ],
  [
    'a reply without recommendations brings none',
    [setRecommendGeneralHotels({ guestHotels: { position: 3 } })],
    { recommendGeneralHotels: { generalHotels: {} }, recommendGuestHotels: { guestHotels: {} } },
  ],
  [
    'a refund is dropped by a failure, and its message by the recovery',
    [setRefundStatus({ refundSteps: [] }), setRefundStatusError('failed'), clearRefundStatusError()],
    { refundStatus: { results: {}, error: false, errorMessage: null } },
  ],
  [
    'booking details keep the message of an error that is over',
    [setBookingDetailV2Error('500'), clearBookingDetailV2Error()],
    { bookingDetailV2: { error: false, errorMessage: '500' } },
  ],
  [
    'so does the view history, with its results',
    [setHotelsViewHistoryErrorMessage('failed'), clearHotelsViewHistoryError()],
    { getHotelsViewHistory: { error: false, errorMessage: 'failed', results: { isOpen: true } } },
  ],
  [
    'holidays start all over',
    [setHolidayError('failed'), setHolidayFinishLoading(true), clearHolidayResults()],
    { holidays: { error: false, errorMessage: '', finishedLoading: false } },
  ],
  [
    'so does the description’s translation',
    [
      setDescriptionTranslationError('failed'),
      setDescriptionTranslationFinishedLoading(false),
      clearDescriptionTranslation(),
    ],
    { descriptionTranslation: { error: false, errorMessage: '', finishedLoading: true } },
  ],
  [
    'a policy’s translation goes, its error stays',
    [
      setHotelPolicyTranslation({ translated: true, key: 'Breakfast', values: [] }),
      setHotelPolicyTranslationError('failed'),
      cleanHotelPolicyTranslation(),
    ],
    {
      policyTranslation: { results: { translated: false, key: '', values: [{ content: '' }] }, error: true },
    },
  ],
  [
    'a review’s translation reaches both screens, its loading marker one',
    [
      setReviewTranslations({ reviewId: '7' }),
      setNewReviewTranslationsLoading({ partnerReviewId: 'p7', isLoading: true }),
    ],
    {
      reviewTranslations: { results: { reviewId: '7' } },
      newReviewTranslations: { results: { reviewId: '7' }, translationsLoading: { isLoading: true } },
    },
  ],
  [
    'price checks share one error',
    [setCheckHotelPricesError('failed'), clearCheckRatePriceError()],
    { checkPricesAndAvailability: { error: false, errorMessage: 'failed' } },
  ],
  [
    'a pre-check answers for the rate, and is kept when it has been looked at',
    [setCheckPrecheckRatePrices(rate), clearCheckHotelPricesError(), clearCheckRatePriceReadyFlag()],
    { checkPricesAndAvailability: { precheckPrices: rate, ratePricesReady: false } },
  ],
  [
    'whichever card operation ends last tells the cards',
    [setCardCreateData(cards('new')), setRetrieveCardData(cards('stored'))],
    { saveAndRetrieveCards: { cardsInfo: cards('stored') } },
  ],
  [
    'a payment forgets its error',
    [setPaymentError('failed'), clearPaymentError()],
    { payment: { error: false, errorMessage: null } },
  ],
])('%s', (_, actions, expected) => {
  // Every case gets its own store, so nothing carries over from the case before.
  const { dispatch, getState } = createTestStore();
  for (const action of actions) dispatch(action);
  // Fields that are not named may hold anything, but arrays must match in length: `data: []`
  // passes only when the hotels are really gone.
  expect(getState()).toMatchObject(expected);
});

test('an equal reply brings nothing new to draw', () => {
  const { dispatch, getState } = createTestStore();
  // Builds new objects on every call, so a second call sends replies that are equal to the first
  // without sharing references.
  const load = () => {
    dispatch(setSimilarHotels([{ ...hotel }]));
    dispatch(setRecommendGeneralHotels({ generalHotels: { generalType: 'popular' } }));
    // The second time, merging again gives hotel "1" with status "COMPLETED". The merge makes new
    // objects, so the reference survives only because the reducer compares the outcome with the
    // result it holds.
    dispatch(
      setMultiHotels({
        hotels: [{ ...hotel }],
        nightsForPrice: '',
        meta: { status: 'COMPLETED', searchId: '', offers: 1, requestId: '' },
      }),
    );
    const { similarHotels, recommendGeneralHotels, multiHotels } = getState();
    // The order matters: the check below pairs the two loads by index.
    return [similarHotels.data, recommendGeneralHotels.generalHotels, multiHotels.result];
  };
  const first = load();
  load().forEach((held, index) => {
    // `toBe` compares references. `toEqual` would also pass for a new copy, which would make
    // whatever depends on the reference update for nothing.
    expect(held).toBe(first[index]);
  });
});

test('review filters go out in a fixed order, whichever was chosen', () => {
  const { dispatch, getState } = createTestStore();
  // Chooses the middle one of the three filters compared, so the test shows that a choice does not
  // move it to the front or the end.
  dispatch(setReviewsFilters({ type: 'filter_locale', ids: ['en'] }));
  // Compares text because `toEqual` ignores the order of keys. The order within each filter counts
  // too: the locale filter has `ids` before `type`, its neighbours the other way round. `slice(1,
  // 4)` takes the second to fourth values of the slice.
  expect(JSON.stringify(Object.values(getState().reviewsFilters).slice(1, 4))).toBe(
    '[{"type":"guest_type","ids":[]},{"ids":["en"],"type":"filter_locale"},{"type":"image","ids":[]}]',
  );
});

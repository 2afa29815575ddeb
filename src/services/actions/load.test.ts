/*
 * Checks the promises of `load` through real actions: a newer request overtakes an older one,
 * stores are independent, and a cancelled request changes no results. The fake back end hands out
 * open requests in the order of the calls, and each test settles them when it likes. In between,
 * it compares the store's state with what it was before.
 */
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { Prices } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { culture } from '@/testing/samples';
import type { HotelsClient } from '../createHotelsClient';
import { RequestCanceller } from '../RequestCanceller';
import { createStoreWithClient, waiting } from '../testing';
import { getAutoSuggestion } from './autosuggest';
import { getPrices } from './prices';
import { getHotelPolicyTranslation, getNewReviewTranslations } from './translations';

/**
 * A request that stays open until the test calls `answer` or `fail`.
 */
type Request = ReturnType<typeof waiting>;

/** A store whose back end takes these requests, and answers each when the test says so. */
const storeWaitingFor = (method: keyof HotelsClient, ...requests: Request[]) =>
  createStoreWithClient({}, { [method]: () => requests.shift()?.call() });

const suggestion: AutoSuggestSuggestion = {
  entityId: '1',
  entityName: 'Lisbon',
  class: 'City',
  suggestItem: '',
};
const prices: Prices = { searchId: 's1' };
const notice = { translated: true, key: 'Notice', values: [{ content: 'Quiet after ten' }] };

// The columns are the title, the client's method, the action, the newer request's reply, the part
// of the state to read, and what that part holds in the end.
describe.each<
  [string, keyof HotelsClient, AppThunk<Promise<void>>, unknown, (state: RootState) => object, object]
>([
  [
    'prices',
    'getPrices',
    getPrices({ ...culture, hotelId: '1' }),
    prices,
    state => state.hotelPrices,
    { error: false, finishedLoading: true, prices },
  ],
  [
    'suggestions',
    'getAutoSuggestion',
    getAutoSuggestion({ ...culture, searchText: 'Lis' }, 'HotelsDayView'),
    [suggestion],
    state => state.autosuggest.autosuggestionSearch,
    { error: false, finishedLoading: true, searchText: 'Lis', data: [suggestion], foundFor: 'Lis' },
  ],
  [
    'translations of the hotel’s notices',
    'getHotelPolicyTranslation',
    getHotelPolicyTranslation({ ...culture, originalLocale: 'pt-PT', hotelId: '1', policyType: 'Notice' }),
    notice,
    state => state.policyTranslation,
    { error: false, errorMessage: '', finishedLoading: true, results: notice },
  ],
])('of two requests for %s', (_, method, action, newData, read, expected) => {
  // The older request is settled first, once each way. Its empty list differs from the data
  // expected of the newer one, so it would be noticed in the store.
  test.each<['reply' | 'failure', (older: Request) => void]>([
    ['reply', older => older.answer([])],
    ['failure', older => older.fail(new Error('Lost'))],
  ])("only the newer one counts, before and after the older one's %s", async (_outcome, settle) => {
    const [older, newer] = [waiting(), waiting()];
    const store = storeWaitingFor(method, older, newer);
    // The same action is dispatched twice: what makes a request the newest is the order of
    // dispatching, not its content. The first dispatch takes `older`, the second `newer`.
    const dispatched = [store.dispatch(action), store.dispatch(action)];
    const loading = read(store.getState());
    settle(older);
    await dispatched[0];
    // `toBe` compares identity, so even a step that writes equal values into a new object would
    // fail here. The mark of loading must stay as well, since the newer request is still open.
    expect(read(store.getState())).toBe(loading);

    newer.answer(newData);
    await dispatched[1];
    expect(read(store.getState())).toEqual(expected);
  });

  test('two stores do not disturb each other', async () => {
    const request = waiting();
    const store = storeWaitingFor(method, request);
    const loading = store.dispatch(action);
    // This request is never answered. If the newest request were kept for all stores together, it
    // would overtake the one above, whose reply would then be dropped.
    storeWaitingFor(method, waiting()).dispatch(action);
    request.answer(newData);
    await loading;
    expect(read(store.getState())).toEqual(expected);
  });
});

describe('a cancelled translation', () => {
  const translate = (canceller: RequestCanceller) =>
    getNewReviewTranslations(
      { ...culture, partnerReviewId: '5', partner: 'p', targetLocale: 'en-GB', sourceLocale: 'fr-FR' },
      canceller,
    );

  // Cancelling does not settle the fake request, so its reply or failure still arrives, after the
  // cancellation.
  test.each<[string, (request: Request) => void]>([
    ['reply', request => request.answer({ reviewId: '5' })],
    ['failure', request => request.fail(new Error('Lost'))],
  ])('changes nothing by its %s, but no longer counts as loading', async (_, settle) => {
    const request = waiting();
    const store = storeWaitingFor('getNewReviewTranslations', request);
    const before = store.getState().newReviewTranslations.results;
    const canceller = new RequestCanceller();
    const dispatched = store.dispatch(translate(canceller));
    const mark = () => store.getState().newReviewTranslations.translationsLoading;
    expect(mark()).toEqual({ partnerReviewId: '5', isLoading: true });

    canceller.cancel();
    settle(request);
    await dispatched;
    // The mark is taken down by the `end` steps, which run even for a cancelled request; otherwise
    // the review would seem to load for good.
    expect(mark()).toEqual({ partnerReviewId: '5', isLoading: false });
    expect(store.getState().newReviewTranslations.results).toBe(before);
  });

  test('is never asked for when cancelled beforehand', async () => {
    const ask = jest.fn();
    const store = createStoreWithClient({}, { getNewReviewTranslations: ask });
    const before = store.getState();
    const canceller = new RequestCanceller();
    canceller.cancel();
    await store.dispatch(translate(canceller));
    expect(ask).not.toHaveBeenCalled();
    // The very same state object shows that not even the `start` steps were dispatched.
    expect(store.getState()).toBe(before);
  });
});

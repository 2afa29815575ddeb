import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { Prices } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import type { HotelsClient } from '../hotelsClient';
import { RequestCanceller } from '../RequestCanceller';
import { createStoreWithClient } from '../testing';
import { getAutoSuggestion } from './autosuggest';
import { getPrices } from './prices';
import { getNewReviewTranslations } from './translations';

const culture = { market: 'UK', locale: 'en-GB', currency: 'GBP' };

interface Pending {
  answer: (data: unknown) => void;
  fail: () => void;
}

/** A store whose back end answers when the test says so, in whatever order. */
const storeWaiting = (method: keyof HotelsClient) => {
  const requests: Pending[] = [];
  const ask = () =>
    new Promise((resolve, reject) => {
      requests.push({
        answer: data => resolve({ data, headers: {}, status: 200 }),
        fail: () => reject(new Error('Lost')),
      });
    });
  return { store: createStoreWithClient({}, { [method]: ask }), requests };
};

const suggestion: AutoSuggestSuggestion = {
  entityId: '1',
  entityName: 'Lisbon',
  class: 'City',
  suggestItem: '',
};
const prices: Prices = { searchId: 's1' };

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
    { error: false, finishedLoading: true, searchText: 'Lis', data: [suggestion] },
  ],
])('of two requests for %s', (_, method, action, newData, read, expected) => {
  test.each<['reply' | 'failure', (older: Pending) => void]>([
    ['reply', older => older.answer([])],
    ['failure', older => older.fail()],
  ])("only the newer one counts, before and after the older one's %s", async (_outcome, settle) => {
    const { store, requests } = storeWaiting(method);
    const dispatched = [store.dispatch(action), store.dispatch(action)];
    const [older, newer] = requests;
    const waiting = read(store.getState());
    settle(older!);
    await dispatched[0];
    expect(read(store.getState())).toBe(waiting);

    newer!.answer(newData);
    await dispatched[1];
    expect(read(store.getState())).toEqual(expected);
  });

  test('two stores do not disturb each other', async () => {
    const one = storeWaiting(method);
    const other = storeWaiting(method);
    const dispatched = [one.store.dispatch(action), other.store.dispatch(action)];
    one.requests[0]!.answer(newData);
    await dispatched[0];
    expect(read(one.store.getState())).toEqual(expected);
  });
});

describe('a cancelled translation', () => {
  const translate = (canceller: RequestCanceller) =>
    getNewReviewTranslations(
      { ...culture, partnerReviewId: '5', partner: 'p', targetLocale: 'en-GB', sourceLocale: 'fr-FR' },
      canceller,
    );

  test.each<[string, (request: Pending) => void]>([
    ['reply', request => request.answer({ reviewId: '5' })],
    ['failure', request => request.fail()],
  ])('changes nothing by its %s, but no longer counts as loading', async (_, settle) => {
    const { store, requests } = storeWaiting('getNewReviewTranslations');
    const before = store.getState().newReviewTranslations.results;
    const canceller = new RequestCanceller();
    const dispatched = store.dispatch(translate(canceller));
    const mark = () => store.getState().newReviewTranslations.translationsLoading;
    expect(mark()).toEqual({ partnerReviewId: '5', isLoading: true });

    canceller.cancel();
    settle(requests[0]!);
    await dispatched;
    expect(mark()).toEqual({ partnerReviewId: '5', isLoading: false });
    expect(store.getState().newReviewTranslations.results).toBe(before);
  });

  test('is never asked for when cancelled beforehand', async () => {
    const { store, requests } = storeWaiting('getNewReviewTranslations');
    const before = store.getState();
    const canceller = new RequestCanceller();
    canceller.cancel();
    await store.dispatch(translate(canceller));
    expect(requests).toEqual([]);
    expect(store.getState()).toBe(before);
  });
});

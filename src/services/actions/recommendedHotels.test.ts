/*
 * Runs the same tests over the loaders of guest and general hotels, which differ here in the slice
 * they fill and the part of the reply they take. A table of replies and failures covers how a load
 * ends; a second test lets a new search begin while a load is still waiting.
 */
import type { AppThunk } from '@/store/types';
import { culture } from '@/testing/samples';
import type { RecommendHotelsRequest } from '../endpoints/search';
import { RequestCanceller } from '../RequestCanceller';
import { answering, createStoreWithClient, failing, waiting } from '../testing';
import { getGeneralHotels, getGuestHotels } from './recommendedHotels';
import { getSearchResultsFirstPage } from './searchResults';

const request = { ...culture, entityId: '7', searchId: 's1' };
/**
 * The positions differ so that a loader that took the other kind's part would be noticed.
 */
const data = { guestHotels: { position: 3 }, generalHotels: { position: 8 } };

type Load = (request: RecommendHotelsRequest) => AppThunk<Promise<void>>;

describe.each<[Load, 'recommendGuestHotels' | 'recommendGeneralHotels', 'guestHotels' | 'generalHotels']>([
  [getGuestHotels, 'recommendGuestHotels', 'guestHotels'],
  [getGeneralHotels, 'recommendGeneralHotels', 'generalHotels'],
])('%p', (getHotels, slice, kind) => {
  test.each([
    ['a reply', answering(data), { error: false, errorMessage: null, [kind]: data[kind] }],
    ['a reply without this kind', answering({}), { error: false, errorMessage: null, [kind]: {} }],
    ['a failure', failing('Missing entityId'), { error: true, errorMessage: 'Missing entityId', [kind]: {} }],
    [
      'a failure without a message',
      failing(),
      { error: true, errorMessage: 'RecommendGuestHotels endpoint error', [kind]: {} },
    ],
  ])('%s ends the loading', async (_, getRecommendHotels, expected) => {
    const gatewayServedBy = { host: 'gateway-1', setTime: 1 };
    // Begins with an old failure and an old hotel: a reply has to clear the error, and after an
    // empty reply or a failure nothing of position 1 may remain.
    const store = createStoreWithClient(
      {
        [slice]: { error: true, [kind]: { position: 1 } },
        config: { hotelsPoiFilterEnabled: true },
        gatewayServedBy,
      },
      { getRecommendHotels },
    );
    await store.dispatch(getHotels(request));
    expect(store.getState()[slice]).toEqual({ ...expected, finishedLoading: true });
    expect(getRecommendHotels).toHaveBeenCalledWith(request, gatewayServedBy, true, true);
  });

  test('what arrives after a new search has begun is dropped', async () => {
    const { call, answer } = waiting();
    // The search itself is never answered: its start alone must be enough to outdate the load.
    const store = createStoreWithClient({}, { getRecommendHotels: call, getSearchResults: waiting().call });
    const loading = store.dispatch(getHotels(request));
    store.dispatch(getSearchResultsFirstPage(request, 'cycle', new RequestCanceller(), 'correlation'));
    answer(data);
    await loading;
    expect(store.getState()[slice]).toMatchObject({ finishedLoading: false });
    // Compared in full, unlike with `toMatchObject`, which would accept leftover data where `{}`
    // is expected.
    expect(store.getState()[slice]).toHaveProperty(kind, {});
  });
});

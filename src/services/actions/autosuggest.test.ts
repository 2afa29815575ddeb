import { listenForMiniEvents } from '@/analytics/testing';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { culture } from '@/testing/samples';
import { createStoreWithClient, failing } from '../testing';
import { getAutoSuggestion } from './autosuggest';

const request = { ...culture, searchText: '50%' };
const held = [{ entityId: '1', entityName: 'Lisbon', class: 'City', suggestItem: '' }];

const slowAnswer = async () => {
  jest.setSystemTime(Date.now() + 120);
  return { data: [], headers: {}, status: 203 };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['reply', slowAnswer, { error: false, data: [], foundFor: '50%' }, { status: 203 }, 120],
  ['failure', failing(), { error: true, data: held, foundFor: 'Lis' }, { status: 500 }, -1],
  [
    'reply that is no list',
    async () => ({ data: {}, headers: {}, status: 200 }),
    { error: true, data: held, foundFor: 'Lis' },
    { status: 500 },
    -1,
  ],
])('a %s is stored and reported', async (_, getAutoSuggestionOfClient, stored, reported, duration) => {
  const monitor = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicEvents');
  const miniEvents = listenForMiniEvents();
  const autosuggestionSearch = {
    error: true,
    finishedLoading: true,
    searchText: '',
    data: held,
    foundFor: 'Lis',
  };
  const store = createStoreWithClient(
    { autosuggest: { autosuggestionSearch } },
    { getAutoSuggestion: getAutoSuggestionOfClient },
  );
  await store.dispatch(getAutoSuggestion(request, 'HotelMapplus'));

  expect(store.getState().autosuggest.autosuggestionSearch).toEqual({
    ...stored,
    finishedLoading: true,
    searchText: '50%',
  });
  expect(miniEvents()).toEqual([
    [
      'experiment_choke_point.ExperimentChokePoint',
      expect.objectContaining({ name: 'hotel_auto_suggestion_experiment' }),
    ],
  ]);
  expect(monitor.mock.calls.map(call => call.slice(2))).toEqual([
    [
      'HotelMapplus',
      'AutoSuggest',
      'Api_Called',
      'Auto_Suggest_Search',
      duration,
      { locale: 'en-GB', ...reported },
    ],
  ]);
});

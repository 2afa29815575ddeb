/*
 * Runs the suggestion thunk in a test store with a stubbed client. The first table follows a
 * single request and checks the stored places, the experiment event and the monitoring event. The
 * second lets several requests overlap and answers them in a chosen order, to see whose places are
 * on show after each answer.
 */
import { listenForMiniEvents } from '@/analytics/testing';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { culture } from '@/testing/samples';
import { createStoreWithClient, failing, waiting } from '../testing';
import { getAutoSuggestion } from './autosuggest';

const request = { ...culture, searchText: '50%' };
const held = [{ entityId: '1', entityName: 'Lisbon', class: 'City', suggestItem: '' }];

/**
 * Moves the fake clock while the request is under way, so the measured duration is exactly 120 ms.
 */
const slowAnswer = async () => {
  jest.setSystemTime(Date.now() + 120);
  return { data: [], headers: {}, status: 203 };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// A request that fails leaves the held places and their `foundFor` alone. The reply that is no
// list arrives with status 200 but is reported as 500, and without a measured duration the host
// gets -1.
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
  // The experiment is logged before the client is called, so the rows that fail expect it too.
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

// `foundFor` names the text whose places are on show after each answer. In the second row "Li" is
// answered first and stays when "L" follows, because "L" shares fewer letters with "Lis". In the
// last row the empty answer for "L?" is passed over, but the one for "L?s" is stored, being the
// newest.
test.each<[why: string, typed: string[], answered: string[], foundFor: string[]]>([
  ['each answer is nearer to the text', ['L', 'Li', 'Lis'], ['L', 'Li', 'Lis'], ['L', 'Li', 'Lis']],
  ['an older answer replaces no newer one', ['L', 'Li', 'Lis'], ['Li', 'L', 'Lis'], ['Li', 'Li', 'Lis']],
  ['nor does it once all is answered', ['L', 'Li'], ['Li', 'L'], ['Li', 'Li']],
  ['one for another text counts for nothing', ['L', 'Po'], ['L', 'Po'], ['', 'Po']],
  ['nor do popular places', ['', 'P'], ['', 'P'], ['', 'P']],
  ['what found nothing takes nothing away', ['L', 'L?', 'L?s'], ['L', 'L?', 'L?s'], ['L', 'L', 'L?s']],
])('of answers that overtake each other, %s', async (_, typed, answered, foundFor) => {
  // Each text has a reply of its own that stays open until the test answers it.
  const replies = new Map(typed.map(text => [text, waiting()]));
  const store = createStoreWithClient(
    {},
    { getAutoSuggestion: ({ searchText }: typeof request) => replies.get(searchText)?.call() },
  );
  const dispatched = typed.map(searchText =>
    store.dispatch(getAutoSuggestion({ ...request, searchText }, 'HotelsDayView')),
  );
  const seen: string[] = [];
  for (const text of answered) {
    replies.get(text)?.answer(text.includes('?') ? [] : [{ entityId: text, entityName: text }]);
    await dispatched[typed.indexOf(text)];
    const { finishedLoading, foundFor: nearest } = store.getState().autosuggest.autosuggestionSearch;
    // Loading ends with the answer to the text typed last, and an older answer that comes later
    // doesn't start it again.
    expect(finishedLoading).toBe(answered.indexOf(text) >= answered.indexOf(typed.at(-1) ?? ''));
    seen.push(nearest);
  }
  expect(seen).toEqual(foundFor);
});

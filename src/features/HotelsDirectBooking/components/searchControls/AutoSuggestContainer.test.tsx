/*
 * Draws the container over a store whose client gives prepared answers, and checks what is handed
 * on, shown and reported. The typed text doesn't come from a field: type dispatches the search to
 * the store, and the panel follows from there. Tests call open first, then type and press, and
 * change the answer in between to make a search hang, fail or find nothing.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { listenForMiniEvents } from '@/analytics/testing';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { getAutoSuggestion } from '@/services/actions/autosuggest';
import { answering, createStoreWithClient } from '@/services/testing';
import type { SearchParameters } from '@/store/model/search';
import { wait } from '@/testing/wait';
import { AutoSuggestContainer } from './AutoSuggestContainer';
import { CloseRequestObserverImpl } from './CloseRequestObserverImpl';
import { RecentSearchesProvider } from './RecentSearchesProvider';

/**
 * The braces mark the part that matches the typed text; on the screen the suggestion reads
 * "Lisbon, Portugal".
 */
const lisbon = {
  entityId: '1',
  entityName: 'Lisbon',
  class: 'City',
  suggestItem: '{strong}Lis{/strong}bon, Portugal',
  pois: [{ entityId: '7', entityName: 'Torre de Belém' }],
};
const stay = { checkin: '2130-07-01', checkout: '2130-07-04', adults: 2, childrenAges: '5' };
const recentSearches = new RecentSearchesProvider();

// Recent searches outlive a drawing in the storage, so a choice made in one test would otherwise
// be offered in the next.
beforeEach(() => AsyncStorage.clear());

/**
 * Passing undefined as the answer takes the default one, which lets a test change the search
 * alone.
 */
const open = async (answer = answering([lisbon]), searchParameters: SearchParameters = stay) => {
  const events = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockReturnValue();
  const store = createStoreWithClient(
    { config: { hotelsAutoSuggestionPOIDisplayEnable: true } },
    { getAutoSuggestion: answer },
  );
  const closeRequestObserver = new CloseRequestObserverImpl();
  const onSuggestionSelected = jest.fn();
  const dismiss = jest.fn();
  render(
    <Provider store={store}>
      <AutoSuggestContainer
        analyticsScreen="DayView"
        closeRequestObserver={closeRequestObserver}
        dismiss={dismiss}
        onSuggestionSelected={onSuggestionSelected}
        screenName="HotelsDayView"
        searchParameters={searchParameters}
        visible
      />
    </Provider>,
  );
  // Lets the work begun by the first drawing, such as promises that are already settled, finish
  // before the test goes on.
  await act(async () => {});
  return {
    onSuggestionSelected,
    dismiss,
    closeRequestObserver,
    // Only the common beginning is cut, so "Hotels_DayView_AutosuggestModal_Cancel_Tapped" is
    // compared as "Cancel_Tapped".
    eventNames: () => events.mock.calls.map(([name]) => name.replace('Hotels_DayView_AutosuggestModal_', '')),
    type: (searchText: string) =>
      act(async () => {
        // The dispatch isn't awaited, so that a search that never answers doesn't hang the test.
        store.dispatch(
          getAutoSuggestion({ searchText, market: 'UK', locale: 'en-GB', currency: 'GBP' }, 'HotelsDayView'),
        );
      }),
  };
};

const press = (text: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(text));
  });

test('a suggestion is handed on with the stay of the search, and offered again', async () => {
  const miniEvents = listenForMiniEvents();
  const { type, onSuggestionSelected, eventNames } = await open();
  await type('Lis');
  await press('Lisbon, Portugal');
  // The stay comes from the search parameters, not from the suggestion: the last four values are
  // those of the constant above.
  expect(onSuggestionSelected.mock.calls).toEqual([
    ['1', null, null, 'Lisbon', undefined, '2130-07-01', '2130-07-04', 2, '5'],
  ]);
  expect(eventNames()).toEqual(['Autosuggest_Applied']);
  const told = JSON.stringify(miniEvents());
  expect(told).toContain('"poiIdOne":"7"');
  expect(told).toContain('"position":1,"selectedResultType":"AUTO_SUGGEST"');
  expect(told).toContain('"isSearchWithChildren":true,"entityType":"CITY"');

  // With the text emptied, the choice just made comes back as a recent search with its dates.
  await type('');
  expect(screen.getByText('Recent searches')).toBeOnTheScreen();
  expect(screen.getByText('1 – 4 Jul 2130')).toBeOnTheScreen();
  expect(screen.getByText('3')).toBeOnTheScreen();
});

test('while a text is typed on, what was found for its beginning can still be chosen', async () => {
  const miniEvents = listenForMiniEvents();
  const answer = answering([lisbon]);
  const { type, onSuggestionSelected } = await open(answer);
  await type('Lis');
  // A promise that never settles keeps the second search under way, so the heading of the loading
  // state and the old list are seen together.
  answer.mockReturnValue(new Promise(() => {}));
  await type('Lisb');
  screen.getByRole('header', { name: 'Looking for places' });
  await press('Lisbon, Portugal');
  expect(onSuggestionSelected).toHaveBeenCalledTimes(1);
  // The report names "Lis", for which the list was found, and not "Lisb", which was typed last.
  expect(JSON.stringify(miniEvents())).toContain('"resultSelected":{"query":"Lis",');

  // "Li" doesn't continue "Lis", so the earlier finds no longer fit and must go.
  await type('Li');
  expect(screen.queryByText('Lisbon, Portugal')).toBeNull();
});

test.each([
  ['can’t be read', () => jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error())],
  ['is full', () => jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error())],
])('two quick presses hand one choice on, also when the storage %s', async (_why, breakStorage) => {
  breakStorage();
  const { type, onSuggestionSelected } = await open();
  await type('Lis');
  // Not awaited on purpose: the second press has to come before the first choice is through with
  // the storage.
  fireEvent.press(screen.getByText('Torre de Belém'));
  await press('Lisbon, Portugal');
  // The first press wins. A place inside a city is handed on with four values, without the stay.
  expect(onSuggestionSelected.mock.calls).toEqual([['7', null, null, 'Torre de Belém']]);
});

test('a storage that never answers doesn’t keep the choice', async () => {
  const { type, onSuggestionSelected, closeRequestObserver, dismiss } = await open();
  await type('Lis');
  // The clock is faked only after the typing, which runs on real time; from here on the waiting
  // for the storage can be skipped.
  jest.useFakeTimers();
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValue(new Promise(() => {}));
  await press('Lisbon, Portugal');
  // The close request arrives while the choice still waits. The choice must win: it is handed on
  // once, and nothing is dismissed.
  closeRequestObserver.notifyAll();
  await wait(2000);
  // Real time returns before the checks, so a failing one doesn't leave the fake clock to later
  // tests.
  jest.useRealTimers();
  expect(onSuggestionSelected).toHaveBeenCalledTimes(1);
  expect(dismiss).not.toHaveBeenCalled();
});

test('two recent searches show until all are asked for', async () => {
  // Saved one after the other, since the order counts: Faro is the oldest of the three and so the
  // one that is hidden.
  for (const entityName of ['Faro', 'Porto', 'Lisbon']) {
    await recentSearches.saveNewRecentSearch({ newSuggestion: { entityId: entityName, entityName } });
  }
  await open();
  expect(screen.queryByText('Faro')).toBeNull();
  await press('View more');
  expect(screen.getByText('Faro')).toBeOnTheScreen();
  expect(screen.getByText('View less')).toBeOnTheScreen();
});

test('a field emptied before its text was searched for offers the starting points', async () => {
  // The search already carries a text, but nothing was typed, so the store has no search for it
  // yet.
  const { type } = await open(undefined, { ...stay, entityId: '1', searchText: 'Lisbon' });
  await type('');
  expect(screen.getByText('Popular destinations')).toBeOnTheScreen();
});

test('a text that finds nothing brings the popular places back', async () => {
  const answer = answering([lisbon]);
  const { type } = await open(answer);
  await type('');
  // Only the next request finds nothing. The popular places must be loaded before it, by the empty
  // text above.
  answer.mockResolvedValueOnce({ data: [], headers: {}, status: 200 });
  await type('Xyz');
  // The bare name belongs to a popular place; a suggestion would read "Lisbon, Portugal".
  await press('Lisbon');
  expect(screen.getByText('Popular destinations')).toBeOnTheScreen();
});

test('a lost connection leads back to the suggestions', async () => {
  const answer = answering([lisbon]);
  // Only the first request fails; the repeated one gets the usual answer.
  answer.mockRejectedValueOnce(new Error('offline'));
  const { type } = await open(answer);
  await type('Lis');
  await press('Search again');
  expect(screen.getByText('Lisbon, Portugal')).toBeOnTheScreen();
  // Searching again must send the text that failed, under the same screen name.
  expect(answer).toHaveBeenLastCalledWith(expect.objectContaining({ searchText: 'Lis' }), 'HotelsDayView');
});

test('leaving a text without suggestions is reported before the cancelling', async () => {
  const { type, closeRequestObserver, dismiss, eventNames } = await open(answering([]));
  await type('Xyz');
  act(() => closeRequestObserver.notifyAll());
  expect(dismiss).toHaveBeenCalledTimes(1);
  // The order matters here: the report of the fruitless search comes first.
  expect(eventNames()).toEqual(['UnfulfilledSearch', 'Cancel_Tapped']);
});

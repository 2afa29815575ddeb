/*
 * Checks the list of recent searches in three steps: how an entry joins the list, how stored text
 * is read back, and what happens when the storage fails. The first two use plain functions and
 * tables of cases; only the last goes through the provider and AsyncStorage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  type RecentSearch,
  RecentSearchesProvider,
  readRecentSearches,
  withRecentSearch,
} from './RecentSearchesProvider';

/**
 * The stay is spread into the suggestion itself, which is where a remembered search carries it.
 */
const suggestion = (entityId: string, entityName: string, stay = {}): RecentSearch => ({
  newSuggestion: { entityId, entityName, ...stay },
});
/**
 * All places share their coordinates, as only id and name decide what is a duplicate.
 */
const place = (id: string, name: string): RecentSearch => ({
  place: { id, name, latitude: 38.7, longitude: -9.1 },
});

/**
 * The check-in shows whether an old entry is replaced as a whole: the newer "Lisboa" has none, and
 * none may be left over.
 */
const lisbon = suggestion('1', 'Lisbon', { checkin: '2030-06-12' });
const porto = suggestion('2', 'Porto');
const faro = suggestion('3', 'Faro');

test.each<[why: string, entry: RecentSearch, remembered: RecentSearch[], expected: RecentSearch[]]>([
  ['the first one', lisbon, [], [lisbon]],
  [
    'the same id moves to the front with its new stay',
    suggestion('1', 'Lisboa'),
    [porto, lisbon],
    [suggestion('1', 'Lisboa'), porto],
  ],
  ['the same name under another id', place('77', 'Lisbon'), [lisbon, porto], [place('77', 'Lisbon'), porto]],
  ['the same id from the device', place('1', 'Baixa'), [lisbon, porto], [place('1', 'Baixa'), porto]],
  [
    'two without names are two places',
    suggestion('8', ''),
    [suggestion('9', '')],
    [suggestion('8', ''), suggestion('9', '')],
  ],
  [
    'without an id nothing is a duplicate',
    suggestion('', 'Lisbon'),
    [lisbon],
    [suggestion('', 'Lisbon'), lisbon],
  ],
  [
    'the sixth drops the oldest',
    place('6', 'F'),
    [lisbon, porto, faro, place('4', 'D'), place('5', 'E')],
    [place('6', 'F'), lisbon, porto, faro, place('4', 'D')],
  ],
])('remembers %s', (_why, entry, remembered, expected) => {
  expect(withRecentSearch(entry, remembered)).toEqual(expected);
});

// In the row with entries of other kinds, Porto has a good suggestion but a place that is null.
// The first content that isn't undefined counts, so the entry is dropped.
test.each([
  ['nothing', null, []],
  [
    'entries of other kinds',
    JSON.stringify([{ suggestion: {} }, null, { ...porto, place: null }, lisbon]),
    [lisbon],
  ],
  [
    'ages that came as a list',
    JSON.stringify([suggestion('1', 'Lisbon', { childrenAges: [5, 8] })]),
    [suggestion('1', 'Lisbon', { childrenAges: '5,8' })],
  ],
  ['no list', '{"place":{}}', []],
  ['no JSON', '[{"new', []],
])('reads a storage that holds %s', (_what, stored, expected) => {
  expect(readRecentSearches(stored)).toEqual(expected);
});

test('a storage that can’t be read is not overwritten', async () => {
  const provider = new RecentSearchesProvider();
  await provider.saveNewRecentSearch(lisbon);
  // Only the next read fails. The save gives up before it writes, and the last line reads the
  // storage normally and finds Lisbon alone.
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await expect(provider.saveNewRecentSearch(porto)).rejects.toThrow('locked');
  expect(await provider.getNewRecentSearches()).toEqual([lisbon]);
});

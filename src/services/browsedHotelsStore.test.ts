/*
 * Runs the browsed hotels store on AsyncStorage itself: a case seeds the raw entry, calls the
 * store and reads the raw entry back, so the stored form is checked along with the behaviour. The
 * clock is fixed because the store files each hotel under the current day.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { browsedCitiesStore, browsedHotelsStore } from './browsedHotelsStore';

const LIST = 'HOTEL_BROSWED_LIST';
const lisbon = { cityId: 'L', city: 'Lisbon', nation: 'Portugal' };
const today = '2030-06-12';

beforeEach(async () => {
  // Months count from 0, so 5 is June; the date is local and has to agree with today above.
  jest.useFakeTimers({ now: new Date(2030, 5, 12, 9) });
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * A string is stored as it is, which lets a case seed text that isn't valid JSON.
 */
const store = (list: unknown) =>
  AsyncStorage.setItem(LIST, typeof list === 'string' ? list : JSON.stringify(list));
const stored = async () => JSON.parse((await AsyncStorage.getItem(LIST)) ?? 'null');

test.each<[string, unknown, [hotelId: string, cityId?: string], unknown]>([
  ['the first hotel ever', {}, ['1', 'A'], [{ A: ['1'] }]],
  ['a text that nobody can read', '{"2030-06', ['1', 'A'], [{ A: ['1'] }]],
  ['a record of another kind', { [today]: { A: 1 } }, ['1', 'A'], [{ A: ['1'] }]],
  [
    'a hotel seen before today',
    { [today]: [{ A: ['1'] }, { B: ['2', '3'] }] },
    ['3', 'B'],
    [{ B: ['3', '2'] }, { A: ['1'] }],
  ],
  ['a city of its own', { [today]: [{ A: ['1'] }] }, ['1', 'B'], [{ B: ['1'] }, { A: ['1'] }]],
  ['no city', {}, ['1'], [{ undefined: ['1'] }]],
])('a hotel viewed comes first: %s', async (_, before, [hotelId, cityId], after) => {
  await store(before);
  await browsedHotelsStore.saveHotelAndCity(hotelId, { cityId });
  expect(await stored()).toEqual({ [today]: after });
});

test('hotels viewed at the same time all join those of earlier days, with the names of their cities', async () => {
  const yesterday = { '2030-06-11': [{ R: ['4'] }] };
  await store(yesterday);
  // Edits run one at a time in the order of the calls: hotel 1 gives L: [1], hotel 2 makes it [2,
  // 1], then Rome goes in front. Without that queue they would all read the same list and
  // overwrite each other.
  await Promise.all([
    browsedHotelsStore.saveHotelAndCity('1', lisbon),
    browsedHotelsStore.saveHotelAndCity('2', lisbon),
    browsedHotelsStore.saveHotelAndCity('3', { cityId: 'R', city: 'Rome' }),
  ]);
  expect(await stored()).toEqual({ ...yesterday, [today]: [{ R: ['3'] }, { L: ['2', '1'] }] });
  expect(await browsedCitiesStore.getCityName()).toEqual({ L: lisbon, R: { cityId: 'R', city: 'Rome' } });
});

/**
 * Hotel 1 of city A is also there on an earlier day, which a deletion from today must not touch.
 */
const kept = { [today]: [{ A: ['1'] }, { B: ['2', '3'] }], '2030-06-01': [{ A: ['1'] }] };

test.each([
  ['one of several', 'B', '2', { ...kept, [today]: [{ A: ['1'] }, { B: ['3'] }] }],
  ['the only one of its city', 'A', '1', { ...kept, [today]: [{ B: ['2', '3'] }] }],
  ['one that is gone already', 'A', '9', kept],
])('a hotel is deleted from its day alone: %s', async (_, cityId, hotelId, after) => {
  await store(kept);
  await browsedHotelsStore.deleteSpecific({ sectionKey: today, cityId, hotelId });
  expect(await stored()).toEqual(after);
});

test('the last hotel takes the whole entry with it; a day that is not there is a failure', async () => {
  const row = { sectionKey: today, cityId: 'A', hotelId: '1' };
  await store({ [today]: [{ A: ['1'] }] });
  await browsedHotelsStore.deleteSpecific(row);
  // The key is removed, not left as an empty object.
  expect(await AsyncStorage.getItem(LIST)).toBeNull();
  await expect(browsedHotelsStore.deleteSpecific(row)).rejects.toThrow('section is not exist');
  // The rejected deletion must not block the queue: the next save still gets its turn.
  await browsedHotelsStore.saveHotelAndCity('1', lisbon);
  expect(await stored()).toEqual({ [today]: [{ L: ['1'] }] });
});

/*
 * Checks which stay goes along with each way of choosing a destination, both in the values for the
 * search and in the entry to be remembered. The clock is fixed, because a remembered stay is
 * compared with the current day. One search serves as the fallback throughout, so its dates and
 * travellers in a result show that nothing remembered was used.
 */
import type { SearchParameters } from '@/store/model/search';
import type { RememberedStay } from '../RecentSearchesProvider';
import {
  type ChosenValues,
  chooseCurrentLocation,
  choosePlace,
  choosePoi,
  chooseSuggestion,
} from './chosenDestination';

// Months count from 0, so this is 12 June 2030, late in the evening.
jest.useFakeTimers({ now: new Date(2030, 5, 12, 22, 30) });

const search: SearchParameters = {
  checkin: '2030-07-01',
  checkout: '2030-07-04',
  adults: 2,
  childrenAges: '5',
};
const lisbon = { entityId: '1', entityName: 'Lisbon' };
const device = { id: '8', name: 'Baixa', latitude: 38.71, longitude: -9.13 };

/**
 * In the order of the last four ChosenValues, so that a row can be spread onto their end.
 */
type Stay = [checkin?: string, checkout?: string, adults?: number, childrenAges?: string];

// A stay is replaced as a whole: with a first night of 11 June, the end on 14 June goes too,
// although it is still ahead. Zero adults fall back to 2, while an empty text for the children is
// kept.
test.each<[why: string, remembered: RememberedStay, expected: Stay]>([
  ['a new suggestion', {}, ['2030-07-01', '2030-07-04', 2, '5']],
  [
    'a remembered stay',
    { checkin: '2030-08-01', checkout: '2030-08-02', adults: 1, childrenAges: '' },
    ['2030-08-01', '2030-08-02', 1, ''],
  ],
  [
    'a stay from today',
    { checkin: '2030-06-12', checkout: '2030-06-13' },
    ['2030-06-12', '2030-06-13', 2, '5'],
  ],
  [
    'a stay that has begun',
    { checkin: '2030-06-11', checkout: '2030-06-14' },
    ['2030-07-01', '2030-07-04', 2, '5'],
  ],
  ['no adults', { adults: 0 }, ['2030-07-01', '2030-07-04', 2, '5']],
])('%s is searched for with the right stay', (_why, remembered, expected) => {
  const { entry, values } = chooseSuggestion({ ...lisbon, ...remembered }, search);
  expect(values).toEqual(['1', null, null, 'Lisbon', undefined, ...expected]);
  const [checkin, checkout, adults, childrenAges] = expected;
  expect(entry).toEqual({ newSuggestion: { ...lisbon, checkin, checkout, adults, childrenAges } });
});

// Only four values come back, so the search's own stay isn't touched; the remembered entry still
// records it.
test('a point of interest leaves the stay to the search', () => {
  const { entry, values } = choosePoi(lisbon, search);
  expect(values).toEqual(['1', null, null, 'Lisbon']);
  expect(entry).toEqual({ poi: { ...lisbon, ...search } });
});

// The remembered dates lie in 2029 on purpose: choosePlace has to hand them on unchanged.
test('a remembered place keeps its stay, the current one takes that of the search', () => {
  const past = { ...device, checkin: '2029-01-01', checkout: '2029-01-02', adults: 1, childrenAges: '' };
  const valuesWith = (...stay: Stay): ChosenValues => ['8', 38.71, -9.13, 'Baixa', '8', ...stay];
  expect(choosePlace(past)).toMatchObject({
    entry: { place: past },
    values: valuesWith('2029-01-01', '2029-01-02', 1, ''),
    hasChildren: false,
  });
  expect(chooseCurrentLocation(device, search)).toMatchObject({
    entry: { place: { ...device, ...search } },
    values: valuesWith('2030-07-01', '2030-07-04', 2, '5'),
    hasChildren: true,
  });
});

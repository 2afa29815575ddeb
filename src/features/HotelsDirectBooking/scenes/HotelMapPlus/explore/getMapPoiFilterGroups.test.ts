/*
 * Checks how a flat list of options is split into groups, each written as one line such as
 * "Sights: X", so that order and content are compared together. Airports from anywhere in the list
 * gather in front, while the group they came from stays, even if empty.
 */
import type { PoiOption } from '@/store/model/poi';
import { getMapPoiFilterGroups } from './getMapPoiFilterGroups';

const option = (name: string, type: string, sub_poi_type = ''): PoiOption => ({
  id: name,
  name,
  type,
  sub_poi_type,
  icon: '',
  coordinate: '',
  image_url: '',
});
const station = option('S', 'Transportation', 'TrainStation');
const airport = (name: string) => option(name, 'Transportation', 'Airport');
const sight = (name: string) => option(name, 'Sights');

test.each([
  ['nothing', [], []],
  [
    'airports first',
    [airport('A'), airport('B'), station, sight('T')],
    ['Airport: A B', 'Transportation: S', 'Sights: T'],
  ],
  [
    'a type that comes back',
    [sight('X'), station, sight('Y')],
    ['Sights: X', 'Transportation: S', 'Sights: Y'],
  ],
  [
    'airports of two groups',
    [airport('A'), sight('X'), airport('B')],
    ['Airport: A B', 'Transportation: ', 'Sights: X', 'Transportation: '],
  ],
  ['a place without a type', [option('U', undefined as never)], ['undefined: U']],
])('%s', (_, allOptions, expected) => {
  // Without translations the types have no titles, so the lines are built from poiType.
  const groups = getMapPoiFilterGroups({ allOptions, translations: {} });
  expect(
    groups.map(({ poiType, poiList }) => `${poiType}: ${poiList.map(({ name }) => name).join(' ')}`),
  ).toEqual(expected);
});

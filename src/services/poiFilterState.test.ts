/*
 * Checks how a search's entity type is classed, how the quick selection is shortened and which
 * filter comes out of a whole reply. Options get one-letter ids, so a list can be compared as a
 * short word. The sample filter is shared and spread into the replies, with single fields replaced
 * where a case needs it.
 */
import type { PoiFilter, PoiOption } from '@/store/model/poi';
import type { SearchEntity } from '@/store/model/search';
import { poiOption } from '@/testing/samples';
import { getPoiFilterState, getTypeConstants, limitQuickSelectOptions } from './poiFilterState';

// Letter case doesn't matter, and unknown or missing types count as poi. The constructor row is
// there because plain objects inherit that name: a simple lookup would return a function.
test.each([
  ['Hotel', 'hotel'],
  ['GuestHouse', 'hotel'],
  ['Nation', 'city'],
  ['secondLevelNationAdministrativeDivision', 'city'],
  ['CURRENTLOCATION', 'currentlocation'],
  ['Airport', 'poi'],
  ['constructor', 'poi'],
  [undefined, 'poi'],
])('a search for the type %s is about a %s', (type, expected) => {
  expect(getTypeConstants(type)).toBe(expected);
});

const idsOf = (options: PoiOption[]) => options.map(({ id }) => id).join('');

// From a, b, a, c the second a is dropped before the limit applies, so a limit of 2 leaves a and
// b, and no limit leaves a, b and c.
test.each([
  [2, 'ab'],
  [undefined, 'abc'],
])('of repeated options the first %s stay', (limit, expected) => {
  expect(idsOf(limitQuickSelectOptions([...'abac'].map(poiOption), limit))).toBe(expected);
});

/**
 * The repeated a and the limit of 3 matter below: an option put in front leaves room for just two
 * others.
 */
const poiFilter: PoiFilter = {
  entity: null,
  defaultPoiItem: null,
  poiFilterTitle: 'Near',
  poiRecommendCardTitle: '',
  poiTypeIconMapping: {},
  translations: {},
  quickSelectOptions: [...'abac'].map(poiOption),
  allOptions: [...'abcd'].map(poiOption),
  clusterList: [],
  QUICKSELECT_OPTIONS_LIMIT: 3,
};
const district = { locationInfo: { district: { id: '9', name: 'Alfama' } }, isFinished: true, error: false };
const centre = expect.objectContaining({ id: 'citycenter', name: 'City centre', icon: 'city-center' });

/**
 * There is no centroid, so the coordinate comes from the official centre as '3,4', unless a row
 * adds one.
 */
const place = (entity_type: string, some: SearchEntity = {}): SearchEntity => ({
  entity_id: 'c',
  entity_type,
  name: 'Place',
  official_center: { coordinates: [3, 4] },
  ...some,
});

// After the reply come the expected entity, default option and quick-select ids. For the city, the
// centre goes before a, b, a, c; the second a is dropped and the limit of 3 leaves citycenter, a,
// b. For the landmark, c moves to the front and its later double goes. A default that the reply
// names itself is kept, but not added to the list.
test.each<
  [
    string,
    { entity?: SearchEntity; searchByCurrentLocation?: boolean; own?: PoiOption },
    object | null,
    unknown,
    string,
  ]
>([
  [
    'a city: its centre',
    { entity: place('City', { centroid: { coordinates: [1, 2] } }) },
    { id: 'c', name: 'Place', type: 'City', coordinate: '1,2' },
    centre,
    'citycenterab',
  ],
  [
    'a hotel: nothing',
    { entity: place('Hotel') },
    { id: 'c', name: 'Place', type: 'Hotel', coordinate: '3,4' },
    null,
    'abc',
  ],
  [
    'a sight: itself',
    { entity: place('Landmark') },
    { id: 'c', name: 'Place', type: 'Landmark', coordinate: '3,4' },
    poiOption('c'),
    'cab',
  ],
  [
    'a sight that is no option: nothing',
    { entity: { entity_type: 'Landmark' } },
    { id: '', name: '', type: 'Landmark', coordinate: '' },
    null,
    'abc',
  ],
  [
    'the device: its position',
    { entity: place('City'), searchByCurrentLocation: true },
    { id: '9', name: 'Alfama', type: 'currentlocation', coordinate: '' },
    {
      id: '9',
      name: 'Your location',
      type: 'currentlocation',
      coordinate: '',
      icon: 'location',
      image_url: '',
      sub_poi_type: '',
    },
    '9ab',
  ],
  [
    'a city whose reply names another point: that',
    { entity: place('City'), own: poiOption('d') },
    { id: 'c', name: 'Place', type: 'City', coordinate: '3,4' },
    poiOption('d'),
    'abc',
  ],
  ['an unnamed place: nothing', {}, null, null, 'abc'],
])('offered first around %s', (_, { own = null, ...reply }, entity, defaultPoiItem, quickSelectIds) => {
  // A row's own default goes into the filter, where getPoiFilterState looks for one before
  // choosing its own.
  const state = getPoiFilterState(district, {
    ...reply,
    searchStatus: {
      status: 'COMPLETED',
      firstPageStatus: 'COMPLETED',
      completionPercentage: 100,
      searchId: '',
    },
    poiFilter: { ...poiFilter, defaultPoiItem: own },
  });
  // The title stands for the fields that are passed through as they came.
  expect(state).toMatchObject({ poiFilterTitle: 'Near', entity, defaultPoiItem });
  expect(idsOf(state.quickSelectOptions)).toBe(quickSelectIds);
});

test('what lacks its id or name is no option', () => {
  // An empty name is enough to drop an option, though its id is there.
  const broken = { ...poiOption('e'), name: '' };
  const { quickSelectOptions, allOptions, clusterList } = getPoiFilterState(district, {
    searchStatus: {
      status: 'COMPLETED',
      firstPageStatus: 'COMPLETED',
      completionPercentage: 100,
      searchId: '',
    },
    poiFilter: {
      ...poiFilter,
      quickSelectOptions: undefined as unknown as PoiOption[],
      allOptions: [poiOption('a'), broken],
      clusterList: [[broken, poiOption('b')]],
    },
  });
  // Missing quick-select options become an empty list, and a cluster that loses a member keeps the
  // others.
  expect([quickSelectOptions, allOptions, ...clusterList].map(idsOf)).toEqual(['', 'a', 'b']);
});

/*
 * Checks the amenity tables for gaps and the helpers that sort, group and toggle amenities, using
 * small made-up offers.
 */
import {
  amenityGroupsOf,
  chosenAfterPress,
  inGroupOrder,
  otherChosenLabels,
  wantedAmenities,
} from './amenityGroups';
import { AmenitiesGroupsMapping, AmenitiesIconsMapping, prioritizedAmenityKeys } from './amenityTables';

const offer = (...ids: string[]) => ids.map(id => ({ id, label: `${id}!` }));
const idsOf = (amenities: { id: string }[]) => amenities.map(({ id }) => id);

test('the tables know every amenity, and each that has an icon or a priority has a group', () => {
  const groups = Object.values(AmenitiesGroupsMapping);
  // 174 different ids, 16 of which stand in two groups. Adding or moving an amenity in the tables
  // means changing these numbers.
  expect([groups.length, groups.filter(({ length }) => length === 2).length]).toEqual([174, 16]);
  expect(Object.keys(AmenitiesIconsMapping)).toHaveLength(62);
  const known = [...prioritizedAmenityKeys, ...Object.keys(AmenitiesIconsMapping)];
  expect(known.filter(id => !AmenitiesGroupsMapping[id])).toEqual([]);
});

test('the most wanted amenities on offer become chips; others that are chosen are named', () => {
  const offered = offer('Spa', 'Parking', 'WifiService', 'Pool', 'Bar', 'Sauna');
  // Bar has a priority as well but comes fifth and is cut off; Sauna has none. That is why both
  // are named below, while Gone, which isn't on offer, is dropped.
  expect(idsOf(wantedAmenities(offered))).toEqual(['WifiService', 'Parking', 'Pool', 'Spa']);
  expect(wantedAmenities(offer('Sauna'))).toEqual([]);
  expect(otherChosenLabels(offered, ['Sauna', 'Spa', 'Gone', 'Bar'])).toEqual(['Sauna!', 'Bar!']);
});

test('the picker groups what is on offer; popular amenities come by priority, others as the search lists them', () => {
  // Laundry has a priority but isn't in the popular group, so it shows under Services only. The
  // unknown id has no group and disappears.
  const groups = amenityGroupsOf(
    offer('Sauna', 'Restaurant', 'Laundry', 'Unheard-of', 'WifiService', 'Cafe'),
  );
  expect(groups.map(({ key, amenities }) => [key, ...idsOf(amenities)])).toEqual([
    ['Popular_and_essential', 'WifiService', 'Restaurant'],
    ['Food_and_drink', 'Restaurant', 'Cafe'],
    ['Leisure_and_entertainment', 'Sauna'],
    ['Services', 'Laundry'],
    ['WiFi_and_internet', 'WifiService'],
  ]);

  // A press adds the id at the end, and a second press takes it out. Restaurant stands in two
  // groups but is written once, at its first place.
  const chosen = chosenAfterPress(['Sauna', 'Cafe'], 'Restaurant');
  expect(chosen).toEqual(['Sauna', 'Cafe', 'Restaurant']);
  expect(inGroupOrder(groups, chosen)).toEqual(['Restaurant', 'Cafe', 'Sauna']);
  expect(chosenAfterPress(chosen, 'Cafe')).toEqual(['Sauna', 'Restaurant']);
});

import { xor } from 'es-toolkit/array/xor';
import { FILTER_ITEM_NUMBER } from '@/store/constants';
import type { FilterFacetValue } from '@/store/model/filters';
import {
  type AmenitiesGroup,
  AmenitiesGroups,
  AmenitiesGroupsMapping,
  prioritizedAmenityKeys,
} from './amenityTables';

const byPriority = (amenities: FilterFacetValue[]) =>
  prioritizedAmenityKeys.flatMap(key => amenities.find(({ id }) => id === key) ?? []);

/** The few amenities that can be chosen without opening the picker. */
export const wantedAmenities = (amenities: FilterFacetValue[]) =>
  byPriority(amenities).slice(0, FILTER_ITEM_NUMBER);

/** Names of what is chosen besides those few. */
export const otherChosenLabels = (amenities: FilterFacetValue[], chosen: string[]): string[] => {
  const wanted = wantedAmenities(amenities);
  return chosen
    .filter(id => !wanted.some(amenity => amenity.id === id))
    .flatMap(id => amenities.find(amenity => amenity.id === id)?.label ?? []);
};

interface AmenityGroup {
  key: AmenitiesGroup;
  amenities: FilterFacetValue[];
}

/** What the picker lists. Groups without an amenity on offer are left out. */
export const amenityGroupsOf = (offered: FilterFacetValue[]): AmenityGroup[] =>
  AmenitiesGroups.map(key => {
    const amenities = offered.filter(({ id }) => AmenitiesGroupsMapping[id]?.includes(key));
    const first = key === 'Popular_and_essential' ? byPriority(amenities) : [];
    return { key, amenities: [...new Set([...first, ...amenities])] };
  }).filter(({ amenities }) => amenities.length > 0);

/** A new choice comes last. */
export const chosenAfterPress = (chosen: string[], id: string) => xor(chosen, [id]);

/** The chosen ids as the picker writes them: in the order of its groups, each once. */
export const inGroupOrder = (groups: AmenityGroup[], chosen: string[]): string[] => [
  ...new Set(
    groups.flatMap(({ amenities }) => amenities.map(({ id }) => id)).filter(id => chosen.includes(id)),
  ),
];

/*
 * Checks which chips choosePreFilters makes of preset filters, given the facets on offer.
 */
import type { FilterFacet } from '@/store/model/filters';
import { choosePreFilters } from './preFilters';

const facet = (type: string, ...ids: string[]): FilterFacet => ({
  type,
  values: ids.map(id => ({ id, label: `${type} ${id}` })),
});

test('preset filters choose among those on offer, in their own order', () => {
  const facets = [facet('stars', '4', '5'), facet('rating', '4.0', '5'), facet('labels', 'popular')];
  // The id 9 is not on offer and guest_type has no facet, so both drop out. labels has a matching
  // facet but is no type in ALLFILTERTYPES. The rating 4 finds 4.0.
  const preFilters = { stars: '5,9,4', rating: '4,5', guest_type: 'family', labels: 'popular' };
  expect(choosePreFilters(preFilters, facets)).toEqual([
    [
      'stars',
      [
        { type: 'stars', id: '5', label: 'stars 5' },
        { type: 'stars', id: '4', label: 'stars 4' },
      ],
    ],
    [
      'rating',
      [
        { type: 'rating', id: '4.0', label: '4.0 +' },
        { type: 'rating', id: '5', label: '5.0' },
      ],
    ],
  ]);
});

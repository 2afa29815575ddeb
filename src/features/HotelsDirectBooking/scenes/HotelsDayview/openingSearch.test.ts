/*
 * Checks how `settleOpening` turns what the screen was opened with into a search and its presets.
 * Nothing is drawn: each case is one call and a comparison.
 */
import type { SearchParameters } from '@/store/model/search';
import { settleOpening } from './openingSearch';

/**
 * Must not be empty: a search without keys settles to none at all.
 */
const search = { entityId: '1' };

test.each<[SearchParameters, string]>([
  [{ trafficSource: 'FLIGHT_PQS' }, 'summer'],
  [{ trafficSource: 'newsletter' }, ''],
  [{}, ''],
])('a search from %p keeps the campaign "%s"', (source, campaignId) => {
  const settled = settleOpening({ ...search, ...source, campaignId: 'summer' }).search;
  expect(settled).toMatchObject({ campaignId, impressionId: expect.stringMatching(/^[\da-f-]{36}$/) });
});

// A single 0 is an age and must not be lost as if no age were given.
test.each([
  [[5, 8], '5,8'],
  [0, '0'],
  ['', ''],
])('the children’s ages %j are searched with as %j', (ages, childrenAges) => {
  expect(settleOpening({ ...search, childrenAges: ages as never }).search).toMatchObject({ childrenAges });
});

const inRecord = { ...search, prefilters: '{"stars":"4"}' };

// The third column is the link's text. In "broken link" the record was read before the failure, so
// its 4 stars stay, and the campaign is no longer looked at.
test.each<[string, SearchParameters | null, string | undefined, object]>([
  ['record', inRecord, undefined, { preFilters: { stars: '4' } }],
  ['link before record', inRecord, '{"stars":"5"}', { preFilters: { stars: '5' } }],
  [
    'campaign before both',
    { ...inRecord, bucket: 'cr_3star_v1' },
    '{}',
    { preFilters: { stars: '3,4,5' }, sortType: 'price' },
  ],
  [
    'campaign without filters',
    { ...inRecord, bucket: 'common_best_v1' },
    undefined,
    { preFilters: {}, sortType: '-relevance' },
  ],
  ['no campaign', { ...inRecord, bucket: 'constructor' }, undefined, { preFilters: { stars: '4' } }],
  [
    'broken link',
    { ...inRecord, bucket: 'cr_3star_v1' },
    '{stars',
    { preFilters: { stars: '4' }, presetFailure: expect.any(SyntaxError) },
  ],
  ['no search', {}, '{"stars":"5"}', { preFilters: {} }],
])('preset filters: %s', (_, given, preFilters, expected) => {
  // `toEqual` takes an undefined `sortType` for an absent one.
  const { search, ...presets } = settleOpening(given, preFilters);
  expect(presets).toEqual(expected);
});

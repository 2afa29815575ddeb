/*
 * Checks how the modal's own choices follow a sort, a point of interest or a search that changes
 * around it. Each row starts from held choices, applies one change to the surroundings and names
 * the fields expected after a single call of takeOver. Further calls then have to reach a state
 * that no longer changes.
 */
import type { PoiOption } from '@/store/model/poi';
import type { SearchProgress, SearchResults } from '@/store/model/search';
import { type ModalSurroundings, openingChoices, takeOver } from './modalChoices';

const poi = (id: string) => ({ id, name: id }) as PoiOption;
const [centre, castle, museum] = [poi('centre'), poi('castle'), poi('museum')];
/**
 * Each call makes a new object, and takeOver tells a new search by identity. That is why found
 * counts as another completed search than complete, though their contents are equal.
 */
const results = (status: SearchProgress) =>
  ({ searchStatus: { status }, sortOptions: [] }) as unknown as SearchResults;
const [complete, pending] = [results('COMPLETED'), results('PENDING')];

const around: ModalSurroundings = {
  isShown: false,
  searchResults: complete,
  sortType: '-relevance',
  entityId: 'lisbon',
  appliedPoi: null,
  defaultPoi: null,
};
const opening = openingChoices(around);
/** The traveller has chosen to measure from the castle, and that is in force. */
const settled = {
  ...opening,
  poi: castle,
  writtenPoi: castle,
  taken: { ...opening.taken, appliedPoi: castle },
};
/**
 * The chosen point differs from the written one, which is what makes a choice count as waiting.
 */
const waiting = { ...settled, poi: museum };
const found = results('COMPLETED');
const inRome = { entityId: 'rome', defaultPoi: centre, searchResults: found };
/** Each city has a centre; that of Lisbon was left for that of Rome. */
const arrived = takeOver({ ...opening, poi: centre, writtenPoi: centre }, { ...around, ...inRome });

// Where Porto's search is still pending, the old castle gives way to the default centre at once,
// but the place is not yet recorded as taken over. With a sort and a point together, the first
// call takes only the sort, so the castle is still expected.
test.each([
  ['nothing has changed', opening, {}, {}],
  ['a sort set outside', opening, { sortType: 'price' }, { sortType: 'price' }],
  [
    'a sort, while the search runs',
    opening,
    { sortType: 'price', searchResults: pending },
    { sortType: '-relevance', listedResults: complete },
  ],
  [
    'a sort chosen here and taken back outside before its search was complete',
    { ...opening, sortType: 'distance' },
    {},
    { sortType: '-relevance' },
  ],
  ['a point set outside', settled, { appliedPoi: museum }, { poi: museum, writtenPoi: museum }],
  ['a point taken back outside', settled, {}, { poi: null, writtenPoi: null }],
  [
    'a point set outside, but another is waiting',
    waiting,
    { isShown: true, appliedPoi: centre },
    { poi: museum, writtenPoi: castle },
  ],
  ['the first search of a place', opening, { defaultPoi: centre }, { poi: centre, writtenPoi: centre }],
  [
    'another place, even before its search is complete',
    settled,
    { entityId: 'porto', defaultPoi: centre, searchResults: pending },
    { poi: centre, listedResults: pending },
  ],
  [
    'another place without points of its own',
    settled,
    { entityId: 'porto', appliedPoi: castle },
    { poi: castle },
  ],
  [
    'another place without points, after a search for the castle',
    { ...opening, poi: castle, writtenPoi: castle },
    { entityId: 'rome', searchResults: found },
    { poi: null, writtenPoi: null },
  ],
  [
    'a point chosen in another place',
    { ...arrived, poi: museum, writtenPoi: museum },
    { ...inRome, appliedPoi: museum },
    { poi: museum },
  ],
  ['closed without writing the choice', waiting, { appliedPoi: castle }, { poi: castle }],
  ['still open', waiting, { appliedPoi: castle, isShown: true }, { poi: museum }],
  [
    'a sort and a point at once: the sort comes first',
    settled,
    { sortType: 'distance', appliedPoi: museum },
    { sortType: 'distance', poi: castle },
  ],
])('%s', (_, held, change, expected) => {
  // The modal counts as closed unless the row says otherwise, so a waiting choice falls back to
  // the written point.
  const surroundings = { ...around, ...change };
  const next = takeOver(held, surroundings);
  // Only the fields named in the row are compared; the rest of the record may differ.
  expect(next).toMatchObject(expected);
  // The modal draws until nothing is left to take over.
  const settledNext = takeOver(takeOver(next, surroundings), surroundings);
  // Three calls must be enough: for a sort and a point at once, the first takes the sort, the
  // second the point, and the third finds nothing. A new but equal record would fail here, as it
  // would keep the modal drawing.
  expect(takeOver(settledNext, surroundings)).toBe(settledNext);
});

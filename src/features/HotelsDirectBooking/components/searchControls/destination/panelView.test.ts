/*
 * Checks which of its views the panel shows for a state of the suggestion search, the typed text
 * and the destination already set.
 */
import { choosePanelView, type PanelView } from './panelView';

const lisbon = { entityId: '1', entityName: 'Lisbon', class: 'City', suggestItem: 'Lisbon' };
/**
 * A finished search whose answer belongs to the typed text. The rows change only what matters to
 * them.
 */
const typed = {
  error: false,
  finishedLoading: true,
  data: [lisbon],
  foundFor: 'Lis',
  searchText: 'Lis',
  hasNewText: true,
  entityId: '',
};

// In the second row the answer for "Lis" still serves "lisb", so case doesn't count. "Por" and
// "Li" don't continue "Lis" and have to wait. The last row is both failed and unfinished: the
// failure comes first.
test.each<[why: string, change: Partial<typeof typed>, expected: PanelView]>([
  ['typed and answered', {}, 'suggestions'],
  ['typed on and not answered yet', { finishedLoading: false, searchText: 'lisb' }, 'suggestions'],
  ['the same after nothing was found', { finishedLoading: false, searchText: 'lisb', data: [] }, 'loading'],
  ['the first letter over popular places', { finishedLoading: false, foundFor: '' }, 'loading'],
  ['typed over', { finishedLoading: false, searchText: 'Por' }, 'loading'],
  ['shortened', { finishedLoading: false, searchText: 'Li' }, 'loading'],
  ['nothing found', { data: [] }, 'startingPoints'],
  ['text taken away', { searchText: '' }, 'startingPoints'],
  [
    'text taken away, popular places on their way',
    { searchText: '', finishedLoading: false },
    'startingPoints',
  ],
  ['opened with the destination of the search', { hasNewText: false, entityId: '1' }, 'suggestions'],
  ['opened with a text that led nowhere', { hasNewText: false }, 'startingPoints'],
  ['the same while it is asked for again', { hasNewText: false, finishedLoading: false }, 'startingPoints'],
  ['failed', { error: true, finishedLoading: false }, 'lostConnection'],
])('%s', (_why, change, expected) => {
  // The rows stay flat; these four fields are put back under search, where choosePanelView expects
  // them.
  const { error, finishedLoading, data, foundFor, ...rest } = { ...typed, ...change };
  expect(choosePanelView({ search: { error, finishedLoading, data, foundFor }, ...rest })).toBe(expected);
});

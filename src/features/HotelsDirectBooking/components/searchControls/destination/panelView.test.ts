import { choosePanelView, type PanelView } from './panelView';

const lisbon = { entityId: '1', entityName: 'Lisbon', class: 'City', suggestItem: 'Lisbon' };
const typed = {
  error: false,
  finishedLoading: true,
  data: [lisbon],
  searchText: 'Lis',
  hasNewText: true,
  entityId: '',
};

test.each<[why: string, change: Partial<typeof typed>, expected: PanelView]>([
  ['typed and answered', {}, 'suggestions'],
  ['typed and not answered yet', { finishedLoading: false }, 'loading'],
  ['nothing found', { data: [] }, 'startingPoints'],
  ['text taken away', { searchText: '' }, 'startingPoints'],
  [
    'text taken away, popular places on their way',
    { searchText: '', finishedLoading: false },
    'startingPoints',
  ],
  ['opened with the destination of the search', { hasNewText: false, entityId: '1' }, 'suggestions'],
  ['opened with a text that led nowhere', { hasNewText: false }, 'startingPoints'],
  ['failed', { error: true, finishedLoading: false }, 'lostConnection'],
])('%s', (_why, change, expected) => {
  const { error, finishedLoading, data, ...rest } = { ...typed, ...change };
  expect(choosePanelView({ search: { error, finishedLoading, data }, ...rest })).toBe(expected);
});

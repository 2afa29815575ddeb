/*
 * Checks how photos become cells, and which cell an offset stands for.
 */
import { cellInView, galleryCells } from './galleryCells';

test('the last photo comes twice, a single one makes no row', () => {
  expect(galleryCells(['1', '2'])).toEqual([
    { address: '1', isEnd: false },
    { address: '2', isEnd: false },
    { address: '2', isEnd: true },
  ]);
  expect(galleryCells(['1'])).toEqual([]);
});

// With two a page, 260 is nearest to cell 3, and 3 + 2 reaches the count of 5, so the last cell,
// 4, is given.
test.each([
  ['at rest', 0, 1, 0],
  ['less than half a cell', 49, 1, 0],
  ['half a cell', 50, 1, 1],
  ['the end cell', 400, 1, 4],
  ['pulled beyond the start', -60, 1, -1],
  ['two a page, the second page', 200, 2, 2],
  ['two a page, anything further', 260, 2, 4],
])('%s', (_, offset, itemsPerPage, cell) => {
  expect(cellInView(offset, { cellWidth: 100, itemsPerPage, cellCount: 5 })).toBe(cell);
});

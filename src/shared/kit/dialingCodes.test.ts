/*
 * Checks how the list of dialling codes is cut into sections and how a search narrows it. Both
 * functions are pure, so names go in and names come out.
 */
import { dialingCodeSections, getFilteredDialingCodes } from './dialingCodes';

/**
 * The name serves as the id as well, so the suggested ids below can be written as names.
 */
const code = (name: string, dialingCode = '+1') => ({ id: name, name, dialingCode });

const shown = (sections: ReturnType<typeof dialingCodeSections>) =>
  sections.map(({ title, data }) => [title, ...data.map(({ name }) => name)]);

// Keys that look like whole numbers come first in an object, in rising order: "9 Isles" is listed
// before "1 Isle" but ends up after it.
test.each([
  [
    'letters in the order of the list',
    ['Chile', 'Austria', 'China', 'Brazil'],
    undefined,
    [
      ['C', 'Chile', 'China'],
      ['A', 'Austria'],
      ['B', 'Brazil'],
    ],
  ],
  ['upper and lower case together', ['belgium', 'Brazil'], undefined, [['B', 'belgium', 'Brazil']]],
  [
    'digits first',
    ['Austria', '9 Isles', '1 Isle'],
    undefined,
    [
      ['1', '1 Isle'],
      ['9', '9 Isles'],
      ['A', 'Austria'],
    ],
  ],
  [
    'suggestions on top, in the order of the list',
    ['Austria', 'Brazil'],
    ['Brazil', 'Austria', 'Cuba'],
    [
      ['Near you', 'Austria', 'Brazil'],
      ['A', 'Austria'],
      ['B', 'Brazil'],
    ],
  ],
  ['suggestions that a search left none of', ['Austria'], ['Cuba'], [['Near you'], ['A', 'Austria']]],
])('%s', (_, names, ids, expected) => {
  const suggested = ids && { ids, title: 'Near you' };
  expect(
    shown(
      dialingCodeSections(
        names.map(name => code(name)),
        suggested,
      ),
    ),
  ).toEqual(expected);
});

// "4" finds +34 and +49, since the text may stand anywhere in the code.
test.each([
  ['+3', ['Portugal', 'Spain']],
  ['SPA', ['Spain']],
  ['4', ['Spain', 'Germany']],
  ['', ['Portugal', 'Spain', 'Germany', 'İtalya']],
  ['ital', ['İtalya']],
  ['İT', ['İtalya']],
  ['ıta', ['İtalya']],
  ['x', []],
])('searching for "%s"', (text, expected) => {
  const all = [code('Portugal', '+351'), code('Spain', '+34'), code('Germany', '+49'), code('İtalya', '+90')];
  expect(getFilteredDialingCodes(text, all).map(({ name }) => name)).toEqual(expected);
});

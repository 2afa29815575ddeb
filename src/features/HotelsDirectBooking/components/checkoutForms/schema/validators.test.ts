/*
 * Checks the validators through findValidator, the way a schema asks for them by name. Each row of
 * the table gives a rule, its data, the values it must accept and those it must refuse, and one
 * shared body runs both lists. Dates are judged against a frozen clock, so the boundary values in
 * the rows hold on whatever day the tests run.
 */
import { findValidator } from './validators';

// Month 5 is June, as months count from 0: today is 15 June 2030. Ages and the "month" bound are
// counted from here, so moving this date breaks the boundary rows.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 15, 12) }));
afterEach(() => jest.useRealTimers());

const DMY = { format: 'DDMMYYYY' };

// Many rows sit on both sides of a bound. With minage 18, a birth on 15/06/2012 is 18 today and
// passes, while 16/06/2012 is still 17 and fails. An impossible ageCheckDate such as 31/02/2030
// makes the age NaN, which no comparison accepts.
test.each<[rule: string, data: unknown, passes: (string | null)[], fails: (string | null)[]]>([
  ['required', undefined, ['a'], ['', '  ', null]],
  ['cardnumber', undefined, ['4111 1111 1111 1111'], ['4111 1111 1111 1112', null]],
  ['minage', { minage: 18, ...DMY }, ['15/06/2012', '14.06.2012'], ['16/06/2012', '', null, '31/02/2000']],
  ['maxage', { maxage: 17, ...DMY }, ['16/06/2012'], ['15/06/2012', '31/02/2015', '1', null]],
  ['maxage', { maxage: 17, ageCheckDate: '31/02/2030', ...DMY }, [], ['16/06/2012']],
  ['minage', { minage: 18, ageCheckDate: '01/07/2030', ...DMY }, ['01/07/2012'], ['02/07/2012']],
  ['minage', { minage: 18, format: 'YYMMDD' }, ['580131', '12-06-15'], ['120616', '300101', '581331']],
  ['minage', { minage: 0, ...DMY }, ['15/06/2030'], ['15/06/2058']],
  ['minage', { minage: 18 }, [], ['15/06/2000']],
  ['minage', null, [], ['15/06/2000']],
  ['mindate', { mindate: 'month', format: 'MMYY' }, ['06/30', '0131'], ['05/30', '13/31', null]],
  ['mindate', { mindate: 'month' }, [], ['06/35']],
  ['mindate', { mindate: '2030-02-28', ...DMY }, ['28/02/2030'], ['27/02/2030']],
  ['maxdate', { maxdate: '2030-02-28', ...DMY }, ['28/02/2030'], ['01/03/2030', '']],
  ['minage', DMY, ['15/06/2030'], ['']],
  ['maxage', DMY, ['15/06/1930'], ['']],
  ['mindate', DMY, ['15/06/1930'], ['']],
  ['maxdate', DMY, ['15/06/2130'], ['']],
  ['date', DMY, ['29/02/2028'], ['29/02/2030', '1/2/2030', null]],
  ['pattern', { pattern: '^[A-Z]+$' }, ['ABC', '', null], ['abc', 'null']],
  ['pattern', { pattern: '(?i)^[a-z]+$' }, ['Zoë', '1'], []],
  ['pattern', { pattern: '^[\\p{L} .-]+$' }, ['Zoë', '佐藤'], ['1']],
  ['pattern', { pattern: '\\A[[:alpha:]]+\\z' }, ['Zoë', '1'], []],
  ['minlength', { minlength: 2 }, ['ab', '', null], ['a']],
  ['maxlength', { maxlength: 2 }, ['ab', '', null], ['abc']],
  ['email', undefined, ['a.b+c@d-e.co'], ['a@b', 'a b@c.de', '', null]],
  ['phone', undefined, ['+442079460000', '+351 912 345 678'], ['02079460000', '+4420794600', '', null]],
  ['countryCode', undefined, ['+44'], ['+', null]],
  ['cvv', undefined, ['123', '1234'], ['12', '12345', '12a', null]],
  ['number', undefined, ['x', null], []],
  ['simplePhone', undefined, ['+44 123456'], ['12345', null]],
  ['dateOfBirth', undefined, ['1990-12-31', '', null], ['1990-02-30', '31121990']],
  ['validDate', 'DD/MM/YYYY', ['31/01/2030'], ['31/02/2030', '31012030', null]],
])('%s with %j', (rule, data, passes, fails) => {
  const test = findValidator(rule, data)!;
  // Filtering, rather than asserting value by value, makes a failure list the very values that
  // were misjudged.
  expect(passes.filter(value => !test(value, {}))).toEqual([]);
  expect(fails.filter(value => test(value, {}))).toEqual([]);
});

test('names may be limited together', () => {
  const test = findValidator('maxCombinedLength', { fieldNames: ['first', 'last'], maxlength: 5 })!;
  // The rule ignores its own value and adds up the named fields: 3 + 2 letters just fit into 5,
  // and the third letter of "Sáx" makes 6.
  expect(test(null, { first: 'Ana', last: 'Sá' })).toBe(true);
  expect(test(null, { first: 'Ana', last: 'Sáx' })).toBe(false);
});

test('a rule of the future is nobody’s business', () => {
  // Every object inherits toString, so a plain lookup would return a function here; only the
  // validators' own keys may count.
  expect(findValidator('toString', {})).toBeUndefined();
});

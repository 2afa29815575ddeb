/*
 * Pins down which characters of a value are escaped in a path or a query, and which pass
 * untouched, such as the percent signs of text that arrives encoded.
 */
import { always, path, whenPresent } from './address';

test.each([
  ['7', '/hotels/7'],
  ['eu-west-1:b1', '/hotels/eu-west-1:b1'],
  ['7,8|9=a+b%2Fc', '/hotels/7,8|9=a+b%2Fc'],
  ['7/../../admin?x#y', '/hotels/7%2F..%2F..%2Fadmin%3Fx%23y'],
  ['a\\b c\n', '/hotels/a%5Cb%20c%0A'],
  ['...', '/hotels/...'],
])('the path part %j', (value, address) => {
  expect(path`/hotels/${value}`).toBe(address);
});

// Parsers of addresses read %2e as a dot, so its spellings are refused like plain dots; undefined
// turns into empty text first.
test.each(['.', '..', '%2e%2E', '.%2e', '', undefined])('the path part %j would lead elsewhere', value => {
  expect(() => path`/hotels/${value}`).toThrow('Not usable in an address');
});

test('a query value can add no parameter', () => {
  expect(always({ filters: '%5B%22a%22%5D', ids: '1,2|3', text: 'a&b=c#d e' })).toEqual([
    'filters=%5B%22a%22%5D',
    'ids=1,2|3',
    'text=a%26b=c%23d%20e',
  ]);
});

test('only what has a value is present', () => {
  const nothing = { text: '', number: 0, flag: false, none: null, missing: undefined };
  expect(whenPresent({ ...nothing, test: true, adults: 2 })).toEqual(['test=true', 'adults=2']);
  expect(always(nothing)).toEqual(['text=', 'number=0', 'flag=false', 'none=', 'missing=']);
});

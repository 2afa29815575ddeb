/*
 * Runs withoutNulls over replies and compares what is left. The rows cover fields, lists, nested
 * records, the one field that may be null and a rate's reference, which stays whole unless it
 * holds nothing but nulls.
 */
import { withoutNulls } from './withoutNulls';

test.each<[string, reply: unknown, cleaned: unknown]>([
  ['fields', { a: null, b: { c: null, d: 0 } }, { b: { d: 0 } }],
  ['items', { a: [null, 1, [null]] }, { a: [1, []] }],
  ['a position', { a: { b: { latitude: null, longitude: null } }, c: [{ latitude: null }] }, { c: [] }],
  ['but not what was empty before', { a: {}, b: [] }, { a: {}, b: [] }],
  ['nor the reply itself', { a: null }, {}],
  ['a list', [null, { a: null }, 'b'], ['b']],
  ['a text', 'null', 'null'],
  ['nothing', null, null],
  ['a field that may be null', { kept: null, b: { kept: null } }, { kept: null, b: { kept: null } }],
  [
    'what stands in it',
    { a: { kept: { b: null } }, c: { kept: [null, { d: null, e: 1 }] } },
    { a: { kept: { b: null } }, c: { kept: [null, { e: 1 }] } },
  ],
  [
    'but not those that go back to a partner',
    [{ href: { rateRef: 'a', price: null, more: [null, { b: null }] } }, { id: 1, href: { rateRef: null } }],
    [{ href: { rateRef: 'a', price: null, more: [null, { b: null }] } }, { id: 1 }],
  ],
])('nulls go: %s', (_, reply, cleaned) => {
  // The strict comparison tells a deleted field from one set to undefined, so nulls must really be
  // gone.
  expect(withoutNulls(reply, 'kept')).toStrictEqual(cleaned);
});

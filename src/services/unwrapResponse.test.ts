/*
 * Checks that unwrapResponse reduces a good reply to data and headers and turns other replies into
 * errors. The expected messages are exact, so a key or header slipping into one would fail the
 * test.
 */
import { unwrapResponse } from './unwrapResponse';

const headers = { 'x-user-ip': '10.0.0.1' };
const config = { headers: { ApiKey: 'secret' } };
const circular: Record<string, unknown> = {};
// An object that holds itself can't be written as JSON, which leads to the empty message in the
// last row.
circular.self = circular;

test('a reply with data gives its data and headers alone', () => {
  const reply = { status: 200, data: [], headers, config };
  expect(unwrapResponse(reply)).toEqual({ data: [], headers });
});

test.each<[string, object, string]>([
  ['no data', { status: 200, data: '' }, '{"data":"","status":200}'],
  ['a 0 for data', { status: 200, data: 0 }, '{"data":0,"status":200}'],
  ['a marked failure', { error: true, data: 'x' }, '{"data":"x","error":true}'],
  [
    'a failed exchange that says why',
    { error: true, data: 1, response: { data: { error: 'Sold out' } } },
    'Sold out',
  ],
  ['one that says something else', { error: true, data: 1, response: { data: { code: 7 } } }, '{"code":7}'],
  ['one that says nothing', { error: true, data: 1, response: { status: 500, config } }, '{"status":500}'],
  ['one that is no text', { error: true, data: circular }, ''],
])('%s is a failure that tells no secret', (_, reply, message) => {
  // The row comes last, so its data replaces the undefined one, while the confidential fields stay
  // in.
  const whole = { data: undefined, headers, config, request: config, ...reply };
  expect(() => unwrapResponse(whole)).toThrow(expect.objectContaining({ message }));
});

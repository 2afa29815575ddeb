/*
 * Checks that describeFailure keeps only a usable name, message, code and status of whatever was
 * thrown.
 */
import { AxiosError, AxiosHeaders } from 'axios';
import { describeFailure } from './describeFailure';

test('a failed call tells its status and nothing that it carried', () => {
  const config = { headers: new AxiosHeaders({ ApiKey: 'secret' }), data: '{"card":"secret"}' };
  const response = { status: 503, statusText: '', headers: {}, config, data: 'secret' };
  const failure = new AxiosError('Request failed', 'ERR_BAD_RESPONSE', config, undefined, response);
  // toEqual fails on any further key that has a value, so a leaked config or response would show.
  expect(describeFailure(failure)).toEqual({
    name: 'AxiosError',
    message: 'Request failed',
    code: 'ERR_BAD_RESPONSE',
    status: 503,
  });
});

// In the third case the message is an object and is dropped, while the number 7 passes as a code.
test.each([
  [new TypeError('no hotel'), { name: 'TypeError', message: 'no hotel' }],
  ['no hotel', { message: 'no hotel' }],
  [{ code: 7, message: { card: 'secret' } }, { code: 7 }],
  [undefined, {}],
])('%p is described as %j', (failure, description) => {
  expect(describeFailure(failure)).toEqual(description);
});

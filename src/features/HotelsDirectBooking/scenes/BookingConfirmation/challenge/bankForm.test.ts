/*
 * Checks both directions of the exchange with the bank: the form it is given, and its answer as
 * reshaped for the partner.
 */
import { answerForPartner, formForBank } from './bankForm';

test('the bank gets the partner’s form, without a number that only a record carries for us', () => {
  // Only an object loses TransNo; a string goes through untouched, even with that name in it.
  expect(formForBank({ PaReq: 'a', TransNo: '1' })).toEqual({ PaReq: 'a' });
  expect(formForBank('{"PaReq":"a","TransNo":"1"}')).toBe('{"PaReq":"a","TransNo":"1"}');
});

const body = { TransactionId: 'transaction', Response: 'response', MD: 'md' };

// The type decides which field becomes the token: TransactionId for a challenge, Response
// otherwise. Neither then stays in the body under its own name.
test.each<[string, string, boolean, object]>([
  ['3DS_CHALLENGE', 'a partner that wants a token', true, { MD: 'md', token: 'transaction' }],
  ['3DS_FINGERPRINT', 'a partner that wants a token', true, { MD: 'md', token: 'response' }],
  ['3DS_CHALLENGE', 'any other partner', false, body],
])('the answer to a %s, for %s', (type, _, wantsToken, expected) => {
  expect(answerForPartner({ requestContentBody: body }, type, wantsToken)).toEqual({
    urlParams: {},
    body: expected,
    bodyContentType: '',
  });
});

test('null in the bank’s answer counts as absent', () => {
  const answer = { requestContentBody: null, requestQueryParams: null, requestContentType: null };
  expect(answerForPartner(answer, '3DS_CHALLENGE', false)).toEqual({
    urlParams: {},
    body: {},
    bodyContentType: '',
  });
});

/*
 * Tests the HTTP client against a real server on the local machine, so that escaping, headers,
 * time-outs and aborts take their true way through the network code. One server serves all tests
 * and answers by path from a table. It stores the latest request in `received`, so a test has to
 * look at that after awaiting its own call and before sending another.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createHttpClient, type HttpFailure, type HttpRequest } from './http';
import { RequestCanceller } from './RequestCanceller';

const page = '<!DOCTYPE html><p>Sorry</p>';

/** What the server does under each path. */
const replies: Record<string, { status: number; body: string }> = {
  '/json': { status: 200, body: '{"rooms":2}' },
  '/page': { status: 200, body: page },
  '/nulls': { status: 200, body: '{"a":null,"b":1,"c":null}' },
  '/nothing': { status: 200, body: '' },
  '/broken': { status: 500, body: page },
  '/refused': { status: 409, body: '{"error":"Sold out","room":null}' },
};

/**
 * Filled in before the first test: `root` depends on a port that is known only once the server
 * listens.
 */
let server: Server;
let root: string;
let received: Pick<IncomingMessage, 'method' | 'url' | 'headers'> & { body: string };

beforeAll(async () => {
  server = createServer(async (request, response) => {
    // The query is cut off for the lookup, so "/json?off=5%" still finds "/json".
    const reply = replies[request.url?.split('?')[0] ?? ''];
    let body = '';
    for await (const chunk of request) body += chunk;
    received = { method: request.method, url: request.url, headers: request.headers, body };
    // A path without an entry, such as "/silence", gets no answer at all; the tests for time-outs
    // and cancelling rely on that.
    if (reply) response.writeHead(reply.status, { 'X-Gateway-ServedBy': 'gateway-7' }).end(reply.body);
  });
  // Port 0 lets the system choose a free one, so parallel runs don't collide.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  root = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // Closing alone waits for open connections, and those of unanswered requests might linger.
  server.closeAllConnections();
  server.close();
});

/**
 * A fixed time lets the tests compare the whole stamp.
 */
const stamp = { service: 'Sample', endpoint: 'Prices', time: new Date(0) };

const client = createHttpClient({
  // Long enough for a busy machine: one test waits for it to pass.
  timeout: 2000,
  requestInterceptor: (request, failure) => (request ? { ...request, ...stamp } : Promise.reject(failure)),
  responseInterceptor: (response, failure) => response ?? Promise.reject(failure),
});

const send = (path: string, more: Partial<HttpRequest> = {}) =>
  client({ method: 'GET', url: root + path, headers: {}, ...more });

/**
 * The failure handler is the second argument of `then` and not a `catch` behind it, which would
 * also catch "It succeeded" and pass it off as the expected failure.
 */
const failureOf = (sent: Promise<unknown>): Promise<HttpFailure> =>
  sent.then(
    () => Promise.reject(new Error('It succeeded')),
    failure => failure,
  );

test('a reply has its data, its headers by lower-case name and what the interceptor added', async () => {
  const reply = await send('/json');
  expect(reply).toMatchObject({
    status: 200,
    data: { rooms: 2 },
    headers: { 'x-gateway-servedby': 'gateway-7' },
    config: { url: `${root}/json`, method: 'get', ...stamp },
  });
});

// `toStrictEqual` matters here: `toEqual` would also accept a key that is present but undefined.
test('null counts as absent, but for what a call names', async () => {
  expect((await send('/nulls')).data).toStrictEqual({ b: 1 });
  expect((await send('/nulls', { keepNullsIn: 'c' })).data).toStrictEqual({ b: 1, c: null });
});

test('a deletion carries its body as JSON, and headers without a value stay away', async () => {
  await send('/json', { method: 'DELETE', headers: { source: undefined, ApiKey: 'k' }, body: { all: true } });
  expect(received).toMatchObject({ method: 'DELETE', body: '{"all":true}', headers: { apikey: 'k' } });
  expect(received.headers).not.toHaveProperty('source');
  expect(received.headers['content-type']).toContain('application/json');
});

// "%5b" and "%5D" keep even their case, while the "%" in "5%&" starts no escape and becomes "%25".
// The emoji is two code units that must be escaped together, giving four bytes.
test('what no address may hold is escaped; what is escaped already stays', async () => {
  await send('/json?centre={"a":1}&filters=%5b1%5D&off=5%&place=Zürich 😀');
  expect(received.url).toBe(
    '/json?centre=%7B%22a%22:1%7D&filters=%5b1%5D&off=5%25&place=Z%C3%BCrich%20%F0%9F%98%80',
  );
});

test.each([
  ['a refusal, as it came,', '/refused', { status: 409, data: { error: 'Sold out', room: null } }],
  ['an error page', '/broken', { status: 500, data: page }],
  ['a page in place of data', '/page', undefined],
  ['no answer in time', '/silence', undefined],
])('%s is a failure that knows its request', async (_, path, response) => {
  const failure = await failureOf(send(path));
  expect(failure.config).toMatchObject({ url: root + path, ...stamp });
  // The page with status 200 and the time-out both leave a failure without a response.
  if (response) expect(failure.response).toMatchObject(response);
  else expect(failure.response).toBeUndefined();
});

test('a call that ignores the reply fails only when the back end says so', async () => {
  await expect(send('/page', { ignoresReply: true })).resolves.toMatchObject({ status: 200 });
  const { response } = await failureOf(send('/refused', { ignoresReply: true }));
  expect(response).toMatchObject({ status: 409, data: { error: 'Sold out' } });
});

test('cancelling aborts every request of the series; the failures know their requests', async () => {
  const canceller = new RequestCanceller();
  // `failureOf` attaches its handlers at once, so no rejection goes unhandled while the test moves
  // on to cancel.
  const failures = ['/silence', '/silence'].map(path =>
    failureOf(send(path, { cancelToken: canceller.createCancelToken() })),
  );
  canceller.cancel();
  for (const failure of await Promise.all(failures)) {
    expect(failure).toMatchObject({ message: 'canceled', config: stamp });
  }
  expect(canceller.isCanceled).toBe(true);
  // A new token from the same canceller isn't aborted by the earlier cancelling.
  await expect(send('/json', { cancelToken: canceller.createCancelToken() })).resolves.toBeDefined();
});

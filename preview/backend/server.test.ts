/*
 * Starts the sample back end once and asks it over real HTTP, where troubles, timeouts, broken
 * connections and proxy headers take effect. The answerTo helper resolves with any status, 404 and
 * 500 included, and rejects when the request itself fails. The last tests call matchPath and
 * hotelsIn without the server.
 */
import { type RequestOptions, request } from 'node:http';
import { hotelsIn } from './data/hotels';
import { partnerLogo, partnersOf } from './data/partners';
import { matchPath } from './router';
import { startSampleBackend } from './server';

/**
 * Set only once beforeAll has run, so the tables, which are built earlier, hold paths without the
 * address.
 */
let backend: Awaited<ReturnType<typeof startSampleBackend>>;

beforeAll(async () => {
  backend = await startSampleBackend();
});
afterAll(() => backend.close());

const unknown = 'v41/UK/en-GB/GBP/nowhere?rooms=1';

const answerTo = (path: string, options: RequestOptions = {}) =>
  new Promise<{ status?: number; text: string }>((resolve, reject) => {
    const sent = request(`${backend.address}/${path}`, options, response => {
      let text = '';
      response.on('data', chunk => {
        text += chunk;
      });
      response.on('end', () => resolve({ status: response.statusCode, text }));
    });
    // Node merely reports a timeout. Destroying the request raises the error that the next line
    // turns into a rejection.
    sent.on('timeout', () => sent.destroy(new Error('no answer')));
    sent.on('error', reject);
    sent.end();
  });

// A trouble is answered before the router sees the request, so even an unknown endpoint gives 500
// or 200 instead of 404.
test.each([
  ['an endpoint that nobody wrote is named', unknown, 404, 'no GET /nowhere'],
  ['one endpoint fails on request', `trouble:nowhere=fail/${unknown}`, 500, 'Asked to fail'],
  ['however it is written', `trouble:noWhere=fail/${unknown}`, 500, 'Asked to fail'],
  ['another one’s trouble leaves it alone', `trouble:search=fail/${unknown}`, 404, 'no GET /nowhere'],
  ['all of them answer rubbish', `trouble:*=rubbish/${unknown}`, 200, '<html>'],
])('%s', async (_case, path, status, text) => {
  expect(await answerTo(path)).toEqual({ status, text: expect.stringContaining(text) });
});

test('a request can be left without an answer', async () => {
  await expect(answerTo(`trouble:nowhere=timeout/${unknown}`, { timeout: 300 })).rejects.toThrow('no answer');
});

test('a request that breaks off while it is sent ends nothing but itself', async () => {
  // Breaking off raises an error on this side as well, which would fail the test if nobody
  // listened.
  const sent = request(`${backend.address}/${unknown}`, { method: 'POST' }).on('error', () => {});
  sent.write('{"half":');
  // Gives the half body time to arrive; the second pause lets the server notice the break before
  // it is asked again.
  await new Promise(resolve => setTimeout(resolve, 100));
  sent.destroy();
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(await answerTo(unknown)).toMatchObject({ status: 404 });
});

test('behind a proxy, photos have the address that the browser knows', async () => {
  const headers = { 'x-forwarded-proto': 'https', 'x-forwarded-host': 'preview.example.com' };
  const { text } = await answerTo('v41/UK/en-GB/GBP/detailHotels/27544008001', { headers });
  expect(text).toContain('"https://preview.example.com/backend/pictures/');
});

test.each([...partnersOf('Independent'), partnersOf('Casas Altas')[0]!])(
  '$name has a logo',
  async partner => {
    // The slice drops the leading slash, because answerTo adds one.
    expect(await answerTo(partnerLogo('', partner).slice(1))).toMatchObject({ status: 200 });
  },
);

// A slash at the end makes no difference, parameters are decoded, and a missing segment gives
// undefined, unlike the empty object of a match without parameters.
test.each([
  ['/prices/:hotelId', '/prices/27', { hotelId: '27' }],
  ['/holidays/', '/holidays', {}],
  ['/precheck/:partner/:hotel', '/precheck/d%20x/1', { partner: 'd x', hotel: '1' }],
  ['/prices/:hotelId', '/prices', undefined],
  ['/prices/:hotelId', '/reviews/27', undefined],
])('%s against %s', (pattern, path, params) => {
  expect(matchPath(pattern, path)).toEqual(params);
});

test('a place has the same hotels each time, each under its own number', () => {
  const hotels = hotelsIn('27544008');
  expect(new Set(hotels.map(({ id }) => id)).size).toBe(110);
  expect(hotels[0]).toMatchObject({ id: '27544008001', name: 'Quinta do Miradouro' });
  expect(hotelsIn('1')).toEqual([]);
});

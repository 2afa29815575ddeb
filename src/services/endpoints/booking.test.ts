import { DeviceFacts } from '@/platform/host/DeviceFacts';
import type { HttpRequest, HttpResponse } from '../http';
import { createHotelsBffApi } from './HotelsBffApi';
import { getGatewayServedbyFromBooking, regionGatewayHosts } from './regionGatewayHosts';

const root = 'https://bff.example/v41/UK/en-GB/GBP';
const bookingId = 'eu-west-1:b1';
const model = { guests: [] };

/** An answer's body, or a failure. */
type Answer = object | Error;
const lost = new Error('timeout of 10000ms exceeded');

/** A back end that gives these answers one after the other, and what it was asked. */
const backendWith = (...answers: Answer[]) => {
  const requests: HttpRequest[] = [];
  const httpClient = async <Data>(request: HttpRequest): Promise<HttpResponse<Data>> => {
    requests.push(request);
    const answer = answers.shift();
    if (!answer || answer instanceof Error) throw answer;
    return { status: 200, data: answer as Data, headers: {}, config: {} };
  };
  const api = createHotelsBffApi(httpClient, {
    backendForFrontendUrl: 'https://bff.example',
    backendForFrontendApiKey: 'key-1',
    bffVersion: 'v41',
    environment: 'prod',
    dataCollectionUrl: 'https://data.example',
    bookingPollingDelay: 1500,
  });
  return {
    api,
    requests,
    lines: () => requests.map(({ method, url }) => `${method} ${url.replace(root, '')}`),
  };
};

type Api = ReturnType<typeof backendWith>['api'];

const book = (api: Api, closedUserGroups?: number[], overrideVersion?: string, sessionToken?: string) =>
  api.book(
    model,
    'UK',
    'en-GB',
    'GBP',
    false,
    'abc',
    overrideVersion,
    's1',
    '1.2.3.4',
    closedUserGroups,
    true,
    false,
    bookingId,
    'auth-1',
    'caller-host',
    sessionToken,
    'home',
  );

const forward = (api: Api) =>
  api.forward3dsResult(
    model,
    bookingId,
    'auth-1',
    'UK',
    'en-GB',
    'GBP',
    'abc',
    's1',
    '1.2.3.4',
    'caller-host',
    'home',
  );

const common = {
  ApiKey: 'key-1',
  environment: 'prod',
  userAgent: 'M;GoAndroid',
  appName: 'goAndroidMobile',
  appVersion: DeviceFacts.app_version,
  'x-quorvel-client': 'quorvel_android_app',
  'x-quorvel-traveller-id': 'abc',
  'x-user-ip': '1.2.3.4',
  'search-id': 's1',
  source: 'home',
};
const ofBooking = { ...common, authorization: 'auth-1', 'x-gateway-servedby': 'caller-host' };

const submission =
  'PUT /createBooking/eu-west-1:b1?billingAddressEnabled=true&brazilBillingAddressEnabled=true';
const check = 'GET /getBooking/eu-west-1:b1';
const forwarding = 'POST /forward3DSBooking/eu-west-1:b1';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a booking id is asked for', async () => {
  const { api, requests, lines } = backendWith({ id: bookingId, authorization: 'auth-1' });
  await api.createBookingId('UK', 'en-GB', 'GBP', 'abc', 's1', '1.2.3.4', 'home');
  expect(lines()).toEqual(['POST /createBookingId']);
  expect(requests[0]).toMatchObject({ body: {}, headers: common });
});

test('a booking is submitted, then checked at once and after every delay until it is settled', async () => {
  const { api, requests, lines } = backendWith(
    {},
    { status: 'PENDING' },
    { status: '3DS_PENDING' },
    { status: 'CONFIRMED', id: 'b1', reference: 'ref-1', pspReference: 'psp-1' },
  );
  const result = book(api, [3, 4], 'v2', 'session-1');

  await jest.advanceTimersByTimeAsync(0);
  expect(lines()).toEqual([`${submission}&overrideVersion=v2&cugOverride=3,4`, check]);
  await jest.advanceTimersByTimeAsync(1499);
  expect(requests).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(1501);

  expect(await result).toEqual({
    status: 'CONFIRMED',
    pspReference: 'psp-1',
    referenceCode: 'ref-1',
    bookingId: 'b1',
    authorization: 'auth-1',
    pollingHost: 'caller-host',
  });
  expect(requests.map(({ headers, body }) => ({ headers, body }))).toEqual([
    {
      headers: {
        ...ofBooking,
        'x-quorvel-traveller-logged-in': 'true',
        'data-collection-url': 'https://data.example',
        'x-payment-session-token': 'session-1',
      },
      body: { model, sc3DS2Result: false },
    },
    ...Array(3).fill({ headers: ofBooking, body: undefined }),
  ]);
});

const refusedWith = (status: number, data: object = {}) =>
  Object.assign(new Error(`Request failed with status code ${status}`), { response: { status, data } });
const refused = refusedWith(500);
const cardRefused = refusedWith(502, { data: { BRAINTREE_ERROR: true } });
const unreachable = [502, 503, 504].map(status => refusedWith(status));

const confirmed = { status: 'CONFIRMED' };

test.each<[string, Answer[], outcome: object, checks: number]>([
  ['a lost check is repeated', [lost, confirmed], confirmed, 2],
  ['so is one that ended at a gateway', [...unreachable, confirmed], confirmed, 4],
  ['a refusal counts at once', [refused], refused, 1],
  ['so does a refused card', [cardRefused], cardRefused, 1],
  ['a reply without a status settles the booking', [{ error: 'x' }], { error: 'x' }, 1],
])('%s', async (_, answers, outcome, checks) => {
  const { api, lines } = backendWith({}, ...answers);
  const result = book(api).catch(failure => failure);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await result).toMatchObject(outcome);
  expect(lines()).toEqual([submission, ...Array(checks).fill(check)]);
});

test('ten minutes after the last answer nobody knows whether the room is booked', async () => {
  const { api } = backendWith({}, lost, { status: 'PENDING' }, ...Array(500).fill(lost));
  const settled = jest.fn();
  book(api).then(settled);
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(5000);
  expect(settled).toHaveBeenCalledWith(expect.objectContaining({ status: 'UNCONFIRMED', bookingId }));
});

test.each([
  ['submission', book, submission],
  ['answer of the bank', forward, forwarding],
])('a lost %s is not repeated: it may have arrived', async (_, send, line) => {
  for (const failure of [lost, unreachable[0]!]) {
    const { api, lines } = backendWith(failure, confirmed);
    expect(await send(api)).toMatchObject(confirmed);
    expect(lines()).toEqual([line, check]);
  }
  await expect(send(backendWith(cardRefused).api)).rejects.toBe(cardRefused);
});

test.each([
  [{ status: 'CONFIRMED', reference: 'ref-1' }, [forwarding]],
  [{ status: '3DS_PENDING' }, [forwarding, check]],
])('what the bank answered is handed on: %j', async (answer, lines) => {
  const backend = backendWith(answer, { status: 'CONFIRMED', reference: 'ref-1' });
  expect(await forward(backend.api)).toMatchObject({ status: 'CONFIRMED', referenceCode: 'ref-1' });
  expect(backend.lines()).toEqual(lines);
  expect(backend.requests[0]).toMatchObject({
    headers: { ...ofBooking, 'data-collection-url': 'https://data.example' },
    body: { model },
  });
});

test("a booking's calls go to the gateway of its region, but the result keeps the caller's host", async () => {
  jest.replaceProperty(regionGatewayHosts, 'eu-west-1', 'west-host');
  const { api, requests } = backendWith({}, { status: 'CONFIRMED' });
  expect(await book(api)).toMatchObject({ pollingHost: 'caller-host' });
  expect(requests.map(({ headers }) => headers['x-gateway-servedby'])).toEqual(['west-host', 'west-host']);
  expect(['us-east-1:b1', 'b1', 'constructor:b1'].map(getGatewayServedbyFromBooking)).toEqual(
    Array(3).fill(undefined),
  );
});

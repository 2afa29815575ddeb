/*
 * Plays whole bookings against a scripted HTTP client and checks what is sent, when, and how the
 * promise ends. Each test queues the answers in the order of the calls: first the submission or
 * the bank's answer, then one per check. Time is faked, so the pauses between checks pass only
 * when a test advances the timers. The two tables of endings run through one helper, which also
 * proves that the first call is never repeated.
 */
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
  // Stands in for the real client: it records the request before it answers, so failed calls are
  // counted too. Once the queue is empty it rejects with undefined, which is neither a reply nor a
  // failure with a response.
  const httpClient = async <Data>(request: HttpRequest): Promise<HttpResponse<Data>> => {
    requests.push(request);
    const answer = answers.shift();
    if (!answer || answer instanceof Error) throw answer;
    return { status: 200, data: answer as Data, headers: {}, config: {} };
  };
  // The polling delay of 1500 ms is the unit behind the times and counts of checks below. The
  // booking test setting is left out, so no address ends in a test parameter.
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
    // Cutting off the root leaves the method, the endpoint and the query. An address with another
    // version, market, locale or currency would keep its full length and fail the comparison.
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
    '3DS_FINGERPRINT',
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
/**
 * The caller's host appears here because the booking's region has no gateway of its own in these
 * tests; the last test gives it one.
 */
const ofBooking = { ...common, authorization: 'auth-1', 'x-gateway-servedby': 'caller-host' };

const submission =
  'PUT /createBooking/eu-west-1:b1?billingAddressEnabled=true&brazilBillingAddressEnabled=true';
const check = 'GET /getBooking/eu-west-1:b1';
const forwarding = 'POST /forward3DSBooking/eu-west-1:b1';

// The fake clock also drives performance.now, by which the polling measures how much time has
// passed.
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
  // Not awaited yet: the promise can't settle before the timers are advanced below.
  const result = book(api, [3, 4], 'v2', 'session-1');

  // Advancing by nothing still lets pending promises run, which is enough for the submission and
  // the first check, as no pause lies between them.
  await jest.advanceTimersByTimeAsync(0);
  expect(lines()).toEqual([`${submission}&overrideVersion=v2&cugOverride=3,4`, check]);
  // One millisecond short of the pause, so still two requests. The 1501 ms that follow bring the
  // total to 3000 ms: checks at 1500 and 3000, the latter answered with CONFIRMED.
  await jest.advanceTimersByTimeAsync(1499);
  expect(requests).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(1501);

  // The id in the reply replaces the one that was asked for, while the authorization and the host
  // come from the caller, since the next call of the same booking needs them.
  expect(await result).toEqual({
    status: 'CONFIRMED',
    pspReference: 'psp-1',
    referenceCode: 'ref-1',
    bookingId: 'b1',
    authorization: 'auth-1',
    pollingHost: 'caller-host',
  });
  // toEqual treats a missing property like an undefined one, so the checks, which send no body,
  // match as well.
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

/**
 * Has the shape of a failure with a response. The plain timeout error above has none, which is how
 * a lost call is recognised.
 */
const refusedWith = (status: number, data: object = {}) =>
  Object.assign(new Error(`Request failed with status code ${status}`), { response: { status, data } });
const notFound = refusedWith(404);
const broken = refusedWith(500);
const unreachable = [502, 503, 504, 520, 521, 522, 523, 524].map(status => refusedWith(status));
/** They tell of the booking itself. */
const refusals = [
  refusedWith(409),
  refusedWith(422),
  refusedWith(429),
  refusedWith(502, { data: { BRAINTREE_ERROR: true } }),
];
/** They tell of the call alone: it wasn't taken. */
const callRefusals = [refusedWith(400), refusedWith(401), refusedWith(403), notFound];

/**
 * An empty body is enough: the submission ignores its reply, and any success leaves no doubt that
 * it was taken.
 */
const accepted = {};
const pending = { status: 'PENDING' };
const confirmed = { status: 'CONFIRMED' };
/**
 * Has the same challenge type that the forwarding helper passes on. Seen again in a check, it may
 * mean that the bank's answer hasn't arrived yet; another type proves that it has.
 */
const challenge = { status: '3DSECURE', paymentAuthChallenge: { type: '3DS_FINGERPRINT' } };
const nextChallenge = { status: '3DSECURE', paymentAuthChallenge: { type: '3DS_CHALLENGE' } };
const declined = { status: 'INVALID' };
/** They say nothing of the booking. */
const wordless = [{ error: 'x' }, { status: '' }];

const times = (count: number, answer: Answer): Answer[] => Array(count).fill(answer);
/** In pauses between two checks. */
const ONE_MINUTE = 40;

/**
 * The last member counts the checks alone, without the first call. The first check comes at 0 s,
 * so a wait of one minute takes 40 pauses and 41 checks.
 */
type Ending = [story: string, answers: Answer[], outcome: object, checks: number];

/** Whatever happens, the call itself goes out once. */
const expectEnding = async (
  send: typeof book | typeof forward,
  line: string,
  [, answers, outcome, checks]: Ending,
) => {
  const { api, lines } = backendWith(...answers);
  const ended = jest.fn();
  // Success and failure land in the same mock, so one assertion covers both and also shows that
  // the promise settled.
  send(api).then(ended, ended);
  // Must outlast the slowest story: 52 checks take 51 pauses of 1.5 s, or 76.5 s.
  await jest.advanceTimersByTimeAsync(2 * 60_000);
  expect(ended.mock.calls).toEqual([[expect.anything()]]);
  expect(ended.mock.calls[0]![0]).toMatchObject(outcome);
  // The whole list is compared, so a second submission fails the test, and so does a check after
  // the outcome is known.
  expect(lines()).toEqual([line, ...Array(checks).fill(check)]);
};

// How long "not found" is tolerated depends on how the submission ended. After a success it is
// never believed within these stories. After no reply it is believed from 60 s on, at the 41st
// check. After a 500 it is believed from ten seconds on: checks come every 1.5 s, so the eighth,
// at 10.5 s, is the first one late enough. One pending reply proves that the booking exists and
// ends the doubt for good.
test.each<Ending>([
  [
    'accepted: no trouble with a check undoes that',
    [accepted, ...callRefusals, broken, confirmed],
    confirmed,
    6,
  ],
  ['accepted: lost checks are repeated', [accepted, lost, ...unreachable, confirmed], confirmed, 10],
  ['accepted: not found for a minute', [accepted, ...times(50, notFound), confirmed], confirmed, 51],
  ...refusals.map(
    (refusal): Ending => [`accepted, then refused: ${refusal.message}`, [accepted, refusal], refusal, 1],
  ),
  ['accepted: a check without a status is repeated', [accepted, ...wordless, confirmed], confirmed, 3],

  ['no reply, and booked', [lost, confirmed], confirmed, 1],
  ['no reply, and not found yet', [lost, ...times(ONE_MINUTE, notFound), confirmed], confirmed, 41],
  ['no reply, and not found a minute later', [lost, ...times(50, notFound)], lost, 41],
  ...unreachable.map(
    (failure): Ending => [`${failure.message}: no reply`, [failure, ...times(50, notFound)], failure, 41],
  ),
  [
    'no reply, a check without a status, and not found',
    [lost, ...wordless, ...times(50, notFound)],
    lost,
    41,
  ],
  ['no reply, but known once', [lost, pending, ...times(50, notFound), confirmed], confirmed, 52],
  ['no reply, then refused', [lost, refusals[0]!], refusals[0]!, 1],

  ['answered 500, and booked', [broken, confirmed], confirmed, 1],
  ['answered 500, and there some seconds later', [broken, ...times(6, notFound), confirmed], confirmed, 7],
  ['answered 500, and not found ten seconds later', [broken, ...times(50, notFound)], broken, 8],
  [
    'answered 500, and not found by the first check that is answered',
    [broken, ...times(9, lost), notFound],
    broken,
    10,
  ],
  ['answered 500, but known once', [broken, pending, notFound, confirmed], confirmed, 3],

  ...[...refusals, ...callRefusals].map((refusal): Ending => [refusal.message, [refusal], refusal, 0]),
])('a submission: %s', async (...ending) => {
  await expectEnding(book, submission, ending);
});

// Here the doubt is whether the bank's answer was taken. The old question alone is no proof and is
// asked about for a minute; then a lost call returns that question, while a 500 is thrown as the
// failure it was. After a pending reply the same question counts as a new one and is returned at
// once.
test.each<Ending>([
  ['lost, and taken', [lost, confirmed], confirmed, 1],
  ['taken without a word', [wordless[0]!, confirmed], confirmed, 1],
  ['lost, and taken seconds later', [lost, ...times(6, challenge), confirmed], confirmed, 7],
  ['lost, and refused seconds later', [lost, ...times(6, challenge), declined], declined, 7],
  ['lost, and taken: the bank has another question', [lost, challenge, pending, challenge], challenge, 3],
  ['lost, and taken: then the bank asks the traveller', [lost, challenge, nextChallenge], nextChallenge, 2],
  ['lost, and asked for again a minute later', [lost, ...times(50, challenge)], challenge, 41],
  ['taken seconds later, without a word', [wordless[1]!, challenge, confirmed], confirmed, 2],
  ['called a failure, and taken', [broken, confirmed], confirmed, 1],
  ['called a failure, and taken: the bank has another question', [broken, pending, challenge], challenge, 2],
  [
    'called a failure, and taken: then the bank asks the traveller',
    [broken, nextChallenge],
    nextChallenge,
    1,
  ],
  ['called a failure, and not found: the booking was there', [broken, notFound, confirmed], confirmed, 2],
  ['called a failure, and taken seconds later', [broken, challenge, confirmed], confirmed, 2],
  ['called a failure, and not taken a minute later', [broken, ...times(50, challenge)], broken, 41],
  ...callRefusals.map(
    (failure): Ending => [`${failure.message}: not taken`, [failure, challenge], failure, 1],
  ),
  ...refusals.map((refusal): Ending => [refusal.message, [refusal], refusal, 0]),
])('the bank’s answer: %s', async (...ending) => {
  await expectEnding(forward, forwarding, ending);
});

test('ten minutes without word of it, nobody knows whether the room is booked', async () => {
  // The pending reply arrives at 1.5 s and restarts the ten minutes, so they end at 601.5 s: after
  // the first assertion and before the second.
  const { api } = backendWith(accepted, lost, pending, ...times(250, lost), ...times(250, broken));
  const settled = jest.fn();
  book(api).then(settled);
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(5000);
  expect(settled).toHaveBeenCalledWith(expect.objectContaining({ status: 'UNCONFIRMED', bookingId }));
});

test('in an outage the checks become rarer, until one is answered', async () => {
  const { api, requests } = backendWith(
    accepted,
    ...times(30, lost),
    ...times(30, broken),
    ...times(20, pending),
  );
  book(api);
  await jest.advanceTimersByTimeAsync(0);
  const checksIn = async (seconds: number) => {
    const before = requests.length;
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return requests.length - before;
  };
  // As in a tunnel.
  expect(await checksIn(15)).toBe(10);
  await checksIn(200);
  // By now 53 checks in a row are lost, and the pause is 53 / 10 × 1.5 s = 7.95 s. It grows by
  // 0.15 s with each further loss, which leaves room for three checks.
  expect(await checksIn(30)).toBe(3);
  // The sixtieth loss is followed by a pause of 9 s. The pending reply after it sets the count
  // back to zero, and the pace returns to 1.5 s.
  await checksIn(45);
  expect(await checksIn(15)).toBe(10);
});

test('a phone that has slept may need a moment to find its network', async () => {
  // Some phones count the time that they sleep.
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now());
  const { api } = backendWith(accepted, pending, lost, lost, confirmed);
  const result = book(api);
  await jest.advanceTimersByTimeAsync(0);
  // Moves the clock by an hour without firing the timer of the pause. The polling counts at most
  // one minute for a turn; with the full hour, the next lost check would end in UNCONFIRMED.
  jest.setSystemTime(Date.now() + 60 * 60_000);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await result).toMatchObject(confirmed);
});

test.each([
  ['forward', 60 * 60_000],
  ['back', -60 * 60_000],
])('a clock that is set %s makes nobody give up a booking sooner, or later', async (_, change) => {
  const { api } = backendWith(lost, ...times(100, notFound));
  const failed = jest.fn();
  book(api).catch(failed);
  await jest.advanceTimersByTimeAsync(0);
  // Changes the date but not performance.now, so the minute of doubt still ends at 60 s, between
  // the two assertions at 35 s and 65 s.
  jest.setSystemTime(Date.now() + change);
  await jest.advanceTimersByTimeAsync(35_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(failed).toHaveBeenCalledWith(lost);
});

test.each([
  [{ status: 'CONFIRMED', reference: 'ref-1' }, [forwarding]],
  [{ status: '3DS_PENDING' }, [forwarding, check]],
])('what the bank answered is handed on: %j', async (answer, lines) => {
  const backend = backendWith(answer, { status: 'CONFIRMED', reference: 'ref-1' });
  // Needs no timers: a settled answer is returned directly, and a pending one is followed by a
  // check without a pause.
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
  // Covers both the submission and the check. A region's own gateway wins over the caller's host.
  expect(requests.map(({ headers }) => headers['x-gateway-servedby'])).toEqual(['west-host', 'west-host']);
  // A region without a host, an id without a region, and a name that every plain object inherits
  // must all give nothing.
  expect(['us-east-1:b1', 'b1', 'constructor:b1'].map(getGatewayServedbyFromBooking)).toEqual(
    Array(3).fill(undefined),
  );
});

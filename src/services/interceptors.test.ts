/*
 * Sends requests, replies and failures through both interceptors and compares what was reported,
 * in order. Spies on the bridge and on the two event objects push into one shared list, emptied
 * before each test, so a missing, extra or misplaced report shows up. The clock stands still,
 * which makes stamps and response times exact. Failures must come back as the very same object,
 * and the request's secrets must stay out of the reports.
 */
import { HTTPRequestEvents } from '@/analytics/events/HTTPRequestEvents';
import { HTTPResponseEvents } from '@/analytics/events/HTTPResponseEvents';
import { sessionId } from '@/analytics/tracker/sessionId';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import type { HttpFailure } from './http';
import { requestInterceptor, responseInterceptor } from './interceptors';

const SENT = new Date('2027-06-12T10:00:00Z').getTime();
const url = 'https://bff.example/prices/1';

/** Everything reported, in order: the event's name or kind, then what it says. */
let reports: unknown[][];

beforeEach(() => {
  // The clock stands at SENT, so a request is stamped with exactly that time, and a reply to one
  // stamped 250 ms earlier took 250.
  jest.useFakeTimers({ now: SENT });
  reports = [];
  // Bridge calls already begin with the event's name or kind, so their arguments are kept as they
  // came. The methods of the event objects don't, so the method's name is put in front.
  const report =
    (kind?: string) =>
    (...said: unknown[]) => {
      reports.push(kind ? [kind, ...said] : said);
    };
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation(report());
  jest.spyOn(CoreAnalyticsBridge, 'logNewRelicEvents').mockImplementation(report());
  jest.spyOn(CoreAnalyticsBridge, 'logNewRelicErrorEvents').mockImplementation(report());
  for (const events of [HTTPRequestEvents, HTTPResponseEvents]) {
    // Going by the object's keys also catches a method that no test expects: its report would
    // break the comparison with the whole list.
    for (const name of Object.keys(events)) {
      jest.spyOn(events, name as never).mockImplementation(report(name) as never);
    }
  }
});

afterEach(() => jest.useRealTimers());

const beforeSending = requestInterceptor('HotelsBff', 'Prices');
const monitored = ['tarvin-app-events', 'HttpInterceptor', 'monitoring'];

test('a request is reported three ways, then stamped', async () => {
  // The request brings an endpoint of its own, which must lose to the one the interceptor was made
  // for.
  const stamped = await beforeSending({ url, method: 'get', endpoint: 'Old', headers: { ApiKey: 'k' } });
  expect(stamped).toEqual({
    url,
    method: 'get',
    headers: { ApiKey: 'k' },
    service: 'HotelsBff',
    endpoint: 'Prices',
    time: new Date(SENT),
  });
  expect(reports).toEqual([
    [
      'HTTPRequestSuccessful',
      { ServiceName: 'HotelsBff', EndpointName: 'Prices', RequestUrl: url, trackingId: sessionId },
    ],
    ['logHTTPRequestSuccessful', 'HotelsBff', 'Prices', url, sessionId],
    [
      'HotelsVerticalEvents',
      ...monitored,
      'Request_Handler',
      'HTTPRequestSuccessful',
      -1,
      { service: 'HotelsBff', endpoint: 'Prices', configUrl: url, sessionId },
    ],
  ]);
});

test('a request that could not be prepared is reported and stays a failure', async () => {
  // No request exists in this case, so the URL has to come from the failure itself.
  const failure: HttpFailure = Object.assign(new Error('No'), { url });
  await expect(beforeSending(undefined, failure)).rejects.toBe(failure);
  expect(reports.map(([name]) => name)).toEqual([
    'HTTPRequestError',
    'logHTTPRequestError',
    'HotelsVerticalErrorEvents',
  ]);
  expect(reports[2]).toContain('No');
});

/**
 * Both secrets contain the same word, so one search through the reports finds either. The stamp
 * lies 250 ms before the standing clock.
 */
const config = {
  url,
  method: 'get',
  service: 'HotelsBff',
  endpoint: 'Prices',
  time: new Date(SENT - 250),
  headers: { ApiKey: 'secret-key' },
  data: '{"card":"secret-card"}',
};
/**
 * What the background event says of an exchange, for replies and failures alike; the status is
 * undefined when no answer came.
 */
const exchange = (status?: number) => ({
  ServiceName: 'HotelsBff',
  EndpointName: 'Prices',
  ResponseCode: status,
  RequestUrl: url,
  RequestType: 'get',
  ResponseTimeInMs: 250,
  trackingId: sessionId,
});

test('a reply is reported three ways and handed back', () => {
  const reply = { status: 200, data: {}, config };
  expect(responseInterceptor(reply)).toBe(reply);
  expect(reports).toEqual([
    ['HTTPResponseSuccessful', exchange(200)],
    ['logHTTPResponseSuccessful', 'HotelsBff', 'Prices', 200, url, 'get', 250, sessionId],
    [
      'HotelsVerticalEvents',
      ...monitored,
      'Response_Handler',
      'HTTPResponseSuccessful',
      -1,
      {
        service: 'HotelsBff',
        endpoint: 'Prices',
        status: 200,
        configUrl: url,
        method: 'get',
        time: 250,
        sessionId,
      },
    ],
  ]);
});

/**
 * The same page under two doctypes shows that the match heeds letter case.
 */
const page = (start: string) => `${start}<p>Sorry</p>`;

// The method is get unless a row says otherwise, and the answer to a get is quoted as it came. The
// post row expects a description instead, because its answer repeats the card. Without an answer
// the description has no status either.
test.each<[string, HttpFailure['response'], unknown, method?: string]>([
  ['a refusal', { status: 409, data: { error: 'Sold out' } }, { error: 'Sold out' }],
  [
    'a refusal that may repeat what was sent',
    { status: 400, data: { error: 'No such card: secret-card' } },
    '{"name":"Error","message":"timeout","code":"ECONNABORTED","status":400}',
    'post',
  ],
  ['an error page', { status: 500, data: page('<!DOCTYPE html>') }, 'Filtered out HTML error'],
  ['any other page', { status: 500, data: page('<!doctype html>') }, page('<!doctype html>')],
  ['no answer', undefined, '{"name":"Error","message":"timeout","code":"ECONNABORTED"}'],
])(
  '%s is reported three ways without a secret, and stays a failure',
  async (_, response, ResponseError, method = 'get') => {
    // The failure carries the whole config, key and body included; otherwise the search for
    // secrets below would prove nothing.
    const failure: HttpFailure = Object.assign(new Error('timeout'), {
      code: 'ECONNABORTED',
      config: { ...config, method },
      response,
    });
    await expect(responseInterceptor(undefined, failure)).rejects.toBe(failure);
    const status = response?.status;
    expect(reports).toEqual([
      ['HTTPResponseError', { ...exchange(status), RequestType: method, ResponseError }],
      ['logHTTPResponseError', 'HotelsBff', 'Prices', status, url, method, 250, sessionId],
      [
        'HotelsVerticalErrorEvents',
        ...monitored,
        'Response_Handler',
        'HTTPResponseError',
        'Error',
        'timeout',
        expect.objectContaining({ status, errorUrl: url, time: 250, reactNativeStacktrace: failure.stack }),
      ],
    ]);
    // The whole list is searched, so a secret in the message, the stack or the details of a single
    // report would be found too.
    expect(JSON.stringify(reports)).not.toContain('secret');
  },
);

test('a failure that knows no request is handed on as it is', async () => {
  const failure = new Error('Lost');
  // Without a config there is no service, endpoint or stamp to report, hence the empty list.
  await expect(responseInterceptor(undefined, failure)).rejects.toBe(failure);
  expect(reports).toEqual([]);
});

test('a host that takes no events costs no request', async () => {
  for (const operation of ['logBackgroundEvent', 'logNewRelicEvents'] as const) {
    // The interceptors catch nothing themselves, so this passes only if the functions they report
    // through swallow what the bridge throws.
    jest.spyOn(CoreAnalyticsBridge, operation).mockImplementation(() => {
      throw new Error('Full');
    });
  }
  const reply = { status: 200, data: {}, config };
  expect(await beforeSending({ url })).toMatchObject({ url });
  expect(responseInterceptor(reply)).toBe(reply);
});

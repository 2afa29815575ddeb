/*
 * Checks what senders get back from the host and what is logged when an event fails. Two kinds of
 * failure are covered: the host refuses a finished event, or the event cannot be built from its
 * input. In both, the caller gets undefined instead of an error, and one background event records
 * the failure.
 */
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { appsHotelEvents } from './appsHotelEvents';
import { HotelsActionEvents } from './HotelsActionEvents';
import { logExperimentChokePoint } from './logExperimentChokePoint';
import { SaveHotelEvents } from './SaveHotelEvents';
import { TrustedFunnelEvents } from './TrustedFunnelEvents';

/**
 * The extra headers property stands for what a failed request carries; the expected text below
 * shows that only the name and message may be logged.
 */
const refused = Object.assign(new Error('queue is full'), { headers: { apiKey: 'secret' } });
const error = '{"name":"Error","message":"queue is full"}';

test('an accepted event answers its GUID', async () => {
  jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent').mockResolvedValue('guid');
  await expect(logExperimentChokePoint('dbook_price_selected')).resolves.toBe('guid');
});

// Each row pairs a sender with the name and body of its failure report. The saved hotel's body is
// the bare saveTapped object, and the choke point has a report name of its own.
test.each<
  [name: string, send: () => Promise<string | undefined> | undefined, eventName: string, eventBody: object]
>([
  [
    'MiniEventLogFailed',
    () => appsHotelEvents.logRefreshSearchButtonClick({ pageName: 'DayView' }),
    'AppsHotelEvent',
    { actionType: 4, pageName: 'DayView' },
  ],
  [
    'MiniEventLogFailed',
    () => SaveHotelEvents.logHotelDetailsSave({}),
    'TripsAction',
    expect.objectContaining({ tappedIntention: 1, type: 2 }),
  ],
  [
    'ExperimentChokePointEventLogFailed',
    () => logExperimentChokePoint('dbook_price_selected'),
    'ExperimentChokePoint',
    { experiments: [], name: 'dbook_price_selected' },
  ],
])('a refused event is told as %s, and its sender goes on', async (name, send, eventName, eventBody) => {
  jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent').mockRejectedValue(refused);
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  await expect(send()).resolves.toBeUndefined();
  // Comparing the whole list of calls also proves that the failure is reported exactly once.
  expect(log.mock.calls).toEqual([[name, { eventName, eventBody: expect.any(String), error }]]);
  // The body is logged as JSON text, so it is parsed first to compare it without regard to the
  // order of keys.
  expect(JSON.parse(String(log.mock.calls[0]?.[1].eventBody))).toEqual(eventBody);
});

// Each row passes a value of the wrong shape behind a cast: a string for an array of hotels, and
// an object without find for the facets.
test.each([
  [
    'logSearchFinished',
    () => HotelsActionEvents.logSearchFinished({ cugHotels: '27544008001' as unknown as string[] }),
  ],
  // Those that others wait for are made within a promise.
  [
    'logSearchResultsPage',
    () => TrustedFunnelEvents.logSearchResultsPage('price', {}, {} as [], null, 'request'),
  ],
])('%s that can’t be made of what a reply holds is told likewise', async (eventName, send) => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  // The await accepts both a promise and a plain undefined, whichever the sender returns.
  expect(await send()).toBeUndefined();
  // There is no eventBody, since the failure comes before the event exists.
  expect(log.mock.calls).toEqual([
    ['MiniEventLogFailed', { eventName, error: expect.stringContaining('TypeError') }],
  ]);
});

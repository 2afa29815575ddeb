/*
 * Pins the exact arguments that the two monitoring functions hand to the host, by spying on the
 * bridge. Both tests share one heading and differ in what follows it: duration and record for
 * events, severity, message and record for errors.
 */
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import {
  ActionNames,
  EventDetails,
  EventSeverity,
  logNewRelicErrorEvents,
  logNewRelicEvents,
  ScreenNames,
} from './monitoring';

const { PAGE_LOADED, PAGE_CRASHED } = ActionNames;
const detail = EventDetails.CHECKOUT_PAGE_LOADED;
const heading = (type: string, action: string) => [
  type,
  'tarvin-app-events',
  'HDBCheckout',
  'Form',
  action,
  'Checkout_Page_Loaded',
];

// A missing duration becomes -1, while a measured 0 must stay 0.
test.each<[given: [data?: object, duration?: number], received: [number, object]]>([
  [[], [-1, {}]],
  [[{ status: 1 }], [-1, { status: 1 }]],
  [
    [{ status: 1 }, 0],
    [0, { status: 1 }],
  ],
])('given %j, the host receives %j', ([data, duration], received) => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicEvents');
  logNewRelicEvents(
    ScreenNames.CHECKOUT,
    'Form',
    PAGE_LOADED,
    detail,
    data as Record<string, unknown>,
    duration,
  );
  expect(log.mock.calls).toEqual([[...heading('HotelsVerticalEvents', 'Page_Loaded'), ...received]]);
});

// An empty trace counts as none, so no reactNativeStacktrace is added.
test.each([
  [undefined, undefined, {}],
  ['', { status: 1 }, { status: 1 }],
  ['at Form', undefined, { reactNativeStacktrace: 'at Form' }],
  ['at Form', { status: 1 }, { status: 1, reactNativeStacktrace: 'at Form' }],
])('an error with the trace %j and the record %j is sent with %j', (trace, data, record) => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicErrorEvents');
  // A copy taken beforehand, to prove below that adding the trace leaves the caller's record
  // untouched.
  const given = structuredClone(data);
  const { ERROR } = EventSeverity;
  logNewRelicErrorEvents(ScreenNames.CHECKOUT, 'Form', PAGE_CRASHED, detail, ERROR, 'no price', trace, data);
  const heads = heading('HotelsVerticalErrorEvents', 'Page_Crashed');
  expect(log.mock.calls).toEqual([[...heads, 'Error', 'no price', record]]);
  expect(data).toEqual(given);
});

/*
 * Renders the bank's page with shared mock callbacks and plays the phone's part by calling the web
 * view's props or firing its events by hand. The tests follow a challenge through its life: the
 * request that is sent, the messages that count as an answer, the addresses that may load or open
 * an app, and the spinner and time limit while nothing has arrived. What a test checks is either a
 * callback's calls, the number of spinners or what was handed to `Linking`. Because the callbacks
 * are shared, their calls are cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Linking, Platform } from 'react-native';
import { turnApp } from '@/testing/turnApp';
import { urlDomain } from './challengeRequest';
import { ThreeDSecureWebView } from './ThreeDSecureWebView';

const url = 'https://bank.example/challenge';
const callbacks = {
  onCompletion: jest.fn(),
  onInvalidMessageRecieved: jest.fn(),
  onError: jest.fn(),
  onNavigated: jest.fn(),
};
beforeEach(() => jest.clearAllMocks());

type Properties = Partial<Parameters<typeof ThreeDSecureWebView>[0]>;
const view = (more: Properties) => <ThreeDSecureWebView visible url={url} {...callbacks} {...more} />;
/**
 * An unseen page is hidden from accessibility, and the spinner test renders one, so hidden
 * elements have to be included in the search.
 */
const page = () => screen.getByTestId('3ds2_webview', { includeHiddenElements: true });

/**
 * A form goes out with this one header: the `x` header of the first case below is dropped, while
 * the "GET" case keeps its own.
 */
const form = { uri: url, method: 'POST', headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };

// Each value is percent-encoded by itself, so "a+/=" becomes "a%2B%2F%3D" and the "&" inside a
// value can't split the form. JSON text gives the same fields as a record; "MD=1&x" doesn't parse
// and goes out unchanged.
test.each<[string, Properties, object]>([
  [
    'a form',
    { method: 'POST', body: { MD: 'a+/=', Pa: 'é &' }, headers: { x: '1' } },
    { ...form, body: 'MD=a%2B%2F%3D&Pa=%C3%A9%20%26' },
  ],
  ['the same as JSON', { method: 'POST', body: '{"MD":"1"}' }, { ...form, body: 'MD=1' }],
  ['another text', { method: 'POST', body: 'MD=1&x' }, { ...form, body: 'MD=1&x' }],
  [
    'an address',
    { method: 'GET', body: { MD: '1' }, headers: { x: '1' } },
    { uri: url, method: 'GET', headers: { x: '1' }, body: '' },
  ],
])('the bank is sent %s, once', (_, properties, source) => {
  const { rerender } = render(view(properties));
  const sent = page().props.source;
  expect(sent).toEqual(source);
  // The clone is equal but a new record. `toBe` then asks for the very same source object, since a
  // new one would make the web view post the form a second time.
  rerender(view(structuredClone(properties)));
  expect(page().props.source).toBe(sent);
});

const answer = { requestContentBody: { TransactionId: '1' } };
const callback = JSON.stringify({ type: 'PaymentAuthCallback', request: answer });

// The first two cases differ only in the sender's address, so the second shows that "http:" alone
// disqualifies a complete answer. The text "null" is valid JSON without a type and must not throw.
test.each([
  ['the bank’s answer', callback, url, true],
  ['the same on an open line', callback, 'http://bank.example/', false],
  ['another message', '{"type":"Hello"}', url, false],
  ['no record', 'null', url, false],
  ['no JSON', 'hello', url, false],
])('%s counts as it should', (_, data, from, isAnswer) => {
  render(view({}));
  act(() => page().props.onMessage({ nativeEvent: { data, url: from } }));
  // Only the `request` part of the message is handed on, without its type. Each message leads to
  // exactly one of the two callbacks.
  expect(callbacks.onCompletion.mock.calls).toEqual(isAnswer ? [[answer]] : []);
  expect(callbacks.onInvalidMessageRecieved).toHaveBeenCalledTimes(isAnswer ? 0 : 1);
});

test('a page that anybody on the way can read is not loaded', () => {
  render(view({ url: 'http://bank.example/' }));
  expect(screen.queryByTestId('3ds2_webview')).toBeNull();
  expect(callbacks.onError).toHaveBeenCalledTimes(1);
  // With the "https:" address the web view is mounted, so its request handler can be asked. The
  // error count stays at one from the first render, and the counts below build on it.
  screen.rerender(view({}));
  const asksFor = (request: object) =>
    page().props.onShouldStartLoadWithRequest({ url: 'http://bank.example/', ...request });
  expect(asksFor({ isTopFrame: true })).toBe(false);
  expect(callbacks.onError).toHaveBeenCalledTimes(2);
  // A frame's request is refused without an error, because the page around it still works. A
  // request that doesn't say which frame it comes from counts as the page's own and does raise
  // one.
  expect(asksFor({ isTopFrame: false })).toBe(false);
  expect(callbacks.onError).toHaveBeenCalledTimes(2);
  // As Android asks.
  expect(asksFor({})).toBe(false);
  expect(callbacks.onError).toHaveBeenCalledTimes(3);
});

test.each<[string, string, boolean, string[]]>([
  ['another page', 'https://bank.example/next', true, []],
  ['a frame without an address', 'about:srcdoc', true, []],
  ['the bank’s app', 'bank://pay?id=1', false, ['bank://pay?id=1']],
  [
    'the same in Android’s form',
    'intent://pay?id=1#Intent;package=example.bank;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fx;end',
    false,
    ['bank://pay?id=1'],
  ],
  [
    'an app that takes over a site',
    'intent://bank.example/pay#Intent;scheme=https;end',
    false,
    ['https://bank.example/pay'],
  ],
  ['an app without a scheme', 'intent://pay#Intent;package=example.bank;end', false, []],
  ['a script', 'JavaScript:alert(1)', false, []],
  ['a script in Android’s form', 'intent:alert(1)#Intent;scheme=JavaScript;end', false, []],
  ['a script that calls itself a path', 'intent:javascript:alert(1)#Intent;end', false, []],
  ['a file', 'file:///data/keys', false, []],
  ['a file in Android’s form', 'INTENT:///data/keys#Intent;scheme=FILE;end', false, []],
  ['what another app keeps', 'Content://contacts/1', false, []],
  ['an empty address', '', false, []],
])('from the bank’s page, %s opens where it should', async (_, address, isLoaded, opened) => {
  // As phones answer when the app isn't there.
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Unable to open URL'));
  render(view({}));
  expect(fireEvent(page(), 'shouldStartLoadWithRequest', { url: address })).toBe(isLoaded);
  expect(open.mock.calls).toEqual(opened.map(app => [app]));
  // Lets the rejected promise of `openURL` settle first. Otherwise the check below would run
  // before a failed opening could have reported anything.
  await act(async () => {});
  expect(callbacks.onError).not.toHaveBeenCalled();
});

test.each([404, 503])('a page answered with %s is out of reach', statusCode => {
  render(view({}));
  act(() => page().props.onHttpError({ nativeEvent: { statusCode } }));
  expect(callbacks.onError).toHaveBeenCalledTimes(1);
});

const spinners = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length;

// The spinner is there before any native event has fired, so the page is covered from its first
// render. An unseen page never gets one.
test.each([true, false])('a spinner covers the page from its request on, if it is shown: %s', visible => {
  render(view({ visible }));
  expect(spinners()).toBe(visible ? 1 : 0);
  act(() => page().props.onLoadEnd());
  expect(spinners()).toBe(0);
});

type Phone = typeof Platform.OS;

/** What the native parts report of a page that has loaded. */
test.each<[string, Phone, [event: string, progress?: number][], isCovered: boolean]>([
  // Until its server answers, nothing else is reported.
  ['asks for another one', 'android', [['loadProgress', 0.1]], true],
  ['changes its own address', 'android', [['loadStart']], false],
  [
    'does so while it gets complete',
    'android',
    [['loadProgress', 0.8], ['loadStart'], ['loadProgress', 1]],
    false,
  ],
  // Only then does the phone ask for it, and the page before may have been complete.
  ['asks for another one', 'ios', [['loadStart'], ['loadProgress', 1]], true],
])('a page that %s on %s is covered only while it loads', (_, phone, events, isCovered) => {
  jest.replaceProperty(Platform, 'OS', phone);
  render(view({}));
  // Brings the page to its loaded state, without a spinner. Whatever covers it afterwards comes
  // from the events of the case.
  fireEvent(page(), 'loadEnd');
  for (const [event, progress] of events) fireEvent(page(), event, { nativeEvent: { progress } });
  expect(spinners()).toBe(isCovered ? 1 : 0);
});

// The address of the new window goes the same way as a bank's app, and a web address is accepted
// there too.
test('a new window opens outside: the bank’s question stays', () => {
  const open = jest.spyOn(Linking, 'openURL');
  render(view({}));
  page().props.onOpenWindow({ nativeEvent: { targetUrl: 'https://bank.example/help' } });
  expect(open.mock.calls).toEqual([['https://bank.example/help']]);
});

describe('a page that doesn’t come', () => {
  beforeEach(() => {
    // The clock has to be replaced before the render, or the time limit would start on the real
    // one.
    jest.useFakeTimers();
    render(view({}));
  });
  afterEach(() => jest.useRealTimers());
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  // 119 seconds are still fine and the 120th ends the wait, so the limit is pinned to the second.
  test('is out of reach after two minutes', () => {
    pass(119);
    expect(callbacks.onError).not.toHaveBeenCalled();
    pass(1);
    expect(callbacks.onError).toHaveBeenCalledTimes(1);
  });

  // Coming back starts the limit anew: 60 seconds before and 119 after make 179 in front, more
  // than one limit allows, and the 300 in the background don't count either. The last 300 seconds
  // show that a loaded page has no limit left.
  test('has two minutes more when the bank’s app was in front meanwhile', () => {
    pass(60);
    turnApp('background');
    pass(300);
    turnApp('active');
    pass(119);
    fireEvent(page(), 'loadEnd');
    pass(300);
    expect(callbacks.onError).not.toHaveBeenCalled();
  });
});

test('a page that forwards to an app can be used afterwards', () => {
  render(view({}));
  // No `loadEnd` has been fired here, so it is the forwarding itself that takes the spinner away.
  fireEvent(page(), 'shouldStartLoadWithRequest', { url: 'bank://pay' });
  expect(spinners()).toBe(0);
});

test('so can one that an address of the web has left for an app, on an iPhone', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(view({}));
  // An iPhone reports the start of a load even when the address then opens an app, and no end
  // follows. The return to the front is the only sign left.
  const leaveAndReturn = () => {
    fireEvent(page(), 'loadStart');
    turnApp('background');
    turnApp('active');
  };
  leaveAndReturn();
  // There is no page yet.
  expect(spinners()).toBe(1);
  // From here on there is a page to go back to, so the same departure must leave it uncovered.
  fireEvent(page(), 'loadEnd');
  leaveAndReturn();
  expect(spinners()).toBe(0);
});

test('says where the page has gone', () => {
  render(view({}));
  act(() => page().props.onNavigationStateChange({ loading: true, url: 'https://bank.example:444/x' }));
  expect(callbacks.onNavigated).toHaveBeenCalledWith(true, 'bank.example:444');
  // "about:blank" has no slashes, hence no third part, and gives null just as a missing address
  // does.
  expect(['about:blank', undefined, 'https://bank.example'].map(urlDomain)).toEqual([
    null,
    null,
    'bank.example',
  ]);
});

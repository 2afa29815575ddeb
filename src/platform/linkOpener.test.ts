/*
 * Follows a link from the canOpenURL question to the callbacks, with the host's events emitted by
 * hand. The helper `open` sets the answer, opens the link and waits until the question is settled.
 * The tests then compare what the callbacks were told and which listeners remain, counted in the
 * order loaded, dismissed, error.
 */
import { DeviceEventEmitter, Linking } from 'react-native';
import * as analyticsBridge from './analyticsBridge';
import { NativeLinks } from './host/NativeLinks';
import { linkOpener } from './linkOpener';

const address = 'https://partner.example/terms';
const { ONLOADED, ONDISMISSED, ONERROR } = NativeLinks;

/**
 * Promise callbacks run before setImmediate's, so the answer has been dealt with by then.
 */
const settled = () => new Promise(resolve => setImmediate(resolve));

const listeners = () => [ONLOADED, ONDISMISSED, ONERROR].map(name => DeviceEventEmitter.listenerCount(name));

const failure = new Error('no answer');

const open = async (answer: () => Promise<boolean>) => {
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(answer);
  const opened = jest.spyOn(NativeLinks, 'openUrl');
  const page = jest.spyOn(analyticsBridge, 'getLastPage').mockReturnValue('HDBCheckout');
  const told: unknown[][] = [];
  const tell =
    (name: string) =>
    (...args: unknown[]) =>
      void told.push([name, ...args]);
  linkOpener.openUrl(address, {
    onLoaded: tell('loaded'),
    onDismissed: tell('dismissed'),
    onError: tell('error'),
    onInvalidUrl: tell('invalid'),
    context: { link: 'terms' },
  });
  // The page changes while the question is still open. The originator must stay "HDBCheckout",
  // since openUrl reads it before asking.
  page.mockReturnValue('HDBGallery');
  await settled();
  return { opened, told };
};

const context = { link: 'terms', originator: 'HDBCheckout' };

afterEach(() => {
  // Some tests leave listeners behind, and these would upset the counts of the next one.
  for (const name of [ONLOADED, ONDISMISSED, ONERROR]) DeviceEventEmitter.removeAllListeners(name);
});

test('the host opens the address as it is and tells what becomes of it', async () => {
  const { opened, told } = await open(async () => true);
  expect(opened).toHaveBeenCalledWith(address);

  DeviceEventEmitter.emit(ONLOADED);
  expect(listeners()).toEqual([0, 1, 1]);
  DeviceEventEmitter.emit(ONERROR, 'lost');
  expect(listeners()).toEqual([0, 1, 0]);
  DeviceEventEmitter.emit(ONDISMISSED);
  // Nobody listens for this second loading any more, so `told` keeps three entries.
  DeviceEventEmitter.emit(ONLOADED);
  expect(told).toEqual([
    ['loaded', context],
    ['error', 'lost', context],
    ['dismissed', context],
  ]);
});

test('closing the page before it has loaded ends the matter', async () => {
  const { told } = await open(async () => true);
  DeviceEventEmitter.emit(ONDISMISSED);
  // Dismissal removes all three listeners, including those that have heard nothing.
  expect(listeners()).toEqual([0, 0, 0]);
  expect(told).toEqual([['dismissed', context]]);
});

test('an address that no app can open never reaches the host', async () => {
  const { opened, told } = await open(async () => false);
  expect(opened).not.toHaveBeenCalled();
  expect(listeners()).toEqual([0, 0, 0]);
  expect(told).toEqual([['invalid', context]]);
});

test.each([
  ['fails', () => Promise.reject(failure)],
  [
    'throws',
    () => {
      // Thrown at once, not as a rejected promise; the async wrapper in openUrl turns it into one,
      // so both cases end in onError.
      throw failure;
    },
  ],
])('a question that %s counts as an error', async (_, answer) => {
  const { opened, told } = await open(answer);
  expect(opened).not.toHaveBeenCalled();
  // A failed question takes away the error listener alone.
  expect(listeners()).toEqual([1, 1, 0]);
  expect(told).toEqual([['error', failure, context]]);
});

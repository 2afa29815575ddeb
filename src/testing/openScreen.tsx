import { handle } from '@preview/backend/router';
import { previewFlags } from '@preview/host/flags';
import { createHostModules, defaultHostSettings } from '@preview/host/modules';
import { endJourneys, type Opening, openings } from '@preview/openings';
import { act, render } from '@testing-library/react-native';
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import type { ComponentType } from 'react';
import { AppRegistry, DeviceEventEmitter, Platform } from 'react-native';
import type { HostProperties, PageName } from '@/app/payloads';
import { registerScreens } from '@/app/screens';
import { storeStack } from '@/app/storeStack';
import '@/features/HotelsDirectBooking/components/checkoutForms/schema/registerFormFormatsAtStartup';
import { ConfigurationBridge } from '@/platform/host/ConfigurationBridge';
import { createUuid } from '@/platform/uuid';
import { ask } from './ask';

interface AskedRequest {
  /** The first word of the path: "search". */
  endpoint: string;
  query: URLSearchParams;
  headers: InternalAxiosRequestConfig['headers'];
  body: unknown;
  signal?: AbortSignal;
}

/** Gets the reply's body and answers another. A text goes out as it is; what it throws is a lost request. */
type Change = (body: unknown) => unknown;

let requests: AskedRequest[] = [];
let changes: Record<string, Change | undefined> = {};

afterEach(async () => {
  // What is still under way gets no answer any more.
  requests = [];
  // A navigation holds up the next one for a second: of the next test, too, as fake time ends with this one.
  if ('clock' in setTimeout) await jest.advanceTimersByTimeAsync(1000);
  requests = [];
  changes = {};
  endJourneys();
});

/** What the sample back end gets wrong, until the test ends. */
export const changeReplies = (endpoint: string, change: Change) => {
  changes[endpoint] = change;
};

/** What the pages have asked an endpoint for, the newest last. */
export const asked = (endpoint: string) => requests.filter(request => request.endpoint === endpoint);
export const askedEndpoints = () => [...new Set(requests.map(({ endpoint }) => endpoint))];

const AWAY = 50;
const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** The sample back end, a moment away. */
const answer = async (config: InternalAxiosRequestConfig) => {
  const { pathname, search, searchParams: query } = new URL(config.url!);
  const endpoint = pathname.split('/')[5]!;
  const signal = config.signal as AbortSignal | undefined;
  const body = config.data && JSON.parse(config.data);
  const request = { endpoint, query, headers: config.headers, body, signal };
  requests.push(request);

  await pause(AWAY);
  if (!requests.includes(request)) return new Promise<never>(() => {});
  if (signal?.aborted) throw new axios.Cancel();
  const reply = handle({
    method: config.method?.toUpperCase(),
    address: pathname + search,
    headers: { correlationid: config.headers.get('correlationId')?.toString() },
    body,
  });
  const { status = 200, headers = {}, delay = 0 } = reply;
  if (delay) await pause(Math.min(delay, config.timeout!));
  if (delay > config.timeout!) throw new AxiosError('The time is up', AxiosError.ECONNABORTED, config);
  const content = changes[endpoint] ? await changes[endpoint](reply.body) : reply.body;
  const data = typeof content === 'string' ? content : JSON.stringify(content);
  const response = { status, data, headers, statusText: '', config };
  if (status < 400) return response;
  throw new AxiosError(`Request failed with status code ${status}`, undefined, config, undefined, response);
};

const answerFlags = (flags: Record<string, string | number | boolean>) => {
  const os = Platform.OS === 'ios' ? 'iOS' : 'Android';
  const host = createHostModules({
    ...defaultHostSettings,
    flags: { ...previewFlags(os, 'http://localhost'), ...flags },
  });
  for (const kind of ['getBoolean', 'getString', 'getInteger'] as const)
    jest.spyOn(ConfigurationBridge, kind).mockImplementation(host.ConfigurationBridge[kind] as never);
};

const registered = (page: string): ComponentType<HostProperties> => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  registerScreens();
  const provider = register.mock.calls.findLast(([name]) => name === page)![1];
  register.mockRestore();
  return provider();
};

/**
 * Opens a page as the host does, with everything around it; the sample back end answers. Without properties it gets
 * those that the page before would hand over. Flags have the names of the remote service, as in the preview's address.
 */
export const openScreen = async <Page extends PageName>(
  page: Page,
  properties?: Opening<Page>,
  flags: Record<string, string | number | boolean> = {},
) => {
  axios.defaults.adapter = answer;
  answerFlags(flags);
  const host = { moduleName: page, moduleUUID: createUuid() };
  const given = properties ?? (await openings[page](ask));
  const Screen = registered(page);
  const joined = storeStack.top();
  const { unmount } = render(<Screen {...given} {...host} />);
  // Its journey begins once the flags are there.
  await act(async () => {});
  const store = storeStack.top()!;
  return {
    store,
    close: () => {
      unmount();
      // A journey that a joining page had to start would go on: opened again, the page would find the old data.
      if (store !== joined) storeStack.end(store);
    },
    /** "background" when another page covers it. */
    turn: (state: 'foreground' | 'background') =>
      act(() => DeviceEventEmitter.emit('componentVisibilityChanged', { ...host, state })),
  };
};

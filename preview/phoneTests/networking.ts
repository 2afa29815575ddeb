/*
 * Answers the app's requests within the process, through the sample back end's router. The entry
 * point for each platform brings its own order of arguments into one form. The shared `answer`
 * then asks the router in a timer and emits the reply as three events under the request's id:
 * response, data, completion.
 */
import { inspect } from 'node:util';
import { handle } from '../backend/router';
import type { Tell } from './firstFailure';

type Emit = (event: string, value: unknown) => void;
type Headers = Record<string, string>;
type Body = { string?: string };
type IosRequest = { method: string; url: string; headers: Headers; data: Body };

/** What React Native's requests go through, answered by the sample back end. Each phone is asked in its own manner. */
export const createNetworking = (isIos: boolean, emit: Emit, tell: Tell) => {
  const answer = (id: number, method: string, address: string, headers: Headers, { string }: Body) =>
    setTimeout(() => {
      const reply = handle({ method, address, headers, body: string && JSON.parse(string) });
      const { status = 200, body = null } = reply;
      // Told as a failure, yet the events still go out, so the app gets its answer either way.
      if (status >= 400)
        tell(`The sample back end answers ${status} to ${method} ${address}: ${inspect(body)}`);
      emit('didReceiveNetworkResponse', [id, status, reply.headers, address]);
      emit('didReceiveNetworkData', [id, JSON.stringify(body)]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    });

  let requests = 0;
  const onIos = ({ method, url, headers, data }: IosRequest, tellId: (id: number) => void) => {
    requests += 1;
    // Here the id is made on this side, 1 for the first request, while Android brings its own. The
    // app learns it before any event that carries it, as `answer` waits for a timer.
    tellId(requests);
    answer(requests, method, url, headers, data);
  };
  const onAndroid = (method: string, url: string, id: number, headers: [string, string][], data: Body) =>
    answer(id, method, url, Object.fromEntries(headers), data);
  return isIos ? onIos : onAndroid;
};

/*
 * Answers the app's HTTP calls within the process: the request is brought into the form `handle`
 * expects, and its reply becomes a response, or a thrown error from status 400 on.
 */
import type { HttpClient, HttpFailure, HttpResponse } from '@/services/http';
import { handle } from './router';

/**
 * The trip through JSON does what a network would: undefined fields vanish, dates become text, and
 * the back end gets a copy.
 */
const sent = (body: object | undefined): unknown => body && JSON.parse(JSON.stringify(body));

const lowerCased = (headers: Readonly<Record<string, string | undefined>>) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/** The sample back end as the app's HTTP client, without a network: `createHotelsBffApi(sampleHttpClient, { … })`. */
export const sampleHttpClient: HttpClient = async <Data>({
  method,
  url,
  headers,
  body,
}: Parameters<HttpClient>[0]) => {
  const address = url.replace(/^https?:\/\/[^/]+/, '');
  const reply = handle({ method, address, headers: lowerCased(headers), body: sent(body) });
  const { status = 200 } = reply;
  const response = { status, data: reply.body as Data, headers: reply.headers ?? {}, config: { url } };
  if (status < 400) return response satisfies HttpResponse<Data>;
  const failure: HttpFailure = new Error(`Request failed with status code ${status}`);
  throw Object.assign(failure, { response });
};

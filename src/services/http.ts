import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { isSuccess } from './isSuccess';
import { withoutNulls } from './withoutNulls';

/** A request as interceptors see it. What they add comes back with the reply and with a failure. */
export interface RequestDescription {
  /** The complete address. */
  url?: string;
  /** In lower case. */
  method?: string;
  service?: string;
  endpoint?: string;
  /** When the request went out. */
  time?: Date;
}

export interface HttpResponse<Data = unknown> {
  status: number;
  data: Data;
  /** By lower-case name. */
  headers: ResponseHeaders;
  config: RequestDescription;
}

export type ResponseHeaders = Readonly<Partial<Record<string, string>>>;

/** Without a `response` the back end didn't answer: a time-out, a lost connection or a cancelled request. */
export interface HttpFailure extends Error {
  url?: string;
  config?: RequestDescription;
  response?: Pick<HttpResponse, 'status' | 'data'>;
}

/** Hands back what it was given, or a rejection with the failure. */
type Interceptor<Subject> = <Given extends Subject>(
  given: Given | undefined,
  failure?: HttpFailure,
) => Given | Promise<never>;

export type RequestInterceptor = Interceptor<RequestDescription>;
export type ResponseInterceptor = Interceptor<Pick<HttpResponse, 'status' | 'data' | 'config'>>;

/** Aborts the requests that carry it. */
export type CancelToken = AbortSignal;

export interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  /** Entries without a value are not sent. */
  headers: Readonly<Record<string, string | undefined>>;
  /** Sent as JSON. */
  body?: object;
  cancelToken?: CancelToken;
  /** Whatever a successful reply says will do: for calls that mustn't fail over something nobody reads. */
  ignoresReply?: boolean;
  /** Null counts as absent but for the field of this name: it may be null, and so may what is in its list or record. */
  keepNullsIn?: string;
}

export type HttpClient = <Data>(request: HttpRequest) => Promise<HttpResponse<Data>>;

export interface HttpClientOptions {
  /** Milliseconds. */
  timeout: number;
  requestInterceptor: RequestInterceptor;
  responseInterceptor: ResponseInterceptor;
}

/**
 * Some proxies answer with a page of their own and status 200. That is no answer of the back end, and must not pass
 * for data. The page of a failure does no harm: its status tells more than a complaint about its form.
 */
function readJson(
  this: InternalAxiosRequestConfig & Pick<HttpRequest, 'ignoresReply' | 'keepNullsIn'>,
  body: string,
  _headers: unknown,
  status = 0,
): unknown {
  try {
    const reply: unknown = body && JSON.parse(body);
    // A failure is reported as it came.
    return isSuccess(status) ? withoutNulls(reply, this.keepNullsIn) : reply;
  } catch {
    if (this.ignoresReply || !isSuccess(status)) return body;
    throw new AxiosError('The reply is not JSON', AxiosError.ERR_BAD_RESPONSE, this);
  }
}

/**
 * Finding one character that no address may hold, iOS escapes the whole address once more: "%5B" becomes "%255B",
 * and a search loses its filters.
 */
const escapeForbidden = (url: string) =>
  url.replace(/["<>[\\\]^`{|}]|%(?![\dA-Fa-f]{2})|[^\x21-\x7e]/gu, encodeURIComponent);

export const createHttpClient = ({
  timeout,
  requestInterceptor,
  responseInterceptor,
}: HttpClientOptions): HttpClient => {
  const client = axios.create({ timeout, transformResponse: readJson });
  client.interceptors.request.use(
    request => requestInterceptor(request),
    failure => requestInterceptor(undefined, failure),
  );
  client.interceptors.response.use(
    response => responseInterceptor(response),
    failure => responseInterceptor(undefined, failure),
  );

  return async ({ url, body, cancelToken, ...request }) => {
    const { status, data, headers, config } = await client.request({
      ...request,
      url: escapeForbidden(url),
      data: body,
      signal: cancelToken,
    });
    return { status, data, headers: Object.fromEntries(Object.entries(headers)), config };
  };
};

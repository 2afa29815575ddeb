import { readdirSync } from 'node:fs';
import path from 'node:path';
import { cultures } from '../host/cultures';

export interface BackendRequest {
  /** The named parts of the path, decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** By lower-case name. */
  headers: Record<string, string | undefined>;
  body: unknown;
  market: string;
  locale: string;
  currency: string;
  /** Where this back end is reached, for addresses of pictures and the like: "http://localhost:8081/backend". */
  origin: string;
}

export interface BackendReply {
  body: unknown;
  status?: number;
  headers?: Record<string, string>;
  /** Milliseconds until the reply goes out. */
  delay?: number;
}

type Answer = (request: BackendRequest) => BackendReply;

export interface Route {
  method: string;
  pattern: string;
  answer: Answer;
}

const routeOf =
  (method: string) =>
  (pattern: string, answer: Answer): Route => ({ method, pattern, answer });

/** `get('/prices/:hotelId', ({ params }) => ({ body: … }))` */
export const get = routeOf('GET');
export const post = routeOf('POST');
export const put = routeOf('PUT');
export const del = routeOf('DELETE');

const partsOf = (text: string) => text.split('/').filter(Boolean);

/** The values of the pattern's named parts, or undefined when the path is another one. */
export const matchPath = (pattern: string, pathname: string): Record<string, string> | undefined => {
  const wanted = partsOf(pattern);
  const given = partsOf(pathname);
  if (wanted.length !== given.length) return undefined;
  if (!wanted.every((part, index) => part.startsWith(':') || part === given[index])) return undefined;
  return Object.fromEntries(
    wanted.flatMap((part, index) =>
      part.startsWith(':') ? [[part.slice(1), decodeURIComponent(given[index]!)]] : [],
    ),
  );
};

const isTest = (file: string) => file.includes('.test.');

/** Every file in `endpoints/` exports its `routes`; none has to be entered in a list. */
const loadRoutes = (): Route[] => {
  const folder = path.join(__dirname, 'endpoints');
  return readdirSync(folder)
    .filter(file => file.endsWith('.ts') && !isTest(file))
    .flatMap(file => (require(path.join(folder, file)) as { routes?: Route[] }).routes ?? []);
};

let routes: Route[] | undefined;

/** Some requests name the language alone; the market tells how it is written there. */
const wholeLocale = (locale: string, market: string) =>
  Object.values(cultures).find(
    culture => culture.locale === locale && culture.market.code === market.toLowerCase(),
  )?.fullLocale ?? locale;

interface PlainRequest {
  method?: string;
  /** Below the back end's own address: "/v41/UK/en-GB/GBP/prices/27544008001?rooms=1". */
  address: string;
  headers?: Record<string, string | undefined>;
  body?: unknown;
  origin?: string;
}

/** The whole sample back end as one function. */
export const handle = ({
  method = 'GET',
  address,
  headers = {},
  body,
  origin = 'http://localhost/backend',
}: PlainRequest): BackendReply => {
  routes ??= loadRoutes();
  const { pathname, searchParams: query } = new URL(address, 'http://localhost');
  const [, market = '', locale = '', currency = '', ...rest] = partsOf(pathname);
  const requestPath = `/${rest.join('/')}`;
  for (const { method: wanted, pattern, answer } of routes) {
    const params = wanted === method ? matchPath(pattern, requestPath) : undefined;
    if (!params) continue;
    const request = { params, query, headers, body, market, currency, origin };
    return answer({ ...request, locale: wholeLocale(locale, market) });
  }
  return { status: 404, body: { message: `The sample back end has no ${method} ${requestPath}.` } };
};

import type { Config } from '@/platform/configuration';
import { ONE_MINUTE } from '@/platform/dates';
import { getAppName, getScreenDensity, getUserAgent } from '@/platform/deviceIdentity';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { HttpClient, HttpRequest } from '../http';
import { always, path, whenPresent, withQuery } from './address';
import type { Culture } from './culture';

/** What a request may tell about the traveller and the journey. Each value that is there has a header of its own. */
interface HeaderValues {
  travellerId: string;
  /** The traveller's id, then 2 for a signed-in traveller or 1 for a guest: "abc;2". */
  travellerContext: string;
  gatewayServedBy?: GatewayServedBy;
  searchId?: string;
  loggedIn?: boolean;
  /** The traffic source. */
  source?: string;
  correlationId?: string;
}

interface BackendCall extends Omit<HttpRequest, 'method' | 'url'> {
  /** GET when left out. */
  method?: HttpRequest['method'];
  culture: Culture;
  /** What follows the culture; made with `path` where it holds values. */
  endpoint: string;
  /** Made with `always`, `whenPresent` and `encoded`. */
  query?: string[];
}

/** Some endpoints want the access token in this form, others bare. */
export const bearer = (accessToken: string | undefined) =>
  accessToken ? `Bearer ${accessToken}` : undefined;

/** The one place that knows how every address begins and how a request says who is calling. */
export const createBackend = (httpClient: HttpClient, config: Partial<Config>) => {
  const getBaseUrl = ({ market, locale, currency }: Culture) =>
    `${config.backendForFrontendUrl}/${config.bffVersion}${path`/${market.toUpperCase()}/${locale}/${currency}`}`;

  /** Asks for the gateway that served the journey so far, as long as it may still hold what it gathered for it. */
  const freshHost = ({ host, setTime }: GatewayServedBy) => {
    const timeToLive = Number(config.gatewayServedByCachingTTL) * ONE_MINUTE;
    return setTime !== null && Date.now() - setTime < timeToLive ? host : null;
  };

  const appHeaders = () => ({
    ApiKey: config.backendForFrontendApiKey,
    environment: config.environment,
    userAgent: getUserAgent(),
    appName: getAppName(),
    appVersion: DeviceFacts.app_version,
    'x-quorvel-client': `quorvel_${DeviceFacts.os_name.toLowerCase()}_app`,
  });

  return {
    config,

    /** For the few endpoints that don't take the standard headers. */
    appHeaders,

    buildHeaders: (values: HeaderValues) => ({
      ...appHeaders(),
      'x-quorvel-traveller-context': values.travellerContext,
      'x-quorvel-traveller-id': values.travellerId,
      'x-quorvel-traveller-logged-in': values.loggedIn?.toString(),
      'x-gateway-servedby': (values.gatewayServedBy && freshHost(values.gatewayServedBy)) || undefined,
      'search-id': values.searchId || undefined,
      source: values.source || undefined,
      correlationId: values.correlationId || undefined,
    }),

    /** Chooses the size of pictures. */
    screenDensity: () => ({ screenDensity: String(getScreenDensity()) }),

    /** Where partners are ranked, the back end wants to know by which version, even when that is empty. */
    partnerRanking: () =>
      config.hotelPartnersSortingEnabled ? always({ trelkVersion: config.trelkVersion }) : [],

    /** Marks what concerns bookings and cards as a test. */
    testFlag: () => whenPresent({ test: config.hotelsBookingTest }),

    send: <Reply>({ method = 'GET', culture, endpoint, query = [], ...request }: BackendCall) =>
      httpClient<Reply>({ ...request, method, url: withQuery(getBaseUrl(culture) + endpoint, query) }),
  };
};

export type Backend = ReturnType<typeof createBackend>;

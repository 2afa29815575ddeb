import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { Platform } from 'react-native';
import { ONE_SECOND } from '@/platform/dates';
import { IdentityBridge } from '@/platform/host/IdentityBridge';

/** Proves a traveller to the endpoints that ask for it; without a token there is no entry. */
export type AuthorizationHeaders = { 'x-hd-access-token'?: string };

/** Every call to the back end waits for it: one that the host never answers would keep its page loading for ever. */
const inTime = <Answer>(ask: () => Promise<Answer>) => withTimeout(ask, 30 * ONE_SECOND);

const getUserInfo = () => inTime(() => IdentityBridge.getUserInfo());
const getAccessToken = () => inTime(() => IdentityBridge.getAccessToken());

/** The traveller's identity as the host knows it, and what the system makes of it. */
export const identityManager = {
  getUserInfo,
  getAccessToken,
  getAccessTokenWithAllLoggedInStatus: () =>
    inTime(() => IdentityBridge.getAccessTokenWithAllLoggedInStatus()),

  getUtid: async () => (await getUserInfo()).utid,
  isLoggedIn: async () => (await getUserInfo()).isLoggedIn,

  /** Never fails: a traveller who isn't signed in has no token, and needs none. */
  getCheckoutAuthorizationHeaders: async (): Promise<AuthorizationHeaders> => {
    const token = await getAccessToken().catch(() => '');
    return token ? { 'x-hd-access-token': token } : {};
  },

  /** An address that opens signed in where the host can do that. Never fails. */
  buildHandoffURL: async (address: string): Promise<string> =>
    Platform.OS === 'ios' ? IdentityBridge.buildHandoffURL(address).catch(() => address) : address,
};

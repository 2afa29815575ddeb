import { Platform } from 'react-native';
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { inTime } from '@/platform/host/inTime';
import type { Traveller } from '@/store/model/cards';

/** Proves a traveller to the endpoints that ask for it; without a token there is no entry. */
export type AuthorizationHeaders = { 'x-hd-access-token'?: string };

// Every call to the back end waits for these.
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
  /** The id of whoever is signed in; null when nobody is. */
  getTraveller: async (): Promise<Traveller> => {
    const { isLoggedIn, utid } = await getUserInfo();
    return isLoggedIn ? utid : null;
  },

  /** Never fails: a traveller who isn't signed in has no token, and needs none. */
  getCheckoutAuthorizationHeaders: async (): Promise<AuthorizationHeaders> => {
    const token = await getAccessToken().catch(() => '');
    return token ? { 'x-hd-access-token': token } : {};
  },

  /** An address that opens signed in where the host can do that. Never fails. */
  buildHandoffURL: async (address: string): Promise<string> =>
    Platform.OS === 'ios'
      ? inTime(() => IdentityBridge.buildHandoffURL(address)).catch(() => address)
      : address,
};

import { Platform } from 'react-native';
import { IdentityBridge } from '@/platform/host/IdentityBridge';

/** Proves a traveller to the endpoints that ask for it; without a token there is no entry. */
export type AuthorizationHeaders = { 'x-hd-access-token'?: string };

/** The traveller's identity as the host knows it, and what the system makes of it. */
export const identityManager = {
  getUserInfo: () => IdentityBridge.getUserInfo(),
  getAccessToken: () => IdentityBridge.getAccessToken(),
  getAccessTokenWithAllLoggedInStatus: () => IdentityBridge.getAccessTokenWithAllLoggedInStatus(),

  getUtid: async () => (await IdentityBridge.getUserInfo()).utid,
  isLoggedIn: async () => (await IdentityBridge.getUserInfo()).isLoggedIn,

  /** Never fails: a traveller who isn't signed in has no token, and needs none. */
  getCheckoutAuthorizationHeaders: async (): Promise<AuthorizationHeaders> => {
    const token = await IdentityBridge.getAccessToken().catch(() => '');
    return token ? { 'x-hd-access-token': token } : {};
  },

  /** An address that opens signed in where the host can do that. Never fails. */
  buildHandoffURL: async (address: string): Promise<string> =>
    Platform.OS === 'ios' ? IdentityBridge.buildHandoffURL(address).catch(() => address) : address,
};

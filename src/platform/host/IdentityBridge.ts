import { hostModule } from './hostModule';

export interface UserInfo {
  /** The traveller's id. */
  utid: string;
  isLoggedIn: boolean;
}

export interface IdentityModule {
  getUserInfo(): Promise<UserInfo>;
  getAccessToken(): Promise<string>;
  /** Guests get one, too: they couldn't book without it. */
  getAccessTokenWithAllLoggedInStatus(): Promise<string>;
  /** iOS: an address that carries the signed-in state over to a web page. */
  buildHandoffURL(address: string): Promise<string>;
}

export const IdentityBridge = hostModule<IdentityModule>('IdentityBridge');

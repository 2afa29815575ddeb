import { HDBRecentSearchBridge } from './host/HDBRecentSearchBridge';

export const recentSearchBridge = {
  /** Hands the host the search to remember; nothing when the search on the screen is not a valid one. */
  storeRecentSearch: (search?: object | null): void =>
    HDBRecentSearchBridge.storeRecentSearch(search ?? null),
};

import { hostModule } from './hostModule';

export interface RecentSearchModule {
  /** The search to remember, or null when the shown search is not a valid one. */
  storeRecentSearch(search: object | null): void;
}

export const HDBRecentSearchBridge = hostModule<RecentSearchModule>('HDBRecentSearchBridge');
